#pragma once

#include <functional>

class RZUI_TopPanel;

// Screens that live on the online records of players and teams.
void openOnline(RZUI_TopPanel& panel, int tag);
void openProfile(RZUI_TopPanel& panel);
void whenRecordsArrive(RZUI_TopPanel& panel, std::function<void()> then);  // under a loading overlay, if it takes long
