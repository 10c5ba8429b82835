#pragma once

#include <array>
#include <vector>

#include "engine/widgets.h"

class MSSprite;
class RZ1ShopScreen;

// What is free: a reward a day, the better the more days in a row, and three for a video each.
class FreePage : public ScrollView {
 public:
  explicit FreePage(RZ1ShopScreen& shop);
  void build() override;

  void refresh();
  void look();       // for videos that were watched, and at the clocks
  void showToday();  // in the strip of days
  bool claim();      // today's reward; false: it was taken already

 private:
  struct VideoGift {
    MSSprite* box = nullptr;
    Button* watch = nullptr;
    Label* words = nullptr;
    Node* icon = nullptr;
  };

  void addDailyReward();
  void addMilestone();
  void addDay(int day);
  void addVideoGift(size_t number);
  void showVideoGift(size_t number);

  RZ1ShopScreen& shop;
  const int today;  // stays as it was when the shop opened
  ScrollView* strip = nullptr;
  std::vector<Button*> days;
  std::vector<MSSprite*> ticks;
  Button *claimButton = nullptr, *timeButton = nullptr;
  Label *time = nullptr, *streak = nullptr;
  std::vector<Label*> comeAgain;
  Node* chest = nullptr;
  std::array<VideoGift, 3> videoGifts;
  bool todayShown = false;
};
