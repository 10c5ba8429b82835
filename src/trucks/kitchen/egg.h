#pragma once

#include "trucks/kitchen/piece.h"

// An egg that is cracked over a pan.

// Two halves of the shell and what falls out of them: three numbered pictures, above the pan.
void hangEgg(Piece* pan, const char* pictures, Vec2 above);

// The shell breaks and the egg falls into the pan, where it sizzles until it is done: `raw` and `cooked` are numbered
// from 1 on.
void crackEgg(Piece* pan, float seconds, const char* raw, const char* cooked, int last = 15);
