/*
 * Thin openers that put a popup or screen on a given node; two of them check a condition first and
 * otherwise open nothing.
 */
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/tags.h"
#include "engine/node.h"
#include "play/level/services.h"

Node* openMoreGames(Node* popup, float x) {
  constexpr int firstLevel = 6;
  if (getReachLevelGlobal() < firstLevel) return nullptr;
  Node* games = screens::open(screens::OtherGames, {.parent = popup, .z = 100});
  if (games) games->position = {x, 0};
  return games;
}

void OpenUpgradeFromLevelScreen(Node* map, int truck) {
  if (!Common::fetchTruck(truck)) return;
  // Runs before the screen opens, which gets nothing but the truck's number as its argument.
  Common::CMNCfgOnLevelScreen(truck, true);
  screens::open(screens::Upgrades, {.parent = map, .z = 10010, .argument = truck});
}

void SecondChancePopupOpen(Node* node) { openSecondChance(node->parent(), 10000); }
void HeartShopOpen(Node* node) { screens::open(screens::LivesShop, {.parent = node, .z = 10000}); }
