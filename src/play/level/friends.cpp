/*
 * Fills a side column with the friends who have a score for the current shift, highest first.
 * fill() does the work: it collects scores, sorts them, replaces the scroll list and has
 * addFriend() draw each row. build() calls it once, and keepUpToDate() calls it again when the
 * number of friends differs from the one last shown. The column stays hidden until fill() finds a
 * usable social sign-in.
 */
#include "play/level/friends.h"

#include <algorithm>
#include <functional>

#include "bridge/keys.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/level/keys.h"
#include "save/online.h"

namespace {

constexpr const char* chef = "10101010101010";
constexpr float rowHeight = 115;

// The score of this shift; older versions kept one for the whole level.
int scoreOf(const std::string& id) {
  std::string key = id == account.UserID ? "HUDTruckScore" : id + "_HUDTruckScore";
  key += format("_%d_%d", current.RunningTruck, current.WhichLevel);
  // For truck 2, level 5, shift 3 the player's own keys are HUDTruckScore_2_5_3 and, without the
  // shift, HUDTruckScore_2_5. A friend's keys start with the friend's id.
  const int shift = store::getInt(key + format("_%d", current.WhichSubLevel)), level = store::getInt(key);
  if (shift > 0) return shift;
  // The score of the whole level stands in only below 5000: 4999 is shown, while 5000 becomes 0
  // and fill() leaves that friend out.
  return level < 5000 ? level : 0;
}

struct Portrait {
  std::string picture, frame;
};
Portrait portraitOf(const std::string& id) {
  const Record* user = online.user(id);
  if (!user && (id == chef || getReachLevelGlobal() <= 10)) return {"FBProfileBTNBack.png", ""};
  // Without a record `own` is true, so `user` is not read below. A record without a picture number
  // gets the player's own picture and frame.
  const bool own = !user || !user->has("AvtarPic");
  const int picture = std::max(own ? getAvatarPic() : user->number("AvtarPic"), 0);
  const int frame = std::max(own ? getAvatarFrame() : user->number("AvtarFrame"), 0);
  // Picture 0 means the account photo; if there is none, FB_AvtarPIC0.png takes its place.
  // Negative numbers count as 0.
  const std::string photo = user && picture == 0 ? profilePhoto(id, Photo::Account) : "";
  return {!photo.empty() ? photo : format("FB_AvtarPIC%d.png", picture), format("FB_AV_FrmPIC%d.png", frame)};
}

}  // namespace

void FriendsStrip::build() {
  const float right = IPAD_WIDTH1 - WidthAdjust, height = IPAD_HEIGHT1;
  slice(this, "JQ1_RE_CMNSC9Box1.png", {right + 5, height / 2 - HeightAdjust}, {140, height * 1.1f},
        {.anchor = {1, 0.5f}});
  inner = slice(this, "JQ1_RE_CMNSC9BoxInner4.png", {right + 25, 20 - HeightAdjust}, {156, height - 69},
                {.anchor = {1, 0}});
  setHeaderLabelOutline(text(this, "Friends", {right - 56, height - 25 - HeightAdjust}, 36, {106, 36}));
  visible = false;
  fill();
}

void FriendsStrip::keepUpToDate() {
  if (shownFriends != signedIn.FriendDetails.size()) fill();
}

void FriendsStrip::fill() {
  const bool social = account.isSignIn && !account.isGameCenterLogin && !account.UserID.empty();
  // Leaves before shownFriends is set, so keepUpToDate() tries again as long as the numbers
  // differ.
  if (!social || key::IsFBUserFriendsUpdating) return;
  visible = true;
  shownFriends = signedIn.FriendDetails.size();

  std::vector<FriendData> players;
  for (FriendData& each : signedIn.FriendDetails) {
    const int score = scoreOf(each.friendId);
    if (score < 1) continue;
    each.score = score;
    players.push_back(each);
  }
  // Stable, so friends with equal scores keep the order of the friends list.
  std::ranges::stable_sort(players, std::greater{}, &FriendData::score);

  if (list) list->remove();
  list = inner->add<ScrollView>(2, -1, inner->size());
  const float height = float(players.size()) * rowHeight + 20;
  list->setInnerSize({inner->width(), height});
  // The middle of the top row. Three friends make a height of 365, and at that inner height the
  // rows sit at 304, 189 and 74.
  float y = list->innerSize().height - 61;
  for (size_t i = 0; i < players.size(); ++i, y -= rowHeight) addFriend(players[i], int(i), y);
}

void FriendsStrip::addFriend(const FriendData& player, int rank, float y) {
  SC9Sprite* row = slice(list->inner(), "JQ1_RE_CMNInnerPart2.png", {-10, y, 0.5f}, {115, 107}, {.tag = rank});
  const Portrait portrait = portraitOf(player.friendId);
  const At face = portrait.frame.empty() ? At{34, 32} : mid(0, 25);
  picture(row, portrait.picture, face, {.fit = 50});
  if (!portrait.frame.empty()) picture(row, portrait.frame, face, {.fit = 48});
  createLabelSystemFONT(row, player.friendName, 22, {110, 22}, mid(0, -5).on(*row), CMNTextColor);

  MSSprite* plate = picture(row, "NewLSFBScroreBG.png", {0, 23, 0.5f});
  picture(plate, "UPPriceBTNCoin.png", left(10), {.scale = 0.45f});
  setHeaderLabelOutline(text(plate, format("%d", player.score), mid(5, 2), 27, {70, 27}));

  // Ranks count from 0. The first three have a badge of their own; the rest share number 3 and get
  // their place written on it, so rank 4 reads "5".
  MSSprite* badge =
      picture(row, format("LS_Frnd_RankBG%d.png", std::min(rank, 3)), {20, 28, 0, 0.5f}, {.fit = 26, .z = 10});
  if (rank < 3) return;  // these badges say it themselves
  text(badge, format("%d", rank + 1), mid(0, 4), 23, {23, 23}, {.outline = {0, 6, 80}, .width = 1})->scale =
      1 / badge->scale.x;
}
