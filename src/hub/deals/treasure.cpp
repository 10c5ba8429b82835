/*
 * Builds a coin or diamond picture whose three groups of sparkles start 0, 0.1 and 0.2 seconds
 * after it appears.
 */
#include "hub/deals/treasure.h"

#include "core/ui/effects.h"

MSSprite* addTreasure(Node* parent, bool diamonds, At at, float scale) {
  MSSprite* treasure = picture(parent, diamonds ? "RE2_SOD_Diamond.png" : "RE2_SOD_Coin.png", at, {.scale = scale});
  const std::vector<Vec2> sparkles[] = {{{38, 62}, {70, 90}, {104, 66}, {60, 40}},
                                        {{90, 100}, {48, 84}, {76, 58}, {112, 84}},
                                        {{64, 74}, {100, 50}, {40, 96}, {84, 32}}};
  float after = 0;
  for (const auto& places : sparkles) {
    // The capture copies the places, because the local array is gone when the delayed call runs.
    treasure->run(sequence(wait(after), call([=] { addGliter(treasure, places, !diamonds, 2); })));
    after += 0.1f;
  }
  return treasure;
}
