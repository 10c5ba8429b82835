#pragma once

#include <string>

class Node;

void addWinner(Node* box);  // somebody who has just won the jackpot
