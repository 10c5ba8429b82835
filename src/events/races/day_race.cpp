#include "events/races/day_race.h"

#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "events/kit/run.h"

bool DayRace::renew() const {
  if (levelScore) *levelScore = 0;
  if (!opens(event)) return false;
  for (const auto& count : {points, kept("StartLevel"), kept("UserRank")}) count = 0;
  done = false;
  return true;
}

void DayRace::join() const { kept("StartLevel") = std::max(getReachLevelGlobal() - 1, 1); }

std::vector<EventGain> DayRace::credit(int won) const {
  if (!(joined() || score() > 0) || (won == 0 && !showsNone)) return {};
  add(won);
  if (!gain) return {};
  return {{gain, won}};
}

std::vector<Racer> DayRace::racers() const {
  if (standing) return standing();
  std::vector<Racer> all{{account.UserID, score()}};
  for (int rival = 1; rival < rivals.count; ++rival) all.push_back({"", rivals.score(rival), rival});
  rank(all);
  return all;
}

Face DayRace::face(const Racer& racer) const { return racer.rival < 0 ? faceOf(racer.user) : rivals.face(racer.rival); }

int DayRace::place() const { return placeOf(racers(), account.UserID); }

const Prize* DayRace::prize() const {
  const bool over = goal ? score() >= goal : !isRunning(event);
  if (!over || completed() || score() < 1) return nullptr;
  const int won = place();
  return won > 0 && won <= int(prizes.size()) ? &prizes[size_t(won) - 1] : nullptr;
}

int DayRace::popup() const {
  if (!isRunning(event) && !prize()) return 0;
  return joined() ? tableTag : startTag;
}

std::vector<Prize> leaguePrizes() {
  return {{{{13, 3000}}, 4, 0, 1}, {{{13, 2000}}, 4}, {{{13, 1000}}, 2},
          {{{9, 2}}, 0, 20},       {{{7, 2}}, 0, 10}, {{{4, 2}}, 0, 5}};
}

// ---- two of them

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
    .points = {"LFEventScore"},
    .done = {"IsLFEventCompleted"},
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
    .lives = 30,
    .name = "LikeFeverPA",
    .report = "EV_LF_PA",
    .path = "Events:LikeFever:PA",
    .side = "LFEventPA_SidePanelDesc.png",
    .icon = "LFEvent_Like.png",
    .winner = {.veil = "LFEventPA_SidePanelDescBlack.png",
               .box = "LFEvent_RankBox.png",
               .reward = {255, 185},
               .rank = {255, 300},
               .boxAt = {262, 240},
               .chest = {251, 82},
               .chestScale = 0.24f},
    .gain = "LFEvent_Like.png",
    .startTag = screens::LikeFeverStart,
    .tableTag = screens::LikeFever,
    .panelTag = screens::LikeFeverPlayers,
    .levelScore = &likes,
};
const DayRace springSeason{
    .event = event::SpringSeason,
    .keys = "SS",
    .points = {"SSEventScore"},
    .done = {"IsSSEventCompleted"},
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
              .wordsAt = {568, 169},
              .wordsBox = {630, 75},
              .timerAt = {586, 227},
              .goIcon = "AEGift_InfinityHeart.png"},
    .lives = 30,
    .name = "SpringSeasonPA",
    .report = "EV_SS_PA",
    .path = "Events:SpringSeason:PA",
    .side = "SSEventPA_SidePanelDesc.png",
    .icon = "SSEvent_LeafWShadow.png",
    .winner = {.veil = "SSEventPA_SidePanelDescBlack.png",
               .box = "SSEvent_RankBox.png",
               .plate = "CMNEvent_PASidePanelRwdBack.png",
               .reward = {251, 432},
               .rank = {251, 177},
               .boxAt = {269, 100},
               .chest = {231, 244},
               .chestScale = 0.47f},
    .gain = "SSEvent_Leaf.png",
    .showsNone = true,
    .startTag = screens::SpringSeasonStart,
    .tableTag = screens::SpringSeason,
    .panelTag = screens::SpringSeasonPlayers,
    .levelScore = &leaves,
};

const ListRace races[] = {
    {likeFever, {.customer = [](const ServedCustomer& served) { likes += served.liked; }}},
    {springSeason, {.booster = [](int id) { leaves += leavesFor(id); }}},
};
