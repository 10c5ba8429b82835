/*
 * Shows short notes and holds work back until the network or the player's record is there.
 * connected() answers at once, await() picks one of two functions when its wait ends, and
 * whenKnown() builds on it for the player's own record.
 */
#include <functional>
#include <utility>

#include "bridge/host.h"
#include "core/popups.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "save/online.h"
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

// If the wait ends without done, the message opens before failed is called. Either function may be
// empty, as it is tested first.
void await(Popup* popup, std::function<bool()> done, std::function<void()> then, std::function<void()> failed) {
  waitFor(popup, std::move(done), [=](bool came) {
    if (!came) openMessage(popup, "Please Check Your Internet Connection And Try Again..!");
    if (const auto& next = came ? then : failed) next();
  });
}

// With the record already loaded, then runs before this returns. Otherwise it runs later, so it
// mustn't refer to the caller's locals.
void whenKnown(Popup* popup, std::function<void()> then) {
  const auto known = [] { return online.user(account.UserID) != nullptr; };
  if (known()) return then();
  DataSave::LBSetBothListener();
  await(popup, known, std::move(then));
}
