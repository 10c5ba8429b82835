#include <algorithm>
#include <cmath>
#include <utility>

#include "bridge/host.h"
#include "core/goods/wallet.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/format.h"
#include "events/carnival/carnival.h"
#include "events/services.h"

namespace {

constexpr int restSeconds = 2 * 3600;  // between two plays for a video
constexpr const char* video = "MiniGamePlayWithVideo";

const Setting<bool> playedOnce{"MiniGamePlayedOnceFree"};
const Setting<int> restLength{"MiniGame_Video_TotalSeconds", {0, restSeconds}};
const Setting<double> restStart{"MiniGame_Video_StartTimeSeconds", {0}};

double now() { return std::floor(sysclock::seconds()); }
int restLeft() { return int(std::max(restLength - std::abs(now() - restStart), 0.0)); }
int price() { return 30 + 5 * carnival::level(); }

void report(const std::string& what) {
  demoClass::sendTruckDataStar("EV_Carnival_Start_" + what, 0);
  demoClass::sendGameAnalytics("Events:Carnival:Start_" + what, 0);
}

// Tells what the next level asks for. The first play is free, later ones cost diamonds or a video.
class CarnivalStart : public Popup {
 public:
  CarnivalStart()
      : Popup({.name = "MiniGame_StartPopup",
               .event = "EV_Carnival_Start",
               .path = "Events:Carnival:Start",
               .onBegan = true,
               .tellsHub = true,
               .tick = 0.25f}) {}

  void close() override {
    miniGame.isMiniGameHintRunning = true;  // the next play explains itself again
    Popup::close();
  }

 private:
  void build() override {
    add<CommonCDPanel>(50);
    picture(mainLayer, "MGS_Popup.png", {568, 323});
    const Ink yellow{.colour = {255, 247, 137}, .outline = {124, 58, 4}, .width = 2};
    if (LanguageID == 0)
      picture(mainLayer, "MGS_Title.png", {568, 536});
    else
      text(mainLayer, "Zizu Vodoviza", {568, 548}, 40, {300, 50}, yellow);
    picture(mainLayer, "MGS_Character.png", {312, 298});
    addWords();
    addFoods();
    addLevels();
    addButtons();
    update(0);
  }

  void addWords() {
    picture(mainLayer, "MGS_PlaySmall1.png", {691, 432});
    for (const auto& [words, y] : {std::pair{"Play Fast", 380}, {"Win Fast", 342}})
      setHeaderLabelOutline(text(mainLayer, words, {692, y}, 42, {210, 42}));
    text(mainLayer, "Serve Atleast", {692, 288}, 36, {250, 40}, {.colour = CMNTextColor});
    const int customers = carnival::customersOf(carnival::level());
    setHeaderLabelOutline(text(mainLayer, format("%d", customers), {648, 236}, 40, {80, 42}));
    picture(mainLayer, "MGS_CustomerIcon.png", {722, 225});
    text(mainLayer, "To Win Exciting Rewards", {691, 180}, 35, {320, 35}, {.colour = CMNTextColor});
  }

  void addFoods() {
    constexpr Vec2 places[] = {{955, 91}, {1003, 248}, {961, 386}};
    for (int i = 0; i < 3; ++i) {
      MSSprite* food = picture(mainLayer, format("MGS_Food_%d.png", i + 1), places[i], {.scale = 0});
      food->run(sequence(wait(0.1f * float(i)), backIn(scaleTo(0.1f, 1)), call([food] {
                           food->run(forever(sequence(scaleTo(0.15f, 1.1f), scaleTo(0.15f, 1), wait(1))));
                         })));
    }
  }

  void addLevels() {
    MSSprite* back = picture(mainLayer, "MGS_Progress1.png", {458, 306});
    ProgressTimer* bar = fillBar(back, "MGS_Progress2.png");
    bar->midpoint = {0.5f, 0};
    bar->change = {0, 1};
    bar->setPercent(float(carnival::level()) * 100 / carnival::levels);
    for (const int level : carnival::rewardLevels) {
      MSSprite* star = picture(bar, "MGS_Progress_Star.png", {0, 0, 0.5f, float(level) / carnival::levels});
      text(star, format("%d", level), right(16), 21, {40, 22}, {.outline = {0, 0, 0}, .width = 1});
    }
  }

  void addButtons() {
    MSSprite* cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", {1086, 604});
    play = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {500, 74}, {256, 86});
    if (playedOnce) {
      picture(play, "MGS_PlayBtnDiamond.png", left(50, 4), {.fit = 56});
      text(play, "Play With", mid(25, 18), 40, {150, 40}, {.outline = {36, 97, 18}, .width = 2});
      text(play, format("%d", price()), mid(25, -14), 25, {100, 26}, {.buttonStyle = 0});
    } else {
      text(play, "Play", mid(0, 7), 50, {200, 52}, {.buttonStyle = 0});
    }
    watch = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {691, 74}, {256, 86}, "Free Play", 40, 2);
    moveWords(watch, -25, {165, 42});
    Common::addVideoButtonEffect(picture(watch, "JQ1_RE_WatchAdIcon.png", {222, 45}, {.fit = 70}));

    timer = picture(mainLayer, "MGS_VideoTimerPanel.png", {890, 540}, {.z = 2});
    text(timer, "Come back in", mid(0, 17), 32, {200, 34});
    time = text(timer, "", mid(0, -17), 32, {200, 34});

    button(cross, [this] { close(); }, {0.4f});
    button(play, [this] { playedOnce ? playForDiamonds() : playFree(); }, {0, 0.5f});
    button(watch,
           [] {
             report("AdPlay");
             demoClass::showVideoAd(video);
           },
           {0, 0.5f});
  }

  void playFree() {
    report("FreePlay");
    start(0.4f);
  }

  void playForDiamonds() {
    if (getDiamond() < price()) return void(screens::open(screens::Shop, {.parent = this, .z = 1000}));
    report("DiamondPlay");
    DiamondDeductEffect(play, this, price());
    start(1);
  }

  void start(float after) {
    playedOnce = false;  // a game that is closed now still owes this play
    mainLayer->run(sequence(wait(after), call([] {
                              playedOnce = true;
                              demoClass::hideBannerAd();
                              director::replace(carnival::play());
                            }),
                            wait(1)));
  }

  void update(float) override {
    if (!mainLayer->idle()) return;
    const int left = restLeft();
    timer->visible = left > 0;
    time->setText(timeText(left, TimeForm::HoursSeconds));
    watch->visible = playedOnce && left == 0;
    play->position.x = watch->visible ? 380 : 500;
    if (!take(video)) return;
    restStart = now();
    restLength = restSeconds;
    start(0.4f);
  }

  SC9Sprite *play = nullptr, *watch = nullptr;
  MSSprite* timer = nullptr;
  Label* time = nullptr;
};

const ListPopup<CarnivalStart> listed{screens::MiniGame};

}  // namespace
