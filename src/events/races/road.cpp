#include <algorithm>

#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/text.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/races/car_race.h"
#include "hub/services.h"

namespace {

constexpr Color4B rankColours[] = {{156, 53, 3}, {69, 65, 93}, {123, 47, 10}, {1, 38, 106}, {1, 38, 106}};
constexpr int prizes = 3;

// The road with its five cars: one more level, one more step.
class CarRacePA : public Popup {
 public:
  CarRacePA()
      : Popup({.name = "CarRacePA",
               .event = "EV_CRace_PA",
               .path = "Events:CarRace:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 322}, {822, 592}, GetEventName(event::CarRace), 50);
    picture(mainLayer, "CREvent_PARoad.png", {568, 287});
    text(mainLayer, carRace.start.words, {572, 534}, 27, {490, 25}, {.colour = CMNTextColor});
    addFlag(284, 1);
    addFlag(874, carRace.goal);
    clock = timerBox(mainLayer, {570, 30}, {180, 50});
    clock->parent()->setZ(5);

    int place = 0;
    for (const Racer& racer : carRace.racers()) addRacer(racer, ++place);
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {168, 602}, event::CarRace);
    update(0);
    endDecidedCarRace();
  }

  void addFlag(float x, int level) {
    MSSprite* flag = picture(mainLayer, "CREvent_LvlTag.png", {x, 529}, {.z = 5});
    text(flag, format("%d", level), mid(0, 2), 30, {72, 28}, {.outline = {163, 0, 48}, .width = 2});
  }

  void addRacer(const Racer& racer, int place) {
    constexpr float start = 330, step = 38;
    const float y = 464 - 88 * float(racer.lane());
    const Face face = carRace.face(racer);
    portrait(mainLayer, {232, y - 1}, face, 85);
    createLabelSystemFONT(mainLayer, ModifyString(face.name, 12), 27, {98, 25}, {225, y - 29})
        ->setOutline({165, 0, 28}, 2);

    const int steps = std::clamp(racer.score, 0, carRace.goal);
    MSSprite* car =
        picture(mainLayer, place == 1 ? "CREvent_PACar0.png" : "CREvent_PACar1.png", {start + step * float(steps), y});
    text(car, format("%d", steps), bottom(0, 8), 32, {70, 32}, {.outline = {161, 0, 0}, .width = 2});
    if (place <= prizes && steps > 0) addBadge(y, place, racer.rival < 0 && carRace.completed());
    if (racer.rival < 0 && carRace.prize()) addClaim(y, place);
  }

  void addBadge(float y, int place, bool claimed) {
    MSSprite* badge = rankIcon(mainLayer, {919, y}, place);
    picture(badge, "CREvent_RankIconGlow.png", mid(), {.z = -1})
        ->run(forever(sequence(fadeTo(0.5f, 100), fadeTo(0.5f, 255))));
    if (claimed) return;
    button(badge,
           [this, y, place] {
             constexpr const char* titles[] = {"First place will get these rewards!",
                                               "Second place will get these rewards!",
                                               "Third place will get these rewards!"};
             goodsBubble(mainLayer, {919, y + 30}, carRace.prizes[size_t(place) - 1].gifts, titles[place - 1]);
           },
           {0, 0});
  }

  static MSSprite* rankIcon(Node* parent, At at, int place) {
    MSSprite* icon = picture(parent, format("CREvent_RankIcon%d.png", place - 1), at, {.z = 3});
    text(icon, format("%d", place), mid(0, 3), 27, {30, 25}, {.outline = rankColours[place - 1], .width = 1});
    return icon;
  }

  void addClaim(float y, int place) {
    claim = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {757, y}, {180, 80}, {.z = 5});
    text(claim, "Claim", mid(-2, 2), 36, {74, 35}, {.outline = {13, 94, 16}, .width = 2});
    rankIcon(claim, left(28), place);
    picture(claim, format("CREvent_TrophySmall%d.png", place - 1), right(-32));
    button(claim, [this] { openPrize(); });
  }
  bool takesPrize() override {
    if (!carRace.prize()) return false;
    openPrize();
    return true;
  }
  void openPrize() { screens::open(screens::CarRaceWin, {.parent = this, .z = 1000}); }

  void update(float) override { showEventTime(clock, event::CarRace); }
  void received() override { claim->visible = false; }

  Label* clock = nullptr;
  SC9Sprite* claim = nullptr;
};

const ListPopup<CarRacePA> listed{screens::CarRace};

}  // namespace
