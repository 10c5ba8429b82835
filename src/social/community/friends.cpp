/*
 * Builds the friends page from two lists behind sub-tabs: friends from the social network, and
 * playmates made in the game. Both lists share a base that watches the change counter of the
 * online records and calls show() to fill the list again. Records that playmates still lack are
 * requested on the way, and their arrival is what brings the missing rows in. Rows open a player's
 * profile, and those of friends a personal chat as well.
 */
#include <algorithm>
#include <functional>
#include <set>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/ids.h"
#include "core/tags.h"
#include "core/ui/rows.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/community/pages.h"
#include "social/mate_rows.h"
#include "social/services.h"
#include "social/sign_in.h"

namespace {

constexpr size_t mostFriends = 50;
constexpr Vec2 middle{683, 305};

// A list of people that is made anew when their records change.
class People : public Layer {
 public:
  explicit People(Popup& popup) : popup(popup) {}

 protected:
  virtual void show() = 0;

  // For the end of a subclass's build(): show() runs at once, so the widgets it writes to must
  // exist by then.
  void begin() {
    show();
    updateEvery(0.25f);
  }

  void update(float) override {
    // The other sub-tab's list is hidden and skips the work. A list under the player's finger
    // isn't refilled either. In both cases records keeps its old value, so the change is caught up
    // at a later tick.
    if (shown() && records != online.changes && !(list && list->touched())) show();
  }

  // Without those who have left the game, or whose records are still on their way.
  std::vector<std::string> present(const std::string& list) {
    std::vector<std::string> users = ids(list);
    std::erase_if(users, [this](const std::string& user) {
      // Asks for each missing record once, and for at most 50 in the life of the page. The set
      // remembers who was asked, or every refill would send the same requests again.
      const bool asks = !online.user(user) && awaited.size() < mostFriends;
      if (asks && awaited.insert(user).second) DataSave::LBGetSpecificUserData(user);
      // Drops unknown users for now, and the player himself for good. When a record arrives the
      // counter moves, show() runs again and the user passes.
      return !online.user(user) || user == account.UserID;
    });
    return users;
  }

  // The row leads to the player's card.
  Button* addPerson(const std::string& user, bool isFriend) {
    std::string last = key::LastMSG(GetPersonalChatTID(account.UserID, user).c_str());
    if (last.ends_with("....")) last = MultiLanguage(last);  // a request: the game words it
    // The user's record has to be known here, because it is dereferenced for the level.
    Button* row = playerRow(
        *list, faceOf(user),
        {.below = beginningOf(last, 24), .score = levelOf(*online.user(user)), .caption = isFriend ? "Levels" : ""});
    popup.button(row, [=, this] { open(screens::Profile, 100, user); }, {0, 0.3f});
    if (isFriend) {
      // Lies on the row, which has an answer of its own: the row opens the profile, this icon the
      // chat.
      Button* talk = pushButton(row, "FB_ChatIcon.png", right(-184));
      popup.button(talk, [=, this] { open(screens::PersonalChat, 1000, user); }, {0, 0.3f});
    }
    return row;
  }

  void addSuggestion() {
    // Asks for one stranger only. With none there is no heading either.
    const std::vector<std::string> stranger = possibleMates(1);
    if (stranger.empty()) return;
    list->heading("Suggested Friends");
    addInvitation(popup, addPerson(stranger[0], false), stranger[0]);
  }

  void open(int tag, int z, const std::string& user = {}) {
    screens::open(tag, {.parent = &popup, .z = z, .text = user});
  }

  Popup& popup;
  RowList* list = nullptr;
  int records = -1;  // the state of the online records

 private:
  // Users whose records were requested; entries stay, so one who never arrives isn't asked for
  // again.
  std::set<std::string> awaited;
};

// ---- friends of the social network

class SocialFriends : public People {
 public:
  using People::People;
  void build() override { begin(); }

 private:
  enum State { Nothing, SignedOut, Alone, Friends };

  void update(float seconds) override {
    // Signing in or out, or a changed list of friends, need not move the record counter, so the
    // state is compared at every tick as well.
    if (shown() && state != now()) show();
    People::update(seconds);
  }

  static State now() {
    if (!demoClass::ISFBLogin()) return SignedOut;
    // The map may hold the player himself, who doesn't count: with only his own entry he is still
    // Alone.
    const auto isOther = [](const auto& each) { return each.first != signedIn.FBUserID; };
    return std::ranges::any_of(signedIn.FBFriendsListMAP, isOther) ? Friends : Alone;
  }

  void show() override {
    records = online.changes;
    // The layout is rebuilt only when the state differs from the last one; otherwise just the rows
    // are renewed. now() never returns Nothing, the initial state, so the first call always
    // builds.
    if (std::exchange(state, now()) != state) {
      removeChildren();
      // The list went with the other children. People::update() tests this pointer before it asks
      // for touches.
      list = nullptr;
      if (state == SignedOut) return addSignInPoster(popup, this, "TLV_FBPoster.png", {685, 325}, {685, 95});
      if (state == Alone) return inviteOthers();
      list = rowList(this, middle, {690, 475});
      addButton("JQ1_RE_CMNBtn8.png", nullptr, "Invite Friends", {685, 40}, {239, 74}, [this] { inviteFriends(); });
    }
    if (state == Friends) fill();
  }

  void fill() {
    demoClass::UpdateFriendList();
    std::vector<std::string> friends;
    // Translates the network's friends into players of this game. Those without an online record
    // are left out, which also lets the sort below dereference each record.
    for (const auto& [id, each] : signedIn.FBFriendsListMAP)
      if (const std::string user = each.get("FBKEY_GID"); online.user(user) && user != account.UserID)
        friends.push_back(user);
    // Highest level first, and friends of equal level keep their order. Sorting has to come before
    // the cut, so that the 50 who remain are the most advanced.
    std::ranges::stable_sort(friends, std::greater(),
                             [](const std::string& user) { return online.user(user)->number("ReachLevel"); });
    if (friends.size() > mostFriends) friends.resize(mostFriends);
    list->fill([&] {
      addSuggestion();
      if (!friends.empty()) list->heading("Friends");
      // addPerson() returns the row, so that the network's logo can be put on it.
      for (const std::string& user : friends) picture(addPerson(user, true), "FB_FriendListLogo.png", left(30, 25));
      addReward("JQ1_RE_CMNBtn1.png", "FB_ShareIcon.png", "Share", demoClass::Open_Share_Sheet);
      addReward("JQ1_RE_CMNBtn8.png", "FB_MsngerIcon.png", "Messanger", demoClass::FBGameRequestOnMessanger);
    });
  }

  void inviteFriends() { open(screens::InviteFriends, 100); }

  void addReward(const char* image, const char* icon, const char* caption, std::function<void()> answer) {
    SC9Sprite* row = slice(list->inner(), "JQ1_RE_CMN_FB_Panel.png", Vec2{}, {list->width() - 20, 96});
    list->put(row, 100);
    popup.button(pushButton(row, "FB_FriendGiftBox.png", left(60)), [this] { inviteFriends(); }, {0, 0.3f});
    text(row, MultiLanguage("Invite Friends") + "\n" + MultiLanguage("Get Rewards") + "!", left(230), 40, {210, 80},
         {.colour = CMNFBTextColorBlack, .align = Align::Left, .spacing = -5});
    addButton(image, icon, caption, right(-125).on(*row), {230, 85}, std::move(answer), row);
  }

  void addButton(const char* image, const char* icon, const char* caption, Vec2 at, Size size,
                 std::function<void()> answer, Node* parent = nullptr) {
    Button* button = pushButton(parent ? parent : this, image, at, size);
    if (icon) picture(button, icon, left(42, 3), {.fit = 50});
    // An icon moves the caption 25 to the right and takes more of its width: a button 230 wide
    // leaves 140 for the text with an icon, 200 without.
    text(button, caption, mid(icon ? 25.0f : 0, 4), 40, {size.width - (icon ? 90.0f : 30), 40}, {.buttonStyle = -1});
    popup.button(button, std::move(answer), {0, 0.3f});
  }

  void inviteOthers() {
    slice(this, "JQ1_RE_CMN_FB_Inner.png", {683, 345}, {705, 410});
    picture(this, "FB_FriendsAddIcon.png", {683, 440});
    SC9Sprite* box = slice(this, "FB_FriendsAddBox.png", {683, 255}, {560, 170});
    setHeaderLabelOutline(text(box, "More Friends, More Prizes!", top(0, -32), 37, {box->width() - 20, 37}));
    float y = -70;
    int number = 0;
    for (const char* perk : {"Friends join, huge win!", "Send daily free Life!", "Explore new areas together"}) {
      // Lines go down by 28 from the top of the box: -70, -98, -126.
      text(box, format("%d. ", ++number) + MultiLanguage(perk), top(0, y), 25, {box->width() * 0.7f, 25},
           {.colour = CMNTextColor, .align = Align::Left});
      y -= 28;
    }
    addButton("JQ1_RE_CMNBtn1.png", "FB_ShareIcon.png", "Invite", {550, 85}, {246, 78}, demoClass::Open_Share_Sheet);
    addButton("JQ1_RE_CMNBtn8.png", "FB_MsngerIcon.png", "Messanger", {815, 85}, {246, 78},
              demoClass::FBGameRequestOnMessanger);
  }

  State state = Nothing;
};

// ---- friends made in the game

class Playmates : public People {
 public:
  using People::People;

  void build() override {
    list = rowList(this, middle, {690, 475});
    SC9Sprite* add = textButton(this, "JQ1_RE_CMNBtn1.png", {685, 40}, {240, 77}, "Add Mates", 42, -1);
    badge = picture(add, "FB_NotificationBack.png", corner(-5, -5));
    count = text(badge, "", mid(), 38, {38, 38}, {.buttonStyle = -1});
    popup.button(add, [this] { open(screens::MateRequests, 100); }, {0, 0.3f});
    // Last, because show() writes to the list, the badge and the count made above.
    begin();
  }

 private:
  void show() override {
    records = online.changes;
    // The empty record is read while the player's own isn't known yet, so that get() isn't called
    // through a null pointer.
    const Record none, *own = online.me();
    const std::vector<std::string> asking = present((own ? own : &none)->get("MateRecReqList"));
    std::vector<std::string> mates = present((own ? own : &none)->get("MateList"));
    // Cuts in the order in which the record lists them; unlike the network's friends they aren't
    // sorted by level.
    if (mates.size() > mostFriends) mates.resize(mostFriends);
    badge->visible = !asking.empty();
    // Counts all requests from players whose records are here, although the list below shows only
    // the first. The button that carries the badge opens the rest.
    count->setText(format("%d", int(asking.size())));
    list->fill([&] {
      if (!asking.empty()) {
        list->heading("Pending Requests");
        addRequestAnswers(popup, addPerson(asking[0], false), asking[0]);
      }
      addSuggestion();
      if (!mates.empty()) list->heading("Friends");
      for (const std::string& user : mates) addPerson(user, true);
      // Checked after all sections, so a request or a suggestion alone is enough to keep the note
      // away.
      if (list->inner()->children().empty()) addNobody(*list);
    });
  }

  MSSprite* badge = nullptr;
  Label* count = nullptr;
};

}  // namespace

Layer* addFriendsPage(Popup& popup, Node* parent) {
  // Both lists are made together, and the sub-tabs only switch which one is visible.
  auto* page = parent->add<Layer>();
  addSubTabs(
      popup, page, {560, 582}, 247, {212, 64},
      {{"FB Friends", page->add<SocialFriends>(0, -1, popup)}, {"Playmates", page->add<Playmates>(0, -1, popup)}});
  return page;
}
