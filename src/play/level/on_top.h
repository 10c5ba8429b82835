#pragma once

class Node;

// The back key closes what lies on top of a level's screen before the screen itself: a message, an alert, an offer from
// the rope. True: something does, or goods are on their way.
bool closeOnTop(Node* screen);
