/*
 * Ends a duel: shows the score as it stood when the popup was made and, after a win, pays the
 * coins. build() lays out one screen for both outcomes, with won() choosing texts, crown and
 * confetti. The big button asks takesPrize() first, which finishes the duel and says whether it
 * will also see to leaving; if not, the button leaves at once.
 */
#include "core/account.h"
#include "core/goods/rewards.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "events/duel/look.h"

namespace {

class DuelResult : public Popup {
 public:
  DuelResult()
      : Popup({.name = "MultiPlayerWinPopup",
               .event = "EV_MultiPlayer_Win",
               .path = "Events:MultiPlayer:Win",
               .tellsHub = true}) {
    // The members are filled before this body runs. A tie at 3:3 is shown as 3:2, so that the bar
    // agrees with won(), which gives ties to the player. At 0:0 nothing is taken off, and it still
    // counts as won.
    if (score.ours == score.theirs && score.ours > 0) --score.theirs;  // as many levels are enough
  }

 private:
  bool won() const { return score.ours >= score.theirs; }

  void build() override {
    loadAllEventTexturePack();
    loadLeaderBoardTexturePack();
    add<CommonCDPanel>(50);
    const Panel frame = panel(mainLayer, {568, 312}, {558, 604}, "Lighting Clash", 50);
    scene = picture(mainLayer, "MultiP_Bg3.png", {568, 401});
    addTrophy(scene);
    MSSprite* player = addDuelist(mainLayer, {405, 401}, faceOf(account.UserID), true, 0.8f);
    if (won()) picture(player, "MultiP_Win_Crown.png", {19, 5, 0, 1});
    MSSprite* badge = picture(scene, "MultiP_WinRound.png", {410, 173});
    Label* verdict =
        text(badge, won() ? "Win!" : "Fail!", mid(), 55, {120, 55}, {.outline = {35, 132, 23}, .width = 2});
    if (won()) StringConvertToUpperCase(verdict);
    showScores(addScoreBar(mainLayer, {568, 199}), score);
    text(mainLayer, won() ? "You won the battle!!" : "You loss the battle!! Play Again!", {568, 149}, 32, {450, 32},
         {.colour = CMNTextColor});
    SC9Sprite* main = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 75}, {245, 78}, won() ? "Claim" : "Play", 54);
    button(frame.cross, [this] { close(); }, {0.1f});
    button(main,
           [this] {
             if (!takesPrize()) exit();
           },
           {0.2f});
    if (won()) once(0.5f, "confetti", [this] { LevelCompleteParticle(this, 100); });
  }

  // True means that the popup leaves by itself, two seconds after the coins were given; false
  // leaves that to the caller.
  bool takesPrize() override {
    if (!duel::isOver()) return false;
    duel::finish();
    if (!won()) return false;
    give(goods::Coins, duel::coins, scene, this);
    mainLayer->run(sequence(wait(2), call([this] { exit(); })));
    return true;
  }

  // A copy, so won() still gives the same answer after duel::finish().
  duel::Score score = duel::score();
  MSSprite* scene = nullptr;
};

const ListPopup<DuelResult> listed{screens::DuelWin};

}  // namespace
