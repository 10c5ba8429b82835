/*
 * Shows a row of truck cards over the hub and takes the player to the one he taps. The screen is
 * made once, then shown and hidden by open() and close(). showCards() rebuilds the whole row, so
 * cards are looked up by tag and not kept. A tap goes to choose(), which closes, asks for keys or
 * calls travelTo(). newTruck carries a just unlocked truck from open() to close(), and
 * list->enabled tells whether the screen can still be closed.
 */
#include "hub/world/world.h"

#include <algorithm>
#include <map>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/players.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/downloads/bar.h"
#include "hub/keys.h"
#include "hub/services.h"
#include "hub/world/card.h"
#include "save/online.h"
#include "save/records.h"

WorldScreen worldScreen;
const OfThisRun worldScreenRun{worldScreen};

namespace {

constexpr float cardWidth = 281, margin = 30;
constexpr float scrollTime = 0.5f;  // to the player's truck
constexpr int above = 10000;        // of this screen's popups

class World : public Popup {
 public:
  World() : Popup({.name = "", .tick = 0.25f}) {}

  void open();
  void close() override;
  bool isOpen() const { return visible; }

 private:
  void build() override;
  float enter() override { return 0; }  // with `open`
  void update(float) override;

  void showCards();
  void addPlayers(Node* card, const std::vector<std::string>& players);
  void addBonusCard();
  void scrollToCard();

  void choose(int truck);
  void travelTo(int truck);
  void enterBonusLevels();

  int shownTruck() const { return newTruck ? newTruck : current.RunningTruck; }

  ScrollView* list = nullptr;
  MSSprite* cross = nullptr;
  int newTruck = 0;  // was just unlocked: the player goes there next
};

void World::build() {
  picture(this, "WPBG.png", {568, 320}, {.z = -1});
  background->visible = false;
  Label* title = text(mainLayer, "Truck Selection", {568, 568}, 80, {400, 80}, {.outline = {152, 56, 22}, .width = 1});
  StringConvertToUpperCase(title);
  cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", {WidthAdjust - NotchPixel + 1085, 596}, {.z = 11});
  mainLayer->add<DownloadBar>(10)->position = {950, 580};

  list = mainLayer->add<ScrollView>(0, -1, Size{IPAD_WIDTH1, 550}, false);
  list->position = Vec2{568, 230} - list->size().centre();
  list->enabled = false;
  button(cross, [this] { close(); }, {0.1f, 1});
  visible = false;
  DisableTouch();
}

// ---- open and closed

void World::open() {
  PopupIn_SFX();
  loadLeaderBoardTexturePack();
  visible = true;
  // A close() less than 0.4 s ago has still to switch touches off, which would leave the reopened
  // screen dead.
  unschedule("gone");
  EnableTouch();
  list->enabled = true;
  const bool finished = std::exchange(worldScreen.IsTruckCompleteWorldOpen, false);
  // The comparison adds 1 or 0: from truck 3 it gives 4 if that is unlocked, else 3. It comes
  // before showCards(), which marks shownTruck() as current.
  if (finished) newTruck = current.RunningTruck + (getTruckStatus(current.RunningTruck + 1) == 1);
  showCards();
  scrollToCard();
  RZPopupJellyEffect(cross, 0.2f);
  if (!finished) return mainLayer->run(wait(scrollTime + 0.1f));  // no card is taken that only passes by a finger

  // A locked card lies over the new one for half a second; its removal reveals the open card as
  // the celebration starts.
  truckCard(list->inner(), newTruck, CardState::Locked)->run(sequence(wait(0.5f), removeSelf()));
  // After 1.8 s the screen closes itself, and close() travels to the new truck. If that isn't
  // downloaded, the screen stays open.
  mainLayer->run(
      sequence(wait(0.5f), call([this] { celebrate(list->inner()->child(newTruck)); }), wait(1.3f), call([this] {
                 if (isTruckDownloaded(newTruck)) close();
               })));
}

void World::close() {
  if (!list->enabled) return;  // already on the way to a truck
  list->enabled = false;
  // Ends a celebration under way, whose later steps still need newTruck.
  mainLayer->stopActions();
  visible = false;
  once(0.4f, "gone", [this] { DisableTouch(); });  // a hurried second tap isn't for the map
  position = parked;
  for (Node* child : children())
    if (screens::isPopup(child->tag)) child->remove();  // unseen, it would go on taking all touches
  // Cleared before travelling, so that it doesn't count at the next opening. The hub's own popups
  // come only if no journey starts.
  const int next = std::exchange(newTruck, 0);
  const bool wasDue = take(key::isOpenTruckSelection);
  if (next && isTruckDownloaded(next)) return Common::navigateToLevelScreenCommon(next);
  if (wasDue) hub::autoOpenPopup();
}

void World::update(float) {
  if (take(key::isFileDownloadSuccess) && isOpen()) showCards();
}

// ---- the cards

// The others, by the truck that they have come to.
std::map<int, std::vector<std::string>> playersByTruck() {
  std::map<int, std::vector<std::string>> players;
  for (const auto& [id, record] : online.LBUserDetailsNew)
    if (id != account.UserID) players[record.number("ReachTruck")].push_back(id);
  return players;
}

void World::showCards() {
  const auto players = playersByTruck();
  list->inner()->removeChildren();
  for (const int truck : TruckSequence) {
    const bool unlocked = getTruckStatus(truck) == 1;
    Button* card = truckCard(list->inner(), truck,
                             !unlocked               ? CardState::Locked
                             : truck == shownTruck() ? CardState::Current
                                                     : CardState::Open);
    button(card, [this, truck] { choose(truck); }, {0.1f, 0.5f});
    if (const auto here = players.find(truck); here != players.end()) addPlayers(card, here->second);
  }
  const bool bonus = isEventActive(event::BonusLevel, false);
  if (bonus) addBonusCard();
  // bonus counts as 1 or 0: with 10 trucks and the bonus card the row is 281 * 11 + 30 = 3121
  // wide.
  list->setInnerSize({cardWidth * float(TruckCount + bonus) + margin, list->height()});
}

void World::addPlayers(Node* card, const std::vector<std::string>& players) {
  constexpr size_t most = 3;
  slice(card, "SC9_ProfilePicBlackBG.png", bottom(0, 150), {235, 90}, {.z = 5});
  for (size_t i = 0; i < std::min(players.size(), most); ++i) {
    const Face face = faceOf(players[i]);
    Button* plate =
        pushButton(card, "SC9_ProfilePicBlackBG.png", {49 + 75 * int(i), 148}, {75, 90}, {}, {.z = 10, .opacity = 0});
    portrait(plate, mid(), face, 82);
    // The id is copied, because players belongs to a map that ends with showCards().
    button(plate,
           [this, id = players[i]] { screens::open(screens::Profile, {.parent = this, .z = above, .text = id}); });
  }
}

void World::addBonusCard() {
  // One place after the last truck, by the same sum as in truckCard(). The action is attached to
  // the whole card, not to the Play button.
  Button* card = pushButton(list->inner(), "BonusLvl_Card.png", {cardWidth * TruckCount + 175, 305}, {}, {}, {.z = 1});
  picture(card, "BonusLvl_CardStar.png", top(0, -78));
  lettering(card, "BonusLvl_CardText.png", "Bonus", top(0, -162), 50, {220, 60},
            {.colour = {255, 255, 0}, .outline = {103, 0, 0}, .width = 2});
  textButton(card, "JQ1_RE_CMNBtn1.png", bottom(0, 81), {225, 81}, "Play", 50);
  button(card, [this] { enterBonusLevels(); }, {0.15f, 0.5f});
}

// To the player's own truck, or to that of a player whom he visits. Who has finished all goes on with the bonus levels.
void World::scrollToCard() {
  constexpr int nearStart = 5, nearEnd = TruckCount - 3;
  const int visited = key::UserProfileReachTruck;
  // A visit counts once: the next opening goes to the player's own truck again.
  key::UserProfileReachTruck = -1;
  const int truck = visited > 0 ? visited : shownTruck();
  const Node* card = list->inner()->child(truck);
  if (visited > 0 && card)
    slice(list->inner(), "Sc9_WPBoxBackYellowBG.png", card->position, {320, 485})
        ->run(forever(sequence(fadeTo(0.3f, 150), wait(0.05f), fadeTo(0.3f, 255))));

  const bool toEnd = truck > nearEnd || (visited < 1 && isEventActive(event::BonusLevel, false));
  // Trucks 1 to 4 scroll to the start, the last three to the end. Between them the card's place
  // becomes a percentage: truck 5 at 1299 in a row 2840 wide gives about 45.7.
  const float there = toEnd ? 100 : truck < nearStart ? 0 : 100 * card->position.x / list->innerSize().width;
  list->scrollTo(there, scrollTime);
}

// ---- where a tap leads

void World::choose(int truck) {
  if (!isOpen()) return;  // closed since the tap
  // During a bonus level his own truck is a journey too, since travelTo() turns that mode off.
  if (truck == current.RunningTruck && !bonusLevel.IsBonusLevelEnable) {
    newTruck = 0;  // he stays
    return close();
  }
  if (getTruckStatus(truck) != 1)
    return void(openNotEnoughKeys(this, truck, Common::getRequiredKeyToUnlockTruck(truck), true));
  if (Common::fetchTruck(truck)) travelTo(truck);
}

void World::travelTo(int truck) {
  key::isOpenTruckSelection = false;  // the player has answered
  bonusLevel.IsBonusLevelEnable = false;
  current.RunningTruck = truck;
  showCards();
  // From here close() returns at once, so the cross can't call off the journey during the 4 s
  // wait. open() turns the list on again.
  list->enabled = false;
  current.isNavigateToLevelScreen = false;
  openLoadingScreen(this);
  mainLayer->run(sequence(wait(4), call([truck] { Common::navigateToLevelScreenCommon(truck); })));
}

void World::enterBonusLevels() {
  // The bool is ignored: the bonus levels open however the waiting ended. The flag is cleared
  // before close(), which could otherwise open the hub's popups as well.
  const auto enter = [this](bool) {
    key::isOpenTruckSelection = false;
    close();
    hub::openPopup(popupOf(event::BonusLevel));
  };
  // Without a login no record is needed; otherwise the player's own must have arrived, unless
  // there is no connection to bring it.
  const auto ready = [] { return !isAnyLogin() || online.me(); };
  if (ready() || !demoClass::CheckInternetConnection()) return enter(true);
  DataSave::LBSetBothListener();
  waitFor(this, ready, enter);
}

}  // namespace

Node* addWorldScreen(Node* hubPanel) { return openPopup<World>(hubPanel, 999, screens::World); }
// The casts aren't checked, so the node must come from addWorldScreen(). Of these three, only
// isWorldScreenOpen() accepts null.
void enterWorldScreen(Node* world) { static_cast<World*>(world)->open(); }
bool isWorldScreenOpen(const Node* world) { return world && static_cast<const World*>(world)->isOpen(); }
void closeWorldScreen(Node* world) { static_cast<World*>(world)->close(); }
