/*
 * Fetches truck packs through the Java host and asks it about storage, sounds and pictures. A pack
 * counts as present once the settings flag named after its file is true: downloadFIleSuccess in
 * reports.cpp raises such flags and downloadAllTruck reads them. Progress arrives in the shared
 * `download` state.
 */
#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "engine/log.h"

namespace demoClass {

void DownloadFileFromURL(const std::string& file, int truck) { host::tell("downloadFilesFromURL", file, truck); }

// If two of three downloadable packs lack their flag, both names go to the host in one call and
// the result is true. With checkOnly the result is the same, but nothing is sent.
bool downloadAllTruck(bool checkOnly) {
  std::vector<std::string> missing;
  for (int truck : TruckSequence) {
    const std::string file = Common::getDownloadFileName(truck);
    if (TruckNumberDownloadable(truck) && !store::getBool(file)) missing.push_back(file);
  }
  if (missing.empty()) return false;
  if (!checkOnly) host::tell("downloadAllFilesFromURL", missing);
  return true;
}

bool isDownloadRunning() { return host::ask("isDownloadAllRunning"); }
float getDownloadingPercentage() { return float(download.DW_Percentage); }
// Takes the same path as Java's own report; it marks no pack as present.
void setDownloadAllFinish() { AndroidJNI::DownloadFinishCallback(); }

bool isMemoryAvailable(float size) {
  const auto answer = host::call({.name = "checkMemory", .result = host::Kind::Bool}, {size});
  log_("Memory isMemoryAvailable 0 : %d", answer.has_value());
  // No answer counts as too little memory.
  const bool available = answer.value_or(0) != 0;
  log_("Memory isMemoryAvailable %d : %d", available ? 1 : 2, available);
  return available;
}

void OpenStorageSetting() { host::tell("openStorageSetting"); }

float GetSoundDuration(const std::string& path) {
  return float(host::call({"getTotalDuration", "MediaManager", host::Kind::Float}, {path}).value_or(0));
}

void OpenCamera() {
  host::call({.name = "OpenCamaraFullScreen", .result = host::Kind::Activity}, {"Camera_Screen_Full_main.png"});
}

void saveToGallry(const std::string& path) { host::call({"SaveImageToGallery", "AndroidJNI"}, {path}); }

}  // namespace demoClass
