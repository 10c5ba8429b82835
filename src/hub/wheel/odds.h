#pragma once

#include "hub/wheel/prizes.h"

class Node;
void openOdds(Node* parent, Prizes wheel);  // the chance of each prize
