/*
 * Keeps each event's hooks by its number and puts questions to them. ListEvent objects fill
 * listed() as they are made; eventDoors() copies that list into `doors` at the first need, and
 * lookups read the copy, which replaceEvent() may change.
 */
#include "events/kit/doors.h"

#include <cstdio>
#include <cstdlib>

#include "core/goods/timers.h"
#include "engine/this_run.h"

namespace {

using Doors = std::map<int, EventDoor>;
// Inside a function, so that it exists whichever file's ListEvent is made first.
Doors& listed() {
  static Doors all;
  return all;
}
Doors doors;  // of this run
const OfThisRun doorsRun{doors};

}  // namespace

ListEvent::ListEvent(EventDoor door) {
  // Read before the move, for the message below.
  const int event = door.event;
  if (listed().emplace(event, std::move(door)).second) return;
  std::fprintf(stderr, "Two events have the number %d (core/events.h)\n", event);
  std::_Exit(1);  // before the game has begun
}

void replaceEvent(EventDoor door) {
  // Fills the copy first: with one entry in it, it would no longer be empty, and the listed events
  // would never get in.
  eventDoors();
  const int event = door.event;
  doors[event] = std::move(door);
}

const Doors& eventDoors() {
  if (doors.empty()) doors = listed();
  return doors;
}

const EventDoor& doorOf(int event) {
  static const EventDoor closed{};
  const auto found = eventDoors().find(event);
  return found == eventDoors().end() ? closed : found->second;
}

void activateEvents() {
  watchClock();
  for (const auto& [event, door] : eventDoors())
    if (door.activate) door.activate();
}

bool isEventExclamation(int event) {
  const EventDoor& door = doorOf(event);
  return door.waiting && door.waiting();
}

int popupOf(int event) {
  const EventDoor& door = doorOf(event);
  return door.popup ? door.popup() : 0;
}

// Asks in the order of the event numbers and stops at the first node.
Node* addOfEvents(std::function<Node*(Node*)> EventDoor::*hook, Node* parent) {
  for (const auto& [event, door] : eventDoors())
    if (door.*hook && isEventOn(event))
      if (Node* added = (door.*hook)(parent)) return added;
  return nullptr;
}

std::vector<int> boostersOfEvents() {
  std::vector<int> all;
  for (const auto& [event, ids] : askEvents(&EventDoor::boosters)) all.insert(all.end(), ids.begin(), ids.end());
  return all;
}
