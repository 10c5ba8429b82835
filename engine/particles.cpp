/*
 * Keeps the settings of particle systems and streaks. Both ask for an update every frame, but
 * their updates are empty, so passing time changes nothing.
 */
#include "engine/particles.h"

#include <algorithm>
#include <cmath>

ParticleSystem::ParticleSystem(std::string_view plist) : plist_(plist) { updateEveryFrame(); }

void ParticleSystem::restart() {
  particles_.clear();
  emitting_ = true;
  emitted_ = running_ = 0;
}

// Particles that are already there stay; restart() is what clears them.
void ParticleSystem::stopEmission() { emitting_ = false; }
int ParticleSystem::alive() const { return int(particles_.size()); }

void ParticleSystem::update(float) {}

MotionStreak::MotionStreak(float fadeSeconds, float minSegment, float width, Color3B colour, std::string_view picture)
    : fade_(fadeSeconds), segment_(minSegment), width_(width), picture_(picture) {
  color = colour;
  updateEveryFrame();
}

void MotionStreak::update(float) {}
