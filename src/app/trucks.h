#pragma once

void listTrucks();  // hands every truck's table, kitchen and map to core/progress/trucks.h; once, before anything asks
                    // for one

// For scripts and tests.
void finish(int truck, int levels);  // as if the player had won its first levels, and all their keys
// As if he had finished all trucks before, come to this level and upgraded every item that often.
void skipToLevel(int truck, int level, int shift, int upgrades);
