/*
 * Asks twice, then has the host delete the player's data. DeleteCnfrm builds both questions at
 * once; the second waits at scale 0 in confirmLayer until Yes calls warn. Continue goes through
 * leaveOwnTeam, whose callback puts a DataDelete on the popup's parent and removes the popup.
 * DataDelete sends the request and looks at cloud.isDataDeleteFail in each frame until it is
 * raised or 60 seconds have passed.
 */
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "save/cloud.h"
#include "social/services.h"

namespace {

// Stays until the host has deleted everything and restarts the game, fails or has nothing to say. A late restart still
// begins without a saved game, unless somebody else plays by then.
class DataDelete : public Layer {
 public:
  void build() override {
    position = workingArea(parent());
    listen(true);
    slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f);
    MSSprite* panel = picture(this, "STP_SignInBTN.png", {566, 188});
    picture(panel, "STP_SignInBTNLogoG.png", {59, 33});
    message = text(panel, "Data is being deleted...", {135, 0, 0, 0.5f}, 40, {200, 50},
                   {.colour = {3, 106, 223}, .anchor = {0, 0.5f}, .align = Align::Left});

    // Must be cleared before the request: a failure left from an earlier try would end this layer
    // at its first update.
    cloud.isDataDeleteFail = false;
    DataSave::RemoveAllDataFromServer();
    updateEveryFrame();
  }

 private:
  void update(float seconds) override {
    patience -= seconds;
    if (!cloud.isDataDeleteFail && patience > 0) return;
    // Updates stop before the ending starts. Otherwise each frame of the one-second wait would
    // start another sequence.
    updateEveryFrame(false);
    // A flag still down here means that the 60 seconds ran out without a failure. A reported
    // failure skips this step, though both ways show the same text.
    if (!cloud.isDataDeleteFail) DataSave::keepAccount();  // the host has forgotten it
    message->setText(MultiLanguage("Data delete failed!"));
    run(sequence(wait(1), removeSelf()));
  }

  Label* message = nullptr;
  float patience = 60;
};

class DeleteCnfrm : public Popup {
 public:
  DeleteCnfrm() : Popup({.name = "DeleteCnfrm"}) {}

 private:
  void build() override {
    buildQuestion();
    // Has to exist before buildWarning, which hangs the second panel and its button on it.
    confirmLayer = add<Layer>(80);
    confirmLayer->setSize(mainLayer->size());
    confirmLayer->scale = 0;
    buildWarning();
  }

  float enter() override {  // at once
    background->opacity = 255;
    return 0;
  }

  void buildQuestion() {
    const Panel frame = panel(mainLayer, {568, 320}, {512, 373}, "Are You Sure?");
    const Ink caption{.colour = CMNTextColor, .anchor = {0.5f, 1}, .spacing = -5};
    text(picture(mainLayer, "RE2_DeleteCnfrmCup.png", {449, 400}), "Your game Progress", bottom(), 28, {130, 50},
         caption);
    picture(mainLayer, "RE2_DeleteCnfrmarrow.png", {567, 420});
    text(picture(mainLayer, "RE2_DeleteCnfrmdustbin.png", {679, 400}), "Permanently Delete", bottom(), 28, {160, 50},
         caption);
    text(mainLayer, "Are you sure you want to delete all your saved Data?", {568, 277}, 32, {430, 63},
         {.colour = CMNTextColor, .spacing = -5});
    SC9Sprite* yes = textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {465, 195}, {200, 76}, "Yes", 52, 5);
    SC9Sprite* no = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {680, 195}, {200, 76}, "No", 52);
    button(frame.cross, [this] { close(); }, {0});
    button(yes, [this] { warn(); }, {0});
    button(no, [this] { close(); }, {0});
  }

  void buildWarning() {
    const Panel frame = panel(confirmLayer, {568, 320}, {500, 493}, "DELETE ACCOUNT");
    frame.header->setSize({320, 64});
    frame.title->position = mid(0, 5).on(*frame.header);
    picture(frame.box, "JQ1_DeleteAccountExcla.png", mid(0, 119));
    text(frame.box,
         "By deleting your account, you will lose all-game currency and progress permanently, whether paid or not.",
         mid(0, -23), 27, {420, 160}, {.colour = CMNTextColor});
    SC9Sprite* next = textButton(confirmLayer, "JQ1_RE_CMNBtn3.png", {568, 155}, {240, 82}, "Continue", 50, 5);
    // Hands confirmLayer to the exit, because mainLayer has been at scale 0 since warn.
    button(frame.cross, [this] { NEW_popupExit(confirmLayer, background, this); }, {0, 1});
    button(next, [this] { leaveOwnTeam(this, [this] { deleteData(); }); }, {0});
  }

  void warn() {
    mainLayer->scale = 0;
    NEW_popupEnter(confirmLayer, background);
  }

  // The new layer goes to the parent because this popup is removed right after: as a child of the
  // popup it would go too, and nobody would wait for the host.
  void deleteData() {
    parent()->add<DataDelete>(100000);
    remove();
  }

  Layer* confirmLayer = nullptr;
};

}  // namespace

const ListPopup<DeleteCnfrm> listed{screens::DeleteData};
