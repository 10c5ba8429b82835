#include "hub/goals/new_day.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/economy.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "hub/deals/special_offer.h"
#include "hub/goals/achievements.h"
#include "hub/goals/daily_tasks.h"
#include "hub/goals/happiness.h"
#include "hub/keys.h"
#include "hub/services.h"
#include "hub/shop/gift_of_day.h"

// What a new day brings, to many screens: at the first start of the game, or in the hub if it ran on.

namespace {

constexpr int day = 86400;
constexpr int lastDay = 17, playStreak = 58, thisDay = 60;  // timer slots

const Setting<int> ResetDailyChallenge{"ResetDailyChallenge"};  // the day of the month that runs
const Setting<int> NotificationCounter{"NotificationCounter"};
const Setting<bool> isTimeSetForREward{"isTimeSetForREward"};
const Setting<bool> PPEventFreePlayActivate{"PPEventFreePlayActivate"};  // of the cap event

// ---- who stays away is reminded, ever less often

struct Reminder {
  int days;
  const char *title, *words;
};
constexpr Reminder welcome{1, "Welcome Reward", "We have a nice surprise for you !!"};
constexpr Reminder reminders[] = {
    {1, "Life Restore", "Dear Chef  get ready  your life has been restored-Come and cook !!"},
    {1, "Free Reward Available", "Rewards are waiting come and grab it !!"},
    {2, "Free Spin", "Free Spin Available :: Come fast to spin the wheel and collect rewards !!"},
    {2, "New Event", "Users get ready faster to join this super awesome event ,Full of rewards!!"},
    {7, "Special Offer", "Hey Masterchef,Don?t miss out on this exciting Special offer !!"},
    {14, "New Truck", "Users, you are Missing out on new trucks,Come and download it  !!"},
    {32, "Daily rewards", "Hey Chef  visit your restaurant to collect your daily  reward !!"},
    {30, "Life Request", "Dear team member :: Your friend has requested a life ,come fast to help!!"},
    {15, "Life Restore", "Dear Chef  get ready  your life has been restored-Come and cook !!"},
};

void setReminder() {
  if (!isSettingNotificationEnable()) return;
  const int next = std::clamp<int>(NotificationCounter, 0, int(std::size(reminders)) - 1);
  const Reminder& reminder = key::User7DayOver ? reminders[next] : welcome;
  demoClass::CancelNotification();
  demoClass::SetNotification(reminder.days * day, MultiLanguage(reminder.title), MultiLanguage(reminder.words));
  NotificationCounter += 1;
}

// ---- days in a row

bool goesOn(int streak) {  // not when a day was left out
  if (leftDayOut(streak)) setTimerStatus(streak, false);
  return getTimerStatus(streak);
}

void continueLogins() {
  if (!goesOn(slot::DailyReward) || key::CurrentAccessDay > 99) key::CurrentAccessDay = 0;
}

void countDay() {
  using achievement::DaysInRow;
  const int stage = getRunningAchivment(DaysInRow);
  setAchivmentValue(DaysInRow, stage, goesOn(playStreak) ? getAchivmentValue(DaysInRow, stage) + 1 : 0);
  startTimerOn(playStreak);
}

void beginAnew(int id) {  // what was reached in time stays
  const int stage = getRunningAchivment(id);
  if (getAchivmentValue(id, stage) < getAchivmentTarget(id, stage) && !isAchivmentClaimed(id, stage))
    setAchivmentValue(id, stage, 0);
}

// Each day of the first week deserves a welcome; then it takes six days away. One that wasn't taken stays due.
void welcomeBack(bool firstDay) {
  const double away = getTimerStatus(lastDay) ? getSavedTimeCommon(lastDay) : 0;
  const bool stillDue = key::WelComeScreenOpen && key::WeeklyReward;
  if (!firstDay) key::WelComeScreenOpen = true;
  key::WeeklyReward = stillDue || away > (key::User7DayOver ? 6 * day : 0);
  SaveTimeCommon(lastDay);
}

void begin(bool firstDay) {
  setReminder();
  for (const auto& offer :
       {key::isNotificationOpen, key::IsSpinAvailable, key::ActiveDailyChallenge, PPEventFreePlayActivate})
    offer = true;
  setTimerStatus(slot::FreeSpin, false);
  startSpecialOffers();
  drawGiftOfTheDay();
  welcomeBack(firstDay);
  continueLogins();
  beginDailyTasks();
  drawHappinessGoals();
  beginAnew(achievement::LevelsInADay);
  countDay();
}

void countFirstWeek() { key::User7DayOver = getSavedTimeCommon(slot::FirstStart) > 7 * day; }

bool isNewDay() { return ResetDailyChallenge == 0 || daysSince(thisDay) > 0; }  // once each, also for who flies west

void beginToday() {
  const bool firstDay = ResetDailyChallenge == 0;
  ResetDailyChallenge = sysclock::local().tm_mday;
  startTimerOn(thisDay);
  begin(firstDay);
}

}  // namespace

void followTheDay() {
  if (ResetDailyChallenge > 0 && device.IsDeviceTimeAuto && isNewDay()) {
    beginToday();
    countFirstWeek();
  }
  renewDailyTasks();
}

void CreateNewDailyChallange() {
  constexpr int secondSpinFrom = 25;
  if (isNewDay()) {
    if (ResetDailyChallenge > 0 && !device.IsDeviceTimeAuto) return;  // waits for a date that can be trusted
    beginToday();
  } else if (getReachLevelGlobal() > secondSpinFrom) {
    key::SpinWheelOpenSecondTime = true;
  }

  beginAnew(achievement::HoursInRow);
  if (!isTimeSetForREward) SaveTimeCommon(slot::FirstStart);
  isTimeSetForREward = true;
  countFirstWeek();
}
