/*
 * Shows the rules of the tournament and of its leagues in two popups made by one class. Each
 * function at the end picks a constant Page, from which build() makes a row of picture and text
 * for each line, with an Ok button below.
 */
#include "events/tournaments/explanations.h"

#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/log.h"

namespace {

// The first row stands at first and each further one lies step lower: the tournament's five at
// 506, 419, 332, 245 and 158.
struct Page {
  const char *name, *title;
  const char* pictures;  // so their names begin
  std::vector<const char*> lines;
  float first, step;  // heights
  Size row;
  int letters;
};
const Page tournament{
    "TRM_InfoPopup",
    "Chef's Tournament",
    "TRMChefInfo",
    {"Play any level except bonus level!", "Serve dishes to improve score!", "Compete with other players!",
     "Make your ways to top of the leaderboard!", "Top 6 players get prize!"},
    506,
    87,
    {460, 80},
    30};
const Page leagues{"TRM_InfoPopup2",
                   "Chef's League",
                   "TRMLeagueInfo",
                   {"Earn top spot in the leaderboard!", "Move up to higher leagues!", "Receive bigger prizes!"},
                   471,
                   134,
                   {460, 120},
                   40};

class Explanation : public Popup {
 public:
  explicit Explanation(const Page& page) : Popup({.name = page.name}), page(page) {}

 private:
  void build() override {
    panelWithoutCross(mainLayer, {568, 315}, {526, 605}, page.title, 50);
    for (int i = 0; i < int(page.lines.size()); ++i) {
      SC9Sprite* row =
          slice(mainLayer, "TRMChefInfo_PopupBox1.png", {568, page.first - page.step * float(i)}, page.row);
      // Pictures are numbered from 0 by row, so a new line needs a picture with the next number.
      // They fit into the row's height less 20, here 60 or 100.
      picture(row, format("%s_PopupIcon%d.png", page.pictures, i), left(55), {.fit = page.row.height - 20});
      text(row, page.lines[size_t(i)], left(275), page.letters, {330, page.row.height - 20},
           {.colour = CMNTextColor, .align = Align::Left, .spacing = -5});
    }
    SC9Sprite* ok = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 76}, {235, 80}, "Ok", 55);
    button(ok, [this] { close(); });
  }

  // Only a reference, so a Page must outlive its popup; both are constants of this file.
  const Page& page;
};

}  // namespace

void explainTournament(Node* popup) { openPopup<Explanation>(popup, 10000, -1, tournament); }
void explainLeagues(Node* popup) { openPopup<Explanation>(popup, 10000, -1, leagues); }
