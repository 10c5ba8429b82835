#pragma once

#include <optional>

#include "core/ui/popup.h"
#include "events/kit/prizes.h"

// The popup of an event with boxes along a bar.
class BoxesPopup : public Popup {
 public:
  void received() override { refresh(); }

 protected:
  struct Boxes {
    int event;
    const PrizeBar& bar;
    const Setting<int>& score;
    const Setting<float>& lastPercent;  // shown at the last visit
    std::vector<Prize> prizes;
    const char *chest, *allTaken;     // figure of the gift; words to who has them all
    const char *report, *reportPath;  // of a box that is taken
    bool blue = false;                // the button, while it says "Play"
  };
  BoxesPopup(const Traits& traits, const Boxes& boxes) : Popup(traits), boxes(boxes) {}

  void addButtons(const Panel& frame, Vec2 infoAt);
  void fill(ProgressTimer* bar);                                       // from where it stood last
  void makeBox(Node* node, int number, std::optional<Vec2> tip = {});  // a tap takes it, or tells there what it holds
  int waiting() const { return boxes.bar.waiting(boxes.score); }
  bool isReady(int box) const;
  virtual void claim();  // the main button
  virtual void play();
  virtual void refresh();
  bool takesPrize() override;

  const Boxes boxes;

 private:
  void pay(int box);

  SC9Sprite* main = nullptr;
};
