#pragma once

class Node;

void addWinner(Node* box);  // somebody who has just won the jackpot
