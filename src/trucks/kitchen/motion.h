#pragma once

#include <functional>

#include "trucks/kitchen/piece.h"

// How things in a kitchen move.

// How food comes onto its plate. `nth` counts the pieces of one helping, so that they can follow each other.
using Enter = std::function<void(Piece* food, int nth)>;
Enter dropIn(float height = 40, float time = 0.1f, float stagger = 0.03f, float turn = 0);  // from above
Enter popIn(float stagger = 0.03f);                                                         // with a hop and a wobble
Enter growIn(float time = 0.15f, float stagger = 0.03f);
Enter leapIn(float height = 30, float time = 0.15f, float stagger = 0.03f);  // up out of the plate, and back onto it

void squash(Node* node);                  // as a plate does that gets something; not while it moves
void hop(Node* heap, float height = 25);  // its pieces, one after the other

void appear(Node* node, float seconds, float after = 0);  // out of nothing
void grow(Node* node, float seconds, float from = 0);     // from that share of its size

// ---- for ever
void jitter(Node* node, float move, float turn = 0, float pause = 0.3f);  // around the place where it stands now
void pulse(Node* node, Scale by = 0.03f, float time = 0.1f);
void rock(Node* node, float degrees, float time, float after = 0);            // to one side and the other; begins later
void flicker(Node* node, int dim, int bright, float fastest, float slowest);  // in a rhythm of its own
Action frames(const char* pictures, int first, int last, float delay);        // once
void loop(Node* node, const char* pictures, int first, int last, float delay);

// A part that never rests: oil, boiling water. Pictures from 0 on.
Piece* steady(Node* on, const char* pictures, int last, Vec2 at, Fit fit = CentreAt, int z = 0, float delay = 0.05f);

// Bubbles come up within that part of it and burst.
void bubble(Node* soup, Rect area, Color3B colour, float fastest, float slowest);

// A ladle that lifts what lies in it, its first part, and pours it back: that is the second.
void ladle(Piece* spoon, Vec2 low, float rise, float turn, float seconds);

// A stream pours, and the drink rises to the place where it belongs.
void fillUp(Piece* stream, Piece* drink, float seconds);

// A lid that rests beside its cooker lies on it from then until then. `moment`: of each way.
void cover(Piece* lid, float from, float until, float moment = 0.1f, Vec2 on = {});

// ---- food in a cooker
void cookFade(Piece* raw, float seconds, float delay = 0);  // the cooked look comes
void burnFade(Piece* raw, float seconds);                   // and goes again, and the burnt one comes
void layIn(Piece* raw, Vec2 from, float turn, float time);  // comes from that far, turned, and sizzles
void toss(Piece* raw, float seconds, float height = 80);    // half way it flies up, turns over and lands cooked

void bake(Piece* dough, float seconds, Piece* heat = nullptr);  // quickly there; the oven glows red behind it

// The look of an oven's door, and the light behind it.
void turnOven(Piece* door, const std::string& picture, Piece* light, bool on);
