/*
 * The popup lists players as rows built from the online records held in memory. A search sets
 * `part` and refills the list, and update() refills it when online.changes has moved on, unless
 * the list is being touched. A refill gathers user ids, requests the records that are not here yet
 * and queues rows for the rest, so a late answer reaches the list through the next change. The own
 * record then decides what each row offers.
 */
#include <algorithm>
#include <iterator>
#include <optional>
#include <set>
#include <utility>

#include "core/account.h"
#include "core/ids.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/format.h"
#include "save/online.h"
#include "social/mate_rows.h"
#include "social/players/search.h"
#include "social/services.h"

namespace {

class FB_MateRequest : public Popup {
 public:
  FB_MateRequest() : Popup({.name = "FB_MateRequest", .tick = 0.25f}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    const Panel frame = panel(mainLayer, {568, 315}, {719, 622}, "Friend Request", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    list = rowList(mainLayer, {568, 268}, {660, 472});
    mainLayer->add<PlayerSearch>(0, -1, *this, 538, "Search name or Id", [this](const std::string& wanted) {
      part = wanted;
      show();
      list->jumpTo(0);
    });
    whenKnown(this, [this] { show(); });
  }

  void update(float) override {
    if (shown != online.changes && !list->touched()) show();
  }

  void show() {
    // Noted even if there is no own record, so that update() waits for the next change instead of
    // trying again at every tick.
    shown = online.changes;
    const Record* own = online.me();
    if (!own) return;
    // Filled by the first call that finds an own record and kept from then on, so later refills
    // start from the same candidates.
    if (!suggested) suggested = possibleMates(50);
    // Received requests come first and stay in the list during a search, since only what is added
    // after them depends on `part`.
    std::vector<std::string> players = ids(own->get("MateRecReqList"));
    // `suggested` may be older than MateList, which is read anew here, so a suggested player who
    // has become a mate since then drops out.
    if (part.empty())
      std::ranges::remove_copy_if(*suggested, std::back_inserter(players),
                                  [&](const std::string& user) { return holds(own->get("MateList"), user); });
    else
      search(*own, players);
    // An id can come from several sources, such as MateSendReqList and LBUserDetailsNew in one
    // search. The first insert wins, which gives one row.
    std::set<std::string> taken;
    list->fill([&] {
      for (const std::string& user : players) {
        // Refills are frequent, and `asked` keeps them from requesting the same record again while
        // its answer is pending.
        if (!online.user(user) && asked.insert(user).second)
          DataSave::LBGetSpecificUserData(user);  // the row comes with the answer
        if (online.user(user) && taken.insert(user).second) list->later(100, [=, this] { addRow(user); });
      }
      if (taken.empty()) addNobody(*list);
    });
  }

  // Whoever has to do with this player is always found.
  void search(const Record& own, std::vector<std::string>& players) {
    for (const char* field : {"MateSendReqList", "MateList"})
      for (std::string& user : ids(own.get(field))) players.push_back(std::move(user));
    for (const auto& [user, record] : online.LBUserDetailsNew)
      if (user != account.UserID && isCalled(user, part)) players.push_back(user);
  }

  void addRow(const std::string& user) {
    // Looked up again because the row is built later than it was queued, and either record may be
    // gone by then.
    const Record *record = online.user(user), *own = online.me();
    if (!record || !own) return;
    Button* row = playerRow(*list, faceOf(user), {.below = beginningOf(record->get("LBSlogan"), 20)});
    const std::string level = format("%d", levelOf(*record));
    text(row, "Levels", right(-200, 22), 28, {105, 30}, {.colour = CMNTextColor});
    text(row, level, right(-200, -12), 38, {105, 38}, {.outline = CMNFBTextColorBrown, .width = 2})
        ->setShadow(CMNFBTextColorBrown, {0, -2});
    button(row, [=, this] { screens::open(screens::Profile, {.parent = this, .z = 100, .text = user}); });
    // The first match decides: a user in both request lists can be answered here and is not shown
    // as "Sent".
    if (holds(own->get("MateRecReqList"), user)) return addRequestAnswers(*this, row, user);
    if (holds(own->get("MateSendReqList"), user)) return addState(row, "Sent");
    if (holds(own->get("MateList"), user)) return addState(row, "Added");
    addInvitation(*this, row, user);
  }

  RowList* list = nullptr;
  int shown = 0;  // the state of the online records
  std::optional<std::vector<std::string>> suggested;
  std::set<std::string> asked;  // whose records are on their way
  std::string part;             // of the names searched for; "": none
};

}  // namespace

const ListPopup<FB_MateRequest> listed{screens::MateRequests};
