#pragma once

#include <functional>
#include <utility>
#include <vector>

#include "core/ui/layout.h"

class RZUI_TopPanel;

// The world button, and the menu that unfolds beside it. Twice a second it looks by itself what waits for the player,
// and whether his team or picture has changed.
class HubMenu : public Layer {
 public:
  explicit HubMenu(RZUI_TopPanel& panel) : panel(panel) {}
  void build() override;
  void update(float) override;
  void MenuOpenCloseAction(bool open);
  Vec2 teamPlace() const;  // above the button of the team screen, on the panel

 private:
  MSSprite* addButton(int place, const char* icon, std::function<void()> answer, bool (*alert)() = nullptr);
  void fold();  // at once
  void showTeam();
  void showAvatar();
  std::vector<MSSprite*> buttons() const;

  RZUI_TopPanel& panel;
  bool isOpen = false;
  SC9Sprite* back = nullptr;
  MSSprite *mark = nullptr, *team = nullptr, *teamIcon = nullptr, *avatar = nullptr;
  std::vector<MSSprite*> items, onlineItems;  // the latter for who is signed in; both in the order of unfolding
  std::vector<std::pair<MSSprite*, bool (*)()>> alerts;
};
