/*
 * Shows the page that invites the player to the chef's tournament and lets him in. StartPopup lays
 * the page out from the table below, build() adds the line for his league and a button with the
 * explanation, and go() joins a group and closes.
 */
#include <algorithm>

#include "core/events.h"
#include "core/tags.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/kit/start.h"
#include "events/tournaments/explanations.h"
#include "events/tournaments/league.h"

namespace {

const StartPage invitation{.name = "TRM_StartPopup",
                           .event = "EV_CLeague_Start",
                           .path = "Events:ChefLeague:Start",
                           .number = event::Tournament,
                           .size = {467, 565},
                           .picture = "TRMStartPopup_Logo.png",
                           .pictureAt = {568, 355},
                           .words = "",
                           .wordsAt = {568, 190},
                           .wordsBox = {270, 50},
                           .timerAt = {580, 490}};

class TRM_StartPopup : public StartPopup {
 public:
  TRM_StartPopup() : StartPopup(invitation) {}

 private:
  void build() override {
    StartPopup::build();
    // An unknown league counts as the lowest. Without this, 0 would read all[-1]; league 3 reads
    // all[2] and shows TRMStartPopup_Target3Icon.png.
    const int league = std::max(league::reached(), 1);
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMN_FB_Panel.png", {568, 190}, {390, 90});
    picture(box, format("TRMStartPopup_Target%dIcon.png", league), left(45), {.fit = 70});
    text(box, league::all[league - 1].invitation, mid(35, 0), 30, {290, 70}, {.colour = CMNTextColor});
    MSSprite* info = picture(mainLayer, "CMNEvent_Quest.png", {746, 490}, {.fit = 46});
    button(info, [this] { explainTournament(this); }, {0.2f, 0.3f});
  }

  void go() override {
    // The time may run out while the page is open; then it only closes.
    if (isRunning(page.number)) league::join();
    exit();
  }
};

const ListPopup<TRM_StartPopup> listed{screens::TournamentStart};

}  // namespace
