#pragma once

// Prepares the saved state for this run: what a new player owns, what each run begins with, what the player's
// progress has opened. Does it once; a restart forgets that it was done.
void InitDefaultConfiguration();
