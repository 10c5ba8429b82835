/*
 * Finds out what shows on the canvas and what a finger could press, by walking the scene's tree.
 * nodes gives the visible nodes in drawing order; buttons goes through them from the last drawn to
 * the first and keeps those that have the wanted name, can be reached by a finger and aren't below
 * the top screen. Nothing is kept between calls, and the results point into the tree, so they hold
 * good only until the game changes it.
 */
#include "app/sight.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <functional>

#include "engine/director.h"
#include "engine/label.h"
#include "engine/progress.h"
#include "engine/sprite.h"
#include "engine/widgets.h"

namespace sight {

namespace {

bool sameWords(const std::string& a, const std::string& b) {
  return std::ranges::equal(a, b, [](unsigned char x, unsigned char y) { return std::tolower(x) == std::tolower(y); });
}

bool withinReach(const Node& node) {
  const Vec2 at = centre(node);
  return Rect{{}, director::canvas()}.contains(at) && fingerOn(node, at);
}

bool isWithin(const Node& node, const Node* screen) {
  const Node* each = &node;
  while (each && each != screen) each = each->parent();
  return each;
}

}  // namespace

std::vector<Seen> nodes() {
  std::vector<Seen> found;
  const std::function<void(Node*, int)> walk = [&](Node* node, int depth) {
    if (!node->visible) return;
    const std::vector<Node*> children = node->children();
    size_t i = 0;
    // Children with a negative z are drawn before their parent, so they are listed before it; this
    // relies on children() being in order of z.
    for (; i < children.size() && children[i]->z() < 0; ++i) walk(children[i], depth + 1);
    found.push_back({node, depth});
    for (; i < children.size(); ++i) walk(children[i], depth + 1);
  };
  if (director::scene()) walk(director::scene(), 0);
  std::stable_sort(found.begin(), found.end(),
                   [](const Seen& a, const Seen& b) { return a.node->globalZ < b.node->globalZ; });
  return found;
}

Vec2 centre(const Node& node) { return node.toWorld(node.size().centre()); }

bool onCanvas(const Node& node) {
  const Affine own = node.toWorldTransform();
  const Vec2 away = centre(node) - director::canvas().centre();
  // Size of the upright box round the node, however it is turned or scaled. A plain node 100 wide
  // on a canvas 1136 wide counts while its centre is at most 618 from the middle, as 2 * 618 =
  // 1136 + 100.
  const float width = std::abs(own.a) * node.width() + std::abs(own.c) * node.height();
  const float height = std::abs(own.b) * node.width() + std::abs(own.d) * node.height();
  return 2 * std::abs(away.x) <= director::canvas().width + width &&
         2 * std::abs(away.y) <= director::canvas().height + height;
}

std::string content(const Node& node) {
  if (const auto* label = dynamic_cast<const Label*>(&node)) return label->text();
  if (const auto* sprite = dynamic_cast<const Sprite*>(&node)) return sprite->pictureName();
  if (const auto* field = dynamic_cast<const EditBox*>(&node))  // its label comes with the next picture
    return field->text().empty() ? field->placeholder : field->text();
  const auto* timer = dynamic_cast<const ProgressTimer*>(&node);
  return timer && timer->picture() ? timer->picture()->name : "";
}

bool isCalled(const Node& node, const std::string& name) {
  return sameWords(node.name, name) || sameWords(content(node), name);
}
bool isButton(const Node& node, const std::string& name) { return isCalled(node, name) && withinReach(node); }

std::vector<Node*> buttons(const std::string& name) {
  std::vector<Node*> found;
  const Node* screen = director::topScreen();
  // Becomes true once the walk from the top has passed the screen itself; nodes after it lie
  // underneath and count only if they belong to the screen, as its children of negative z do.
  bool isBelow = false;
  const std::vector<Seen> seen = nodes();
  for (auto each = seen.rbegin(); each != seen.rend(); ++each) {
    Node* node = each->node;
    if (isButton(*node, name) && (!isBelow || isWithin(*node, screen))) found.push_back(node);
    isBelow = isBelow || node == screen;
  }
  return found;
}

}  // namespace sight
