#pragma once

#include <string>
#include <string_view>
#include <vector>

// Rows of words in one saved text, a line for each: "won 1764892800 TeamTrmScore 3". The last word may hold blanks or
// be empty. Others write some of these words: none begins a line of its own.
using Words = std::vector<std::string>;
std::vector<Words> linesOf(const std::string& text, size_t words);
std::string withLine(std::string text, const Words& words);  // unchanged when a word in front isn't one
bool isWord(std::string_view text);                          // neither empty nor with blanks, commas or line breaks
