#pragma once

#include "trucks/all.h"

// Truck 1: waffles with berries and cheese or with chocolate and strawberries, and a raspberry shake.
namespace truck1 {

// The rows of table.cpp.
namespace item {
enum Row { Dough, WafflePlate, WaffleMachine, Mixer, JuiceGlass, BlueBerry, Cheese, ChocoCream, Strawberry };
}

enum Id { Mixer = 4, Glass = 5, Dough = 8, Machine = 9, Berries = 13, Choco, Strawberries, Cheese, Plate = 17 };
enum Food { shake = 1010, waffle, berries, choco, cheese, strawberries };
enum MachinePart { Door = 1, Sign, Countdown, Spoon, Drop, Pour, Dab };  // four dabs of batter
enum MixerPart { Cap = 1, Switch, Whirl, Fruit, Milk };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupWaffles(Kitchen& k);
void setupShake(Kitchen& k);

// looks.cpp
void bake(Kitchen& k, Piece* machine, float seconds);
void openMachine(Kitchen& k, Piece* machine);
void explainBurning(Kitchen& k, Piece* machine);
void mix(Kitchen& k, Piece* mixer, float seconds);

}  // namespace truck1
