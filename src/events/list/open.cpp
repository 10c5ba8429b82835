/*
 * Decides what a tap on an event leads to. openEvent() asks in turn whether a tour allows the tap,
 * whether the clock can be relied on and whether the player is signed in; enter() then opens the
 * popup of the present step. Where there is none, say() gives the reason in a message.
 */
#include "events/list/open.h"

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/event_facts.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/panel/online.h"
#include "hub/panel/panel.h"
#include "social/services.h"

namespace {

void say(RZUI_TopPanel& hub, const char* words, int leadsTo = 0) {
  if (hints.isHintAvailable) hub.removeHint();  // its tour can't go on
  hub.OpenPopup(screens::Message, leadsTo, words);
}

void enter(RZUI_TopPanel& hub, int event) {
  activateEvents();  // who has been here since yesterday finds today's run, and no prize that his other phone has paid
  constexpr int dailyRewards = 2;
  const EventFacts& facts = factsOf(event);
  const int tag = popupOf(event);
  // Neither a popup nor closing words: the tap has no effect.
  if (!tag && !facts.over) return;
  if (!tag) return say(hub, facts.over);
  // Without a team the message leads to the community screen, but whoever still has something
  // waiting gets in.
  if (facts.team && !ownTeam() && !isEventExclamation(event)) return say(hub, facts.team, screens::Community);
  hub.OpenPopup(tag, event == event::DailyReward ? dailyRewards : 0);
  hub.nextHintStep();
}

}  // namespace

bool answersTap(int event) { return checkForHintTap(control::rowOf(event)); }

void openEvent(RZUI_TopPanel& hub, int event) {
  if (!answersTap(event)) return;
  const EventFacts& facts = factsOf(event);
  if (facts.trueClock && !device.IsDeviceTimeAuto) {
    if (hints.isHintAvailable) hub.removeHint();
    return demoClass::ShowTimePopup();
  }
  if (!facts.signIn) return enter(hub, event);
  if (!isAnyLogin()) return say(hub, facts.signIn);
  // Signed-in events are entered only once the records are there, because enter() looks at the
  // team and at waiting prizes.
  whenRecordsArrive(hub, [&hub, event] { enter(hub, event); });
}

void EventPopupOpen(Node* eventList, int event) {
  if (RZUI_TopPanel* hub = eventList ? RZUI_TopPanel::near(eventList) : nullptr) openEvent(*hub, event);
}
