/*
 * Lists the hearts in the player's mailbox, each with a button to accept it. Twice a second the
 * mailbox is checked and a short text describing its content is compared with the one noted at the
 * last filling; the rows are made anew only when the two differ. The number of mails goes into the
 * header and into waiting, which feeds the tab's badge.
 */
#include "core/account.h"
#include "core/ui/loading.h"
#include "engine/format.h"
#include "hub/news/tabs.h"
#include "save/records.h"
#include "social/services.h"

namespace {

const Ink brown{.colour = CMNFBTextColorBrown, .anchor = {0, 0.5f}, .align = Align::Left};

// Lives that other players sent.
class FreeLives : public NewsTab {
 public:
  using NewsTab::NewsTab;
  void build() override {
    fetchLives();
    addList(82);
    head = add();
    MSSprite* back = picture(head, "NewsFeed_BackPanel.png", {568, 482.5f});
    text(back, "Total free Lives", left(28, 2), 35, {272, 35}, brown);
    SC9Sprite* box = slice(back, "FB_TP_MTSmallBox.png", right(-76), {92, 40});
    total = text(box, "", mid(), 29, {82, 29}, {.colour = CMNFBTextColorBlack});
    picture(head, "NewsFeed_Line.png", {568, 444.5f});
    fill();
    updateEvery(0.5f);
  }

 private:
  // The answer of the team's chat may still be on its way.
  void opened() override {
    // Signed out, asked stays false, so opening the tab again after a sign-in still waits for the
    // answer. Once it is set, later openings don't wait. The callback is empty because update()
    // finds new mails by itself.
    if (asked || !isAnyLogin()) return;
    asked = true;
    waitFor(
        &feed, [] { return !teamChat.heartRequest.empty(); }, [](bool) {}, 2);
  }

  void update(float) override {
    CheckMailBox();
    if (state() != shown) fill();
  }

  // Two mails in rooms 3 and 5 with keys a and b give "in 3:a 5:b". The sign-in is part of it
  // because the note in an empty list depends on it.
  static std::string state() {
    std::string all = isAnyLogin() ? "in" : "out";
    for (const MailSTR& mail : MailData) all += format(" %d:", mail.room) + mail.key;
    return all;
  }

  void fill() {
    CheckMailBox();
    // Noted after the mailbox check, so that the next update compares with what the rows really
    // show.
    shown = state();
    waiting = int(MailData.size());
    head->visible = waiting > 0;
    total->setText(format("%d", waiting));
    list->fill([this] {
      for (const MailSTR& mail : MailData) addMail(mail);
      if (waiting == 0) addNote(isAnyLogin() ? "Your Mail Box is empty" : "Please sign in to see you free lives!");
    });
  }

  void addMail(const MailSTR& mail) {
    Button* row = addRow(90);
    picture(row, "FB_MS_HeartIMG.png", left(52));
    const Record* sender = online.user(mail.sender);
    const std::string name = sender && sender->has("DisplayName") ? sender->get("DisplayName") : "Jayden";
    Label* who = createLabelSystemFONT(row, name, 34, {500, 34}, left(110, 17).on(*row), CMNFBTextColorBlack);
    who->anchor = {0, 0.5f};
    who->align = Align::Left;
    text(row, "Sent you a Heart!", left(110, -17), 27, {500, 28}, brown);
    Button* button = addButton(row, right(-79, 7), "Accept");
    // The mail is captured as a copy, since MailData may have changed by the time of the tap.
    feed.button(button, [this, mail, button = Watch(button)] { acceptMail(&feed, mail, button); }, {0, 1.4f});
    text(button, dayOf(mail), bottom(0, -8), 20, {110, 20}, {.colour = CMNFBTextColorBrown});
  }

  std::string shown;  // the mails in the list
  bool asked = false;
  Node* head = nullptr;
  Label* total = nullptr;
};

}  // namespace

NewsTab* addFreeLives(Node* parent, Popup& feed) { return parent->add<FreeLives>(0, -1, feed); }
