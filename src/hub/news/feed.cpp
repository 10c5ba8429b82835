/*
 * Holds the helpers with which the tabs lay out their lists, and the popup that shows those tabs.
 * The popup creates all four tabs at once, keeps one visible and switches between them on a tap.
 * Each tab keeps its own waiting count; the popup reads it four times a second and shows it on a
 * badge, so a tab needn't report a change.
 */
#include <utility>

#include "core/popups.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "engine/format.h"
#include "hub/news/tabs.h"

// ---- what the tabs share

void NewsTab::addList(float below) {
  // What a tab passes as below is taken off the list's height: the lives tab passes 82 for its
  // header and keeps 368 of 450.
  constexpr Size view{864, 450};
  list = rowList(this, {568, 291}, view);
  list->setSize({view.width, view.height - below});
}

Button* NewsTab::addRow(float height) {
  Button* row = pushButton(list->inner(), "JQ1_RE_CMN_FB_Panel.png", Vec2{}, {860, height});
  // The extra 5 is the gap between rows, so a row of 95 takes up 100.
  list->put(row, height + 5);
  return row;
}

Button* NewsTab::addButton(Node* row, At at, const char* words) {
  Button* button = pushButton(row, "JQ1_RE_CMNBtn1.png", at, {137, 60});
  text(button, words, mid(0, 5), 37, {110, 37}, {.buttonStyle = 0});
  return button;
}

void NewsTab::addNote(const char* words) {
  Label* note = text(list->inner(), words, Vec2{}, 43, {500, 43}, {.buttonStyle = -1});
  list->put(note, list->height() - 20);
}

// ---- the feed

namespace {

// What waits for the player: lives, news and goods, rewards of events, and the events that run.
class NewsFeed : public Popup {
 public:
  explicit NewsFeed(const ScreenCall& call)
      : Popup({.name = "NewsFeed", .tellsHub = true, .tick = 0.25f}), first(call.argument) {}

 private:
  struct Tab {
    MSSprite *sprite, *badge;
    Label *label, *count;
    NewsTab* list;
  };

  void build() override {
    loadAllEventTexturePack();
    loadLeaderBoardTexturePack();
    auto* counters = add<CommonCDPanel>(100);
    counters->createHeartPanel();
    counters->createBoostPanel();
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 320}, {930, 570});
    SC9Sprite* inner = slice(box, "JQ1_RE_CMNSC9Box4.png", mid(0, -30), {922, 512});
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", {1010, 580}, {.z = 1}), [this] { close(); }, {0.1f});

    // The order here sets the index that show() takes and that the caller passes as the argument:
    // 0 is Free Lives, 3 is Messages.
    constexpr std::pair<const char*, NewsTab* (*)(Node*, Popup&)> all[] = {
        {"Free Lives", addFreeLives}, {"News", addNews}, {"Rewards", addRewards}, {"Messages", addEvents}};
    for (const auto& [name, addTab] : all) {
      MSSprite* sprite = picture(inner, "NewsFeed_Tab1.png", {149 + 200 * float(tabs.size()), 528}, {.z = -1});
      MSSprite* badge = picture(sprite, "NewsFeed_RoundCounter.png", {12.5f, -7, 0, 1}, {.hidden = true});
      Label* label = text(sprite, name, mid(), 40, {175, 40});
      Label* count =
          text(badge, "", mid(0, 2), 32, {37, 32}, {.colour = {255, 249, 234}, .outline = {178, 19, 24}, .width = 2});
      // The size is read before push_back, so it is the index of the tab being made. It is
      // captured by value, as the size goes on growing.
      button(sprite, [this, i = int(tabs.size())] { show(i); }, {0, 0.1f});
      tabs.push_back({sprite, badge, label, count, addTab(mainLayer, *this)});
    }
    // Sets the badges at once rather than at the first tick.
    update(0);
    show(first);
    // "Button" is the name that MoreGame gives its push button; the two must stay the same.
    if (Node* games = openMoreGames(this, 35)) games->child("Button")->scale = 0.75f;
  }

  void show(int index) {
    for (int i = 0; i < int(tabs.size()); ++i) {
      const Tab& tab = tabs[size_t(i)];
      // Must be read before visible is set below. It keeps a tap on the tab already shown from
      // calling opened() again.
      const bool on = i == index, opens = on && !tab.list->visible;
      tab.sprite->setPicture(on ? "NewsFeed_Tab2.png" : "NewsFeed_Tab1.png");
      tab.sprite->setZ(on ? 1 : -1);
      tab.label->position = mid(0, on ? 0 : 6).on(*tab.sprite);  // clear of the panel before it
      tab.label->textColor = on ? CMNTextColor : Color4B{};
      // Clears the outline and shadow of the unselected look, which are put back only when the tab
      // is off.
      tab.label->removeEffects();
      if (!on) {
        tab.label->setOutline({3, 97, 14}, 1);
        tab.label->setShadow({3, 97, 14}, {0, -2});
      }
      tab.list->visible = on;
      if (opens) tab.list->opened();
    }
  }

  void update(float) override {
    for (const Tab& tab : tabs) {
      tab.badge->visible = tab.list->waiting > 0;
      tab.count->setText(format("%d", tab.list->waiting));
    }
  }

  const int first;
  std::vector<Tab> tabs;
};

const ListPopup<NewsFeed> listed{screens::NewsFeed};

}  // namespace
