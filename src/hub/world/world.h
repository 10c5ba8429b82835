#pragma once

class Node;

// All trucks in a row, to go from one to another. It is a child of the hub's panel, which keeps it for good.
Node* addWorldScreen(Node* hubPanel);  // parked
void enterWorldScreen(Node* world);
bool isWorldScreenOpen(const Node* world);
void closeWorldScreen(Node* world);

struct WorldScreen {
  bool IsTruckCompleteWorldOpen = false;  // it opens because a truck is finished: the next one is unlocked there
};
extern WorldScreen worldScreen;
