/*
 * Shows one task of the team quest as a stack of cards, one for each place, and lets the player
 * choose, leave or switch to it. build() works out who holds the places, draws the stack from back
 * to front and fills the front card. An action button follows if the event runs and the player has
 * not finished the task. Leaving and switching go through a second popup, which gets the deed as a
 * callback and runs it on a yes.
 */
#include <functional>
#include <utility>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/team_quest/pages.h"

namespace {

class TeamQuest_TaskLeave : public Popup {
 public:
  explicit TeamQuest_TaskLeave(std::function<void()> leave)
      : Popup({.name = "TeamQuest_TaskLeave", .onBegan = true}), leave(std::move(leave)) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 317}, {545, 360}, "Are you sure?", 50);
    text(mainLayer, "Do you really want to leave your quest?", {568, 344}, 65, {420, 132}, {.colour = CMNTextColor});
    // The callback is a member of this popup, so it runs before the popup closes.
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {692, 205}, {230, 75}, "Yes", 46),
           [this] {
             leave();
             close();
           },
           {0.1f});
    // The cross and the button have different types; the casts give the list a single one. Both
    // close the popup without calling leave, so the task stays as it was.
    for (Node* no :
         {static_cast<Node*>(frame.cross),
          static_cast<Node*>(textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {443, 205}, {230, 75}, "No", 46, 5))})
      button(no, [this] { close(); }, {0.1f});
  }

  const std::function<void()> leave;
};

// The task, before a card for each of its places with the name of who holds it.
class TaskCard : public Popup {
 public:
  // In the initialisers task means the parameter, an index, while the member of that name refers
  // to an entry of the table. The index is not checked, so the caller must pass an existing task.
  explicit TaskCard(int task) : Popup({.name = ""}), which(task), task(teamQuest::tasks[task]) {}

 private:
  void build() override {
    const bool running = which == teamQuest::task(), finished = team.me().has(which);
    std::vector<std::string> holders;
    // The player goes in first, so his name lands on the front card; the loop below skips him to
    // keep him from counting twice. Mates who have finished the task still hold a place.
    if (running || finished) holders.push_back(account.UserID);
    for (const teamQuest::Mate& mate : team.mates)
      if (mate.user != account.UserID && (mate.task == which || mate.has(which))) holders.push_back(mate.user);
    // Judged before the empty name goes in, which would otherwise count as a holder. With 3 places
    // and two mates the list becomes empty, first mate, second mate, and still fits.
    const bool full = int(holders.size()) >= task.places;
    if (!full && !running && !finished) holders.insert(holders.begin(), "");  // the front one is the player's to take

    // Drawn from the back, so place 0 comes last and lies on top, and card is left pointing at it
    // for fill() and addAction(). A task needs at least one place, or card would stay null.
    for (int place = task.places - 1; place >= 0; --place)
      addPlace(place, place < int(holders.size()) ? holders[size_t(place)] : "", finished);
    fill(running, finished);
    if (!finished && isRunning(event::TeamQuest)) addAction(running, full);
  }

  void addPlace(int place, const std::string& holder, bool finished) {
    const bool green = place == 0 && finished;
    card = picture(mainLayer, green ? "TeamQuest_TaskCardGreen.png" : "TeamQuest_TaskCard.png",
                   {568, 90 + 35 * float(place)}, {.anchor = {0.5f, 0}});
    if (holder.empty()) return;
    MSSprite* tag = picture(card, "TeamQuestNameTag.png", corner(-100, 5), {.anchor = {0.5f, 1}});
    createLabelSystemFONT(tag, ModifyString(faceOf(holder).name, 12), 28, {106, 27}, mid(0, 2).on(*tag))
        ->setOutline({0, 41, 150}, 1);
  }

  void fill(bool running, bool finished) {
    const float middle = card->width() / 2, centre = card->height() / 2;
    // A running task lifts the icon by 40 to make room for the progress bar at 156; a finished one
    // has its bar lower, at 103, and keeps the icon at the middle.
    const Vec2 icon{middle, centre + (finished ? 0.0f : running ? 40.0f : 10.0f)};
    const float below = finished ? 32 : running ? 27 : 37;
    const Ink plain = finished ? Ink{.outline = {0, 0, 0}, .width = 1} : Ink{.colour = CMNTextColor};
    Ink beside = plain;
    beside.anchor = {0, 0.5f};
    beside.align = Align::Left;
    picture(card, "TeamQuest_TargetBoxStar.png", {0, 0, 0, 1}, {.anchor = {0, 1}});
    picture(card, teamQuest::iconOf(which), icon, {.anchor = {0.5f, 0}, .fit = 95});
    text(card, format("%d", task.target), icon + Vec2{57, 0}, 39, {65, 38}, beside);
    text(card, task.words, icon - Vec2{0, below}, 30, {210, 29}, plain);
    if (running || finished) {
      MSSprite* back = picture(card, "TeamQuest_TaskPrgBack.png", {middle, finished ? 103.0f : 156.0f});
      // progress() belongs to the player's present task, so a finished one gets a plain 100. A
      // running task with 30 of 120 done stands at 25.
      fillBar(back, "TeamQuest_TaskPrg.png")
          ->setPercent(finished ? 100 : 100 * float(teamQuest::progress()) / float(task.target));
    }
    if (finished) {
      picture(card, "TeamQuest_PrgRightTick.png", {middle, 41});
    } else {
      text(card, MultiLanguage("Reward") + " :", {144, 41}, 34, {125, 33},
           {.outline = {0, 0, 0}, .width = 1, .anchor = {1, 0.5f}, .align = Align::Right});
      picture(card, getBoosterImage_UINotStroke(goods::Coins, false), {169, 41}, {.fit = 45});
      text(card, format("%d", task.coins), {194, 41}, 34, {70, 33},
           {.outline = {0, 0, 0}, .width = 1, .anchor = {0, 0.5f}, .align = Align::Left});
    }
    // The cross is just a picture without a button: tapped() closes the card and does not look at
    // where the tap fell.
    picture(card, "JQ1_RE_CMNClose1.png", corner(-45, -60));
  }

  void addAction(bool running, bool full) {
    const bool other = teamQuest::task() >= 0 && !running;
    // Running is asked before full: a player who holds one of the places of a full task must still
    // be able to leave it.
    const char* words = running ? "Leave" : full ? "Full" : other ? "Switch" : "Choose";
    const char* image = running ? "JQ1_RE_CMNBtn3.png" : full ? "JQ1_RE_CMNBtn7.png" : "JQ1_RE_CMNBtn1.png";
    SC9Sprite* action = slice(card, image, bottom(0, 103), {120, 52});
    text(action, words, mid(0, 2), 31, {90, 30}, {.buttonStyle = running ? 5 : full ? 2 : 0});
    // Leaves the running task with -1 or takes this one. The places are asked for anew, because
    // the card's own team is a copy from when it was opened. If the last place has gone meanwhile,
    // the card closes and the player's task stays unchanged.
    const auto choose = [this, running] {
      const bool free = teamQuest::team().taken(which) < task.places;  // somebody may have been quicker
      if (running || free) teamQuest::choose(running ? -1 : which);
      close();
    };
    // A full task just closes the card, and a first choice is made at once. Leave and Switch give
    // up a task, so they ask first. The callback uses this card, which therefore has to stay open
    // beneath the question.
    button(action, [=, this] {
      if (!running && full) return close();
      if (!running && !other) return choose();
      openPopup<TeamQuest_TaskLeave>(this, 1000, screens::TeamQuestLeave, choose);
    });
  }

  void tapped(Vec2) override { close(); }

  const int which;
  const teamQuest::Task& task;
  // A copy, so the names, the count of places and the finished mark on the card all come from the
  // same state.
  const teamQuest::Team team = teamQuest::team();
  MSSprite* card = nullptr;  // the one in front
};

}  // namespace

void openTaskCard(Popup& popup, int task) { openPopup<TaskCard>(&popup, 100, -1, task); }
