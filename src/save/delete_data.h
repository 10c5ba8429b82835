#pragma once

class Node;

Node* openDeleteData(Node* parent, int z);  // asks twice before the saved game is deleted
