#pragma once

#include <functional>
#include <string>

// Pictures that others chose, of any usual format. A few bytes may take a second, so they are read and made small
// beside the game. `then` gets a PNG without transparency, on the main thread, unless the picture is broken or far too
// large.
namespace images {
constexpr int largest = 512;  // pixels a side: sharp as a face on every screen, and shown within a frame

using Then = std::function<void(const std::string& png)>;
void download(const std::string& address, size_t mostBytes, Then then);  // https only
void shrink(const std::string& file, Then then);
}  // namespace images
