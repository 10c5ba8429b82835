#pragma once

#include "core/ui/layout.h"
#include "hub/downloads/progress.h"

// Fetches the packs of all trucks, and follows a download that was started elsewhere.
class DownloadRow : public MSSprite {
 public:
  DownloadRow() : MSSprite("RE2_STP_DownloadBTN.png") {}
  void build() override;
  void update(float) override;  // once a second
  bool isReady() const { return state == Ready; }
  bool start();  // false: the phone hasn't the room

 private:
  enum State { Ready, Running, Ended, Finished };
  void show(State next);

  State state = Ready;
  Node* icon = nullptr;
  ProgressTimer* bar = nullptr;
  Label *title = nullptr, *megabytes = nullptr;
  DownloadProgress progress;
};
