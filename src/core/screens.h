#pragma once

#include <functional>
#include <string>

class Node;

// Popups and screens by their tag (core/tags.h), so that everybody can open what he doesn't know.
struct ScreenCall {
  Node* parent = nullptr;
  int z = 999;
  int tag = 0;       // the one the node gets; 0: the screen's own
  int argument = 0;  // a tab, a kind, a truck: what the screen's row says
  std::string text{};
};
using ScreenOpener = std::function<Node*(const ScreenCall&)>;

// Says what a tag opens, at the end of the screen's own file. For popups see ListPopup in core/ui/popup.h.
struct ListScreen {
  ListScreen(int tag, ScreenOpener opener);
};

namespace screens {
bool has(int tag);
Node* open(int tag, ScreenCall call);        // null, and nothing happens, for a tag without a screen
void replace(int tag, ScreenOpener opener);  // in this run only: for tests
}  // namespace screens
