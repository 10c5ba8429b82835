#pragma once

#include "trucks/all.h"

// Truck 41: noodles from a boiler that stays hot for a while, meat or fish with rice, and three juices from one basket.
namespace truck41 {

// The rows of table.cpp.
namespace item {
enum Row {
  BBQGrill,
  Oven,
  NoodlePlate,
  NoodleBoiler,
  Juicer,
  JuiceStorage,
  RiceCooker,
  Fruit,
  BBQStorage,
  VegGrill,
  JuiceGlass,
  Chips,
  FishMeatStorage,
  VegStorage,
  RiceStorage
};
}

enum Id {
  Fruit = 4,
  Glass = 6,
  JuicePlace = 9,
  Oven = 13,
  RiceCooker,
  MeatStore,
  FishStore,
  Asparagus,
  RiceStore,
  MixPlate,
  VegGrill,
  BarbecueGrill,
  VegStore,
  BarbecueStore,
  NoodleBoiler,
  NoodlePlate
};
enum Food {
  raspberry = 1010,
  orange,
  kiwi,
  noodles,
  vegetables,
  barbecue,
  meat,
  fish,
  rice,
  asparagus,
  storedVegetables,
  storedBarbecue,
  storedMeat,
  storedFish,
  storedRice
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck41
