#pragma once

#include "core/ui/rows.h"
#include "events/races/day_race.h"

class RaceStart : public StartPopup {
 public:
  explicit RaceStart(const DayRace& race) : StartPopup(race.start), race(race) {}

 private:
  void build() override;
  void go() override;
  void decline() override;  // joins, too

  const DayRace& race;
};

class RaceTable : public Popup {
 public:
  explicit RaceTable(const DayRace& race)
      : Popup({.name = race.name, .event = race.report, .path = race.path, .tellsHub = true, .tick = 0.25f}),
        race(race) {}

 private:
  void build() override;
  void update(float) override;
  void received() override;
  void addPrize(Button* row, int place);
  void showPrize(Node* parent, At at, float size, int place);
  void addClaim(const Prize& prize);
  void addWinner();
  bool takesPrize() override;

  const DayRace& race;
  const Prize* won = nullptr;  // as shown, though others may still move up or down
  MSSprite* side = nullptr;
  SC9Sprite* claim = nullptr;
  Label* clock = nullptr;
};

// The narrow panel beside the level start: an invitation, or how the race stands.
class RacePanel : public Layer {
 public:
  explicit RacePanel(const DayRace& race) : race(race) {}
  void build() override;

 private:
  void invite();
  void showRacers();

  const DayRace& race;
  Node* content = nullptr;
};

struct ListTable {
  explicit ListTable(const DayRace& race);  // under its tag
};
