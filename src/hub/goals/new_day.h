#pragma once

void followTheDay();  // a game that runs on past midnight finds the new day at its next visit to the hub
