#include "engine/window.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <cmath>
#include <string_view>
#include <utility>

#include "engine/director.h"
#include "engine/log.h"
#include "engine/painter.h"
#include "engine/widgets.h"

namespace window {

namespace {

struct State {
  SDL_Window* frame = nullptr;  // null: headless
  std::unique_ptr<Painter> painter;
  Size pixels{1136, 640};
  uint64_t lastFrame = 0;
  std::function<void(bool)> away;
  const EditBox* typing = nullptr;  // the field that the keyboard is shown for
  bool gone = false, resized = false;
};

State& state() {
  static State state;
  return state;
}

constexpr int mouse = -1;  // the finger that a mouse is

// The canvas as large as it fits, in the middle.
Affine view() {
  const Size canvas = director::canvas(), pixels = state().pixels;
  const float scale = std::min(pixels.width / canvas.width, pixels.height / canvas.height);
  return {scale, 0, 0, -scale, (pixels.width - canvas.width * scale) / 2, (pixels.height + canvas.height * scale) / 2};
}

// A screen keeps the shape that it was built in. What it has parked beside it isn't for the player's eyes.
void coverRims() {
  const State& s = state();
  const Rect shown = view().bounds({{}, director::canvas()});
  const int width = int(s.pixels.width), height = int(s.pixels.height);
  const int side = int(std::lround(shown.left())), edge = int(std::lround(shown.bottom()));
  const SDL_Rect rims[] = {
      {0, 0, side, height}, {width - side, 0, side, height}, {0, 0, width, edge}, {0, height - edge, width, edge}};
  SDL_SetRenderDrawColor(s.painter->renderer(), 0, 0, 0, 255);
  for (const SDL_Rect& rim : rims)  // an empty one would be a black line
    if (!SDL_RectEmpty(&rim)) SDL_RenderFillRect(s.painter->renderer(), &rim);
}

// `share` is a place in the window, each way from 0 to 1.
Vec2 onCanvas(Vec2 share) {
  const Size pixels = state().pixels;
  return view().inverse()({share.x * pixels.width, share.y * pixels.height});
}

Vec2 mouseOnCanvas(int x, int y) {
  int width = 1, height = 1;
  SDL_GetWindowSize(state().frame, &width, &height);
  return onCanvas({float(x) / float(width), float(y) / float(height)});
}

// What lies below the rims can't be touched.
void touchBegan(int finger, Vec2 at) {
  constexpr float hair = 0.1f;  // places are rounded
  const Size canvas = director::canvas();
  const Rect seen{{-hair, -hair}, {canvas.width + 2 * hair, canvas.height + 2 * hair}};
  if (seen.contains(at)) director::touchBegan(finger, at);
}

void measure() {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(state().painter->renderer(), &width, &height);
  if (width > 0 && height > 0) state().pixels = {float(width), float(height)};
}

bool makePainter() {
  State& s = state();
  s.painter.reset();  // a window has one at a time
  SDL_Renderer* renderer = SDL_CreateRenderer(s.frame, -1, SDL_RENDERER_PRESENTVSYNC);
  if (renderer) s.painter = std::make_unique<Painter>(renderer);
  return renderer;
}

// A phone moves the picture up where its keyboard would cover the field, and Japanese is composed beside it.
void startTyping(const EditBox& field) {
  int width = 0;
  SDL_GetWindowSize(state().frame, &width, nullptr);
  const float points = float(width) / state().pixels.width;  // of a pixel
  const Rect box = (view() * field.toWorldTransform()).bounds({{}, field.size()});
  const SDL_Rect place{int(box.left() * points), int(box.bottom() * points), int(box.size.width * points),
                       int(box.size.height * points)};
  SDL_SetTextInputRect(&place);
  SDL_StartTextInput();
}

void keyPressed(SDL_Keycode key) {
  EditBox* box = EditBox::editing();
  if (!box) return;
  if (key == SDLK_BACKSPACE) box->backspace();
  if (key == SDLK_RETURN || key == SDLK_KP_ENTER) box->finish(true);
}

void keyLetGo(SDL_Keycode key) {
  if (key != SDLK_ESCAPE && key != SDLK_AC_BACK) return;
  if (EditBox* box = EditBox::editing())
    box->finish();
  else
    director::keyReleased(Key::Back);
}

bool isPhone() { return std::string_view(SDL_GetPlatform()) == "Android"; }

// A phone tells both ways at once, and a window that was only large is "restored", too.
void goAway(bool away) {
  if (std::exchange(state().gone, away) != away && state().away) state().away(away);
}

// False when the player closes the window.
bool take(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT:
      return false;
    case SDL_APP_WILLENTERBACKGROUND:
      goAway(true);
      break;
    case SDL_APP_DIDENTERFOREGROUND:
      goAway(false);
      break;
    case SDL_RENDER_DEVICE_RESET:  // a phone needed the memory of all pictures while the game was away
      return makePainter();
    case SDL_WINDOWEVENT:
      if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) {
        measure();
        state().resized = true;
      }
      if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) goAway(true);
      if (event.window.event == SDL_WINDOWEVENT_RESTORED) goAway(false);
      // Phones put videos, purchases and questions in front of a game that they don't send to the background.
      if (isPhone() && event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) goAway(true);
      if (isPhone() && event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) goAway(false);
      break;
    case SDL_MOUSEBUTTONDOWN:
      if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
        touchBegan(mouse, mouseOnCanvas(event.button.x, event.button.y));
      break;
    case SDL_MOUSEMOTION:
      if (event.motion.which != SDL_TOUCH_MOUSEID)
        director::touchMoved(mouse, mouseOnCanvas(event.motion.x, event.motion.y));
      break;
    case SDL_MOUSEBUTTONUP:
      if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
        director::touchEnded(mouse, mouseOnCanvas(event.button.x, event.button.y));
      break;
    case SDL_FINGERDOWN:
      touchBegan(int(event.tfinger.fingerId), onCanvas({event.tfinger.x, event.tfinger.y}));
      break;
    case SDL_FINGERMOTION:
      director::touchMoved(int(event.tfinger.fingerId), onCanvas({event.tfinger.x, event.tfinger.y}));
      break;
    case SDL_FINGERUP:
      director::touchEnded(int(event.tfinger.fingerId), onCanvas({event.tfinger.x, event.tfinger.y}));
      break;
    case SDL_KEYDOWN:
      keyPressed(event.key.keysym.sym);
      break;
    case SDL_KEYUP:
      keyLetGo(event.key.keysym.sym);
      break;
    case SDL_TEXTINPUT:
      if (EditBox* box = EditBox::editing()) box->type(event.text.text);
      break;
    default:
      break;
  }
  return true;
}

}  // namespace

bool open(Size pixels, bool headless) {
  State& s = state();
  s.pixels = pixels;
  if (headless) return true;
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");  // fields show only finished words, as of Japanese
  SDL_SetHint(SDL_HINT_ORIENTATIONS, "LandscapeLeft LandscapeRight");  // a resizable window would turn with the phone
  SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");                 // Android would end the game
  if (SDL_Init(SDL_INIT_VIDEO) == 0) {
    // Where SDL finds no screen it draws unseen, without being asked to.
    if (SDL_GetCurrentVideoDriver() == std::string("offscreen") && !SDL_GetHint(SDL_HINT_VIDEODRIVER))
      SDL_SetError("there is no screen; --headless plays without one");
    else
      s.frame = SDL_CreateWindow("Street Food", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(pixels.width),
                                 int(pixels.height), SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  }
  if (!s.frame || !makePainter()) {
    log_("window: %s", SDL_GetError());
    close();
    return false;
  }
  SDL_StopTextInput();
  SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);  // of a window before this one
  measure();
  s.lastFrame = SDL_GetPerformanceCounter();
  return true;
}

void close() {
  State& s = state();
  s.painter.reset();
  if (s.frame) SDL_DestroyWindow(s.frame);
  s = State{};
}

Size pixels() { return state().pixels; }
bool takeResized() { return std::exchange(state().resized, false); }

bool pump() {
  State& s = state();
  if (s.frame) {
    SDL_Event event;
    while (SDL_PollEvent(&event))
      if (!take(event)) return false;
    if (EditBox* box = EditBox::editing(); box && box == s.typing && !SDL_IsTextInputActive())
      box->finish();  // a phone's back key put its keyboard away
    if (const EditBox* box = EditBox::editing(); box != s.typing) {
      s.typing = box;
      if (box)
        startTyping(*box);
      else
        SDL_StopTextInput();
    }
  }
  return !director::ended();
}

float tick() {
  constexpr double frame = 1 / 60.0, longest = 0.1;
  State& s = state();
  if (!s.frame) return float(frame);
  const auto elapsed = [&] {
    return double(SDL_GetPerformanceCounter() - s.lastFrame) / double(SDL_GetPerformanceFrequency());
  };
  // Not every screen makes us wait.
  if (const double rest = frame - elapsed(); rest > 0.002) SDL_Delay(uint32_t((rest - 0.001) * 1000));
  const double seconds = elapsed();
  s.lastFrame = SDL_GetPerformanceCounter();
  return float(std::min(seconds, longest));
}

void draw() {
  State& s = state();
  if (!s.painter || !s.frame || s.gone || !director::scene()) return;
  s.painter->paint(*director::scene(), view());
  coverRims();
  SDL_RenderPresent(s.painter->renderer());
}

bool savePng(const std::string& path) {
  State& s = state();
  if (!director::scene()) return false;
  if (!s.painter) s.painter = Painter::inMemory(s.pixels);
  if (!s.painter) return false;
  s.painter->paint(*director::scene(), view());
  coverRims();
  return s.painter->photograph().savePng(path);
}

void openAddress(const std::string& address) {
  log_("window: opens %s", address.c_str());
  if (state().frame) SDL_OpenURL(address.c_str());
}

void onAway(std::function<void(bool away)> what) { state().away = std::move(what); }

}  // namespace window
