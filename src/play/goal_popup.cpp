/*
 * Shows the first three goals of the level plan at most, driven by timers alone. build() creates
 * the rows before enter() animates them, as enter() walks the lists that buildRows() fills. At
 * 0.95 s sendIcons() swaps each icon for a flying copy, and at 2 s leave() folds the box, tells a
 * BoostTopPanel parent to start its view and removes the popup. Row i belongs to goal i of the
 * plan throughout, so its text, picture and landing place all follow that index.
 */
#include <algorithm>
#include <array>

#include "core/progress/level_table.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "play/boosters.h"
#include "play/items.h"
#include "play/popups.h"
#include "play/topbar.h"

// Tells what the level asks for, sends the icons of the goals to their places in the top bar, and closes by itself.

namespace {

constexpr Color4B AmountColor{64, 99, 52};

// The row must exist in LevelGoalType, which is read unchecked; a missing value counts as 0. The
// two limits carry their number in the text, while coins, likes and dishes leave it out because
// targetText() appends it in another colour.
std::string goalText(size_t row) {
  const int value = row < plan.LevelGoalValue.size() ? plan.LevelGoalValue[row] : 0;
  switch (plan.LevelGoalType[row]) {
    case LimitCustomers:
      return format("%s %d", MultiLanguage("Customer:").c_str(), value);
    case LimitTime:
      return format("%s %d", MultiLanguage("Time:").c_str(), value);
    case GoalCoins:
      return MultiLanguage("Earn Coins:");
    case GoalLikes:
      return MultiLanguage("Earn Likes:");
    case GoalDishes:
      return MultiLanguage("Earn Dishes:");
    case RuleNoDustbin:
      return "Don’t use Dustbin";
    case RuleNoLostCustomer:
      return "Don’t lose customer";
    default:
      return "Don’t burn the food";
  }
}

class RZTargetPopup : public Layer {
 public:
  void build() override {
    listen(true);
    background = slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f);
    const Size size{1.2f * IPAD_WIDTH1, 250};
    box = slice(this, "JQ1_RE_CMNSC9Box1.png", {568, 320}, size);
    slice(box, "JQ1_RE_CMNSC9Box4.png", mid(), size);
    host = figure(box, "Frostmere2 PopUp Character", {317, -53.5f}, {.z = 2});
    hideRoundBody(host);
    host->setAnimation(1, "Random1", true);
    host->addAnimation(1, "Random5", true);
    buildRows();
    enter();
    // The third icon starts to fade in at 0.7 s and needs 0.25 s, so at 0.95 s all icons are in
    // full view.
    run(sequence(wait(0.95f), call([this] { sendIcons(); })));
    // The copies take off 1 s after sendIcons() and fly for 0.5 s, landing at 2.45 s. leave()
    // needs 0.505 s until it removes the popup, their parent, at about 2.5 s, so a clearly shorter
    // wait here would cut the flights off.
    run(sequence(wait(2), call([this] { leave(); })));
  }

 private:
  struct Row {
    MSSprite* icon;
    Node* words;
  };

  void buildRows() {
    static constexpr std::array<float, 3> heights[] = {{125}, {176, 70}, {194, 113, 45}};
    static constexpr std::array<float, 2> lineHeights[] = {{}, {118}, {146, 75}};
    // Three is what the tables hold. With no goals the loop never runs, so count - 1 is not used
    // as an index.
    const size_t count = std::min<size_t>(plan.LevelGoalType.size(), 3);
    for (size_t i = 0; i < count; ++i) {
      const float y = heights[count - 1][i];
      const int kind = plan.LevelGoalType[i];
      const float scale = i == 1 ? 0.55f : i == 2 ? 0.63f : kind == GoalCoins ? 0.6f : 0.85f;
      MSSprite* icon = picture(box, getGoalImageName(kind, i == 2), {620, y}, {.scale = scale});
      rows.push_back({icon, i == 0 ? targetText(y)
                                   : text(box, goalText(i), {675, y}, 45, {300, 45},
                                          {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left})});
      if (i > 0)
        lines.push_back(
            picture(box, "TargetPanel_Line.png", {540, lineHeights[count - 1][i - 1]}, {.anchor = {0, 0.5f}}));
    }
  }

  Node* targetText(float y) {
    const int amount = plan.LevelGoalValue.empty() ? 0 : plan.LevelGoalValue[0];
    auto* words = box->add<RichText>(0, -1, Size{420, 64});
    words->push({goalText(0), HouseFont, 53, CMNTextColor});
    words->push({format(" %d", amount), HouseFont, 53, AmountColor});
    words->anchor = {0, 0.5f};
    words->position = {675, y};
    return words;
  }

  void enter() {
    const auto pop = [](Node* node, float delay) {
      node->scale = 0;
      node->run(sequence(wait(delay), scaleTo(0.25f, 1.2f), scaleTo(0.25f, 1)));
    };
    const auto appear = [](Node* node, float delay, float seconds) {
      node->opacity = 0;
      node->run(sequence(wait(delay), fadeTo(seconds, 255)));
    };
    PopupIn_SFX();
    box->scale.y = 0.5f;
    box->opacity = 100;
    box->run(together(scaleTo(0.25f, 1), fadeTo(0.25f, 255)));
    box->run(sequence(wait(0.225f), call([] { playSound("LEVEL START SOUND.mp3"); })));
    // Shifted first, so that the move by 200 ends where build() placed the figure.
    host->position.x -= 200;
    appear(host, 0.3f, 0.25f);
    host->run(sequence(wait(0.3f), moveBy(0.25f, {200, 0})));
    for (Node* line : lines) pop(line, 0.5f);
    for (size_t i = 0; i < rows.size(); ++i) {
      appear(rows[i].icon, 0.5f + 0.1f * float(i), 0.25f);
      pop(rows[i].words, 0.5f + 0.1f * float(i));
    }
    appear(background, 0.1f, 0.3f);
  }

  // To the icons of the top bar, where the goals count from now on.
  void sendIcons() {
    static constexpr Vec2 places[] = {TopBar::TargetHome, TopBar::LimitHome, TopBar::RuleHome};
    for (size_t i = 0; i < rows.size(); ++i) {
      const int kind = plan.LevelGoalType[i];
      const Vec2 from = toLocal(rows[i].icon->worldPosition());
      const Vec2 to = places[i] + Vec2{0, HeightAdjust};
      // Control point straight above or below the target: from y 200 to y 600 it lies at 500, for
      // the third row at 300, which bends that flight the other way.
      const Vec2 bend{to.x, (from.y + to.y) / 2 + (i == 2 ? -100.f : 100.f)};
      rows[i].icon->visible = false;

      auto* streak = add<MotionStreak>(
          0, -1, 0.5f, 40.f, kind == GoalLikes || kind == GoalDishes ? Color3B{30, 246, 254} : Color3B{255, 240, 0});
      streak->position = from;
      MSSprite* copy = picture(this, getGoalImageName(kind, i == 2), from, {.scale = rows[i].icon->scale});
      ParticleSystem* tail = sparks(copy, "CoinTail.plist", mid());
      copy->run(sequence(wait(1), call([tail] { tail->restart(); }),
                         together(SoundAction("COIN ADD SPARKLE.mp3", 0.7f), sineOut(bezierTo(0.5f, from, bend, to))),
                         hide()));
      // Half the icon's flying time, so the streak runs ahead of it along the same curve.
      streak->run(sequence(wait(1), sineOut(bezierTo(0.25f, from, bend, to))));
    }
  }

  void leave() {
    background->run(fadeTo(0.35f, 0));
    playSound("start screen out.mp3");
    host->run(together(moveBy(0.2f, {-200, 0}), fadeTo(0.2f, 0)));
    box->run(sequence(wait(0.3f), together(scaleTo(0.2f, {1, 0.5f}), fadeTo(0.2f, 0)), scaleTo(0.005f, 0), call([this] {
                        // The parent has to be told before remove(), which takes the popup out of
                        // it.
                        if (auto* panel = dynamic_cast<BoostTopPanel*>(parent())) panel->callStartView();
                        remove();
                      })));
  }

  SC9Sprite *background = nullptr, *box = nullptr;
  Skeleton* host = nullptr;
  std::vector<Row> rows;
  std::vector<Node*> lines;
};

}  // namespace

Node* openGoalPopup(Node* boosterPanel) { return boosterPanel->add<RZTargetPopup>(10000); }
