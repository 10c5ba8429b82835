#pragma once

#include <functional>

#include "core/ui/sprites.h"
#include "engine/label.h"

// Waits for the host or the online store: a dimmed screen that takes every touch. Whoever adds it removes it by tag.
//   add<FB_Loading>(1000, FB_Loading::Online);
class FB_Loading : public Layer {
 public:
  enum Tag { Online = 524685, Purchase = 1345 };
  enum class Kind { Wheel, Shop };

  explicit FB_Loading(Kind kind = Kind::Wheel) : kind(kind) {}
  void build() override;
  void setLbldescText(const std::string& text);

 private:
  const Kind kind;
  Label* description = nullptr;
};

// Waits under that overlay until `done`, but never for ever: then(false) when nothing came.
void waitFor(Node* screen, std::function<bool()> done, std::function<void(bool came)> then, float seconds = 10);

// Covers the change to a kitchen or a map: a truck on its way, a bar that fills, some advice. Who opens it changes the
// scene. When `current.isNavigateToLevelScreen` is set it may show an advertisement first, and the map by itself.
Node* openLoadingScreen(Node* parent);
Action leaveForMap(Node* screen, float seconds = 3);  // of the running truck, behind that

struct LoadingScreens {
  int FullAdCount = 1;      // level starts and ends since the last advertisement
  int FullAdShowCount = 5;  // how many it takes
  int LoadingTextStep = 0;  // 0: from the start of the game, 1: after another loading screen, 2: after a won level
};
extern LoadingScreens loadingScreens;
