#pragma once

#include <string>

class Button;
class Popup;
class RowList;

// What stands at the right end of a player's row where friends are made.
void addInvitation(Popup& popup, Button* row, const std::string& user);      // "Add"
void addState(Button* row, const char* state);                               // "Sent", in its place
void addRequestAnswers(Popup& popup, Button* row, const std::string& user);  // refuse and accept

void addNobody(RowList& list);  // in place of rows
