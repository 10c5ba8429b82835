/*
 * Runs the duel against the made-up rival: its clock, both scores and the result that waits to be
 * seen. Starting one resets the player's score, makes a rival and sets the clock; won levels then
 * count while it is on. No timer ends it: asking whether it is over does, and the door's callbacks
 * ask that when they pick a screen.
 */
#include "events/duel/duel.h"

#include "core/events.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "core/tags.h"
#include "events/kit/doors.h"
#include "events/kit/rivals.h"
#include "events/kit/run.h"

namespace {

constexpr int clockSlot = 43, seconds = 1800;

const Setting<int> ours{"MultiPlayer_OurPlayerScore", anyCount}, task{"MultiPlayer_setTask"};
const Setting<bool> resultWaits{"MultiPlayerWinORFailPopupShow"}, usedFree{"isMultiPlayerFirstTimeFreePlay"};
const Rivals rivals{
    .keys = "Multiplayer", .count = 1, .quickest = 60, .slower = 30, .spread = 30, .standStill = seconds, .paces = 9};

// isOver() comes first, because it settles a duel whose time is up. A tie is a win for the player:
// 5 to 5 is enough.
bool isWon() { return duel::isOver() && duel::score().ours >= duel::score().theirs; }

void activate() {
  if (!opens(event::Duel)) return;
  setTimerStatus(clockSlot, false);
  resultWaits = false;
  ours = 0;
  rivals.make();
}

// A lost duel goes with its day.
int popup() {
  if (!isWon() && !isRunning(event::Duel)) return 0;
  return duel::isOver() ? screens::DuelWin : screens::DuelStart;
}

const ListEvent door{{.event = event::Duel,
                      .activate = activate,
                      .waiting = isWon,
                      .popup = popup,
                      .isNew = [] { return !duel::isOn(); },
                      .goals = [](Node* panel) { return duel::isOn() ? duel::openIntro(panel) : nullptr; },
                      .won =
                          [](const Win&) {
                            if (duel::isOn()) ours += 1;
                            return std::vector<EventGain>{};
                          },
                      .standings = [](Node* screen) { return duel::isOn() ? duel::addStandings(screen) : nullptr; }}};

}  // namespace

namespace duel {

bool isFree() { return !usedFree; }

void begin() {
  // From here on isFree() is false, so a caller has to ask it before begin() to know whether a
  // price is due.
  usedFree = true;
  ours = 0;
  task = 4;
  rivals.make();
  SaveTimeCommon(clockSlot);
  // Holds the event open for the whole half hour, even if its day would end sooner.
  keepOpen(event::Duel, seconds);
}

bool isOn() { return getTimerStatus(clockSlot); }
int secondsLeft() { return timeLeft(clockSlot, seconds); }

bool isOver() {
  // If the date doesn't count, the duel stays on with zero seconds left and is settled by a later
  // call.
  if (isOn() && secondsLeft() == 0 && dateCounts()) {
    setTimerStatus(clockSlot, false);
    resultWaits = true;
  }
  return resultWaits;
}

void finish() {
  resultWaits = false;
  activate();
}

Score score() { return {ours, rivals.score(0)}; }
Face rival() { return rivals.face(0); }

}  // namespace duel
