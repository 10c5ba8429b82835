#include <algorithm>
#include <cctype>
#include <cmath>
#include <cstdlib>
#include <map>
#include <set>

#include "app/application.h"
#include "app/sight.h"
#include "core/app_keys.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/text_list.h"
#include "engine/art/names.h"
#include "engine/format.h"
#include "engine/painter.h"
#include "engine/surface.h"
#include "engine/window.h"
#include "hub/panel/panel.h"
#include "tests/java/host.h"

// Every word on every screen can be read, also in a language whose words are longer: it stays on the canvas and on its
// panel, it isn't tiny, and nothing that is drawn later lies on it.
//
//   SCREEN=pause PICTURES=FOLDER ./test EveryWord     that screen alone, and a picture of it

namespace {

// ---- one screen

constexpr float fine = 0.5f;  // pixels by point: half the size does

struct Word {
  Label* label;
  size_t order;   // among the nodes as they are drawn
  Rect at;        // its letters, on the canvas
  float size;     // of the font there
  bool straight;  // not turned
};

class Reader {
 public:
  explicit Reader(Painter& painter) : painter(painter) {
    for (const auto& [node, depth] : sight::nodes()) {
      nodes.push_back(node);
      const auto* popup = dynamic_cast<const Popup*>(node);
      if ((popup && popup->scale.x > 0) || node->tag == screens::Loading) front = node;
    }
    if (!front) front = RZUI_TopPanel::onScreen();  // the map below it scrolls
    for (size_t i = 0; i < nodes.size(); ++i)
      if (auto* label = dynamic_cast<Label*>(nodes[i]); label && label->opacity >= 100 && isInFront(label))
        read(label, i);
    leaveInkAlone();
    for (const Word& word : words)
      if (ink(alone, word.at) > 0 && ink(covered, word.at) > 0) check(word);  // else hidden on purpose
  }

  std::vector<std::string> faults;  // text / what is wrong

 private:
  bool isInFront(const Node* node) const {
    while (node && node != front) node = node->parent();
    return node == front;
  }

  void read(Label* label, size_t order) {
    label->removeEffects();
    const TextBlock::Picture drawn = label->block().draw(fine);
    Vec2 low{1e6f, 1e6f}, high;
    for (int y = 0; y < drawn.surface.height; ++y)
      for (int x = 0; x < drawn.surface.width; ++x)
        if (drawn.surface.at(x, drawn.surface.height - 1 - y).a >= 128) {
          low = {std::min(low.x, float(x)), std::min(low.y, float(y))};
          high = {std::max(high.x, float(x + 1)), std::max(high.y, float(y + 1))};
        }
    if (high.x <= low.x) return;
    const Affine world = label->toWorldTransform();
    const Rect at = world.bounds({drawn.area.origin + low / fine, {(high.x - low.x) / fine, (high.y - low.y) / fine}});
    // What a list cuts can be scrolled into view.
    for (const Node* node = label; node; node = node->parent())
      if (const auto* list = dynamic_cast<const ScrollView*>(node)) {
        const Rect view = list->toWorldTransform().bounds({{}, list->size()});
        for (const Vec2 end : {at.origin, Vec2{at.right(), at.top()}})
          if (!view.contains(end) || !Rect{{}, director::canvas()}.contains(end)) return;
      }
    const float scale = Vec2{world.c, world.d}.length();
    words.push_back({label, order, at, label->fontSize() * drawn.scale * scale, std::abs(world.b) < 0.01f * scale});
  }

  // White words alone, and under black pictures. Light covers nothing, and sparks pass.
  void leaveInkAlone() {
    for (Node* node : nodes) {
      const bool isWord = std::ranges::count(words, node, &Word::label);
      const bool passes =
          dynamic_cast<Label*>(node) || dynamic_cast<ParticleSystem*>(node) || dynamic_cast<MotionStreak*>(node);
      node->color = isWord ? Color3B{} : Color3B{0, 0, 0};
      if (isWord)
        static_cast<Label*>(node)->textColor = {};
      else if (passes)
        node->opacity = 0;
    }
    covered = paint();
    std::vector<int> opacities;
    for (Node* node : nodes) {
      opacities.push_back(node->opacity);
      if (!std::ranges::count(words, node, &Word::label)) node->opacity = 0;
    }
    alone = paint();
    for (size_t i = 0; i < nodes.size(); ++i) nodes[i]->opacity = opacities[i];
  }

  Surface paint() {
    painter.paint(*director::scene(), director::canvas());
    return painter.photograph();
  }
  static int ink(const Surface& picture, Rect at) {
    constexpr int readable = 85;
    int count = 0;
    for (int y = std::max(int(at.bottom() * fine), 0); y < std::min(int(at.top() * fine), picture.height); ++y)
      for (int x = std::max(int(at.left() * fine), 0); x < std::min(int(at.right() * fine), picture.width); ++x)
        count += picture.at(x, picture.height - 1 - y).r >= readable;
    return count;
  }

  // ---- the rules

  void check(const Word& word) {
    constexpr float least = 8.5f;
    if (word.size < least) tell(word, format("is only %.1f high", double(word.size)));
    const Size canvas = director::canvas();
    if (word.straight && (word.at.left() < -word.size * 0.1f || word.at.right() > canvas.width + word.size * 0.1f))
      tell(word, "leaves the screen");
    checkPanel(word);
    checkCover(word);
    for (const Word& other : words) {
      if (&other <= &word || !other.straight || !word.straight || other.label->text() == word.label->text()) continue;
      const float x = std::min(word.at.right(), other.at.right()) - std::max(word.at.left(), other.at.left());
      const float y = std::min(word.at.top(), other.at.top()) - std::max(word.at.bottom(), other.at.bottom());
      if (std::min(x, y) > std::min(word.size, other.size) * 0.2f && ink(covered, other.at))
        tell(word, "runs into \"" + other.label->text() + "\"");
    }
  }

  // The picture behind the word's middle, unless it is an icon, which may have a wider caption.
  void checkPanel(const Word& word) {
    for (size_t i = word.order; i-- > 0;) {
      const auto* panel = dynamic_cast<const Sprite*>(nodes[i]);
      if (!panel || !panel->picture() || panel->opacity < 100 || panel->glow || !isInFront(panel)) continue;
      if (!fingerOn(*panel, word.at.centre())) continue;
      const Rect box = panel->parent()->toWorldTransform().bounds(panel->box());
      const bool isIcon = box.size.width < 1.5f * box.size.height && box.size.width < 150;
      const float out = std::max(box.left() - word.at.left(), word.at.right() - box.right());
      if (!isIcon && out > word.size * 0.3f) tell(word, "leaves " + panel->pictureName());
      return;
    }
  }

  void checkCover(const Word& word) {
    const int whole = ink(alone, word.at), lost = whole - ink(covered, word.at);
    const auto letters =
        std::ranges::count_if(word.label->text(), [](char c) { return (c & 0xC0) != 0x80 && c != ' '; });
    if (float(lost) < 0.25f * float(whole) / float(letters)) return;
    Node* cover = nullptr;
    int most = lost / 2;
    for (size_t i = word.order + 1; i < nodes.size(); ++i) {
      const int opacity = nodes[i]->opacity;
      const Node* parent = nodes[i]->parent();
      if (!opacity || !parent || !parent->toWorldTransform().bounds(nodes[i]->box()).meets(word.at)) continue;
      nodes[i]->opacity = 0;
      if (const int back = lost - whole + ink(paint(), word.at); back > most) most = back, cover = nodes[i];
      nodes[i]->opacity = opacity;
    }
    if (!cover || cover->width() >= director::canvas().width) return;  // a screen above this one
    const std::string name = sight::content(*cover);
    if (name != "RE2_Shop_CrossSign.png") tell(word, "under " + (name.empty() ? typeid(*cover).name() : name));
  }

  void tell(const Word& word, const std::string& what) {
    std::string fault = "\"" + word.label->text() + "\" / " + what;
    std::ranges::replace(fault, '\n', ' ');
    faults.push_back(std::move(fault));
  }

  Painter& painter;
  const Node* front = nullptr;  // the screen that the player is to read
  std::vector<Node*> nodes;
  std::vector<Word> words;
  Surface covered, alone;
};

// ---- all screens

// Two fifths longer, and three letters at least where a word stands alone, as "Free" and "Kostenlos".
std::string longer(const std::string& english) {
  static std::set<std::string> made;  // what is put together of translated words is translated again
  const size_t least = english.find(' ') == english.npos ? 3 : 0;
  std::string text, word;
  for (const char c : english + " ") {
    const bool isSign = word.empty() && text.ends_with('%');
    if (std::isalpha(uint8_t(c)) && !isSign) {
      word += c;
      continue;
    }
    const size_t more = word.size() < 3 ? word.size() / 2 : std::max(least, (word.size() * 2 + 2) / 5);
    if (!made.contains(word)) made.insert(word += std::string("ernsternstern").substr(0, more));
    text += std::exchange(word, "") + c;
  }
  text.pop_back();
  return text;
}

constexpr const char* ways[][2] = {
    {"first levels", "map 3 10; run 3; press TLV_PlayBTN.png; run 6"},
    {"hub", "map 12 10; run 3"},
    {"level start", "map 12 10; run 3; press TLV_PlayBTN.png; run 6"},
    {"world", "map 12 10; run 3; press UIT_WorldIcon.png; run 5"},
    {"kitchen", "level 12 12 1 2; run 9"},
    {"pause", "level 1 3 1 0; run 6; back; run 2"},
    {"quit", "level 2 3 1 0; run 6; back; run 2; press Exit; run 3"},
    {"second chance", "level 2 3 1 0; run 200"},
    {"lost", "level 2 3 1 0; run 200; press JQ1_RE_CMNClose1.png; run 4"},
    {"won", "level 2 3 1 0; run 3; win; run 200"},
    {"player", "map 12 10; run 3; open 1250; run 3; press Players; run 2; press Maja; run 2"},
    {"other team", "map 12 10; run 3; open 1250; run 3; press Snowy Spoons; run 2"},
    {"bought", "map 12 10; run 3; open 1264; run 3; press $ 0.29; run 5"},
    {"spun", "map 12 10; run 3; open 1216; run 3; press Free Spin; run 12"},
    {"mini game over", "map 12 10; run 3; open 1238; run 3; press Play; run 6; press Skip; run 120"},
    {"daily reward", "map 12 10; run 3; open 1219 2; run 3; press Claim; run 4"},
    {"running race", "clock 86400; map 12 10; run 8; map 12 10; run 3; open 1308; run 3; press Start; run 4"},
};

class EveryWord : public JavaHost, public testing::WithParamInterface<int> {
 protected:
  void TearDown() override {
    wordsMadeUp = nullptr;
    JavaHost::TearDown();
  }
  void start(int language) {
    sysclock::advance(86400);
    application::launch({1136, 640});
    play("run 7");
    wordsMadeUp = longer;
    key::HLanguageID = LanguageID = language;
    key::IsLanguageChosen = true;
    follow(
        "set Setting_HintEnable bool false; map 1 10; run 2; signin; run 2; map 3 10; run 8");  // it ends on a new map
  }
  void follow(std::string way) {
    std::string commands;
    for (size_t end; !way.empty(); way.erase(0, end == way.npos ? end : end + 2)) {
      end = way.find("; ");
      std::string command = way.substr(0, end);
      if (command.starts_with("press ") && command.find(".png") == command.npos)
        command = "press " + MultiLanguage(command.substr(6));
      commands += command + "\n";
    }
    play(commands);
  }
  void read(const std::string& screen, const std::string& way) {
    const char* wanted = std::getenv("SCREEN");
    if (wanted && screen.find(wanted) == screen.npos) return;
    follow(way);
    const char* folder = std::getenv("PICTURES");
    if (folder) window::savePng(format("%s/%s.png", folder, screen.c_str()));
    const Reader reader(*painter);
    for (const std::string& fault : reader.faults)
      if (told.insert(fault).second) ADD_FAILURE() << screen << " / " << fault;
  }

  std::unique_ptr<Painter> painter = Painter::inMemory(Size{1136, 640} * fine);
  std::set<std::string> told;
};

TEST_P(EveryWord, CanBeRead) {
  start(GetParam());
  for (const auto& [screen, way] : ways) read(screen, way);
  constexpr int parts[] = {
      screens::SyncProgress,   screens::LevelStart,          screens::LoginPanel,  // of something else
      screens::CarRacePlayers, screens::SpringSeasonPlayers, screens::LikeFeverPlayers};
  const std::map<int, std::vector<const char*>> arguments = {
      {screens::Shop, {"0", "1", "2"}},  {screens::AppUpdate, {"0", "1"}},     {screens::Message, {"0 No connection"}},
      {screens::DiamondReward, {"25"}},  {screens::NotEnoughKeys, {"13"}},     {screens::DownloadAsk, {"13"}},
      {screens::HowToPlay, {"6", "22"}}, {screens::NewsFeed, {"0", "1", "2"}}, {screens::ChefFortune, {"0", "1"}},
      {screens::NewTruck, {"13"}},       {screens::EventUnlockInfo, {"6"}}};
  for (int tag = screens::Candy; tag < 9000; ++tag) {
    if (!screens::has(tag) || std::ranges::count(parts, tag)) continue;
    const auto found = arguments.find(tag);
    for (const char* argument : found == arguments.end() ? std::vector{"0"} : found->second)
      read(format("%d %s", tag, argument), format("map 12 10; run 3; open %d %s; run 3", tag, argument));
  }
  EXPECT_TRUE(names::missing().empty()) << names::told(names::missing()) << ": add them to assets/names.txt";
}

INSTANTIATE_TEST_SUITE_P(InLanguage, EveryWord, testing::Values(0, 2));

}  // namespace
