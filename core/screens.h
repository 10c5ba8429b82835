#pragma once

#include <functional>
#include <string>

class Node;

// Popups and screens by their tag. The table stands in app/, so that a lower floor can open what it doesn't know.
struct ScreenCall {
  Node* parent = nullptr;
  int z = 999;
  int tag = 0;       // the one the node gets; 0: the screen's own
  int argument = 0;  // a tab, a kind, a truck: what the screen's row says
  std::string text{};
};
using ScreenOpener = std::function<Node*(const ScreenCall&)>;

namespace screens {
void add(int tag, ScreenOpener opener);
bool has(int tag);
Node* open(int tag, ScreenCall call);  // null, and nothing happens, for a tag without a screen
}  // namespace screens
