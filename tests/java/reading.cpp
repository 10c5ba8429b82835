/*
 * Finds words that can't be read by painting the scene in black and white and counting bright
 * pixels. The constructor of Reader does the whole work: it picks the node in front, measures the
 * labels under it, paints them with and without the pictures around them, and then checks them one
 * by one. Sketch changes the looks of the live nodes for this and puts them back when it is
 * destroyed, so the scene must stay as it is while a Reader exists.
 */
#include "tests/java/reading.h"

#include <algorithm>
#include <cmath>
#include <functional>

#include "app/sight.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "engine/clip.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/label.h"
#include "engine/painter.h"
#include "engine/particles.h"
#include "engine/sprite.h"
#include "engine/surface.h"
#include "engine/utf8.h"
#include "engine/widgets.h"
#include "hub/panel/panel.h"

namespace {

constexpr float smallest = 10.4f;  // letters, in points of a screen 640 high
constexpr float fine = 0.5f;       // pixels by point: half the size does

// One without a label is empty: nothing of it could be seen.
struct Word {
  Label* label;
  size_t order;   // among the nodes as they are drawn
  Rect at;        // its letters, on the canvas
  float size;     // of the font there
  bool straight;  // not turned
};

// ---- where the letters are

Rect boxOf(const Node& node) {
  // A node's box is given in its parent's coordinates, so the parent's transform takes it to the
  // canvas; the root has no parent and lies at the origin.
  return node.parent() ? node.parent()->toWorldTransform().bounds(node.box()) : Rect{{}, node.size()};
}

// What a list cuts off can be scrolled into view.
bool isCutOff(const Node* label, const Rect& at) {
  // Two opposite corners are enough for an upright box. A word outside the canvas counts as cut
  // off only within a scroll view; elsewhere it stays in, so that check() can report it.
  for (const Node* node = label; node; node = node->parent())
    if (dynamic_cast<const ScrollView*>(node)) {
      const Rect view = boxOf(*node);
      for (const Vec2 end : {at.origin, Vec2{at.right(), at.top()}})
        if (!view.contains(end) || !Rect{{}, director::canvas()}.contains(end)) return true;
    }
  return false;
}

// Draws the text apart from the scene and takes the box around its solid pixels, as the label's
// own box may be larger than its letters. Rows of a surface run from the top and the canvas
// upwards, hence height - 1 - y.
Word measured(Label* label, size_t order) {
  const TextBlock::Picture drawn = label->block().draw(fine);
  Vec2 low{1e6f, 1e6f}, high;
  for (int y = 0; y < drawn.surface.height; ++y)
    for (int x = 0; x < drawn.surface.width; ++x)
      if (drawn.surface.at(x, drawn.surface.height - 1 - y).a >= 128) {
        low = {std::min(low.x, float(x)), std::min(low.y, float(y))};
        high = {std::max(high.x, float(x + 1)), std::max(high.y, float(y + 1))};
      }
  // Without a solid pixel high stays below low, and the caller skips the empty word.
  if (high.x <= low.x) return {};
  const Affine world = label->toWorldTransform();
  const Vec2 letters = high - low;
  // The length of the transformed upright axis, which holds for turned labels too. A font of 20
  // drawn at scale 1 under a world scale of 0.5 has the size 10, which is below smallest.
  const float scale = Vec2{world.c, world.d}.length();
  // Pixels go back to points by dividing by fine: 30 pixels are 60 points. With equal scales on
  // both axes, a label turned by up to about half a degree still passes as straight.
  return {.label = label,
          .order = order,
          .at = world.bounds({drawn.area.origin + low / fine, {letters.x / fine, letters.y / fine}}),
          .size = label->fontSize() * drawn.scale * scale,
          .straight = std::abs(world.b) < 0.01f * scale};
}

const Walkthrough* lessonOf(const Node& part) {
  const Node* node = &part;
  while (node && !dynamic_cast<const Walkthrough*>(node)) node = node->parent();
  return static_cast<const Walkthrough*>(node);
}

// ---- the scene in black and white

// While it lives, every node can be painted white, black or not at all.
class Sketch {
 public:
  enum Ink { White, Black, None };

  // Looks are stored before anything is changed. Labels lose outline, shadow and text colour, so
  // that the node's colour alone decides how they are painted.
  explicit Sketch(Painter& painter) : painter(painter) {
    for (const auto& [node, depth] : sight::nodes()) {
      looks.push_back({node, node->color, node->opacity, {}});
      if (dynamic_cast<ClippingNode*>(node) && lessonOf(*node)) {  // its dark hides nothing, and takes long to paint
        node->visible = false;
        hidden.push_back(node);
      }
      if (auto* label = dynamic_cast<Label*>(node)) {
        looks.back().text = label->block();
        label->removeEffects();
        label->textColor = {};
      }
    }
  }
  ~Sketch() {
    for (Node* node : hidden) node->visible = true;
    for (const auto& [node, color, opacity, text] : looks) {
      node->color = color;
      node->opacity = opacity;
      if (auto* label = dynamic_cast<Label*>(node)) {
        label->textColor = text.runs[0].colour;
        label->setOutline(text.outline, text.outlineWidth);
        label->setShadow(text.shadow, text.shadowOffset);
      }
    }
  }
  // A copy would put the looks back a second time, at its own end.
  Sketch(const Sketch&) = delete;

  size_t size() const { return looks.size(); }
  Node* operator[](size_t i) const { return looks[i].node; }
  // Asks the stored opacity, since paint() overwrites that of the node.
  bool isFaint(size_t i) const { return looks[i].opacity < 100; }

  // Ink is chosen by index in drawing order. White and Black keep the stored opacity, so a cover
  // that lets light through only dims what lies below; None sets it to 0 and leaves the tree as it
  // is.
  Surface paint(const std::function<Ink(size_t)>& inkOf) {
    for (size_t i = 0; i < looks.size(); ++i) {
      const Ink ink = inkOf(i);
      looks[i].node->color = ink == White ? Color3B{} : Color3B{0, 0, 0};
      looks[i].node->opacity = ink == None ? 0 : looks[i].opacity;
    }
    painter.paint(*director::scene(), director::canvas());
    return painter.photograph();
  }

 private:
  struct Look {
    Node* node;
    Color3B color;
    int opacity;
    TextBlock text;  // of a label
  };
  Painter& painter;
  std::vector<Look> looks;
  std::vector<Node*> hidden;
};

// Bright pixels; a letter that is dimmed a little counts.
int whiteIn(const Surface& picture, const Rect& at) {
  const float fineX = float(picture.width) / director::canvas().width;
  const float fineY = float(picture.height) / director::canvas().height;
  int count = 0;
  for (int y = std::max(int(at.bottom() * fineY), 0); y < std::min(int(at.top() * fineY), picture.height); ++y)
    for (int x = std::max(int(at.left() * fineX), 0); x < std::min(int(at.right() * fineX), picture.width); ++x)
      count += picture.at(x, picture.height - 1 - y).r >= 85;
  return count;
}

// ---- the rules

class Reader {
 public:
  explicit Reader(Painter& painter) : sketch(painter) {
    findFront();
    std::vector<bool> isWord(sketch.size());
    for (size_t i = 0; i < sketch.size(); ++i) {
      auto* label = dynamic_cast<Label*>(sketch[i]);
      // Words that are faint or lie behind the front screen are not judged, and are left out of
      // the pictures of words.
      if (!label || sketch.isFaint(i) || !isInFront(*label)) continue;
      const Word word = measured(label, i);
      if (!word.label || isCutOff(label, word.at)) continue;
      words.push_back(word);
      isWord[i] = true;
    }
    // Other words cover nothing, and sparks pass.
    inkOf = [this, isWord](size_t i) {
      const Node* node = sketch[i];
      const bool passes = dynamic_cast<const Label*>(node) || dynamic_cast<const ParticleSystem*>(node) ||
                          dynamic_cast<const MotionStreak*>(node);
      return isWord[i] ? Sketch::White : passes ? Sketch::None : Sketch::Black;
    };
    // Both pictures show the same words, once among the black pictures and once by themselves, so
    // the difference is what the covers take away.
    covered = sketch.paint(inkOf);
    alone = sketch.paint([&](size_t i) { return isWord[i] ? Sketch::White : Sketch::None; });
    // Here the words behind the lesson are white and its own are left out, so what is bright can
    // still be seen around or through it.
    if (isLesson)
      below = sketch.paint([&](size_t i) {
        if (dynamic_cast<Label*>(sketch[i]) == nullptr) return Sketch::Black;
        return isInFront(*sketch[i]) ? Sketch::None : Sketch::White;
      });
    for (const Word& word : words)
      if (whiteIn(alone, word.at) > 0 && whiteIn(covered, word.at) > 0) check(word);  // else hidden on purpose
  }

  std::vector<std::string> faults;

 private:
  // The screen that the player is to read: the last popup, or a lesson above it. The map below the hub scrolls.
  void findFront() {
    // Nodes come in the order they are drawn, so a later match lies above an earlier one and
    // replaces it.
    for (size_t i = 0; i < sketch.size(); ++i) {
      const Node* node = sketch[i];
      const auto* popup = dynamic_cast<const Popup*>(node);
      if ((popup && popup->scale.x > 0) || node->tag == screens::Loading) front = node;
      const auto* label = dynamic_cast<const Label*>(node);
      const auto* lesson = label && sight::onCanvas(*label) ? lessonOf(*label) : nullptr;
      if (lesson) front = lesson, isLesson = true;
    }
    if (!front) front = RZUI_TopPanel::onScreen();
  }
  // If front is null, the climb ends at null as well and the answer is true: then the whole scene
  // is read.
  bool isInFront(const Node& node) const {
    const Node* each = &node;
    while (each && each != front) each = each->parent();
    return each == front;
  }

  void check(const Word& word) {
    if (word.size < smallest) tell(word, format("is only %.1f high", double(word.size)));
    // A tenth of the letter size may stick out: 2 points at size 20.
    const float slack = word.size * 0.1f;
    if (word.straight && (word.at.left() < -slack || word.at.right() > director::canvas().width + slack))
      tell(word, "leaves the screen");
    checkPanel(word);
    checkCover(word);
    checkNeighbours(word);
  }

  // The picture behind the word's middle, unless it is an icon, which may have a wider caption.
  void checkPanel(const Word& word) {
    // Goes back from the word to what was drawn before it and judges only the nearest picture that
    // fits.
    for (size_t i = word.order; i-- > 0;) {
      const auto* panel = dynamic_cast<const Sprite*>(sketch[i]);
      if (!panel || !panel->picture() || sketch.isFaint(i) || panel->glow || !isInFront(*panel)) continue;
      if (dynamic_cast<const ClippingNode*>(panel->parent())) continue;  // seen in part
      if (!fingerOn(*panel, word.at.centre())) continue;
      const Rect box = boxOf(*panel);
      // A picture of 100 by 80 is an icon, as 100 is less than 120 and 170; one of 200 by 150 is
      // too wide.
      const bool isIcon = box.size.width < 1.5f * box.size.height && box.size.width < 170;
      // The larger of the two overhangs, negative while the word is inside; at size 20 up to 6
      // points pass.
      const float out = std::max(box.left() - word.at.left(), word.at.right() - box.right());
      if (!isIcon && out > word.size * 0.3f) tell(word, "leaves " + panel->pictureName());
      return;
    }
  }

  // A quarter of a letter may go.
  void checkCover(const Word& word) {
    // Five letters with 400 bright pixels may lose up to 0.25 * 400 / 5 = 20 before a cover is
    // looked for.
    const int whole = whiteIn(alone, word.at), lost = whole - whiteIn(covered, word.at);
    if (float(lost) < 0.25f * float(whole) / float(utf8::letters(word.label->text()))) return;
    const Node* cover = nullptr;
    // Each candidate is left out in turn and the scene painted again. A cover must give back more
    // than half of the loss: with 400 pixels whole and 300 covered, 380 without it means 80 back,
    // more than 50. If several share the loss so that none reaches this, nothing is told.
    int most = lost / 2;
    for (size_t i = word.order + 1; i < sketch.size(); ++i) {
      if (inkOf(i) != Sketch::Black || !boxOf(*sketch[i]).meets(word.at)) continue;
      const Surface without = sketch.paint([&](size_t each) { return each == i ? Sketch::None : inkOf(each); });
      if (const int back = lost - whole + whiteIn(without, word.at); back > most) most = back, cover = sketch[i];
    }
    if (!cover || cover->width() >= director::canvas().width) return;  // a screen above this one
    const std::string name = sight::content(*cover);
    if (name != "RE2_Shop_CrossSign.png") tell(word, "under " + (name.empty() ? typeid(*cover).name() : name));
  }

  void checkNeighbours(const Word& word) {
    if (isLesson && whiteIn(below, word.at) > 20) tell(word, "lies on other words");
    for (const Word& other : words) {
      // Comparing addresses within the vector takes each pair once. Equal texts may overlap.
      if (&other <= &word || !other.straight || !word.straight || other.label->text() == word.label->text()) continue;
      const float x = std::min(word.at.right(), other.at.right()) - std::max(word.at.left(), other.at.left());
      const float y = std::min(word.at.top(), other.at.top()) - std::max(word.at.bottom(), other.at.bottom());
      // They must overlap in both directions by more than a fifth of the smaller font, 4 points
      // for sizes 20 and 30, and the other word must be visible.
      if (std::min(x, y) > std::min(word.size, other.size) * 0.2f && whiteIn(covered, other.at))
        tell(word, "runs into \"" + other.label->text() + "\"");
    }
  }

  void tell(const Word& word, const std::string& what) {
    std::string fault = "\"" + word.label->text() + "\" / " + what;
    std::ranges::replace(fault, '\n', ' ');
    faults.push_back(std::move(fault));
  }

  Sketch sketch;
  const Node* front = nullptr;
  bool isLesson = false;  // which lies on other words that can still be seen
  std::vector<Word> words;
  std::function<Sketch::Ink(size_t)> inkOf;
  Surface covered, alone, below;
};

}  // namespace

// The faults are moved out before the temporary Reader dies and its Sketch restores the scene.
std::vector<std::string> unreadable(Painter& painter) { return Reader(painter).faults; }
