#pragma once

class Skeleton;

// For a figure that stands in a popup, on each update: now and then it plays "Random2", once in so many times.
void moveSometimes(Skeleton* figure, int onceIn, const char* rest = "Idle_EB");
