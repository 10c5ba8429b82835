/*
 * Shows a reward bubble with an arrow that grows, waits and removes itself.
 */
#include "social/bubble.h"

SC9Sprite* hangBubble(Node* parent, Vec2 tip, Size size, float share) {
  constexpr int tag = 9899;  // one at a time
  // An earlier bubble on the same parent goes first, even in mid-animation.
  parent->removeChild(tag);
  SC9Sprite* bubble =
      slice(parent, "JQ1_RE_CMNRewardBack2.png", tip, size, {.anchor = {share, 1}, .scale = 0, .z = 10, .tag = tag});
  slice(bubble, "JQ1_RE_CMNRewardArrow2.png", At{0, -1, share, 1});
  bubble->run(sequence(scaleTo(0.1f, 1), wait(2), scaleTo(0.1f, 0), removeSelf()));
  return bubble;
}
