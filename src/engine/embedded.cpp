/*
 * Turns base64 text back into bytes and inflates them if they begin like gzip or zlib data; others
 * come back as they are. Packed data that is cut short or damaged gives an empty string.
 */
#include "engine/embedded.h"

#include <zlib.h>

#include <cctype>
#include <cstdint>

namespace {

std::string fromBase64(std::string_view text) {
  constexpr std::string_view signs = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
  std::string bytes;
  unsigned bits = 0;
  int count = 0;
  for (const char sign : text) {
    if (std::isspace(uint8_t(sign))) continue;
    const size_t value = signs.find(sign);
    if (value == signs.npos) break;  // padding
    // Six bits come in per sign, eight go out per byte: "TQ" gives 19 << 6 | 16 = 1232, and 1232
    // >> 4 = 77 is "M".
    bits = bits << 6 | unsigned(value);
    count += 6;
    if (count < 8) continue;
    count -= 8;
    bytes += char(bits >> count);
  }
  return bytes;
}

std::string inflated(std::string& bytes) {
  constexpr size_t most = 32 << 20;
  constexpr int anyHeader = 32 + MAX_WBITS;
  z_stream stream{};
  if (inflateInit2(&stream, anyHeader) != Z_OK) return "";
  stream.next_in = reinterpret_cast<Bytef*>(bytes.data());
  stream.avail_in = uInt(bytes.size());
  std::string result;
  int state = Z_OK;
  // The size is checked between parts; a stream that has not ended by 32 MB counts as broken.
  while (state == Z_OK && result.size() < most) {
    char part[1 << 14];
    stream.next_out = reinterpret_cast<Bytef*>(part);
    stream.avail_out = sizeof part;
    state = inflate(&stream, Z_NO_FLUSH);
    result.append(part, sizeof part - stream.avail_out);
  }
  inflateEnd(&stream);
  return state == Z_STREAM_END ? result : "";
}

}  // namespace

std::string embedded(std::string_view text) {
  std::string bytes = fromBase64(text);
  return bytes.starts_with("\x1F\x8B") || bytes.starts_with('\x78') ? inflated(bytes) : bytes;
}
