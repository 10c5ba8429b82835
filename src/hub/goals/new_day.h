#pragma once

void followTheDay();  // a game that runs on past midnight finds the new day in the hub: never in a level
