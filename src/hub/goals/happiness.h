#pragma once

void drawHappinessGoals();  // for a new day
