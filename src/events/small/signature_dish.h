#pragma once

class Popup;

// What lies over the popup of the signature dish.
void openDishWelcome(Popup* dish);  // in its tour
void openDishSources(Popup* dish);  // where the ingredients come from
