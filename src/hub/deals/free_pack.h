#pragma once

class Node;
Node* openFreePack(Node* parent, bool diamonds);  // 500 coins or 10 diamonds for a video
