#pragma once

#include <set>
#include <utility>
#include <vector>

#include "trucks/kitchen/motion.h"

class Kitchen;

// What a truck's kitchen can do, as tables. The kitchen plays by them; see docs/kitchens.md.
//
// Everything that can be tapped has an identity, a number of the truck's own. Things that stand in a row
// have numbers in a row.
struct Ids {
  int first, count;
  Ids(int first = 0, int count = 1) : first(first), count(count) {}
  bool holds(int id) const { return id >= first && id < first + count; }
};

// What a truck's stations do in their own way.
using Act = void (*)(Kitchen&, Piece* station);
using TimedAct = void (*)(Kitchen&, Piece* station, float seconds);  // and how long it takes

// When food is done, in many trucks.
void steamOff(Kitchen&, Piece* cooker);
void calmOil(Kitchen&, Piece* pan);     // no bubbles any more
void doorOpens(Kitchen&, Piece* oven);  // is heard

// ---- cooking

enum CookerKind {
  Pan,       // cooks when it is loaded; the food waits for a tap, and burns when that comes too late
  Batch,     // cooks when it is tapped; the food goes to the plates by itself, and is lost where there is no room
  Automatic  // like a batch, but starts by itself, at the beginning and whenever its food is used up somewhere
};

struct Load {
  int source;     // what to tap
  int raw = Raw;  // the food that then shows in the pan
  int after = 0;  // a second round: onto this food, which waits for it done and can't be taken or burn before
};

constexpr float HalfTime = -1;

struct Cooker {
  CookerKind kind;
  Ids slots;                     // glasses that fill themselves, each in its own time, are slots too
  int item;                      // of the level table: its cook and burn times count. A burn time of 1 is none
  std::vector<Load> loads = {};  // nothing: a tap on the cooker itself starts it
  bool fillsAll = false;         // one tap loads every free slot, not just the first
  bool early = false;            // an automatic one that doesn't wait for the level to begin
  bool needsRoom = false;        // doesn't start while nobody could take its food
  bool freezes = false;          // what is left too long is spoilt by frost, not by fire
  bool lasts = false;            // a pan that fills plate after plate, until the truck's own `burnIn` empties it
  float inLesson = 0;            // seconds while a lesson runs, or HalfTime; 0: that for a pan, 1 second for others
  const char* sound = "";        // as long as it cooks
  TimedAct cooks = nullptr;
  Act cooked = nullptr, burnt = nullptr;
  Act taken = nullptr;                       // its food has left for the plates
  Act idles = nullptr;                       // at the beginning, and when it has been emptied
  bool (*usable)(const Kitchen&) = nullptr;  // may it start now?
  int (*asksFor)(const Kitchen&) = nullptr;  // what to tap to start it, where that changes; 0: nothing now

  const Load* after(int food) const;  // the second round; null: that food is finished
};

// ---- plates

constexpr int Anything = -1;
constexpr const char* Spread = "CREAM ADD_COMMON.mp3";  // how creams and sauces sound

// How food comes onto a plate. The plate must not have that food yet, and some dish must hold all that then lies there.
// One tap gives all foods of its source that fit, in the order of the list.
struct Add {
  Ids from;                                // a source, a pan with cooked food, a batch that is done, or a shelf
  int food;                                // tag of the parts that appear
  std::vector<int> on = {}, without = {};  // what must be on the plate, and what must not
  Enter enter = dropIn();
  const char* sound = "EXTRA ITEM  ADD_COMMON.mp3";
  bool everyPlate = false;  // goes to all plates that take it, not just to the first
  int holds = 0;            // only when the pan has that raw food in it

  bool comesFrom(int id, int raw) const { return from.holds(id) && (!holds || holds == raw); }
  bool fits(const std::set<int>& plate) const;
};

constexpr int NoDish = -1;  // not for customers: food that waits for its place on another plate

struct Dish {
  int recipe;
  std::set<int> foods;
};

struct PlateKind {
  Ids plates;
  std::vector<Add> adds;
  std::vector<Dish> dishes;
  bool canThrow = true;
  const char* pickSound = "PICK 1_COMMON.mp3";
  bool anyMix = false;  // takes what can never become a dish, too
  int bakedIn = 0;      // a tap cooks the whole dish in that oven, or in the plate itself, and it is served from there

  int dishOf(const std::set<int>& plate) const;  // 0: none
  bool served() const { return dishes.front().recipe != NoDish; }
  const Add* addOf(int food) const;
  bool takes(const Add& add, std::set<int> plate) const;
  bool canBecome(const Dish& dish, const std::set<int>& plate) const;  // some food must come before other food
};

// Holds a few portions between cooker and plate. A tap puts one on a plate.
struct Shelf {
  int id;
  int from;      // the cooker that fills it
  int item;      // of the level table: its places are the number of portions
  int portions;  // tag of the parts that show them
  Enter enter = dropIn();
  const char* sound = "EXTRA ITEM  ADD_COMMON.mp3";
  int room = 0;  // places that are filled one by one instead
};

// ---- lessons: a hand leads through the first time that a dish is cooked

struct LessonStep {
  int item;                  // what to tap, or the cooker to wait for
  bool waits = false;        // until the cooker is done
  int order = -1;            // the order at that place is shown too
  bool newCustomer = false;  // ...and has just been made there
  const char* says = "";
  Vec2 offset = {};
  float hole = 0;     // size of the lit circle; 0: the kitchen's
  bool last = false;  // the hand stays for the player to follow or not: the level goes on
  // The step of the first journey that begins here. Its first part tells that it was followed, the second that it was
  // skipped. Where the journey has got that far already, later parts tell it.
  int journey = 0, part = 1;
  LessonStep reports(int step, int firstPart = 1) const;
  LessonStep lit(float size) const;
};
LessonStep order(int item, int place, const char* says = "", Vec2 offset = {});
LessonStep waitFor(int cooker, Vec2 offset = {});
LessonStep tapOn(int item, int place = -1, const char* says = "", Vec2 offset = {});
LessonStep pointAt(int item);

struct Lesson {
  int recipe;
  std::vector<LessonStep> steps = {};
  std::vector<int> prepared = {};  // food that is on the first plate already
  int customer = -1;               // who comes at once to that place
};

// ---- the whole

struct Station {
  int recipe;  // built only when the player can cook that; 0: always
  void (*build)(Kitchen&);
};

// Taps are tried list by list. On a row that serves itself, a tap anywhere takes the first thing that is ready.
struct TapList {
  std::vector<Ids> items;
  bool servesItself = false;
  int itself = -1;  // but this one is always meant itself
};
TapList plain(std::vector<Ids> items);
TapList direct(std::vector<Ids> items, int itself = -1);

struct NewItem {
  int id;
  int item;  // of the level table, or a recipe: sparkles once when the player has it, whatever unlocks it
};

struct Rules {
  int truck;
  const char* name;  // of the screen, for the statistics
  void (*scenery)(Kitchen&);
  std::vector<Station> stations;
  std::vector<TapList> tapOrder;
  std::vector<Cooker> cookers;
  std::vector<PlateKind> plates;
  std::vector<Shelf> shelves = {};
  std::vector<std::pair<int, Act>> sourceLooks = {};  // when food is taken; heaps hop without
  std::vector<std::pair<int, Act>> ownTaps = {};      // what no other kitchen has
  std::vector<NewItem> newItems = {};
  std::vector<Lesson> lessons = {};            // the first that is due is given
  bool ringInLessons = false;                  // cookers show their time there too
  float litWithOrder = 0.8f, litAlone = 0.8f;  // lit circles in lessons: in steps that show an order, and in others
  const char* binSound = "DUSTBIN THROW_COMMON.mp3";
  bool picksByTapOnly = false;  // no pick sound when a plate is thrown away or served by the booster
};
