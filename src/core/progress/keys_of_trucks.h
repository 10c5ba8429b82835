#pragma once

// Trucks open with keys: as many as there are levels in all trucks before.

int getTruckCollectedKeys(int truck);
int getAllCollectedKeys();  // all of the trucks before the furthest one, and its own
int getTotalKeys();         // in the whole game
int getTotalUnlockTruckKeys();
int getCollectedKeysUptoTruck(int truck);
int getTotalKeysUptoTruck(int truck);
void checkForAutoCollectedKeys();  // opens the truck behind each one whose keys are complete
