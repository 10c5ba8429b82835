/*
 * Accepts a life from a mail and shows it arrive, and reads the day of a mail from its key.
 */
#include <algorithm>
#include <cstdlib>
#include <ctime>

#include "core/ui/counter_panel.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "social/services.h"

void acceptMail(Popup* popup, const MailSTR& mail, Node* from) {
  if (!connected()) return;
  if (!acceptHeart(mail)) return showTeamMSG(popup, "Your heart is full");
  auto* counters = popup->child<CommonCDPanel>("CommonCDPanel");
  // The life has been added by now, so a popup without this panel only goes without the animation.
  if (!counters) return;
  counters->HeartPanelEntry();
  if (from) showLivesAdded(from, popup, 1);
  counters->run(sequence(wait(1.4f), call([counters] { counters->HeartPanelExit(); })));
}

std::string dayOf(const MailSTR& mail) {
  constexpr long long farFuture = 10'000'000'000;
  // atoll() reads the digits at the start of the key as seconds and gives 0 if there are none. The
  // clamp keeps odd keys within a range that can be turned into a date.
  const std::tm day = sysclock::local(std::time_t(std::clamp(std::atoll(mail.key.c_str()), 0LL, farFuture)));
  return format("%d-%d-%d", day.tm_mday, day.tm_mon + 1, day.tm_year + 1900);
}
