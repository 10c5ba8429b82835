/*
 * Leads the game through its title, the ways listed in tools/screens.txt, the known screen tags
 * below 9000, the kitchens and the tours, and lets unreadable() judge what is shown. SetUp()
 * launches a game, loads a translation made by lengthening the lines of texts.txt, and picks the
 * phone's language. read() reports the faults and, unless the language is 0, also text that lacks
 * the mark of a translation. The set told lives as long as the test object, so a fault that
 * returns on later screens is reported once.
 */
#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <fstream>
#include <map>
#include <regex>
#include <set>

#include "app/application.h"
#include "app/sight.h"
#include "core/app_keys.h"
#include "core/events.h"
#include "core/links.h"
#include "core/progress/level.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/text_list.h"
#include "engine/format.h"
#include "engine/painter.h"
#include "engine/window.h"
#include "events/services.h"
#include "hub/news/other_games.h"
#include "hub/panel/panel.h"
#include "hub/tour/steps.h"
#include "hub/tour/tour.h"
#include "save/records.h"
#include "tests/game.h"
#include "tests/java/host.h"
#include "tests/java/reading.h"

// Every word on every screen can be read, also in a language whose words are longer and on other phones: it stays on
// the canvas and on its panel, it isn't tiny, and nothing that is drawn later lies on it. Who translates all lines of
// assets/texts.txt, and nothing else, sees no English any more.
//
//   SCREEN=pause PICTURES=FOLDER ./test EveryWord     that screen alone, and a picture of it

namespace {

constexpr std::string_view mark = "\u00f8";  // in every translated word

// Two fifths longer, and three letters at least where a word stands alone, as "Free" and "Kostenlos".
std::string longer(const std::string& english) {
  const auto isLetter = [](char c) { return std::isalpha(uint8_t(c)) != 0; };
  const size_t least = english.find(' ') == english.npos ? 3 : 0;
  std::string text;
  for (auto at = english.begin(); at != english.end();) {
    const auto end = std::find_if_not(at, english.end(), isLetter);
    const std::string word(at, end);
    text += word;
    if (word.size() > 1)  // not that of "%d"
      text.append(mark).append("rnsternstern", std::max(least, (word.size() * 2 + 2) / 5) - 1);
    at = end;
    // One character that is no letter is copied as it is; where several follow each other, the
    // word between them is empty.
    if (at != english.end()) text += *at++;
  }
  return text;
}

// Of all that translators hear of.
std::string translations() {
  // The longer line stands at index 2 of its array, the number that the phones with a foreign
  // language carry below.
  std::string plist = "<plist><dict>";
  for (const std::string& line : files::rows(files::own("texts.txt")))
    plist += "<key>" + line + "</key><array><string/><string/><string>" + longer(line) + "</string></array>";
  return plist + "</dict></plist>";
}

std::vector<std::string> wordsOf(const std::string& text) {
  const auto isLetter = [](char c) { return std::isalpha(uint8_t(c)) || uint8_t(c) >= 0x80; };
  std::vector<std::string> words;
  for (auto at = text.begin(); (at = std::find_if(at, text.end(), isLetter)) != text.end();) {
    const auto end = std::find_if_not(at, text.end(), isLetter);
    if (end - at > 1) words.emplace_back(at, end);  // of one letter are units of time
    at = end;
  }
  return words;
}

// Nobody translates names, what players write and what the net brings.
std::set<std::string> foreignWords() {
  // The rivals' names go in whole, while the other texts are split into words.
  static const std::vector<std::string>& rivals = getBotPlayerNameList();
  std::set<std::string> all(rivals.begin(), rivals.end());
  const auto add = [&](const std::string& text) {
    for (std::string& word : wordsOf(text)) all.insert(std::move(word));
  };
  for (const std::string& text : {getPlayerName(), shownAddress(Link::Support), std::string("MB")}) add(text);
  for (const auto& [id, user] : online.LBUserDetailsNew)
    for (const char* field : {"ID", "DisplayName", "Country"}) add(user.get(field));
  for (const auto& [id, team] : online.LBTeamDetailsNew)
    for (const char* field : {"TeamName", "TeamDESC"}) add(team.get(field));
  for (const auto& [section, games] : otherGames())
    for (const OtherGame& game : games) add(game.name);
  return all;
}

struct Phone {
  const char* name;
  int language;
  Size display;
  // GoogleTest finds this by its name and prints the phone's name in place of its bytes.
  friend void PrintTo(const Phone& phone, std::ostream* out) { *out << phone.name; }
};

class EveryWord : public JavaHost, public testing::WithParamInterface<Phone> {
 protected:
  void SetUp() override {
    JavaHost::SetUp();
    sysclock::advance(86400);
    application::launch(GetParam().display);
    // Comes after the launch, which is given the display, and paints half a pixel for each point
    // of the canvas.
    painter = Painter::inMemory(director::canvas() * 0.5f);
    play("run 7\nset Setting_HintEnable bool false");
    files::write(folder + "/Longer.plist", translations());
    loadTranslations("Longer.plist");
    key::HLanguageID = LanguageID = GetParam().language;
    key::IsLanguageChosen = true;
  }

  void go(std::string way) {
    // Scripts have one command to a line, and the lists put "; " between them: "run 2; press Ok"
    // becomes two lines. The loop ends because what it puts in holds no "; ".
    for (size_t at; (at = way.find("; ")) != way.npos;) way.replace(at, 2, "\n");
    play(way);
  }
  // As a tool beside tools/screens.txt does: each with a new game.
  void goAnew(std::string way) {
    // The fixture is taken down and set up by hand in the middle of a test. The object stays the
    // same, so told keeps what was reported before.
    TearDown();
    SetUp();
    constexpr std::string_view hub = "hub";
    // Only the first "hub" in a way is replaced by the commands that lead there.
    if (const size_t at = way.find(hub); at != way.npos) way.replace(at, hub.size(), toHub);
    go(way);
  }
  void read(const std::string& screen) {
    if (const char* folder = std::getenv("PICTURES"))
      window::savePng(format("%s/%s-%s.png", folder, screen.c_str(), GetParam().name));
    // ADD_FAILURE doesn't end the test, so one run collects the faults of many screens. The
    // screen's name isn't part of the key in told.
    for (const std::string& fault : unreadable(*painter))
      if (told.insert(fault).second) ADD_FAILURE() << screen << " / " << fault;
    if (GetParam().language != 0) findEnglish(screen);
  }
  // Collects text in which some word has neither the mark nor a place among the foreign words.
  // Rich text is joined from its runs first; nodes that hold no text give no words and drop out.
  void findEnglish(const std::string& screen) {
    const std::regex fullName(R"(\w+ [A-Z]\. \w+)");
    std::string lines;
    for (const sight::Seen& seen : sight::nodes()) {
      std::string text;
      if (const auto* rich = dynamic_cast<const RichText*>(seen.node))
        for (const TextRun& run : rich->runs()) text += run.text;
      if (dynamic_cast<const Label*>(seen.node) || dynamic_cast<const EditBox*>(seen.node))
        text = sight::content(*seen.node);
      std::vector<std::string> words = wordsOf(text);
      std::erase_if(words, [](const std::string& word) { return word.find(mark) != word.npos; });
      // The insertion comes last, so only text with unmarked words is remembered, and it is judged
      // once in a test, even if it passes.
      if (words.empty() || std::regex_match(text, fullName) || !told.insert(text).second) continue;
      // Gathered anew for each such text, since the tables of players and teams can change during
      // the game.
      const std::set<std::string> foreign = foreignWords();
      if (!std::ranges::all_of(words, [&](const std::string& word) { return foreign.contains(word); }))
        lines += texts::lineOf(text) + "\n";
    }
    EXPECT_TRUE(lines.empty()) << screen << " is English: not in assets/texts.txt, or not translated (docs/popups.md)\n"
                               << lines;
  }
  // A part of the name is enough: SCREEN=12 also takes 1250 and "kitchen 12". Without the variable
  // nothing is left out.
  static bool isWanted(const std::string& screen) {
    const char* wanted = std::getenv("SCREEN");
    return !wanted || screen.find(wanted) != screen.npos;
  }

  // The player does what a lesson or a tour asks for, and reads each of its steps.
  void follow(const std::string& name) {
    for (int wait = 0; wait < 10 && !hints.isHintAvailable; ++wait) play("run 1");
    // At most 29 rounds, so a lesson that doesn't move on can't hold up the test.
    for (int step = 1, last = -1; step < 30 && hints.isHintAvailable; ++step) {
      play("run 3");
      // A step that is still there after the touch is touched again but not read again.
      if (last != hints.HintIdentity) read(format("%s step %d", name.c_str(), step));
      last = hints.HintIdentity;
      const Node* control = last > 0 ? controlOf(director::scene(), last) : nullptr;
      for (const sight::Seen& seen : sight::nodes())
        if (!control && last > 0 && seen.node->tag == last) control = seen.node;  // a row in the list of events
      // Without a control, the touch goes to the middle of the canvas. It begins and ends at one
      // point, so it is a tap and not a drag.
      const Vec2 at = control ? control->toWorld(control->size().centre()) : director::canvas().centre();
      director::touchBegan(0, at);
      director::touchEnded(0, at);
    }
  }

  static constexpr const char* toHub = "signin; run 2; map 12 10; run 8; map 12 10; run 3";
  std::unique_ptr<Painter> painter;
  std::set<std::string> told;
};

TEST_P(EveryWord, CanBeRead) {
  application::showTitle();
  go("run 4");
  read("title");
  std::map<int, std::string> arguments;
  std::ifstream list("tools/screens.txt");
  ASSERT_TRUE(list);
  for (std::string line; std::getline(list, line);) {
    const size_t colon = line.find(':');
    if (line.starts_with('#') || colon == line.npos) continue;
    const std::string name = line.substr(0, colon), way = line.substr(colon + 1);
    // Lines that begin with a digit give the arguments for a screen's tag and are kept for the
    // loop below; the others are ways to go at once.
    if (std::isdigit(uint8_t(name[0]))) {
      arguments[std::stoi(name)] = way;
    } else if (isWanted(name) && way.find("RESTART") == way.npos) {
      // Drops the blank after the colon, so at least one character must follow it.
      goAnew(way.substr(1));
      read(name);
    }
  }
  goAnew("hub");
  for (int tag = screens::Candy; tag < 9000; ++tag) {
    if (!screens::has(tag)) continue;
    // A tag without arguments gets a blank, not an empty string, from which getline would read
    // nothing and the screen would never open. "1250: 1| 2" opens it twice, under the names "1250
    // 1" and "1250 2".
    std::istringstream all(arguments.contains(tag) ? arguments[tag] : " ");
    for (std::string argument; std::getline(all, argument, '|');) {
      const std::string name = format("%d%s", tag, argument.c_str());
      if (!isWanted(name)) continue;
      // Goes by the map before opening, so each set of arguments starts from the same place.
      go(format("map 12 10; run 3; open %d %s; run 3", tag, argument.c_str()));
      read(name);
      // What its buttons lead to: claimed, not enough, or another one.
      for (const char* button : {"JQ1_RE_CMNBtn1.png", "JQ1_RE_CMNBtn4.png"}) {
        // The second button is looked for on whatever the first one led to, not on the screen as
        // it was opened.
        if (sight::buttons(button).empty()) continue;
        go(format("press %s; run 6", button));
        read(name + " " + button);
      }
    }
  }
  const std::string lines = unlistedPictures();
  EXPECT_TRUE(lines.empty()) << "add these lines to assets/names.txt:\n" << lines;
}

// A fixture of its own, so that the lessons can run on fewer phones than the screens.
class EveryLesson : public EveryWord {};

TEST_P(EveryLesson, CanBeRead) {
  // SetUp() has switched the hints off.
  go("set Setting_HintEnable bool true");
  for (int truck = 1; truck <= TruckCount; ++truck) {
    const std::string name = format("kitchen %d", truck);
    if (!isWanted(name)) continue;
    go(format("level %d 1 1 0; run 3", truck));
    read(name);
    go("tap 1100 320");  // the greeting
    follow(name);
  }
  go(toHub);
  for (int tour = lesson::Happiness; tour < 1040; ++tour) {
    const std::string name = format("tour %d", tour);
    if (!tourPlan(tour) || !isWanted(name)) continue;
    const TourPlan& plan = *tourPlan(tour);
    // Hints stay off on the way, so that no other lesson starts before the tour that is meant.
    go("set Setting_HintEnable bool false; map 12 10; run 3");
    // Moves the clock on day by day, 31 times at most, until the tour's event is on; a tour
    // without an event needs no wait.
    for (int day = 0; day < 31 && plan.event && !isEventOn(plan.event); ++day) go("clock 86400; map 12 10; run 1");
    go("map 12 10; run 3; set Setting_HintEnable bool true");  // without the gift of a new day
    RZUI_TopPanel::onScreen()->tour->start(tour);
    follow(name);
  }
}

constexpr Phone phones[] = {
    {"APhone", 2, {1136, 640}}, {"ALongPhoneInEnglish", 0, {1436, 640}}, {"ATablet", 2, {1136, 852}}};
// GoogleTest builds test names from these, so they may hold only letters, digits and underscores.
constexpr auto nameOf = [](const auto& phone) { return phone.param.name; };
INSTANTIATE_TEST_SUITE_P(On, EveryWord, testing::ValuesIn(phones), nameOf);
// Lessons are read on the first phone alone, with the longer words.
INSTANTIATE_TEST_SUITE_P(On, EveryLesson, testing::Values(phones[0]), nameOf);

}  // namespace
