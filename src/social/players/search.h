#pragma once

#include <functional>
#include <utility>

#include "core/ui/popup.h"

// The field over a list of players. Calls `search` with what their names or ids must hold; "": all of them.
class PlayerSearch : public Layer {
 public:
  PlayerSearch(Popup& popup, float y, const char* hint, std::function<void(const std::string& part)> search)
      : popup(popup), y(y), hint(hint), search(std::move(search)) {}
  void build() override;

 private:
  void begin();

  Popup& popup;
  const float y;
  const char* const hint;
  const std::function<void(const std::string&)> search;
  EditBox* field = nullptr;
};

bool isCalled(const std::string& user, const std::string& part);  // in any case
