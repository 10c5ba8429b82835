#pragma once

#include <functional>
#include <istream>
#include <string>

// Drives the game by touches, one command a line. docs/scripts.md lists the commands.
namespace script {
// `frame` lets the game run for so many seconds. False, with a message, at the first command that fails.
bool play(std::istream& lines, const std::string& name, const std::function<void(float)>& frame);
}  // namespace script
