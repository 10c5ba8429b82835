/*
 * Tests what the hub opens by itself on the map, in which order, and what holds it back. A test
 * saves that something is due, enters the hub, and then asks for a popup with autoOpenPopup() or
 * lets the frames of the map do it. What came up is read from the tags of the panel's children or
 * from the top screen. What is due lies in saved keys and in globals such as device, download and
 * hints, so it has to be set before the call or the frames that look at it.
 */
#include <utility>

#include "bridge/host.h"
#include "core/goods/timers.h"
#include "core/progress/trucks.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "hub/deals/special_offer.h"
#include "hub/goals/new_day.h"
#include "save/records.h"
#include "tests/hub/hub_test.h"

namespace {

class AutoOpenTest : public HubTest {
 protected:
  void enter() {
    // The base comes first, for the flag is set on the map that the member points to after
    // entering.
    HubTest::enter();
    map->opensLevels = true;
  }
  // The popups of several visits, each closed before the next one; 0: none.
  std::vector<int> visits(size_t count) {
    std::vector<int> tags;
    while (tags.size() < count) {
      // What the last visit opened is closed first, so a popup found half a second later belongs
      // to this visit. If there were several, the last child's tag would count.
      panel().closePopups();
      panel().autoOpenPopup();
      run(0.5f);
      int tag = 0;
      for (const Node* child : panel().children())
        if (screens::isPopup(child->tag)) tag = child->tag;
      tags.push_back(tag);
    }
    return tags;
  }
};

TEST_F(AutoOpenTest, WhatIsDueComesOneByOneInItsOrder) {
  useDouble(screens::SpinWheel);
  reach(6);
  enter();
  host::answer("CheckInstalledAppVersion", true);  // the store has a newer one
  // This takes the first visit: it shows no popup, which is the leading 0 below, and afterwards
  // the value is -1.
  download.AutoDownloadWhichTruck = 2;
  for (const auto& due : {key::WelComeScreenOpen, key::WeeklyReward, key::IsFromQuitPopup, key::ShowInterNetPopup,
                          key::SpinWheelOpenSecondTime})
    due = true;
  key::RateusOpenOnce = true;
  EXPECT_EQ(visits(8),
            (std::vector<int>{0, screens::RateUs, screens::AppUpdate, screens::WelcomeReward, screens::SpinWheel,
                              screens::Message, screens::SpinWheel, screens::SpinWheel}));
  EXPECT_EQ(download.AutoDownloadWhichTruck, -1);
  // As long as this was set, the wheel came up again on the last visits. Once it is cleared the
  // turn passes to the mystery box, and after that to the start of the level.
  key::SpinWheelOpenSecondTime = false;
  EXPECT_EQ(visits(2), (std::vector<int>{screens::MysteryBox, screens::LevelStart}));
}

TEST_F(AutoOpenTest, WhatThePlayerAskedForComesBeforeAllThatIsDue) {
  const struct {
    int shortCut, popup;  // 0: another mini game
  } asked[] = {{0, screens::MiniGame}, {2, screens::SpecialOffer}};
  for (const auto& [shortCut, popup] : asked) {
    // Called again by hand, so that the second case doesn't begin with what the first one has
    // saved.
    SetUp();
    reach(10);  // which has a tour, too
    key::Setting_HintEnable = true;
    key::isLevelFail = true;
    device.WHICHSHORTCUT_CLICKED = shortCut;
    // Exactly one request is made in each case: the mini game without a shortcut, or the shortcut
    // 2 without the mini game.
    key::AutoOpenMiniGame = shortCut == 0;
    enter();
    hub::autoOpenPopup();
    run(1);
    EXPECT_TRUE(panel().child(popup));
    // The tour of level 10 is due as well but has to wait: it isn't there under the popup and
    // begins within 0.2 seconds of its closing.
    EXPECT_FALSE(hints.isHintAvailable);
    panel().closePopups();
    run(0.2f);
    EXPECT_TRUE(hints.isHintAvailable);
    enter();
    EXPECT_FALSE(panel().child(popup));  // only once
  }
}

TEST_F(AutoOpenTest, TheIconsShortcutsAlsoLeadBackIntoARunningGame) {
  reach(8);
  enter();
  for (const auto& [shortCut, popup] :
       {std::pair{3, screens::FreeDiamonds}, {7, screens::Settings}, {8, screens::Support}}) {
    panel().closePopups();
    run(1);
    // Nobody calls autoOpenPopup() here. The shortcut arrives while the hub is running, and the
    // frames of the next second have to notice it.
    device.WHICHSHORTCUT_CLICKED = shortCut;
    run(1);
    EXPECT_TRUE(panel().child(popup)) << shortCut;
  }
}

TEST_F(AutoOpenTest, RemindersAndOffersWaitForSomeLevels) {
  reach(14);
  enter();
  key::isNotificationOpen = true;
  // Both counts stand at five, so the reminder and the offer are due together. One visit brings
  // one popup: the message first, the offer on the next visit.
  key::LevelPlayForNotify = 5;
  key::PlayedLevelForOffer = 5;
  SaveTimeCommon(slot::SpecialOffer);
  EXPECT_EQ(visits(1).front(), screens::Message);
  play("run 1\nback\nrun 1");
  EXPECT_FALSE(key::isNotificationOpen);  // the back key means "Later", too
  EXPECT_EQ(visits(1).front(), screens::SpecialOffer);
  EXPECT_EQ(key::PlayedLevelForOffer.get(), 0);
  key::PlayedLevelForOffer = 5;
  // The offer's time was saved above, so this advance uses it up. The count is back at five, which
  // shows that the time alone keeps the offer away.
  sysclock::advance(specialOfferSeconds);
  EXPECT_NE(visits(1).front(), screens::SpecialOffer);  // too late for it
}

// The play button is there before the map has looked for what is due.
TEST_F(AutoOpenTest, NeverOnTopOfALevelsStart) {
  reach(7);
  key::UIScreenHint(lesson::FirstLevel) = 1;
  enter();
  // The first press brings the starter pack that is still due instead of the level's start. The
  // second press, after closing it, gets through.
  play("press TLV_PlayBTN.png\nrun 1");
  EXPECT_TRUE(panel().child(screens::StarterPack));
  EXPECT_FALSE(panel().child(screens::LevelStart));
  panel().closePopups();
  play("press TLV_PlayBTN.png\nrun 1");
  EXPECT_TRUE(panel().child(screens::LevelStart));
  hub::autoOpenPopup();  // the map's turn
  run(0.5f);
  EXPECT_TRUE(panel().child(screens::LevelStart));
  panel().closePopups();
  play("press UIT_WorldIcon.png\nrun 1\nback\nrun 1\npress TLV_PlayBTN.png\nrun 1");  // nothing new is due
  EXPECT_TRUE(panel().child(screens::LevelStart));
}

TEST_F(AutoOpenTest, WhoCantWaitForTheEndOfAnAchievementKeepsWhatHeOpens) {
  // The place to tap, as the script takes it, and the screen that the button there opens.
  const std::pair<const char*, int> buttons[] = {{"285 612", screens::LivesShop}, {"976 46", screens::World}};
  for (const auto& [button, opens] : buttons) {
    SetUp();
    reach(20);
    setAchivmentValue(achievement::Likes, 0, 1000);
    key::ActiveDailyChallenge = true;  // its popup is due after the banner
    enter();
    panel().autoOpenPopup();
    // Taps every 0.02 seconds, at most 100 times and so for about two seconds, to hit the first
    // moment at which the button answers. It stops as soon as a screen is on top.
    for (int taps = 0; taps < 100 && !director::topScreen(); ++taps) play(format("tap %s\nrun 0.02", button));
    // Time enough for the popup of the daily challenge to push in; the screen that was tapped open
    // must still be the top one.
    run(1);
    ASSERT_TRUE(director::topScreen());
    EXPECT_EQ(director::topScreen()->tag, opens);
  }
}

TEST_F(AutoOpenTest, ALockedLevelThatWasTappedDoesntOpen) {
  reach(13);
  director::replace(trucks::map(2));
  run(1);
  // This is the second truck's own map, so the panel is taken from what is on screen. The local
  // name hides the namespace hub: the call below is the panel's method.
  RZUI_TopPanel& hub = *RZUI_TopPanel::onScreen();
  hub.closePopups();
  play("run 4\ntap 861 157\nrun 1");  // level 16
  hub.autoOpenPopup();
  run(1);
  EXPECT_TRUE(sees("LEVEL 13-1"));
}

TEST_F(AutoOpenTest, WhoWantsToBeAMateIsSeenAfterTheLevelsStart) {
  reach(5);
  account.isSignIn = true;
  account.UserID = "me01";
  // Names in these lists have a comma in front of them. Accepting the request puts ",anna" into
  // the list of mates.
  online.LBUserDetailsNew = {{"me01", {{"MateRecReqList", ",anna"}}}, {"anna", {{"DisplayName", "Anna"}}}};
  enter();
  hub::autoOpenPopup();
  run(1);
  EXPECT_TRUE(panel().child(screens::LevelStart));
  play("back\nrun 1\npress TLV_FB_ReqRightSign.png\nrun 1");
  EXPECT_EQ(online.me()->get("MateList"), ",anna");
}

TEST_F(AutoOpenTest, EveryEventCanTellItsNews) {
  constexpr int number = 600;  // of no event yet
  reach(8);
  useDouble(screens::HowToPlay);
  int news = screens::HowToPlay;
  // Hands out the popup's tag on the first call and 0 from then on, so the news is told once and
  // the second visit goes on to the level's start.
  replaceEvent({.event = number, .news = [&] { return std::exchange(news, 0); }});
  enter();
  EXPECT_EQ(visits(2), (std::vector<int>{screens::HowToPlay, screens::LevelStart}));
}

TEST_F(AutoOpenTest, AfterAnAdvertisementOnlyRewardsAndNews) {
  reach(6);
  enter();
  key::IsAdDisplayed = true;
  key::FirstTimeRateUsOpen = true;
  key::WelComeScreenOpen = true;
  key::WeeklyReward = true;
  // Asking for a rating is due too but doesn't appear, and the second visit brings 0 where the
  // level's start would otherwise come.
  EXPECT_EQ(visits(2), (std::vector<int>{screens::WelcomeReward, 0}));
}

// Also on the first truck's map, and in the rush that follows the last one.
TEST_F(AutoOpenTest, WhoLeftHisGameOpenOvernightIsWelcomed) {
  host::answer("checkAutoTime", true);
  key::UIScreenHint(lesson::FirstLevel) = 1;
  CreateNewDailyChallange();
  for (const std::string place : {"map 1 5", "map 5 10", "map 41 999\nrun 3\nopen 1318"}) {
    // 86400 seconds are one whole day, so the date is another one at whatever hour the run began.
    play(place + "\nrun 3\naway 86400\nrun 5");
    EXPECT_TRUE(RZUI_TopPanel::onScreen()->child(screens::WelcomeReward)) << place;
  }
}

TEST_F(AutoOpenTest, EveryThirdClosedAdvertisementOffersAGameWithoutThem) {
  reach(12);
  enter();
  for (const int closed : {1, 2, 3, 4}) {
    panel().closePopups();
    key::FullAdCloseCounter = closed;
    key::IsFullAdClose = true;
    run(0.1f);
    // Of these counts 1 and 3 open the popup, 2 and 4 open nothing. The button against
    // advertisements is shown either way.
    EXPECT_EQ(opened(), closed % 2 ? "1327/0" : "") << closed;
    EXPECT_TRUE(sees("UIT_NoadsBTN.png"));
  }
}

TEST_F(AutoOpenTest, FiveMinutesOfflineAreToldOnTheNextMap) {
  enter();
  EXPECT_FALSE(key::ShowInterNetPopup);
  // Both advances make 298.9 seconds; what is missing to 300 passes in the frames of entering.
  // That is why this one stays a little short.
  sysclock::advance(299 - 1.1);
  enter();
  EXPECT_FALSE(key::ShowInterNetPopup);
  sysclock::advance(1);
  enter();
  EXPECT_TRUE(key::ShowInterNetPopup);
}

}  // namespace
