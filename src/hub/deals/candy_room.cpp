/*
 * Asks, when the candy store has room for only part of a free portion, whether to collect what
 * fits. It only shows the numbers; the collecting is left to the callback it was given, which
 * works out the amount itself.
 */
#include "core/goods/boosters.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/deals/candy.h"

namespace {

class RZLollipopNowStore : public Popup {
 public:
  explicit RZLollipopNowStore(std::function<void()> collect)
      : Popup({.name = "", .onBegan = true, .tapSound = ButtonSoundNew}), collect(std::move(collect)) {}

 private:
  void build() override {
    // tapCollect() opens this with room for 1 to 4 candies, so capacity is above 0 where it
    // divides below. Multiplying before dividing keeps the percentage: 17 of 20 gives 85, and 3
    // can be collected.
    const int held = Common::getBoosterCount(booster::Candy), capacity = getCandyStorage();
    const std::string candy = getBoosterIMGBig(booster::Candy, true);
    const Panel frame = panel(mainLayer, {568, 320}, {490, 416}, "NOW STORE", 50);

    MSSprite* back = picture(mainLayer, "LollipopNowProgressBack.png", {585, 428});
    fillBar(back, "LollipopNowProgress.png")->setPercent(float(held * 100 / capacity));
    text(back, format("%d/%d", held, capacity), mid(0, 2), 40, {160, 40}, {.buttonStyle = 0, .z = 1});
    picture(back, candy, left(), {.fit = 64, .z = 1});

    SC9Sprite* most = slice(mainLayer, "JQ1_RE_CMNInnerPart3.png", {568, 347}, {401, 69});
    text(most, "You can store at a time.", left(140, 2), 37, {260, 64}, {.colour = CMNTextColor});
    SC9Sprite* number = slice(most, "JQ1_RE_CMNInnerPart4.png", right(-65), {116, 56});
    setHeaderLabelOutline(text(number, format("%d", capacity), mid(0, 2), 36, {100, 36}));

    SC9Sprite* now = slice(mainLayer, "JQ1_RE_CMNInnerPart5.png", {568, 268}, {90, 56});
    const Ink ink{.colour = CMNTextColor};
    text(now, format("%d", capacity - held), mid(0, 2), 36, {80, 36}, ink);
    text(now, "Collect", left(-75, 2), 36, {130, 36}, ink);
    picture(now, candy, right(35), {.fit = 50});
    text(now, "now", right(105, 2), 36, {90, 36}, ink);

    // The callback runs first, while this popup, which owns it, still exists. It must not be
    // empty: calling an empty std::function throws.
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 178}, {271, 84}, "Collect", 50),
           [this] {
             collect();
             close();
           },
           {0.3f});
    button(frame.cross, [this] { close(); });
  }

  const std::function<void()> collect;
};

}  // namespace

void askForRoom(Node* parent, std::function<void()> collect) {
  // The back key finds this popup whatever its tag, because it opens inside another popup.
  constexpr int tag = 1228;
  openPopup<RZLollipopNowStore>(parent, 100, tag, std::move(collect));
}
