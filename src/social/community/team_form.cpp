/*
 * Shows one form for two purposes: with a callback it edits the player's own team, without one it
 * founds a new team. Founding takes no diamonds at once. It stores a mark that payment is due, and
 * payForNewTeam(), which the community calls as it renews its head, collects when the team has
 * appeared in the online records. Editing sends four fields and calls back when the records show
 * all of them.
 */
#include <algorithm>
#include <functional>
#include <utility>

#include "bridge/state.h"
#include "core/account.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/ui/fly.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/community/pages.h"
#include "social/field.h"
#include "social/services.h"

namespace {

constexpr int price = 5;
constexpr Color4B inkBrown{167, 132, 90};
// The name contains the user's id, so each account on a device has its own mark. Every call makes
// a new object for the same stored name.
Setting<bool> unpaid() { return {account.UserID + "_NewTeamUnpaid"}; }  // it is paid for when the online store has it

class TeamForm : public Layer {
 public:
  TeamForm(Popup& popup, std::function<void()> changed) : popup(popup), changed(std::move(changed)) {}

  void build() override {
    slice(this, "JQ1_RE_CMNInnerPart1.png", {686, 350}, {710, 400});
    if (changed) text(this, "Edit Team", {686, 578}, 40, {200, 40}, {.colour = inkBrown});
    name = addBox("Team Name:", 512, 45, {814, 512}, "Enter Name...", 20);
    about = addBox("Description:", 455, 142, {814, 408}, "Enter Description...", 30);
    about->multiline = true;
    type = addValue("Team Type:", 258);
    // With two values, both arrows do the same: they flip the type. The right one is the left
    // one's picture mirrored.
    for (const float x : {619.0f, 795.0f}) {
      MSSprite* arrow = picture(this, "FB_CT_LArrow.png", {x, 258});
      arrow->flipX = x > 700;
      popup.button(arrow, [this] { setPrivate(!isPrivate); }, {0, 0.1f});
    }
    level = addValue("Required Level:", 191);
    slice(this, "FB_CT_SC9TNameBG.png", {917, 250}, {152, 163});
    badgePicture = picture(this, "FB_TeamBadge0.png", {918, 276}, {.scale = 0.6f});
    popup.button(textButton(this, "JQ1_RE_CMNBtn1.png", {913, 194}, {140, 52}, "Change", 33), [this] {
      // The badge popup belongs to the community and not to this form, which may be gone when a
      // badge is chosen.
      pickBadge(popup, badge, [self = Watch(this)](int chosen) {
        if (self) self->setBadge(chosen);
      });
    });
    if (changed)
      addSave();
    else
      addFound();
  }

 private:
  EditBox* addBox(const char* caption, float y, float height, Vec2 at, const char* placeholder, int most) {
    addCaption(caption, y);
    slice(this, "FB_CT_SC9TNameBG.png", at, {362, height});
    return textField(this, at, {.size = {352, height - 12}, .hint = placeholder, .ink = inkBrown, .most = most});
  }

  void addCaption(const char* caption, float y) {
    text(this, caption, {597, y}, 34, {180, 34}, {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
  }

  Label* addValue(const char* caption, float y) {
    addCaption(caption, y);
    slice(this, "FB_CT_SC9TNameBG.png", {707, y}, {149, 49});
    return text(this, "", {707, y}, 33, {139, 33}, {.colour = inkBrown});
  }

  // What is shown is translated, what is stored never.
  void setPrivate(bool on) {
    isPrivate = on;
    type->setText(MultiLanguage(typeName()));
  }
  // The stored word. It also goes into the records and is compared there, so it must stay
  // untranslated.
  const char* typeName() const { return isPrivate ? "Private" : "Public"; }

  void setBadge(int chosen) {
    badge = chosen;
    badgePicture->setPicture(format("FB_TeamBadge%d.png", badge));
  }

  bool hasName() {
    // Three is enough; anything shorter brings the message and stops the caller.
    if (name->text().size() >= 3) return true;
    showTeamMSG(&popup, "Team name must be at-least 3 characters!");
    return false;
  }

  // ---- a new team

  void addFound() {
    setPrivate(false);
    // A new team requires the level its founder has reached, and the form offers no way to change
    // it.
    level->setText(format("%d", getReachLevelGlobal()));
    SC9Sprite* button = slice(this, "JQ1_RE_CMNBtn1.png", {686, 97}, {265, 85});
    text(button, "Create", {88, 48}, 45, {120, 45}, {.buttonStyle = 0});
    picture(button, DBGetGiftImage(goods::Diamonds), {180, 45}, {.fit = 60});
    text(button, format("%d", price), {225, 48}, 45, {60, 45}, {.buttonStyle = 0});
    popup.button(button, [this] { found(); }, {0, 1});
  }

  void found() {
    if (!connected()) return;
    const std::string me = account.UserID;
    const Record* own = online.user(me);
    // His team may still be on its way. But an attempt that failed may have left one behind that was never there.
    const bool isFree = own && (own->get("TeamID") == "0" || (online.knowsOwnTeam() && !ownTeam()));
    // A player whose own record is missing isn't free either, which is why own can be dereferenced
    // further down.
    if (!isFree)
      return void(
          openMessage(&popup, "You are already member of another team please leave it Or Refresh Data Properly", 1000));
    if (!hasName()) return;
    // Only checks that he can pay; nothing is taken here.
    if (getDiamond() < price)
      return void(openMessage(&popup, "You do not have enough diamond to create the team.", 1000));

    const std::string reached = format("%d", getReachLevelGlobal());
    // A team's id is the user id of its founder, so an old chat under that id would turn up in the
    // new team.
    if (!online.team(me)) DataSave::LBRemoveTeamChat(me);  // an earlier team of his may have left it behind
    // Set before the request goes out. If the game is closed before the answer comes, the mark
    // survives and the payment is made up for later.
    unpaid() = true;
    // The values go by position, so their order matters. The type is sent as the stored word, not
    // the translated one.
    DataSave::LBCreateTeam({me, own->get("DisplayName"), name->text(), "1", signedIn.FBUserDetails.get("country"),
                            format("%d", badge), typeName(), reached, reached, "0", about->text(), "0"});
    // The community turns to its new team by itself.
    await(
        &popup, [=] { return online.team(me) != nullptr; }, {},
        [=] {
          // Without the team at the end of the wait, the player counts as free again and may
          // retry. The mark stays, because the team may still arrive late.
          changeUser(me, {{"TeamID", "0"}});
        });
  }

  // ---- the player's own

  void addSave() {
    if (const Record* team = ownTeam()) {
      name->setText(team->get("TeamName"));
      about->setText(team->get("TeamDESC"));
      setPrivate(team->get("TeamType") == "Private");
      level->setText(format("%d", team->number("RequiredLevel")));
      setBadge(team->number("TeamIcon"));
    }
    popup.button(textButton(this, "JQ1_RE_CMNBtn1.png", {686, 97}, {265, 85}, "Change", 45), [this] { save(); },
                 {0, 1});
  }

  void save() {
    // Looked up again at the tap, since the player may have lost the team, or his rank in it,
    // while the form was open.
    const Record* team = ownTeam();
    if (!connected() || !hasName() || !team) return;
    const std::string id = team->get("TeamID");
    if (!IsUserLeaderOrCoLeaderOfTeam(id)) return;
    // The required level is shown in the form but isn't sent.
    const Record edited{{"TeamName", name->text()},
                        {"TeamDESC", about->text()},
                        {"TeamType", typeName()},
                        {"TeamIcon", format("%d", badge)}};
    // The call takes two parallel lists, so each name and its value have to be added together.
    DataSave::Texts names, values;
    for (const auto& [field, value] : edited) {
      names.push_back(field);
      values.push_back(value);
    }
    DataSave::LBUpdateTeam(id, names, values);
    // Keeps copies of the id and the fields, because it is called long after save() has returned.
    // Every field must match what was sent; a team that has vanished counts as not arrived.
    const auto arrived = [=] {
      const Record* now = online.team(id);
      return now &&
             std::ranges::all_of(edited, [=](const auto& field) { return now->get(field.first) == field.second; });
    };
    await(&popup, arrived, changed);
  }

  Popup& popup;
  // Empty for a new team; build() chooses the kind of form by it.
  const std::function<void()> changed;
  EditBox *name = nullptr, *about = nullptr;
  Label *type = nullptr, *level = nullptr;
  MSSprite* badgePicture = nullptr;
  bool isPrivate = false;
  int badge = 0;
};

}  // namespace

Layer* addTeamForm(Popup& popup, Node* parent, std::function<void()> changed) {
  return parent->add<TeamForm>(0, -1, popup, std::move(changed));
}

void payForNewTeam(Popup& popup, Node* from) {
  const std::string me = account.UserID;
  const Record* own = online.user(me);
  // Most calls end here: without a payment due there is nothing to do.
  if (!own || !unpaid()) return;
  const std::string team = teamOf(*own);
  // A team's id equals the player's own only if he founded it, so any other id but "0" means that
  // he joined elsewhere, and the debt is dropped.
  if (team != "0" && team != me) unpaid() = false;  // it never came, and he has found another one
  // Still due, but the team hasn't appeared: the mark stays for a later call.
  if (!unpaid() || !online.team(me)) return;
  // Cleared before the diamonds are taken, so that another call can't charge a second time.
  unpaid() = false;
  // He may have spent diamonds since founding. With 3 left he pays min(5, 3) = 3, so the balance
  // doesn't fall below zero.
  DiamondDeductEffect(from, &popup, std::min(price, getDiamond()));
  // It may have come late, when his record said "none" again. Then he is being taken off its list, too.
  changeUser(me, {{"TeamID", me}});
  // The list of the team has to name him as well as his own record naming the team; both are
  // written so that they agree.
  changeTeam(me, {{me, own->get("DisplayName")}});
}
