/*
 * Puts the duel on screen around a level: an intro in which both cards fly past each other, and a
 * side panel with two bars beside a won level. Both read the scores once, when they are built, and
 * don't follow later changes. The intro is timed as a whole, and its last step starts the level
 * and removes the layer. The panel draws the same bar twice with the scores swapped, so each side
 * is measured against the other.
 */
#include <algorithm>

#include "bridge/host.h"
#include "core/account.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/duel/look.h"
#include "play/boosters.h"

// While a duel runs, each level begins and ends with a look at the rival.

namespace {

class DuelIntro : public Layer {
 public:
  void build() override {
    listen(true);
    demoClass::sendTruckDataScreenView("MultiPlayerTargertPopup", "MultiPlayerTargertPopup");
    demoClass::sendTruckDataStar("EV_MultiPlayer_Target_Open", 0);
    demoClass::sendGameAnalytics("Events:MultiPlayer:Target_Open", 0);
    slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f);

    const duel::Score score = duel::score();
    pass(addCard(faceOf(account.UserID), score.ours, true), {1582, 170}, -1);
    pass(addCard(duel::rival(), score.theirs, false), {-450, 470}, 1);
    clash();
    // 3.7 seconds is the full flight of the cards: 0.1 + 0.75 + 2.1 + 0.75. A change in pass() has
    // to be made here too, or the level starts too early or too late.
    run(sequence(wait(3.7f), call([this] {
                   // The parent is asked before remove(), which takes the layer off it. Under
                   // another kind of parent the intro just goes away without starting anything.
                   if (auto* panel = dynamic_cast<BoostTopPanel*>(parent())) panel->callStartView();
                   remove();
                 })));
  }

 private:
  Node* addCard(const Face& face, int score, bool ours) {
    const float side = ours ? 1 : -1;  // the face stands at the outer end
    const Color4B dark = ours ? Color4B{70, 0, 99} : Color4B{0, 93, 51};
    // The place doesn't matter yet, since pass() puts the card at its starting point.
    MSSprite* card = picture(this, ours ? "MultiP_CharBackPanel2.png" : "MultiP_CharBackPanel1.png", parked);
    addDuelist(card, ours ? left() : right(), face, ours, 1, false, 1);
    Label* name = text(card, "", mid(30 * side, 23), 40, {180, 40}, {.outline = dark, .width = 1});
    name->setText(ModifyString(face.name, 16));
    name->setShadow(dark, {0, -2});
    picture(card, "MultiP_Play.png", ours ? mid(18, -20) : mid(-45, -20), {.scale = 0.55f});
    text(card, format("%d", score), ours ? mid(45, -20) : mid(-18, -20), 32, {95, 32},
         {.colour = ours ? Color4B{128, 0, 166} : Color4B{0, 168, 120}, .anchor = {0, 0.5f}, .align = Align::Left});
    return card;
  }

  // Comes in from its side, drifts by, and leaves on the other one.
  static void pass(Node* card, Vec2 from, float way) {
    // The player's card goes from 1582 to 582, drifts to 392 and leaves at -608. The rival's goes
    // from -450 to 550, drifts to 740 and leaves at 1740.
    card->position = from;
    card->run(sequence(wait(0.1f), moveBy(0.75f, {1000 * way, 0}), moveBy(2.1f, {190 * way, 0}),
                       moveBy(0.75f, {1000 * way, 0})));
  }

  void clash() {
    MSSprite* versus = picture(this, "MultiP_Startpop_VS.png", {563, 310}, {.scale = 5});
    MSSprite* glow = picture(versus, "MultiP_Startpop_VSGlow.png", mid(), {.z = -1});
    // Lands after 0.85 seconds, just as the cards have come in, and starts to vanish at 2.85,
    // shortly before they leave at 2.95.
    versus->run(sequence(wait(0.55f), scaleTo(0.3f, 1), wait(2), together(scaleTo(0.3f, {6, 0.75f}), fadeTo(0.4f, 0))));
    // 2.85 is 0.55 + 0.3 + 2, so the glow fades together with the letters it belongs to.
    glow->run(sequence(wait(2.85f), fadeTo(0.4f, 0)));
  }
};

class DuelPanel : public Layer {
 public:
  void build() override {
    position.x = WidthAdjust - NotchPixel;
    SC9Sprite* panel = slice(this, "JQ1_RE_CMNSC9Box1.png", {1000, 320}, {350, 1000}, {.anchor = {0, 0.5f}});
    picture(panel, "MultiP_SIdePanel.png", {6, -22, 0, 0.5f}, {.anchor = {0, 0.5f}});
    text(panel, "Multi Player", {75, 296, 0, 0.5f}, 26, {105, 52}, {.outline = {3, 2, 1}, .width = 1, .spacing = -6});

    const auto [ours, theirs] = duel::score();
    addBar({1072, 418}, faceOf(account.UserID), ours, theirs, true);
    addBar({1074, 177}, duel::rival(), theirs, ours, false);
    picture(this, "MultiP_Startpop_VS.png", {1072, 297}, {.scale = 0.6f});
  }

 private:
  // The better one's bar shows three quarters, the other's its share of them.
  static float length(int score, int other) {
    // Comes before the test for a tie, so that 0 to 0 shows empty bars instead of halves, and
    // keeps a zero out of the division below. With 5 to 0 the bars show 75 and 0.
    if (score < 1 || other < 1) return score > other ? 75 : 0;
    if (score == other) return 50;
    // With 3 to 4 the weaker bar shows 3 * 75 / 4 = 56.25. With 1 to 10 it would be 7.5, which is
    // raised to 20 so that it can still be seen.
    return score > other ? 75 : std::max(float(score) * 75 / float(other), 20.0f);
  }

  // They grow towards each other, from the player's face.
  void addBar(Vec2 at, const Face& face, int score, int other, bool ours) {
    MSSprite* back = picture(this, "MultiP_SIdeBackProgress.png", at);
    ProgressTimer* bar = fillBar(back, ours ? "MultiP_SIdeProgress2.png" : "MultiP_SIdeProgress1.png");
    // The player's bar is fixed at the top and grows down, the rival's is fixed at the bottom and
    // grows up. The portraits below stand at those same ends.
    bar->midpoint = {0, ours ? 1.0f : 0.0f};
    bar->change = {0, 1};
    bar->run(progressTo(5, length(score, other)));
    countTo(text(back, "", mid(0, 3), 30, {62, 30}, {.outline = {3, 2, 1}, .width = 1, .z = 1}), score);
    MSSprite* player = addDuelist(back, ours ? top(0, 20) : bottom(0, -20), face, ours, 0.5f, true, 1);
    // The pulsing glow marks the player's own portrait, so the rival's bar is finished here.
    if (!ours) return;
    picture(player, "MultiP_SIdeCharGlow.png", mid(), {.scale = 2, .z = -2, .opacity = 150})
        ->run(forever(sequence(fadeTo(1, 150), fadeTo(1, 255))));
  }
};

}  // namespace

Node* duel::openIntro(Node* boosterPanel) { return boosterPanel->add<DuelIntro>(10000); }
Node* duel::addStandings(Node* levelComplete) { return levelComplete->add<DuelPanel>(100); }
