/*
 * Shows the popups for the start and the end of a cook pass season, both laid out by tables for
 * the shared StartPopup. The start popup can hand over what was kept from the last season, and its
 * button marks the pass as started and opens it. The end popup does no more than close.
 */
#include "events/kit/start.h"

#include "core/events.h"
#include "core/tags.h"
#include "events/cook_pass/payouts.h"
#include "events/cook_pass/rewards.h"
#include "events/cook_pass/season.h"
#include "events/kit/run.h"
#include "hub/keys.h"
#include "hub/services.h"

namespace {

const StartPage begins{.name = "CPEvent_StartPopup",
                       .event = "EV_CPass_Start",
                       .path = "Events:CookPass:Start",
                       .number = event::CookPass,
                       .size = {522, 583},
                       .picture = "CPE_Start.png",
                       .pictureAt = {568, 400},
                       .frame = {335, 240},
                       .words = "Cook Pass has started! Collect Stars to unlock rewards!",
                       .wordsAt = {568, 180},
                       .wordsBox = {445, 73},
                       .timerAt = {578, 245},
                       .go = "Continue"};
const StartPage ends{.name = "CPEvent_FinishPop",
                     .number = event::CookPass,
                     .size = {522, 583},
                     .picture = "CPE_Finish.png",
                     .pictureAt = {568, 400},
                     .frame = {335, 240},
                     .words = "The Cook Pass has ended! New Cook Pass will start soon!",
                     .wordsAt = {568, 180},
                     .wordsBox = {445, 73},
                     .timerAt = {578, 245},
                     .go = "Finished"};

class CPEvent_StartPopup : public StartPopup {
 public:
  // Clearing the flag stops news() from offering this popup by itself again.
  CPEvent_StartPopup() : StartPopup(begins) { AutoOpenEvent(event::CookPass) = false; }

 private:
  void go() override {
    // Set before the pass opens, because popup() and hasToClaim() read it and would otherwise
    // treat the player as not yet started.
    key::CPEventStarted = true;
    hub::openPopup(screens::CookPass);  // which closes this one
  }
  bool takesPrize() override {  // of the last season
    const Gifts kept = cookPass::takeKept();
    // Nothing kept means no prize to show. Otherwise the gifts are shown first, and received()
    // closes this popup.
    if (kept.empty()) return false;
    openUnclaimed(this, kept);
    return true;
  }
  void received() override { close(); }
  void update(float seconds) override {
    StartPopup::update(seconds);
    // Repeated on each update, so the limit follows a season that begins or ends while the popup
    // is open.
    setMostLives();
  }
};

class CPEvent_FinishPop : public StartPopup {
 public:
  CPEvent_FinishPop() : StartPopup(ends) {}

 private:
  void go() override { close(); }
};

const ListPopup<CPEvent_StartPopup> start{screens::CookPassStart};
const ListPopup<CPEvent_FinishPop> finish{screens::CookPassFinish};

}  // namespace
