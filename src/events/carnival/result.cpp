#include "bridge/host.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/carnival/carnival.h"
#include "events/kit/prizes.h"
#include "events/services.h"
#include "hub/services.h"

namespace {

class CarnivalResult : public Popup {
 public:
  using Popup::Popup;
  void back() override {
    if (!child(screens::Gift) && !closePopupOn(this)) leave();
  }

 protected:
  void leave() {
    if (leaving) return;
    leaving = true;
    carnival::leave(this, true);
  }
  bool listens() const override { return Popup::listens() && !leaving; }

 private:
  bool leaving = false;
};

class CarnivalWon : public CarnivalResult {
 public:
  CarnivalWon()
      : CarnivalResult({.name = "MiniGame_CompletePopup",
                        .event = "EV_Carnival_Complete",
                        .path = "Events:Carnival:Complete",
                        .onBegan = true,
                        .banner = true}) {}

 private:
  void build() override {
    const int won = carnival::level();
    const Prize* prize = carnival::win();
    const Panel frame = panel(mainLayer, {568, 305}, {721, 335}, "Congratulations", 50);
    text(mainLayer,
         format("%s %d/%d", MultiLanguage("Rewards").c_str(), getCompleteRewardLevel(),
                int(std::size(carnival::rewardLevels))),
         {568, 398}, 40, {220, 42}, {.colour = CMNTextColor});
    addLevels(won);
    button(frame.cross, [this] { leave(); }, {0});
    const bool isLast = getCompleteRewardLevel() == int(std::size(carnival::rewardLevels));
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {575, 143}, {245, 83}, isLast ? "Continue" : "Play Again", 40),
           [this] { leave(); }, {0});
    demoClass::sendTruckDataStar("RZ_Popup_MinigameComplete", 0);
    moveInAppRope(this, {80, 0}, 0);
    if (prize) award(this, *prize, {.event = "Zizu Vodoviza"});
  }

  // A strip of all levels with the presents on it.
  void addLevels(int won) {
    MSSprite* back = picture(mainLayer, "RE2_MGC_Progress1.png", {573, 261});
    fillBar(back, "RE2_MGC_Progress2.png")->setPercent(float(won) * 100 / carnival::levels);
    for (int i = 0; i < int(std::size(carnival::rewardLevels)); ++i) {
      const int level = carnival::rewardLevels[i];
      const float share = float(level) / carnival::levels, inward = level == carnival::levels ? -22 : 0;
      MSSprite* mark = picture(back, "RE2_MGC_Progress3.png", {inward, 0, share, 0.5f});
      picture(back,
              format(won >= level ? "RE2_MGC_Progress_Gift_Disable_%d.png" : "RE2_MGC_Progress_Gift_%d.png", i + 1),
              {inward, 42, share, 0.5f}, {.scale = 0.8f});
      text(mark, format("%d", level), mid(0, -35), 30, {50, 32}, {.outline = {0, 81, 23}, .width = 2});
    }
    MSSprite* bubble = picture(back, "RE2_MGC_Progress_NumberBubble.png", {0, 55, float(won) / carnival::levels, 1},
                               {.anchor = {0.5f, 0}, .scale = 0, .z = 3});
    text(bubble, format("%d/%d", won, carnival::levels), mid(0, 4), 21, {60, 22}, {.colour = {19, 114, 18}});
    bubble->run(backInOut(scaleTo(0.15f, 1)));
  }
};

class CarnivalLost : public CarnivalResult {
 public:
  explicit CarnivalLost(int served)
      : CarnivalResult({.name = "MiniGame_FailedPopup", .onBegan = true}), served(served) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 310}, {489, 267}, "Aww.. You Lost!", 50);
    picture(mainLayer, "MGF_Char.png", {414, 296}, {.scale = 0.8f});
    text(mainLayer, "Customer Served", {638, 360}, 30, {250, 50}, {.colour = CMNTextColor});
    SC9Sprite* counter = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {635, 299}, {155, 60});
    text(counter, format("%d/%d", served, carnival::customersOf(carnival::level())), mid(0, 2), 40, {140, 42},
         {.colour = CMNTextColor});
    button(frame.cross, [this] { leave(); }, {0});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 198}, {207, 82}, "Try Again", 50), [this] { leave(); },
           {0});
  }

  const int served;
};

}  // namespace

void carnival::openResult(Node* play, bool won, int served) {
  constexpr int z = 10000;
  if (won)
    openPopup<CarnivalWon>(play, z, screens::MiniGameResult);
  else
    openPopup<CarnivalLost>(play, z, screens::MiniGameResult, served);
}
