#pragma once

bool isSpinOwed();  // one was paid for while the wheel was closed: it turns as soon as it opens
