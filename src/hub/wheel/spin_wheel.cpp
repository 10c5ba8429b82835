/*
 * Runs three prize wheels, with free spins from a button and bought ones found by update(). Both
 * ways meet in spin(), which draws and credits the prize, lets the wheel turn to it and then opens
 * a WheelReward. While the main layer is busy or reward is set, update() starts no bought spin.
 * received() ends the round: it clears reward and sets the daily wheel to what is on offer now.
 */
#include "hub/wheel/spin_wheel.h"

#include <algorithm>
#include <array>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/offers.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/keys.h"
#include "hub/rewards/promise.h"
#include "hub/shop/countdowns.h"
#include "hub/wheel/odds.h"
#include "hub/wheel/reward.h"
#include "hub/wheel/wheel.h"
#include "hub/wheel/winner.h"

namespace {

const Setting<int> LikeSpinCount{"LikeSpinCount"};  // free spins beside that of the day

// Sends one event under two names: "RC" goes out as EV_Spin_PA_RC and as Events:Spin:PA_RC.
void tell(const std::string& what) {
  demoClass::sendTruckDataStar("EV_Spin_PA_" + what, 0);
  demoClass::sendGameAnalytics("Events:Spin:PA_" + what, 0);
}

bool hasFreeSpin() { return key::IsSpinAvailable || LikeSpinCount > 0; }
void useFreeSpin() {
  // The spin of the day goes first, and the extra ones are touched only when it is already gone.
  // To be called only while hasFreeSpin() holds, or the count would fall below 0.
  if (!take(key::IsSpinAvailable)) LikeSpinCount -= 1;
}

struct Tab {
  const char *name, *rim, *header, *winner, *rules, *cross;
  Prizes prizes;
  Offer spin;  // one, for money
};
// The place in this table is the number of the tab, the page, the wheel and the thumb picture, and
// also the argument that opens the screen. The daily tab has its paid prizes here; showDaily()
// puts in the free ones.
const std::array<Tab, 3> all = {{
    {"Daily",
     "TLV_SpinBack.png",
     "TLV_SpinHeader.png",
     "TLV_SpinJackpotBack.png",
     "TLV_SpinRightBox.png",
     "JQ1_RE_CMNClose1.png",
     Prizes::Premium,
     {35, "$0.99", {}}},
    {"Diamond",
     "TLV_DiamondSpinWheel.png",
     "TLV_DiamondSpinHeader.png",
     "TLV_DiamondSpinJackPotBack.png",
     "TLV_DiamondSpinHowToPlayBack.png",
     "CMNSC9_ClosePurple.png",
     Prizes::Diamonds,
     {45, "$4.99", {}}},
    {"Booster",
     "TLV_BoosterSpinWheel.png",
     "TLV_BoosterSpinHeader.png",
     "TLV_BoosterSpinJackPotBack.png",
     "TLV_BoosterSpinHowToPlayBack.png",
     "CMNSC9_ClosePink.png",
     Prizes::Boosters,
     {46, "$2.99", {}}},
}};

// Three wheels behind three tabs. The daily one is free once a day and then holds richer prizes for money. A prize is
// drawn and credited in the frame in which its spin is used up; the wheel only shows it.
class RZSpinWheel : public Popup {
 public:
  // An argument outside the table, such as -1 or 3, opens the daily tab.
  explicit RZSpinWheel(const ScreenCall& call)
      : Popup({.name = "RZSpinWheel",
               .event = "EV_Spin_PA",
               .path = "Events:Spin:PA",
               .onBegan = true,
               .tellsHub = true,
               .tick = 0.1f,
               .backdrop = "TLV_SpinBG.png"}),
        first(call.argument >= 0 && call.argument < int(all.size()) ? size_t(call.argument) : 0) {}

  void close() override {
    key::SpinWheelOpenSecondTime = false;
    Popup::close();
  }
  void received() override {  // the prize has been taken
    tell("RC");
    reward = {};
    // Must be worked out before showDaily(), while the button still shows the state before the
    // spin. Visible with no spin left means that the last free one has just been used; after a
    // paid daily spin it was hidden already.
    const bool turnsPremium = freeSpin->visible && !hasFreeSpin();
    showDaily();
    if (turnsPremium) presentPremium();
  }
  // While a prize is on show the key is taken here without effect, so the screen can't be closed
  // under it.
  bool takesBackKey() override { return reward; }

 private:
  void build() override {
    counters = add<CommonCDPanel>(100);
    counters->createBoostPanel();

    rules = slice(mainLayer, all[0].rules, {948, 355}, {300, 330});
    text(rules, "How To Play!", top(0, -42), 40, {260, 42}, {.outline = {0, 0, 0}, .width = 1});
    text(rules, "Simply Press on SPIN button!!", mid(0, -20), 45, {250, 210}, {.colour = CMNTextColor});
    glow = picture(mainLayer, "TLV_SpinThumbBackGlow.png", Vec2{});
    cross = picture(mainLayer, all[0].cross, topRight(1095, 600));
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {375, 592}, {.scale = 0.7f});
    // Makes the buy buttons, thumbs and free spin button that are given their actions below, so it
    // has to come first.
    for (size_t i = 0; i < all.size(); ++i) addWheel(i);

    button(freeSpin, [this] { spinFree(); }, {0, 0});
    button(cross, [this] { close(); }, {0.1f});
    for (size_t i = 0; i < all.size(); ++i)
      button(buy[i],
             [i] {
               tell("PuchaseClick");
               demoClass::getInApp(all[i].spin.product);
             },
             {0, 0.5f});
    // The odds are those of the wheel as it is seen now, so the daily tab shows the free prizes as
    // long as a free spin is left.
    button(info, [this] { openOdds(this, chosen == 0 && freeSpin->visible ? Prizes::Free : all[chosen].prizes); },
           {0, 0});
    for (size_t i = 0; i < all.size(); ++i)
      button(thumbs[i],
             [=, this] {
               if (i != chosen) choose(i);
             },
             {0, 0});
    choose(first);
    showDaily();
  }

  void addWheel(size_t i) {
    const Tab& tab = all[i];
    Layer* page = pages[i] = mainLayer->add<Layer>();
    wheels[i] = page->add<Wheel>(0, -1, tab.rim);
    wheels[i]->position = {571, 316};
    wheels[i]->show(tab.prizes);

    // Both prize lists of the daily wheel have 10000 coins at 0, so header and winner box stay
    // right when showDaily() changes between them.
    const Gift jackpot = prizesOf(tab.prizes)[0];
    const std::string amount = convertToInrFormat(format("%d", jackpot.amount));
    const auto addJackpot = [&](Node* parent, At at, float fit) {
      MSSprite* icon = picture(parent, getBoosterIMGBig(jackpot.code, false), at, {.fit = fit});
      addGliter(icon, {{20, 40}, {45, 60}, {60, 35}, {40, 20}}, true, 2);
    };
    MSSprite* header = picture(page, tab.header, {568, 592}, {.z = 6});
    const Ink dark{.outline = {0, 0, 0}, .width = 2};
    text(header, "Jackpot", mid(-80, 4), 33, {104, 34}, dark)->rotation = -5;
    addJackpot(header, mid(0, 4), 52);
    text(header, amount, mid(80, 4), 32, {110, 34}, dark)->rotation = 7;

    MSSprite* luck = picture(page, "TLV_GoodLuckBack.png", {188, 497});
    text(luck, "Good Luck", mid(0, 2), 30, {180, 32})->setShadow({0, 0, 0, 150}, {0, -2});

    SC9Sprite* winner = slice(page, tab.winner, {188, 340}, {300, 250});
    text(winner, "Previous Winner", top(0, -32), 45, {260, 46}, {.outline = {0, 0, 0}, .width = 1});
    addJackpot(winner, {75, 130}, i == 2 ? 55 : 45);
    text(winner, amount, {185, 132}, 45, {150, 46}, {.colour = {255, 240, 65}, .outline = {219, 95, 59}, .width = 2})
        ->setShadow({0, 0, 0, 150}, {0, -2});
    addWinner(winner);

    buy[i] = slice(page, "JQ1_RE_CMNBtn4.png", {568, 41}, {210, 80}, {.z = 6});
    text(buy[i], "Spin", mid(0, 22), 32, {170, 32}, {.colour = {164, 64, 15}});
    followPrice(text(buy[i], "", mid(0, -8), 35, {170, 38}, {.outline = {161, 64, 15}, .width = 3}),
                productFlag(tab.spin.product), tab.spin.price);
    if (i == 0) addDaily(page);

    thumbs[i] = picture(mainLayer, format("TLV_SpinThumb%d.png", int(i)), {800 + 133 * float(i), 62});
    text(thumbs[i], tab.name, bottom(0, 16), 25, {110, 26}, {.colour = CMNTextColor});
  }

  void addDaily(Node* page) {
    freeSpin = textButton(page, "JQ1_RE_CMNBtn1.png", {568, 40}, {270, 75}, "Free Spin", 41);
    freeSpin->setZ(6);
    time = timerBox(page, {188, 130}, {190, 45});
    text(time->parent(), "Free Spin Available In", top(0, 22), 24, {260, 26}, {.outline = {0, 0, 0}, .width = 1});
    time->setText(timeToMidnight());
    // The text is renewed each second even while the box is hidden, so it is up to date when
    // showDaily() brings it up.
    every(1, "time", [this](float) { time->setText(timeToMidnight()); });
  }

  // All the pages stay built and only one is visible, so a change of tab loses nothing on the
  // others.
  void choose(size_t tab) {
    chosen = tab;
    for (size_t i = 0; i < all.size(); ++i) pages[i]->visible = i == tab;
    glow->position = thumbs[tab]->position;
    rules->setPicture(all[tab].rules);
    cross->setPicture(all[tab].cross);
  }

  // Button, countdown and prizes change together here, so the wheel can't show the prizes of one
  // kind beside the button of the other.
  void showDaily() {
    const bool free = hasFreeSpin();
    freeSpin->visible = free;
    buy[0]->visible = time->parent()->visible = !free;
    wheels[0]->show(free ? Prizes::Free : Prizes::Premium);
  }

  void presentPremium() {
    buy[0]->scale = 0;
    buy[0]->run(sequence(wait(0.5f), scaleTo(0.1f, {0.85f, 1.15f}), scaleTo(0.1f, {1.15f, 0.85f}), scaleTo(0.1f, 1)));
    sparks(pages[0], "MSPlayBlastStar.plist", buy[0]->position, 12)->restart();
    sparks(pages[0], "MSPlayBlast.plist", buy[0]->position, 11)->restart();
  }

  // ---- spinning

  void spinFree() {
    // Comes before useFreeSpin(), so who has set the clock by hand gets the notice and keeps his
    // spin.
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    useFreeSpin();
    tell("FreeSpinUse");
    spin(0, Prizes::Free);
  }

  void update(float) override {
    // A purchase that arrives during a spin or while its prize is on show is not looked at yet; a
    // later tick finds it.
    if (reward || !mainLayer->idle()) return;
    for (size_t i = 0; i < all.size(); ++i) {
      if (!bought(all[i].spin)) continue;
      tell("Purchased");
      choose(i);
      // The daily wheel may still hold its free prizes at this moment, so the paid ones are put in
      // before it turns.
      wheels[i]->show(all[i].prizes);
      playSound("wheel spin.mp3");
      // One purchase a tick: the return leaves those of the other wheels for later.
      return spin(i, all[i].prizes);
    }
  }

  void spin(size_t wheel, Prizes prizes) {
    // The lower bound is 1 on the free wheel, which keeps the jackpot out, and 0 on the others.
    // The upper one is 9, the last index of the prizes.
    const int segment = chance::between(firstSegment(prizes), segments - 1);
    const Gift prize = prizesOf(prizes)[size_t(segment)];
    // The stock is shown before the gift is credited, so the counters don't give the prize away.
    // Coins and diamonds are held back by their amount: for 100 coins holdBack() gets 100 and 0. A
    // booster's label is renewed by WheelReward after its flight.
    counters->showStock();
    giveButMinutes({prize});
    const Good good = goodOf(prize.code);
    counters->holdBack(good == Good::Coins ? prize.amount : 0, good == Good::Diamonds ? prize.amount : 0);
    playSound("WHEEL SPIN_COMMON.mp3");
    // Keeps the layer busy while the wheel turns, which is what update() checks.
    mainLayer->run(wait(10));
    // The callback runs long after this method has returned, so it holds its own copy of prize.
    wheels[wheel]->spin(segment, [=, this] { reward = openPopup<WheelReward>(this, 50, 0, prize, *counters); });
  }

  const size_t first;
  size_t chosen = 0;
  std::array<Layer*, 3> pages{};
  std::array<Wheel*, 3> wheels{};
  std::array<SC9Sprite*, 3> buy{};
  std::array<MSSprite*, 3> thumbs{};
  SC9Sprite *rules = nullptr, *freeSpin = nullptr;
  MSSprite *glow = nullptr, *cross = nullptr;
  Label* time = nullptr;
  CommonCDPanel* counters = nullptr;
  Watch<Popup> reward;  // on show
};

const ListPopup<RZSpinWheel> listed{screens::SpinWheel};
// Only the spin of the day makes the event wait for the player; the extra ones in LikeSpinCount
// don't.
const ListEvent door{{.event = event::SpinWheel,
                      .waiting = [] { return key::IsSpinAvailable.get(); },
                      .popup = [] { return int(screens::SpinWheel); }}};

}  // namespace

// True when one of the three paid spins has been bought and not yet turned. update() turns it once
// the screen is open.
bool isSpinOwed() {
  return std::ranges::any_of(all, [](const Tab& tab) { return demoClass::checkInApp(productFlag(tab.spin.product)); });
}
