#include "core/tags.h"
#include "engine/this_run.h"
#include "events/races/day_race.h"

using namespace goods;

namespace {
int likes = 0;  // of the running level
const OfThisRun likesRun{likes};
}  // namespace

const DayRace likeFever{
    .event = event::LikeFever,
    .keys = "LF",
    .points = {"LFEventScore", anyCount},
    .done = {"IsLFEventCompleted"},
    .rivals = {"LF", 5, 60, 180, 180, 10800, "INCLike"},
    .prizes = {{{{Candy, 1},
                 {MagicServe, 1},
                 {InstaServe, 1},
                 {DoubleCoin, 1},
                 {NoBurn, 1},
                 {InfiniteInstaCook, 3},
                 {AutoServe, 1}},
                0,
                20}},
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
    .lives = 30,  // minutes, whatever the words say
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

const ListRace listed{likeFever, {.customer = [](const ServedCustomer& served) { likes += served.liked; }}};
