#pragma once

#include <string>
#include <vector>

#include "engine/node.h"

// What a player sees, for scripts and for tests that play.
namespace sight {
struct Seen {
  Node* node;
  int depth;  // in the tree
};
std::vector<Seen> nodes();        // that aren't hidden, in drawing order; many lie off the canvas
bool onCanvas(const Node& node);  // with any part of it
bool isCalled(const Node& node, const std::string& name);  // of that name, text or picture, case aside
bool isButton(const Node& node, const std::string& name);  // ... and within reach
std::vector<Node*> buttons(const std::string& name);       // all that no screen lies on, topmost first
std::string content(const Node& node);                     // its text or picture
Vec2 centre(const Node& node);                             // on the canvas
}  // namespace sight
