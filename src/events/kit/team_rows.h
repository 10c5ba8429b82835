#pragma once

#include <functional>

#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "events/kit/rivals.h"

struct Prize;
struct Record;

// The members of a team by what they have brought. Those without a point stand below a notice that they get nothing.
void addMembers(RowList& list, const Record& team, const std::vector<Racer>& members, const char* icon,
                const std::function<void(Button* row, int place)>& dress = {});

void addNoShareNotice(RowList& list);

// A box in a row: at a tap it shows over that layer what the place brings.
void addPrize(Popup& popup, Node* layer, Button* row, const std::string& box, const Prize& prize);
