/*
 * Lets a full team collect stars for three boxes and gives its three best members a prize of their
 * own at the end. Each won level adds a star through door; stars() sums the team from the online
 * records, and refresh() draws the bar, boxes and members. A box can be claimed once its target is
 * reached, even during the run, while the own prize is paid without a tap when the run is over.
 * The marks of what is paid are cleared by activate() for a new run.
 */
#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/goods/playtime.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/kit/team_rows.h"
#include "events/tournaments/team_points.h"
#include "hub/services.h"
#include "save/keys.h"
#include "save/records.h"

using namespace goods;

namespace {

constexpr int number = event::TeamTreasure, boxes = 3;
constexpr const char* star = "TTSE_PA_PrgStar.png";
const TeamPoints points{{number, "TTreasureScore", {"TTreasureEventBegan"}, {"TTreasureEventMates"}},
                        key::TTreasureEventScore};
// Target, column in addBox() and case in prizeOf() go by the same box index from 0 to 2, so
// another box needs all of them and a higher boxes.
const PrizeBar bar{{500, 1000, 3000}, {35, 65, 100}, key::TTSRewardGift};
const Setting<bool> completed{"IsTTreasureCompleted"};
const Setting<bool>& isOwnPrizePaid = key::IsTTreasureOwnPrizePaid;
constexpr Gift ownPrizes[] = {{MagicServe, 1}, {InstaCook, 1}, {NoBurn, 1}};  // for those who have brought most

Prize prizeOf(int box) {
  const Gift autoServe{InfiniteAutoServe, getEventRDINFTimeABMidValue()};
  switch (box) {
    case 0:
      return {{{InfiniteLives, 20}, {Coins, 100}, autoServe}};
    case 1:
      return {{{InfiniteLives, 30}, {Coins, 200}, {NoBurn, 1}, autoServe}};
    default:
      return {{{InfiniteLives, 40}, {Coins, 400}, {InstaServe, 1}, {NoBurn, 1}, {InstaCook, 1}, autoServe}, 0, 10};
  }
}

// Capped at the last target: 3250 stars count as 3000. A team that has become too small has 0, so
// none of its boxes can be opened.
int stars() {
  const Record* team = points.fullTeam();
  return team ? std::min(points.sum(points.members(*team)), bar.targets.back()) : 0;
}

// Nothing opens for those who have brought nothing.
bool isOpen(int box) { return points.mine() > 0 && stars() >= bar.targets[size_t(box)] && !bar.collected(box); }
bool anyOpen() { return points.mine() > 0 && bar.waiting(stars()) >= 0; }

// The player's place, when it still has a prize to bring.
int ownPrizePlace() {
  const Record* team = points.fullTeam();
  // Unlike a box, this prize waits for the end of the run. Places 1 to 3 are returned; a fourth
  // place gives 0, like everything else that leaves nothing to pay.
  if (isRunning(number) || isOwnPrizePaid || online.fills() || points.mine() == 0 || !team) return 0;
  const int place = placeOf(points.members(*team), account.UserID);
  return place <= int(std::size(ownPrizes)) ? place : 0;
}

bool waits() {
  if (!isEventActive(number, false)) return false;
  return anyOpen() || ownPrizePlace() > 0;
}

class TTreasureEvent_PAPopup : public Popup {
 public:
  TTreasureEvent_PAPopup()
      : Popup({.name = "TTreasureEvent_PAPopup",
               .event = "EV_TTReasurer_PA",
               .path = "Events:TeamTreasurer:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

  void received() override { refresh(); }

  void close() override {
    // An unclaimed box or own prize keeps the event open after the end.
    if (!isRunning(number) && !waits()) completed = true;
    Popup::close();
  }

 private:
  struct Box {
    Skeleton* chest;
    Label* target;
    SC9Sprite* claim;
    MSSprite* tick;
  };

  void build() override {
    loadLeaderBoardTexturePack();
    loadAllEventTexturePack();
    auto* counters = add<CommonCDPanel>(1);
    counters->HideDiamond();
    counters->createBoostPanel();
    const Panel frame = panel(mainLayer, {569, 315}, {655, 605}, GetEventName(number));
    slice(mainLayer, "SC9ShopSub_BackImg1.png", {568, 431}, {602, 228});
    clock = timerBox(mainLayer, {568, 530}, {180, 50});
    addTeam();
    addBar();
    for (int each = 0; each < boxes; ++each) addBox(each);
    list = rowList(mainLayer, {568, 174}, {587, 267});
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {290, 573}, number);
    // Must come after the steps above: count, progress, the boxes and the list are used there
    // without a test for null.
    refresh();
    update(0);
  }

  void addTeam() {
    const Record* team = points.fullTeam();
    picture(mainLayer, format("FB_TeamBadge%d.png", team ? team->number("TeamIcon") : 500), {311, 488},
            {.scale = 0.38f});
    if (team) playerWords(mainLayer, ModifyString(team->get("TeamName"), 20), 32, {290, 35}, {345, 490}, CMNTextColor);
    SC9Sprite* box = slice(mainLayer, "FB_TP_MTSmallBox.png", {762, 490}, {195, 45});
    picture(box, star, left(10), {.fit = 50});
    count = text(box, "", mid(20, 0), 30, {125, 50}, {.colour = {150, 77, 62}});
  }

  void addBar() {
    MSSprite* back = picture(mainLayer, "TTSE_PA_ProgressBack.png", {568, 405}, {.scale = 0.95f});
    progress = fillBar(back, "TTSE_PA_Progress.png");
    picture(back, star, left(14), {.z = 1});
  }

  // Target, claim button and tick lie at nearly the same spot, and refresh() shows exactly one of
  // them. A tap on the chest claims an open box and shows the gifts of one not yet reached.
  void addBox(int which) {
    constexpr float columns[] = {460, 615, 789};
    const Vec2 at{columns[which], 382};
    Box& box = all[which];
    box.chest = figure(mainLayer, "CoinHuntEventChest", at + Vec2{15, 0}, {.scale = {-0.24f, 0.24f}, .z = 1});
    box.chest->setSkin(format("Box%d", which + 1));
    box.target = text(mainLayer, format("%d", bar.targets[size_t(which)]), at + Vec2{20, -35}, 30, {115, 30},
                      {.colour = {150, 77, 62}, .z = 1});
    box.claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", at + Vec2{20, -40}, {95, 40}, "Claim", 30);
    box.tick = picture(mainLayer, "TTSE_PA_RightSign.png", at + Vec2{20, -40}, {.z = 1});
    button(box.claim, [=, this] { claim(which); });
    button(box.chest, [=, this] { isOpen(which) ? claim(which) : explain(which, at); });
  }

  void refresh() {
    points.run.sharePaid();  // his other phone may just have claimed one
    records = online.changes;
    count->setText(format("%d/%d", stars(), bar.targets.back()));
    progress->setPercent(bar.percent(stars()));
    showMates();
    for (int each = 0; each < boxes; ++each) {
      const Box& box = all[each];
      const bool taken = bar.collected(each), open = isOpen(each);
      const char* idle = taken ? "OpneIdle" : "Idle";
      if (box.chest->current(1) != idle) box.chest->setAnimation(1, idle, true);
      box.target->visible = !taken && !open;
      box.claim->visible = open;
      box.tick->visible = taken;
    }
    // Pays a second after drawing, from the icon that showMates() has set. The two seconds after
    // it keep mainLayer busy, so update() doesn't rebuild the rows meanwhile.
    if (ownPrizePlace() > 0) mainLayer->run(sequence(wait(1), call([this] { payOwnPrize(); }), wait(2)));
  }

  // Claims one box for each call, the lowest first.
  bool takesPrize() override {
    for (int each = 0; each < boxes; ++each)
      if (isOpen(each)) {
        claim(each);
        return true;
      }
    return false;
  }

  void claim(int which) {
    // Button, chest and takesPrize() all lead here, so a box that is already collected must stop
    // here.
    if (!isOpen(which)) return;
    points.run.pay(bar.collected(which));
    award(this, prizeOf(which),
          {.event = GetEventName(number), .box = "CoinHuntEventChest", .skin = format("Box%d", which + 1)});
  }

  void explain(int which, Vec2 at) {
    if (bar.collected(which)) return;
    // With 740 stars the second box lacks 260. If nothing is missing and the box is still closed,
    // the player has brought no star himself; then the gifts are shown without the request for
    // more.
    const int missing = bar.targets[size_t(which)] - stars();
    goodsBubble(mainLayer, at + Vec2{25, 50}, prizeOf(which).gifts,
                missing > 0 ? filledIn("Collect %d more stars as a team!", missing) : "");
  }

  void showMates() {
    const Record* team = points.run.team();
    if (!team) return;
    list->fill([=, this] {
      addMembers(*list, *team, points.members(*team), star, [this](Button* row, int place) {
        // Places count from 1, so place 3 takes ownPrizes[2]. The icon is kept because
        // payOwnPrize() hands it to give().
        if (place > int(std::size(ownPrizes))) return;
        const auto& [code, amount] = ownPrizes[place - 1];
        icons[place - 1] = picture(row, DBGetGiftImage(code), right(-175), {.fit = 60});
        text(icons[place - 1], amountText(code, amount), {60, 20}, 34, {60, 35}, {.outline = CMNTextColor, .width = 1});
      });
    });
  }

  void payOwnPrize() {
    // Asked again after the wait, since another refresh() may have had the prize paid by then.
    const int place = ownPrizePlace();
    if (place == 0) return;
    points.run.pay(isOwnPrizePaid);
    const auto& [code, amount] = ownPrizes[place - 1];
    give(code, amount, icons[place - 1], this);
  }

  void update(float) override {
    showEventTime(clock, number);
    // A change waits until mainLayer is idle and the list isn't touched; records keeps its old
    // value until then, so the change isn't missed.
    if (records != online.changes && mainLayer->idle() && !list->touched()) refresh();
  }

  int records = 0;  // of online.changes
  Box all[boxes] = {};
  MSSprite* icons[std::size(ownPrizes)] = {};
  Label *clock = nullptr, *count = nullptr;
  ProgressTimer* progress = nullptr;
  RowList* list = nullptr;
};

const ListPopup<TTreasureEvent_PAPopup> listed{screens::TeamTreasure};

void activate() {
  points.run.sharePaid();
  // Marks left from the last run would keep the boxes and the own prize closed in the new one.
  if (opens(number)) {
    completed = false;
    isOwnPrizePaid = false;
    bar.reset();
    points.reset();
  }
  points.renew();
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = waits,
                      .popup =
                          [] {
                            // The page comes back after completed if later records open a box
                            // after all.
                            if (completed && !waits()) return 0;
                            return int(points.fullTeam() ? screens::TeamTreasure : screens::TeamTreasureStart);
                          },
                      .won =
                          [](const Win&) {
                            // Here a win counts with or without a key.
                            points.add();
                            return std::vector<EventGain>{{star, 1}};
                          }}};

}  // namespace
