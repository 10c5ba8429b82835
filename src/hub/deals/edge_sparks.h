#pragma once

class Node;

void addEdgeSparks(Node* parent);  // around an offer, side after side, as long as it is open
