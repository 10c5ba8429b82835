#pragma once

#include <functional>
#include <string>

#include "engine/action.h"

class Node;

// Icons that fly between a node and the counters on screen. The coin, diamond and life effects also change the
// wallet: an add effect credits after 0.7 s, a deduct effect debits at once. Never do it beside them.

struct Flying {
  bool IsCoinUpdating = false, IsDiamondUpdating = false, IsHeartUpdating = false;  // a credit is on its way
  bool IsOtherDataUpdating = false;
};
inline Flying flying;

// Pays out at its turn, or when its node leaves before that: a closed popup costs nobody a reward.
Action payment(std::function<void()> pay);

void CoinAddEffect(Node* source, Node* layer, double amount, Vec2 = {}, bool = true, bool = true, Vec2 start = {});
void DiamondAddEffect(Node* source, Node* layer, double amount, Vec2 = {}, bool = true, bool = true);
void HeartAddEffect(Node* source, Node* layer, double amount, Vec2 = {}, bool = true, bool = true);
void CoinDeductEffect(Node* source, Node* layer, double amount, Vec2 start = {});
void DiamondDeductEffect(Node* source, Node* layer, double amount, Vec2 = {});
void HeartDeductEffect(Node* source, Node* layer, double amount);

// These only show: who calls them has credited already.
void showCoinsAdded(Node* source, Node* layer, int amount);
void showDiamondsAdded(Node* source, Node* layer, int amount);

// Nor do these grant the item. A target of (0, 0) means the usual place.
void ItemAddEffect(Node* source, Node* layer, const std::string& image, int count, Vec2 target, bool playSound);
void ItemAddEffectNew(Node* source, Node* layer, const std::string& image, int count, Node* target, bool playSound);
void ItemAddEffect2(Node* source, Node* layer, const std::string& image, Vec2 target, bool sparkle, bool streak);
