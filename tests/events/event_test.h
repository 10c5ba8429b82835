#pragma once

#include <ctime>

#include "engine/clock.h"
#include "engine/store.h"
#include "events/kit/doors.h"
#include "tests/hub/hub_test.h"

class EventTest : public HubTest {
 protected:
  void goTo(int monthDay, int atHour = 20) {  // of December
    std::tm date{};
    date.tm_year = 125, date.tm_mon = 11, date.tm_mday = monthDay, date.tm_hour = atHour, date.tm_isdst = -1;
    sysclock::freeze(double(std::mktime(&date)));
  }
};
