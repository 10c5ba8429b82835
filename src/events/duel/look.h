#pragma once

#include "core/ui/layout.h"
#include "events/duel/duel.h"

// What the duel's screens show alike.

// A player in his colour, with his name below.
MSSprite* addDuelist(Node* parent, At at, const Face& face, bool ours, float scale, bool named = true, int z = 0);

// How the duel stands, on one bar from both sides.
MSSprite* addScoreBar(Node* parent, Vec2 at);
void showScores(MSSprite* scoreBar, duel::Score score);

void countTo(Label* label, int score);  // the last thirty steps

// The trophy that one can win, on the picture behind it.
struct Trophy {
  Skeleton *glow, *cup;
  void present() const;
};
Trophy addTrophy(Node* scene);
