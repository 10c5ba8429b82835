/*
 * Lists the ten prizes of a wheel with their amounts and chances. The rows are made by the
 * callback given to the list, which reads the same prizesOf() that the spin draws from. The
 * chances follow from firstSegment(), so they change along with the draw.
 */
#include "hub/wheel/odds.h"

#include <algorithm>

#include "core/goods/boosters.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/format.h"

namespace {

std::string titleOf(int code) {
  constexpr struct {
    const char *reward, *title;
  } titles[] = {{"Diamond", "Diamonds"},   {"Coin", "Coins"},
                {"ExtraTime", "Add Time"}, {"ExtraCustomer", "Add Customers"},
                {"NoBurn", "Burn Proof"},  {"MagicServe", "Magic Dish"}};
  // The titles in the table go before the booster's own name. A code that is neither in the table
  // nor a booster gets an empty title.
  const auto found = std::ranges::find(titles, rewardName(code), [](const auto& each) { return each.reward; });
  if (found != std::end(titles)) return found->title;
  const Booster* booster = boosterOf(code);
  return booster ? booster->name : "";
}

class CMNSpinInfo : public Popup {
 public:
  explicit CMNSpinInfo(Prizes wheel) : Popup({.name = "CMNSpinInfo"}), wheel(wheel) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {730, 520}, "");
    frame.title->setText(MultiLanguage("Premium Spin Odds"));
    setHeaderLabelOutline(frame.title);
    text(mainLayer, "Different Odds of Random Receivable items:", {251, 490}, 40, {470, 40},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    list = mainLayer->add<RowList>(0, -1, Size{640, 370});
    list->position = {245, 94};
    list->fill([this] {
      // Prize 0 is the jackpot and goes to the end as row 10. Equal prizes are not added up: three
      // segments with the same gift make three rows.
      const Gifts prizes = prizesOf(wheel);
      for (int i = 1; i < segments; ++i) addRow(i, titleOf(prizes[size_t(i)].code), prizes[size_t(i)], 1);
      addRow(segments, "Jackpot", prizes[0], firstSegment(wheel) == 0);
    });
    button(frame.cross, [this] { close(); }, {0.1f, 1.1f});
  }

  void addRow(int place, const std::string& title, const Gift& prize, int share) {
    Node* row = list->inner()->add();
    list->put(row, 65);
    // x is counted from the left edge of a row 640 wide, whose origin is in its middle, so 20
    // becomes -300.
    const auto put = [&](const std::string& words, float x, float width, Align align = Align::Centre) {
      text(row, words, {x - 320, 0}, 38, {width, 38},
           {.colour = CMNTextColor, .anchor = {align == Align::Left ? 0 : 0.5f, 0.5f}, .align = align});
    };
    put(format("%d", place), 20, 50);
    picture(row, getBoosterIMGBig(prize.code, false), {80 - 320, 0}, {.fit = 60});
    put(title, 130, 250, Align::Left);
    put(format("%d", prize.amount), 480, 100);
    // A whole number, rounded down. On the free wheel nine segments share the chance, 100 / 9 =
    // 11% each, and the jackpot's share of 0 gives 0%. On the others each of the ten gets 10%.
    put(format("%d%%", share * 100 / (segments - firstSegment(wheel))), 580, 100);
  }

  const Prizes wheel;
  RowList* list = nullptr;
};

}  // namespace

void openOdds(Node* parent, Prizes wheel) { openPopup<CMNSpinInfo>(parent, 999, screens::HowToPlay, wheel); }
