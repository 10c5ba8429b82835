#pragma once

#include "core/players.h"

// On some days the player challenges a made-up rival: who wins more levels within half an hour? The first duel is free.
namespace duel {

constexpr int coins = 1000, price = 50;

bool isFree();
void begin();  // a new rival. Take the price in the same frame
bool isOn();   // levels count
int secondsLeft();
bool isOver();  // its result waits to be seen; ends a duel whose time is up
void finish();  // it was seen

struct Score {
  int ours, theirs;
};
Score score();
Face rival();

Node* openIntro(Node* boosterPanel);      // in place of the level's goals; starts the level
Node* addStandings(Node* levelComplete);  // beside a won level

}  // namespace duel
