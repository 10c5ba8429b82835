#pragma once

class Node;

bool closePopupOn(Node* screen);  // the innermost one, as the back key does; false: there is none
