/*
 * Feeds SDL's event queue and checks what the window makes of it: touches in canvas coordinates,
 * text and keys for the edited field or the scene, news of resizing and of being away. Events
 * pushed by the helpers wait in the queue until window::pump() works them off in order, so the
 * checks come after it. Two tests save the drawn picture as PNG, decode it and look at single
 * pixels on both sides of an edge. The director outlives a test, so the fixture resets it before
 * and after.
 */
#include "engine/window.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

#include "engine/director.h"
#include "engine/files.h"
#include "engine/surface.h"
#include "engine/widgets.h"

namespace {

// A window twice as wide as high: the canvas stands in its middle, 0.625 times its size, with a rim of 45 pixels.
struct WindowTest : testing::Test {
  void SetUp() override {
    director::reset();
    director::setCanvas({1136, 640});  // another test's may be wider
    ASSERT_TRUE(window::open({800, 400}, false));
    director::replace(std::make_unique<Scene>());
  }
  void TearDown() override {
    window::close();
    director::reset();
  }
  void send(SDL_Event event) { SDL_PushEvent(&event); }
  // SDL_Event is a union, so the type decides which member may be filled; motion and button events
  // keep x and y in different ones.
  void click(uint32_t type, int x, int y) {
    SDL_Event event{};
    event.type = type;
    if (type == SDL_MOUSEMOTION) {
      event.motion.x = x;
      event.motion.y = y;
    } else {
      event.button.button = SDL_BUTTON_LEFT;
      event.button.x = x;
      event.button.y = y;
    }
    send(event);
  }
  void key(uint32_t type, SDL_Keycode code) {
    SDL_Event event{};
    event.type = type;
    event.key.keysym.sym = code;
    send(event);
  }
};

TEST_F(WindowTest, TheMouseTouchesTheCanvasWhereItPoints) {
  std::vector<Vec2> heard;
  director::scene()->onTouch({.began = [&](const Touch& t) { return heard.push_back(t.location), true; },
                              .moved = [&](const Touch& t) { heard.push_back(t.location); },
                              .ended = [&](const Touch& t) { heard.push_back(t.location); },
                              .cancelled = {}});
  click(SDL_MOUSEMOTION, 10, 10);
  click(SDL_MOUSEBUTTONDOWN, 10, 200);  // in the rim
  click(SDL_MOUSEBUTTONUP, 10, 200);
  // The window counts y from the top, the canvas from the bottom. So (45, 400) is the canvas's
  // corner (0, 0), and (400, 200) becomes ((400 - 45) / 0.625, (400 - 200) / 0.625) = (568, 320).
  click(SDL_MOUSEBUTTONDOWN, 45, 400);
  click(SDL_MOUSEMOTION, 400, 200);
  click(SDL_MOUSEBUTTONUP, 755, 0);
  EXPECT_TRUE(window::pump());
  ASSERT_EQ(heard.size(), 3u);
  const Vec2 expected[] = {{0, 0}, {568, 320}, {1136, 640}};
  for (int i = 0; i < 3; ++i) EXPECT_LT(heard[i].distance(expected[i]), 0.01f) << i;
}

TEST_F(WindowTest, KeysGoToTheFieldThatIsEdited) {
  int backs = 0;
  director::scene()->onKey([&](Key key) { backs += key == Key::Back; });
  auto* field = director::scene()->add<EditBox>(0, -1, Size{200, 40}, "");
  field->edit();
  SDL_Event text{};
  text.type = SDL_TEXTINPUT;
  SDL_strlcpy(text.text.text, "Küche!", sizeof text.text.text);
  send(text);
  key(SDL_KEYDOWN, SDLK_BACKSPACE);
  key(SDL_KEYUP, SDLK_ESCAPE);  // closes the field only
  window::pump();
  EXPECT_EQ(field->text(), "Küche");
  EXPECT_EQ(EditBox::editing(), nullptr);
  EXPECT_EQ(backs, 0);
  // With no field open, the same key now reaches the scene as Back.
  key(SDL_KEYUP, SDLK_ESCAPE);
  window::pump();
  EXPECT_EQ(backs, 1);
  field->edit();
  window::pump();
  SDL_StopTextInput();  // as a phone does when it puts its keyboard away
  window::pump();
  EXPECT_EQ(EditBox::editing(), nullptr);  // so that the next tap brings it back
  SDL_Event quit{};
  quit.type = SDL_QUIT;
  send(quit);
  EXPECT_FALSE(window::pump());
}

// Maps reach far beyond the canvas, popups and edge panels don't.
TEST_F(WindowTest, NothingBesideTheCanvasIsSeenInAResizedWindow) {
  director::scene()->add<ColorLayer>(0, -1, Color4B{255, 255, 255}, Size{3000, 3000})->position = {-900, -900};
  SDL_Window* frame = nullptr;
  // SDL gives null for an id that isn't in use, so the first hit is the open window. The search
  // relies on SetUp() having opened one.
  for (uint32_t id = 1; !frame; ++id) frame = SDL_GetWindowFromID(id);
  // At a width of 1136 the canvas keeps its own size, which leaves (700 - 640) / 2 = 30 rows of
  // rim above and below. The rows looked at lie close to both sides of 30 and 670.
  SDL_SetWindowSize(frame, 1136, 700);
  window::pump();
  EXPECT_TRUE(window::takeResized());
  EXPECT_FALSE(window::takeResized());
  const std::string file = testing::TempDir() + "resized.png";
  for (const bool headless : {false, true}) {
    // The director keeps its scene while the window is closed and opened again, so both rounds
    // draw the same layer.
    if (headless) window::close(), window::open({1136, 700}, true);
    ASSERT_TRUE(window::savePng(file));
    const Surface seen = Surface::decode(files::read(file));
    for (const auto& [y, light] : {std::pair{28, 0}, {31, 255}, {668, 255}, {671, 0}})
      EXPECT_EQ(seen.at(5, y).r, light) << y;
    EXPECT_EQ(seen.at(0, 350).r, 255);  // and no line where there is no rim
  }
}

TEST_F(WindowTest, NothingBesideAListsWindowIsSeen) {
  auto* list = director::scene()->add<ScrollView>(0, -1, Size{320, 320});
  list->position = {160, 160};
  list->inner()->add<ColorLayer>(0, -1, Color4B{255, 255, 255}, Size{3000, 3000})->position = {-900, -900};
  const std::string file = testing::TempDir() + "list.png";
  ASSERT_TRUE(window::savePng(file));
  const Surface seen = Surface::decode(files::read(file));
  // The list covers 160 to 480 on the canvas both ways. Across the window that is 45 + 160 * 0.625
  // = 145 to 345, and from its top (640 - 480) * 0.625 = 100 to 300.
  for (const auto& [x, light] : {std::pair{142, 0}, {147, 255}, {342, 255}, {347, 0}})
    EXPECT_EQ(seen.at(x, 200).r, light) << x;
  for (const auto& [y, light] : {std::pair{97, 0}, {102, 255}, {297, 255}, {302, 0}})
    EXPECT_EQ(seen.at(200, y).r, light) << y;
}

TEST_F(WindowTest, OnlyAGameThatWasAwayComesBack) {
  std::vector<bool> told;
  window::onAway([&](bool away) { told.push_back(away); });
  // The first RESTORED follows a maximized window and the last one a window that is already back,
  // so neither is told.
  for (const int what : {SDL_WINDOWEVENT_MAXIMIZED, SDL_WINDOWEVENT_RESTORED, SDL_WINDOWEVENT_MINIMIZED,
                         SDL_WINDOWEVENT_RESTORED, SDL_WINDOWEVENT_RESTORED}) {
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = uint8_t(what);
    send(event);
  }
  window::pump();
  EXPECT_EQ(told, (std::vector{true, false}));
}

TEST_F(WindowTest, LongBreaksAreCutShort) {
  // The first tick sets the mark from which the second one measures: 0.15 seconds pass, and at
  // most 0.1 may be reported.
  window::tick();
  SDL_Delay(150);
  EXPECT_LE(window::tick(), 0.1f);
}

}  // namespace
