#pragma once

class Node;

// The ways from the start of the game into play.

void PrepareGameEntry();                // what every way in needs
void RedirectInPlayArea(Node* splash);  // a new player

// Into the first level for who hasn't finished it, else to the map of the last truck; behind the loading screen, which
// `screen` receives. `steps` runs the waiting.
void StartPlayFromEntry(Node* steps, Node* screen, float before, float loading);
