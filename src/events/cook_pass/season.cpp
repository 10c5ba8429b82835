/*
 * Counts the stars of the cook pass, turns them into reached stages and moves from one season to
 * the next. The state lives in settings: a won level adds a star through the door's callback, and
 * the stages are worked out anew from that count when asked. Activation begins a season by
 * clearing claims, stars and the started flag, then picks the next look. The other callbacks of
 * the door decide which screen opens and whether something waits to be claimed.
 */
#include "events/cook_pass/season.h"

#include <algorithm>
#include <utility>

#include "bridge/state.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "engine/format.h"
#include "events/cook_pass/rewards.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "hub/keys.h"

namespace {

constexpr int number = event::CookPass;

const Setting<bool> FirstSeasonSet{"FirstSeasonSet"};

constexpr SeasonLook looks[] = {
    {"Spooky Halloween", {103, 41, 166}, {141, 69, 215}, {147, 108}, 0},
    {"Tech Season", {147, 151, 239}, {183, 196, 252}, {112, 115}, 15},
    {"Workout Season", {198, 142, 250}, {216, 178, 252}, {141, 110}, 15},
    {"Thanks Giving", {188, 109, 75}, {219, 162, 137}, {145, 112}, 15},
    {"Pirates season", {156, 104, 84}, {194, 136, 114}, {119, 121}, 15},
    {"Marry Christmas", {175, 25, 68}, {229, 43, 97}, {116, 116}, 15},
    {"Happy New Year", {69, 112, 203}, {88, 157, 220}, {119, 112}, 20},
    {"Lunar Season", {252, 114, 92}, {254, 150, 133}, {176, 100}, 30},
    {"Valentine Season", {244, 100, 182}, {254, 147, 211}, {148, 112}, 15},
    {"Party Season", {144, 78, 235}, {179, 123, 250}, {121, 116}, 0},
    {"Puppet Theater Season", {137, 42, 99}, {193, 74, 146}, {120, 113}, 0},
    {"Mysterious Season", {150, 63, 192}, {185, 95, 230}, {116, 118}, 25},
};
// The upper bound follows the table, so the stored season is a valid index into looks. The same
// number goes into picture names, so a new row also needs pictures with its index.
const Setting<int> CPEvent_StarCount{"CPEvent_StarCount", {0, 1'000'000}},
    CP_RunningSeason{"CP_RunningSeason", {0, int(std::size(looks)) - 1}};

// How many stages the stars fill, and how many are left for the next one.
std::pair<int, int> progress() {
  // With 9 stars, stage 0 costs nothing, stage 1 takes 2 and stage 2 takes 5, which leaves 2 of
  // the 5 for stage 3: {3, 2}. Zero stars give {1, 0}, so the first number is at least 1.
  int stages = 0, stars = CPEvent_StarCount;
  for (; stages <= lastStage && stars >= CP_getLevelWiseStar(stages); ++stages) stars -= CP_getLevelWiseStar(stages);
  if (stages <= lastStage) return {stages, stars};
  // The stages up to 30 take 205 stars together. With 228, the other 23 make two more steps of 10:
  // {33, 3}.
  const int each = CP_getLevelWiseStar(stages);
  return {stages + stars / each, stars % each};
}

// Levels bring stars even before the player has started the pass, so the flag alone would miss
// them.
bool takesPart() { return key::CPEventStarted || CPEvent_StarCount > 0; }

void keepLeftovers() {
  if (takesPart()) cookPass::keep(cookPass::takeUnclaimed(true));
}

void beginSeason() {
  cookPass::forgetClaims();
  CPEvent_StarCount = 0;
  key::CPEventStarted = false;
  // Has to read FirstSeasonSet before the next line sets it: the first season gets index 0, later
  // ones go up by one, and 11 wraps to 0.
  CP_RunningSeason = FirstSeasonSet ? (getRunningSeason() + 1) % int(std::size(looks)) : 0;
  FirstSeasonSet = true;
}

bool hasToClaim() { return (key::CPEventStarted && CP_IsExclamtionMarkAvailable()) || cookPass::hasKept(); }

int popup() {
  if (!isRunning(number)) return hasToClaim() ? screens::CookPass : screens::CookPassFinish;
  return key::CPEventStarted && !hints.isHintAvailable ? screens::CookPass : screens::CookPassStart;
}

int news() { return AutoOpenEvent(number) && isRunning(number) && !key::CPEventStarted ? screens::CookPassStart : 0; }

std::vector<EventGain> addStar(const Win&) {
  if (!isRunning(number)) return {};
  CPEvent_StarCount += 1;
  return {{"CPEventProgressIcon0.png", 1},
          {"CPEventProgressIcon1.png", 1},
          {format("CPEventProgressIcon2_%d.png", getRunningSeason()), 1}};
}

const ListEvent door{{.event = number,
                      .activate = activateCookPassEvent,
                      .waiting = hasToClaim,
                      .putAside = keepLeftovers,
                      .popup = popup,
                      .news = news,
                      .isNew = [] { return !key::CPEventStarted; },
                      .won = addStar}};

}  // namespace

int CP_getLevelWiseStar(int stage) {
  if (stage == 0) return 0;
  return stage == 1 ? 2 : stage <= 10 ? 5 : stage <= 24 ? 7 : 10;
}
int CP_getEventReachLevel() { return progress().first; }
int CP_getProgressStarDECLevelWise() { return progress().second; }

bool CP_IsExclamtionMarkAvailable() {
  using namespace cookPass;
  // Past stage 30 the count goes on growing, so 33 is cut to 31 here to stay within stages 0 to
  // 30.
  const int reached = std::min(CP_getEventReachLevel(), lastStage + 1);
  for (const Pass pass : passes)
    for (const Track track : {Free, Special})
      for (int stage = 0; stage < reached; ++stage)
        if (!claimed(pass, track, stage)) return true;
  return false;
}

void activateCookPassEvent() {
  if (opens(number)) beginSeason();
  setMostLives();
}

// A season that is over counts until the map begins the next one: before that it pays out the lives of the time away.
void setMostLives() { TOTALMAXHEART = isEventOn(number) ? mostLivesWithPass : mostLives; }

int getRunningSeason() { return CP_RunningSeason; }
const SeasonLook& seasonLook() { return looks[getRunningSeason()]; }
