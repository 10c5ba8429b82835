#pragma once

#include "engine/plist.h"

// Questions with their answers by category. Keys that begin with "M" hold the messages of the news instead.
// A newer copy may lie in the writable folder.
Plist helpFile();
inline bool isMessages(const std::string& key) { return key.starts_with('M'); }
