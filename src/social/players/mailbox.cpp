/*
 * Lists the lives in MailData, each with a button that accepts it. build() asks for them and, if
 * none are at hand, waits before the first show(). From then on update() compares the mails with
 * those in the rows and fills the list again when they differ, which is also how an accepted mail
 * disappears.
 */
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/format.h"
#include "save/records.h"
#include "social/services.h"

namespace {

// Lives that others sent, to be accepted one by one.
class FB_MailBox : public Popup {
 public:
  FB_MailBox() : Popup({.name = "FB_MailBox", .tellsHub = true, .tick = 0.25f}) {}

 private:
  void build() override {
    fetchLives();
    const Panel frame = panel(mainLayer, {568, 320}, {630, 523}, "Mail Box", 50);
    button(frame.cross, [this] { close(); }, {0.1f});
    list = mainLayer->add<RowList>(0, -1, Size{604, 428});
    list->position = Vec2{568, 300} - list->size().centre();
    add<CommonCDPanel>(100)->createHeartPanel();
    const auto there = [] { return !teamChat.heartRequest.empty() || !MailData.empty(); };
    if (there()) return show();
    // The result of the wait is ignored: show() runs either way, and without mails it says that
    // the box is empty.
    waitFor(
        this, there, [this](bool) { show(); }, 2);
  }

  void show() {
    open = true;
    // Has to come first, as it builds MailData anew, and both the keys and the rows are taken from
    // that.
    CheckMailBox();
    shown = keysOf(MailData);
    list->fill([this] {
      if (MailData.empty())
        list->put(text(list->inner(), "Your Mail Box is empty.", Vec2{}, 43, {500, 43}, {.colour = {175, 85, 24}}),
                  340);
      // Each row keeps a copy of its mail, because CheckMailBox() clears MailData on every tick.
      for (const MailSTR& mail : MailData) list->later(109, [=, this] { addMail(mail); });
    });
  }

  static std::string keysOf(const std::vector<MailSTR>& mails) {
    std::string keys;
    // Gives text such as "1:1700 2:1800 ", which changes when a mail comes, goes or moves.
    for (const MailSTR& mail : mails) keys += format("%d:", mail.room) + mail.key + ' ';
    return keys;
  }

  void update(float) override {
    CheckMailBox();
    // Nothing is rebuilt before the first show(), while the layer is busy or while the list is
    // touched. The difference remains, so a later tick makes up for it.
    if (open && mainLayer->idle() && !list->touched() && keysOf(MailData) != shown) show();
  }

  void addMail(const MailSTR& mail) {
    SC9Sprite* row = slice(list->inner(), "JQ1_RE_CMN_FB_Panel.png", Vec2{}, {580, 101});
    list->put(row, 109);
    picture(row, "FB_MS_HeartIMG.png", left(47));
    const Record* sender = online.user(mail.sender);
    // A sender whose record or name isn't loaded still gets a row, under a fixed name.
    const std::string name = sender && sender->has("DisplayName") ? sender->get("DisplayName") : "Jayden";
    playerWords(row, filledIn("Your Teammate %s sent you Heart.", ModifyString(name, 20).c_str()), 27, {305, 60},
                left(90).on(*row), CMNTextColor);
    text(row, dayOf(mail), {500, 18}, 20, {110, 20}, {.colour = CMNTextColor});
    Button* accept = pushButton(row, "JQ1_RE_CMNBtn1.png", mid(209, 7), {137, 60});
    text(accept, "Accept", mid(0, 4), 39, {110, 39}, {.buttonStyle = -1});
    // The button is held through a Watch and not a bare pointer, since a refill of the list can
    // remove its row.
    button(accept, [=, this, from = Watch<Node>(accept)] { acceptMail(this, mail, from); }, {0, 1.4f});
  }

  RowList* list = nullptr;
  bool open = false;
  std::string shown;  // the mails in the list
};

const ListPopup<FB_MailBox> listed{screens::Mailbox};

}  // namespace
