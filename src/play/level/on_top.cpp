/*
 * Returns true without closing anything while a purchase runs or a cart, gift, shop or upgrade
 * screen is a child of the node; otherwise closePopupOn() does the closing and gives the answer.
 */
#include "play/level/on_top.h"

#include <algorithm>
#include <array>

#include "core/goods/economy.h"
#include "core/tags.h"
#include "engine/node.h"
#include "hub/services.h"

bool closeOnTop(Node* screen) {
  constexpr std::array paying{screens::Cart, screens::Gift}, hearItThemselves{screens::Shop, screens::Upgrades};
  const auto open = [screen](int tag) { return screen->child(tag) != nullptr; };
  if (isInAppRunning() || std::ranges::any_of(paying, open) || std::ranges::any_of(hearItThemselves, open)) return true;
  return closePopupOn(screen);
}
