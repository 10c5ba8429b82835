#pragma once

#include "engine/geometry.h"

class Node;
class Popup;

// The way into the social network.
Node* addConnect(Popup& popup, Node* parent, Vec2 at);
void addSignInPoster(Popup& popup, Node* parent, const char* image, Vec2 at, Vec2 connectAt);  // and what it brings
