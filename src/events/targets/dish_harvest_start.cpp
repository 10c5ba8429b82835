/*
 * Invites the player to the dish harvest: a constant page gives the layout, and HarvestStart gets
 * the present progress and the gifts of the present step. The play button marks the event as
 * started, moves the hub's hint on and opens the event's own popup.
 */
#include "core/tags.h"
#include "events/targets/dish_harvest.h"
#include "events/targets/harvest_start.h"

namespace {

constexpr StartPage invitation{.name = "DishHarvest_StartPopup",
                               .event = "EV_DH_Start",
                               .path = "Events:DishHarvest:Start",
                               .number = event::DishHarvest,
                               .size = {671, 596},
                               .infoAt = {},
                               .picture = "DHE_StartPopupBG.png",
                               .pictureAt = {568, 381},
                               .words = "Complete all step to win the Grand Prize!",
                               .wordsAt = {568, 147},
                               .wordsBox = {555, 34},
                               .timerAt = {568, 221},
                               .go = "Play"};

class DishHarvest_StartPopup : public HarvestStart {
 public:
  DishHarvest_StartPopup()
      : HarvestStart(invitation, {dishHarvest::progress(), dishHarvest::prize(dishHarvest::step()).gifts,
                                  "DHE_StartProgressDish.png", "Dishes to Win the Reward!"}) {}

 private:
  void build() override {
    // The base window comes first, so these two labels are added after its picture, bar and words.
    HarvestStart::build();
    const Ink ink{.colour = {201, 201, 201}};
    text(mainLayer, "Grand Prize", {493, 424}, 28, {116, 28}, ink);
    text(mainLayer, "1000", {510, 399}, 27, {68, 27}, ink);
  }

  void go() override {
    // Set before the popup is opened, so whatever runs during the opening already finds the event
    // started.
    dishHarvest::started = true;
    hub::nextHintStep();
    hub::openPopup(screens::DishHarvest);
  }
};

const ListPopup<DishHarvest_StartPopup> listed{screens::DishHarvestStart};

}  // namespace
