/*
 * Asks whether to leave the level and says what that costs. build() looks up whether lives are
 * infinite and keeps the answer in free, which picks the heart and the warning. OK goes to quit(),
 * which takes a life if one is due and leaves for the map; the cross and the back key lead back to
 * the pause screen.
 */
#include "bridge/host.h"
#include "core/goods/economy.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/level/services.h"

namespace {

class RZQuitPopup : public Popup {
 public:
  RZQuitPopup() : Popup({.name = "", .onBegan = true, .backKey = true, .banner = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {495, 409}, levelTitle());
    free = infiniteLivesSlot() != 0;
    heart = picture(mainLayer, free ? "HPInfinityHeart.png" : "QuitFulHeart.png", {568, 373});
    scatterPieces();
    text(mainLayer, "Really Want to quit!", {568, free ? 260 : 290}, 50, {355, 45}, {.colour = CMNTextColor});
    text(mainLayer, "You will lose a life", {568, 250}, 47, {275, 37}, {.colour = CMNTextColor, .hidden = free});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 182}, {273, 72}, "OK", 50), [this] { quit(); }, {0, 4});
    button(frame.cross, [this] {
      close();
      mainLayer->run(sequence(wait(0.2f), call([this] { returnToPause(); })));
    });
    moveInAppRope(this, {}, 0);
  }

  void scatterPieces() {
    struct Piece {
      Vec2 at;
      float turn;
    };
    // The first two entries are the halves of the heart, and breakHeart() knows them by their
    // turn: a small piece given a rotation would jump like a half.
    constexpr Piece pieces[] = {{{5, 0}, 8}, {{-5, 0}, -8}, {{-44, 76}, 0}, {{-8, 53}, 0}, {{9, 36}, 0}, {{34, 87}, 0}};
    broken = picture(mainLayer, "QuitBrokenHeartGlow.png", {568, 373}, {.hidden = true});
    for (int i = 0; i < 6; ++i)
      picture(broken, format("QuitBrokenHeart%d.png", i + 1), pieces[i].at, {.rotation = pieces[i].turn})
          ->ignoreAnchor = true;
  }

  void breakHeart() {
    heart->visible = false;
    broken->visible = true;
    // All pieces end at the origin of broken, so the offsets from scatterPieces() are only where
    // they start.
    for (Node* piece : broken->children()) {
      const bool halves = piece->rotation != 0;
      piece->run(halves ? together(jumpTo(0.2f, {}, 10), rotateTo(0.2f, 0)) : moveTo(0.2f, {}));
    }
    playSound("HEART BREAK.mp3");
  }

  void quit() {
    // A life goes only if lives were finite both when the popup was built and now. Infinite lives
    // that ended or began in the meantime spare the player either way.
    if (!free && !infiniteLivesSlot()) {
      breakHeart();
      DECHearts(1, true, false);
    }
    demoClass::hideBannerAd();
    // The half second leaves time to see the heart break, which takes 0.2 seconds; it passes as
    // well when no life is lost.
    mainLayer->run(sequence(wait(0.5f), leaveForMap(this)));
  }

  void returnToPause() {
    if (!isSecondChance(parent())) openPauseScreen(parent());
  }

  void back() override {
    // The back key does nothing once the way to the map has begun, or while a shop is open on this
    // popup or beside it.
    if (current.isNavigateToLevelScreen || child(screens::Shop) || parent()->child(screens::Shop)) return;
    if (isInAppRunning()) return holdBackKey(1);
    // Comes before remove(), because it still needs parent().
    returnToPause();
    remove();
  }

  MSSprite *heart = nullptr, *broken = nullptr;
  bool free = false;  // as he was told, however long he has left the question open
};

}  // namespace

Popup* openQuitLevel(Node* parent) { return openPopup<RZQuitPopup>(parent, 1000, screens::QuitLevel); }
