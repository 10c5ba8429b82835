#include "core/tags.h"
#include "events/races/day_race.h"
#include "play/level/win.h"

const DayRace keyLeague{
    .event = event::KeyLeague,
    .keys = "KL",
    .points = {"KLEventScore", anyCount},
    .done = {"IsKLEventCompleted"},
    .rivals = {"KL", 10, 60, 180, 180, 10800},  // a key takes up to three levels
    .prizes = leaguePrizes(),
    .start = {.name = "KeyLeagueStart",
              .event = "EV_KL_Start",
              .path = "Events:KeyLeague:Start",
              .number = event::KeyLeague,
              .size = {514, 599},
              .infoAt = {338, 595},
              .picture = "KLEvent_StartPopupDesc.png",
              .pictureAt = {570, 402},
              .words = "Earn more keys than other players to win amazing rewards!",
              .wordsAt = {568, 188},
              .wordsBox = {460, 100},
              .timerAt = {586, 266}},
    .name = "KeyLeaguePA",
    .report = "EV_KL_PA",
    .path = "Events:KeyLeague:PA",
    .side = "KLEventPA_SidePanelDesc.png",
    .icon = "N1_UITopPanelKeyIcon.png",
    .startTag = screens::KeyLeagueStart,
    .tableTag = screens::KeyLeague,
};

const ListRace listed{
    keyLeague,
    {.place = [] { return keyLeague.place(); }, .won = [](const Win& win) { return keyLeague.credit(win.key); }}};
