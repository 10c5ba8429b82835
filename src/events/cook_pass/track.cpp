/*
 * Draws the scrolling row of stages for one pass at a time and pays out what the player claims
 * there. Building lays down the road, the boxes, their buttons and the grand prize once; showing a
 * pass then replaces the contents and sets which buttons are visible. A claim hides its button,
 * lets a chest open, marks the reward as claimed, gives the goods and refreshes the box. The
 * number of reached stages is fixed at construction, while the claims are read afresh at each
 * refresh.
 */
#include "events/cook_pass/track.h"

#include <functional>
#include <utility>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/popups.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/cook_pass/payouts.h"
#include "events/kit/run.h"
#include "hub/services.h"

using namespace cookPass;

namespace {

constexpr float apart = 230, stages = lastStage + 1;
// Stage 0 stands at 150 and stage 30 at 7050. The grand prize is placed from column 31, at 7280.
constexpr float columnOf(int stage) { return 150 + apart * float(stage); }

bool holdsPass(Track track, int stage) { return track == Special && stage == 0; }

}  // namespace

RewardTrack::RewardTrack(Popup& screen, Size view)
    : ScrollView(view, false), screen(screen), reached(CP_getEventReachLevel()), middle(view.height / 2) {}

// Has to run before show(), which uses the glow, the boxes and the board made here.
void RewardTrack::build() {
  ScrollView::build();
  swallow = false;  // the screen's buttons lie over it
  addRoad();
  for (int stage = 0; stage <= lastStage; ++stage) {
    addBox(Free, stage);
    addBox(Special, stage);
    const bool isReached = stage < reached;
    MSSprite* badge = picture(inner(), isReached ? "CPE_PASDiamond1.png" : "CPE_PASDiamond2.png",
                              {columnOf(stage), middle - 58}, {.z = 3});
    text(badge, format("%d", stage), mid(0, 2), 38, {38, 38},
         {.outline = isReached ? Color4B{176, 80, 8} : Color4B{61, 102, 186}, .width = 2});
  }
  addGrandPrize();

  // 7280 is columnOf(stages), so it has to change along with the spacing or the last stage.
  const float width = 7280 + board->width();
  setInnerSize({width, height()});
  // The jump is a percentage of the width. With 10 stages reached the target is 2450 - 230 = 2220;
  // the shift goes from one column back to one column ahead as the player advances, and both ends
  // of the season jump straight to 0 or 100.
  const float before = reached <= 13 ? -apart : reached <= 23 ? 0 : apart;
  jumpTo(reached < 3 ? 0 : reached >= lastStage ? 100 : 100 * (columnOf(reached) + before) / width);
}

// The road through the stages, filled as far as the player has come.
void RewardTrack::addRoad() {
  const bool isWhole = reached > lastStage;
  // At least one stage is reached, and those after stage 0 cost 2 stars or more, so the divisor
  // isn't zero. With 9 stars this is 2 / 5 at 3 reached stages, and the filled road is 230 * 3.4 =
  // 782 wide.
  const float whole = 7165, next = float(CP_getProgressStarDECLevelWise()) / float(CP_getLevelWiseStar(reached));
  const Vec2 start{10, middle - 58};
  const Look fromLeft{.anchor = {0, 0.5f}};
  glow = picture(inner(), "CPE_PASGlow_New.png", {columnOf(reached), middle}, {.hidden = isWhole});
  glow->run(forever(sequence(fadeTo(0.5f, 200), fadeTo(0.5f, 255))));
  slice(inner(), "CPE_PAStarProgressBack2.png", start, {whole, 51}, fromLeft);
  slice(inner(), "CPE_PAStarProgress2.png", start, {isWhole ? whole : apart * (float(reached) + next), 51}, fromLeft);
  picture(inner(), "CPE_PALockLine.png", {columnOf(reached) + apart / 2, middle}, {.z = 1, .hidden = isWhole});
}

// Redraws what depends on the pass. The buttons stay as they were made, for their answers read
// pass at the moment of the tap.
void RewardTrack::show(Pass shown) {
  pass = shown;
  // Indexed by pass, so the order has to be that of the Pass values: cook, gem, season.
  const Color3B glows[] = {{34, 236, 234}, {251, 186, 252}, seasonLook().glow};
  glow->color = glows[pass];
  for (auto& track : boxes)
    for (Box& box : track) fill(box);
  showGrandPrize();
}

// ---- boxes

void RewardTrack::addBox(Track track, int stage) {
  const bool special = track == Special;
  const float x = columnOf(stage);
  // The answers below keep a reference to this element, so the array must not move while the
  // buttons exist.
  Box& box = boxes[track][stage];
  box.track = track;
  box.stage = stage;
  const char* image = holdsPass(track, stage) ? "CPE_PAFirstTabNew.png"
                      : special               ? "CPE_PASSpecialBox.png"
                                              : "CPE_PASFreeBox.png";
  box.back = pushButton(inner(), image, {x, middle + (special ? 99 : -190)}, {}, {}, {.z = 1});
  box.done = picture(box.back, "CPE_PASRightMark.png", bottom(0, special ? 40 : 29), {.z = 2});
  screen.button(box.back, [this, &box] {
    // Asks for stars just where more of them would help: on the cook pass, at a stage not yet
    // reached, while the event runs.
    if (pass == Cook && box.stage >= reached && isRunning(event::CookPass))
      askForStars(inner(), box.back->position - Vec2{0, box.track == Free ? 20.0f : 0});
  });

  // The free box of stage 0 is the one whose claim button carries the hint's control; the others
  // pass -1.
  box.claim = addClaim(
      inner(), {x, middle + (special ? 12 : -280)}, [this, &box] { claim(box); },
      !special && stage == 0 ? control::CookPassClaim : -1);
  box.info = pushButton(inner(), "AllEventListScroll_Exclamation.png", {x - 48, middle + (special ? 184 : -140)}, {},
                        {}, {.scale = 0.8f, .z = 10});
  screen.button(box.info, [this, &box] {
    // The bubble belongs to the track's parent and not to the scrolled content, so the place of
    // the box is converted at the tap, when the scroll position is known.
    goodsBubble(parent(), parent()->toLocal(box.back->worldPosition()), reward(pass, box.track, box.stage));
  });
}

Button* RewardTrack::addClaim(Node* parent, At at, std::function<void()> answer, int hint) {
  Button* claim = pushButton(parent, "CPE_PASClaimBTM.png", at, {}, {}, {.z = 10});
  text(claim, "Claim", mid(), 43, {120, 42}, {.buttonStyle = -1});
  screen.button(claim, std::move(answer), {}, hint);
  return claim;
}

void RewardTrack::fill(Box& box) {
  // The chest is a child of content and goes with it, so its pointer is cleared as well. A null
  // chest later tells claim() and refresh() that there is no lid to open.
  if (box.content) box.content->remove();
  box.chest = nullptr;
  const bool special = box.track == Special;
  box.content = box.back->add();
  box.content->position = mid(0, special ? 32 : 20).on(*box.back);
  const Gifts& gifts = reward(pass, box.track, box.stage);
  if (holdsPass(box.track, box.stage)) {
    addPassArt(box);
  } else if (gifts.size() > 1) {
    box.chest = figure(box.content, "CoinHuntEventChest", {-10, special ? -54 : -62}, {.scale = {-0.3f, 0.3f}});
    box.chest->setSkin(special ? "Box3" : "Box1");
  } else {
    // Here the box holds a single gift. The list must not be empty, or front() has nothing to
    // return.
    const auto [code, amount] = gifts.front();
    picture(box.content, getBoosterIMGBig(code, true), mid(), {.fit = 88});
    // Goods that last show no amount, except code 25, which does.
    if (!lasts(code) || code == 25)
      text(box.content, amountText(code, amount, "%d Min"), {0, special ? -66 : -60}, 48, {105, 48},
           {.outline = special ? Color4B{160, 24, 0} : Color4B{0, 93, 187}, .width = 3});
  }
  refresh(box);
}

// The first special reward is the pass itself.
void RewardTrack::addPassArt(const Box& box) {
  const SeasonLook& look = seasonLook();
  // Back to the origin of the box, since the places below are measured from there and not from the
  // middle that fill() chose.
  box.content->position = {};
  if (pass == Cook) picture(box.content, "CPE_PAFirstTabChild0.png", box.back->size().centre());
  if (pass == Gem) picture(box.content, "CPE_PAFirstTabChild1.png", {189, 156});
  if (pass == Season)
    picture(box.content, format("CPE_PAFirstTabChild2_%d.png", getRunningSeason()), look.passAt,
            {.rotation = look.passTurn});
}

// Brings the box in line with the stored claims. The pass box gets neither button nor mark, a
// reached and unclaimed one gets the button, and the info button belongs to chests that are still
// closed.
void RewardTrack::refresh(const Box& box) {
  const bool isPass = holdsPass(box.track, box.stage), isClaimed = claimed(pass, box.track, box.stage);
  box.claim->visible = !isPass && !isClaimed && box.stage < reached;
  box.done->visible = !isPass && isClaimed;
  box.info->visible = box.chest && !isClaimed;
  if (box.chest) box.chest->setAnimation(0, isClaimed ? "OpneIdle" : "Idle2", true);
}

// ---- claiming

void RewardTrack::claim(Box& box) {
  constexpr float lidOpens = 0.35f;  // no other button reacts until then
  // Hidden at once, so that a second tap while the lid opens can't pay twice.
  box.claim->visible = false;
  if (hints.isHintAvailable) hub::nextHintStep();
  if (!box.chest) return pay(box);
  box.chest->setAnimation(0, "BoxOpen2", false);
  // pay() reads pass after the wait, so the shown pass has to stay the same until then.
  run(sequence(wait(lidOpens), call([this, &box] { pay(box); })));
}

void RewardTrack::pay(Box& box) {
  // Has to be set before refresh(), which reads it to show the mark and the open chest.
  claimed(pass, box.track, box.stage) = true;
  giveCards(box.track, box.stage);
  for (const auto& [code, amount] : reward(pass, box.track, box.stage)) give(code, amount, box.content, &screen);
  refresh(box);
}

void RewardTrack::askForStars(Node* parent, At tip) {
  constexpr int tag = 9686;  // one at a time
  // The tag is looked up under this parent alone, so a bubble over the stages doesn't replace one
  // on the board.
  parent->removeChild(tag);
  SC9Sprite* bubble = slice(parent, "JQ1_RE_CMNRewardBack1.png", tip, {218, 70},
                            {.anchor = {0.5f, 0}, .scale = 0, .z = 30, .tag = tag});
  slice(bubble, "JQ1_RE_CMNRewardArrow2.png", bottom(0, 5), {}, {.rotation = 180});
  text(bubble, "Collect more STAR to unlock this stage and get this reward!", mid(0, 3), 30, {208, 61},
       {.colour = CMNTextColor, .spacing = -5});
  bubble->run(sequence(scaleTo(0.1f, 1.5f), wait(1.5f), scaleTo(0.1f, 0), removeSelf()));
}

// ---- the grand prize

void RewardTrack::addGrandPrize() {
  board = pushButton(inner(), "CPE_PASGrandPriceBack.png", {columnOf(stages) + 85, middle - 5}, {}, {}, {.z = 1});
  text(board, "Grand Prize", top(0, -21), 37, {184, 36},
       {.colour = {253, 243, 213}, .outline = {141, 39, 1}, .width = 3});
  figure(board, "ChestBox", mid(0, -30), {.scale = reached > lastStage ? 0.6f : 0.7f});
  screen.button(board, [this] {
    if (reached <= lastStage) askForStars(board, mid().on(*board));
  });
  claimPrize = addClaim(board, bottom(0, -5), [this] { claimGrandPrize(); });
  claimPrize->scale = 1.2f;
}

void RewardTrack::showGrandPrize() {
  // There is nothing to remove the first time; later this clears the text of the pass shown
  // before.
  if (aboutPrize) aboutPrize->remove();
  aboutPrize = board->add();
  aboutPrize->position = board->size().centre();
  const int amount = grandPrize(pass).amount;
  // The prize can be claimed once the event no longer runs. It belongs to no track, so its claim
  // is stored under Free at the place beyond.
  claimPrize->visible = amount > 0 && !isRunning(event::CookPass) && !claimed(pass, Free, beyond);
  describePrize(amount);
  if (amount == 0) return;
  // aboutPrize stands in the middle of the board, so half the size further on is the upper right
  // corner.
  const Vec2 corner = board->size().centre();
  picture(aboutPrize, pass == Gem ? "N1_UITopPanelDiamond.png" : "CPE_PSCoinIcon.png", corner + Vec2{-115, -67},
          {.fit = 32});
  text(aboutPrize, format("%d", amount), corner + Vec2{-90, -64}, 26, {90, 26},
       {.colour = {95, 40, 35}, .anchor = {0, 0.5f}, .align = Align::Left});
}

void RewardTrack::claimGrandPrize() {
  // While the date doesn't count nothing is marked, and the button stays for another try.
  if (!dateCounts()) return void(openAlert(&screen, Alert::Time));
  claimPrize->visible = false;
  claimed(pass, Free, beyond) = true;
  openGrandPrize(&screen, grandPrize(pass));
}

// An amount above zero leads to the rate and the time of the claim; zero leads to the words on how
// to get access. Needs the aboutPrize node that showGrandPrize() has just made.
void RewardTrack::describePrize(int amount) {
  constexpr const char* names[] = {"Cook pass", "Gem pass", "Season pass"};
  constexpr const char* ends[] = {"when the cook pass event ends.", "when the gem pass event ends.",
                                  "when the season pass event ends."};
  auto* words = aboutPrize->add<RichText>(0, -1, Size{amount > 0 ? 275.0f : 250.0f, 120});
  words->position = {8, -100};
  words->align = Align::Centre;
  const auto say = [&](const std::string& what, bool loud) {
    // A space goes before each piece except the first, since the pieces are translated separately
    // and joined here.
    words->push({(words->runs().empty() ? "" : " ") + what, HouseFont, 25, loud ? Color4B{255, 204, 65} : Color4B{}});
  };
  if (amount > 0) {
    say(MultiLanguage("You will get"), false);
    // The rate is written out here, apart from the amount, so a change of the prize has to reach
    // both.
    say(format("%d %s", pass == Gem ? 5 : 250, MultiLanguage(pass == Gem ? "gems" : "coins").c_str()), true);
    say(MultiLanguage("for each level!"), false);
    say(MultiLanguage("Claim this reward"), true);
    say(MultiLanguage(ends[pass]), false);
  } else {
    say(MultiLanguage(names[pass]), true);
    say(MultiLanguage("give you access to the"), false);
    say(MultiLanguage("Grand Prize"), true);
    say(format("%s %d!", MultiLanguage("after stage").c_str(), lastStage), false);
  }
}
