/*
 * Puts a row of tab buttons over a page and shows the part that belongs to the chosen one. Hidden
 * parts stay alive and keep their state.
 */
#include "core/ui/tab.h"
#include "social/community/pages.h"

void addSubTabs(Popup& popup, Node* parent, Vec2 first, float step, Size size, const std::vector<SubTab>& tabs) {
  struct Shown {
    SC9Sprite* button;
    Label* label;
    Layer* part;
  };
  std::vector<Shown> all;
  for (const auto& [name, part] : tabs) {
    SC9Sprite* button = slice(parent, "FB_TP_TTUpThumbDisable.png", first + Vec2{step * float(all.size()), 0}, size);
    all.push_back({button, text(button, name, mid(), 40, {size.width - 12, 40}), part});
  }
  // Holds its own copy of the list, because the buttons call it after this function has returned.
  const auto select = [=](const Layer* part) {
    for (const Shown& each : all) {
      each.part->visible = each.part == part;
      markTab(each.button, each.label, each.part == part, "FB_TP_TTUpThumbEnable.png", "FB_TP_TTUpThumbDisable.png");
    }
  };
  for (const Shown& each : all) popup.button(each.button, [=] { select(each.part); }, {0, 0.1f});
  // Needs at least one tab, as front() of an empty vector is undefined.
  select(all.front().part);
}
