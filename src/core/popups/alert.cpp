/*
 * One popup class for ten kinds of alert, each with a title, a picture, a message and an "Ok"
 * button. build() lays out what the kinds share from a table row, complete() then adjusts it for
 * the kind, and answer() decides what "Ok" does. Most kinds close at once. The request for
 * notifications stays open instead: update() polls for the permission, hands out the gift once,
 * and received() closes the popup afterwards. The same update() also drives the countdown of
 * infinite lives.
 */
#include <utility>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/popups.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/open_alert.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/director.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

// What build() shows for a kind. An empty picture means none is drawn and image stays null; an
// empty screenView is passed on as the popup's name.
struct Text {
  const char *title, *picture, *message;
  int size;
  Size box;
  const char* screenView;
};
// Found by kind - 1, as Alert begins at 1: Time reads row 0 and Notifications row 9. A new kind
// needs its row at the same place.
const Text texts[] = {
    {"Alert",
     "RD_Alert_Time.png",
     "Please select Automatic Date and time from your device settings to continue!",
     50,
     {440, 90},
     "Alert_Time"},
    {"You're Banned",
     "RD_Alert_Banned.png",
     "This Profile's game is Banned.Contact if you think it an error.",
     60,
     {450, 100},
     "Alert_Banned"},
    {"Disk Full",
     "RD_Alert_DiskFull.png",
     "Please free up disk space and open the game again!",
     50,
     {415, 85},
     "Alert_DiskFull"},
    {"Internet Alert",
     "RD_Alert_Internet.png",
     "Please check your internet connection and try again!",
     50,
     {420, 85},
     "Alert_Internet"},
    {"Full Lives", "RD_Alert_FullLives1.png", "Lives already full!", 50, {325, 40}, "Alert_Lives"},
    {"Multiple Session",
     "RD_Alert_MultiPleSession.png",
     "Already logged in on another device!",
     50,
     {390, 85},
     "Alert_MultiLoginSession"},
    {"Purchase Unsuccessful!",
     "",
     "Your purchase is incomplete and your account wasn't charged.",
     65,
     {435, 90},
     "Alert_PurchaseFail"},
    {"Internet Alert",
     "RD_Alert_Internet.png",
     "Connect With Internet to get more Rewards!",
     50,
     {400, 70},
     "Alert_Internet"},
    {"Info", "", "Ads Not Available!", 40, {435, 90}, "Alert_NoAds"},
    {"Notifications", "RD_Alert_Notification.png", "Switch it on to get reward!", 50, {370, 50}, ""},
};

class AlertPopupCommon : public Popup {
 public:
  explicit AlertPopupCommon(Alert kind)
      : Popup({.name = texts[int(kind) - 1].screenView, .onBegan = true, .banner = true}),
        kind(kind),
        about(texts[int(kind) - 1]) {}

  void received() override { close(); }  // the reward for allowing notifications
  // "Later", the end of the gift and "Ok" with the reward already collected all come through here,
  // so the flag is cleared whichever way the request ends.
  void close() override {
    if (kind == Alert::Notifications) key::isNotificationOpen = false;  // not again today
    Popup::close();
  }

 private:
  void build() override {
    const bool tall = kind == Alert::Notifications;
    frame = panelWithoutCross(mainLayer, {568, 320}, {490, tall ? 554.0f : 412.0f}, about.title);
    // Null for PurchaseFailed and NoAds, whose rows name no picture; their branches in complete()
    // must not touch image.
    if (*about.picture) image = picture(mainLayer, about.picture, {570, 380});
    message = text(mainLayer, about.message, {568, 268}, about.size, about.box, {.colour = CMNTextColor});
    ok = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 178}, {231, 75}, "Ok", 50);
    button(ok, [this] { answer(); });
    // Last, because it moves and rewrites the parts made above.
    complete();
  }

  // What is particular to a kind.
  void complete() {
    switch (kind) {
      case Alert::Time:
        return showClockSetting();
      case Alert::Internet:
        // Reads the flag and clears it in one step: a video that was asked for makes "Ok" lead to
        // an offer this once, and a later alert starts afresh. GoOnline looks much the same but
        // has no such branch and just closes.
        offersInstead = std::exchange(ads.IsShowVideoAdCalled, false);
        return;
      case Alert::FullLives:
        return showInfiniteLives();
      case Alert::OtherSession:
        image->position = {551, 380};
        return;
      case Alert::PurchaseFailed:
        frame.title->setBox({290, 50});
        message->position = {568, 385};
        text(mainLayer, "You can still complete your purchase!", {568, 275}, 40, {440, 60}, {.colour = CMNTextColor});
        return name(ok, "Complete Purchase", {260, 80});
      case Alert::NoAds:
        return explainNoAds();
      case Alert::Notifications:
        return askForNotifications();
      default:
        return;
    }
  }

  // Gives a button new words and a new size. The label doesn't follow by itself: its box is set 30
  // narrower than the button, 230 for a width of 260, and it is centred anew from the new size.
  void name(SC9Sprite* button, const char* words, Size size) {
    button->setSize(size);
    auto* label = button->child<Label>("Label");
    label->setBox({size.width - 30, 50});
    label->setText(MultiLanguage(words));
    label->position = mid(0, 6).on(*button);
  }

  void showClockSetting() {
    image->position = {470, 378};
    message->position = {568, 260};
    picture(mainLayer, "TLV_TimeAlertOFF.png", {627, 401});
    picture(mainLayer, "TLV_QuitPopupCancle.png", {713, 401}, {.scale = 0.85f});
    picture(mainLayer, "TLV_TimeAlertON.png", {627, 323});
    picture(mainLayer, "TLV_TimeAlertRight.png", {714, 327});
    // Both rows, the wrong setting above and the right one below, carry the same words.
    for (const float y : {441.0f, 363.0f})
      text(mainLayer, "Automatic Time", {580, y}, 25, {180, 30},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
  }

  void showInfiniteLives() {
    image->position = {570, 373};
    // Without infinite lives the plain picture stays and countdown remains null, which tells
    // update() to leave it alone.
    if (!infiniteLivesSlot()) return;
    image->setPicture("RD_Alert_FullLives2.png");
    MSSprite* box = picture(mainLayer, "RD_Alert_FullLivePanel.png", {625, 305});
    countdown = text(box, "", mid(0, 2), 30, {100, 35}, {.colour = {20, 118, 19}});
    // Ten times a second is enough for a clock; the label is empty until the first update.
    updateEvery(0.1f);
  }

  void explainNoAds() {
    message->position = {568, 385};
    const bool consent = demoClass::IsShowRevokeConsent();
    const char* advice = consent ? "Restart device or revoke consent from Setting Screen, If this happens every time!"
                                 : "Restart device, If this happens every time!";
    text(mainLayer, format("%s: %s", MultiLanguage("Note").c_str(), MultiLanguage(advice).c_str()), {568, 275},
         consent ? 30 : 40, {440, consent ? 90.0f : 60.0f}, {.colour = CMNTextColor});
  }

  void askForNotifications() {
    text(frame.box, "Allow Notifications", top(0, -80), 45, {250, 45}, {.colour = CMNTextColor});
    message->position = {568, 230};
    // The diamonds are promised only until they have been collected; after that the text names
    // another benefit. update() checks the same key before it gives them.
    if (key::NTFRewardCollected) {
      message->setBox({380, 75});
      message->setText(MultiLanguage("Switch it on to get Game Activity Notifications!"));
    } else {
      MSSprite* diamond = picture(frame.box, getBoosterIMGBig(goods::Diamonds, false), mid(-25, -140), {.fit = 65});
      text(frame.box, "50", diamond->position + Vec2{65, 0}, 45, {80, 45}, {.colour = CMNTextColor});
    }
    ok->position = {681, 100};
    name(ok, "Turn On", {210, 75});
    SC9Sprite* later = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {456, 100}, {210, 75}, "Later", 50, 2);
    button(later, [this] { close(); }, {0.1f, 1.1f});
  }

  // What "Ok" does. Kinds without a case of their own only close.
  void answer() {
    switch (kind) {
      case Alert::Time:
        demoClass::OpenDateTimeSetting();
        return close();
      case Alert::Banned:
        return director::end();
      case Alert::DiskFull:
        demoClass::OpenStorageSetting();
        return close();
      case Alert::Internet:
        return offersInstead ? showOffer() : close();
      case Alert::Notifications:
        demoClass::AskForNotificationPermission();
        // The answer to the system's question isn't known here, so update() watches for it in each
        // frame. If the reward was collected before, there is nothing to wait for and the popup
        // closes at once.
        updateEveryFrame();
        if (key::NTFRewardCollected) close();
        return;
      default:
        return close();
    }
  }

  // No video without a connection: perhaps the player buys something.
  void showOffer() {
    // A starter pack is picked by chance among those available; with none left, the special offer
    // opens. Either is put on this popup's parent, not on the popup, which is then removed.
    const std::vector<std::string> packs = getStarterPackID(false);
    if (packs.empty())
      screens::open(screens::SpecialOffer, {.parent = parent(), .z = 999});
    else
      screens::open(screens::StarterPack, {.parent = parent(), .z = 10000, .text = chance::pick(packs)});
    remove();
  }

  // Serves two kinds: FullLives every 0.1 seconds for its clock, Notifications every frame once
  // "Ok" was pressed.
  void update(float) override {
    if (countdown) {
      // The slot is asked for anew each time, since it also decides how the time is written. When
      // no time is left the label keeps its last text.
      const int slot = infiniteLivesSlot(), left = get_INFHeartRemainingTime(slot);
      const auto form = slot == slot::InfiniteLives120 ? TimeForm::HoursSeconds : TimeForm::Minutes;
      if (left > 0) countdown->setText(timeText(left, form));
    }
    if (kind != Alert::Notifications || !device.isNotificationAllowed) return;
    // Must stop before the gift opens: the next frame would find the reward collected and close
    // this popup beneath the gift.
    updateEveryFrame(false);
    if (key::NTFRewardCollected) return close();
    // Set before the gift opens, so the 50 diamonds are given out only once.
    key::NTFRewardCollected = true;
    // The gift has this popup as its parent, so the popup stays until received() is called.
    openGift(this, 1000, screens::Gift, {{goods::Diamonds, 50}}, {.event = "Notification Reward"});
  }

  const OpenAlert open;
  const Alert kind;
  // Refers to a row of texts, which lasts as long as the program.
  const Text& about;
  Panel frame{};
  MSSprite* image = nullptr;
  Label *message = nullptr, *countdown = nullptr;
  SC9Sprite* ok = nullptr;
  // Set in complete() for Internet alone and read when "Ok" is pressed.
  bool offersInstead = false;
};

}  // namespace

Popup* openAlert(Node* parent, Alert kind, int z) {
  return openPopup<AlertPopupCommon>(parent, z, screens::Message, kind);
}
