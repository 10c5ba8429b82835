#include "events/races/popups.h"

#include "core/counter_panel.h"
#include "core/effects.h"
#include "core/events.h"
#include "core/rewards.h"
#include "core/screen.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/widgets.h"
#include "engine/log.h"
#include "events/kit/run.h"

namespace {
constexpr int infiniteLives = 11, minutes = 30;  // for joining
}

// ---- the invitation

void RaceStart::build() {
  StartPopup::build();
  auto* counters = add<CommonCDPanel>(100);
  counters->HideCoin();
  counters->HideDiamond();
  counters->createHeartPanel();
}

void RaceStart::go() {
  race.join();
  give(infiniteLives, minutes, goButton, this);
  mainLayer->run(sequence(wait(1.8f), call([this] { hub::openPopup(race.tableTag); })));  // which closes this one
}

// ---- the table

void RaceTable::build() {
  loadLeaderBoardTexturePack();
  loadAllEventTexturePack();
  const Panel frame = panel(mainLayer, {568, 320}, {943, 592}, GetEventName(race.event));
  picture(mainLayer, race.side, {254, 300});
  clock = timerBox(mainLayer, {266, 500}, {165, 46});
  const Prize* prize = race.prize();
  const float room = prize ? 97 : 0;  // for the claim below the list
  RowList* list = rowList(mainLayer, {694, 297 + room / 2}, {607, 470 - room});
  list->fill([&] {
    int place = 0;
    for (const Racer& racer : race.racers()) {
      Button* row = playerRow(*list, race.face(racer), {.place = ++place, .score = racer.score, .icon = race.icon});
      if (place <= int(race.prizes.size())) addChest(row, race.prizes[size_t(place) - 1]);
    }
  });
  if (prize) addReward(*prize);
  if (!prize && !isRunning(race.event)) race.complete();
  button(frame.cross, [this] { close(); }, {0.1f});
  infoButton(this, mainLayer, {146, 568}, race.event);
  update(0);
}

void RaceTable::addChest(Button* row, const Prize& prize) {
  Button* chest = pushButton(row, std::string(race.keys) + "Event_RankChest.png", right(-190), {70, 70});
  button(chest, [this, chest, &prize] {
    goodsBubble(mainLayer, mainLayer->toLocal(chest->worldPosition()) + Vec2{-80, 35}, prize.gifts);
  });
}

void RaceTable::addReward(const Prize& prize) {
  SC9Sprite* claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {695, 93}, {280, 90}, "Claim", 65);
  button(claim, [this, claim, &prize] {
    claim->visible = false;
    race.complete();
    award(this, prize, {.event = GetEventName(race.event), .box = "CoinHuntEventChest", .skin = "Box3"});
  });
}

void RaceTable::update(float) { showEventTime(clock, race.event); }

// ---- beside the level start

void RacePanel::build() {
  loadLeaderBoardTexturePack();
  loadAllEventTexturePack();
  position = {WidthAdjust - NotchPixel, 0};
  slice(this, "JQ1_RE_CMNSC9Box1.png", {IPAD_WIDTH + 82, 320}, {230, 1040}, {.anchor = {1, 0.5f}});
  slice(this, "JQ1_RE_CMNSC9BoxInner4.png", {1160, 298}, {165, 590}, {.anchor = {1, 0.5f}});
  Label* title = text(this, GetEventName(race.event), {1073, 620}, 35, {130, 40});
  StringConvertToUpperCase(title);
  setHeaderLabelOutline(title);
  content = add();
  race.joined() ? showRacers() : invite();
}

void RacePanel::invite() {
  const std::string name = GetEventName(race.event);
  figure(content, GetEventIconAniName(race.event), {1072, 430})->setAnimation(1, "animation", true);
  setHeaderLabelOutline(text(content, "Join " + name, {1072, 330}, 35, {130, 140}));
  Button* start = pushButton(content, "JQ1_RE_CMNBtn1.png", {1068, 75}, {120, 110}, [this](Button* pressed) {
    if (race.joined()) return;
    TapEffect(pressed);
    ButtonSound();
    race.join();
    give(infiniteLives, minutes);
    run(sequence(wait(0.2f), call([this] { showRacers(); })));
  });
  picture(start, "AEGift_InfinityHeart.png", mid(0, 22), {.fit = 50});
  text(start, "Start", mid(0, -20), 40, {100, 45}, {.buttonStyle = 0});
}

void RacePanel::showRacers() {
  content->removeChildren();
  int place = 0;
  for (const Racer& racer : race.racers()) {
    const Face face = race.face(racer);
    SC9Sprite* row = slice(content, "JQ1_RE_CMNRewardBack2.png", {1068, 533 - 116 * place}, {129, 112});
    portrait(row, bottom(0, 80), face, 60);
    createLabelSystemFONT(row, ModifyString(face.name, 12), 19, {115, 20}, bottom(0, 42).on(*row), CMNFBTextColorBrown);
    MSSprite* badge = picture(row, format("CREvent_RankIcon%d.png", std::min(place, 3)), {22, 90}, {.fit = 35, .z = 3});
    text(badge, format("%d", ++place), mid(0, 3), 29, {35, 28}, {.outline = {69, 65, 93}, .width = 1});
    SC9Sprite* score = slice(row, "NewSc9Pop_CarScoreBack.png", bottom(0, 19), {100, 26});
    picture(score, race.icon, left(10), {.fit = 30});
    text(score, format("%d", racer.score), mid(8, 1), 24, {60, 24}, {.colour = CMNFBTextColorBrown});
  }
}

// ---- where they are opened

ListRace::ListRace(const DayRace& race, EventDoor door) {
  const ListScreen start{race.startTag, [&race](const ScreenCall& call) {
                           return openPopup<RaceStart>(call.parent, call.z, call.tag, race);
                         }};
  const ListScreen table{race.tableTag, [&race](const ScreenCall& call) {
                           return openPopup<RaceTable>(call.parent, call.z, call.tag, race);
                         }};
  const ListScreen panel{
      race.panelTag, [&race](const ScreenCall& call) { return call.parent->add<RacePanel>(call.z, call.tag, race); }};
  door.event = race.event;
  door.activate = [&race] { race.activate(); };
  door.waiting = [&race] { return race.prize() != nullptr; };
  door.popup = [&race] { return race.popup(); };
  door.isNew = [&race] { return race.score() < 1; };
  door.beside = [&race](Node* levelStart) { return screens::open(race.panelTag, {.parent = levelStart, .z = 100}); };
  door.stake = [&race] { return Stake{.picture = race.icon, .count = race.levelScore}; };
  door.won = [&race](const Win&) { return race.credit(); };
  const ListEvent listed{door};
}
