/*
 * Draws the explanation of one event over the popup that asked for it. infoButton places the
 * button, howToPlay opens the screen with the event as its argument, and the popup fetches the
 * explanation when it is constructed. build then sets the steps, which collects their pictures by
 * index, and after them the arrows, the notes, the extras of single events and the dates. The
 * extras hang on those pictures, so the steps have to come first.
 */
#include <ctime>

#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "hub/how_to_play/explanations.h"
#include "hub/services.h"

namespace {

constexpr Color4B yellow{252, 255, 53}, brown{135, 48, 2};

struct Note {
  int event;
  const char* words;
  Vec2 at;
  Size box;
  int size;
};
// Lines beyond the steps. build goes through all rows, so an event may have several, as the keys
// do, or none.
constexpr Note notes[] = {
    {event::TeamTreasure,
     "You'll get personal rewards for making the biggest contribution!",
     {584, 170},
     {420, 70},
     50},
    {event::Cards, "You can convert Wild Card into your missing cards!", {600, 181}, {300, 62}, 30},
    {event::PlayTime, "You will have to start over, if you leave the game.", {600, 335}, {326, 62}, 30},
    {event::Keys, "And Continue", {594, 95}, {280, 40}, 40},
    {event::Keys, "Let's Play!", {568, 250}, {350, 85}, 86},
};

// Explains an event over its popup. Any tap closes it.
class CMNEventHint : public Popup {
 public:
  explicit CMNEventHint(const ScreenCall& call)
      : Popup({.name = "CMNEventHint"}), event(call.argument), about(explanationOf(event)) {
    name = "CMNEventHint";
  }

  // A tap and the cross both come through here, so the tutorial moves on whichever way the popup
  // is closed.
  void close() override {
    if (hints.isHintAvailable && checkForHintTap(control::Anywhere)) hub::nextHintStep();
    Popup::close();
  }

 private:
  void build() override {
    text(mainLayer, "How to play?", {568, 615 + HeightAdjust}, 40, {300, 40}, {.colour = yellow});
    for (size_t i = 0; i < about.steps.size(); ++i) addStep(i);
    for (size_t i = 0; i < about.arrows.size(); ++i) addArrow(i);
    for (const Note& note : notes)
      if (note.event == event) fadeIn(text(mainLayer, note.words, note.at, note.size, note.box, noteInk));
    // Indexes pictures, so it must follow the loop over the steps.
    decorate();
    addDates();
    // The title goes up by HeightAdjust and the foot goes down by it, so the two move apart
    // evenly.
    const At foot{568, 40 - HeightAdjust};
    slice(mainLayer, "RD_CMNRewardTapGlow.png", foot);
    text(mainLayer, "Tap To Continue!", foot, 45, {310, 45}, {.outline = {0, 0, 0}, .width = 2});
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", topRight(1085, 588)), [this] { close(); }, {0.1f});
  }

  float enter() override {
    background->opacity = 255;
    playSound("POPUP IN.mp3");
    mainLayer->run(wait(0.3f));  // or the second of two quick taps would close it
    return 0;
  }
  void tapped(Vec2) override { close(); }

  // The steps above fall in and the ones below rise, each a little after the one before it.
  void addStep(size_t index) {
    const Explanation::Step& step = about.steps[index];
    const std::string image = step.picture.empty() ? format("%s%zu.png", about.pictures.c_str(), index) : step.picture;
    // Steps 1 and 2 start 800 above their place and fall; steps 0 and 3 start as far below and
    // rise.
    const float side = index == 1 || index == 2 ? 1 : -1;
    MSSprite* shown = picture(mainLayer, image, step.at + Vec2{0, 800 * side}, {.scale = step.scale});
    // Step 2 waits 0.1 seconds and then glides for 0.7. The two moves of the endless swing cancel
    // each other, or the picture would drift away.
    shown->run(sequence(wait(0.05f * float(index)), backInOut(moveTo(0.7f, step.at)),
                        forever(sequence(moveBy(1, {0, 10 * side}), moveBy(1, {0, -10 * side})))));
    // Counts the words as the table has them: "Use Boosters To Collect Leaves" has 30 characters
    // and stays on one line, "Collect card from Events and Chests!" has 36 and gets two.
    const bool twoLines = step.words.size() > 30;
    // wordsOf finds this label by its name, so the two must agree.
    text(shown, step.words, bottom(0, twoLines ? -33 : -25), 40, {280, twoLines ? 80.0f : 40.0f},
         {.colour = yellow, .spacing = twoLines ? -5.0f : 0, .name = "Words"});
    pictures.push_back(shown);
    // What follows is for the last step alone, the reward: rays and stars behind its picture.
    if (index + 1 < about.steps.size()) return;

    Node* rays = picture(shown, "CHUNT_BigBoxRays.png", mid(), {.z = -1});
    for (const char* plist : {"RD_LCCoinBackStar1.plist", "RD_LCCoinBackStar2.plist"}) {
      ParticleSystem* stars = sparks(rays, plist, mid());
      stars->total = 35;
      stars->lifeVar = 1;
      // Takes the pointer by value, since the call comes half a second later, when the loop's
      // variable is gone.
      stars->run(sequence(wait(0.5f), call([stars] { stars->restart(); })));
    }
  }

  void addArrow(size_t index) {
    constexpr float sizes[] = {1, 0.95f, 0.85f};
    const auto& [at, turn] = about.arrows[index];
    // Four steps leave less room, so their later arrows are smaller. There is a size for three
    // arrows, and a layout of four steps must not have more.
    const float size = about.steps.size() == 4 ? sizes[index] : 1;
    picture(mainLayer, "CMNEvent_HintArraw0.png", at, {.scale = 0, .rotation = turn})
        ->run(sequence(wait(0.05f * float(index)), backInOut(scaleTo(1, size))));
  }

  static void fadeIn(Node* late) {
    late->opacity = 0;
    // Fully visible after 0.9 seconds, when the last of the pictures has arrived: the fourth needs
    // 0.15 and 0.7.
    late->run(sequence(wait(0.5f), fadeTo(0.4f, 255)));
  }

  // ---- what single events add to their pictures

  void decorate() {
    switch (event) {
      case event::Tree:
        pictures[1]->scale = 0.65f;
        // The words are a child of the picture and shrink with it; 0.65 times 1 / 0.65 brings them
        // back to full size.
        wordsOf(1).scale = 1 / 0.65f;
        break;
      case event::LikeFever:
        pictures[1]->rotation = -15;
        // Turns the words back by what the picture was tilted, so they stay level.
        wordsOf(1).rotation = 15;
        break;
      case event::DishHarvest:
        picture(pictures[1], "DHE_StartProgressDish.png", left(), {.fit = 60});
        break;
      case event::CookingHarvest:
        picture(pictures[1], GetEventIconImage(event), left(), {.fit = 60});
        break;
      case event::CookPass:
        showPass();
        break;
      case event::Cards:
        fadeIn(picture(mainLayer, "CCE_HintPicWildCard.png", {402, 178}));
        break;
      case event::CoinHunt:
        showTarget();
        break;
      case event::LavaQuest:
        text(pictures[2], "10000", {320, 103}, 21, {48, 21}, {.outline = {0, 23, 99}, .width = 2})->rotation = 10;
        break;
      case event::Keys:
        // A further arrow, beside the note "And Continue". It isn't one of the table's, so it
        // doesn't grow in like them.
        picture(mainLayer, "CMNEvent_HintArraw0.png", {594, 155}, {.z = 1, .rotation = 225});
    }
  }

  Node& wordsOf(size_t step) { return *pictures[step]->child("Words"); }

  void showPass() {
    auto* words = mainLayer->add<RichText>(0, -1, Size{320, 60});
    words->push({MultiLanguage("Cook pass"), HouseFont, 25, yellow});
    // The space at the start parts this piece from the yellow one before it, and it belongs to the
    // text that is looked up for translation.
    words->push({MultiLanguage(" gives you access to special rewards and bonuses!"), HouseFont, 25, {}});
    words->position = {505, 175};
    MSSprite* pass = picture(mainLayer, "CPE_HintPass.png", {740, 175});
    text(pass, "Cook Pass", mid(0, 2), 30, {95, 45},
         {.colour = {138, 62, 14}, .outline = {255, 255, 255}, .width = 2, .spacing = -4});
    for (Node* late : {static_cast<Node*>(words), static_cast<Node*>(pass)}) fadeIn(late);
  }

  // Beside the last step but one: so many of them open a chest.
  void showTarget() {
    // The target's step in every coin hunt layout: index 1 of three steps, index 2 of four.
    MSSprite* goal = pictures[pictures.size() - 2];
    picture(goal, GetEventIconImage(event), left(10), {.z = 1});
    text(goal, "30/30", mid(-10), 37, {110, 35}, {.outline = {0, 119, 26}, .width = 3});
  }

  // ---- from when to when it runs

  void addDates() {
    // An event that doesn't last has length 0 and shows no dates.
    const int length = factsOf(event).lasts ? secondsOf(event) : 0;
    if (length == 0) return;
    // The saved time is how long ago the event began, so taking it from now gives the start.
    const auto start = std::time_t(sysclock::seconds() - getSavedTimeCommon(eventSlot(event)));
    float y = 605;
    // The end is the last second that still belongs to the event. One that starts at midnight and
    // runs 86400 seconds ends on the same date, not on the next.
    for (const auto& [words, time] : {std::pair{"Start Date", start}, {"End Date", start + length - 1}}) {
      const std::tm day = sysclock::local(time);
      // tm counts months from 0 and years from 1900, hence the sums.
      const std::string date = format("%.2d-%.2d-%.2d", day.tm_mday, day.tm_mon + 1, day.tm_year + 1900);
      const Ink ink{.colour = yellow, .anchor = {0, 0.5f}, .align = Align::Left};
      text(mainLayer, format("%s - ", MultiLanguage(words).c_str()), {20, y}, 30, {120, 30}, ink);
      text(mainLayer, date, {150, y}, 30, {120, 30}, {.anchor = {0, 0.5f}, .align = Align::Left});
      y -= 30;
    }
  }

  static constexpr Ink noteInk{.colour = yellow, .outline = brown, .width = 1, .spacing = -4};
  // Declared before about, because members are set up in this order and about is fetched with it.
  const int event;
  const Explanation about;
  std::vector<MSSprite*> pictures;
};

// howToPlay knows just the screen's number; this object ties the popup to it.
const ListPopup<CMNEventHint> listed{screens::HowToPlay};

}  // namespace

// Does nothing for an event without steps, so callers needn't ask first.
void howToPlay(Popup* popup, int event) {
  if (!explanationOf(event).steps.empty())
    screens::open(screens::HowToPlay, {.parent = popup, .z = 100, .argument = event});
}

void infoButton(Popup* popup, Node* parent, At at, int event) {
  // Without steps there would be nothing to open, so the button isn't drawn at all.
  if (explanationOf(event).steps.empty()) return;
  MSSprite* info = picture(parent, "CMNEvent_Info.png", at, {.scale = 0.9f, .z = 5});
  popup->button(info, [=] { howToPlay(popup, event); }, {0.2f, 0.3f});
}
