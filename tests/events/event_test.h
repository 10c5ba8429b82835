/*
 * Gives event tests a player whose date, account and possessions they can set. Tests usually
 * choose a date first and then enter the map, since the clock stays where setDate() has frozen it
 * until something advances it. worth() puts all goods it knows into one text, so that two moments
 * can be compared with a single check.
 */
#pragma once

#include <ctime>
#include <string>

#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "events/cards/collection.h"
#include "events/kit/doors.h"
#include "save/records.h"
#include "tests/hub/hub_test.h"

class EventTest : public HubTest {
 protected:
  static void goTo(int monthDay, int atHour = 20) { setDate(2025, 12, monthDay, atHour); }
  static void setDate(int year, int month, int monthDay, int hour) {
    std::tm date{};
    date.tm_year = year - 1900, date.tm_mon = month - 1, date.tm_mday = monthDay, date.tm_hour = hour;
    // Lets mktime() find out itself whether summer time holds on that date; a fixed 0 would shift
    // summer dates by an hour.
    date.tm_isdst = -1;
    sysclock::freeze(double(std::mktime(&date)));
  }
  static void signIn(const std::string& user = "me01") {
    account.isSignIn = true;
    account.UserID = user;
    host::answer("isInternetConnected", true);
    online.areTeamsKnown = true;
  }
  void open(int tag) {
    enter();
    panel().OpenPopup(tag);
    run(1);
  }
  static std::string worth() {  // what the player has
    std::string all = format("%d coins, %d diamonds, %d wild cards, %d tokens, boosters:", getCoin(), getDiamond(),
                             key::WildCardCount.get(), key::TokenCount.get());
    for (int id = booster::ExtraCustomer; id <= booster::AutoServe; ++id)
      all += format(" %d", Common::getBoosterCount(id));
    return all;
  }
  void takeGift() { play("run 6\ntap 568 300\nrun 5"); }  // the box of a prize
};
