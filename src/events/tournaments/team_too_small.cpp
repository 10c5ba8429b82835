/*
 * Tells a player without a large enough team why he can't take part in the two team events. The
 * events' doors choose these screens when fullTeam() finds no team of teamSize members. Each popup
 * hands its page to StartPopup, and its go() only leaves.
 */
#include "core/events.h"
#include "core/tags.h"
#include "core/ui/screen.h"
#include "events/kit/start.h"
#include "hub/services.h"

namespace {

// The 10 in the words is typed, not taken from teamSize: when that changes, both pages need new
// words.
const StartPage tournament{.name = "TTEvent_StartPopup",
                           .event = "EV_TTournamet_Start",
                           .path = "Events:TeamTournament:Start",
                           .number = event::TeamTournament,
                           .size = {563, 568},
                           .picture = "TT_StartPP_Back.png",
                           .pictureAt = {568, 398},
                           .words = "Your Team Should have at least 10 Members to participate in Team Tournament",
                           .wordsAt = {568, 199},
                           .wordsBox = {400, 110},
                           .timerAt = parked,
                           .go = "Continue"};
const StartPage treasure{.name = "TTreasureEvent_StartPopup",
                         .event = "EV_TTReasurer_Start",
                         .path = "Events:TeamTreasurer:Start",
                         .number = event::TeamTreasure,
                         .size = {660, 600},
                         .picture = "TTS_Start_BackBg.png",
                         .pictureAt = {568, 383},
                         .words = "Your Team Should have at least 10 Members to participate in Team Treasure",
                         .wordsAt = {568, 165},
                         .wordsBox = {540, 60},
                         .timerAt = {568, 220},
                         .go = "Continue"};

// Nothing is joined here, unlike on the league's page: the player must first have a team of ten.
class TTEvent_StartPopup : public StartPopup {
 public:
  TTEvent_StartPopup() : StartPopup(tournament) {}

 private:
  void go() override { leave(); }
};

class TTreasureEvent_StartPopup : public StartPopup {
 public:
  TTreasureEvent_StartPopup() : StartPopup(treasure) {}

 private:
  void build() override {
    StartPopup::build();
    moveInAppRope(this, {}, 0);
  }
  void go() override { leave(); }
};

// Lists each popup under the screen that the door of its event returns.
const ListPopup<TTEvent_StartPopup> first{screens::TeamTournamentStart};
const ListPopup<TTreasureEvent_StartPopup> second{screens::TeamTreasureStart};

}  // namespace
