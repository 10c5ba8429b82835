#pragma once

#include "core/ui/layout.h"

// Pages outside the game. Their addresses stand in links.cpp alone. Store is this game's own page there, Publisher that
// of all our games.
enum class Link { Support, Privacy, Terms, Facebook, Instagram, Youtube, Twitter, Store, Publisher };
void openLink(Link link);                        // no advertisement greets the player on the way back
void openStorePage(const std::string& package);  // of another game
std::string addressOf(Link link);
std::string shownAddress(Link link);  // for players to read

// Words that become a button: Popup::button.
Node* supportLine(Node* parent, At at);  // "Live Support" at the foot of a popup
RichText* underlined(Node* parent, const std::string& words, At at, float size, Color4B colour, Size box = {});
