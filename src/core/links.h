#pragma once

#include "core/layout.h"

// Pages outside the game. Their addresses stand in links.cpp alone.
enum class Link { Support, Privacy, Terms, Facebook, Instagram, Youtube, Twitter, Store };  // Store: this game's page
void openLink(Link link);                // no advertisement greets the player on the way back
Node* supportLine(Node* parent, At at);  // "Live Support" at the foot of a popup, whose button it becomes
