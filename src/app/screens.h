#pragma once

void listScreens();  // tells core/screens.h how to open each popup and screen by its tag
