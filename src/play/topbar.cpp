/*
 * Draws the bar over the play area and animates it. build() creates the pictures, labels and
 * sparks once, and the other methods just change or move them, so it has to run first. Animations
 * that may be interrupted put their icon back to its home, size or angle before they start, or
 * repeated calls would add up. The combo bar works by turns: showCombo fills it, drainCombo
 * empties it and then calls back, and holdCombo stops the draining together with that call.
 */
#include "play/topbar.h"

#include "core/progress/level_table.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/log.h"
#include "events/services.h"
#include "play/items.h"

namespace {

// The tag under which the pulse of the combo panel runs, so that it can be stopped by itself.
constexpr int ComboPulse = 1515;

void hop(Node* node, float seconds) { node->run(jumpBy(seconds, {}, 5)); }

}  // namespace

void TopBar::build() {
  background =
      picture(this, bonusLevel.IsBonusLevelEnable ? "BonusLvl_Bonus_PAPanel.png" : "N1_JQ1PATPBG1.png", {624, 607});
  buildTarget();
  buildCombo();
  buildLimit();
  shower = sparks(this, "PlayareaTopPanelParticle.plist", background->position + Vec2{0, 5}, 100);
}

// ---- target

void TopBar::buildTarget() {
  progressBack = picture(this, "N1_JQ1PATPProgressBack.png", {655, 605}, {.z = 1});
  progressBar = fillBar(progressBack, "N1_JQ1PATPProgressFront.png", 1);
  progressSpark = sparks(progressBar, "TopProgressParticle.plist", {0, 0}, 1);
  progressLabel = text(this, "0/0", {660, 606}, 33, {125, 33}, {.outline = {8, 58, 0}, .width = 1, .z = 10});
  progressLabel->setShadow({8, 58, 0}, {0, -2});

  goalIcon = picture(this, getGoalImageName(plan.target(), true), TargetHome, {.fit = 50, .z = 25});
  pulseStars = {sparks(goalIcon, "TopPanelStarAddParticle.plist", mid(), 1),
                sparks(goalIcon, "TopPanelStarAddSpark.plist", mid(), 1)};
  for (int i = 0; i < 2; ++i) {
    coinGlows[i] =
        picture(this, format("RD_CMNCoinGlow%d.png", i + 1), {581, 608}, {.z = 25, .opacity = 0, .hidden = true});
    coinStars[i] = sparks(this, format("RD_CoinAddStar%d.plist", i + 1), {581, 608}, 25);
    // The numbers run backwards: the first spark uses particle 2, the second particle 1.
    fullSparks[i] =
        sparks(progressBack, format("CMN_PAboosterParticle%d.plist", 2 - i), {0, progressBack->height() / 2}, 2);
    fullSparks[i]->startColor = fullSparks[i]->endColor = {255, 255, 0};
    fullSparks[i]->duration = 2;
  }
  fullSparks[0]->speedVar = 0;
  fullSparks[1]->scale = 0.35f;
}

void TopBar::showTarget(int reached, int wanted) {
  progressLabel->setText(format("%d/%d", reached, wanted));
  // 30 of 40 gives 75 percent. A target of 0 gives 0 instead of a division by zero.
  const float percent = wanted > 0 ? 100.f * float(reached) / float(wanted) : 0;
  progressBar->run(progressTo(0.2f, percent));
  // An empty bar has no edge to sparkle at, and beyond 100 the spark would lie outside the bar.
  if (percent <= 0 || percent > 100) return;
  // Drops a restart that is still waiting from the last change. The spark then moves to the end of
  // the filled part, at 75 percent of the width for 75 percent, and starts again there.
  progressSpark->stopActions();
  progressSpark->stopEmission();
  progressSpark->position = {progressBar->width() * percent / 100, progressBar->height() / 2};
  progressSpark->run(sequence(wait(0.05f), call([this] { progressSpark->restart(); })));
}

void TopBar::pulseTarget() {
  // An earlier pulse may have been cut short in mid-air or while enlarged. The size is read after
  // the reset, so the icon doesn't grow from pulse to pulse.
  goalIcon->stopActions();
  goalIcon->position = TargetHome;
  AdjustScale1(goalIcon, 50);
  const float size = goalIcon->scale.x;
  goalIcon->run(sequence(scaleTo(0.2f, size + 0.1f), scaleTo(0.3f, size)));
  hop(goalIcon, 0.3f);
  for (ParticleSystem* stars : pulseStars) stars->restart();
}

void TopBar::targetReached() {
  // Both sparks run along the whole bar in 1.5 seconds; the shower starts just before they arrive,
  // after 1.4.
  for (ParticleSystem* spark : fullSparks) {
    spark->restart();
    spark->run(moveTo(1.5f, {progressBack->width(), progressBack->height() / 2}));
  }
  run(sequence(wait(1.4f), call([this] { shower->restart(); })));
}

void TopBar::coinsArrived() {
  for (ParticleSystem* stars : coinStars) stars->restart();
  for (MSSprite* glow : coinGlows) {
    // A glow that is still flashing finishes first, so coins arriving in quick succession don't
    // make it flicker.
    if (!glow->idle()) continue;
    glow->opacity = 0;
    glow->visible = true;
    glow->run(sequence(fadeTo(0.2f, 255), fadeTo(0.2f, 0), hide()));
    // The second glow also grows from 0.7 to full size, during the same 0.4 seconds in which it
    // fades in and out.
    if (glow == coinGlows[0]) continue;
    glow->scale = 0.7f;
    glow->run(scaleTo(0.4f, 1));
  }
}

// ---- limit and rule

void TopBar::buildLimit() {
  const bool timed = plan.limit() == LimitTime;
  limitIcon = picture(this, getGoalImageName(plan.limit(), true), LimitHome, {.fit = 45, .z = 20});
  const int size = timed ? 30 : 35;
  limitLabel = text(this, "00", {513, 606}, size, {55, float(size)}, {.colour = CMNTextColor, .z = 21});

  // Without a rule, which is a negative number, the icon is parked instead of standing at its
  // home.
  ruleIcon =
      picture(this, getGoalImageName(plan.rule(), true), plan.rule() < 0 ? parked : RuleHome, {.fit = 45, .z = 20});

  lastOneTag = picture(this, "PALastOneTag.png", parked, {.anchor = {0.9f, 1}, .scale = 0, .z = 22});
  lastOneLabel = text(lastOneTag, "Last One!", mid(0, -6), 28, {110, 28}, {.z = 1});
}

void TopBar::showLimit(int left) {
  // Takes back the red of lastSeconds, which therefore lasts until the next number is shown.
  limitLabel->textColor = {};
  limitLabel->setText(format("%d", left));
}

void TopBar::lastSeconds() {
  limitLabel->textColor = {255, 0, 0};
  limitLabel->run(sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1)));
  // Position, angle and size go back to those of buildLimit, in case the last swing was cut short.
  limitIcon->stopActions();
  limitIcon->position = LimitHome;
  limitIcon->rotation = 0;
  AdjustScale1(limitIcon, 45);
  const float size = limitIcon->scale.x;
  limitIcon->run(sequence(together(scaleTo(0.2f, size + 0.1f), rotateTo(0.2f, 5)),
                          together(scaleTo(0.2f, size), rotateTo(0.2f, -5)), rotateTo(0.1f, 0)));
  hop(limitIcon, 0.4f);
}

void TopBar::lastCall(bool timed) {
  if (lastCallShown) return;
  lastCallShown = true;
  if (timed) lastOneLabel->setText(MultiLanguage("Hurry up!"));
  lastOneTag->position = LimitHome;
  // In sight for 3.4 seconds: 0.2 to grow, 3 to stay and 0.2 to shrink.
  lastOneTag->run(sequence(backOut(scaleTo(0.2f, 1)), wait(3), backIn(scaleTo(0.2f, 0))));
}

void TopBar::showBrokenRule(Vec2 at, float seconds, bool audible) {
  // The inner call runs after this method has returned, so it keeps its own copy of the sound's
  // name.
  const auto fly = [&](const char* sound, Vec2 to) {
    return audible ? sequence(call([sound] { playSound(sound); }), moveTo(seconds, to)) : moveTo(seconds, to);
  };
  ruleIcon->stopActions();
  ruleIcon->globalZ = 5;  // above the dark, below alerts
  // With 0.7 seconds each way and 1 at the spot this takes 2.4, with 1 second each way 3. The icon
  // falls back to its normal layer when it is home.
  ruleIcon->run(sequence(fly("food burn sparkle down.mp3", at), wait(1), fly("food burn sparkle up.mp3", RuleHome),
                         ZorderGlobal(0)));
}

// ---- combo

void TopBar::buildCombo() {
  comboPanel = picture(this, "RD_PA_ComboProgressBack.png", {355, 608}, {.z = 20, .hidden = true});
  comboBar = fillBar(comboPanel, "RD_PA_ComboProgress1.png", 0);
  comboBar->setPercent(100);
  comboLabel = text(comboPanel, "", mid(7, 1), 34, {115, 33}, {.outline = {0, 0, 0}, .width = 2});
}

void TopBar::showCombo(int count) {
  comboPanel->visible = true;
  comboPanel->stopActions(ComboPulse);
  // hideCombo leaves the scale at 0, and a stopped pulse somewhere between 1 and 1.1.
  comboPanel->scale = 1;
  comboPanel->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1)), ComboPulse);
  comboBar->setPicture(format("RD_PA_ComboProgress%d.png", count));
  comboLabel->setText(format("%d %s", count, MultiLanguage("COMBO").c_str()));
  // Also stops a drain under way, whose callback would otherwise end the combo that was just
  // raised.
  holdCombo();
}

void TopBar::holdCombo() {
  comboBar->stopActions();
  comboBar->setPercent(100);
}

void TopBar::drainCombo(std::function<void()> over) {
  // Takes 3 seconds from a full bar; the callback comes when it is empty.
  comboBar->run(sequence(progressTo(3, 0), call(std::move(over))));
}

void TopBar::hideCombo() {
  holdCombo();
  comboPanel->stopActions(ComboPulse);
  comboPanel->scale = 0;
}
