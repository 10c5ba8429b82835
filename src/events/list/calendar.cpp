/*
 * Draws a popup with three pages, by week, by month and by level, from constant tables. build()
 * makes all the pages at once, and show() then only switches which one is visible. The rows of the
 * first two pages are Entry values with their places set by hand, those of the third are stacked
 * by a fixed step. The open days are written into these tables and not read from the events, so
 * when an event moves to other days its row must be moved here, too.
 */
#include <algorithm>
#include <ctime>

#include "core/events.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/clock.h"
#include "engine/format.h"

// When the events run, as a chart. It tells nothing of the player: a row looks the same whether he has that event or
// not.

namespace {

using namespace event;

constexpr Color4B nameColour{18, 47, 57}, levelColour{153, 65, 50}, headColour{34, 67, 137};
// More than a size: addEntry() knows the upright layout by it, so another entry of exactly this
// size would get that layout as well.
constexpr Size tile{128, 131};

struct Entry {
  int event;
  Vec2 at;
  Size size;
  const char* days = "";
};
// Places are the middles of the rows inside the scrolled list, whose left edge is at 103 on the
// page. The head of a day stands at 170 + 132 * day, so its column is at 67 + 132 * day here:
// Monday 67, Tuesday 199, Sunday 859. A row's width tells its days: 390 around 199 reaches from 4
// to 394, which is Monday to Wednesday.
constexpr Entry weekly[] = {{TeamTreasure, {199, 732}, {390, 73}},
                            {KeyLeague, {662, 732}, {523, 73}},
                            {BoosterRush, {132, 657}, {257, 73}},
                            {BoosterRush, {663, 657}, {257, 73}},
                            {Cap, {132, 582}, {257, 73}},
                            {Cap, {663, 582}, {257, 73}},
                            {SpringSeason, {68, 478}, tile},
                            {SpringSeason, {466, 478}, tile},
                            {CarRace, {199, 478}, tile},
                            {CarRace, {598, 478}, tile},
                            {CarRace, {861, 478}, tile},
                            {LikeFever, {331, 478}, tile},
                            {LikeFever, {728, 478}, tile},
                            {WeeklyContest, {464, 244}, {922, 73}},
                            {ChefFortune, {330, 169}, {655, 73}},
                            {Duel, {68, 65}, tile},
                            {Duel, {331, 65}, tile},
                            {Duel, {598, 65}, tile},
                            {Duel, {861, 65}, tile}};
// The first three weeks are 170 wide each, but from the 22nd on a day takes 40.8. So the harvest's
// last row, 278 around 663, ends at 802, between the 28th (787) and the 29th (828).
constexpr Entry monthly[] = {{DishHarvest, {85, 551}, {165, 97}},
                             {DishHarvest, {433, 551}, {165, 97}},
                             {DishHarvest, {260, 551}, {165, 97}},
                             {DishHarvest, {663, 551}, {278, 97}},
                             {CookingHarvest, {85, 452}, {165, 97}},
                             {CookingHarvest, {433, 452}, {165, 97}},
                             {CookingHarvest, {260, 452}, {165, 97}},
                             {CookingHarvest, {663, 452}, {278, 97}},
                             {TeamTournament, {341, 353}, {676, 91}, "1 - 25"},
                             {DeliveryBox, {464, 257}, {922, 91}},
                             {CookPass, {132, 164}, {258, 91}, "1 - 10"},
                             {CookPass, {388, 164}, {258, 91}, "11 - 20"},
                             {CookPass, {699, 164}, {368, 91}, "21 - 30"},
                             {Tournament, {253, 71}, {500, 91}, "1 - 20"},
                             {TeamQuest, {663, 71}, {278, 91}}};
struct Journey {
  int event, days;
};
// The length is shown in days, but for LavaQuest, whose row has words of its own.
constexpr Journey journeys[] = {{EndlessTreasure, 4}, {Tree, 25},         {Dice, 20},
                                {Market, 6},          {SignatureDish, 6}, {LavaQuest, 1}};
// In the order of the week, Monday first; the icons of addChallenges() are numbered the same way
// from 1.
constexpr const char* challenges[] = {"Coin Hunt", "Delicious Dish",   "Like Marathon", "Magic",
                                      "Hurry up",  "Late Night Shift", "Refreshing"};

std::string iconOf(int event) {
  constexpr struct {
    int event;
    const char* name;
  } icons[] = {{SignatureDish, "Signature"},
               {Tournament, "TRM"},
               {DeliveryBox, "DeliveryBox"},
               {Tree, "Blossomplant"},
               {Dice, "RollDice"},
               {Cap, "PickPlate"},
               {Market, "Market"},
               {EndlessTreasure, "Endless"},
               {TeamTournament, "TeamTournamnet"},
               {CookPass, "CookPass"},
               {ChefFortune, "ChefFortune"},
               {CarRace, "CarRace"},
               {DishHarvest, "DishHarvest"},
               {KeyLeague, "KeyLeague"},
               {BoosterRush, "BoosterRush"},
               {CookingHarvest, "DirozerHarvest"},
               {SpringSeason, "SpringSession"},
               {LikeFever, "LikeFever"},
               {TeamQuest, "TeamQuest"},
               {LavaQuest, "LavaQuest"},
               {Duel, "MultiPlayer"},
               {WeeklyContest, "WeeklyContast"}};
  const auto found = std::ranges::find(icons, event, [](const auto& icon) { return icon.event; });
  // Of the events in these tables only TeamTreasure has no entry above and gets its icon here. A
  // new event that is forgotten there would show the treasure's icon, too. The names are parts of
  // picture names, so their spelling must match those.
  return format("ECal_%sIcon.png", found == std::end(icons) ? "TTressure" : found->name);
}

std::string levelText(int event, const char* words = "Level") {
  // The contest's level is kept here and not asked of GetEventUnlockLevelNum(), so it has to be
  // changed by hand.
  constexpr int contestLevel = 11;
  return format("%s - %d", MultiLanguage(words).c_str(),
                event == WeeklyContest ? contestLevel : GetEventUnlockLevelNum(event));
}
std::string days(const std::string& which) { return "( " + which + " " + MultiLanguage("Days") + " )"; }

// The treasure opens again with the next of its weeks.
std::string nextTreasure() {
  std::tm date = sysclock::local();
  // Goes on day by day to the next 1st, 8th, 15th or 22nd. Today is never the answer: on the 8th
  // it is the 15th. The 29th would pass the test by 7, so it is shut out, and from the 22nd on the
  // search ends at the 1st of the next month. mktime() must follow each step, as it turns a 32nd
  // of January into the 1st of February.
  do {
    date.tm_mday += 1;
    std::mktime(&date);
  } while (date.tm_mday % 7 != 1 || date.tm_mday > 22);
  return format("%.2d/%.2d/%.2d", date.tm_mday, date.tm_mon + 1, date.tm_year + 1900);
}

class EventCalendar : public Popup {
 public:
  EventCalendar()
      : Popup({.name = "EventCalendar", .event = "EV_EventCalendar", .path = "Events:EventCalendar:EventCalendar"}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    slice(mainLayer, "NewSc9ECalendarBack.png", {568, 320}, {940, 625});
    slice(mainLayer, "NewSc9ECalendarUp.png", {568, 287}, {930, 558});
    slice(mainLayer, "NewSc9ECalendarShadow.png", {568, 290}, {930, 558}, {.z = 2});
    // The tabs come first, since addWeek(), addMonth() and addJourney() hang their rows into the
    // pages made here. show(0) comes last, when the page, picture and caption of each tab exist.
    for (int tab = 0; tab < 3; ++tab) addTab(tab);
    addTitle();
    addWeek();
    addMonth();
    addJourney();
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", {1034, 605}), [this] { close(); }, {0.1f});
    show(0);
  }

  void addTitle() {
    if (LanguageID == 0) return void(picture(mainLayer, "ECal_Title.png", {90, 583}));
    text(mainLayer, "Events Calendar", {82, 591}, 30, {150, 70},
         {.colour = {250, 245, 221}, .outline = {4, 18, 61}, .width = 2})
        ->rotation = -30;
  }

  void addTab(int tab) {
    constexpr const char* names[] = {"Weekly Events", "Monthly Events", "Level Wise Events"};
    tabs[tab] = picture(mainLayer, "ECal_UpTabDisable.png", {290 + 275 * tab, 594});
    captions[tab] = text(tabs[tab], names[tab], mid(), 35, {230, 35});
    button(tabs[tab], [this, tab] { show(tab); });
    pages[tab] = mainLayer->add<Node>(3);
  }

  void show(int shown) {
    for (int tab = 0; tab < 3; ++tab) {
      pages[tab]->visible = tab == shown;
      tabs[tab]->setPicture(tab == shown ? "ECal_UpTabEnable.png" : "ECal_UpTabDisable.png");
      captions[tab]->textColor = tab == shown ? headColour : Color4B{};
    }
  }

  static Node* addList(Node* page, Size view, float height) {
    auto* list = page->add<ScrollView>(0, -1, view);
    // Centres the view at 568 and keeps its lower edge at 16 whatever its height: a view of 930 by
    // 500 gets the position 103, 16. The places in the tables rest on that 103.
    list->position = Vec2{568, 16 + view.height / 2} - view.centre();
    list->setInnerSize({view.width, height});
    return list->inner();
  }

  static void addEntry(Node* list, const Entry& entry, const char* level = "Level") {
    SC9Sprite* row = slice(list, "NewSc9EventCalPanel.png", entry.at, entry.size);
    const std::string icon = iconOf(entry.event), name = GetEventName(entry.event);
    const std::string opens = levelText(entry.event, level) + (*entry.days ? "  " + days(entry.days) : "");
    if (entry.size == tile) {
      picture(slice(row, "NewSc9ECalendarWeeklyBox.png", mid(), {111, 72}), icon, mid());
      text(row, opens, top(0, -15), 20, {122, 20}, {.colour = levelColour});
      text(row, name, bottom(0, 17), 20, {122, 20}, {.colour = nameColour});
      return;
    }
    // Where it is narrow, the name takes two lines, or the days run on above the icon.
    const bool narrow = entry.size.width < 200, crowded = *entry.days && entry.size.width < 400;
    const float width = entry.size.width, beside = std::min(width - 80, 360.0f);
    const auto line = [row](const std::string& words, float y, int size, Size box, Color4B colour) {
      text(row, words, left(17, y), size, box, {.colour = colour, .anchor = {0, 0.5f}, .align = Align::Left});
    };
    picture(row, icon, right(-12, crowded ? -14 : 0), {.anchor = {1, 0.5f}, .fit = crowded ? 44.0f : 50});
    line(opens, narrow ? 25 : 15, crowded ? 25 : 28, {crowded ? width - 29 : beside, 28}, levelColour);
    line(name, -15, narrow ? 23 : 28, {beside, narrow ? 50.0f : 28}, nameColour);
  }

  void addWeek() {
    constexpr const char* names[] = {"Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"};
    picture(pages[0], "ECal_WeeklyLine.png", {568, 288});
    for (int day = 0; day < 7; ++day)
      text(pages[0], names[day], {170 + 132 * day, 540}, 32, {130, 32}, {.colour = headColour});
    // The heads of the days hang on the page itself and stay while the rows scroll. The inner
    // height must hold the topmost row, which ends at 732 + 36.5 = 768.5.
    Node* list = addList(pages[0], {930, 500}, 773);
    for (const Entry& entry : weekly) addEntry(list, entry);
    addChallenges(slice(list, "NewSc9EventCalPanel.png", {464, 348}, {922, 120}));
  }

  static void addChallenges(Node* row) {
    text(row, levelText(CoinHunt), {90, 103}, 26, {160, 26}, {.colour = levelColour});
    text(row, "Days Challenge", {461, 103}, 26, {200, 26}, {.colour = nameColour});
    for (int day = 0; day < 7; ++day) {
      SC9Sprite* box = slice(row, "NewSc9ECalendarWeeklyBox.png", {60 + 133 * day, 55}, {111, 66});
      picture(box, format("ECal_CoinHuntIcon%d.png", day + 1), mid());
      text(box, challenges[day], bottom(0, -7), 20, {130, 20}, {.colour = nameColour});
    }
  }

  void addMonth() {
    picture(pages[1], "ECal_MonthlyLine.png", {568, 288});
    const char* weeks[] = {"1 - 7", "8 - 14", "15 - 21"};
    for (int week = 0; week < 3; ++week)
      text(pages[1], std::string(weeks[week]) + " " + MultiLanguage("Days"), {195 + 170 * week, 540}, 32, {160, 32},
           {.colour = headColour});
    for (int day = 22; day <= 31; ++day)
      text(pages[1], format("%d", day), {645 + 40.8f * float(day - 22), 540}, 28, {55, 28}, {.colour = headColour});
    Node* list = addList(pages[1], {930, 500}, 612);
    for (const Entry& entry : monthly)
      addEntry(list, entry, entry.size.height == 91 && entry.event != TeamQuest ? "Open at Level" : "Level");
  }

  void addJourney() {
    Node* list = addList(pages[2], {930, 550}, 598);
    // Six rows, 98 apart, have their middles from 544 down to 54, so the lowest ends 5.5 above the
    // list's edge. Another row needs a greater inner height and a higher start.
    float y = 544;
    for (const auto& [event, length] : journeys) {
      addJourneyRow(slice(list, "NewSc9EventCalPanel.png", {465, y}, {862, 97}), event, length);
      y -= 98;
    }
  }

  static void addJourneyRow(Node* row, int event, int length) {
    const auto line = [row](const std::string& words, bool atRight, float y, Color4B colour) {
      text(row, words, {atRight ? row->width() - 20 : 145, y}, 33, {atRight ? 390.0f : 290.0f, 33},
           {.colour = colour, .anchor = {atRight ? 1.0f : 0, 0.5f}, .align = atRight ? Align::Right : Align::Left});
    };
    picture(row, iconOf(event), {115, 50.5f}, {.anchor = {1, 0.5f}});
    line(GetEventName(event), false, 70, nameColour);
    line(levelText(event, "Open at Level"), false, 33, levelColour);
    line(event == LavaQuest ? "( 1 " + MultiLanguage("Day") + " ) ( " + MultiLanguage("After") + " " +
                                  filledIn("%dmin", 20) + " " + MultiLanguage("Play") + " )"
                            : days(format("%d", length)),
         true, 70, levelColour);
    if (event != EndlessTreasure)
      line("( " + MultiLanguage("Reset at New Restaurant") + " )", true, 33, {177, 110, 85});
    else if (getTimerStatus(slot::TreasureRests))
      line("( " + MultiLanguage("Reset at ") + " " + nextTreasure() + " )", true, 33, {177, 110, 85});
  }

  MSSprite* tabs[3] = {};
  Label* captions[3] = {};
  Node* pages[3] = {};
};

// The class is hidden in the unnamed namespace, so this object is what ties it to its screen
// number.
const ListPopup<EventCalendar> listed{screens::EventCalendar};

}  // namespace
