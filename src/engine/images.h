#pragma once

#include <string>

namespace images {
// Decodes a downloaded picture of any usual format and keeps it as a PNG without transparency.
bool saveAsPng(const std::string& bytes, const std::string& path);
}  // namespace images
