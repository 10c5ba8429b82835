#pragma once

#include <string>

#include "core/goods/rewards.h"
#include "core/goods/timers.h"
#include "core/ui/layout.h"

// What many popups draw and count in the same way.

MSSprite* closeCross(Node* parent);  // in the screen's upper right corner; a panel() brings its own

// A button with its words, white and outlined in the button's colour. The label is its child "Label".
SC9Sprite* textButton(Node* parent, const std::string& image, At at, Size size, const std::string& words, int fontSize,
                      int style = 0);
Label* moveWords(SC9Sprite* button, float by, Size room);  // of such a button: a picture stands beside them

// ---- time
Label* timerBox(Node* parent, At at, Size size = {130, 45});  // clock and countdown; the box is the label's parent
// The rest of a running timer slot. When its time is over the slot stops and the label reads "Finished".
void showTimeLeft(Label* label, int slot, float seconds, TimeForm form = TimeForm::Days);
// Lives on a heart, and beside it the time to the next one, "Full", or how long they stay infinite.
void showLives(Sprite* heart, Label* count, Label* time);

// ---- goods
struct GoodsRow {
  Vec2 first{60, 57}, step{85, 0};
  float fit = 60;
  Vec2 amountAt{0, -35};  // from the picture's centre
  int amountSize = 32;
  Ink ink{.colour = CMNTextColor};
};
void goodsIcons(Node* box, const Gifts& gifts, const GoodsRow& row = {});      // pictures with their amounts
std::string amountText(int code, int amount, const char* minutes = "%d min");  // "30 min" or "30"
void goodsBubble(Node* parent, Vec2 tip, const Gifts& gifts, const std::string& title = {});  // goes by itself

// The store's price. It tells them some time after the game has begun: first popups are open by then.
void followPrice(Label* label, const std::string& product, const std::string& fallback);
Label* priceLabel(Node* button, const std::string& product, const std::string& fallback);

// A small bubble over a tapped thing; hides itself.
void showDescriptionTag(Node* parent, const std::string& text, Vec2 position, float scale = 1);
