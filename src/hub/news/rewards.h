#pragma once

bool hasRewards();  // of events, to be collected from the news: their button has a mark
