/*
 * Asks the player to confirm that he leaves his team or changes to another one. Each question lays
 * its own panel and hands its buttons to addAnswers; a Yes leads to change, which calls leaveTeam
 * and, for a new team, joinTeam. Only when the last of these reports back does finish remove the
 * question and run what the caller wanted next. The cross and No close the popup without running
 * it.
 */
#include <functional>
#include <utility>

#include "core/players.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/services.h"
#include "social/teams/members.h"
#include "social/teams/moves.h"

namespace {

// Goes when its change is done, at once, and lets the popup below go on.
class TeamQuestion : public Popup {
 public:
  TeamQuestion(const char* name, std::function<void()> then) : Popup({.name = name}), then(std::move(then)) {}

 protected:
  void addAnswers(MSSprite* cross, SC9Sprite* yes, SC9Sprite* no) {
    button(cross, [this] { close(); }, {0.1f});
    button(yes,
           [this] {
             // Without a connection Yes doesn't reach change, and `then` isn't run.
             if (connected()) change();
           },
           {0, 0.3f});
    button(no, [this] { close(); }, {0.1f});
  }
  virtual void change() = 0;

  void finish() {
    // The copy outlives the popup: after remove() the member may no longer be there to call, so
    // next() must not read it.
    const auto next = then;
    remove();
    next();
  }

 private:
  const std::function<void()> then;
};

class FB_LTCnfrm : public TeamQuestion {
 public:
  FB_LTCnfrm(const std::string& team, std::function<void()> left)
      : TeamQuestion("FB_LTCnfrm", std::move(left)), team(team) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {510, 340}, "Leave Team", 50);
    text(frame.box, "Are You Sure You Want To Leave Team?", bottom(0, 199), 43, {440, 90}, {.colour = CMNTextColor});
    addAnswers(frame.cross, textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {451, 219}, {225, 82}, "Yes", 50, 5),
               textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {685, 219}, {225, 82}, "No", 50));
    // Asked for while the player is still deciding, so that the members are on their way before a
    // Yes calls leaveTeam.
    meetMembers(team);
  }

  void change() override {
    // The id is worked out at the tap, not in the constructor, because a new leader may have
    // changed it while the question stood open.
    leaveTeam(this, presentId(team), [this] { finish(); });
  }

  const std::string team;
};

class FB_ChangeTeam : public TeamQuestion {
 public:
  // online.me() is read without a check, so the player's own record must exist before this
  // question is opened.
  FB_ChangeTeam(const std::string& next, std::function<void()> changed)
      : TeamQuestion("FB_ChangeTeam", std::move(changed)), present(online.me()->get("TeamID")), next(next) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {525, 388}, "Change Team", 50);
    text(frame.box, "Join a new team?", bottom(0, 310), 32, {280, 32}, {.colour = CMNTextColor});
    addTeam(present, 437, "My Team");
    addTeam(next, 687, "New Team");
    picture(mainLayer, "FB_CT_LArrow.png", {568, 340})->flipX = true;
    addAnswers(frame.cross, textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {688, 191}, {226, 85}, "Yes", 50),
               textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {443, 191}, {226, 85}, "No", 50, 2));
    meetMembers(present);
  }

  void addTeam(const std::string& id, float x, const char* caption) {
    // An unknown team is drawn from an empty record. Both candidates outlive the reference, which
    // is used only within this method.
    const Record none, *known = online.team(id);
    const Record& team = known ? *known : none;
    picture(mainLayer, format("FB_TeamBadge%d.png", team.number("TeamIcon")), {x, 357}, {.scale = 0.55f});
    createLabelSystemFONT(mainLayer, ModifyString(team.get("TeamName"), 20), 30, {200, 30}, {x, 293}, CMNTextColor);
    text(mainLayer, caption, {x, 265}, 30, {200, 30}, {.colour = {79, 155, 78}});
  }

  void change() override {
    // The new team is read afresh at the tap, since it may have closed, filled up or gone since
    // the popup was built. A missing record gets the same answer as a team that isn't public.
    const Record* team = online.team(next);
    if (!team || team->get("TeamType") != "Public")
      return showTeamMSG(this, "To join private team , first leave your current team.");
    // A team with exactly mostMembers players is already full.
    if (whoIsIn(*team).size() >= mostMembers) return showTeamMSG(this, "This Team is Full!");
    // The order matters: joining starts only from the callback of leaving, so the player is never
    // entered in the new team while he still stands in the old one. The popup has to stay until
    // finish, as both callbacks use it.
    leaveTeam(this, present, [this] { joinTeam(this, next, [this] { finish(); }); });
  }

  const std::string present, next;
};

}  // namespace

void askToLeave(Popup* popup, const std::string& team, std::function<void()> then) {
  openPopup<FB_LTCnfrm>(popup, 100, -1, team, std::move(then));
}

void askToChange(Popup* popup, const std::string& team, std::function<void()> then) {
  openPopup<FB_ChangeTeam>(popup, 100, -1, team, std::move(then));
}
