/*
 * Counts levels won in a row, remembers the best count and draws the tag that shows the present
 * one. MaxLevelWinStreak holds the present streak, and MaxLevelWinStreakCountinue the best; a
 * reset clears only the first.
 */
#include "core/progress/streak.h"

#include "core/keys.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/format.h"

void INCLevelWinStreakCount(int wins) {
  key::MaxLevelWinStreak += wins;
  // The best follows only when it is beaten: with a best of 5, a streak of 6 writes 6.
  if (GETLevelWinStreakCount() > GETLevelMaximumWinStreakCount())
    key::MaxLevelWinStreakCountinue = GETLevelWinStreakCount();
}
int GETLevelWinStreakCount() { return key::MaxLevelWinStreak; }
int GETLevelMaximumWinStreakCount() { return key::MaxLevelWinStreakCountinue; }
void ResetLevelWinStreakCount() { key::MaxLevelWinStreak = 0; }

void AddLWinStreakSecondChance(Node* node, Vec2 position, float rotation) {
  // The tag is found by its name, so a second call replaces it instead of stacking another on top.
  node->removeChild("LWinTag");
  auto tag = picture(node, "LWinStreakTag0.png", position,
                     {.anchor = {0.92f, 0.92f}, .z = 100, .name = "LWinTag", .rotation = rotation});

  const Color4B darkRed{149, 0, 0};
  auto count = text(tag, format("%d", GETLevelWinStreakCount()), bottom(0, 45), 51, {60, 50},
                    {.colour = {255, 255, 0}, .outline = darkRed, .width = 1});
  count->setShadow(darkRed, {0, -1});
  count->rotation = 5;
  auto words = text(tag, "Your\nStreak", bottom(0, 105), 40, {110, 80}, {.spacing = -10});
  setHeaderLabelOutline(words);
  words->rotation = 5;

  picture(tag, "LWinStreakTag2.png", parked, {.anchor = {1, 0.2f}, .hidden = true});
}
