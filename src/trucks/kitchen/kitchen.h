#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

#include "core/progress/level_table.h"
#include "play/kitchen.h"
#include "trucks/kitchen/rules.h"

class PATopPanel;

// What a record of the level table has for its present level; 0: nothing.
int ofLevel(const Item& record, const std::vector<int>& values);

struct Spot {
  float x, y, scale = 1;
};

struct InRow {
  int z;     // of the first; each further one stands behind
  int item;  // of the level table: how many there are
  Vec2 anchor = {0.5f, 0.5f};
  int zStep = -1;
  Node* on = nullptr;  // the play area, or a larger piece that holds the row
};

// The kitchen in which the levels of a truck are played. What differs from truck to truck stands in its rules.
class Kitchen : public KitchenLayer {
 public:
  explicit Kitchen(Rules rules);
  void build() override;

  // ---- what the play area asks
  void checkForHint() override;
  bool ServeCustomer(MSSprite* plate) override;
  MSSprite* getRecipeMissingItem(int recipe) override;
  bool mustBeThrown(const MSSprite* item) const override;
  void spareFood() override;
  void hintsSkipped() override;
  void setHintHide() override;
  void setHintShow() override;

  // ---- for the set-up of stations
  void backdrop(const char* picture);
  Piece* prop(const std::string& picture, Vec2 at, int z);  // only to look at
  Piece* station(int id, const std::string& picture, Vec2 at, int z, Vec2 anchor = {0.5f, 0.5f});
  std::vector<Piece*> row(Ids ids, const std::string& picture, const std::vector<Spot>& spots, const InRow& how);
  Piece* under(Piece* slot, const std::string& picture, Vec2 at);  // lies below it, and is there only with it
  void needs(Piece* piece, int item);                              // locked until the player has it
  // A heap, bowl or bottle to take food from, with what lies in it; see `parts`. `item`: that it needs.
  void source(int id, const std::string& picture, Vec2 at, int z, const std::vector<Part>& heap, int item = -1,
              Fit fit = CornerOnCorner);
  void ring(int cooker, Vec2 at, float size = 1);
  void rings(int firstCooker, const std::vector<Vec2>& places, float size = 1);  // of a row

  // ---- for a truck's own acts
  void start(int cooker);                    // all its slots that may, as an automatic one does by itself
  void burnIn(Piece* pan, int seconds);      // what is in it burns then, unless it is taken or reset before
  bool give(Piece* from);                    // its food to the plates or shelves that take it; false: nobody does
  void resetItem(Piece* item);               // empty, as at the beginning
  void done(Piece* cooker);                  // a lesson that waits for it goes on
  Piece* item(int id) const;                 // null when it isn't there
  const PlateKind* plateKind(int id) const;  // null: no plate
  const Cooker* cookerOf(int id) const;
  const Shelf* shelfOf(int id) const;
  const PlateKind* bakedIn(const Cooker& cooker) const;  // whose dishes it cooks as a whole; null: it cooks food
  bool othersWork(const Piece* pan) const;               // another slot of the same cooker is busy
  int levelOf(int tableItem) const;
  Node* playArea = nullptr;
  PATopPanel* topPanel = nullptr;
  MSSprite* ringOf(int id) const;
  std::vector<Piece*> foodIn(const Piece* pan) const;
  Vec2 centreOf(const Node* node) const;  // in the world

 private:
  friend class KitchenTest;

  // touch.cpp
  void onTouchesEnded(const Touch& touch) override;
  void countTap(Vec2 point);
  void resetDoubleTap();
  Piece* itemAt(Vec2 point);
  void startAction(Piece* item);

  // cook.cpp
  bool allows(const Cooker& cooker, const Piece* pan, int raw = Raw) const;
  bool mayCook(const Cooker& cooker, const Piece* pan, const Load& way = {0}) const;
  void load(const Cooker& cooker, Piece* source, const Load& way);
  void refill(int machine);
  void tapCooker(const Cooker& cooker, Piece* pan);
  void throwBurnt(const Cooker& cooker, Piece* pan);
  void cook(const Cooker& cooker, Piece* pan, int raw = Raw);
  void cooked(const Cooker& cooker, Piece* pan, bool mayBurn);
  void burn(const Cooker& cooker, Piece* pan);
  float cookTime(const Cooker& cooker) const;
  void startAutoActions();

  // ring.cpp
  void startItemProgress(Piece* pan, float seconds, bool mayBurn);
  void stopItemProgress(const MSSprite* item);
  void startBurnProgress(Piece* pan, int seconds, bool frost);

  // plates.cpp
  std::set<int> foodOn(const Piece* plate, const PlateKind& kind) const;
  bool takes(const PlateKind& kind, const Add& add, const Piece* plate) const;
  bool hasRoom(const Piece* from, int raw) const;  // would anybody take its food?
  bool put(const PlateKind& kind, const Add& add, Piece* plate);
  void takenFrom(Piece* source);
  std::vector<Piece*> emptyPlaces(const Shelf& shelf) const;
  bool fillShelf(const Shelf& shelf);
  void takePortion(const Shelf& shelf);
  void updateRecipe(Piece* plate, const PlateKind& kind);
  void tapPlate(const PlateKind& kind, Piece* plate);
  bool bake(const PlateKind& kind, Piece* plate);
  void throwAway(const std::vector<Piece*>& what, Piece* station);
  void brokeRule(int rule, Vec2 at);

  // lessons.cpp
  void tapped(Piece* item);  // and it did its work
  void startLesson(const Lesson& next);
  void prepare();
  void nextHintStep();
  void showStep(const LessonStep& step);
  const LessonStep* presentStep() const;
  void closeLesson();

  // hint.cpp: what to tap next. 0: nothing now
  std::vector<const Piece*> inPlay(const Ids& ids) const;
  int nextFor(const PlateKind& kind, const Dish& dish) const;
  int whereToGet(const Ids& from, int raw) const;
  int whatStarts(const Cooker& cooker, const Ids& from, int raw) const;

  Piece* place(Node* on, int id, const std::string& picture, Vec2 at, int z, Vec2 anchor);

  Rules rules;
  std::map<int, Piece*> items;
  std::map<int, std::pair<MSSprite*, float>> clocks;  // the rings, and their size
  std::map<Piece*, int> burnTimes;                    // seconds, of what has ever been left to burn
  bool autoActionsStarted = false;

  struct Tap {
    Vec2 at;
    double when;
  };
  std::vector<Tap> recentTaps;
  Vec2 lastTap;

  Watch<Walkthrough> walkthrough;
  const Lesson* lesson = nullptr;
  size_t hintStep = 0;
  const LessonStep* reporting = nullptr;  // the first journey
};

// One machine fills several glasses, each in its own time. It rests when the last one is full.
template <int machine>
void restWithLast(Kitchen& k, Piece* glass) {
  if (!k.othersWork(glass)) k.item(machine)->restore();
}
