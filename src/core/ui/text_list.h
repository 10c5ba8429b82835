#pragma once

#include <string>

// Translates in place of the file, for who lists all texts or wants to see whether longer ones fit. Null: nobody.
extern std::string (*standInTranslation)(const std::string& english);
