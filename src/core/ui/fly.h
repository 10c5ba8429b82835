#pragma once

#include <string>

#include "engine/geometry.h"

class Node;

// Icons that fly between a node and the counters on screen. What a deduct effect takes is gone at once. The others only
// show: who calls them has credited already; give() in core/goods/rewards.h does both.

void CoinDeductEffect(Node* source, Node* layer, double amount, Vec2 start = {});
void DiamondDeductEffect(Node* source, Node* layer, double amount, Vec2 = {});
void HeartDeductEffect(Node* source, Node* layer, double amount);

void showCoinsAdded(Node* source, Node* layer, int amount);
void showDiamondsAdded(Node* source, Node* layer, int amount);
void showLivesAdded(Node* source, Node* layer, int amount);

// A target of (0, 0) means the usual place.
void ItemAddEffect(Node* source, Node* layer, const std::string& image, int count, Vec2 target, bool playSound);
void ItemAddEffectNew(Node* source, Node* layer, const std::string& image, int count, Node* target, bool playSound);
void ItemAddEffect2(Node* source, Node* layer, const std::string& image, Vec2 target, bool sparkle, bool streak);
