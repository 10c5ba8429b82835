#pragma once

#include "core/ui/layout.h"

struct FriendData;

// Friends from the social network who have played this level, the best one on top: a column at the right edge.
class FriendsStrip : public Layer {
 public:
  void build() override;
  void keepUpToDate();  // the list of friends arrives late and may grow

 private:
  void fill();
  void addFriend(const FriendData& player, int rank, float y);

  SC9Sprite* inner = nullptr;
  ScrollView* list = nullptr;
  size_t shownFriends = 0;
};
