/*
 * Puts together small parts that popups share: buttons, countdowns, rows of goods, prices and
 * bubbles. The builders hang pictures and labels on a parent node. showTimeLeft() and showLives()
 * draw nothing new but fill nodes that exist, so the caller repeats them as time passes. Prices
 * renew themselves by a timer on their label, and both bubbles go away through an action sequence.
 */
#include "core/ui/widgets.h"

#include <algorithm>

#include "bridge/state.h"
#include "core/goods/lives.h"
#include "core/goods/rewards.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/ui/screen.h"
#include "engine/format.h"

MSSprite* closeCross(Node* parent) { return picture(parent, "JQ1_RE_CMNClose1.png", topRight(1090, 600)); }

SC9Sprite* textButton(Node* parent, const std::string& image, At at, Size size, const std::string& words, int fontSize,
                      int style) {
  SC9Sprite* button = slice(parent, image, at, size);
  text(button, words, mid(0, 7), fontSize, {size.width - 40, float(fontSize)}, {.buttonStyle = style, .name = "Label"});
  return button;
}

// The shift adds to where the words stand now, so a second call moves them again. The button needs
// a child named "Label", as textButton() makes it.
Label* moveWords(SC9Sprite* button, float by, Size room) {
  auto* words = button->child<Label>("Label");
  words->setBox(room);
  words->position.x += by;
  return words;
}

// ---- time

Label* timerBox(Node* parent, At at, Size size) {
  SC9Sprite* box = slice(parent, "JQ1_RE_CMNTimerBack1_1.png", at, size);
  picture(box, "JQ1_RE_CMNTimerIcon.png", left(5, 2), {.fit = 52, .z = 1});
  return text(box, "", mid(12, 2), 32, {size.width - 40, 33}, {.colour = CMNTextColor});
}

void showTimeLeft(Label* label, int slot, float seconds, TimeForm form) {
  if (!getTimerStatus(slot)) return;
  const double left = seconds - getSavedTimeCommon(slot);
  // The label reads "Finished" either way, but the slot is stopped only if dateCounts() agrees.
  // Once it is off, later calls return above and leave the label as it is.
  if (left <= 0 && dateCounts()) setTimerStatus(slot, false);
  label->setText(left > 0 ? timeText(int(left), form) : MultiLanguage("Finished"));
}

void showLives(Sprite* heart, Label* count, Label* time) {
  const int refill = int(InitEnergyTimer()), infinite = infiniteLivesSlot();
  heart->setPicture(infinite ? "N1_UITopPanelInifinityHeart.png" : "N1_UITopPanelHeart.png");
  count->visible = !infinite;
  count->setText(format("%d", getHearts()));
  if (infinite)
    time->setText(timeText(get_INFHeartRemainingTime(infinite),
                           infinite == slot::InfiniteLives120 ? TimeForm::HoursSeconds : TimeForm::Minutes));
  else
    time->setText(getHearts() < TOTALMAXHEART ? timeText(refill, TimeForm::Minutes) : MultiLanguage("Full"));
}

// ---- goods

std::string amountText(int code, int amount, const char* minutes) {
  // For goods that last, the amount is a time and goes into the translated pattern; others show
  // the bare number.
  return lasts(code) ? filledIn(minutes, amount) : format("%d", amount);
}

void goodsIcons(Node* box, const Gifts& gifts, const GoodsRow& row) {
  Vec2 at = row.first;
  for (const auto& [code, amount] : gifts) {
    picture(box, DBGetGiftImage(code), at, {.fit = row.fit});
    text(box, amountText(code, amount), at + row.amountAt, row.amountSize, {100, float(row.amountSize) + 3}, row.ink);
    at = at + row.step;
  }
}

void goodsBubble(Node* parent, Vec2 tip, const Gifts& gifts, const std::string& title) {
  constexpr int tag = 9898;  // one at a time
  parent->removeChild(tag);
  const float count = float(gifts.size());
  const Size size{std::max({80 * count, 200.0f, title.empty() ? 0 : 360.0f}), title.empty() ? 100.0f : 130.0f};
  const float room = (IPAD_WIDTH - size.width) / 2;  // to both sides of the screen's middle
  // Keeps the bubble on the screen. The arrow below moves back by the same shift and so still
  // points at the tip. The clamp needs a bubble no wider than IPAD_WIDTH.
  const float shift = std::clamp(tip.x, IPAD_WIDTH / 2 - room, IPAD_WIDTH / 2 + room) - tip.x;
  SC9Sprite* bubble = slice(parent, "JQ1_RE_CMNRewardBack2.png", tip + Vec2{shift, 0}, size,
                            {.anchor = {0.5f, 0}, .z = 10, .tag = tag});
  slice(bubble, "JQ1_RE_CMNRewardArrow2.png", bottom(-shift, -8), {}, {.rotation = 180});
  if (!title.empty()) text(bubble, title, top(0, -22), 30, {size.width - 20, 30}, {.colour = CMNTextColor});
  // Centres the row. Three gifts without a title make the bubble 240 wide: the first picture
  // stands at 120 - 75 = 45, the others at 120 and 195.
  goodsIcons(bubble, gifts, {.first = {size.width / 2 - 37.5f * (count - 1), 60}, .step = {75, 0}, .fit = 50});
  bubble->scale = 0;
  bubble->run(sequence(scaleTo(0.1f, 1), wait(1.5f), scaleTo(0.1f, 0), removeSelf()));
}

void followPrice(Label* label, const std::string& product, const std::string& fallback) {
  label->setText(storePrice(product, fallback));
  // The lambda holds its own copies of both strings, since the caller's may be gone when the timer
  // fires.
  label->every(0.5f, "price", [=](float) { label->setText(storePrice(product, fallback)); });
}

Label* priceLabel(Node* button, const std::string& product, const std::string& fallback) {
  Label* price = text(button, "", mid(0, 4), 45, {button->width() - 40, 50}, {.buttonStyle = -1});
  followPrice(price, product, fallback);
  return price;
}

// ---- the description tag

void showDescriptionTag(Node* parent, const std::string& words, Vec2 position, float scale) {
  auto* tag = parent->child<MSSprite>("DescTag");
  if (!tag) {
    tag = picture(parent, "RZ1_DescTag.png", position, {.anchor = {0.5f, 0}, .z = 1000, .name = "DescTag"});
    text(tag, words, mid(0, 10), 30, {225, 45}, {.colour = CMNTextColor, .name = "lblDescTag"});
  }
  if (auto* label = tag->child<Label>("lblDescTag")) label->setText(MultiLanguage(words));
  tag->position = position;
  tag->visible = true;
  // A tag shown again may still have its old hide() ahead, which would take the new words away too
  // early.
  tag->stopActions();
  tag->scale = {0, 1};
  tag->run(sequence(scaleTo(0.1f, {scale * 1.1f, scale}), scaleTo(0.1f, scale), wait(2), hide()));
}
