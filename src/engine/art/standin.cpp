/*
 * Draws a replacement picture from its name and a catalogue row. The name yields a part number
 * and, if the row asks for it, a tint; the number may select a look of its own or a piece on a
 * container, and both of these end the drawing early. Otherwise the row's shape comes first, then
 * its emoji or words, its label and at last the caller's own additions. Looks are short texts that
 * `Look` parses and `StandIn` places on the shared sketch. Decoded emoji are kept between calls.
 */
#include "engine/art/standin.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <map>

#include "engine/art/shapes.h"
#include "engine/art/sketch.h"
#include "engine/files.h"
#include "engine/text.h"

namespace {

// `colourOfTruck` takes its index modulo 8, so both lists need eight entries.
constexpr const char* wallColours[] = {"31477E", "4A3A78", "2C5A6E", "6A3A5E", "365A4C", "5A4436", "3A4A8A", "7A4048"};
constexpr const char* woodColours[] = {"8A5432", "7A4A3A", "9A6238", "6E4A42", "8C5A44", "7E5230", "94583C", "835046"};

// Also tells emoji from shapes: a look whose name starts with a digit is an emoji file.
bool isDigit(char c) { return c >= '0' && c <= '9'; }
bool isVessel(std::string_view shape) {
  for (std::string_view vessel : {"plate", "glass", "pan", "pot", "cooker", "machine", "tray", "bowl"})
    if (shape == vessel) return true;
  return false;
}

// Cooked or not, by the last of these words in the name.
std::string_view stateOf(std::string_view name) {
  // A name with none of these words gives the same empty state as Ready.
  static constexpr std::pair<std::string_view, std::string_view> states[] = {
      {"Raw", "raw"}, {"Ready", ""}, {"Burn", "burnt"}};
  std::string_view state;
  size_t last = 0;
  for (const auto& [word, look] : states) {
    const size_t at = name.rfind(word);
    // Compares places in the name, not the order of the list: in "Burn_Raw" Raw stands later, so
    // the state is "raw".
    if (at == name.npos || at < last) continue;
    last = at;
    state = look;
  }
  return state;
}

// Each truck has a colour of its own: the number follows its T or Lv.
std::string_view colourOfTruck(std::string_view name, bool wood) {
  // Starts at 1 because the loop looks at the letter before the digit.
  size_t at = 1;
  while (at < name.size() && !(isDigit(name[at]) && (name[at - 1] == 'T' || name[at - 1] == 'v'))) ++at;
  int truck = 0;
  // The remainder keeps long numbers from overflowing. As 1000 is a multiple of 8, the dropped
  // digits do not change the colour.
  for (; at < name.size() && isDigit(name[at]); ++at) truck = (truck * 10 + name[at] - '0') % 1000;
  // T1 gives (1 + 7) % 8 = 0, the first colour, and T9 gives it again. A name without a number
  // counts as 0 and gets the last one.
  const int which = (truck + 7) % 8;
  return wood ? woodColours[which] : wallColours[which];
}

const Surface& emoji(const std::string& stem) {
  static std::map<std::string, Surface> decoded;
  // Emptied before the new entry is made, so the returned reference holds at least until the next
  // call. Do not keep it longer than that.
  if (decoded.size() > 60) decoded.clear();
  const auto [known, isNew] = decoded.try_emplace(stem);
  if (isNew) known->second = Surface::decode(files::read(files::own("emoji/" + stem + ".webp")));
  return known->second;
}

// Keeps light and shade.
Paint tinted(Paint ink, std::string_view tint) {
  if (tint.empty()) return ink;
  // The shade runs from 0.45 for black to 1.2 for white, so a tint darkens the shadows and
  // brightens the lights; mid grey gives 0.825.
  const float light = 0.3f * ink.r + 0.59f * ink.g + 0.11f * ink.b, shade = 0.45f + 0.75f * light;
  const Paint colour = Paint::hex(tint == "raw" ? "FFDCCB" : tint == "burnt" ? "3A2A26" : tint);
  return ink.mixed({colour.r * shade, colour.g * shade, colour.b * shade, ink.a}, tint == "raw"     ? 0.55f
                                                                                  : tint == "burnt" ? 0.82f
                                                                                                    : 0.6f);
}

// emoji[:share][#tint][@x,y][~spread], all numbers in percent
struct Look {
  std::string what, tint;
  float share = 0, x = 0, y = 0, spread = 0;

  // "plate:60#raw@10,-5" gives the plate, share 60, tint "raw", x 10 and y -5. Each value runs to
  // the next mark, whatever the order, and if a mark comes twice the later one counts. `addWords`
  // relies on that when it appends a place.
  explicit Look(std::string_view text) {
    size_t at = std::min(text.find_first_of(":#@~"), text.size());
    what = text.substr(0, at);
    while (at < text.size()) {
      const size_t end = std::min(text.find_first_of(":#@~", at + 1), text.size());
      const std::string value(text.substr(at + 1, end - at - 1));
      if (text[at] == ':') share = std::strtof(value.c_str(), nullptr);
      if (text[at] == '#') tint = value;
      if (text[at] == '~') spread = std::strtof(value.c_str(), nullptr);
      if (text[at] == '@') {
        char* comma = nullptr;
        x = std::strtof(value.c_str(), &comma);
        // Without a comma y stays as it was.
        if (*comma) y = std::strtof(comma + 1, nullptr);
      }
      at = end;
    }
  }
};

template <class Draw>
void eachLook(std::string_view looks, Draw draw) {  // joined by plus signs
  // The last piece has `end` at npos, which ends the loop before the wrapped `at` is used. An
  // empty text still gives one empty look.
  for (size_t at = 0, end = 0; end != looks.npos; at = end + 1) {
    end = looks.find('+', at);
    draw(looks.substr(at, end - at));
  }
}

struct StandIn {
  Sketch& sketch;
  const float w = sketch.size.width, h = sketch.size.height, density;

  // `number` scatters the pieces of a heap.
  void add(const Look& look, int number) {
    if (look.what == "none" || look.what.empty()) return;
    // Offsets count from the middle, and a positive y moves up although the sketch's y points
    // down.
    Vec2 centre{w * (0.5f + look.x / 100), h * (0.5f - look.y / 100)};
    if (look.spread > 0) {
      // Turning 2.4 radians per piece, about the golden angle, keeps neighbours in number apart.
      // The root spreads nine pieces evenly over the area: number 4 with spread 20 lies 0.71 * 0.2
      // = 0.14 of the width or height away.
      const float angle = float(number) * 2.4f;
      const float away = std::sqrt((float(number % 9) + 0.5f) / 9) * look.spread / 100;
      centre += Vec2{std::cos(angle) * away * w, std::sin(angle) * away * h};
    }
    const float side = std::min(w, h) * look.share / 100;
    if (isDigit(look.what[0])) {
      if (look.tint == "burnt")  // embers along its edge: black food would be lost in a black pan
        for (const Vec2 aside : {Vec2{-1.5f, -1.5f}, Vec2{1.5f, -1.5f}, Vec2{-1.5f, 1.5f}, Vec2{1.5f, 1.5f}})
          sketch.image(emoji(look.what), centre + aside, {side, side},
                       [](Paint ink) { return Paint::hex("E8743C", ink.a); });
      sketch.image(emoji(look.what), centre, {side, side}, [&](Paint ink) { return tinted(ink, look.tint); });
    } else if (look.share <= 0) {
      // Without a share the shape fills the whole sketch; an emoji without one has side 0 and
      // draws nothing.
      shapes::draw(sketch, look.what, look.tint);
    } else {
      const bool slim = look.what == "glass" || look.what == "drink";
      // Shapes fill the sketch they are given, so a smaller one is drawn on its own sketch and
      // then placed like an emoji.
      Sketch piece({std::max(2.0f, side * (slim ? 0.75f : 1.5f)), std::max(2.0f, side)}, density);
      shapes::draw(piece, look.what, look.tint);
      sketch.image(piece.surface, centre, piece.size);
    }
  }

  // What is drawn on the row's shape.
  void addOn(const catalogue::Row& row, std::string_view text, std::string_view tint, int number) {
    Look look(text);
    if (look.share <= 0) look.share = float(row.share);
    // Any "@" in the text, even "@0,0", switches off the height that suits the shape.
    if (text.find('@') == text.npos)
      look.y = row.shape == "machine" ? 4 : row.shape == "bowl" ? 8 : row.shape == "tray" ? 2 : 0;
    // Here the row's tint replaces the look's own, also when it is empty.
    if (row.shape == "emoji" || row.shape == "tray") look.tint = tint;
    add(look, number);
  }

  // An order icon: the dish, and its toppings around it. A disc has room for the last word only.
  void addWords(std::string_view name, std::string_view dish, const catalogue::Row& row) {
    const size_t order = name.find("_R_");
    // Skips "_R" but keeps the second underscore, so only the words after the mark are read.
    std::vector<std::string> looks = catalogue::words(order == name.npos ? name : name.substr(order + 2));
    if (!dish.empty()) {
      // Taken out wherever it stands before it goes to the front, or the dish would be drawn
      // twice.
      std::erase(looks, dish);
      looks.insert(looks.begin(), std::string(dish));
    }
    if (looks.empty()) return;
    const std::string whole = ":" + std::to_string(row.share);
    if (row.shape == "disc") return add(Look(looks.back() + whole), 0);
    add(Look(looks[0] + (looks.size() > 1 ? ":78@-8,6" : whole)), 0);
    constexpr const char* places[] = {":46@28,-22", ":46@28,24", ":46@-30,-26"};
    // There are three places, so further toppings are left out.
    for (size_t i = 1; i < looks.size() && i < 4; ++i) {
      Look topping(looks[i] + places[i - 1]);
      if (!isDigit(topping.what[0])) {  // sauce lies on the dish, where white cream is seen, too
        topping.share = 34;
        // Pulls the sauce towards the middle: x 28 becomes 14.
        topping.x *= 0.5f;
      }
      add(topping, 0);
    }
  }

  void write(const std::string& label, bool outlined) {
    const TextBlock text{.runs = {{label, "", std::min(44.0f, h * 0.5f), {}}},
                         .box = {w * 0.86f, h},
                         .shrink = true,
                         .outline = {40, 24, 20},
                         .outlineWidth = outlined ? 2 : 0};
    const TextBlock::Picture picture = text.draw(density);
    // 0.07 on each side is what the box of 0.86 leaves free. The text's area has y pointing up,
    // hence `h` minus its top.
    const Vec2 corner{w * 0.07f + picture.area.left(), h - picture.area.top() - 2};
    sketch.surface.stamp(picture.surface, int(corner.x * density), int(corner.y * density));
  }
};

// The look that the row lists for a part's number: "2-5,9=look", or "2/3/4=look" for raw, ready and burnt.
bool findPart(const std::string& parts, int number, std::string& look, std::string_view& state) {
  const auto lists = [number](std::string_view numbers) {
    for (size_t at = 0; at < numbers.size();) {
      const size_t end = std::min(numbers.find(',', at), numbers.size());
      const std::string range(numbers.substr(at, end - at));
      char* dash = nullptr;
      // `dash` stops after the first number; for "2-5" the rest is read from behind the dash,
      // while a lone "9" is a range from 9 to 9.
      const long from = std::strtol(range.c_str(), &dash, 10), to = *dash ? std::atoi(dash + 1) : from;
      if (number >= from && number <= to) return true;
      at = end + 1;
    }
    return false;
  };
  for (size_t at = 0; at < parts.size();) {
    const size_t end = std::min(parts.find(' ', at), parts.size());
    const std::string_view part = std::string_view(parts).substr(at, end - at);
    at = end + 1;
    const size_t equals = part.find('=');
    if (equals == part.npos) continue;
    std::string_view numbers = part.substr(0, equals);
    // Asked before the groups are cut off, since the last one has no slash left.
    const bool cooked = numbers.find('/') != numbers.npos;
    for (std::string_view now : {"raw", "", "burnt"}) {
      const size_t slash = std::min(numbers.find('/'), numbers.size());
      if (lists(numbers.substr(0, slash))) {
        look = part.substr(equals + 1);
        state = cooked ? now : "";
        return true;
      }
      if (slash == numbers.size()) break;
      numbers.remove_prefix(slash + 1);
    }
  }
  return false;
}

}  // namespace

Surface drawStandIn(std::string_view name, const catalogue::Row& row, Size size, float density,
                    const std::function<void(Sketch&)>& more) {
  Sketch sketch(size, density);
  StandIn picture{.sketch = sketch, .density = density};
  const int number = catalogue::partNumber(name, row);
  std::string_view tint = row.tint;
  // May come out empty for a ready dish, which then keeps its own colours.
  if (tint == "state") tint = stateOf(name);
  if (tint == "auto") tint = colourOfTruck(name, row.shape == "counter");

  std::string listed;
  std::string_view state;
  if (number >= 0 && findPart(row.parts, number, listed, state)) {
    eachLook(listed, [&](std::string_view text) {
      Look look(text);
      // A tint written in the look beats the state from the number.
      if (look.tint.empty()) look.tint = state;
      picture.add(look, number);
    });
    // `surface` is a member, so without the move it would be copied. This way out skips the label
    // and `more`.
    return std::move(sketch.surface);
  }

  const bool filled = row.shape == "bowl" && !tint.empty();
  // A part that lies on its container: one more piece, or nothing. A row for this picture alone means what it says.
  if (number >= 2 && isVessel(row.shape) && name != row.pattern) {
    // Only trays and bowls get a further piece, and a bowl with a tint already shows its content
    // as soup. For the rest the sketch goes back with nothing drawn on it.
    if (filled || row.emoji.empty() || (row.shape != "tray" && row.shape != "bowl")) return std::move(sketch.surface);
    Look look(row.emoji);
    look.share = 34;
    look.y = row.shape == "bowl" ? 6 : 4;
    // The part's number picks the place, so the pieces of one container do not pile up.
    look.spread = 20;
    look.tint = tint;
    picture.add(look, number);
    return std::move(sketch.surface);
  }

  // On these two the tint belongs to what they hold, not to the vessel.
  shapes::draw(sketch, row.shape, row.shape == "tray" || row.shape == "bowl" ? "" : tint);
  if (filled) shapes::draw(sketch, "soup", tint);
  if (row.emoji.ends_with("words")) {
    const std::string_view dish =
        std::string_view(row.emoji).substr(0, row.emoji.size() > 5 ? row.emoji.size() - 6 : 0);
    picture.addWords(row.parts.empty() ? name : row.parts, dish, row);
  } else if (!row.emoji.empty()) {
    // A number below 0 must not reach the scatter: -1 % 9 is -1, which would put a negative value
    // under the root.
    eachLook(row.emoji, [&](std::string_view look) { picture.addOn(row, look, tint, std::max(number, 0)); });
  }
  // A tinted label without a ground is coloured by the game: an outline would turn as dark as its letters.
  if (!row.label.empty()) picture.write(row.label, row.shape != "none" || tint.empty());
  // Comes last, so it lies on top of everything else.
  if (more) more(sketch);
  return std::move(sketch.surface);
}
