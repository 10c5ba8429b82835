/*
 * Runs the team tournament: counts the player's keys, ranks the teams from the online records and
 * pays him by his team's place. A won level goes through door to points, which sends it online;
 * when records change, update() sees it by online.changes and redraws the rows or the whole
 * content. What is due is decided in prize(), which both the door and the popup ask. Once
 * completed is set, the event is over for the player until activate() opens a new run.
 */
#include "bridge/host.h"
#include "core/events.h"
#include "core/tags.h"
#include "core/ui/tab.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/kit/team_rows.h"
#include "events/tournaments/team_points.h"
#include "play/level/win.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

namespace {

constexpr int number = event::TeamTournament;
constexpr const char* keyPicture = "TT_Score_KeyIMG.png";
const TeamPoints points{{number, "TeamTrmScore", {"TTEventBegan"}, {"TTEventMates"}}, key::TTEventScore};
const Setting<bool>& completed = key::IsTeamTournamentComplete;
// By place: prizes[0] is for the first. The length also sets how far down the list prizes are
// shown and paid, so a sixth entry is enough to reward a sixth place.
const std::vector<Prize> prizes{{{{goods::InfiniteLives, 20}, {goods::Coins, 1000}, {goods::MagicServe, 2}}, 100, 500},
                                {{{goods::InfiniteLives, 15}, {goods::Coins, 500}}, 100},
                                {{{goods::InfiniteLives, 15}, {goods::Coins, 400}}, 50},
                                {{{goods::InfiniteLives, 10}, {goods::Coins, 300}}},
                                {{{goods::InfiniteLives, 5}, {goods::Coins, 200}}}};

// Small teams are left out before the ranking, so they take no place from others. The cut to 50
// comes after it, so only teams from place 51 on are dropped.
std::vector<Racer> rankedTeams() {
  constexpr size_t most = 50;
  std::vector<Racer> teams;
  for (const auto& [id, team] : online.LBTeamDetailsNew)
    if (const auto members = points.members(team); members.size() >= teamSize)
      teams.push_back({id, points.sum(members)});
  rank(teams);
  if (teams.size() > most) teams.resize(most);
  return teams;
}

std::string ownTeamId() {
  const Record* team = points.run.team();
  return team ? team->get("TeamID") : "";
}

// Nothing is due during the run, after completed, while online.fills() holds, or to a player
// without points of his own, whatever his team has. Place 5 gives prizes[4], place 6 gives null.
// The result points into the constant list, so it stays valid and two results can be compared.
const Prize* prize() {
  if (!isEventActive(number, false) || isRunning(number) || completed || online.fills() || points.mine() == 0)
    return nullptr;
  const int place = placeOf(rankedTeams(), ownTeamId());
  return place > 0 && place <= int(prizes.size()) ? &prizes[size_t(place) - 1] : nullptr;
}

class TTEvent_PAPopup : public Popup {
 public:
  TTEvent_PAPopup()
      : Popup({.name = "TTEvent_PAPopup",
               .event = "EV_TTournamet_PA",
               .path = "Events:TeamTournament:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

  void received() override { refresh(); }

  void close() override {
    // A team below the last prize has nothing to claim, so closing the page ends the event; a
    // prize still due keeps it open.
    if (over && !online.fills() && placeOf(rankedTeams(), ownTeamId()) > int(prizes.size())) completed = true;
    Popup::close();
  }

 private:
  enum { Teams, MyTeam };

  void build() override {
    loadLeaderBoardTexturePack();
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 320}, {920, 563}, GetEventName(number));
    clock = timerBox(slice(mainLayer, "TT_PA_RankBOX.png", {243, 392}), bottom(0, 5), {180, 50});
    slice(mainLayer, "JQ1_RE_CMNSC9Box4.png", {694, 289}, {666, 508});
    for (const int each : {Teams, MyTeam}) addTab(each);
    button(frame.cross, [this] { close(); }, {0.1f});
    refresh();
    update(0);
  }

  void addTab(int which) {
    MSSprite* back = tabs[which] =
        picture(mainLayer, "TT_Tab_Disable.png", {375, 182 - 80 * which}, {.anchor = {1, 0.5f}, .z = 1});
    text(back, which == Teams ? "Tournament" : "My Team", mid(0, 3), 40, {200, 40}, {.name = "Label"});
    button(back,
           [=, this] {
             if (tab == which) return;
             tab = which;
             refresh();
           },
           {0.1f, 0.1f});
  }

  // Builds anew all that lies in content. The values of over and won come first, because they
  // decide which parts are added. The old claim button goes with the removed node, so the pointer
  // is cleared before takesPrize() can look at it.
  void refresh() {
    over = !isRunning(number);
    won = prize();
    if (content) content->remove();
    claim = nullptr;
    content = mainLayer->add();
    if (over)
      addResult();
    else
      picture(content, "TT_BigTrophy.png", {245, 405});
    for (const int each : {Teams, MyTeam})
      markTab(tabs[each], tabs[each]->child<Label>("Label"), each == tab, "TT_Tab_Enable.png", "TT_Tab_Disable.png");
    // With a claim the list is 362 high instead of 453 and its middle moves up by 45.5, so its
    // upper edge stays at 514.5.
    const float room = won || claimed ? 91 : 0;  // for the claim below the list
    list = rowList(content, {693, 288 + room / 2}, {610, 453 - room});
    fill();
    if (won || claimed) addClaim();
  }

  void addResult() {
    MSSprite* cup = picture(content, "TT_Trophy.png", {240, 475}, {.scale = 0.87f});
    text(cup, format("%d", placeOf(rankedTeams(), ownTeamId())), mid(0, 22), 45, {80, 45},
         {.outline = {154, 65, 5}, .width = 2});
    text(cup, "Team Rank", bottom(0, -12), 27, {260, 50}, {.colour = CMNTextColor});
    figure(content, "CoinHuntEventChest", {239, 297}, {.scale = 0.3f})->setSkin("Box3");
  }

  void addClaim() {
    if (claimed) {
      textButton(content, "JQ1_RE_CMNBtn2.png", {691, 90}, {255, 75}, "Claimed", 60, -1);
      return;
    }
    claim = textButton(content, "JQ1_RE_CMNBtn1.png", {691, 90}, {255, 75}, "Claim", 60);
    button(claim, [this] { take(); });
  }

  bool takesPrize() override {
    if (!claim || !claim->visible || !demoClass::CheckInternetConnection()) return false;
    take();
    return true;
  }

  void take() {
    if (!connected()) return;  // without a connection the standings stand still
    claim->visible = false;
    // Once completed is set, prize() gives null; claimed then keeps the button's place and shows
    // it as Claimed after each refresh().
    claimed = true;
    points.run.pay(completed);
    award(this, *won, {.event = GetEventName(number), .box = "CoinHuntEventChest", .skin = "Box3"});
  }

  void fill() {
    // Remembers which state of the records the rows show, for the comparison in update().
    seen = online.changes;
    list->fill([this] { tab == Teams ? addTeams() : addMates(); });
  }

  void addTeams() {
    const std::vector<Racer> teams = rankedTeams();
    if (teams.empty()) {
      Label* none = text(list->inner(), "No teams are available create your own...", Vec2{}, 25, {480, 80},
                         {.colour = {95, 88, 27}});
      list->put(none, list->height() - 20);
    }
    int place = 0;
    for (const Racer& team : teams) addTeam(team, ++place);
  }

  void addMates() {
    if (const Record* team = points.run.team()) addMembers(*list, *team, points.members(*team), keyPicture);
  }

  // Here racer.user is a team's id, as rankedTeams() fills it in.
  void addTeam(const Racer& racer, int place) {
    const Record& team = *online.team(racer.user);
    const bool own = racer.user == ownTeamId();
    Button* row = pushButton(list->inner(), own ? "JQ1_RE_CMN_FB_UPanel.png" : "JQ1_RE_CMN_FB_Panel.png", Vec2{},
                             {list->width() - 20, 96});
    list->put(row, 100);
    if (place <= 3)
      picture(row, format("FB_TP_MTRankBack%d.png", place - 1), left(48));
    else
      text(row, format("%d", place), left(48, 3), 55, {70, 55},
           {.outline = own ? CMNFBTextColorGreen : CMNFBTextColorBrown, .width = 1});
    picture(row, format("FB_TeamBadge%d.png", team.number("TeamIcon")), left(122), {.fit = 70});
    playerWords(row, ModifyString(team.get("TeamName"), 20), 30, {190, 60}, left(168).on(*row), CMNFBTextColorBlack);
    SC9Sprite* score = slice(row, own ? "FB_TP_MTUserSmallBox.png" : "FB_TP_MTSmallBox.png", right(-62), {109, 42});
    picture(score, keyPicture, left(-2), {.fit = 50});
    text(score, format("%d", racer.score), mid(8, 1), 32, {70, 35}, {.colour = own ? Color4B{} : CMNFBTextColorBlack});
    if (place <= int(prizes.size())) addPrize(*this, mainLayer, row, "TT_RewardImg1.png", prizes[size_t(place) - 1]);
    button(row, [this, id = racer.user] { openTeam(this, id); });
  }

  void update(float) override {
    showEventTime(clock, number);
    if (!mainLayer->idle()) return;
    // The end of the run changes the page even when no record has: the result replaces the trophy,
    // and a claim may appear.
    if (over != !isRunning(number)) return refresh();
    if (seen == online.changes) return;
    points.run.sharePaid();  // his other phone may just have claimed it
    // With the same prize new rows are enough, and the tabs and the button stay as they are.
    // Another prize, or one claimed elsewhere, needs the whole content again.
    prize() == won ? fill() : refresh();
  }

  int tab = Teams, seen = 0;  // of online.changes
  bool over = false, claimed = false;
  const Prize* won = nullptr;
  MSSprite* tabs[2] = {};
  Label* clock = nullptr;
  SC9Sprite* claim = nullptr;
  Node* content = nullptr;  // all that changes with the tab and the end
  RowList* list = nullptr;
};

const ListPopup<TTEvent_PAPopup> listed{screens::TeamTournament};

void activate() {
  points.run.sharePaid();
  // Only the opening of a run clears completed and the count; renew() follows at every call, to
  // fetch points from the record.
  if (opens(number)) {
    completed = false;
    points.reset();
  }
  points.renew();
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = [] { return prize() != nullptr; },
                      .popup =
                          [] {
                            // After completed no page opens. Without a full team it is the page
                            // that asks for ten members.
                            if (completed) return 0;
                            return int(points.fullTeam() ? screens::TeamTournament : screens::TeamTournamentStart);
                          },
                      .won =
                          [](const Win& win) {
                            // Only a win with a key brings a point.
                            if (win.key) points.add();
                            return std::vector<EventGain>{};
                          }}};

}  // namespace
