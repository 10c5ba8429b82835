/*
 * Shows the other games as a vertical list of sections, each a row that scrolls sideways, and
 * provides the corner button that opens it. The button asks for the list when it is built, so a
 * download has time to finish before the tap. The screen reads whatever list is kept at the moment
 * it opens and isn't refreshed while open.
 */
#include <cmath>

#include "bridge/host.h"
#include "core/links.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/clip.h"
#include "engine/director.h"
#include "hub/news/other_games.h"

namespace {

constexpr float sectionHeight = 260;

// The publisher's other games: a row for each section.
class MoreApp : public Popup {
 public:
  MoreApp() : Popup({.name = "", .backdrop = "MoreAppsBG.png"}) {}

 private:
  void build() override {
    demoClass::hideBannerAd();
    const float leftEdge = -WidthAdjust, top = IPAD_HEIGHT + HeightAdjust;
    slice(mainLayer, "Sc9_Common_DarkTransparent.png", {568, top}, {IPAD_WIDTH1 * 1.3f, 60},
          {.anchor = {0.5f, 1}, .z = 10, .opacity = 100});
    text(mainLayer, "More Games", {leftEdge + NotchPixel + 25, top - 5}, 50, {240, 50},
         {.anchor = {0, 1}, .align = Align::Left, .z = 10});
    MSSprite* cross = picture(mainLayer, "CloseMoreApps.png", topRight(1090, 610), {.scale = 0.9f, .z = 100});
    button(cross, [this] { close(); }, {0.1f, 1});

    const OtherGames sections = otherGames();
    list = mainLayer->add<ScrollView>(0, -1, Size{IPAD_WIDTH1, IPAD_HEIGHT1 - 60});
    list->position = {leftEdge, -HeightAdjust};
    // The extra 60 stays free below the last section: three sections make 840, with lower edges at
    // 580, 320 and 60.
    list->setInnerSize({IPAD_WIDTH1, 60 + sectionHeight * float(sections.size())});
    list->swallow = false;
    float y = list->innerSize().height;
    // y is lowered before the call, so the first section hangs from the top. The map sorts by the
    // full name, including the two letters that are cut from the title here.
    for (const auto& [section, games] : sections) addSection(section.substr(2), games, y -= sectionHeight);
    // Starts at the far end and runs back to the top shortly after, which shows that there is more
    // to scroll.
    list->jumpTo(100);
    once(0.3f, "to the top", [this] { list->scrollTo(0, 1); });
  }

  float enter() override {  // at once
    background->opacity = 255;
    return 0;
  }

  // y: its lower edge.
  void addSection(const std::string& title, const std::vector<OtherGame>& games, float y) {
    Node* inner = list->inner();
    text(inner, title, {NotchPixel + 10, y + 255}, 31, {400, 30}, {.anchor = {0, 1}, .align = Align::Left});
    slice(inner, "MoreAppScrollBarBack.png", {IPAD_WIDTH1 / 2, y + 18}, {IPAD_WIDTH1 - 10, 10}, {.opacity = 150});
    auto* row = inner->add<ScrollView>(1, -1, Size{IPAD_WIDTH1, 200}, false);
    row->position = {0, y + 23};
    row->swallow = false;
    // The centre of the first icon. Icons are 130 wide and 170 apart, which leaves 40 between
    // them.
    float x = 80 + NotchPixel;
    for (const OtherGame& game : games) {
      addGame(row->inner(), game, x);
      x += 170;
    }
    // x is now one step past the last icon and serves as the width: without a notch, two games
    // stand at 80 and 250 and the row is 420 wide.
    row->setInnerSize({x, 200});
    row->once(1, "to the end", [row] { row->scrollTo(100, 1); });
  }

  void addGame(Node* row, const OtherGame& game, float x) {
    auto* clip = row->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("MoreAppThumbClip.png"));
    clip->position = {x, 135};
    // The game is captured as a copy because the sections are local to build() and gone by the
    // time of a tap.
    Button* icon = pushButton(clip, game.picture, Vec2{}, {130, 130}, [this, game](Button*) {
      // A finger that scrolls the outer list must not open the store, and a game without a usable
      // package has no page to open.
      if (list->dragging() || !listens() || game.package.empty()) return;
      ButtonSound();
      mainLayer->run(wait(0.3f));
      openStorePage(game.package);
    });
    icon->swallow = false;  // both lists hear the finger
    text(row, game.name, {x, 65}, 20, {155, 40}, {.anchor = {0.5f, 1}, .valign = VAlign::Top});
  }

  ScrollView* list = nullptr;
};

const ListPopup<MoreApp> listed{screens::OtherGamesList};

// The button that many screens have in their corner. It runs through all colours.
class MoreGame : public Layer {
 public:
  void build() override {
    askForOtherGames();
    button = pushButton(this, "MS_New_MoreAppBtn.png", topRight(1050, 570), {}, [this](Button*) { open(); },
                        {.name = "Button"});
    picture(button, "MS_New_MoreAppIcon.png", mid(0, 18));
    picture(button, "MS_New_MoreAppLbl.png", {24, 91});
    text(button, "More Games", bottom(0, 32), 30, {80, 45}, {.outline = {0, 0, 0}, .width = 1, .spacing = -7});
    updateEveryFrame();
  }

 private:
  void update(float seconds) override {
    constexpr float degreesPerSecond = 143;
    // One turn takes about 2.5 seconds. The remainder keeps the angle below 360: 350 plus 14.3
    // becomes 4.3.
    button->hueTurn = std::fmod(button->hueTurn + degreesPerSecond * seconds, 360.0f);
  }

  // Over the whole screen, where the back key finds it.
  void open() {
    // Ignores further taps while the button is still busy with the last one, so that the list
    // isn't opened twice.
    if (!button->idle()) return;
    ButtonSound();
    TapEffect(button);
    button->run(sequence(
        wait(0.25f), call([] { screens::open(screens::OtherGamesList, {.parent = director::scene(), .z = 10000000}); }),
        wait(0.1f)));
  }

  Button* button = nullptr;
};

// The button goes into the caller's parent at the caller's z, unlike the list, which it opens over
// the scene.
const ListScreen button{screens::OtherGames,
                        [](const ScreenCall& call) { return call.parent->add<MoreGame>(call.z, screens::OtherGames); }};

}  // namespace
