/*
 * Runs a window with three tabs over one track of steps and pays the bonus tracks behind the
 * second and third. addWindow() makes the frame, tabs and clock; showTab() then dresses them in
 * the skin of a tab, lets the derived class draw its boxes and pays what that tab owes.
 * takesPrize() pays what is due on all the bonus tracks at once. The stored paid count of each
 * track keeps a step from being paid twice.
 */
#include "events/targets/tracks.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/events.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "events/kit/run.h"
#include "hub/services.h"

namespace {

struct Skin {
  const char *tab, *box, *inner, *header, *cross;
};
constexpr Skin skins[] = {{"CMNSC9_RoundBackPurple.png", "JQ1_RE_CMNSC9Box1.png", "JQ1_RE_CMNSC9BoxInner1.png",
                           "JQ1_RE_CMNHeader1.png", "JQ1_RE_CMNClose1.png"},
                          {"CMNSC9_RoundBackPink.png", "CMNSC9_PinkBack.png", "CMNSC9_PinkUp1.png",
                           "CMNSC9_HeaderPink.png", "CMNSC9_ClosePink.png"},
                          {"CMNSC9_RoundBackGolden.png", "CMNSC9_PurpleBack.png", "CMNSC9_PurpleUp1.png",
                           "CMNSC9_HeaderPurple.png", "CMNSC9_ClosePurple.png"}};

// The tabs go down in steps of 115, at y 420, 305 and 190.
Vec2 tabPlace(int tab) { return {55 - (WidthAdjust - NotchPixel) / 2, 420 - 115 * float(tab)}; }

}  // namespace

Gifts BonusTrack::take(int steps) const {
  Gifts due;
  // With 2 steps paid and 5 done this adds prizes 2, 3 and 4, counted from zero, and then stores
  // 5. A smaller count adds nothing and leaves paid alone. steps must not exceed the number of
  // prizes, as the index is not checked.
  for (int step = std::max<int>(paid, 0); step < steps; ++step) add(due, prizes[size_t(step)]);
  paid = std::max<int>(paid, steps);
  return due;
}

bool isBonusDue(const std::vector<BonusTrack>& tracks, int steps) {
  return std::ranges::any_of(tracks, [steps](const BonusTrack& track) { return track.paid < steps; });
}

bool TrackPopup::takesPrize() {
  if (!isBonusDue(bonusTracks, stepsDone())) return false;
  Gifts due;
  // The leading colons pick the free function that joins gifts, since a popup has an add() of its
  // own.
  for (const BonusTrack& track : bonusTracks) ::add(due, track.take(stepsDone()));
  award(this, {due}, {.event = tabs[0].title});
  return true;
}

// No tab is chosen here. showTab() needs the frame and the glow made by this method, so it has to
// be called afterwards.
void TrackPopup::addWindow(Vec2 at, Size size, Vec2 infoAt, Vec2 clockAt) {
  frame = panel(mainLayer, at, size, tabs[0].title, 50);
  glow = picture(mainLayer, "CMNSC9_RoundGlow.png", tabPlace(0));
  for (int place = 0; place < int(tabs.size()); ++place) addTab(place);
  clock = timerBox(mainLayer, clockAt, {140, 46});
  clock->parent()->setZ(5);
  button(frame.cross, [this] { close(); }, {0.1f});
  if (infoAt != Vec2{}) infoButton(this, mainLayer, infoAt, event);
  update(0);
}

void TrackPopup::addTab(int place) {
  const Tab& look = tabs[size_t(place)];
  MSSprite* back = picture(mainLayer, skins[place].tab, tabPlace(place), {.z = 5});
  picture(back, look.icon, mid(0, 6), {.fit = 62});
  MSSprite* plate = picture(back, "CMNSC9_RoundBox.png", bottom(0, 6), {.z = 1});
  text(plate, look.name, mid(0, 2), 25, {90, 25}, {.colour = CMNTextColor});
  button(back, [this, place] {
    if (place != tab) showTab(place);
  });
}

void TrackPopup::showTab(int shown) {
  // Set first, because showTrack() and payBonus() go by the present tab.
  tab = shown;
  const Skin& skin = skins[tab];
  frame.box->setPicture(skin.box);
  frame.inner->setPicture(skin.inner);
  frame.header->setPicture(skin.header);
  frame.cross->setPicture(skin.cross);
  frame.title->setText(MultiLanguage(tabs[size_t(tab)].title));
  StringConvertToUpperCase(frame.title);
  glow->position = tabPlace(tab);
  showTrack();
  // Tab 0 holds the event's own prizes, so tab 1 belongs to track 0 and tab 2 to track 1. A list
  // that is not empty therefore needs two tracks.
  if (tab > 0 && !bonusTracks.empty()) payBonus(bonusTracks[size_t(tab) - 1]);
}

void TrackPopup::payBonus(const BonusTrack& track) {
  if (track.paid >= stepsDone()) return;
  // take() runs after the wait, so it counts what is due at that moment and not what was due when
  // the tab was opened. The track is held by reference and must still exist then.
  const auto pay = [this, &track] { award(this, {track.take(stepsDone())}, {.event = tabs[size_t(tab)].title}); };
  mainLayer->run(sequence(wait(1), call(pay)));
}

void TrackPopup::report(const std::string& event, const std::string& path) {
  demoClass::sendTruckDataStar(event, 0);
  demoClass::sendGameAnalytics(path, 0);
}

void TrackPopup::update(float) { showEventTime(clock, event); }
