#pragma once

class RZUI_TopPanel;

// Opens the popup of the event's present step, or tells the player why there is none.
void openEvent(RZUI_TopPanel& hub, int event);
bool answersTap(int event);  // no tour runs, or it waits for this event
