#pragma once

#include "core/ui/layout.h"
#include "events/cards/collection.h"

// What the album's screens draw alike.

MSSprite* addCard(Node* parent, const Card& card, At at, const Look& look = {});  // face up
void drawCard(Node* face, const Card& card);                                      // its name and its food
void nameCard(Node* face, const Card& card);
void addNewTag(Node* face);
MSSprite* addFood(Node* parent, const Card& card, At at, float side = 0);  // 0: as it is

MSSprite* addSetReward(Node* parent, int truck, At at, float side = 38);  // with its amount on a ribbon
ProgressTimer* addTokenBar(Node* parent, At at, int filled, int whole);   // its words are the child "Label"

// In a bubble below that thing; every other piece is red.
void explain(Node* layer, const Node* thing, const std::vector<std::string>& words);
void floatUp(Node* parent, Vec2 from, const std::string& words);
Node* promptForTap(Node* parent);
