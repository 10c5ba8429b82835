#pragma once

#include <string>

class Popup;
class RowList;

// A team with what it says of itself; all of the row leads to its card, where one may join it.
void addTeam(Popup& popup, RowList& list, const std::string& team);
