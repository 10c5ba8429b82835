/*
 * Runs the row of buttons that folds out of the menu button, and the marks that call attention to
 * them. build creates the buttons for everybody and those for signed-in players, and folds them
 * all away; MenuOpenCloseAction then moves those that buttons() returns for the present account.
 * Twice a second update asks the alert functions, follows a change of the login and refreshes the
 * team badge and the avatar. isOpen, the scales and the row of the dish harvest change together,
 * in fold as in MenuOpenCloseAction.
 */
#include "hub/panel/menu.h"

#include <algorithm>

#include "core/account.h"
#include "core/events.h"
#include "core/players.h"
#include "core/tags.h"
#include "core/ui/screen.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "hub/goals/achievements.h"
#include "hub/goals/daily_tasks.h"
#include "hub/news/rewards.h"
#include "hub/panel/online.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/services.h"

namespace {

bool isDailyRewardWaiting() { return isEventExclamation(event::DailyReward); }
bool isAchievementWaiting() { return isAchivmentAvailable() != -1; }
// Asked twice a second as the alert of the mail button, even when nobody is signed in, so it has
// to stay cheap.
bool isMailWaiting() {
  CheckMailBox();
  return !MailData.empty();
}

MSSprite* addMark(Node* button, At at) {
  MSSprite* mark = picture(button, "UIT_Exclamation.png", at, {.hidden = true});
  // The pulse runs on while the mark is hidden; update switches nothing but its visibility.
  mark->run(forever(sequence(scaleTo(0.4f, 0.8f), scaleTo(0.4f, 1), wait(0.1f))));
  return mark;
}

MSSprite* addAvatar(Node* button) {
  auto* clip = button->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("FB_UI_AvtarClip.png"));
  clip->position = button->size().centre();
  clip->alphaThreshold = 0.1f;
  return picture(clip, "FB_AvtarPIC0.png", {0, -2}, {.fit = 90});
}

}  // namespace

void HubMenu::build() {
  position = bottomRight(0, 0);
  MSSprite* world = picture(this, "UIT_BackBTN1.png", {976, 46});
  picture(world, "UIT_WorldIcon.png", mid());
  panel.button(world, [this] { panel.OpenPopup(screens::World); });

  back = slice(this, "UIT_MenuPanel.png", {942, 46}, {}, {.anchor = {1, 0.5f}});
  MSSprite* menu = picture(this, "UIT_Menu.png", {899, 46});
  mark = addMark(menu, corner(-7, -7));
  panel.button(menu,
               [this] {
                 // MenuOpenCloseAction keeps this layer busy for half a second, so a second tap
                 // during the movement is ignored and can't turn it round halfway.
                 if (idle()) MenuOpenCloseAction(!isOpen);
               },
               {0.2f, 0.05f});

  const auto opens = [this](int tag, int argument = 0) { return [=, this] { panel.OpenPopup(tag, argument); }; };
  const auto openNews = [this] { panel.OpenPopup(screens::NewsFeed, hasRunningEvents(panel.eventList()) ? 3 : 2); };
  // The number is the place in the row, while the order in this list is the order of unfolding.
  items = {addButton(1, "UIT_SettingBTN.png", opens(screens::Settings)),
           addButton(3, "UIT_NewsFeedBTN.png", openNews, hasRewards),
           addButton(4, "UIT_AchievementBTN.png", opens(screens::Achievements), isAchievementWaiting),
           addButton(2, "UIT_DailyRewardBTN.png", opens(screens::Shop, 2), isDailyRewardWaiting),
           addButton(5, "UIT_BoosterBagBTN.png", opens(screens::BoosterBag))};

  const auto goesOnline = [this](int tag) { return [=, this] { openOnline(panel, tag); }; };
  MSSprite* profile = addButton(6, "FB_UI_AvtarClip.png", [this] { openProfile(panel); });
  MSSprite* community = addButton(7, "UIT_LeaderBoardIcon.png", goesOnline(screens::Community));
  team = addButton(8, "UIT_LBoardIcon.png", goesOnline(screens::Team));
  onlineItems = {profile, community, team, addButton(9, "UIT_MailBTN.png", opens(screens::Mailbox), isMailWaiting)};
  avatar = addAvatar(profile);
  teamIcon = community->child<MSSprite>("Icon");

  // Folding comes first, as it gives the new buttons their scale of 0; the update then hides those
  // for signed-in players if need be.
  fold();
  update(0);
  updateEvery(0.5f);
}

// Buttons stand in a row to the left of the one that unfolds them.
MSSprite* HubMenu::addButton(int place, const char* icon, std::function<void()> answer, bool (*alert)()) {
  // Place 1 stands at 822 and place 9 at 206, in steps of 77 to the left.
  MSSprite* button = picture(this, "UIT_BackBTN.png", {899 - 77 * place, 46});
  picture(button, icon, mid(), {.name = "Icon"});
  panel.button(button, std::move(answer));
  if (alert) alerts.emplace_back(addMark(button, corner(-14, -6)), alert);
  return button;
}

// A point above the middle of the team button by 0.4 of its height, where the notice of a friend
// request is put.
Vec2 HubMenu::teamPlace() const { return position + team->position + Vec2{0, 0.4f * team->height()}; }

std::vector<MSSprite*> HubMenu::buttons() const {
  std::vector<MSSprite*> all = items;
  if (account.isSignIn) all.insert(all.end(), onlineItems.begin(), onlineItems.end());
  return all;
}

// Closes without movement. Running actions are stopped first, or a button that is still unfolding
// would go on growing after its scale was set to 0.
void HubMenu::fold() {
  isOpen = false;
  std::vector<Node*> all{back};
  all.insert(all.end(), items.begin(), items.end());
  all.insert(all.end(), onlineItems.begin(), onlineItems.end());
  for (Node* node : all) {
    node->stopActions();
    node->scale = 0;
  }
  if (Node* list = panel.eventList()) showDishHarvest(list, true);
}

void HubMenu::MenuOpenCloseAction(bool open) {
  isOpen = open;
  run(wait(0.5f));
  std::vector<MSSprite*> all = buttons();
  // Signed in, nine buttons start 0.02 seconds apart and take 0.18 each, so the last is done after
  // 0.34. Signed out, five take 0.1 each and are done after 0.18. Closing runs in reverse order,
  // with the panel behind shrinking last, at 0.38 at the latest: within the half second that
  // blocks the menu button.
  const float each = account.isSignIn ? 0.18f : 0.1f, step = each / float(all.size());
  if (!open) std::ranges::reverse(all);
  for (float later = 0; MSSprite * button : all) {
    button->stopActions();
    button->scale = open ? 0 : 1;
    button->run(sequence(wait(later), open ? backOut(scaleTo(each, 1)) : backIn(scaleTo(each, 0))));
    later += step;
  }
  back->stopActions();
  if (open) {
    back->scale = {0.15f, 0.8f};
    // One place more than there are buttons, for the menu button itself: 785 wide for nine, 471
    // for five.
    back->setScale9PrefSize({float(all.size() + 1) * 78.5f, 89});
    back->run(scaleTo(each, 1));
  } else {
    back->scale = 1;
    back->run(sequence(wait(each + step), scaleTo(each, {0, 0.8f})));
  }
  if (Node* list = panel.eventList()) showDishHarvest(list, !open);
}

void HubMenu::update(float) {
  for (const auto& [sign, alert] : alerts) sign->visible = alert();
  mark->visible = isDailyChallangeComplete() || hasRewards();

  // The first online button stands for all of them, as they are shown and hidden together. On a
  // change the menu folds up, because the number of buttons and the width of the panel no longer
  // fit.
  if (onlineItems.front()->visible != account.isSignIn) {
    fold();
    for (MSSprite* button : onlineItems) button->visible = account.isSignIn;
  }
  if (!account.isSignIn) return;
  showTeam();
  showAvatar();
}

// ---- the player as others see him, once the records have arrived

void HubMenu::showTeam() {
  const Record* user = online.me();
  // While either map is updating the old icon stays, since the team may not be complete yet.
  if (!user || !user->has("TeamID") || online.isUserMAPUpdating || online.isTeamMAPUpdating) return;
  const Record* own = online.team(user->get("TeamID"));
  // A team that isn't found, or has no icon, gets the general picture at full size; badges are
  // drawn at 0.35.
  const bool badge = own && own->has("TeamIcon");
  teamIcon->setPicture(badge ? format("FB_TeamBadge%d.png", own->number("TeamIcon")) : "UIT_LeaderBoardIcon.png");
  teamIcon->scale = badge ? 0.35f : 1;
}

void HubMenu::showAvatar() {
  const Record* user = online.me();
  if (!user || !user->has("AvtarPic")) return;
  // A negative picture number is taken as 0.
  const std::string name = IsProfilePicAvailable(account.UserID, std::max(getAvatarPic(), 0));
  const bool builtIn = name.find("FB_AvtarPIC") != std::string::npos;
  avatar->setPicture(name);
  // Built-in pictures are fitted to 90 and sit 2 lower, as in addAvatar; others are fitted to 65
  // and centred. The name of the picture decides which it is.
  AdjustScale1(avatar, builtIn ? 90 : 65);
  avatar->position = {0, builtIn ? -2.0f : 0};
}
