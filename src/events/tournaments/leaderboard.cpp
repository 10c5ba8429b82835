/*
 * Shows the state of the tournament: the player's place and task, the ranking of his group with
 * its prizes, the remaining time and the list of leagues. Its figures are asked from league, which
 * keeps the state, while the popup holds only the nodes it must change later. build() creates
 * them, update() then moves the clock and marks the end, and takesPrize() hands over what is
 * waiting. The bar with three chests exists only in the first league.
 */
#include <algorithm>

#include "bridge/host.h"
#include "core/events.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/kit/team_rows.h"
#include "events/tournaments/explanations.h"
#include "events/tournaments/league.h"

namespace {

class TRM_Leaderboard : public Popup {
 public:
  TRM_Leaderboard()
      : Popup({.name = "TRM_Leaderboard",
               .event = "EV_CLeague_PA",
               .path = "Events:ChefLeague:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    loadAllEventTexturePack();
    auto* counters = add<CommonCDPanel>(50);
    counters->HideCoin();
    counters->HideDiamond();
    counters->createBoostPanel();
    counters->createHeartPanel();
    board = mainLayer->add();
    board->position.x = -80;  // beside it stand the leagues
    const Panel frame = panel(board, {568, 315}, {941, 615}, GetEventName(event::Tournament), 50);
    picture(board, "TRMLB_Rays.png", {251, 301});
    shade = picture(board, "TRMLB_BlackScreen.png", {251, 301}, {.hidden = true});
    MSSprite* medal = picture(board, "TRMLB_TopIcon.png", {251, 350});
    text(medal, format("%d", league::place()), mid(0, -18), 50, {80, 50}, {.outline = {154, 66, 47}, .width = 2});
    clock = timerBox(board, {268, 523}, {155, 45});
    button(frame.cross, [this] { close(); }, {0.1f});
    MSSprite* info = picture(board, "CMNEvent_Info.png", {143, 582}, {.scale = 0.65f});
    button(info, [this] { explainTournament(this); }, {0.2f, 0.3f});
    addTask();
    addPlayers();
    addLeagues();
    // Comes last, because it uses the clock, the shade and the task's text made above. It also
    // fills in the clock before the first tick.
    update(0);
  }

  void addTask() {
    // running() may be 0, which would index before the table's start; the first league then stands
    // in.
    const int league = std::max(league::running(), 1);
    SC9Sprite* box = slice(board, "JQ1_RE_CMN_FB_Panel.png", {696, 495}, {633, 136});
    task = text(box, league::all[league - 1].task, top(0, -22), 27, {540, 27}, {.colour = CMNTextColor});
    picture(box, format("TRMStartPopup_Target%dIcon.png", league), league == 1 ? At{45, 48} : bottom(0, 50),
            {.fit = 64, .z = 2});
    if (league == 1) addBar(box);
  }

  // The last chest's target is the full length of the bar: 500 of 1250 points fill 40 percent. The
  // bar stops at full, while the text goes on showing the real score.
  void addBar(Node* box) {
    const int last = league::boxes.back().target;
    MSSprite* back = picture(box, "TRMLB_CustTargetPrg1.png", {60, 48}, {.anchor = {0, 0.5f}});
    fillBar(back, "TRMLB_CustTargetPrg2.png")->setPercent(100 * float(std::min(league::score(), last)) / float(last));
    text(box, format("%d/%d", league::score(), last), right(-62, -20), 25, {110, 25}, {.colour = {154, 66, 47}});
    for (int each = 0; each < int(league::boxes.size()); ++each) {
      const int target = league::boxes[size_t(each)].target;
      // Chests stand in proportion to their targets after a margin of 15. In a bar 315 wide the
      // one for 125 of 1250 points stands at 45 and the last at 315.
      const float x = 15 + (back->width() - 15) * float(target) / float(last);
      chests[each] = picture(back, format("TRMLB_CustTargetGiftbox%d.png", each + 1), left(x, 6), {.z = 2});
      if (target < last) text(back, format("%d", target), left(x, -32), 23, {60, 23}, {.colour = CMNTextColor});
      // Which chest is open is asked at the press, not now, so the same button shows the contents
      // at first and later collects them.
      button(chests[each], [=, this] { each == league::openBox() ? collect(each) : show(each); });
    }
    markChests();
  }

  // Uses pointers that only addBar() fills. That holds because openBox() names a chest only in the
  // first league, so collect() isn't reached in the others.
  void markChests() {
    for (int each = 0; each < int(std::size(chests)); ++each) {
      // Chests are collected in order, so a count is enough: after one, the first is hidden and
      // the other two stay.
      chests[each]->visible = each >= league::collectedBoxes();
      if (each == league::openBox())
        chests[each]->run(forever(sequence(wait(1.2f), scaleTo(0.1f, 1.2f), scaleTo(0.1f, 1))));
    }
  }

  // Hands over one thing at each call, chests before the prize. The order matters: settling the
  // league ends running(), and without that openBox() finds no chest any more.
  bool takesPrize() override {
    if (const int box = league::openBox(); box >= 0) {
      collect(box);
      return true;
    }
    if (!league::prize()) return false;
    hub::openPopup(screens::TournamentChampion);  // which closes this one
    return true;
  }

  void exit() override {
    if (league::isOver()) league::settle();
    Popup::exit();
  }

  // Counts the chest first, so that markChests() hides it and lets the next one bounce if the
  // score suffices for that too.
  void collect(int box) {
    league::collectBox();
    demoClass::sendTruckDataStar(format("EV_CLeague_PRG_RC_Box%d", box + 1), 0);
    demoClass::sendGameAnalytics(format("Events:ChefLeague:PRG_Reward_Box%d", box + 1), 0);
    for (const auto& [code, amount] : league::boxes[size_t(box)].gifts) give(code, amount, chests[box], this);
    markChests();
  }

  void show(int box) {
    // The chest lies inside the bar, so its position must be converted by way of the world to that
    // of the board.
    goodsBubble(board, board->toLocal(chests[box]->worldPosition()) + Vec2{0, 30}, league::boxes[size_t(box)].gifts);
  }

  void addPlayers() {
    RowList* list = rowList(board, {697, 223}, {620, 365});
    list->fill([=, this] {
      int place = 0;
      for (const Racer& racer : league::racers()) {
        Face face = faceOf(racer.user);
        face.gender = -1;
        const std::string icon = format("TRMStartPopup_Target%dIcon.png", league::running());
        Button* row = playerRow(*list, face, {.place = ++place, .score = racer.score, .icon = icon.c_str()});
        // Places without a prize get a plain row. Each league's table has six prizes, so that
        // begins at the seventh.
        if (place > int(league::prizes().size())) continue;
        // Place 1 has picture 0, places 2 and 3 have picture 1, the rest picture 2.
        const int box = place == 1 ? 0 : place <= 3 ? 1 : 2;
        addPrize(*this, board, row, format("TRMLB_PanelGiftbox%d.png", box), league::prizes()[size_t(place) - 1]);
      }
    });
  }

  // From the highest at the top; the running one glows.
  void addLeagues() {
    constexpr float pitch = 146;
    Node* side = mainLayer->add(1, screens::TournamentLeagues);
    picture(side, "TRMLeagueListPanel.png", {1078, 316});
    auto* list = side->add<ScrollView>(0, -1, Size{170, 585});
    list->position = {993, 24};
    list->setInnerSize({170, pitch * float(std::size(league::all))});
    for (int each = 0; each < int(std::size(league::all)); ++each) {
      // Heights grow with the league: 92, 238, 384, 530 and 676. Together the five take 730, more
      // than the 585 in view, hence the scrolling.
      const Vec2 at{75, 92 + pitch * float(each)};
      // running() counts from 1, the table from 0; at 0 nothing glows.
      if (each + 1 == league::running()) {
        MSSprite* glow = picture(list->inner(), "TRMLeagueListGlow.png", at);
        glow->run(forever(sequence(fadeTo(0.5f, 150), fadeTo(0.5f, 255))));
      }
      picture(list->inner(), format("TRMLeagueList_Icon%d.png", each), at);
      text(list->inner(), league::all[each].name, at - Vec2{0, 62}, 30, {130, 30},
           {.outline = CMNTextColor, .width = 2});
    }
    list->jumpTo(100);
    MSSprite* info = picture(side, "CMNEvent_Info.png", {990, 605}, {.fit = 58, .z = 1});
    button(info, [this] { explainLeagues(this); }, {0.2f, 0.3f});
  }

  // Runs at each tick, but the change to the ended state happens once: the visible shade tells
  // that it has been done. The clock is updated either way.
  void update(float) override {
    showEventTime(clock, event::Tournament);
    if (!league::isOver() || shade->visible) return;
    shade->visible = true;
    if (!league::prize()) task->setText(MultiLanguage("Thanks for playing! Try again next time"));
  }

  Node* board = nullptr;
  Label *clock = nullptr, *task = nullptr;
  MSSprite *shade = nullptr, *chests[3] = {};
};

const ListPopup<TRM_Leaderboard> listed{screens::Tournament};

}  // namespace
