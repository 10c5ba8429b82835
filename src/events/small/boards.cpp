#include <array>
#include <numeric>
#include <utility>

#include "core/events.h"
#include "core/settings.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"

// Of the dice and the market only what levels bring them is left. Nothing starts them any more.

namespace {

// ---- spoons, which roll the dice

constexpr int aRoll = 10;
const Setting<int> tokens{"RDTotalTokens", anyCount};

const ListEvent dice{{.event = event::Dice,
                      .waiting = [] { return isEventOn(event::Dice) && tokens >= aRoll; },
                      .won = [](const Win&) -> std::vector<EventGain> {
                        const int gained = chance::between(1, 3);
                        tokens += gained;
                        return {{"RDE_TokenIcon.png", gained}};
                      }}};

// ---- what the market's customers ask for

constexpr int kinds = 5;
const Settings<int, int> items{"MEventItem%dValue"};  // from 1
const Setting<bool> started{"MEventStarted"};

std::array<int, kinds> collected{};  // in the running level
const OfThisRun collectedRun{collected};

CustomerMarks orders() {
  CustomerMarks marks{.everybody = true};
  for (int kind = 0; started && kind < kinds; ++kind) marks.pictures.push_back(format("MEventOrderIcon%d.png", kind));
  return marks;
}

int total() { return std::accumulate(collected.begin(), collected.end(), 0); }

bool hasAll() {
  for (int kind = 1; kind <= kinds; ++kind)
    if (items(kind) < 1) return false;
  return isEventOn(event::Market);
}

std::vector<EventGain> credit(const Win&) {
  for (int kind = 0; kind < kinds; ++kind) items(kind + 1) += std::exchange(collected[size_t(kind)], 0);
  return {};
}

const ListEvent market{
    {.event = event::Market,
     .activate = [] { collected = {}; },
     .waiting = hasAll,
     .marks = orders,
     .customer =
         [](const ServedCustomer& served) {
           if (served.mark >= 0) ++collected[size_t(served.mark)];
         },
     .badge =
         [] {
           return started ? LevelBadge{"MEvent_LevelPAIcon.png", total(), bottom(0, 36), 0.75f} : LevelBadge{};
         },
     .won = credit}};

}  // namespace
