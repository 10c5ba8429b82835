/*
 * Reads a script line by line and plays it against the running game. play splits off the first
 * word, obey picks the function for it, and that function reads its own words from the same
 * stream, so a word left over afterwards counts as an error. Failures travel as exceptions from
 * fail up to play, which prints them with the script's line number and stops. Frames run through
 * the function handed in, which goes to run, tap, drag, press and back; the other commands aren't
 * given it and do their work at once.
 */
#include "app/script.h"

#include <cxxabi.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <iomanip>
#include <sstream>
#include <stdexcept>
#include <utility>
#include <vector>

#include "app/application.h"
#include "app/sight.h"
#include "app/trucks.h"
#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/text.h"
#include "engine/art/artwork.h"
#include "engine/clip.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/label.h"
#include "engine/sounds.h"
#include "engine/store.h"
#include "engine/utf8.h"
#include "engine/widgets.h"
#include "engine/window.h"
#include "events/kit/doors.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "play/panel.h"

namespace {

using Frame = std::function<void(float)>;
constexpr float tick = 1 / 60.0f;

[[noreturn]] void fail(const std::string& why) { throw std::runtime_error(why); }

// ---- words of a line

// The next word, or the quoted words together.
std::string word(std::istream& line, const char* what) {
  std::string text;
  if (!(line >> std::quoted(text))) fail(std::string("expected ") + what);
  return text;
}

// Takes the whole word or nothing: skipping spaces is off, and a character left behind fails it,
// so number<int> refuses 1.5 and 12x alike. A value too large for T fails in the reading, and
// isfinite keeps out infinities and NaN.
template <class T = float>
T number(const std::string& text, const char* what) {
  std::istringstream digits(text);
  T value = 0;
  if (!(digits >> std::noskipws >> value) || digits.peek() != EOF || !std::isfinite(double(value)))
    fail("expected " + std::string(what) + ", not " + text);
  return value;
}
float number(std::istream& line, const char* what) { return number(word(line, what), what); }

// Clears the stream's state because reading at the end of a line sets its fail bit; play calls
// this once more after a command and must get an empty text then. With nothing but blanks,
// find_last_not_of gives npos, npos + 1 is 0 and the result is empty.
std::string rest(std::istream& line) {
  std::string text;
  std::getline(line >> std::ws, text);
  line.clear();
  return text.substr(0, text.find_last_not_of(" \t\r") + 1);
}

// Scripts speak of the working area, which lies centred on the canvas.
Vec2 margin() { return director::canvas().centre() - Vec2{568, 320}; }
// On a canvas of 1336 by 640 the centre is 668, 320 and the margin 100, 0, so the script's 568 320
// becomes 668 320 on the canvas.
Vec2 point(std::istream& line) {
  const float x = number(line, "a place");
  return Vec2{x, number(line, "a place")} + margin();
}

// The demangled text is allocated with malloc, so it is copied and then freed here. Cutting after
// the last colon drops namespaces; without a colon, npos + 1 is 0 and the whole name stays.
std::string className(const Node& node) {
  int status = 0;
  char* readable = abi::__cxa_demangle(typeid(node).name(), nullptr, nullptr, &status);
  std::string name = readable ? readable : typeid(node).name();
  std::free(readable);
  return name.substr(name.rfind(':') + 1);
}

std::string describe(const sight::Seen& seen) {
  const Node& node = *seen.node;
  const Vec2 at = sight::centre(node) - margin();
  std::string line = std::string(size_t(seen.depth) * 2, ' ') + className(node);
  if (!node.name.empty()) line += " name \"" + node.name + "\"";
  if (node.tag != -1) line += " tag " + std::to_string(node.tag);
  if (const std::string what = sight::content(node); !what.empty()) line += " \"" + what + "\"";
  return line + format(" at %g %g size %g x %g opacity %d", std::round(at.x), std::round(at.y),
                       std::round(node.width()), std::round(node.height()), node.opacity);
}

void say(const std::string& line) { std::printf("%s\n", line.c_str()); }

// ---- commands

void run(float seconds, const Frame& frame) {
  // run 0.5 gives 30 frames, while 0.005 rounds to none. The end of the game is looked at before
  // each frame, since a frame may bring it about.
  for (long left = std::lround(seconds / tick); left > 0 && !director::ended(); --left) frame(tick);
}

// The frame between the two lets the game see a finger that is down; the one after the release
// lets its answer start before the script's next command.
void tap(Vec2 at, const Frame& frame) {
  director::touchBegan(0, at);
  frame(tick);
  director::touchEnded(0, at);
  frame(tick);
}

void drag(std::istream& line, const Frame& frame) {
  const Vec2 from = point(line), to = point(line);
  // At least one step, so that zero seconds still moves the finger and nothing is divided by zero.
  // Half a second makes 30 steps, and the last one, 30/30, lands on the goal.
  const long steps = std::max(std::lround(number(line, "seconds") / tick), 1l);
  director::touchBegan(0, from);
  for (long i = 1; i <= steps; ++i) {
    frame(tick);
    director::touchMoved(0, from + (to - from) * (float(i) / float(steps)));
  }
  director::touchEnded(0, to);
  frame(tick);
}

void press(std::istream& line, const Frame& frame) {
  std::string name = rest(line);
  if (name.empty()) fail("expected a name, text or picture");
  // Looks for the words as written first, then for their translation. It holds name by reference,
  // so a second call after the name is shortened searches for the shorter one.
  const auto find = [&] {
    const std::vector<Node*> found = sight::buttons(name);
    return found.empty() ? sight::buttons(MultiLanguage(name)) : found;
  };
  std::vector<Node*> found = find();
  size_t which = 1;
  // "Level 2" may be a text of its own, or the second "Level".
  if (const size_t space = name.rfind(' '); found.empty() && space != name.npos) {
    const std::string last = name.substr(space + 1);
    if (last.find_first_not_of("0123456789") == last.npos) {
      which = number<size_t>(last, "which one");
      name.resize(space);
      found = find();
    }
  }
  // Counting starts at 1 from the topmost button, so 0 and numbers past the matches fail here
  // rather than reach found[which - 1].
  if (which == 0 || which > found.size()) {
    const bool hidden = found.empty() && std::ranges::any_of(sight::nodes(), [&](const sight::Seen& seen) {
                          return sight::isCalled(*seen.node, name);
                        });
    fail("of \"" + name + "\" there are " + std::to_string(found.size()) + " to be seen" +
         (hidden ? ": covered, or off the screen" : ""));
  }
  tap(sight::centre(*found[which - 1]), frame);
}

void type(const std::string& text) {
  EditBox* box = EditBox::editing();
  if (!box) fail("no text field is open");
  box->type(text);
}

void set(std::istream& line) {
  const std::string key = word(line, "a key"), type = word(line, "int, bool, float or string");
  // A string takes the rest of the line and may hold spaces or be empty; the other types take one
  // word, and play refuses what follows it.
  const std::string value = type == "string" ? rest(line) : word(line, "a value");
  if (type == "string")
    store::setString(key, value);
  else if (type == "int")
    store::setInt(key, number<int>(value, "a number"));
  else if (type == "float")
    store::setFloat(key, number(value, "a number"));
  else if (type == "bool" && (value == "true" || value == "false"))
    store::setBool(key, value == "true");
  else
    fail("can't set the " + type + " " + value);
}

// Absent values read as 0, false and "" in the game, so here too.
void expect(std::istream& line) {
  // Compares text, not numbers: a stored 1 is not the same as a wanted 1.0. To ask for an absent
  // value, a script writes 0, false, a pair of quotes or nothing.
  const std::string key = word(line, "a key"), wanted = rest(line), value = store::getString(key);
  const bool same = value == wanted || (value.empty() && (wanted == "0" || wanted == "false" || wanted == "\"\""));
  if (!same) fail(key + " is \"" + value + "\", not \"" + wanted + "\"");
}

int levelsOf(int truck) {
  if (truck < 1 || truck > TruckCount) fail("no such truck");
  return getTruckLevels(truck);
}

void levelMap(std::istream& line) {
  const int truck = number<int>(word(line, "truck and level"), "a number");
  const int level = number<int>(word(line, "truck and level"), "a number");
  const int levels = levelsOf(truck);
  // skipToLevel is given a level the truck has, from 1 to levels; finish must come after it, as it
  // sets the reached level back to the levels won. For a truck of 40 levels, map 2 5 leaves 4 won,
  // and map 2 41 leaves all 40 won.
  skipToLevel(truck, std::clamp(level, 1, levels), 1, 0);
  finish(truck, std::clamp(level - 1, 0, levels));
  key::IsAdDisplayed = true;  // after an advertisement nothing opens by itself
  director::replace(trucks::map(truck));
}

void level(std::istream& line) {
  int numbers[4];
  for (int& each : numbers) each = number<int>(word(line, "truck, level, shift and upgrades"), "a number");
  const auto [truck, level, shift, upgrades] = numbers;
  const int levels = levelsOf(truck);
  if (level < 1 || level > levels) fail("that truck has levels 1 to " + std::to_string(levels));
  if (shift < 1 || shift > 3) fail("a level has shifts 1 to 3");
  skipToLevel(truck, level, shift, upgrades);
  setTruckSubLevel(truck, level, shift - 1);
  activateEvents();  // as on the way over the map: what the last level brought is taken there
  auto kitchen = trucks::kitchen(truck);
  if (!kitchen) fail("that truck has no kitchen");
  director::replace(std::move(kitchen));
}

void win() {
  // Fills up the goal of the first visible panel in drawing order; no frame runs here, so what
  // follows from a reached goal waits for the script's next frames.
  for (const sight::Seen& seen : sight::nodes())
    if (auto* panel = dynamic_cast<PATopPanel*>(seen.node)) return void(panel->goalProgress = panel->targetValue);
  fail("no level is running");
}

void open(std::istream& line) {
  const int tag = number<int>(word(line, "a screen's tag"), "a number");
  int argument = 0;
  // The number is optional: when the reading fails, argument is 0, and the stream has to be
  // cleared or rest would find no text.
  line >> argument;
  line.clear();
  const std::string text = rest(line);
  const bool isWorld = tag == screens::World && RZUI_TopPanel::onScreen();  // part of the panel
  if (!screens::has(tag) && !isWorld) fail("there is no screen " + std::to_string(tag));
  if (!BaseConfig) fail("no truck is loaded: go to a map first");
  if (RZUI_TopPanel::onScreen()) return hub::openPopup(tag, argument, text);
  screens::open(tag, {.parent = director::scene(), .argument = argument, .text = text});
}

void scene() {
  std::string names;
  const auto note = [&](const Node& node) { names += (names.empty() ? "" : " ") + className(node); };
  if (!director::scene()) return say("");
  for (const Node* child : director::scene()->children())
    if (dynamic_cast<const Layer*>(child)) note(*child);
  say(names);
}

void tree(const std::string& text) {
  const std::wstring wanted = utf8::lowercase(text);
  for (const sight::Seen& seen : sight::nodes()) {
    if (!sight::onCanvas(*seen.node)) continue;
    const std::string line = describe(seen);
    // The search covers the whole described line, so a class, a name, a tag or a text can be
    // looked for; an empty text is found in every line.
    if (utf8::lowercase(line).find(wanted) != wanted.npos) say(line);
  }
}

// What the game has asked for so far; a name is asked for on the spot, and a sheet loaded.
void art(const std::string& name) {
  const auto tell = [](const Picture& p) {
    say(format("%s %g %g %s", p.name.c_str(), double(p.size.width), double(p.size.height),
               pictures::isStandIn(p.name) ? "stand-in" : "drawn"));
  };
  if (name.ends_with(".plist")) return pictures::loadSheet(name);
  if (name.empty())
    for (const Picture* picture : pictures::all()) tell(*picture);
  else if (const Picture* picture = pictures::find(name))
    tell(*picture);
}

// How everything was laid out, hidden things too: where each node was put in its parent.
void nodes(Node& node, int depth) {
  std::string line = describe({&node, depth});
  const auto add = [&](const char* what, Vec2 value, Vec2 usual) {
    if (value.x != usual.x || value.y != usual.y) line += format(" %s %g %g", what, double(value.x), double(value.y));
  };
  line += format(" place %g %g", double(node.position.x), double(node.position.y));
  add("anchor", node.anchor, {0.5f, 0.5f});
  add("scale", {node.scale.x, node.scale.y}, {1, 1});
  if (const auto* label = dynamic_cast<const Label*>(&node)) line += format(" font %g", double(label->fontSize()));
  say(line);
  if (const auto* clip = dynamic_cast<const ClippingNode*>(&node); clip && clip->stencil())
    nodes(*clip->stencil(), depth + 1);
  for (Node* child : node.children()) nodes(*child, depth + 1);
}

void sound(std::istream& line) {
  const std::string name = word(line, "a sound's name"), file = rest(line);
  const synth::Sound* made = sounds::find(name);
  if (!made) fail("there is no stand-in for " + name);
  if (!files::write(file, synth::wave(synth::make(*made)))) fail("can't save a sound as \"" + file + "\"");
}

// The clock has to move between the two calls, while the game is in the background, so that on its
// return it finds the time gone by; the command clock moves it without leaving the game.
void away(float seconds) {
  application::toBackground();
  store::commit();
  sysclock::advance(seconds);
  application::toForeground();
}

void obey(const std::string& command, std::istream& line, const Frame& frame) {
  if (command == "run") return run(number(line, "seconds"), frame);
  if (command == "tap") return tap(point(line), frame);
  if (command == "drag") return drag(line, frame);
  if (command == "press") return press(line, frame);
  if (command == "back") return director::keyReleased(Key::Back), frame(tick);
  if (command == "type") return type(rest(line));
  if (command == "clock") return sysclock::advance(number(line, "seconds"));
  if (command == "away") return away(number(line, "seconds"));
  if (command == "get") return say(store::getString(word(line, "a key")));
  if (command == "set") return set(line);
  if (command == "expect") return expect(line);
  if (command == "level") return level(line);
  if (command == "win") return win();
  if (command == "map") return levelMap(line);
  if (command == "open") return open(line);
  if (command == "signin") return demoClass::signIn();
  if (command == "scene") return scene();
  if (command == "tree") return tree(rest(line));
  if (command == "nodes") return director::scene() ? nodes(*director::scene(), 0) : void();
  if (command == "shot") {
    const std::string file = rest(line);
    if (file.empty() || !window::savePng(file)) fail("can't save a picture as \"" + file + "\"");
    return;
  }
  if (command == "sound") return sound(line);
  if (command == "art") return art(rest(line));
  fail("unknown command " + command);
}

}  // namespace

bool script::play(std::istream& lines, const std::string& name, const Frame& frame) {
  std::string text;
  for (int count = 1; std::getline(lines, text); ++count) {
    std::istringstream line(text);
    std::string command;
    if (!(line >> command) || command[0] == '#') continue;
    try {
      if (director::ended()) fail("the game has ended");
      obey(command, line, frame);
      // Checked after the command has done its work, since only the command knows how many words
      // it takes.
      if (!rest(line).empty()) fail("too many words");
    } catch (const std::runtime_error& error) {
      // Standard output may be buffered, so it is flushed first and the message comes after what
      // the script has printed so far.
      std::fflush(stdout);
      std::fprintf(stderr, "%s:%d: %s\n", name.c_str(), count, error.what());
      return false;
    }
    std::fflush(stdout);
  }
  return true;
}
