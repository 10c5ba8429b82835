#pragma once

#include "core/ui/popup.h"
#include "core/ui/rows.h"

// One of the lists of the news feed.
class NewsTab : public Layer {
 public:
  explicit NewsTab(Popup& feed) : feed(feed) {}
  virtual void opened() {}  // the player looks at it
  int waiting = 0;          // the number at its tab; 0: none

 protected:
  void addList(float below = 0);  // that much lower than the tab
  Button* addRow(float height);
  static Button* addButton(Node* row, At at, const char* words);  // give it its answer with feed.button
  void addNote(const char* words);                                // when there are no rows

  Popup& feed;
  RowList* list = nullptr;
};

NewsTab* addFreeLives(Node* parent, Popup& feed);
NewsTab* addNews(Node* parent, Popup& feed);
NewsTab* addRewards(Node* parent, Popup& feed);
NewsTab* addEvents(Node* parent, Popup& feed);
