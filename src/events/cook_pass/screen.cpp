#include "core/ui/screen.h"
#include "core/events.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/hints.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/cook_pass/payouts.h"
#include "events/cook_pass/track.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "hub/services.h"

using namespace cookPass;

namespace {

class CPEvent_PAPopup : public Popup {
 public:
  explicit CPEvent_PAPopup(const ScreenCall& call)
      : Popup({.name = "CPEvent_PAPopup",
               .event = "EV_CPass_PA",
               .path = "Events:CookPass:PA",
               .tellsHub = true,
               .tick = 0.25f,
               .backdrop = "CPE_PABG_New.png"}),
        first(call.argument > Season || call.argument < 0 ? Cook : Pass(call.argument)) {}

  void received() override {
    if (leaving) close();
  }

 private:
  struct Tab {
    SC9Sprite* button;
    MSSprite *light, *plate;
    Label* name;
  };

  void build() override {
    loadAllEventTexturePack();
    auto* counters = add<CommonCDPanel>(50);
    counters->createBoostPanel();
    counters->createHeartPanel();
    for (const Pass pass : passes) claimed(pass, Special, 0) = true;  // the pass itself, which everybody has

    track = mainLayer->add<RewardTrack>(0, -1, *this, Size{903 + 1.5f * WidthAdjust, IPAD_HEIGHT1});
    track->position = {320 - WidthAdjust / 2, -HeightAdjust};
    backdrop = picture(mainLayer, "CPE_PAScrollUP.png", {165 - WidthAdjust / 2, 322}, {.z = 10});
    MSSprite* panel = picture(mainLayer, "CPE_PASpecialPass_New.png", {179 - WidthAdjust / 2, 279}, {.z = 10});
    for (const Pass pass : passes) addTab(pass, panel);
    addStars();
    clock = timerBox(mainLayer, {167 - WidthAdjust / 2, 525});
    clock->parent()->setZ(11);
    MSSprite* info = picture(mainLayer, "CPE_PAInfoBTN.png", topRight(1025, 592), {.z = 10});
    button(info, [this] { howToPlay(this, event::CookPass); });
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", topRight(1100, 592), {.z = 10}), [this] { close(); });
    select(first);
    update(0);

    if (hints.isHintAvailable) return once(0.1f, "tour", [] { hub::nextHintStep(); });
    if (const Gifts kept = takeKept(); !kept.empty()) openUnclaimed(this, kept);
  }

  void addTab(Pass pass, Node* panel) {
    constexpr const char* names[] = {"Cook", "Diamond", "Season"};
    const char* passNames[] = {"Cook Pass", "Gems Pass", seasonLook().name};
    constexpr Color4B inks[] = {{126, 22, 6}, {51, 20, 133}, {104, 6, 95}};
    SC9Sprite* tab = slice(mainLayer, format("CPE_MainThumbBack%d.png", pass), {510 + 171 * pass, 594}, {}, {.z = 12});
    MSSprite* light = picture(tab, format("CPE_MainThumbUp%d.png", pass), mid());
    picture(tab, format("CPE_MainTabICON%d.png", pass), left(35));
    Label* name = text(tab, names[pass], mid(25), 32, {tab->width() - 70, 32});
    MSSprite* plate = picture(panel, format("CPE_NameBack%d.png", pass), {160, 440});
    text(plate, passNames[pass], mid(), 30, {plate->width() - 10, plate->height() - 5}, {.colour = inks[pass]});
    tabs[pass] = {tab, light, plate, name};
    button(tab,
           [=, this] {
             if (pass != selected) select(pass);
           },
           {0, 0});
  }

  // The stars on the way to the next stage.
  void addStars() {
    const int reached = CP_getEventReachLevel(), stars = CP_getProgressStarDECLevelWise();
    const int needed = CP_getLevelWiseStar(reached);
    MSSprite* back = picture(mainLayer, "CPE_PAStarProgressBack.png", topLeft(280, 593), {.scale = 0.85f, .z = 11});
    fillBar(back, "CPE_PAStarProgress.png")->setPercent(float(100 * stars / needed));
    text(back, format("%d/%d", stars, needed), mid(0, 2), 38, {120, 38}, {.buttonStyle = -1});
    star = picture(back, "CPEventProgressIcon0.png", left());
    MSSprite* badge = picture(back, "CPE_PAStarProgressDiamond.png", right());
    text(badge, format("%d", reached), mid(0, 7), 40, {40, 40}, {.outline = {176, 80, 8}, .width = 2});
  }

  void select(Pass pass) {
    selected = pass;
    for (const Pass each : passes) {
      const Tab& tab = tabs[each];
      const bool on = each == pass;
      tab.light->visible = tab.plate->visible = on;
      tab.name->textColor = on ? Color4B{} : Color4B{154, 66, 47};
      if (on)
        setButtonLabelOutline(tab.name, -1);
      else
        tab.name->removeEffects();
    }
    const Color3B grounds[] = {{21, 186, 185}, {218, 140, 219}, seasonLook().background};
    background->color = backdrop->color = grounds[pass];
    star->setPicture(pass == Season ? format("CPEventProgressIcon2_%d.png", getRunningSeason())
                                    : format("CPEventProgressIcon%d.png", pass));
    track->show(pass);
  }

  bool takesPrize() override {
    Gifts unclaimed = takeUnclaimed(!isRunning(event::CookPass));
    ::add(unclaimed, takeKept());  // that a tour has held back
    if (unclaimed.empty()) return false;
    leaving = true;
    openUnclaimed(this, unclaimed);
    return true;
  }

  void update(float) override {
    showEventTime(clock, event::CookPass);
    setMostLives();
    track->enabled = !hints.isHintAvailable;
  }

  const Pass first;
  Pass selected = Cook;
  Tab tabs[3];
  RewardTrack* track = nullptr;
  MSSprite *backdrop = nullptr, *star = nullptr;
  Label* clock = nullptr;
  bool leaving = false;
};

const ListPopup<CPEvent_PAPopup> listed{screens::CookPass};

}  // namespace
