/*
 * Runs a round of the mini game. After the rules, if they are due, begin() starts a tick each
 * second that counts the time down, brings more plates, makes foods change places and lets in a
 * guest. A tap on a food goes to the first waiting guest who wishes for it, or costs time if there
 * is none. The round ends through finish(), when the time is up or the last customer has left, or
 * through leave(), when the player gives up. Both set over, which stops further taps and a second
 * ending.
 */
#include <algorithm>
#include <array>
#include <memory>
#include <numeric>
#include <utility>

#include "bridge/host.h"
#include "core/goods/economy.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/carnival/carnival.h"
#include "events/services.h"

namespace {

// Foods are numbered 0 to 63, so -1 can mark a wish that is fulfilled without being taken for a
// food.
constexpr int foods = 64, plates = 16, served = -1;
constexpr int moving = 123;                       // a food that appears or changes places can't be tapped
constexpr float places[] = {595, 345, 95, -155};  // at the counter, in the guests' layer

struct Wish {
  MSSprite* picture = nullptr;
  int food = served;
};
struct Guest {
  Layer* holder = nullptr;
  MSSprite* bubble = nullptr;
  std::array<Wish, 2> wishes{};
  int place = -1;        // -1: away
  bool waiting = false;  // stands there and can be served

  // Also true of a guest who was never in, as wishes start out as served. Whether he can be served
  // is told by waiting, not by this.
  bool happy() const {
    return std::ranges::all_of(wishes, [](const Wish& wish) { return wish.food == served; });
  }
};

// Guests wish for two foods each. More and more plates appear, and after a minute their foods change places.
class CarnivalPlay : public Layer, public HintHost {
 public:
  void build() override;
  Kind hintHost() const override { return Kind::Other; }
  void hintTapped() override { explain(); }
  void hintsSkipped() override { begin(); }

 private:
  void addGuests();
  void addScore();
  void addCounter();
  void explain();
  void begin();
  void second();
  void takeTime();
  void showScore();
  void finish(bool won);
  void backKey();
  void leave();

  void showPlates();
  void swapFoods();
  void swapTick();
  bool onTouchesBegan(const Touch& touch) override;
  void tap(MSSprite* food);
  void waste();

  void letIn();
  void think(Guest& guest);
  Vec2 serve(Guest& guest, Wish& wish);  // gives the place of that wish
  void letOut(Guest& guest);

  const int customers = carnival::customersOf(carnival::level());
  // Depends on customers, so it has to be declared after it. Level 1 has 25 customers and 75
  // seconds.
  int timeLeft = 3 * customers, played = 0, drawn = 0, satisfied = 0;
  int explained = 0, swapIn = 7;
  bool over = false;

  std::array<Guest, 6> guests;
  // Where the search for the next one to come in starts, so that the six take turns.
  size_t nextGuest = 0;
  std::vector<MSSprite*> foodOn;  // by plate; tagged with its number
  std::vector<MSSprite*> plate;
  // The first so many entries of foodOn and plate are visible. It grows by up to four at a time
  // and does not shrink.
  size_t shown = 0;  // plates

  MSSprite *background = nullptr, *swapClock = nullptr, *cross = nullptr;
  ProgressTimer* bar = nullptr;
  Label *count = nullptr, *clock = nullptr, *swapTime = nullptr;
};

void CarnivalPlay::build() {
  position = workingArea(parent());
  demoClass::sendTruckDataScreenView("MiniGame_PlayArea", "MiniGame_PlayArea");
  demoClass::sendTruckDataStar("EV_Carnival_PA_Open", 0);
  demoClass::sendGameAnalytics("Events:Carnival:PA_Open", 0);
  listen(true);
  KeyListener* keys = onKey([this](Key key) {
    if (key == Key::Back) backKey();
  });
  // The back key is dead for the first second of the screen.
  keys->enabled = false;
  once(1, "EnabledKeyBack", [keys] { keys->enabled = true; });

  background = picture(this, "MGP_BG.png", {568, 320});
  addGuests();
  addScore();
  addCounter();
  cross = picture(this, "JQ1_RE_CMNClose1.png", topRight(1095, 595), {.z = 10});
  demoClass::sendTruckDataStar("RZ_Popup_MinigamePlay", 0);
  // While the rules are shown nothing is scheduled yet, so reading them costs no time.
  if (miniGame.isMiniGameHintRunning)
    explain();
  else
    begin();
}

void CarnivalPlay::addGuests() {
  constexpr const char* names[] = {"zari", "Rezaz", "vidozi", "Deduzi", "Grandfather", "Grandmother"};
  Layer* row = add<Layer>();
  for (size_t i = 0; i < guests.size(); ++i) {
    // Six figures for four places: somebody is always away and can be the next to come in. Until
    // then they stand outside the picture, their bubbles at scale 0.
    Guest& guest = guests[i];
    guest.holder = row->add<Layer>();
    guest.holder->position = {-800, -300};
    figure(guest.holder, names[i], {276, 589})->setAnimation(1, "Idle", true);
    guest.bubble =
        picture(guest.holder, "MGP_Character_Popup.png", {317, 540}, {.anchor = {0, 0.8f}, .scale = 0, .z = 10});
    for (Wish& wish : guest.wishes) wish.picture = picture(guest.bubble, "MGP_FoodIem_1.png", mid(), {.scale = 0});
  }
}

void CarnivalPlay::addScore() {
  Layer* top = add<Layer>();
  top->position.y = HeightAdjust;
  picture(top, "RE2_MGP_Score_Panle.png", {574, 645}, {.anchor = {0.5f, 1}});
  MSSprite* back = picture(top, "RE2_MGP_Score_ProgressBack.png", {595, 610});
  bar = fillBar(back, "RE2_MGP_Score_Progress.png");
  picture(back, "MGP_Score_Customer.png", {10, 20}, {.z = 1});
  count = text(back, "", mid(0, 2), 25, {150, 26}, {.outline = {0, 60, 10}, .width = 2, .z = 1});
  MSSprite* watch = picture(top, "RE2_MGP_Score_Clock.png", {312, 612});
  clock = text(watch, "", mid(14, 1), 25, {110, 26}, {.outline = {0, 0, 0}, .width = 1});
  // Last, because it writes to the clock, the count and the bar, which must all exist by then.
  showScore();
}

// Plates appear four at a time, from the middle outwards.
void CarnivalPlay::addCounter() {
  picture(this, "MGP_Base.png", {568, 320});
  swapClock = picture(this, "MGP_Base_Clock.png", {80, 335}, {.hidden = true});
  picture(swapClock, "MGP_Base_ClockIcon.png", mid());
  swapTime = text(swapClock, "", {89, 32}, 50, {70, 50}, {.colour = {160, 225, 255}, .z = 1});

  // All 64 numbers are shuffled and the first 16 are used, so no food lies on two plates. A number
  // therefore names exactly one food on the counter.
  std::array<int, foods> numbers{};
  std::iota(numbers.begin(), numbers.end(), 0);
  chance::shuffle(numbers);
  constexpr float columns[][2] = {{498, 637}, {359, 776}, {220, 916}, {82, 1056}}, rows[] = {217, 67};
  for (int i = 0; i < plates; ++i) {
    // Each four plates share an entry of columns: left and right, first in the upper row, then in
    // the lower. Plate 6 has entry 1, left, lower row: x 359, y 67.
    const Vec2 at{columns[i / 4][i % 2], rows[i / 2 % 2]};
    plate.push_back(picture(this, "MGP_Food_Plate.png", at, {.hidden = true}));
    foodOn.push_back(picture(this, format("MGP_FoodIem_%d.png", numbers[size_t(i)] + 1), at,
                             {.anchor = {0.5f, 0.2f}, .tag = numbers[size_t(i)], .hidden = true}));
  }
}

// Called anew for each rule, by build() first and then by each tap on the hint. explained
// remembers how far it got; the call after the last rule removes the layer and starts the round.
void CarnivalPlay::explain() {
  constexpr const char* rules[] = {"Tap on food to serve customer", "Wrong tap costs 2 sec!",
                                   "4 Food will change position in every 7 seconds after 60 seconds!"};
  auto* layer = child<Walkthrough>(Walkthrough::Tag);
  if (explained == int(std::size(rules))) {
    layer->remove();
    return begin();
  }
  if (!layer) layer = add<Walkthrough>(70, Walkthrough::Tag);
  layer->ShowHint({.at = toWorld({568, 320}),
                   .hand = false,
                   .bubbleOnly = true,
                   .tapText = true,
                   .tapGoesOn = true,
                   .message = rules[explained++]});
}

// ---- the clock

void CarnivalPlay::begin() {
  miniGame.isMiniGameHintRunning = false;
  // Plates must come before guests: think() chooses among the visible ones, and with none there
  // would be nothing to choose from.
  showPlates();
  letIn();
  every(1, "second", [this](float) { second(); });
}

void CarnivalPlay::second() {
  ++played;
  takeTime();
  // Nothing more may happen at the counter once the round has ended.
  if (over) return;
  // Counts the seconds played, not the time left, so wrong taps don't hurry the plates. Four are
  // there from the start, 8 after 10 seconds, 12 after 20 and all 16 after 30; later calls find
  // nothing to show.
  if (played % 10 == 0) showPlates();
  if (played >= 60) swapTick();
  letIn();
}

void CarnivalPlay::takeTime() {
  // Shared by the tick and waste(). The test keeps the time from falling below zero when a wrong
  // tap has just used up the last second.
  if (timeLeft > 0) --timeLeft;
  showScore();
  if (timeLeft > 0) return;
  unschedule("second");
  Touch_Method(1);
  // The count is compared when this fires, not when it is set up, so a customer completed in
  // between still counts.
  once(1, "time is up", [this] { finish(satisfied >= customers); });
}

void CarnivalPlay::showScore() {
  // 75 and 0 go through timeText; below a minute the seconds are padded to two digits, so 9 gives
  // 00:09s.
  clock->setText(timeLeft >= 60 || timeLeft == 0 ? timeText(timeLeft, TimeForm::Minutes)
                                                 : format("00:%.2ds", timeLeft));
  count->setText(format("%d/%d", satisfied, customers));
  bar->run(progressTo(0.05f, float(satisfied) * 100 / float(customers)));
}

void CarnivalPlay::finish(bool won) {
  // The end of the time and the last guest's leaving can both get here. The first one sets over
  // and decides; the other returns.
  if (std::exchange(over, true)) return;
  unschedule("second");
  unschedule("time is up");
  background->run(sequence(wait(0.4f), call([this, won] { carnival::openResult(this, won, satisfied); })));
}

// ---- the counter

void CarnivalPlay::showPlates() {
  for (const size_t end = std::min(shown + 4, foodOn.size()); shown < end; ++shown) {
    MSSprite* food = foodOn[shown];
    plate[shown]->visible = food->visible = true;
    // Lifted by 25 first and then moved down by as much, so each food ends where addCounter() put
    // it.
    food->position.y += 25;
    food->opacity = 0;
    food->run(together(fadeTo(0.2f, 255), moveBy(0.2f, {0, -25})), moving);
  }
}

void CarnivalPlay::swapTick() {
  swapClock->visible = true;
  // Starts from 7, so the first tick, at second 60, shows 06 and zero comes at second 66. The tick
  // after a zero shows 07 again.
  swapIn = swapIn < 1 ? 7 : swapIn - 1;
  swapTime->setText(format("%.2d", swapIn));
  if (swapIn == 0) swapFoods();
}

// Picks four of the visible foods by shuffling a copy; foodOn itself keeps its order. The index of
// a food there therefore says nothing about where it lies after a swap. At least four must be
// visible, which holds since the first plates.
void CarnivalPlay::swapFoods() {
  std::vector<MSSprite*> some(foodOn.begin(), foodOn.begin() + std::ptrdiff_t(shown));
  chance::shuffle(some);
  // The first changes with the third and the second with the fourth, so each of the four really
  // moves.
  constexpr size_t to[] = {2, 3, 0, 1};
  std::array<Vec2, 4> at;
  // All positions are noted before any food is moved, as each one goes to the place of another.
  for (size_t i = 0; i < 4; ++i) at[i] = some[i]->position;
  for (size_t i = 0; i < 4; ++i) {
    // A food may be in the middle of its tap effect. That is cut short here, and the last scaleTo
    // brings it back to full size.
    some[i]->stopActions();
    some[i]->run(sequence(scaleTo(0.2f, {0, 1}), ::place(at[to[i]]), scaleTo(0.2f, 1)), moving);
  }
}

bool CarnivalPlay::onTouchesBegan(const Touch& touch) {
  const Vec2 point = toLocal(touch.location);
  // While the rules are up or after the end, a touch is taken and has no effect.
  if (over || child(Walkthrough::Tag)) return true;
  for (MSSprite* food : foodOn)
    if (food->visible && !food->hasAction(moving) && isTapped(this, food, point)) {
      tap(food);
      return true;
    }
  if (!cross->idle() || !isTapped(this, cross, point)) return true;
  TapEffect(cross);
  ButtonSound();
  leave();
  return true;
}

void CarnivalPlay::tap(MSSprite* food) {
  ButtonSound();
  food->stopActions();  // a quick player taps again before the last tap has faded
  food->scale = 1;
  TapEffect(food);
  // In the order of the array, not of arrival. One tap fulfils one wish, even if several guests
  // want the same food.
  for (Guest& guest : guests) {
    if (!guest.waiting) continue;
    for (Wish& wish : guest.wishes) {
      if (wish.food != food->tag) continue;
      const Vec2 end = serve(guest, wish);
      // A copy flies to the guest. The food itself stays on its plate and can be served again at
      // once.
      picture(this, food->pictureName(), food->position, {.scale = 0.7f, .z = 10})
          ->run(sequence(together(moveTo(0.2f, end), scaleTo(0.2f, 1)), removeSelf()));
      return;
    }
  }
  waste();
}

// A wrong tap costs two seconds.
void CarnivalPlay::waste() {
  const Vec2 end = toLocal(clock->worldPosition());
  picture(this, "MGP_ScoreDec.png", {345, 348}, {.scale = 2, .z = 10})
      ->run(sequence(together(moveTo(1, end), scaleTo(1, 0.8f)), removeSelf()));
  // The first of the two seconds; takeTime() takes the other. With one second left this makes it
  // zero and takeTime() takes no more.
  --timeLeft;
  takeTime();
}

// ---- the guests

void CarnivalPlay::letIn() {
  // Counts those who have come in, not those served, so no more guests appear than the level has.
  if (drawn == customers) return;
  std::vector<int> free;
  for (int place = 0; place < int(std::size(places)); ++place)
    if (std::ranges::none_of(guests, [place](const Guest& guest) { return guest.place == place; }))
      free.push_back(place);
  // Full counter: the next tick tries again. Past this line at most three of the six guests are
  // in, so the search that follows is sure to end.
  if (free.empty()) return;
  while (guests[nextGuest].place >= 0) nextGuest = (nextGuest + 1) % guests.size();

  Guest& guest = guests[nextGuest];
  nextGuest = (nextGuest + 1) % guests.size();  // who has just left is still on his way
  ++drawn;
  // Taken right away, although he still has to walk in, so that the next tick can't give the place
  // to somebody else.
  guest.place = chance::pick(free);
  think(guest);
  const float x = places[guest.place];
  // He may be on his way out from his last visit; those movements would pull against the new ones.
  guest.bubble->stopActions();
  guest.bubble->scale = 0;
  guest.holder->stopActions();
  guest.holder->position = {x, -300};
  // He can be served 1.15 seconds after being let in: 0.5 of waiting, 0.5 of walking, 0.15 for the
  // bubble. The calls keep a reference to him, which stays good because guests is a fixed array.
  guest.holder->run(sequence(wait(0.5f), moveTo(0.5f, {x, 0}), call([&guest] {
                               guest.holder->setZ(1 + guest.place);
                               guest.bubble->run(scaleTo(0.15f, 1));
                             }),
                             wait(0.15f), call([&guest] { guest.waiting = true; })));
}

// One food from the first half of the plates, one from the second.
void CarnivalPlay::think(Guest& guest) {
  // With 8 plates shown the first wish comes from entries 0 to 3 and the second from 4 to 7. The
  // halves don't overlap and no food occurs twice, so his two wishes always differ.
  const int half = int(shown) / 2;
  for (int i = 0; i < 2; ++i) {
    Wish& wish = guest.wishes[size_t(i)];
    const MSSprite* food = foodOn[size_t(half * i + chance::between(0, half - 1))];
    wish.food = food->tag;
    wish.picture->stopActions();
    wish.picture->setPicture(food->pictureName());
    wish.picture->position = {75, i == 0 ? 160.0f : 40.0f};
    wish.picture->scale = 0.7f;
  }
}

Vec2 CarnivalPlay::serve(Guest& guest, Wish& wish) {
  // Measured in this layer, since the flying copy is a child of it while the wish sits in the
  // guest's bubble.
  const Vec2 at = toLocal(wish.picture->worldPosition());
  // Marked before anything is animated, so that a quick second tap on the same food does not count
  // for this wish again.
  wish.food = served;
  // The wait of 0.2 is the flight of the copy in tap(): the wish jumps when the food arrives.
  wish.picture->run(sequence(wait(0.2f), scaleTo(0.15f, 1), scaleTo(0.15f, 0.7f), scaleTo(0, 0)));
  for (const Wish& other : guest.wishes)
    if (other.food != served) other.picture->run(sequence(wait(0.7f), moveTo(0.1f, {75, 100})));
  if (!guest.happy()) return at;

  ++satisfied;
  showScore();
  // From here on tap() passes him over, though he keeps his place until letOut().
  guest.waiting = false;
  guest.bubble->run(sequence(wait(0.7f), scaleTo(0.2f, 0)));
  // Leaves time for the bubble, which is gone after 0.7 + 0.2 seconds.
  guest.holder->run(sequence(wait(1.3f), call([this, &guest] { letOut(guest); })));
  return at;
}

void CarnivalPlay::letOut(Guest& guest) {
  guest.holder->setZ(0);
  // Needs the place and so must stand before it is given up in the next line.
  guest.holder->run(sequence(wait(0.3f), moveTo(0.5f, {places[guest.place], -300})));
  // The place is free while he is still walking off, so the next guest can be sent there without
  // waiting for him.
  guest.place = -1;
  // Checked here and not in serve(), so the last customer is seen off before the result opens.
  if (satisfied >= customers) finish(true);
}

// ---- the way out

void CarnivalPlay::leave() {
  if (!idle() || satisfied >= customers) return;  // the result of who has served all is on its way
  // Set without going through finish(), so no result opens. Should the end of the time still be
  // scheduled, finish() finds over set and returns.
  over = true;
  unschedule("second");
  carnival::leave(this, false);
}

void CarnivalPlay::backKey() {
  // The key is ignored while one of these lies on top; after that an open result takes it, and
  // otherwise it leaves the game like the cross.
  for (const int tag : {screens::Loading, screens::SyncProgress, screens::Gift, screens::DownloadRunning})
    if (child(tag)) return;
  if (child(Walkthrough::Tag) || isInAppRunning()) return;
  if (auto* result = child<Popup>(screens::MiniGameResult)) return result->back();
  leave();
}

}  // namespace

std::unique_ptr<Scene> carnival::play() { return sceneOf<CarnivalPlay>(); }
