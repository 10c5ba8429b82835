#pragma once

// Prepares the saved state for this run: what a new player owns, what each run begins with, what the player's
// progress has opened.
void InitDefaultConfiguration();
