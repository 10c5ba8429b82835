#pragma once

#include <functional>
#include <string>

// Downloads run on a thread of their own; the answer comes on the main thread.
namespace http {
using Answer = std::function<void(bool ok, const std::string& body)>;
void get(const std::string& address, Answer answer, size_t mostBytes = 8 << 20);  // https only
}  // namespace http
