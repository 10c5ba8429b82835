#include "events/races/day_race.h"

#include "core/account.h"
#include "core/boosters.h"
#include "core/progress.h"
#include "core/screens.h"
#include "events/kit/run.h"

void DayRace::activate() const {
  levelScore = 0;
  if (!opens(event)) return;
  for (const char* what : {"Score", "StartLevel", "UserRank"}) kept(what) = 0;
  done() = false;
  rivals.make();
}

void DayRace::join() const { kept("StartLevel") = std::max(getReachLevelGlobal() - 1, 1); }

std::vector<EventGain> DayRace::credit() const {
  if (!(joined() || score() > 0) || (levelScore == 0 && !showsNone)) return {};
  add(levelScore);
  return {{gain, levelScore}};
}

std::vector<Racer> DayRace::racers() const {
  std::vector<Racer> all{{account.UserID, score()}};
  for (int rival = 1; rival < rivals.count; ++rival) all.push_back({"", rivals.score(rival), rival});
  rank(all);
  return all;
}

Face DayRace::face(const Racer& racer) const { return racer.rival < 0 ? faceOf(racer.user) : rivals.face(racer.rival); }

int DayRace::place() const { return score() > 0 ? placeOf(racers(), account.UserID) : 0; }

const Prize* DayRace::prize() const {
  const int won = place();
  return won > 0 && won <= int(prizes.size()) && !isRunning(event) && !completed() ? &prizes[size_t(won) - 1] : nullptr;
}

int DayRace::popup() const {
  if (completed() || !(isRunning(event) || prize())) return 0;
  return joined() ? tableTag : startTag;
}

// ---- the two of them

namespace {
int likes = 0, leaves = 0;
const OfThisRun likesRun{likes}, leavesRun{leaves};

int leavesFor(int booster) {
  switch (booster) {
    case booster::InstaCook:
    case booster::NoBurn:
    case booster::DoubleCoin:
    case booster::AutoServe:
      return 20;
    case booster::InstaServe:
    case booster::MagicServe:
    case booster::Candy:
      return 10;
    default:
      return 0;
  }
}
}  // namespace

const DayRace likeFever{
    .event = event::LikeFever,
    .keys = "LF",
    .rivals = {"LF", 5, 60, 180, 180, 10800, "INCLike"},
    .prizes = {{{{10, 1}, {9, 1}, {8, 1}, {6, 1}, {5, 1}, {22, 3}, {7, 1}}, 0, 20}},
    .start = {.name = "LikeFeverStart",
              .event = "EV_LF_Start",
              .path = "Events:LikeFever:Start",
              .number = event::LikeFever,
              .size = {514, 599},
              .infoAt = {338, 595},
              .picture = "LFEvent_StartPopupDesc.png",
              .pictureAt = {570, 402},
              .words = "Compete with other players! You will have unlimited lives for 1 hour during competition!",
              .wordsAt = {568, 188},
              .wordsBox = {460, 100},
              .timerAt = {586, 266},
              .goIcon = "AEGift_InfinityHeart.png"},
    .name = "LikeFeverPA",
    .report = "EV_LF_PA",
    .path = "Events:LikeFever:PA",
    .side = "LFEventPA_SidePanelDesc.png",
    .icon = "LFEvent_Like.png",
    .gain = "LFEvent_Like.png",
    .startTag = screens::LikeFeverStart,
    .tableTag = screens::LikeFever,
    .panelTag = screens::LikeFeverPlayers,
    .levelScore = likes,
};
const DayRace springSeason{
    .event = event::SpringSeason,
    .keys = "SS",
    .rivals = {"SS", 5, 60, 180, 180, 18000, "INCScore"},
    .prizes = {{{{10, 1}, {9, 1}, {8, 1}, {6, 1}, {5, 1}, {4, 1}, {25, 3}}, 6}},
    .start = {.name = "SpringSeasonStart",
              .event = "EV_SS_Start",
              .path = "Events:SpringSeason:Start",
              .number = event::SpringSeason,
              .size = {694, 603},
              .infoAt = {245, 595},
              .picture = "SSEvent_StartPopupDesc.png",
              .pictureAt = {571, 378},
              .words = "Compete with other players! You will have unlimited lives for 1 hour during competition!",
              .wordsAt = {568, 167},
              .wordsBox = {630, 75},
              .timerAt = {586, 227},
              .goIcon = "AEGift_InfinityHeart.png"},
    .name = "SpringSeasonPA",
    .report = "EV_SS_PA",
    .path = "Events:SpringSeason:PA",
    .side = "SSEventPA_SidePanelDesc.png",
    .icon = "SSEvent_LeafWShadow.png",
    .gain = "SSEvent_Leaf.png",
    .showsNone = true,
    .startTag = screens::SpringSeasonStart,
    .tableTag = screens::SpringSeason,
    .panelTag = screens::SpringSeasonPlayers,
    .levelScore = leaves,
};

const ListRace races[] = {
    {likeFever, {.customer = [](const ServedCustomer& served) { likes += served.liked; }}},
    {springSeason, {.booster = [](int id) { leaves += leavesFor(id); }}},
};
