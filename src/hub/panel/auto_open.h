#pragma once

#include <map>

class RZUI_TopPanel;

void openWhatWasAsked(RZUI_TopPanel& panel);  // on the way here, or outside the game since then

bool lastGateOpens(const RZUI_TopPanel& panel);  // of the truck: it has all keys, and nothing may hide it

// Rules by which popups open that nobody asked for. True: one did.
bool announceHarvest(RZUI_TopPanel& panel);  // once, before the first event opens
bool openWaitingEvent(RZUI_TopPanel& panel);

std::map<int, int> getClaimablePopupList();  // popups with something to claim: tag -> argument
