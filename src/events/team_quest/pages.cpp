/*
 * Fills the two pages of the team quest popup, both into a row list given by the caller.
 * showTasks() lays the tasks out in rows of four boxes, each drawn by fillBox() from the task
 * table and the team's state, and hands a tap back through open. showMates() makes a row for each
 * mate with the number of tasks he has finished. Neither keeps state of its own, so the caller
 * runs them again whenever the team changes.
 */
#include "events/team_quest/pages.h"

#include <functional>
#include <utility>

#include "core/goods/boosters.h"
#include "core/goods/rewards.h"
#include "core/ui/rows.h"
#include "engine/log.h"
#include "events/kit/team_rows.h"
#include "save/records.h"
#include "social/services.h"

namespace {

constexpr int columns = 4;
constexpr float rowHeight = 244;

// Its picture tells at a glance which tasks the player has finished, and how far he is with the present one.
void fillBox(Node* box, int which, const teamQuest::Team& team) {
  const teamQuest::Task& task = teamQuest::tasks[which];
  const bool running = which == teamQuest::task(), finished = team.me().has(which);
  // A running or finished task has a progress bar at 68, so its icon sits 12 higher than that of
  // an untouched one.
  const float middle = box->width() / 2, iconY = box->height() / 2 - (running || finished ? 8 : 20);
  picture(box, "TeamQuest_TargetBoxStar.png", {0, 0, 0, 1}, {.anchor = {0, 1}, .scale = 0.55f});
  picture(box, teamQuest::iconOf(which), {middle, iconY}, {.anchor = {0.5f, 0}, .fit = 85});
  Ink ink{.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right};
  if (finished) ink = {.outline = {0, 0, 0}, .width = 1, .anchor = {1, 0.5f}, .align = Align::Right};
  text(box, format("%d", task.target), {box->width() - 10, iconY + 5}, 31, {65, 30}, ink);
  if (running || finished) {
    MSSprite* back = picture(box, "TeamQuest_TaskPrgBack.png", {middle, 68});
    // Just the running task has a live count; 45 of 60 gives 75, while a finished task is always
    // drawn full.
    fillBar(back, "TeamQuest_TaskPrg.png")
        ->setPercent(finished ? 100 : 100 * float(teamQuest::progress()) / float(task.target));
  }
  const Ink white{.outline = {0, 0, 0}, .width = 1};
  if (finished) {
    picture(box, "TeamQuest_PrgRightTick.png", {middle, 28}, {.scale = 0.85f});
  } else {
    text(box, MultiLanguage("Reward") + " :", {48, 28}, 24, {78, 23}, white);
    picture(box, getBoosterImage_UINotStroke(goods::Coins, false), {105, 28}, {.fit = 27});
    text(box, format("%d", task.coins), {140, 28}, 24, {45, 23}, white);
  }
  text(box, format("%d/%d ", team.taken(which), task.places) + MultiLanguage("is taken"), {middle, -10}, 26, {150, 25},
       white);
}

}  // namespace

void showTasks(Popup& popup, RowList& list, const teamQuest::Team& team, std::function<void(int task)> open) {
  list.fill([&] {
    // Each row makes four boxes without looking at the end of the table, so taskCount has to be a
    // multiple of columns.
    for (int first = 0; first < teamQuest::taskCount; first += columns) {
      auto* row = list.inner()->add<Node>();
      list.put(row, rowHeight);
      for (int column = 0; column < columns; ++column) {
        const int task = first + column;
        const bool finished = team.me().has(task);
        // Centres the four columns on the row: x is -256.5, -85.5, 85.5 and 256.5.
        const float x = (float(column) - 1.5f) * 171;
        Button* box =
            pushButton(row, finished ? "TeamQuest_TargetBoxGreen.png" : "TeamQuest_TargetBox.png", Vec2{x, 8});
        fillBox(box, task, team);
        // The tap comes after this function has returned, so the button keeps copies of open and
        // task, not references.
        popup.button(box, [=] { open(task); }, {0.1f, 0.2f});
      }
    }
  });
}

void showMates(RowList& list, const teamQuest::Team& team) {
  list.fill([&] {
    int place = 0;
    bool noticed = false;
    const Record* names = ownTeam();
    for (const teamQuest::Mate& mate : team.mates) {
      // The notice goes in once, before the first mate without a finished task. exchange() is
      // reached for such mates alone, so earlier rows don't use it up.
      if (mate.finished.empty() && !std::exchange(noticed, true)) addNoShareNotice(list);
      // Places count from 1 and go up with each row, so mates with equal scores still get
      // different places.
      RowLook look{.place = ++place, .score = int(mate.finished.size()), .icon = "TeamQuest_ScoreStar.png"};
      // The team's id is the user id of its leader.
      if (mate.user == team.id) {
        look.below = MultiLanguage("Leader");
        look.sign = "FB_CM_LeaderBadge.png";
      }
      Face face = faceOf(mate.user);
      // A mate missing from the online users gets his name from the team's own record, if there is
      // one.
      if (names && !online.user(mate.user)) face.name = names->get(mate.user);
      // Face and look are locals of this turn of the loop, so the row takes copies; the list is
      // held by reference and must outlive the wait.
      list.later(100, [=, &list] { playerRow(list, face, look); });
    }
  });
}
