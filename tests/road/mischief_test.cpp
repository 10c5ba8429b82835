/*
 * Plays at random against every truck's level and every hub screen. For each tag the generator is
 * seeded, a random new game is built, the screen is opened, and random acts follow, each with some
 * simulated frames after it. The frames check the rules for popups, and each touch checks that
 * nothing below the front popup starts moving. At the end the host is made sensible again and a
 * way out has to be found. The fixture draws its random numbers from dice alone, so the same seed
 * and tag draw the same numbers. The first complaint ends the visit and prints the trail of recent
 * acts.
 */
#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <functional>
#include <memory>
#include <random>

#include "app/application.h"
#include "app/defaults.h"
#include "app/sight.h"
#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/account.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/trucks.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "save/cloud.h"
#include "save/online.h"
#include "tests/hub/hub_test.h"
#include "tests/road/player.h"

// A child has got hold of the phone: it taps, drags and presses back, puts the game away and sets the date, and the
// host answers now this, now that. Every screen stands that and lets go again; no touch reaches what lies below a
// popup, and those that open by themselves come one at a time, never in a lesson.
//
//   ACTS=10000 SEED=2 SCREEN=1219 ./test Mischief     longer, otherwise, and on that screen alone

namespace {

// Text that isn't a number gives 0: for SCREEN that means no restriction, for ACTS no visit at
// all.
long wish(const char* name, long otherwise) {
  const char* value = std::getenv(name);
  return value ? std::atol(value) : otherwise;
}

class Mischief : public HubTest {
 protected:
  // Replaces the inherited setup, because newGame prepares a fresh game for each of the many
  // visits within one test.
  void SetUp() override {}

  // Both ends are included: any(0, 3) > 0 holds three times in four, and any(0, 2) as a condition
  // two times in three.
  int any(int from, int to) { return std::uniform_int_distribution(from, to)(dice); }
  template <class List>
  const auto& oneOf(const List& list) {
    // The list must not be empty, and it has to outlive the result, which refers into it.
    return list[size_t(any(0, int(std::size(list)) - 1))];
  }

  // ---- before

  void newGame() {
    freshGame();
    sysclock::advance(86400.0 * any(0, 400));
    host::answer("isInternetConnected", any(0, 3) > 0);
    host::answer("checkAutoTime", true);
    device.IsUpdateCompulsary = false;
    InitDefaultConfiguration();
    director::replace(std::make_unique<Scene>());
    if (any(0, 2)) {
      account.isSignIn = true;
      account.UserID = "me01";
    }
    // Each user's TeamID is tossed without regard to the team's own list, which names anna and
    // me01 in any case, so the two tables may disagree.
    for (const char* user : {"me01", "anna", "bert", "carl"})
      online.LBUserDetailsNew[user] = {
          {"ID", user}, {"DisplayName", user}, {"ReachLevel", "40"}, {"TeamID", any(0, 1) ? "anna" : "0"}};
    online.LBTeamDetailsNew["anna"] = {
        {"TeamID", "anna"}, {"TeamName", "Snow"}, {"TeamType", "Public"}, {"anna", "anna"}, {"me01", "me"}};
    // Three games in four get a number from 2 to 60, the rest one from 60 to 1300, which favours
    // the early game without leaving out the late one.
    reach(any(0, 3) ? any(2, 60) : any(60, 1300));
    Common::setConfigObj(current.RunningTruck);
  }

  void openMap() {
    director::replace(trucks::map(current.RunningTruck));
    pass(1.5f);
  }

  // Tags up to TruckCount mean a level of that truck, greater ones a screen of the hub; the test
  // counts through both in one range.
  void openScreen(int tag) {
    newGame();
    if (tag <= TruckCount) {
      current.RunningTruck = tag;
      play(format("level %d %d %d %d", tag, any(1, getTruckLevels(tag)), any(1, 3), any(0, 3)));
      return pass(float(any(0, 8)));
    }
    openMap();
    static const std::string texts[] = {"", "", "anna", "me01", "nobody", "starterpack"};
    // Half the time the map's hint is taken off. If a lesson is still available after that, the
    // screen isn't opened and the visit spends its acts on the map.
    if (any(0, 1)) RZUI_TopPanel::onScreen()->removeHint();
    if (hints.isHintAvailable) return;  // it is that lesson's turn
    const int argument = any(0, 1) ? any(0, 3) : any(0, TruckCount);
    if (screens::isPopup(tag) || tag == screens::World) return hub::openPopup(tag, argument, oneOf(texts));
    hub::openPopup(screens::Community);  // the others lie on one of these
    // If Community did not open there is no parent to lie on, and the acts go to whatever is on
    // the screen.
    if (Node* below = front()) screens::open(tag, {.parent = below, .argument = argument, .text = oneOf(texts)});
  }

  // ---- meanwhile

  void pass(float seconds) {
    // Twenty frames make a second, and at least one is run, so pass(0) still moves the game on;
    // pass(1.5f) runs 30.
    for (int frames = std::max(1, int(seconds * 20)); frames > 0 && !director::ended(); --frames) {
      // The lesson and the number of popups are read before the frame, since the frame itself may
      // end the one and change the other.
      const bool lesson = hints.isHintAvailable && hints.IsLevelScreenRunning;
      const size_t before = popups().size();
      sysclock::advance(0.05);
      director::frame(0.05f);
      sinceTouch += 0.05f;
      const std::vector<int> now = popups();
      // The trail gets an entry only when the open popups change; otherwise idle frames would push
      // the acts out of it.
      if (now != lastSeen) {
        std::string tags;
        for (const int tag : lastSeen = now) tags += format(" %d", tag);
        tell("[" + tags + "]");
      }
      // Counts frames in a row with more than one popup. The complaint comes at exactly the third,
      // so a short overlap passes and a long one is reported once.
      crowded = now.size() > 1 ? crowded + 1 : 0;  // one that leaves takes a frame to shrink
      if (crowded == 3) complain("there are two popups");
      const bool byItself = !before && !now.empty() && now[0] != screens::LevelStart;  // to which lessons lead
      // A popup within two seconds of a touch is taken for the answer to that touch. Only the step
      // from no popup to one counts here.
      if (lesson && byItself && sinceTouch > 2) complain("a popup came in a lesson");
    }
  }

  // A popup shrunk to nothing counts as gone, and SyncProgress may lie beside another one without
  // a complaint. Without a top panel the list is empty.
  static std::vector<int> popups() {  // of the hub
    std::vector<int> tags;
    if (RZUI_TopPanel* panel = RZUI_TopPanel::onScreen())
      for (const Node* child : panel->children())
        if (screens::isPopup(child->tag) && child->tag != screens::SyncProgress && child->scale.x > 0)
          tags.push_back(child->tag);
    return tags;
  }

  // How much goes on below the popup in front. No touch changes that before the next frame.
  static int bustle(const Node* front) {
    // Relies on sight::nodes listing from back to front: it sums the running actions up to the
    // popup and stops there. For a popup that isn't listed the sum would cover everything.
    int actions = 0;
    for (const auto& [node, depth] : sight::nodes()) {
      if (node == front) break;
      actions += node->actionCount();
    }
    return actions;
  }
  static Popup* front() {  // the bonus levels are a place as the map is
    // The last popup listed wins, as it lies furthest in front.
    Popup* front = nullptr;
    for (const auto& [node, depth] : sight::nodes())
      if (auto* popup = dynamic_cast<Popup*>(node); popup && popup->tag != screens::BonusLevel) front = popup;
    return front;
  }

  void touch(Vec2 from, Vec2 to) {
    tell(format("%g %g", double(std::round(from.x)), double(std::round(from.y))));
    if (to != from) tell(format("  to %g %g", double(std::round(to.x)), double(std::round(to.y))));
    // The sum is taken right before touchBegan and again right after it, with no frame between, so
    // a rise can only come from the touch. The popup is tested again because the touch may have
    // removed it.
    const Watch<Popup> popup = front();
    const int before = popup ? bustle(popup) : 0;
    sinceTouch = 0;
    director::touchBegan(0, from);
    if (popup && bustle(popup) > before) complain("a touch went through");
    // Up to 5 apart the two points make a tap. A longer way is gone in four equal moves with a
    // frame before each: from x 100 to 500 by way of 200, 300 and 400.
    if (from.distance(to) > 5)
      for (int step = 1; step <= 4; ++step) {
        pass(0.05f);
        director::touchMoved(0, from + (to - from) * (float(step) / 4));
      }
    // The frames of a drag have let this grow, and lifting the finger is what sets most buttons
    // off.
    sinceTouch = 0;
    // One touch in 51 is cancelled instead of ended, as when the system takes it away.
    any(0, 50) ? director::touchEnded(0, to) : director::touchCancelled(0);
  }
  Vec2 anywhere() { return {float(any(0, 1136)), float(any(0, 640))}; }
  Vec2 something() {  // mostly what lies in front
    const auto seen = sight::nodes();
    for (int tries = 0; tries < 20 && !seen.empty(); ++tries) {
      // Three times in four only the last third is drawn from: of 90 nodes those from 60 to 89.
      // Very small and very wide nodes are passed over, and after twenty misses any point will do.
      const int first = any(0, 3) ? int(seen.size()) * 2 / 3 : 0;
      const Node& node = *seen[size_t(any(first, int(seen.size()) - 1))].node;
      if (node.width() > 20 && node.width() < 500 && sight::onCanvas(node)) return sight::centre(node);
    }
    return anywhere();
  }

  void away(float seconds) {
    tell(format("away %g", double(seconds)));
    application::toBackground();
    // The time jumps while no frame runs, so the game finds all of it gone at once when it
    // returns.
    sysclock::advance(double(seconds));
    application::toForeground();
  }

  void hostSays() {
    using namespace AndroidJNI;
    // The table is static, so its entries are handed the running test instead of capturing it. The
    // trail names an entry by its index here: news 5 is InAppPurchased. They arrive whether or not
    // the game waits for them.
    static const std::function<void(Mischief&)> news[] = {
        [](Mischief&) { getReward(); },
        [](Mischief&) { FullAdClosedCallback(); },
        [](Mischief&) { SignInSuccessfully(); },
        [](Mischief&) { SignOutSuccessfully(); },
        [](Mischief&) { SignInCancelOrDone(); },
        [](Mischief& m) { InAppPurchased(productFlag(m.any(1, 56))); },
        [](Mischief& m) { getDownloadPercentage(std::to_string(m.any(0, 100))); },
        [](Mischief&) { DownloadFinishCallback(); },
        [](Mischief& m) { downLoadCancelCallback(m.any(0, 1)); },
        [](Mischief&) { ShowToast("Hello"); },
        [](Mischief&) { DataSave::LBDataUpdateSuccessCB(); },
        [](Mischief&) { DataSave::LBDataUpdateFailCB(); },
        [](Mischief&) { DataSave::LBUserUpdateSuccessCB(); },
        [](Mischief&) { DataSave::LBUserUpdateFailCB(); },
        [](Mischief&) { DataSave::readDataFailCallback(); },
        [](Mischief&) { DataSave::readDataAllDoneCalback(); },
        [](Mischief& m) { device.IsDeviceTimeAuto = m.any(0, 1); },
        [](Mischief&) { demoClass::ShowMemoryPopup(); },
        [](Mischief&) { online.LBTeamDetailsNew.clear(), ++online.changes; },
    };
    const auto asked = host::calls();
    // Once the game has asked the host something, two times in three one of those questions gets a
    // new yes or no instead of a piece of news.
    if (!asked.empty() && any(0, 2)) {
      const std::string method = oneOf(asked).method;
      const bool yes = any(0, 1);
      tell(method + (yes ? ": yes" : ": no"));
      return host::answer(method, yes);
    }
    const int which = any(0, int(std::size(news)) - 1);
    tell(format("news %d", which));
    news[which](*this);
  }

  void tell(const std::string& what) {
    story += " | " + what;
    // Keeps the trail short by dropping its oldest 500 characters, so it may begin in the middle
    // of an entry.
    if (story.size() > 1500) story.erase(0, 500);
  }

  // Stays down while the other one goes on.
  void secondThumb() {
    const Vec2 at = something();
    // Down and up are drawn without regard to what came before, so a second press or a lift
    // without a press happens too. The id 1 keeps it apart from the finger in touch, which is 0.
    const bool down = any(0, 1);
    tell(format("%s %g %g", down ? "thumb" : "lifted", double(std::round(at.x)), double(std::round(at.y))));
    down ? director::touchBegan(1, at) : director::touchEnded(1, at);
    sinceTouch = 0;
  }

  void act() {
    constexpr float pauses[] = {0, 0, 0.1f, 0.3f, 0.6f, 1};
    constexpr double moves[] = {-86400, -3600, 60, 3600, 86400, 86400 * 31};
    // Of 100 draws 5 move the second thumb, 45 tap a node, 10 tap anywhere, 15 drag, 8 press back,
    // 4 put the game away, 3 set the clock and 10 let the host speak.
    const int what = any(0, 99);
    if (what < 5) {
      secondThumb();
    } else if (what < 50) {
      const Vec2 at = something();
      touch(at, at);
    } else if (what < 60) {
      const Vec2 at = anywhere();
      touch(at, at);
    } else if (what < 75) {
      touch(something(), anywhere());
    } else if (what < 83) {
      tell("back");
      director::keyReleased(Key::Back);
    } else if (what < 87) {
      away(float(any(0, 1) ? any(0, 10) : any(0, 100000)));
    } else if (what < 90) {
      const double seconds = oneOf(moves);
      tell(format("clock %g", seconds));
      // Unlike away, this moves the time while the game is in front, and it may go back by up to a
      // day.
      sysclock::advance(seconds);
    } else {
      hostSays();
    }
    pass(oneOf(pauses));
  }

  // ---- and then

  // With the host back to its senses, the usual buttons and back keys lead to a map or title with nothing on it.
  bool canBeLeft() {
    // The reset has to come before the new answers, as it drops those given so far.
    host::reset();
    host::answer("isInternetConnected", true);
    host::answer("checkAutoTime", true);
    device.IsDeviceTimeAuto = true;
    pass(12);
    Player player;
    tell("LEAVES");
    // Every fourth try plays on in a lesson if there is one, and one in eight presses back even
    // where a button would lead out. The others look for an exit button and press back only if
    // there is none.
    for (int tries = 0; tries < 200; ++tries) {
      if (director::ended() || isHome()) return true;
      sinceTouch = 0;
      if (tries % 4 == 2 && inLesson()) {
        for (int taps = 0; taps < 3 && player.act(); ++taps) pass(0.1f);  // burnt food wants quick ones
      } else if (tries % 8 == 1 || !pressExit()) {
        director::keyReleased(Key::Back);
      }
      pass(0.8f);
    }
    return false;
  }
  static bool isHome() {
    const bool title = std::ranges::any_of(director::scene()->children(), application::isTitle);
    // A bonus level doesn't stand in the way, since front passes over it.
    return (title || RZUI_TopPanel::onScreen()) && !front() && !hints.isHintAvailable;
  }
  static bool inLesson() {
    const auto seen = sight::nodes();
    return std::ranges::any_of(seen, [](const auto& each) { return dynamic_cast<const Walkthrough*>(each.node); });
  }
  static bool pressExit() {  // of the popup in front
    constexpr const char* exits[] = {"Exit",
                                     "No",
                                     "OK",
                                     "JQ1_RE_CMNClose1.png",
                                     "CMNSC9_ClosePink.png",
                                     "CMNSC9_ClosePurple.png",
                                     "CloseMoreApps.png",
                                     "Claim",
                                     "Collect",
                                     "Tap To Claim"};
    const Popup* popup = front();
    // The names are tried in their order, so Exit goes before Claim. A button counts only if the
    // popup in front is among its ancestors; without a popup nothing is pressed and the caller
    // turns to back.
    for (const char* name : exits)
      for (const Node* button : sight::buttons(name))
        for (const Node* node = button; node && popup; node = node->parent())
          if (node == popup) {
            director::touchBegan(0, sight::centre(*button));
            director::touchEnded(0, sight::centre(*button));
            return true;
          }
    return false;
  }

  void complain(const std::string& what) {
    std::string on;
    for (const auto& [node, depth] : sight::nodes())
      if (dynamic_cast<const Layer*>(node) && (node->tag >= 0 || dynamic_cast<const Popup*>(node)))
        on += format(" %s/%d", typeid(*node).name(), node->tag);
    ADD_FAILURE() << what << " after " << acts << " acts, in lesson " << hints.SelectedHintActivity
                  << hints.isHintAvailable << " on" << on << '\n'
                  << story;
    // The failure doesn't stop the test by itself: this flag ends the acts, spares the attempt to
    // leave and skips the tag's remaining visits.
    spoilt = true;
  }

  void visit(int tag, int count) {
    SCOPED_TRACE(format("screen %d", tag));
    spoilt = false;
    story.clear();
    openScreen(tag);
    for (acts = 0; acts < count && !spoilt && !director::ended(); ++acts) act();
    // The second thumb may still be down and must not disturb the way out.
    director::touchCancelled(1);
    if (!spoilt && !canBeLeft()) complain("can't be left");
  }

  std::mt19937 dice;
  float sinceTouch = 0;
  int acts = 0, crowded = 0;
  std::string story;
  std::vector<int> lastSeen;
  bool spoilt = false;
};

TEST_F(Mischief, EveryScreenStandsItAndLetsGo) {
  // Acts come in portions, each from a new game, and ACTS is rounded up to whole ones: 100 makes
  // three visits of 40.
  constexpr int atOnce = 40;
  constexpr int parts[] = {
      screens::Loading,        screens::SyncProgress,        screens::LevelStart,  // of something else
      screens::CarRacePlayers, screens::SpringSeasonPlayers, screens::LikeFeverPlayers, screens::OtherGames};
  const long wanted = wish("ACTS", 40), seed = wish("SEED", 1), only = wish("SCREEN", 0);
  for (int tag = 1; tag < 9000; ++tag) {
    if ((only && tag != only) || (tag > TruckCount && !screens::has(tag)) || std::ranges::count(parts, tag)) continue;
    for (long done = 0; done < wanted; done += atOnce) {
      // Gives each portion a seed of its own: with SEED=2 the third one has number 2000002. Since
      // tags stay below 9000, number * 9000 + tag differs for each pair until it is cut to 32
      // bits.
      const long number = seed * 1000000 + done / atOnce;
      dice.seed(uint32_t(number * 9000 + tag));
      visit(tag, atOnce);
      if (spoilt) break;
    }
  }
}

}  // namespace
