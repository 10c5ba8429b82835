#pragma once

class ProgressTimer;

void downloadAllTrucks();  // unless a download runs already, or nothing is missing

// Follows the download of all packs on a bar. Looks once a second while `download.isDownloadStart` is set. When the
// download is lost it takes that back, and says so.
class DownloadProgress {
 public:
  void begin();
  bool look(ProgressTimer* bar, float creep);  // the bar grows by itself up to there, until the first report

 private:
  int reported = 0, silence = 0;  // percent; seconds since then
};
