/*
 * Defines the draw methods of sprites, labels, particles and other visible nodes as empty, so that
 * drawing them puts nothing on a canvas.
 */
#include "engine/clip.h"
#include "engine/label.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/skeleton.h"
#include "engine/sprite.h"

void Sprite::draw(Painter&) {}
void NineSlice::draw(Painter&) {}
void ColorLayer::draw(Painter&) {}
void Label::draw(Painter&) {}
void RichText::draw(Painter&) {}
void ProgressTimer::draw(Painter&) {}
void ParticleSystem::draw(Painter&) {}
void MotionStreak::draw(Painter&) {}
void Skeleton::draw(Painter&) {}
