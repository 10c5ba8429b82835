/*
 * Shows the balances of coins and diamonds, and on demand a side panel of boosters and a panel of
 * lives, and animates them as goods arrive. Timers on the labels poll the wallet, less the amount
 * held back for icons still flying; each arrival releases some of it and makes the counter pulse.
 * build() makes the coins, diamonds and character. The booster and heart panels exist only after
 * their create methods, and until then calls that move or update them do nothing.
 */
#include "core/ui/counter_panel.h"

#include <algorithm>

#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/ui/effects.h"
#include "core/ui/fly.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/particles.h"

using namespace booster;

namespace {

// From top to bottom in the side panel. boosters is filled in the same order, so an index here is
// also an index there.
constexpr std::array rows = {MagicServe, ExtraChance, InstaCook,     DoubleCoin, Candy,
                             InstaServe, ExtraTime,   ExtraCustomer, NoBurn,     AutoServe};
constexpr float rowIcon = 51;

// Panels slide in and out; coming back in overtakes a leave.
enum { entering = 6666, leaving = 7777 };

// Stops a leave that is waiting or under way, but lets a running entry finish instead of starting
// it afresh.
void slideIn(Node* node, Vec2 to) {
  node->stopAction(leaving);
  if (!node->hasAction(entering)) node->run(moveTo(0.33f, to), entering);
}
// False when a leave is already running, so the caller doesn't schedule its follow-up twice. The
// wait of 0.4 s outlasts an entry of 0.33 s, so the two moves don't pull at the node together.
bool slideOut(Node* node, Vec2 to) {
  if (node->hasAction(leaving)) return false;
  node->run(sequence(wait(0.4f), moveTo(0.33f, to)), leaving);
  return true;
}

Vec2 characterPlace(float x) { return bottomRight(x, -70); }
Vec2 sidePanelOut() { return {-90 - WidthAdjust, 280}; }

std::string two(int number) { return format("%.2d", number); }

// The label's tag remembers the number on show, so the text is set only when the balance changes.
// CoinDoubleAction counts on from that tag.
void showBalance(Label* label, int balance) {
  if (label->tag == balance) return;
  label->tag = balance;
  label->setText(format("%d", balance));
}

}  // namespace

// ---- coins, diamonds, lives

struct CommonCDPanel::Style {
  const char *icon, *stars, *glow;
};

// Icon, stars and glows are children of the back at the same place, so they move and scale with
// it. The label is left to the caller, who sets its size and font.
CommonCDPanel::Counter CommonCDPanel::counter(Vec2 at, const Style& style) {
  Counter c;
  c.back = picture(this, "N1_UITopPanelBG2.png", at, {.z = 50});
  const At place = left(15);
  c.icon = picture(c.back, style.icon, place, {.z = 1});
  const auto stars = [&](int number) {
    return sparks(c.back, format("RD_%sAddStar%d.plist", style.stars, number), place, 5);
  };
  const auto glow = [&](int number) {
    return picture(c.back, format("RD_CMN%sGlow%d.png", style.glow, number), place,
                   {.z = 4, .opacity = 0, .hidden = true});
  };
  c.sparkle1 = stars(1);
  c.sparkle2 = stars(2);
  c.glow1 = glow(1);
  c.glow2 = glow(2);
  return c;
}

void CommonCDPanel::follow(Counter& c, int (*balance)()) {
  Label* label = c.label;
  showBalance(label, balance());
  // Captures held by reference, so later changes to it reach the timer. The Counter must therefore
  // be a member that outlives the label's timer, not a local copy. With a balance of 500 and 50
  // held, 450 is shown.
  label->every(0.5f, "balance", [label, balance, &held = c.held](float) { showBalance(label, balance() - held); });
}

void CommonCDPanel::build() {
  name = "CommonCDPanel";
  coins = counter(topLeft(75, 616), {"N1_UITopPanelCoin.png", "Coin", "Coin"});
  diamonds = counter(topLeft(75, 577), {"N1_UITopPanelDiamond.png", "Diam", "Diamond"});
  AdjustScale1(coins.icon, 40);
  AdjustScale1(diamonds.icon, 40);
  addGliter(coins.icon, {{18, 16}, {28, 29}}, true, 1.5f);
  addGliter(diamonds.icon, {{25, 13}, {24, 30}}, true, 1.5f);
  for (Counter* c : {&coins, &diamonds})
    c->label = text(c->back, "", mid(10, 1), 30, {95, 30}, {.colour = CMNTextColor, .z = 5});
  follow(coins, getCoin);
  follow(diamonds, getDiamond);

  // Begins at x 1425 and stays there until CharacterEnter moves it to 1025.
  character = figure(this, "Frostel2 PopUp Character", characterPlace(1425), {.scale = {-1, 1}});
  hideRoundBody(character);
  character->setAnimation(0, "Idle", false);
  character->addAnimation(0, "Idle_EB", true);
}

void CommonCDPanel::SetGlobalZorder() {
  // The list holds copies of the counters, but their pointers lead to the same nodes.
  for (const Counter& c : {coins, diamonds}) c.back->globalZ = c.icon->globalZ = c.label->globalZ = 1;
}
void CommonCDPanel::SetLabelZorder() {
  for (const Counter& c : {coins, diamonds}) c.back->globalZ = c.icon->globalZ = c.label->globalZ = 0;
}
void CommonCDPanel::setCoinPos(Vec2 at) { coins.back->position = at; }
void CommonCDPanel::setDiamondPos(Vec2 at) { diamonds.back->position = at; }
void CommonCDPanel::ShowCoin() { coins.back->visible = true; }
void CommonCDPanel::HideCoin() { coins.back->visible = false; }
void CommonCDPanel::ShowDiamond() { diamonds.back->visible = true; }
void CommonCDPanel::HideDiamond() { diamonds.back->visible = false; }

Vec2 CommonCDPanel::getCoinEndPosi() const { return coins.icon->worldPosition(); }
Vec2 CommonCDPanel::getDiamondEndPosi() const { return diamonds.icon->worldPosition(); }
Vec2 CommonCDPanel::getHeartEndPosi() const { return hearts.icon ? hearts.icon->worldPosition() : Vec2{}; }

// Sparks restart with every arrival, but the back bounces only when nothing else runs on it. Icons
// landing in quick succession don't stack bounces, and a heart panel that is still sliding isn't
// scaled.
void CommonCDPanel::twinkle(const Counter& c, Scale usual, Scale small) {
  c.sparkle1->restart();
  c.sparkle2->restart();
  if (c.back->idle()) c.back->run(sequence(scaleTo(0.1f, small), scaleTo(0.1f, usual)));
}

void CommonCDPanel::pulse(const Counter& c, Scale usual, Scale small) {
  twinkle(c, usual, small);
  for (MSSprite* glow : {c.glow1, c.glow2}) {
    // A glow still running from the last arrival is left to finish.
    if (!glow->idle()) continue;
    glow->visible = true;
    glow->opacity = 0;
    glow->run(sequence(fadeTo(0.2f, 255), fadeTo(0.2f, 0), hide()));
    if (glow != c.glow2) continue;
    glow->scale = 0.7f;
    // Runs beside the fade and takes as long: 0.2 s in and 0.2 s out make 0.4 s.
    glow->run(scaleTo(0.4f, 1.2f));
  }
}

void CommonCDPanel::CoinAddAction(int held) {
  // With 50 held, an icon carrying 20 leaves 30. The default is so large that it releases
  // everything, and the floor of 0 keeps the label from exceeding the balance. The label catches
  // up at its next half-second poll.
  coins.held = std::max(coins.held - held, 0);
  pulse(coins);
}
void CommonCDPanel::DiamondAddAction(int held) {
  diamonds.held = std::max(diamonds.held - held, 0);
  pulse(diamonds);
}
// Expects the goods to be in the wallet already: a balance of 600 with 100 held shows 500. The
// amounts replace those held before; they don't add to them.
void CommonCDPanel::holdBack(int coinCount, int diamondCount) {
  coins.held = coinCount;
  diamonds.held = diamondCount;
  showBalance(coins.label, getCoin() - coinCount);  // now: the full sum must not be seen before they fly
  showBalance(diamonds.label, getDiamond() - diamondCount);
}
void CommonCDPanel::HeartAddAction() {
  // Bounces around the scale set for this panel, so it doesn't return to 1.
  if (hearts.back) pulse(hearts, heartPanelScale, heartPanelScale - 0.2f);
}

void CommonCDPanel::BoostAddAction(int which) { twinkle(which ? diamonds : coins); }

void CommonCDPanel::CoinDoubleAction(int amount) {
  INCCoin(amount, true);
  Label* label = coins.label;
  // The poll would show the new total at once and spoil the counting; follow() starts it again at
  // the end.
  label->unschedule("balance");
  // Each step adds 2. An amount of 100 takes 51 steps and overshoots by 2; 1000 is cut to 400,
  // takes 201 steps or about 2 s, and the rest appears in one jump. Either way follow() then shows
  // the real balance.
  const int steps = std::clamp(amount, 0, 400) / 2 + 1;
  coins.back->run(sequence(
      repeat(unsigned(steps), sequence(call([=] { label->setText(format("%d", label->tag += 2)); }), wait(0.01f))),
      call([this] { follow(coins, getCoin); })));
}

// ---- boosters

void CommonCDPanel::createBoostPanel() {
  sidePanel = slice(this, "RD_BS_SidePanel.png", sidePanelOut(), {}, {.anchor = {0.8f, 0.5f}, .z = 50});
  for (size_t i = 0; i < rows.size(); ++i) {
    BoosterRow& r = boosters.emplace_back();
    // Ten rows have nine gaps of 468 / 9 = 52, so the centres run from 520 down to 52.
    const Vec2 at{sidePanel->width() - 55, 520 - 468 * float(i) / float(rows.size() - 1)};
    r.icon = picture(sidePanel, getBoosterIMGBig(rows[i], true), at, {.fit = rowIcon});
    r.tag = slice(sidePanel, "RD_BRPASecTag.png", at + Vec2{-3, -20}, {}, {.scale = 0.8f, .hidden = true});
    r.time = text(r.tag, "00:00", mid(), int(r.tag->height()) + 3, r.tag->size(), {.colour = {152, 13, 7}});
    r.count = text(sidePanel, "", at + Vec2{15, -15}, 30, {40, 30},
                   {.outline = CMNTextColor, .width = 2, .anchor = {0, 0.5f}, .align = Align::Left});
    r.sparkle = sparks(sidePanel, "CMN_BSPanelAddParticle.plist", at);
  }
  // Must come while the panel is still at its outer place, where showStock agrees to write.
  showStock();
  InfiniteBoostTimerCheck();
  every(0.25f, "infinite", [this](float) { InfiniteBoostTimerCheck(); });
}

// Takes a position or an id, as boosterId accepts both. Null before createBoostPanel, and for a
// booster that has no row.
const CommonCDPanel::BoosterRow* CommonCDPanel::row(int indexOrId) const {
  const auto found = std::ranges::find(rows, boosterId(indexOrId));
  return sidePanel && found != rows.end() ? &boosters[size_t(found - rows.begin())] : nullptr;
}

Vec2 CommonCDPanel::getBoosterPOS(int indexOrId) const {
  const BoosterRow* r = row(indexOrId);
  return r ? r->icon->worldPosition() : Vec2{};
}

void CommonCDPanel::showStock() {
  // An entry that has just begun may not have moved the panel yet, so the position alone doesn't
  // prove that it is away.
  const bool away = sidePanel && sidePanel->position == sidePanelOut() && !sidePanel->hasAction(entering);
  if (!away) return;  // icons may be on their way
  for (size_t i = 0; i < rows.size(); ++i) boosters[i].count->setText(two(Common::getBoosterCount(rows[i])));
}

void CommonCDPanel::UpdateLabel(int indexOrId) {
  const BoosterRow* r = row(indexOrId);
  if (!r) return;
  r->count->setText(two(Common::getBoosterCount(boosterId(indexOrId))));
  r->sparkle->restart();
  if (!r->icon->idle()) return;
  // Computed from the fit of 51 rather than read from the icon, so repeated bounces can't drift.
  const float usual = getAdjustScale1(r->icon, rowIcon);
  r->icon->run(sequence(scaleTo(0.08f, usual + 0.1f), scaleTo(0.08f, usual)));
}

// Swaps the count for the remaining time while a booster is infinite, and back when it ends.
// Boosters without a row are skipped, so it can be called before the panel exists.
void CommonCDPanel::InfiniteBoostTimerCheck() {
  for (const int id : actingInLevel) {
    const int left = infiniteBoosterLeft(id);
    const BoosterRow* r = row(id);
    if (!r) continue;
    r->tag->visible = left > 0;
    r->count->visible = left <= 0;  // the two have one place
    if (left > 0) r->time->setText(timeText(left, TimeForm::Short));
  }
}

float CommonCDPanel::SidePanelEnter() {
  if (!sidePanel) return 0;
  slideIn(sidePanel, {40 - WidthAdjust + NotchPixel, 280});
  CharacterEnter();
  return 0.1f;
}

float CommonCDPanel::SidePanelOut() {
  if (!sidePanel) return 0;
  slideOut(sidePanel, sidePanelOut());
  CharacterOut();
  return 0.1f;
}

float CommonCDPanel::CharacterEnter() {
  if (!characterShown) return 0;
  // A second call during the entry would queue another clap.
  if (character->hasAction(entering)) return 0.1f;
  slideIn(character, characterPlace(1025));
  // The wait equals the length of the slide, so the clap begins on arrival; then one Idle, then
  // Idle_EB in a loop.
  character->run(sequence(wait(0.33f), call([this] {
                            character->setAnimation(0, "Clap", false);
                            character->addAnimation(0, "Idle", false);
                            character->addAnimation(0, "Idle_EB", true);
                          })));
  return 0.1f;
}

float CommonCDPanel::CharacterOut() {
  if (!characterShown) return 0;
  slideOut(character, characterPlace(1425));
  return 0.1f;
}

// ---- lives

void CommonCDPanel::createHeartPanel() {
  // Made 200 above the place that HeartPanelEntry slides it to.
  hearts = counter(topLeft(335, 816), {"N1_UITopPanelHeart.png", "Heart", "Heart"});
  hearts.back->scale = heartPanelScale;
  heartCount = text(hearts.icon, format("%d", getHearts()), mid(0, 1), 24,
                    {hearts.icon->width() - 8, hearts.icon->height() - 7}, {.outline = {74, 1, 2}, .width = 2});
  hearts.label = text(hearts.back, "0", mid(18, 1), 32, {95, 32}, {.colour = CMNTextColor, .z = 5});
}

// Has an effect only after createHeartPanel. The scale is kept because HeartAddAction bounces
// around it.
void CommonCDPanel::setHeartPanelScale(float scale) {
  if (hearts.back) hearts.back->scale = heartPanelScale = scale;
}

void CommonCDPanel::HeartPanelEntry() {
  if (!hearts.back) return;
  slideIn(hearts.back, topLeft(335, 616));
  // Cancels the stop left by a recent exit, which would otherwise end the updates of a panel that
  // is back in view.
  unschedule("left");
  every(0, "lives", [this](float) { HeartTextChange(); });
}

void CommonCDPanel::HeartPanelExit() {
  if (!hearts.back || !slideOut(hearts.back, topLeft(335, 816))) return;
  // 0.73 s is the wait of 0.4 and the slide of 0.33, so the texts stay current until the panel is
  // out.
  once(0.73f, "left", [this] { unschedule("lives"); });
}

void CommonCDPanel::HeartTextChange() { showLives(hearts.icon, heartCount, hearts.label); }
