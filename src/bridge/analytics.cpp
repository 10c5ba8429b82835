#include "bridge/call.h"
#include "bridge/host.h"
#include "engine/log.h"

namespace demoClass {
namespace {

bool has(const std::string& event, const char* part) { return event.find(part) != std::string::npos; }

// Hundreds of places report something; of the events the services want only how levels and steps went.
bool isWanted(const std::string& event) {
  return (has(event, "LC_T_") && !has(event, "SC_")) || has(event, "LS_T_") || has(event, "Step_");
}

}  // namespace

void sendTruckDataScreenView(const std::string& screen, const std::string& screenClass) {
  host::tell("sendFirebaseEventScreenView", screen, screenClass);
}

void sendTruckDataStar(const std::string& event, int value) {
  if (!isWanted(event)) return;
  host::tell("sendFirebaseEventStar", event, value);
  log_("Event : %s", event.c_str());
}

void sendGameAnalytics(const std::string& event, int value) {
  if (isWanted(event) || has(event, "LF_T_")) host::tell("sendGameAnalyticsEvent", event, value);
}

}  // namespace demoClass
