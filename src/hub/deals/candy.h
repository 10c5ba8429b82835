#pragma once

#include <functional>

class Node;

// Five candies are free every four hours; a watched video saves two of these.
int freeCandyTime();  // seconds until the next ones; 0: they wait to be collected

// The store has no room for five: asks whether to collect as many as fit.
void askForRoom(Node* parent, std::function<void()> collect);
