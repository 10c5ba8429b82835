#include "core/goods/boosters.h"
#include "core/tags.h"
#include "engine/this_run.h"
#include "events/races/day_race.h"

using namespace goods;

namespace {

int leaves = 0;  // of the running level
const OfThisRun leavesRun{leaves};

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

const DayRace springSeason{
    .event = event::SpringSeason,
    .keys = "SS",
    .points = {"SSEventScore", anyCount},
    .done = {"IsSSEventCompleted"},
    .rivals = {"SS", 5, 60, 180, 180, 18000, "INCScore"},
    .prizes = {{{{Candy, 1},
                 {MagicServe, 1},
                 {InstaServe, 1},
                 {DoubleCoin, 1},
                 {NoBurn, 1},
                 {InstaCook, 1},
                 {InfiniteAutoServe, 3}},
                6}},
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
    .lives = 30,  // minutes, whatever the words say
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

const ListRace listed{springSeason, {.booster = [](int id) { leaves += leavesFor(id); }}};
