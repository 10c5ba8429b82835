/*
 * Gives tests a game that starts the same way each time and runs on a clock they control. SetUp
 * clears the store, fixes chance and time, and puts up an empty scene. Tests then let time pass
 * with run or play, which both step through frame, and look for texts or pictures with sees.
 * mktime is replaced for the whole test program, so that missing hours behave as on phones.
 */
#include "tests/game.h"

#include <dlfcn.h>

#include <cmath>
#include <cstdlib>
#include <ctime>
#include <sstream>

#include "app/script.h"
#include "app/trucks.h"
#include "bridge/host.h"
#include "core/progress/trucks.h"
#include "core/ui/text.h"
#include "engine/art/artwork.h"
#include "engine/art/names.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/label.h"
#include "engine/sprite.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "social/services.h"

// As on phones: an hour that summer time leaves out is no time, -1.
extern "C" std::time_t mktime(std::tm* date) noexcept {
  // This function hides the library's mktime, so RTLD_NEXT looks for the next one of that name; a
  // plain call would come back here without end.
  static const auto desktops = reinterpret_cast<std::time_t (*)(std::tm*)>(dlsym(RTLD_NEXT, "mktime"));
  // timegm ignores time zones, so it turns two dates into numbers that differ only if the clock on
  // the wall does. Where clocks jump from 2:00 to 3:00, 2:30 comes back as another time and gives
  // -1. A 32 December passes, as both sides are carried over alike.
  const auto onTheWall = [](std::tm copy) { return timegm(&copy); };
  const std::tm asked = *date;
  const std::time_t time = desktops(date);
  if (asked.tm_isdst >= 0 || onTheWall(*date) == onTheWall(asked)) return time;
  *date = asked;
  return -1;
}

// Names already in the earlier list are left out, so the result can be added to it.
std::string unlistedPictures(const std::string& before) {
  std::string lines;
  for (const Picture* picture : pictures::all())
    if (const std::string line = picture->name + "\n";
        !names::isAsked(picture->name) && before.find(line) == before.npos)
      lines += line;
  return lines;
}

void freshGame() {
  store::open("");
  store::clear();
  forgetRun();
  forgetProfile();
  chance::seed(1);
  sysclock::freeze(1764590400);
}

// Keeps the store, so a test can go on as after a restart; freshGame clears it first.
void forgetRun() {
  director::reset();
  OfThisRun::forget();
  listTrucks();
  host::reset();
  loadTranslations();
  fitCanvas({IPAD_WIDTH, IPAD_HEIGHT});
}

namespace {

void frame(float seconds) {
  // The clock goes first, so that the scene already sees the time of this frame.
  sysclock::advance(seconds);
  director::frame(seconds);
}

bool shows(const Node& node, const std::string& text) {
  // A hidden node hides all below it, whatever their own state. Texts and picture names must match
  // as a whole.
  if (!node.visible) return false;
  const auto* label = dynamic_cast<const Label*>(&node);
  const auto* sprite = dynamic_cast<const Sprite*>(&node);
  if ((label && label->text() == text) || (sprite && sprite->pictureName() == text)) return true;
  for (const Node* child : node.children())
    if (shows(*child, text)) return true;
  return false;
}

}  // namespace

void GameTest::SetUp() {
  freshGame();
  director::replace(std::make_unique<Scene>());
  screen = director::scene()->add<Layer>();
}

void GameTest::TearDown() {
  director::reset();
  // The zone belongs to the process and would otherwise stay for the next test.
  travelTo("UTC");
}

void GameTest::travelTo(const std::string& zone) {
  setenv("TZ", zone.c_str(), 1);
  tzset();
}

void GameTest::run(float seconds) {
  // Sixty frames a second, rounded to whole ones: 0.25 seconds are 15 frames.
  for (long frames = std::lround(seconds * 60); frames > 0; --frames) frame(1 / 60.0f);
}

void GameTest::play(const std::string& commands) {
  std::istringstream lines(commands);
  EXPECT_TRUE(script::play(lines, "script", frame));
}

bool GameTest::sees(const std::string& text) const { return director::scene() && shows(*director::scene(), text); }
