#pragma once

void listTrucks();  // hands every truck's table, kitchen and map to core/progress/trucks.h; once, before anything asks
                    // for one

// As if all levels before had been played and every item upgraded that often. For scripts and tests.
void skipToLevel(int truck, int level, int shift, int upgrades);
