/*
 * Leads the chef along seven steps, paid from one running score, beside two bonus tracks that hang
 * on the same steps. Marked customers add to points during a level, and won() moves them into
 * score. progress() works out from score and done how far the next step is, and the popup, the
 * waiting check and the door ask it. On the chef's own tab the popup pays by itself: showTrack()
 * calls collect(), which calls pay(), and the received prize leads back to showTrack() until no
 * reached step is left.
 */
#include <algorithm>
#include <numeric>
#include <optional>

#include "core/events.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/run.h"
#include "events/kit/start.h"
#include "events/targets/step_bar.h"
#include "events/targets/tracks.h"

using namespace goods;

// Some customers carry the chef's sign. Each of them that is served in a won level leads the chef further along his
// path.

namespace {

constexpr int number = event::ChefFortune, steps = 7;
constexpr const char* sign = "CFEvent_ScoreIcon.png";
// What a step needs by itself, not a running total: the second is reached at 10 + 20 = 30 and the
// last at 450.
constexpr int targets[steps] = {10, 20, 40, 60, 80, 110, 130};
const Setting<int> score{"CFEventScore", anyCount}, done{"CFEvent_CompleteLevel", {0, steps}};
const std::vector<Prize> prizes{{{{InfiniteLives, 10}, {Coins, 100}, {MagicServe, 1}}},
                                {{{InfiniteLives, 15}, {Coins, 150}, {InstaServe, 1}, {InfiniteAutoServe, 3}}},
                                {{{InfiniteLives, 15}, {Coins, 200}, {InfiniteNoBurn, 3}}},
                                {{{InfiniteLives, 15}, {Diamonds, 2}, {Coins, 250}, {InfiniteInstaCook, 3}}},
                                {{{InfiniteLives, 15}, {Diamonds, 5}, {Coins, 250}, {InfiniteNoBurn, 3}}, 2},
                                {{{InfiniteLives, 20}, {Diamonds, 5}, {Coins, 350}, {InfiniteAutoServe, 3}}, 4},
                                {{{InfiniteLives, 30},
                                  {Diamonds, 10},
                                  {Coins, 800},
                                  {DoubleCoin, 1},
                                  {InfiniteInstaCook, 3},
                                  {InfiniteAutoServe, 3}},
                                 4,
                                 20}};
// Two tracks, shown in tabs 1 and 2. Each has a prize for each of the seven steps and a setting
// for how many were paid, so a change of steps has to be made here, in targets, in prizes and in
// places.
const std::vector<BonusTrack> bonus{
    {{{{ExtraChance, 2}, {ExtraCustomer, 2}},
      {{ExtraTime, 2}, {ExtraCustomer, 2}},
      {{ExtraChance, 2}, {ExtraTime, 2}, {ExtraCustomer, 2}},
      {{DoubleCoin, 2}, {ExtraChance, 2}, {ExtraTime, 2}, {ExtraCustomer, 2}},
      {{NoBurn, 2}, {ExtraChance, 2}, {ExtraTime, 2}, {ExtraCustomer, 2}},
      {{MagicServe, 2}, {InstaServe, 2}, {AutoServe, 2}, {ExtraChance, 2}, {ExtraTime, 2}, {ExtraCustomer, 2}},
      {{MagicServe, 2},
       {InstaServe, 2},
       {DoubleCoin, 2},
       {AutoServe, 2},
       {ExtraChance, 2},
       {ExtraTime, 2},
       {ExtraCustomer, 2}}},
     {"CFEvent_BoostRewardCollected"}},
    {{{{Diamonds, 150}},
      {{Diamonds, 160}},
      {{Diamonds, 170}},
      {{Diamonds, 180}},
      {{Diamonds, 190}},
      {{Diamonds, 200}},
      {{Diamonds, 210}}},
     {"CFEvent_DiamondRewardCollected"}}};

Progress progress() {  // of the step after those that are done
  const int next = done;
  if (next >= steps) return {.percent = 100};
  // Takes off what the finished steps used up. With 2 done and a score of 45 that leaves 45 - 30 =
  // 15 of 40, or 37.5 percent. Points beyond the target stay in the number, while the percent
  // stops at 100.
  const int points = std::max(score - std::accumulate(targets, targets + next, 0), 0), target = targets[next];
  return {std::min(100.0f * float(points) / float(target), 100.0f), points, target};
}
// done is asked first, because after the last step progress() fills in nothing but the percent.
bool isReached() { return done < steps && progress().score >= progress().target; }

// ---- the invitation

constexpr StartPage invitation{.name = "ChefFortuneStart",
                               .event = "EV_CF_Start",
                               .path = "Events:ChefFortune:Start",
                               .number = number,
                               .size = {568, 571},
                               .infoAt = {},
                               .picture = "CFEvent_StartBG.png",
                               .pictureAt = {568, 388},
                               .words = "Complete levels to unlock Chef's fortune",
                               .wordsAt = {568, 195},
                               .wordsBox = {480, 90},
                               .timerAt = {580, 260},
                               .go = "Ok"};

class ChefFortuneStart : public StartPopup {
 public:
  ChefFortuneStart() : StartPopup(invitation) {}

 private:
  void go() override { leave(); }
};

const ListPopup<ChefFortuneStart> listedStart{screens::ChefFortuneStart};

// ---- the path

constexpr Vec2 places[steps] = {{229, 194}, {345, 258}, {456, 192}, {592, 251}, {716, 191}, {837, 270}, {945, 192}};
// Steps count from 0 here: 0 to 2 give Box1, 3 to 5 Box2, and the last one Box3.
std::string skinOf(int step) { return format("Box%d", step < 3 ? 1 : step < 6 ? 2 : 3); }  // of its chest

class ChefFortunePA : public TrackPopup {
 public:
  explicit ChefFortunePA(const ScreenCall& call)
      : TrackPopup({.name = "ChefFortunePA",
                    .event = "EV_CF_PA",
                    .path = "Events:ChefFortune:PA",
                    .tellsHub = true,
                    .tick = 0.25f},
                   number,
                   {{{"Chef", "ETLeft_Icon0.png", "Chef's Fortune"},
                     {"Booster", "ETLeft_Icon1.png", "Booster Fortune"},
                     {"Gems", "ETLeft_Icon2.png", "Gems Fortune"}}},
                   bonus),
        first(call.argument <= 2 ? call.argument : 0) {}

  // Called when a prize has been received. It redraws the path with the step now done and starts
  // the next payment, if one is due.
  void received() override { showTrack(); }

 private:
  void build() override {
    addWindow({608, 320}, {930, 596}, {155, 600}, {608, 163});
    picture(mainLayer, "CFEvent_PABG.png", {608, 360});
    text(mainLayer, "Pass levels to complete the race faster and get better rewards!", {608, 539}, 50, {800, 50});
    farewell = text(mainLayer, "Congratulation! You have collected all gifts, Come again next time to get more.",
                    {608, 102}, 35, {800, 70}, {.colour = CMNTextColor});
    for (int step = 0; step < steps; ++step) addChest(step);
    // Before the first step is done he already stands at the first place, as standAt() has none
    // for 0.
    chef = figure(mainLayer, "Chef Fortune", standAt(std::max<int>(done, 1)), {.scale = 0.9f, .z = 2});
    chef->setAnimation(1, "animation", true);
    // Comes last, because showTrack() needs the chests, the farewell and the chef.
    showTab(first);
  }

  void addChest(int step) {
    const float scale = step + 1 < steps ? 0.26f : 0.29f;
    // The negative x scale mirrors the chest.
    Skeleton* chest = figure(mainLayer, "CoinHuntEventChest", places[step], {.scale = {-scale, scale}});
    chest->setSkin(skinOf(step));
    button(chest, [this, step] {
      // Asked at the tap, not when the chest is added, so a chest opened during this visit stops
      // telling what it holds.
      if (step >= done) explain(places[step] + Vec2{0, 50}, step);
    });
    chests.push_back(chest);
  }

  void explain(Vec2 tip, int step) {
    // Tab 0 is the chef's own path; tabs 1 and 2 are the bonus tracks, at index 0 and 1. The same
    // chests serve all three.
    goodsBubble(mainLayer, tip, tab ? bonus[size_t(tab) - 1].prizes[size_t(step)] : prizes[size_t(step)].gifts);
  }

  // Counts from 1, unlike places: step 1 stands at places[0].
  static Vec2 standAt(int step) { return places[step - 1] + Vec2{9.5f, 85}; }
  int stepsDone() const override { return done; }

  void showTrack() override {
    for (int step = 0; step < steps; ++step)
      chests[size_t(step)]->setAnimation(1, step < done ? "OpneIdle" : "Idle2", true);
    farewell->visible = done >= steps;
    // The bar is built anew, since the chest's skin and the gifts belong to one step. Its node is
    // removed before the object that leads to it is dropped. After the last step there is no bar,
    // and the farewell shows in its place.
    if (bar) bar->back->remove();
    bar.reset();
    if (done < steps) addBar();
    // Steps are paid on the chef's own tab alone, so the bonus tabs can be looked at without a
    // prize breaking in.
    if (tab == 0) mainLayer->run(sequence(wait(0.3f), call([this] { collect(); })));
  }

  void addBar() {
    const StepBar::Look look{.back = "CFEvent_ScorePrgBack.png", .fill = "CFEvent_ScorePrg.png", .skin = skinOf(done)};
    bar.emplace(mainLayer, At{608, 102}, look, sign);
    bar->show(progress(), prizes[size_t(done)].gifts);
    // The step is copied, so that the bubble tells about the chest this bar was built for.
    button(bar->chest(), [this, step = done.get()] { explain({780, 140}, step); });
  }

  bool takesPrize() override {
    // On a bonus tab a reached step comes before the bonus prizes. In the other cases the track
    // popup decides.
    if (tab == 0 || !isReached()) return TrackPopup::takesPrize();
    showTab(0);  // which pays the step
    return true;
  }

  // Reached steps are paid by themselves, one after the other.
  void collect() {
    // Ends the chain. With a score of 30 and nothing done, step 1 is paid for 10, step 2 for the
    // other 20, and step 3 finds 0 of 40 and stops here.
    if (!isReached()) return;
    const int step = done + 1;
    chef->setAnimation(1, "Idle3", false);
    chef->addAnimation(1, "Idle", true);
    chef->run(moveTo(1, standAt(step)));
    // Waits as long as the chef walks, so the chest is paid when he gets there.
    mainLayer->run(sequence(wait(1), call([=, this] { pay(step); })));
  }

  void pay(int step) {
    // Stored before the award, because showTrack() reads done when the prize has been received.
    // step counts from 1, hence the "- 1" for the prize and the skin.
    done = step;
    report(format("EV_CF_RC_Box%d", step), format("Events:ChefFortune:Reward_Box%d", step));
    award(this, prizes[size_t(step) - 1],
          {.event = GetEventName(number), .box = "CoinHuntEventChest", .skin = skinOf(step - 1)});
  }

  const int first;  // tab
  std::vector<Skeleton*> chests;
  std::optional<StepBar> bar;
  Skeleton* chef = nullptr;
  Label* farewell = nullptr;
};

const ListPopup<ChefFortunePA> listed{screens::ChefFortune};

// ---- what it counts

int points = 0;  // of the running level
const OfThisRun pointsRun{points};

void activate() {
  // Dropped even when no new run opens, so a level's points can't carry over from before.
  points = 0;
  if (!opens(number)) return;
  score = 0;
  done = 0;
  // The tracks are paid along the steps, so their counts have to go back to zero together with
  // done.
  for (const BonusTrack& track : bonus) track.paid = 0;
}

bool isWaiting() { return isReached() || isBonusDue(bonus, done); }

int popup() {
  // Unpaid steps and bonus prizes can still be fetched when the run is over.
  if (!isRunning(number) && !isWaiting()) return 0;
  // The invitation stays until a won level has brought the first points; unlike a button press,
  // nothing is stored when it is closed here.
  return score > 0 ? screens::ChefFortune : screens::ChefFortuneStart;
}

std::vector<EventGain> won(const Win&) {
  // Without a served sign there is no gain to show, and the score stays as it is.
  if (points == 0) return {};
  score += points;
  return {{sign, points}};
}

// The sign is the one mark handed to customers, so mark 0 means that the customer carried it.
// isNew holds from the first points until the first step is paid.
const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isWaiting,
                      .popup = popup,
                      .isNew = [] { return score > 0 && done < 1; },
                      .progress = progress,
                      .marks = [] { return CustomerMarks{{sign}}; },
                      .customer = [](const ServedCustomer& served) { points += served.mark == 0; },
                      .won = won}};

}  // namespace
