#pragma once

class Button;
class Node;

enum class CardState { Locked, Open, Current };

// A truck on the world screen, with its name, its keys and what is still missing to play it.
Button* truckCard(Node* list, int truck, CardState state);
void celebrate(Node* card);
