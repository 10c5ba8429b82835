#pragma once

#include <string>
#include <string_view>

// A file that another one holds as text, in base64 and mostly packed by gzip. Empty when broken.
std::string embedded(std::string_view text);
