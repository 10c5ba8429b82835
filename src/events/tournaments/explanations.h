/*
 * Opens the explanations of the tournament and its leagues over a popup.
 */
#pragma once

class Node;

void explainTournament(Node* popup);
void explainLeagues(Node* popup);
