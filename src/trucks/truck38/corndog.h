/*
 * Gives the truck its shared vocabulary: numbers for item rows, kitchen pieces, foods and the
 * parts of pieces, and the functions that build and animate them on a Kitchen. The setup functions
 * create pieces under these numbers and the animating functions look them up again by the same
 * numbers, so both sides have to agree. setupCornDog has to run before setupDonut and
 * setupSausage, because it creates the fryer that those two add to.
 */
#pragma once

#include "trucks/all.h"

// Truck 38: corn dogs, donuts and sausages from one fryer, rice or fish with lau lau, pastry and chocolate punch.
namespace truck38 {

// The rows of table.cpp.
namespace item {
// The order counts: a value is the position of its entry in the items list of table(), from Cooker
// at 0 to Mayonnaise at 15. The namespace keeps these names apart from Id, which also has FishPan,
// PastryPlate, Griller, Avocado and Mayonnaise.
enum Row {
  Cooker,
  Griller,
  DeepFryer,
  RiceStorage,
  CoffeeMachine,
  CoffeeGlass,
  LauLauStorage,
  FishPan,
  CornDogPlate,
  PastryPan,
  PastryPlate,
  FishStorage,
  DonutPlate,
  SausagePlate,
  Avocado,
  Mayonnaise
};
}

// Gaps in the numbering belong to rows of three, which are named by their first id: Glass covers 5
// to 7, so PastryOven comes at 8, and CornDogPlace covers 35 to 37. A new id must not land in such
// a gap; 10, for instance, is the second pastry plate.
enum Id {
  PunchMaker = 4,
  Glass = 5,
  PastryOven = 8,
  PastryPlate = 9,
  Fryer = 12,
  Donuts,
  Sausages,
  CornDogs,
  Oil,
  FishTray,
  FishPan,
  Avocado,
  Mayonnaise,
  FishPlace = 21,
  RiceCooker = 24,
  RiceStore,
  Griller,
  LauLauStore,
  ComboPlate,
  DonutPlace = 29,
  SausagePlace = 32,
  CornDogPlace = 35,
  OilBottle = 40,
  OilPour,
  PastryBowl,
  PastryPour  // never tapped
};
// These values tag the pictures that show a food. Raw foods are also used negated: rawDonut is
// 1023, and the clip for its bubbles in the fryer is -1023. A stored food and the same food on the
// combo plate are two values, as with storedRice and rice.
enum Food {
  punch = 1010,
  pastry,
  donut,
  sausage,
  cornDog,
  friedFish,
  fish,
  rice,
  lauLau,
  avocado,
  mayonnaise,
  storedRice,
  storedLauLau,
  rawDonut,
  rawSausage,
  rawCornDog
};
// Part numbers start again at 1 for each kind of piece, since findPart looks below the piece it is
// given. Gauge, Batter, Spoon, Glow and Level are all 1 and don't collide as long as they stay on
// different pieces.
enum PunchPart { Gauge = 1, Tap, Tank, Jug, Stream };
enum PastryPart { Batter = 1 };
enum CookerPart { Spoon = 1, Foam, Rice };
enum GrillerPart { Glow = 1, Fire };
enum BottlePart { Level = 1, Lid };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupPunch(Kitchen& k);
void setupPastry(Kitchen& k);
void setupRice(Kitchen& k);
void setupLauLau(Kitchen& k);
void setupFish(Kitchen& k);

// fryer.cpp: its dishes and its oil
void setupCornDog(Kitchen& k);
void setupDonut(Kitchen& k);
void setupSausage(Kitchen& k);
void fry(Kitchen& k, Piece* fryer, float seconds);
void stopFrying(Kitchen& k, Piece* fryer);
bool hasOil(const Kitchen& k);
void useOil(Kitchen& k, Piece* fryer);

// looks.cpp
void pourPunch(Kitchen& k, Piece* maker, float seconds);
void bakePastry(Kitchen& k, Piece* oven, float seconds);
void cookRice(Kitchen& k, Piece* cooker, float seconds);
void grill(Kitchen& k, Piece* griller, float seconds);
void quenchGriller(Kitchen& k, Piece* griller);
void fryFish(Kitchen& k, Piece* pan, float seconds);

}  // namespace truck38
