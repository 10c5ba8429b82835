/*
 * Shows the team quest in a window with two pages, a bar of the team's stars and three chests.
 * refresh() is the centre: it catches up with the quest, pays a task that has just been finished,
 * takes a new copy of the team and redraws tabs, page and chests from it. It runs when the window
 * is built, when the page changes and when update() sees that the online records have changed.
 * Chests are paid by claim(), reached from a tap or from takesPrize().
 */
#include <array>

#include "core/events.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "core/ui/tab.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/team_quest/pages.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/services.h"

namespace {

constexpr int number = event::TeamQuest;
constexpr Vec2 barAt{707, 485};

class TeamQuest_PAPopup : public Popup {
 public:
  TeamQuest_PAPopup()
      : Popup({.name = "TeamQuest_PAPopup",
               .event = "EV_TeamQuest_PA",
               .path = "Events:TeamQuest:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  // The values serve as indices of tabs and as numbers in the icon names, so Tasks has to stay 0
  // and Mates 1.
  enum Page { Tasks, Mates };
  struct Chest {
    Skeleton* box;
    Node *claim, *tick;
  };

  void build() override {
    loadAllEventTexturePack();
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 317}, {1005, 620}, "Team Quest", 50);
    slice(mainLayer, "JQ1_RE_CMNSC9Box4.png", {688, 296}, {747, 562});
    addTeam();
    for (const Page each : {Tasks, Mates}) addTab(each);
    addBar();
    for (int each = 0; each < int(chests.size()); ++each) addChest(each);
    list = rowList(mainLayer, pageAt, {690, 385});
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {103, 581}, number);
    // Needs the tabs, the bar, the chests and the list, so it follows them all; showRow() in turn
    // needs the rows that this puts in.
    refresh();
    // Four tasks make a row, so task 9 is in row 2. Without a task the -1 divides to 0 and the
    // list stays at its top.
    showRow(teamQuest::task() / 4);
    update(0);
    followTour();
  }

  // ---- the team

  void addTeam() {
    // Null as long as the team's record is not known; badge 500 and a general name then stand in
    // for it.
    const Record* own = online.team(teamQuest::team().id);
    const std::string badge = own ? format("FB_TeamBadge%d.png", own->number("TeamIcon")) : "FB_TeamBadge500.png";
    picture(mainLayer, badge, {195, 399}, {.anchor = {0.5f, 0}, .scale = 1.2f});
    const std::string called = own ? own->get("TeamName") : MultiLanguage("Team Name");
    Label* name = createLabelSystemFONT(mainLayer, called, 41, {225, 40}, {195, 369});
    setHeaderLabelOutline(name);
    clock = timerBox(mainLayer, {214, 295}, {160, 58});
  }

  // ---- the pages

  void addTab(Page each) {
    const Vec2 at{325, 186 - 80 * float(each)};
    tabs[each] = slice(mainLayer, "TeamQuest_TabUnSelected.png", at, {250, 77}, {.anchor = {1, 0.5f}});
    picture(tabs[each], format("TeamQuest_MainTabIcon_%d.png", each), left(40), {.fit = 68});
    text(tabs[each], each == Tasks ? "Team Quest" : "My Team", left(78), 39, {160, 38},
         {.anchor = {0, 0.5f}, .align = Align::Left, .name = "Label"});
    button(tabs[each],
           [this, each] {
             // A tap on the open page does nothing, so it keeps its place in the list. A change of
             // page starts at the top.
             if (page == each) return;
             page = each;
             refresh();
             list->jumpTo(0);
           },
           {0, 0.2f});
  }

  void refresh() {
    teamQuest::catchUp();
    // Noted after catchUp(), so a change of the records during that call does not set off another
    // refresh from update().
    records = online.changes;
    // A negative number means that no task has just been finished. This stands before the new copy
    // of the team is taken, so the page and the stars below already show the result.
    if (const int done = teamQuest::finish(); done >= 0) {
      Gifts pay{{goods::Coins, teamQuest::tasks[done].coins}};
      award(this, {pay}, {.event = GetEventName(number)});
      celebrate();
    }
    team = teamQuest::team();
    for (const Page each : {Tasks, Mates})
      markTab(tabs[each], tabs[each]->child<Label>("Label"), each == page, "TeamQuest_TabSelected.png",
              "TeamQuest_TabUnSelected.png");
    if (page == Tasks)
      showTasks(*this, *list, team, [this](int task) { openTaskCard(*this, task); });
    else
      showMates(*list, team);
    refreshChests();
  }

  void showRow(int row) {
    const int rows = teamQuest::taskCount / 4;
    // The list scrolls in percent of its way: with 16 tasks, row 2 of rows 0 to 3 gives about 67.
    // With a single row the division by zero is not reached, as row is then 0.
    if (row > 0) list->jumpTo(100 * float(row) / float(rows - 1));
  }

  void celebrate() {
    playSound("OFFER-POPUP-SPARKLE.mp3");
    ParticleSystem* stars = sparks(mainLayer, "UnlockEffectPA1.plist", pageAt, 100);
    // The wait runs on the sparks themselves, which the callback then starts a second time.
    stars->run(sequence(wait(0.5f), call([stars] { stars->restart(); })));
  }

  // ---- the stars

  void addBar() {
    slice(mainLayer, "SC9ShopSub_BackImg1.png", {685, 498}, {697, 106});
    MSSprite* back = picture(mainLayer, "TeamQuest_PrgBack.png", barAt);
    bar = fillBar(back, "TeamQuest_Prg.png");
    picture(back, "TeamQuest_PrgStar.png", left());
  }

  void addChest(int each) {
    const bool last = each == int(chests.size()) - 1;
    // The mark is a percentage of the bar's width, counted from x 420: on a bar 500 wide, a mark
    // of 50 gives 670. The bar has to exist by now. The last chest is pulled in by 15 and gets no
    // line.
    const float x = 420 + teamQuest::chests.marks[size_t(each)] / 100 * bar->parent()->width() - (last ? 15 : 0);
    if (!last) picture(mainLayer, "TeamQuest_PrgLine.png", {x, barAt.y});
    const Vec2 at{x, barAt.y + 35};
    Chest& chest = chests[size_t(each)];
    chest.box = figure(mainLayer, "CoinHuntEventChest", at - Vec2{10, 18}, {.scale = {-0.2f, 0.2f}});
    chest.box->setSkin(format("Box%d", each + 1));
    chest.claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", at, {95, 45}, "Claim", 30);
    chest.tick = picture(mainLayer, "TeamQuest_PrgRightTick.png", at);
    button(chest.claim, [this, each] { claim(each); }, {0, 0.3f});
    // One tap serves both cases: a chest that may be claimed is paid, another one tells what it
    // holds.
    button(chest.box, [=, this] { mayClaim(each) ? claim(each) : tellOf(each, at); }, {0, 0.3f});
  }

  void refreshChests() {
    bar->setPercent(teamQuest::chests.percent(team.stars));
    for (int each = 0; each < int(chests.size()); ++each) {
      const Chest& chest = chests[size_t(each)];
      // The tick is set first because the choice of animation below reads it back.
      chest.tick->visible = teamQuest::chests.collected(each);
      chest.claim->visible = mayClaim(each);
      chest.box->setAnimation(1, chest.tick->visible ? "OpneIdle" : "Idle", true);
    }
  }

  // Only who has finished a task himself.
  bool mayClaim(int each) const {
    return team.stars >= teamQuest::chests.targets[size_t(each)] && !teamQuest::chests.collected(each) &&
           !team.me().finished.empty();
  }

  // Pays one chest a call, the first in order that may be claimed, and returns false when none is
  // left.
  bool takesPrize() override {
    for (int each = 0; each < int(chests.size()); ++each)
      if (mayClaim(each)) {
        claim(each);
        return true;
      }
    return false;
  }

  void claim(int each) {
    // Asked again here, since a second tap can arrive after the chest has been paid.
    if (!mayClaim(each)) return;
    // Marked as collected before the award is shown, so mayClaim() already refuses a further claim
    // while the award is open.
    teamQuest::collect(each);
    award(this, teamQuest::prizes[size_t(each)],
          {.event = GetEventName(number), .box = "CoinHuntEventChest", .skin = format("Box%d", each + 1)});
    refreshChests();
  }

  void tellOf(int each, Vec2 at) {
    if (teamQuest::chests.collected(each)) return;
    // With a target of 30 and 22 stars the bubble asks for 8 more. If the stars suffice but the
    // player has finished no task himself, it shows the goods without words.
    const int missing = teamQuest::chests.targets[size_t(each)] - team.stars;
    goodsBubble(mainLayer, at - Vec2{0, 15}, teamQuest::prizes[size_t(each)].gifts,
                missing > 0 ? filledIn("Collect %d more stars as a team!", missing) : "");
  }

  // ---- time

  void update(float) override {
    showEventTime(clock, number);
    // A refresh fills the list anew, so it waits while the player has a finger on it. The noted
    // count still differs then, and a later update makes up for it.
    if (records != online.changes && !list->touched()) refresh();
  }

  // A tour that waits for a tap anywhere gets it before anything here.
  void followTour() {
    const auto waits = [] { return hints.isHintAvailable && checkForHintTap(control::Anywhere); };
    if (!hints.isHintAvailable) return;
    // After the delay the tour is asked once more, as it may have moved on meanwhile; if it still
    // waits for a tap anywhere, it goes on without one.
    once(0.3f, "tour", [=] {
      if (waits()) hub::nextHintStep();
    });
    // The question is put at each touch. When the tour does not wait, began returns false and the
    // touch is left to the controls beneath.
    add(2000)->onTouch({.began = [=](const Touch&) { return waits(); },
                        .ended = [](const Touch&) { hub::nextHintStep(); },
                        .swallow = true});
  }

  Page page = Tasks;
  // The copy taken by the last refresh(); the chests are judged by it until the next one.
  teamQuest::Team team;
  int records = 0;  // the state of the online records
  SC9Sprite* tabs[2] = {};
  RowList* list = nullptr;
  // Empty until addChest() has filled each entry, so refreshChests() and taps have to come later.
  std::array<Chest, 3> chests{};
  ProgressTimer* bar = nullptr;
  Label* clock = nullptr;
};

const ListPopup<TeamQuest_PAPopup> listed{screens::TeamQuest};

}  // namespace
