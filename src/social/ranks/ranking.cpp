/*
 * Builds the pages of the best teams and the best players. Their common base holds the two tabs,
 * the scrolling list and the filter by country; each page only supplies addRows(), which the base
 * calls through fill(). The base fills the list when a tab is opened and again when the online
 * records have changed. addRankedPlayer() makes the row of one player and also serves the weekly
 * page.
 */
#include <algorithm>
#include <functional>
#include <utility>

#include "bridge/state.h"
#include "core/account.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "core/ui/tab.h"
#include "engine/format.h"
#include "save/records.h"
#include "social/ranks/pages.h"
#include "social/services.h"

Button* addRankedPlayer(RowList& list, const std::string& user, int place, int score) {
  RowLook look{.place = place, .score = score, .caption = "Levels"};
  // `team` is null if the player is unknown or his team isn't; the row then has neither team name
  // nor badge.
  const Record *record = online.user(user), *team = record ? online.team(record->get("TeamID")) : nullptr;
  // `look.sign` only points into this text, so it has to live until playerRow() has run and can't
  // move into the block below.
  const std::string badge = format("FB_TeamBadge%d.png", team ? team->number("TeamIcon") : 0);
  if (team && team->has("TeamName")) {
    look.below = ModifyString(team->get("TeamName"), 20);
    if (team->has("TeamIcon")) look.sign = badge.c_str();
  }
  Button* row = playerRow(list, faceOf(user), look);
  if (user != account.UserID && record && signedIn.FBFriendsListMAP.contains(record->get("FBLoginID")))
    picture(row, "FB_FriendListLogo.png", left(100, 25));
  return row;
}

namespace {

// The best of the world, or of India.
class Ranking : public Layer {
 public:
  explicit Ranking(Popup& popup) : popup(popup) {}

  void build() override {
    slice(this, "JQ1_RE_CMN_FB_Inner.png", {568, 302}, {705, 507});
    for (const bool second : {false, true}) {
      // Both halves meet at x = 568: the first ends there, the second begins there and is the same
      // picture mirrored.
      MSSprite* tab =
          picture(this, "FB_LeaderBoard_TTDisable.png", {568, 523}, {.anchor = {second ? 0.0f : 1.0f, 0.5f}});
      tab->flipX = second;
      tabs[second] = {tab, text(tab, second ? "India" : "Global", mid(0, 3), 35, {140, 35})};
      popup.button(tab, [=, this] { open(second); }, {0, 0.1f});
    }
    list = add<RowList>(0, -1, Size{690, 435});
    list->position = Vec2{568, 275} - list->size().centre();
    // Needs the list made above, as it fills it and jumps to its top.
    open(false);
    updateEvery(0.25f);
  }

 protected:
  // Adds the rows to `list`, the best first, and leaves out those for which counts() is false.
  virtual void addRows() = 0;
  bool counts(const Record& record) const { return !india || record.get("Country") == "India"; }

  Popup& popup;
  RowList* list = nullptr;

 private:
  void update(float) override {
    // A list under the finger isn't rebuilt. `records` keeps its old value meanwhile, so a later
    // tick still sees the change.
    if (shown() && records != online.changes && !list->touched()) fill();
  }

  void open(bool second) {
    india = second;
    for (const bool each : {false, true})
      markTab(tabs[each].first, tabs[each].second, each == india, "FB_LeaderBoard_TTEnable.png",
              "FB_LeaderBoard_TTDisable.png");
    fill();
    list->jumpTo(0);
  }

  void fill() {
    records = online.changes;
    list->fill([this] { addRows(); });
  }

  std::pair<MSSprite*, Label*> tabs[2];
  bool india = false;
  int records = 0;  // the state of the online records
};

class TeamRanks : public Ranking {
 public:
  using Ranking::Ranking;

  void build() override {
    Ranking::build();
    Button* find = pushButton(this, "JQ1_RE_CMNBtn7.png", {836, 525}, {152, 58});
    text(find, "Find Team", mid(0, 4), 32, {130, 32}, {.buttonStyle = 2});
    popup.button(find, [this] { screens::open(screens::FindTeam, {.parent = &popup, .z = 100}); }, {0, 0.3f});
  }

 private:
  void addRows() override {
    constexpr int most = 25;
    int place = 0;
    for (const auto& [team, score] : teamsByScore()) {
      if (place == most) break;
      // Places are given after the filter: if the second of three teams isn't from India, the
      // third gets place 2 there.
      if (!counts(*online.team(team))) continue;
      const RowLook look{.place = ++place, .score = score, .caption = "Levels"};
      // The handler runs long after this loop, so it keeps its own copy of the id.
      popup.button(teamRow(*list, team, look), [this, id = team] { openTeam(&popup, id); }, {0, 0.3f});
    }
    // Also the case when teams exist, but none of them in the chosen country.
    if (place == 0)
      list->put(text(list->inner(), "No teams are available create your own...", Vec2{}, 25, {480, 80},
                     {.colour = CMNTextColor}),
                400);
  }
};

class PlayerRanks : public Ranking {
 public:
  using Ranking::Ranking;

 private:
  void openProfile(const std::string& user) {
    // The records may have changed since the row was made, so the player is looked up again at the
    // tap.
    if (online.user(user)) screens::open(screens::Profile, {.parent = &popup, .z = 100, .text = user});
  }

  void addRows() override {
    constexpr int most = 50;
    // Points to the keys of the online records instead of copying each name; it is used only
    // within this call.
    struct Player {
      const std::string* user;
      int level;
    };
    std::vector<Player> players;
    for (const auto& [user, record] : online.LBUserDetailsNew)
      if (counts(record)) players.push_back({&user, levelOf(record)});
    // Sorted before it is cut, or the fifty would be the first of the map and not the best. Equal
    // levels keep the order of the map but still get different places.
    std::ranges::stable_sort(players, std::greater(), &Player::level);
    if (players.size() > most) players.resize(most);

    for (int place = 0; const auto& [user, level] : players) {
      Button* row = addRankedPlayer(*list, *user, ++place, level);
      popup.button(row, [this, id = *user] { openProfile(id); }, {0, 0.3f});
    }
  }
};

}  // namespace

Layer* addTeamRanks(Popup& popup, Node* parent) { return parent->add<TeamRanks>(0, -1, popup); }
Layer* addPlayerRanks(Popup& popup, Node* parent) { return parent->add<PlayerRanks>(0, -1, popup); }
