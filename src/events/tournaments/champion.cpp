/*
 * Shows the winner of a tournament place his prizes and gives them to him. The prize is looked up
 * once, when the popup is made, and build() lays out its gifts, keeping an icon for each. Collect
 * leads to pay(), which settles the league, gives the gifts from their icons and then closes the
 * popup after a pause.
 */
#include <tuple>

#include "bridge/host.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "events/tournaments/league.h"

namespace {

// The places of so many prizes; from the fifth on they stand in two rows.
std::vector<Vec2> slots(size_t count) {
  // Each row is centred on 568 with 104 between places. Five prizes give three above, at 464, 568
  // and 672, and two below, at 516 and 620; an odd one goes to the upper row.
  std::vector<Vec2> all;
  const size_t above = count > 4 ? (count + 1) / 2 : count;
  for (size_t i = 0; i < count; ++i) {
    const bool second = i >= above;
    const float inRow = float(second ? count - above : above), column = float(second ? i - above : i);
    all.push_back({568 + 104 * (column - (inRow - 1) / 2), count <= 4 ? 435.0f : second ? 395.0f : 490.0f});
  }
  return all;
}

class TRM_ChampionPopup : public Popup {
 public:
  TRM_ChampionPopup()
      : Popup({.name = "TRM_ChampionPopup",
               .event = "EV_CLeague_Champion",
               .path = "Events:ChefLeague:Champion",
               .tellsHub = true}) {}

  bool takesBackKey() override { return true; }  // nobody leaves his prizes behind

 private:
  void build() override {
    loadAllEventTexturePack();
    auto* counters = add<CommonCDPanel>(101);
    counters->createBoostPanel();
    counters->createHeartPanel();
    panelWithoutCross(mainLayer, {568, 320}, {520, 575}, "Champion!", 50);
    picture(mainLayer, "TRMChampion_PopupGlow.png", {568, 432});
    addStage();
    // Without a prize the popup still works: Collect then only closes it.
    if (won) addPrizes();
    SC9Sprite* collect = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 95}, {235, 80}, "Collect", 55);
    button(collect, [this] { pay(); });
    LevelCompleteParticle(this, 100);
  }

  void addStage() {
    picture(mainLayer, "TRMChampion_PopupStage.png", {568, 195});
    for (const float x : {452, 684}) hop(picture(mainLayer, "TRMChampion_PopupStageGift2.png", {x, 205}, foot()));
    hop(picture(mainLayer, "TRMChampion_PopupStageGift1.png", {568, 200}, foot()));
    for (const float x : {255, 881}) {
      // Both sides mirror each other: an offset of 45 puts the second picture at 300 on the left
      // and at 836 on the right. They start below the screen and rise to 100.
      for (const auto& [image, aside, seconds] :
           {std::tuple{"TRMChampion_PopupDecor2.png", 0, 1.0f}, {"TRMChampion_PopupDecor3.png", 45, 2.0f}}) {
        MSSprite* decoration = picture(mainLayer, image, {x + (x < 568 ? aside : -aside), -430}, foot());
        decoration->run(moveTo(seconds, {decoration->position.x, 100}));
      }
    }
  }

  static Look foot() { return {.anchor = {0.5f, 0}, .z = 2}; }
  static void hop(Node* gift) {
    // The pause depends on the place, about 2.8, 3 and 3.2 seconds for the three gifts, so they
    // don't hop in step.
    gift->run(forever(sequence(scaleTo(0.1f, {1, 1.1f}), scaleTo(0.1f, 1), wait(2 + gift->position.x / 568))));
  }

  // icons gets one entry for each gift in the same order, which pay() relies on.
  void addPrizes() {
    const std::vector<Vec2> places = slots(won->gifts.size());
    for (size_t i = 0; i < won->gifts.size(); ++i) {
      const auto& [code, amount] = won->gifts[i];
      icons.push_back(picture(mainLayer, DBGetGiftImage(code), places[i], {.fit = 75}));
      SC9Sprite* tag = slice(mainLayer, "AllEventListScrollTimer1.png", places[i] - Vec2{0, 40}, {62, 31}, {.z = 1});
      text(tag, amountText(code, amount), mid(0, 2), 29, {54, 30}, {.colour = CMNTextColor});
    }
  }

  // Asks for the prize again, because after settle() there is none: a second press gives nothing
  // more. What is given is still the prize shown, as won points into a constant table that
  // settling doesn't touch.
  void pay() {
    if (won && league::prize()) {
      league::settle();
      demoClass::sendTruckDataStar("EV_CLeague_Champion_RC", 0);
      demoClass::sendGameAnalytics("Events:ChefLeague:Champion_RewardCollect", 0);
      addCards(*won);
      for (size_t i = 0; i < icons.size(); ++i) give(won->gifts[i].code, won->gifts[i].amount, icons[i], this);
    }
    mainLayer->run(sequence(wait(2.8f), call([this] { close(); })));
  }

  const Prize* won = league::prize();  // as shown, though others may still move up or down
  std::vector<MSSprite*> icons;
};

const ListPopup<TRM_ChampionPopup> listed{screens::TournamentChampion};

}  // namespace
