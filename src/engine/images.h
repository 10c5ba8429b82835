#pragma once

#include <string>

namespace images {
// Decodes a downloaded picture of any usual format and keeps it as a PNG without transparency. False: it is broken, or
// far too large.
bool saveAsPng(const std::string& bytes, const std::string& path);
}  // namespace images
