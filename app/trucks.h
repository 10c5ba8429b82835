#pragma once

void listTrucks();  // hands every truck's table, kitchen and map to core/trucks.h; once, before anything asks for one
