#include "events/races/popups.h"

#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/rewards.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "hub/services.h"

// ---- the invitation

void RaceStart::build() {
  StartPopup::build();
  if (!race.lives) return;
  auto* counters = add<CommonCDPanel>(100);
  counters->HideCoin();
  counters->HideDiamond();
  counters->createHeartPanel();
}

void RaceStart::decline() {
  demoClass::sendTruckDataStar(std::string(page.event) + "_Close", 0);
  demoClass::sendGameAnalytics(std::string(page.path) + "_Close", 0);
  go();
}

void RaceStart::go() {
  race.join();
  if (race.lives) give(goods::InfiniteLives, race.lives, goButton, this);
  mainLayer->run(
      sequence(wait(race.lives ? 1.8f : 0), call([this] { hub::openPopup(race.tableTag); })));  // which closes this one
}

// ---- the table

void RaceTable::build() {
  loadLeaderBoardTexturePack();
  loadAllEventTexturePack();
  const Panel frame = panel(mainLayer, {568, 320}, {943, 592}, GetEventName(race.event));
  side = picture(mainLayer, race.side, {254, 300});
  clock = timerBox(mainLayer, {266, 500}, {165, 46});
  won = race.prize();
  const float room = won ? 97 : 0;  // for the claim below the list
  RowList* list = rowList(mainLayer, {694, 297 + room / 2}, {607, 470 - room});
  list->fill([&] {
    int place = 0;
    for (const Racer& racer : race.racers()) {
      const bool wins = ++place <= int(race.prizes.size());
      Button* row = playerRow(*list, race.face(racer),
                              {.place = place, .score = racer.score, .icon = race.icon, .spare = wins ? 100.0f : 0});
      if (wins) addPrize(row, place);
    }
  });
  if (race.sign) {
    const std::string words = format("%s     %d", MultiLanguage("Rank").c_str(), race.place());
    text(picture(mainLayer, race.sign, {253, 124}), words, mid(0, 3), 36, {165, 36});
  }
  if (won) addClaim(*won);
  if (!won && !isRunning(race.event)) race.complete();
  button(frame.cross, [this] { close(); }, {0.1f});
  infoButton(this, mainLayer, {146, 568}, race.event);
  update(0);
}

// One thing is shown, of more there is a chest that tells at a tap.
void RaceTable::addPrize(Button* row, int place) {
  const Prize& prize = race.prizes[size_t(place) - 1];
  if (prize.gifts.size() == 1) return showPrize(row, right(-190, 3), 70, place);
  Button* chest = pushButton(row, std::string(race.keys) + "Event_RankChest.png", right(-190), {70, 70});
  button(chest, [this, chest, &prize] {
    goodsBubble(mainLayer, mainLayer->toLocal(chest->worldPosition()) + Vec2{-80, 35}, prize.gifts);
  });
}

void RaceTable::showPrize(Node* parent, At at, float size, int place) {
  const auto [code, amount] = race.prizes[size_t(place) - 1].gifts.front();
  const std::string heap = format("KLEvent_PACoinRewardIcon%d.png", place - 1);
  const Vec2 middle = at.on(*parent);
  picture(parent, place <= 3 ? heap : DBGetGiftImage(code), middle, {.fit = size});
  text(parent, amountText(code, amount), middle - Vec2{0, 0.4f * size}, int(0.45f * size), {1.5f * size, 0.45f * size},
       {.outline = {163, 0, 89}, .width = 2});
}

void RaceTable::addClaim(const Prize& prize) {
  if (prize.gifts.size() == 1) {
    slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", {252, 348}, {196, 166});  // over the side's picture
    MSSprite* back = picture(mainLayer, "KLEvent_PASidePanelRwdBack.png", {252, 447});
    text(back, "Reward", mid(0, 2), 41, {170, 40});
    showPrize(mainLayer, {252, 358}, 120, race.place());
  } else {
    addWinner();
  }
  claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {695, 93}, {280, 90}, "Claim", 65);
  button(claim, [this] { takesPrize(); });
}

bool RaceTable::takesPrize() {
  if (!won) return false;
  claim->setPicture("JQ1_RE_CMNBtn2.png");
  claim->child<Label>("Label")->setText(MultiLanguage("Claimed"));
  const std::string path = race.path;
  demoClass::sendTruckDataStar(format("EV_%s_RC", race.keys), 0);
  demoClass::sendGameAnalytics(path.substr(0, path.rfind(':')) + ":Reward_Collect", 0);
  race.complete();
  award(this, *std::exchange(won, nullptr),
        {.event = GetEventName(race.event), .box = "CoinHuntEventChest", .skin = "Box3"});
  return true;
}

void RaceTable::addWinner() {
  constexpr Color4B brown{124, 34, 0};
  const WinnerPanel& look = race.winner;
  const Ink caption = look.plate ? Ink{} : Ink{.outline = brown, .width = 2};
  picture(side, look.veil, mid());
  for (const Vec2 at : {look.reward, look.rank})
    if (look.plate) picture(mainLayer, look.plate, at - Vec2{0, 2});
  text(mainLayer, "Reward", look.reward, 42, {170, 42}, caption);
  text(mainLayer, "Rank", look.rank, 42, {170, 42}, caption);
  MSSprite* box = picture(mainLayer, look.box, look.boxAt);
  picture(box, race.gain, left(10, 3), {.fit = 56});
  text(box, format("#%d", race.place()), mid(10, 3), 41, {80, 40}, {.colour = look.plate ? Color4B{} : brown});
  figure(mainLayer, "CoinHuntEventChest", look.chest, {.scale = {-look.chestScale, look.chestScale}, .z = 1})
      ->setSkin("Box3");
}

void RaceTable::update(float) { showEventTime(clock, race.event); }

// The next week of bonus levels has waited until the prize was taken.
void RaceTable::received() {
  if (!factsOf(race.event).renews) return;
  doorOf(race.event).activate();
  close();
}

// ---- beside the level start

void RacePanel::build() {
  std::string view = race.start.name;  // "LikeFeverStart": here the "LikeFeverPlayerList"
  view.replace(view.rfind("Start"), std::string::npos, "PlayerList");
  demoClass::sendTruckDataScreenView(view, view);
  loadLeaderBoardTexturePack();
  loadAllEventTexturePack();
  position = {WidthAdjust - NotchPixel, 0};
  slice(this, "JQ1_RE_CMNSC9Box1.png", {IPAD_WIDTH + 82, 320}, {230, 1040}, {.anchor = {1, 0.5f}});
  slice(this, "JQ1_RE_CMNSC9BoxInner4.png", {1160, 298}, {165, 590}, {.anchor = {1, 0.5f}});
  Label* title = text(this, GetEventName(race.event), {1073, 618}, 35, {110, 58}, {.spacing = -10});
  StringConvertToUpperCase(title);
  setHeaderLabelOutline(title);
  Button* info = pushButton(this, "CMNEvent_Info.png", {990, 610}, {}, {}, {.scale = 0.7f, .z = 5});
  info->touched = [this](Button*, Button::Phase phase) {
    if (phase == Button::Phase::Ended)
      screens::open(screens::HowToPlay, {.parent = parent(), .z = 200, .argument = race.event});
  };
  content = add();
  if (race.joined())
    showRacers();
  else
    invite();
}

void RacePanel::invite() {
  const std::string name = MultiLanguage(GetEventName(race.event));
  figure(content, GetEventIconAniName(race.event), {1072, 430})->setAnimation(1, "animation", true);
  setHeaderLabelOutline(text(content, filledIn("Join %s", name.c_str()), {1068, 330}, 35, {120, 140}));
  Button* start = pushButton(content, "JQ1_RE_CMNBtn1.png", {1068, 75}, {120, 110}, [this](Button* pressed) {
    if (race.joined()) return;
    TapEffect(pressed);
    ButtonSound();
    race.join();
    if (race.lives) give(goods::InfiniteLives, race.lives);
    run(sequence(wait(0.2f), call([this] { showRacers(); })));
  });
  if (race.lives) picture(start, "AEGift_InfinityHeart.png", mid(0, 22), {.fit = 50});
  text(start, "Start", mid(0, race.lives ? -20 : 4), 40, {100, 45}, {.buttonStyle = 0});
}

void RacePanel::showRacers() {
  content->removeChildren();
  int place = 0;
  for (const Racer& racer : race.racers()) {
    const Face face = race.face(racer);
    const int line = race.goal ? racer.lane() : place;  // on a road everybody keeps his lane
    SC9Sprite* row = slice(content, "JQ1_RE_CMNRewardBack2.png", {1068, 533 - 116 * line}, {129, 112});
    portrait(row, bottom(0, 80), face, 60);
    createLabelSystemFONT(row, ModifyString(face.name, 12), 19, {115, 20}, bottom(0, 42).on(*row), CMNFBTextColorBrown);
    const bool started = !race.goal || racer.score > 0;  // before that, places on a road mean nothing
    MSSprite* badge = picture(row, format("CREvent_RankIcon%d.png", std::min(place, 3)), {22, 90},
                              {.fit = 35, .z = 3, .hidden = !started});
    text(badge, format("%d", ++place), mid(0, 3), 29, {35, 28}, {.outline = {69, 65, 93}, .width = 1});
    SC9Sprite* score = slice(row, "NewSc9Pop_CarScoreBack.png", bottom(0, 19), {100, 26});
    if (*race.icon) picture(score, race.icon, left(10), {.fit = 30});
    const std::string points =
        race.goal ? format("%d/%d", std::min(racer.score, race.goal), race.goal) : format("%d", racer.score);
    text(score, points, mid(*race.icon ? 8 : 0, 1), 24, {60, 24}, {.colour = CMNFBTextColorBrown});
  }
}

// ---- where they are opened

ListRace::ListRace(const DayRace& race, EventDoor door) {
  const ListScreen start{race.startTag, [&race](const ScreenCall& call) {
                           return openPopup<RaceStart>(call.parent, call.z, call.tag, race);
                         }};
  if (*race.name) ListTable{race};
  if (race.panelTag) {
    const ListScreen panel{
        race.panelTag, [&race](const ScreenCall& call) { return call.parent->add<RacePanel>(call.z, call.tag, race); }};
    door.beside = [&race](Node* levelStart) { return screens::open(race.panelTag, {.parent = levelStart, .z = 100}); };
  }
  door.event = race.event;
  if (!door.activate)
    door.activate = [&race] {
      if (race.renew()) race.rivals.make();
    };
  door.waiting = [&race] { return race.prize() != nullptr; };
  door.popup = [&race] { return race.popup(); };
  door.isNew = [&race] { return race.score() < 1; };
  if (race.levelScore) {
    door.stake = [&race] { return Stake{.picture = race.icon, .count = *race.levelScore}; };
    door.won = [&race](const Win&) { return race.credit(*race.levelScore); };
  }
  const ListEvent listed{door};
}

ListTable::ListTable(const DayRace& race) {
  const ListScreen table{race.tableTag, [&race](const ScreenCall& call) {
                           return openPopup<RaceTable>(call.parent, call.z, call.tag, race);
                         }};
}
