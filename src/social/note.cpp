#include "bridge/host.h"
#include "core/layout.h"
#include "social/services.h"

void showTeamMSG(Node* owner, const std::string& words, Vec2 offset) {
  constexpr int tag = 1515151515;  // one at a time
  owner->removeChild(tag);
  SC9Sprite* note =
      slice(owner, "BoosterUnlockBackPanel.png", Vec2{568, 320} + offset, {}, {.scale = 0.9f, .z = 100000, .tag = tag});
  text(note, words, mid(), 40, {note->width() - 40, note->height() - 10}, {.colour = CMNTextColor});
  note->run(sequence(wait(2), removeSelf()));
}

bool connected() {
  const bool yes = demoClass::CheckInternetConnection();
  if (!yes) demoClass::ShowInternetMsg();
  return yes;
}
