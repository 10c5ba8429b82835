/*
 * Counts wins in a row, plays them as jumps over the lava and shares out the coins at the far
 * shore. The door at the end ties it to the game: a win raises earned, a loss runs fall(), and
 * popup() chooses between invitation, crossing and rest. earned is what the player has won, seen
 * what the crossing has already shown; advance() plays the gap between them and arrive() closes
 * it. A fall resets the counters and starts a timer slot that holds back wins and losses alike.
 */
#include <algorithm>

#include "core/account.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/kit/start.h"
#include "hub/keys.h"
#include "hub/services.h"

// Two hundred players cross the lava, a stone for each level won in a row. Who loses one falls in and begins anew, half
// an hour later. Those who come through share the coins.

namespace {

constexpr int number = event::LavaQuest, restSlot = 40, restSeconds = 1800, playedBefore = 1200;
constexpr int stones = 7, allPlayers = 200, coins = 10000;

const Setting<int> earned{"LavaQuest_TempReachLevel", {0, stones}}, seen{"LavaQuest_ReachLevel", {0, stones}},
    players{"LavaQuest_TotalPlayer", {2, allPlayers}};

// Asking also tidies up: once the half hour is over, the first call switches the timer status off.
bool isResting() {
  if (timeLeft(restSlot, restSeconds) > 0) return true;
  if (getTimerStatus(restSlot)) setTimerStatus(restSlot, false);
  return false;
}
// Wins and losses count under the same conditions. With earned at 7 a later loss can't undo the
// crossing, since fall() stops here too.
bool counts() { return isEventOn(number) && !isResting() && earned < stones; }

void beginAnew() {
  earned = 0;
  seen = 0;
  players = allPlayers;
  key::LavaQuestEventStarted = false;
}

// ---- the invitation

constexpr StartPage invitation{.name = "LavaQuestStartPopup",
                               .event = "EV_LavaQuest_Start",
                               .path = "Events:LavaQuest:Start",
                               .number = number,
                               .size = {620, 600},
                               .infoAt = {284, 590},
                               .picture = "LavaQuest_StartDesc.png",
                               .pictureAt = {568, 392},
                               .words = "Start With 200 Players!",
                               .wordsAt = {568, 200},
                               .wordsBox = {520, 40},
                               .timerAt = {580, 256}};

class LavaQuestStartPopup : public StartPopup {
 public:
  LavaQuestStartPopup() : StartPopup(invitation) {}

 private:
  // Once the key is set, popup() leads to the crossing, and a loss is a fall even without a win
  // before it.
  void go() override {
    hub::nextHintStep();
    key::LavaQuestEventStarted = true;
    hub::openPopup(screens::LavaQuest);
  }
};

// ---- the way over the lava

class LavaQuestPA : public Popup {
 public:
  LavaQuestPA()
      : Popup({.name = "LavaQuestPA",
               .event = "EV_LavaQuest_PA",
               .path = "Events:LavaQuest:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  // Even stones lie at height 255, odd ones at 325. Stone 0 is the near shore at 228, stone 7 the
  // far one at 228 + 679 = 907.
  static Vec2 stoneAt(int stone) { return {228 + 97 * float(stone), stone % 2 ? 325.0f : 255.0f}; }

  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 320}, {943, 592}, GetEventName(number));
    picture(mainLayer, "LavaQuest_PABG.png", {568, 330});
    clock = timerBox(mainLayer, {250, 500}, {165, 46});
    SC9Sprite* back = slice(mainLayer, "CMNRewardCounterBack.png", {880, 500}, {190, 46});
    picture(back, "LavaQuest_Player.png", left(8, 2), {.fit = 50});
    remaining = text(back, format("%d", players.get()), mid(12, 2), 32, {130, 33}, {.colour = CMNTextColor});
    for (int stone = 0; stone <= stones; ++stone)
      picture(mainLayer, stone == 0 || stone == stones ? "LavaQuest_Shore.png" : "LavaQuest_Stone.png", stoneAt(stone));
    MSSprite* treasure = picture(mainLayer, "LavaQuest_Treasure.png", stoneAt(stones) + Vec2{0, 50});
    text(treasure, format("%d", coins), bottom(0, 8), 30, {120, 32}, {.outline = {0, 23, 99}, .width = 2});
    text(mainLayer, "Beat levels without a loss and share the treasure!", {568, 130}, 33, {800, 36},
         {.colour = CMNTextColor});
    me = portrait(mainLayer, stoneAt(seen) + Vec2{0, 55}, faceOf(account.UserID), 76);
    me->setZ(5);
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 70}, {260, 85}, "Play", 55), [this] { close(); }, {0.1f});
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {146, 568}, number);
    // Comes last, since advance() moves me and writes to remaining, and update() writes to clock.
    advance();
    update(0);
  }

  // Each stone takes its share of the others.
  void advance() {
    if (seen >= earned) return;
    float time = 1;
    int rest = players;
    for (int stone = seen + 1; stone <= earned; ++stone, time += 0.8f) {
      // From 55 to 75 percent stay on, rounded down: 200 at 60 percent leaves 120, and 120 at 55
      // percent leaves 66. The floor of 2 also keeps the division in arrive() away from zero.
      rest = std::max(rest * chance::between(55, 75) / 100, 2);
      // The waits lie 0.8 s apart and a jump takes 0.5 s, so one lands before the next begins. The
      // lambda copies rest, as the loop goes on changing it.
      me->run(sequence(wait(time), jumpTo(0.5f, stoneAt(stone) + Vec2{0, 55}, 90),
                       call([this, rest] { remaining->setText(format("%d", rest)); })));
    }
    // For two stones the jumps start at 1 and 1.8 s and this follows at 2.6 s. Until then the
    // settings keep the old place and count.
    mainLayer->run(sequence(wait(time), call([this, rest] { arrive(rest); })));
  }

  // Storing seen ends what hasCrossed() waits for, so it is done before the award. The share is
  // rounded down: with 6 left it is 10000 / 6 = 1666 coins.
  void arrive(int rest) {
    players = rest;
    seen = earned;
    if (seen >= stones) award(this, {{{goods::Coins, coins / rest}}}, {.event = GetEventName(number)});
  }

  void update(float) override { showEventTime(clock, number); }

  Node* me = nullptr;
  Label *clock = nullptr, *remaining = nullptr;
};

// ---- after a fall

class LavaQuestFailPopup : public Popup {
 public:
  LavaQuestFailPopup()
      : Popup({.name = "LavaQuestFailPopup",
               .event = "EV_LavaQuest_Fail",
               .path = "Events:LavaQuest:Fail",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 315}, {560, 540}, GetEventName(number));
    picture(mainLayer, "LavaQuest_FailDesc.png", {568, 385});
    text(mainLayer, "You fell into the lava! Come back for your next try.", {568, 225}, 35, {480, 76},
         {.colour = CMNTextColor});
    clock = timerBox(mainLayer, {580, 165}, {165, 46});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 85}, {245, 82}, "Play", 55), [this] { close(); }, {0.1f});
    button(frame.cross, [this] { exit(); }, {0.1f});
    update(0);
  }

  void update(float) override {
    // If the rest runs out while the popup is open, the next tick moves on to the popup the event
    // has by then.
    if (!isResting()) return hub::openPopup(popupOf(number));
    clock->setText(timeText(timeLeft(restSlot, restSeconds), TimeForm::Minutes));
  }

  Label* clock = nullptr;
};

const ListPopup<LavaQuestStartPopup> listedStart{screens::LavaQuestStart};
const ListPopup<LavaQuestPA> listed{screens::LavaQuest};
const ListPopup<LavaQuestFailPopup> listedFail{screens::LavaQuestFail};

// ---- its run

void activate() {
  // An event that isn't running yet holds off until the playtime reaches 1200; a running one goes
  // straight on to opens().
  if (!getTimerStatus(eventSlot(number)) && getGamePlaytime() < playedBefore) return;
  // A new run must not inherit the rest of the last one, or its first wins wouldn't count.
  if (opens(number)) {
    setTimerStatus(restSlot, false);
    beginAnew();
  }
}

// Won at the last minute: it waits also after the end.
bool hasCrossed() { return seen < earned && earned >= stones; }

// The order matters: a finished crossing comes first, so that its coins can be fetched after the
// end, and a rest is shown without asking whether the event is still on. 0 means no popup.
int popup() {
  if (hasCrossed()) return screens::LavaQuest;
  if (isResting()) return screens::LavaQuestFail;
  if (!isEventOn(number)) return 0;
  return key::LavaQuestEventStarted ? screens::LavaQuest : screens::LavaQuestStart;
}

int news() { return hasCrossed() || (seen < earned && counts()) ? screens::LavaQuest : 0; }

void fall() {
  // Wins count even before the invitation is accepted, so earned is asked too. Who has neither
  // accepted nor won gets no rest for a loss.
  const bool hasSetOut = key::LavaQuestEventStarted || earned > 0;
  if (!hasSetOut || !counts()) return;
  beginAnew();
  // Starts the half hour that isResting() measures. A loss during the rest doesn't get this far
  // and so can't prolong it.
  SaveTimeCommon(restSlot);
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = hasCrossed,
                      .popup = popup,
                      .news = news,
                      .isNew = [] { return !key::LavaQuestEventStarted && !isResting(); },
                      .lost = fall,
                      .won =
                          [](const Win&) {
                            if (counts()) earned += 1;
                            return std::vector<EventGain>{};
                          }}};

}  // namespace
