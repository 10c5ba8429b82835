/*
 * The popup lists friends and mates outside the own team, each with a button that sends an
 * invitation into the chat. collect() runs once, before the first show(), and fixes who is offered
 * and in which order. show() filters these by the search and by whose record is here, and requests
 * the missing records. update() refills the list after a change of the online records, so rows
 * appear as answers come in.
 */
#include <set>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/ids.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/chance.h"
#include "save/online.h"
#include "social/mate_rows.h"
#include "social/players/search.h"
#include "social/services.h"

namespace {

// Friends and mates who might join this player's team. An invitation is a message in the chat with each of them.
class FB_FriendTeamInvite : public Popup {
 public:
  FB_FriendTeamInvite() : Popup({.name = "FB_FriendTeamInvite", .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 316}, {720, 556}, "Friends", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    list = rowList(mainLayer, {568, 267}, {645, 390});
    mainLayer->add<PlayerSearch>(0, -1, *this, 500, "Enter friend's name", [this](const std::string& wanted) {
      part = wanted;
      show();
      list->jumpTo(0);
    });
    collect();
    show();
  }

  void collect() {
    // Begins with the player himself and gains the members of his team, so offer() turns them down
    // just like duplicates.
    std::set<std::string> taken{account.UserID};
    if (const Record* team = ownTeam())
      for (std::string& member : whoIsIn(*team)) taken.insert(std::move(member));
    // Adds a user at most once and refuses ids of fewer than four characters. The result tells
    // whether he was added just now.
    const auto offer = [&](const std::string& user) {
      const bool fresh = user.size() >= 4 && taken.insert(user).second;
      if (fresh) players.push_back(user);
      return fresh;
    };
    demoClass::UpdateFriendList();
    // Friends are offered before mates. Somebody who is both is thus entered in `friends` and gets
    // the logo in addRow(); with mates first, offer() would refuse him here and the logo would be
    // lost.
    for (const auto& [id, each] : signedIn.FBFriendsListMAP)
      if (const std::string user = each.get("FBKEY_GID"); offer(user)) friends.insert(user);
    if (const Record* own = online.me())
      for (const std::string& user : ids(own->get("MateList"))) offer(user);
    // Shuffled here and not in show(), so that rows keep their order while records arrive and
    // searches change.
    chance::shuffle(players);
  }

  void update(float) override {
    if (records != online.changes && !list->touched()) show();
  }

  void show() {
    records = online.changes;
    list->fill([this] {
      if (players.empty()) addNobody(*list);
      for (const std::string& user : players) {
        if (!online.user(user) && asked.insert(user).second)
          DataSave::LBGetSpecificUserData(user);  // the row comes with the answer
        // isCalled() is false without a record or a DisplayName, so a row waits for both. An empty
        // `part` fits every name.
        if (isCalled(user, part)) list->later(100, [=, this] { addRow(user); });
      }
    });
  }

  void addRow(const std::string& user) {
    const Record* record = online.user(user);
    if (!record) return;  // gone since
    Button* row = playerRow(*list, faceOf(user), {.below = beginningOf(record->get("LBSlogan"), 20)});
    if (friends.contains(user)) picture(row, "FB_FriendListLogo.png", left(30, 25));
    button(row, [=, this] { screens::open(screens::Profile, {.parent = this, .z = 100, .text = user}); }, {0, 0.3f});
    // `invited` lives as long as this popup, so a newly opened one offers the invitation again.
    const bool done = invited.contains(user);
    Button* invite = pushButton(row, done ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png", right(-95), {162, 66});
    text(invite, done ? "Invited" : "Invite", mid(0, 4), 35, {140, 35}, {.buttonStyle = 0});
    invite->enabled = !done;
    button(invite,
           [=, this] {
             // Leaves before anything is noted, so the button stays usable for another try.
             if (!connected()) return;
             DataSave::LBPRSNLChatSendMsg(GetPersonalChatTID(account.UserID, user), "Requesting teamjoin....",
                                          account.UserID);
             // Noted before show(), which builds the rows anew from this set and so turns the
             // button into a disabled "Invited".
             invited.insert(user);
             show();
           },
           {0, 0.3f});
  }

  RowList* list = nullptr;
  std::vector<std::string> players;  // in the order in which they are shown
  std::set<std::string> friends;     // of the social network
  std::set<std::string> invited;
  std::set<std::string> asked;  // whose records are on their way
  std::string part;             // of the names searched for
  int records = -1;             // the state of the online records
};

const ListPopup<FB_FriendTeamInvite> listed{screens::InviteToTeam};

}  // namespace
