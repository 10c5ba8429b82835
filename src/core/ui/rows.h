#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/players.h"

// Rows under each other in a window that scrolls.
//
//   list = rowList(mainLayer, {568, 268}, {660, 472});
//   list->fill([this] {
//     list->heading("Friends");
//     for (const std::string& user : friends) button(playerRow(*list, faceOf(user)), [=] { ... });
//   });
//
// Fill it anew whenever something has changed: 50 rows take 3 ms. Of hundreds let only those exist that are seen:
//
//   for (const std::string& user : all) list->later(100, [=, this] { playerRow(*list, faceOf(user)); });
class RowList : public ScrollView {
 public:
  explicit RowList(Size view) : ScrollView(view) {}

  void fill(const std::function<void()>& addRows);      // the player goes on reading where he was
  void put(Node* row, float height);                    // the next one down, on its middle
  void later(float height, std::function<void()> row);  // `row` puts one of that height when the player comes near
  void heading(const std::string& words);
  void showEnd();

  void update(float seconds) override;

 private:
  struct Unseen {
    float top, height;
    std::function<void()> row;
  };
  void buildNear();

  std::vector<Unseen> unseen;
  float used = 0;  // from the top of the content, which stands at this height:
  float top = 0;
};
RowList* rowList(Node* parent, Vec2 middle, Size view);  // in its frame

struct RowLook {
  int place = 0;               // in a ranking, shown in front; 0: none
  std::string below{};         // a second line; "": the name stands in the middle
  const char* sign = nullptr;  // a picture before it
  int score = 0;               // at the right end ...
  const char* icon = nullptr;  // ... with this picture, or ...
  const char* caption = "";    // ... under this word; neither: no score
  float spare = 0;             // room for buttons at the right end
};
Button* playerRow(RowList& list, const Face& face, const RowLook& look = {});
Button* teamRow(RowList& list, const std::string& team, const RowLook& look = {});  // badge, name, members
