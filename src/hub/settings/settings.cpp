/*
 * Builds the settings popup: the player's card, switches, buttons, truck download, sign-in row and
 * links. Nearly all controls are set up through answer(), which drops taps while
 * account.IsSignInRunning is set. What is shown of the player is compared with the current state
 * at each tick and redrawn when it differs. Other screens open as children of this popup, so it
 * stays beneath them and takes up their changes.
 */
#include <utility>

#include "bridge/host.h"
#include "core/links.h"
#include "core/players.h"
#include "core/popups.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/switch.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/downloads/row.h"
#include "hub/services.h"
#include "hub/settings/sign_in_row.h"
#include "save/cloud.h"
#include "save/keys.h"

namespace {

constexpr Color4B brown{168, 91, 62}, grey{47, 47, 47, 190};

class RZSetting : public Popup {
 public:
  RZSetting() : Popup({.name = "RZSetting", .onBegan = true, .tellsHub = true, .tick = 0.25f}) {}

  void close() override {
    // Cleared here as well, so that a sign-in cut short by closing does not leave the flag set.
    account.IsSignInRunning = false;
    Popup::close();
  }

 private:
  void build() override;
  void update(float) override;
  void addPlayer();
  void addSwitches();
  void addButtons();
  void addDownloads();
  void addFooter();

  // While a sign-in is under way only the cross answers.
  void answer(Node* node, std::function<void()> what, Wait wait = {0.2f, 0.1f}) {
    // The flag is read when the tap is answered, not when the control is made, so one test covers
    // sign-ins that begin later. A control set up with button() directly, like the cross, goes
    // round it.
    button(
        node,
        [what = std::move(what)] {
          if (!account.IsSignInRunning) what();
        },
        wait);
  }
  std::function<void()> opens(int tag) {
    return [this, tag] { screens::open(tag, {.parent = this}); };
  }
  void openProfile();
  void deleteData();
  void synchronise();
  void showPlayer();
  void remindOfSync();

  SC9Sprite *nameBox = nullptr, *sync = nullptr;
  Label *name = nullptr, *id = nullptr;
  Node* avatar = nullptr;
  // The state last drawn, joined into one text; showPlayer() compares against it.
  std::string shown;  // of the player
};

void RZSetting::build() {
  loadLeaderBoardTexturePack();
  // A flag left over from before would make every control behind answer() ignore its taps from the
  // start.
  account.IsSignInRunning = false;
  DataSave::saveAll();
  const Panel frame = panel(mainLayer, {568, 315}, {744, 575}, "Settings", 50);
  picture(mainLayer, "RE2_STP_LineSeparator.png", {644, 455});
  button(frame.cross, [this] { close(); }, {0.1f});
  addPlayer();
  addButtons();
  addDownloads();
  mainLayer->add<SignInRow>(0, -1, *this)->position = {568, 114};
  addFooter();
  addSwitches();
  // Has to follow addButtons(): the bubble is placed by the position and width of `sync`, which is
  // null until then.
  if (isAnyLogin() && !key::IsDataSyncSuccess) remindOfSync();
  openMoreGames(this);
}

// ---- the player

void RZSetting::addPlayer() {
  nameBox = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {476, 493}, {255, 56});
  picture(nameBox, "RE2_STP_EditBTN.png", right(-5));
  name = createLabelSystemFONT(nameBox, "", 34, {190, 34}, left(20, 2).on(*nameBox), brown);
  id = text(mainLayer, "", {353.5f, 447}, 29, {275, 29}, {.colour = {0, 0, 0}});
  // Both texts change while the popup is open; anchored at the left they keep their start whatever
  // their length.
  for (Label* each : {name, id}) {
    each->anchor = {0, 0.5f};
    each->align = Align::Left;
  }
  // An empty node of fixed size takes the taps, and the portrait is its child. So showPlayer() can
  // replace the portrait without setting up the tap again.
  avatar = mainLayer->add();
  avatar->position = {283, 458};
  avatar->setSize({116, 116});
  RichText* away = underlined(mainLayer, "Delete Account", {350, 414}, 20, grey, {190, 24});
  away->anchor = {0, 0.5f};
  away->align = Align::Left;
  answer(away, [this] { deleteData(); });
  answer(nameBox, opens(screens::Avatar));
  answer(avatar, [this] { openProfile(); });
  // The labels were made empty; this first call fills them and draws the portrait.
  showPlayer();
}

void RZSetting::showPlayer() {
  const std::string picture = IsProfilePicAvailable(account.UserID, getAvatarPic());
  const std::string user = isAnyLogin() ? MultiLanguage("UserID") + " : " + account.UserID : "";
  // Holds everything that the card shows. Anything added to the card must be added here too, or
  // its change alone would not be noticed.
  const std::string now = getPlayerName() + '\n' + picture + format("\n%d\n", getAvatarFrame()) + user;
  // exchange() stores the new text and returns the old one. The first call always draws, since
  // `shown` is empty then while the new text has at least its line breaks. Later calls mostly end
  // here, which keeps the portrait from being rebuilt at every tick.
  if (std::exchange(shown, now) == now) return;
  name->setText(getPlayerName());
  id->setText(user);
  avatar->removeChildren();
  portrait(avatar, mid(), {.picture = picture, .frame = getAvatarFrame()}, 116);
}

void RZSetting::openProfile() {
  // The profile needs both a login and an entry for the player in `online`. If either is missing,
  // the choice of an avatar opens instead.
  const bool known = isAnyLogin() && online.me();
  screens::open(known ? screens::Profile : screens::Avatar, {.parent = this, .text = known ? account.UserID : ""});
}

void RZSetting::deleteData() {
  if (isAnyLogin())
    screens::open(screens::DeleteData, {.parent = this});
  else
    openMessage(this, "Please Sign In First To Delete Your Data.", 1000);
}

// ---- switches

void RZSetting::addSwitches() {
  constexpr struct {
    SettingSwitch::Kind kind;
    Vec2 at;
    const char* caption;
    int size;
  } switches[] = {{SettingSwitch::Sound, {710, 501}, "Sound", 20},
                  {SettingSwitch::Music, {840, 501}, "Music", 20},
                  {SettingSwitch::Notifications, {710, 432}, "Notification", 23},
                  {SettingSwitch::Hints, {840, 432}, "Hint", 20}};
  // The caption's box is 3 higher than its letters: size 23 gives a height of 26.
  for (const auto& each : switches) {
    auto* knob = mainLayer->add<SettingSwitch>(0, -1, each.kind);
    knob->position = each.at;
    text(knob, each.caption, top(0, 13), each.size, {118, float(each.size) + 3}, {.colour = brown});
    answer(knob,
           [knob, kind = each.kind] {
             // Flipped first, so on() below tells the new state: the click is heard when sound has
             // just been turned on, and the shortcut is removed when notifications have just been
             // turned off.
             knob->flip();
             if (kind == SettingSwitch::Sound && knob->on()) ButtonSound();
             if (kind == SettingSwitch::Notifications && !knob->on()) demoClass::RemoveDynamicAppShortCut(7);
           },
           {0, 0.3f});
  }
}

// ---- buttons

void RZSetting::addButtons() {
  struct Wide {
    const char *image, *icon;
    float iconAt;
    Vec2 at;
    const char* words;
    int style = 0;
    float lines = 1;
  };
  // `lines` sets the height of the text box: "Sync Progress" with 2 gets 70, the others 35.
  const auto wide = [this](const Wide& look) {
    SC9Sprite* node = slice(mainLayer, look.image, look.at, {223, 81});
    picture(node, look.icon, left(look.iconAt, 2));
    text(node, look.words, mid(24, 7), 35, {145, look.lines * 35}, {.buttonStyle = look.style, .spacing = -5});
    return node;
  };
  const char* green = "JQ1_RE_CMNBtn1.png";
  answer(wide({green, "RE2_STP_LanguageIcon.png", 39, {337, 355}, "Languages"}), opens(screens::Language));
  answer(wide({green, "RE2_STP_ContactUSIcon.png", 46, {566, 355}, "Social"}), opens(screens::SocialSignIn));
  answer(wide({green, "RE2_STP_SupportIconSetting.png", 46, {797, 355}, "Support"}), opens(screens::Support));

  const auto square = [this](const char* icon, float x) {
    SC9Sprite* node = slice(mainLayer, "JQ1_RE_CMNBtn4.png", {x, 274}, {125, 76});
    picture(node, icon, mid(0, 2));
    return node;
  };
  answer(square("RE2_STP_ShareIcon.png", 325), demoClass::Open_Share_Sheet);
  answer(square("RE2_STP_RateUsIcon.png", 490), opens(screens::RateUs));
  SC9Sprite* games = square("RE2_STP_MoreAppIcon.png", 655);
  answer(games, [] { openLink(Link::Publisher); });
  answer(square("RE2_STP_HelpIcon.png", 820), opens(screens::Help));
  MSSprite* ribbon = picture(games, "STP_MoreAppAdBG.png", mid(-39, 26));
  text(ribbon, "AD", mid(-5, 3), 21, {60, 20})->rotation = -35;

  // In front of them: it may have something to say.
  sync = wide({"JQ1_RE_CMNBtn4.png", "RE2_STP_SyncIcon.png", 46, {688, 192}, "Sync Progress", 4, 2});
  answer(sync, [this] { synchronise(); });
}

// The first obstacle found ends the tap with its own answer: a running truck download, no
// connection, no sign-in. After a sign-in started here this function does not go on by itself, so
// the progress screen needs another tap.
void RZSetting::synchronise() {
  if (download.isDownloadStart) return showDescriptionTag(sync, "Wait Until Truck Download Running!", mid().on(*sync));
  if (!demoClass::CheckInternetConnection())
    return demoClass::showAlertDialog("Please check your internet connection and try again!");
  if (!account.isSignIn) return demoClass::signIn();
  // Looks for the screen among the children first, so repeated taps do not stack a second one.
  if (!child(screens::SyncProgress)) screens::open(screens::SyncProgress, {.parent = this, .z = 100000});
}

void RZSetting::remindOfSync() {
  // Begins at scale 0 and, anchored at its left edge, grows to the right. It starts 30 inside the
  // button's right edge: 688 + 111.5 - 30 = 769.5.
  SC9Sprite* bubble = slice(mainLayer, "JQ1_RE_CMNRewardBack2.png", sync->position + Vec2{sync->width() / 2 - 30, 0},
                            {280, 131}, {.anchor = {0, 0.5f}, .scale = 0, .z = 200});
  picture(bubble, "JQ1_RE_CMNRewardArrow2.png", left(3), {.rotation = 270});
  text(bubble, "Your server and local data might be different, please sync your progress!", mid(0, 5), 23, {270, 121},
       {.colour = CMNTextColor, .spacing = -8});
  // Gone after about 4.2 seconds: 0.1 to grow, 4 to read, 0.1 to shrink. The last step takes the
  // node out of the layer.
  bubble->run(sequence(scaleTo(0.1f, 1), wait(4), scaleTo(0.1f, 0), removeSelf()));
}

void RZSetting::addDownloads() {
  auto* row = mainLayer->add<DownloadRow>();
  row->position = {448, 192};
  answer(row, [this, row] {
    // start() is called only on a row that is ready. If it then returns false, the whole settings
    // popup is removed; in the other cases it stays.
    if (row->isReady() && !row->start()) remove();
  });
}

// ---- the small print

void RZSetting::addFooter() {
  // Takes each link through answer(), so the small print is also silent during a sign-in.
  const auto line = [this](const char* words, Vec2 at, std::function<void()> what) {
    answer(underlined(mainLayer, words, at, 23, grey, {215, 28}), std::move(what));
  };
  line("Privacy Policy", {321, 62}, [] { openLink(Link::Privacy); });
  // Both share one place at the lower right, so only one of them is ever made.
  if (demoClass::IsShowRevokeConsent())
    line("Revoke Consent", {815, 62}, demoClass::RevokeConsent);
  else
    line("Terms of service", {815, 62}, [] { openLink(Link::Terms); });
  text(mainLayer, "v." + device.CurrentVersion, {568, 59}, 28, {150, 28}, {.colour = {47, 47, 47, 160}});
}

// Name, picture, frame and login can change in the screens opened from here. Asking four times a
// second picks that up without those screens having to report it.
void RZSetting::update(float) { showPlayer(); }

const ListPopup<RZSetting> listed{screens::Settings};

}  // namespace
