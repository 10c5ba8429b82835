/*
 * Draws an idle figure's next two animations, the second one looping, and runs a wait as long as
 * both together.
 */
#include "events/kit/idle.h"

#include "core/ui/effects.h"
#include "engine/chance.h"

void moveSometimes(Skeleton* figure, int onceIn, const char* rest) {
  if (!figure->idle()) return;
  const bool moves = chance::between(1, onceIn) == 1;
  const char *first = moves ? "Random2" : "Idle", *then = moves ? "Idle" : rest;
  figure->setAnimation(1, first, false);
  figure->addAnimation(1, then, true);
  figure->run(wait(GetAnimationDuration(figure, first) + GetAnimationDuration(figure, then)));
}
