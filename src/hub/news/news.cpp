/*
 * Shows the news texts of the help file, followed by goods that wait to be collected. Each kind of
 * goods knows how to read its count and how to lower it, so coins, diamonds and boosters share one
 * kind of row. Collecting lowers the count first, then gives the goods, saves, and fills the list
 * again after a pause.
 */
#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/goods/rewards.h"
#include "core/links.h"
#include "engine/format.h"
#include "hub/news/redeem.h"
#include "hub/news/tabs.h"
#include "hub/settings/help_file.h"
#include "save/cloud.h"

namespace {

struct Goods {
  int code;
  const char *title, *words;

  // getRedeemBoosterCount takes a booster's id as it is, so the code is converted here.
  // decRedeemBooster converts by itself, which is why take() passes the plain code.
  int waiting() const {
    if (code == goods::Coins) return getRedeemCoin();
    if (code == goods::Diamonds) return getRedeemDiamond();
    return getRedeemBoosterCount(boosterId(code));
  }
  void take(int amount) const {
    if (code == goods::Coins) return DECRedeemCoin(amount);
    if (code == goods::Diamonds) return DECRedeemDiamond(amount);
    decRedeemBooster(code, amount);
  }
};
// The rows appear in this order, not in that of the codes.
constexpr Goods all[] = {
    {goods::Coins, "Coin", "Hurray!! Let's Redeem Your Coins!"},
    {goods::Diamonds, "Diamond", "Hurray!! Let's Redeem Your Diamond!"},
    {1, "More Customer", "Hurray!! Let's Redeem Your More Customer Booster!"},
    {2, "Extra Time", "Hurray!! Let's Redeem Your Extra Time Booster!"},
    {3, "Extra Chance", "Hurray!! Let's Redeem Your Extra Chance Booster!"},
    {5, "No Burn", "Hurray!! Let's Redeem Your No Burn Booster!"},
    {6, "Price Doubler", "Hurray!! Let's Redeem Your Price Doubler Booster!"},
    {8, "Insta Serve", "Hurray!! Let's Redeem Your Insta Serve Booster!"},
    {9, "Magice Serve", "Hurray!! Let's Redeem Your Magic Serve Booster!"},
    {4, "Insta Cook", "Hurray!! Let's Redeem Your Instacook Booster!"},
    {7, "Auto Serve", "Hurray!! Let's Redeem Your Auto Serve Booster!"},
};

// Puts a line break after the space that ends a sentence: "A. B! C" becomes "A. \nB! \nC". The
// search goes on 3 characters further, past the break just inserted. The last sentence gets no
// break unless a space follows it.
std::string sentencesApart(std::string words) {
  for (const char* end : {". ", "! "})
    for (size_t at = words.find(end); at != words.npos; at = words.find(end, at + 3)) words.insert(at + 2, "\n");
  return words;
}

// What's new in the game, and goods to collect.
class News : public NewsTab {
 public:
  using NewsTab::NewsTab;
  void build() override {
    addList();
    fill();
  }

 private:
  void fill() {
    list->fill([this] {
      // Does two jobs: it marks the first message, which alone gets the version and perhaps the
      // update button, and if still true at the end it means that nothing was added.
      bool first = true;
      for (const auto& [title, words] : messages()) addMessage(title, words, std::exchange(first, false));
      for (const Goods& each : all)
        if (each.waiting() > 0) addGoods(each), first = false;
      if (first) addNote("Your News Box is empty!");
    });
  }

  // The news of this version come first.
  static std::vector<std::pair<std::string, std::string>> messages() {
    std::vector<std::pair<std::string, std::string>> all;
    for (const auto& [section, entries] : helpFile().entries)
      for (const auto& [title, words] : entries.entries)
        if (isMessages(section)) all.emplace_back(title, words.text);
    const auto isNew = [](const auto& message) {
      return message.first.find("What's New") != std::string::npos ||
             message.first.find("what's new") != std::string::npos;
    };
    // A swap, not a shift: a, b, new becomes new, b, a. If no title matches, the order of the file
    // stays.
    if (const auto found = std::ranges::find_if(all, isNew); found != all.end()) std::swap(*found, all.front());
    // The words are translated first and split afterwards, so MultiLanguage gets them as the help
    // file has them.
    if (!all.empty()) all.front().second = sentencesApart(MultiLanguage(all.front().second));
    return all;
  }

  Button* addTextRow(const std::string& title, const std::string& words) {
    constexpr float size = 22;
    // Measured with the same size and width as the label below, so the row fits its text. At least
    // two lines are reserved: a single line still gets 44, and a row of 104.
    const Size needed = TextBlock{.runs = {{MultiLanguage(words), HouseFont, size, {}}}, .box = {620, 0}}.measure();
    const float height = std::max(needed.height, 2 * size);
    Button* row = addRow(height + 60);
    text(row, title, {20, -22, 0, 1}, 35, {500, 35},
         {.colour = CMNFBTextColorBlack, .anchor = {0, 0.5f}, .align = Align::Left});
    text(row, words, {20, -44, 0, 1}, int(size), {620, height},
         {.colour = CMNFBTextColorBrown, .anchor = {0, 1}, .align = Align::Left, .valign = VAlign::Top});
    return row;
  }

  void addMessage(const std::string& title, const std::string& words, bool ofThisVersion) {
    Button* row = addTextRow(title, words);
    if (!ofThisVersion) return;
    text(row, MultiLanguage("Version : ") + device.CurrentVersion, corner(-22, -15), 23, {155, 23},
         {.colour = CMNFBTextColorBrown, .anchor = {1, 1}, .align = Align::Right, .valign = VAlign::Top});
    if (!demoClass::isNewVersionOfAppInstalled())
      feed.button(addButton(row, {-85, 37, 1}, "Update"), [] { openLink(Link::Store); }, {0.2f, 0.1f});
  }

  void addGoods(const Goods& each) {
    Button* button = addButton(addTextRow(each.title, each.words), right(-85, -18), "Collect");
    Node* icon = picture(button, getBoosterIMGBig(each.code, false), mid(-25, 49), {.fit = 35});
    text(button, format("%d", each.waiting()), mid(-5, 49), 28, {75, 28},
         {.colour = CMNFBTextColorBrown, .anchor = {0, 0.5f}, .align = Align::Left});
    // Holding a reference is fine here: it points into the constant table, which outlives the
    // rows.
    feed.button(button, [this, &each, icon] { collect(each, icon); }, {0, 2});
  }

  void collect(const Goods& each, Node* icon) {
    // Read again at the tap rather than taken from the label. A second tap before the list is
    // refilled finds 0 and gives nothing.
    const int amount = each.waiting();
    if (amount <= 0) return;
    each.take(amount);
    give(each.code, amount, icon, &feed);
    DataSave::saveAll();  // at once, or they would come back with the cloud's copy
    // The pause leaves the row in place for a while, since its icon was handed to give().
    once(1.9f, "collected", [this] { fill(); });
  }
};

}  // namespace

NewsTab* addNews(Node* parent, Popup& feed) { return parent->add<News>(0, -1, feed); }
