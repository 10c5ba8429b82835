/*
 * Lets the player choose a picture and a frame beside a profile form. Two pages of choices lie in
 * the same place and the tabs show one of them. A tap on a choice changes only a number in the
 * popup and calls show(), which moves the marks and redraws the preview. "Continue" then hands
 * both numbers to the form to be saved.
 */
#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/players.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/tab.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"
#include "social/players/profile_form.h"
#include "social/services.h"

namespace {

// The index is the frame's number, so frame 10 opens at level 500. The length also sets how many
// frames are offered and the highest one that may be chosen at the start; a further entry needs
// its own FB_AV_FrmPIC image.
constexpr int unlockLevels[] = {1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 500, 502, 504, 568, 587, 610, 612, 630, 1};  // of frames

// Pictures to choose from, three to a row.
class Choices : public ScrollView {
 public:
  explicit Choices(float pitch) : ScrollView({525, 362}), pitch(pitch) {}

  void build() override {
    ScrollView::build();
    position = Vec2{488, 314} - size().centre();
    ring = picture(inner(), "FB_AV_FrmSel.png", Vec2{}, {.scale = 0.79f, .z = 1, .hidden = true});
    tick = picture(inner(), "FB_AV_FrmRightM.png", Vec2{}, {.z = 2, .hidden = true});
  }

  // Has to come before the first offer(), which measures from the inner height. Rows are rounded
  // up: 14 pictures make (14 + 2) / 3 = 5 rows, and with a pitch of 172 a height of 870.
  void makeRoomFor(int pictures) { setInnerSize({width(), pitch * float((pictures + 2) / 3) + 10}); }

  Button* offer(int id, const std::string& image, float fit) {
    const int place = int(buttons.size());
    // Places count from 0, left to right and then down: place 4 is column 1 of row 1, at x = 270
    // and one pitch below the top row.
    const Vec2 at{100 + 170 * float(place % 3), innerSize().height - 95 - pitch * float(place / 3)};
    return buttons.emplace_back(id, pushButton(inner(), image, at, {}, {}, {.fit = fit})).second;
  }

  // An id that isn't among the buttons hides both marks.
  void mark(int chosen) {
    const auto found = std::ranges::find(buttons, chosen, &std::pair<int, Button*>::first);
    ring->visible = tick->visible = found != buttons.end();
    if (found == buttons.end()) return;
    ring->position = found->second->position - Vec2{0, 3};
    tick->position = found->second->position + Vec2{55, -52};
  }

 private:
  const float pitch;
  MSSprite *ring = nullptr, *tick = nullptr;
  // The ids needn't follow the places: the photos 12 and 13 stand before the stock pictures 0 to
  // 11.
  std::vector<std::pair<int, Button*>> buttons;  // by what they stand for
};

// The player chooses how others see him.
class FB_Avtar : public Popup {
 public:
  FB_Avtar() : Popup({.name = "FB_Avtar"}) {}

 private:
  void build() override {
    loadLeaderBoardTexturePack();
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 320}, {864, 610});
    slice(box, "JQ1_RE_CMNSC9Box4.png", {864, 0}, {799, 570}, {.anchor = {1, 0}});
    StringConvertToUpperCase(text(box, "Edit Profile", top(0, -21), 38, {300, 38}, {.outline = {0, 0, 0}, .width = 1}));
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", {1033, 590}), [this] { close(); }, {0.1f});
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {601, 314}, {746, 375});
    picture(mainLayer, "FB_AV_WhiteLine.png", {750, 311});
    preview = mainLayer->add();
    preview->position = {857, 368};
    addAvatars();
    addFrames();
    auto* form = mainLayer->add<ProfileForm>(1, -1, *this);
    SC9Sprite* go = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {616, 79}, {226, 73}, "Continue", 50);
    button(go, [=, this] { save(*form); }, {0});
    addTab("Avatar", 386, avatars);
    addTab("Frame", 195, frames);
    // Comes last, because it goes through the tabs and show() uses both pages and the preview.
    open(avatars);
  }

  void addTab(const char* caption, float y, Choices* page) {
    MSSprite* tab = picture(mainLayer, "FB_AV_TabInActive.png", {216, y}, {.anchor = {1, 0.5f}});
    Label* name = text(tab, caption, mid(), 38, {145, 38});
    name->rotation = -90;
    StringConvertToUpperCase(name);
    tabs.push_back({tab, name, page});
    button(tab, [=, this] { open(page); }, {0});
  }

  void open(Choices* page) {
    for (const auto& [tab, name, its] : tabs) {
      its->visible = its == page;
      markTab(tab, name, its == page, "FB_AV_TabActive.png", "FB_AV_TabInActive.png");
    }
    // Has to follow the switch of pages, since the preview has a frame only while the page of
    // frames is visible.
    show();
  }

  void addAvatars() {
    std::vector<int> offered;
    if (demoClass::ISFBLogin()) offered.push_back(12);  // the photo of the social network
    if (isAnyLogin()) offered.push_back(13);            // and that of the account
    for (int stock = 0; stock < 12; ++stock) offered.push_back(stock);
    avatars = mainLayer->add<Choices>(0, -1, 172);
    avatars->makeRoomFor(int(offered.size()));
    for (const int each : offered) {
      const std::string image = IsProfilePicAvailable(account.UserID, each);
      Button* choice = avatars->offer(each, image, isPhoto(image) ? 135 : 170);
      button(choice,
             [=, this] {
               avatar = each;
               show();
             },
             {0});
    }
  }

  void addFrames() {
    frames = mainLayer->add<Choices>(0, -1, 182);
    frames->makeRoomFor(std::size(unlockLevels));
    for (int i = 0; const int level : unlockLevels) {
      // A copy for the tap to keep. Counting up here, before the continue below, keeps the number
      // right after a locked frame.
      const int each = i++;
      Button* choice = frames->offer(each, format("FB_AV_FrmPIC%d.png", each), 170);
      // A locked frame can still be tapped, but only tells the level it needs and never changes
      // the choice.
      if (getReachLevelGlobal() < level) {
        picture(choice, "FB_FrmLockIMG.png", mid());
        const std::string words = MultiLanguage("Unlock at level") + format(" %d", level);
        button(choice, [=, this] { showTeamMSG(this, words); }, {0, 2.1f});
        continue;
      }
      button(choice,
             [=, this] {
               frame = each;
               show();
             },
             {0});
    }
  }

  // Whatever image name lacks the stock prefix counts as a photo. Photos are fitted to a smaller
  // size, in the list as in the preview.
  static bool isPhoto(const std::string& image) { return !image.starts_with("FB_AvtarPIC"); }

  // The choice, marked and in large. Frames are looked at with the picture in them.
  void show() {
    avatars->mark(avatar);
    frames->mark(frame);
    // The preview is built anew each time, so that earlier pictures don't pile up under the new
    // one.
    preview->removeChildren();
    const std::string image = IsProfilePicAvailable(account.UserID, avatar);
    picture(preview, image, mid(), {.fit = isPhoto(image) ? 130.0f : 205.0f});
    if (frames->visible) picture(preview, format("FB_AV_FrmPIC%d.png", frame), mid(), {.fit = 216});
  }

  void save(ProfileForm& form) {
    // If the form doesn't save, the popup stays open with the choices as they are.
    if (!form.save(avatar, frame)) return;
    if (!form.published) return close();
    add<FB_Loading>(1000, FB_Loading::Online);
    // With published set, the loading layer stands for one second before the popup closes.
    background->run(sequence(wait(1), call([this] { close(); })));
  }

  struct Tab {
    MSSprite* button;
    Label* name;
    Choices* page;
  };
  // A negative picture number becomes 0, and the frame is held between 0 and 18, the range of
  // unlockLevels.
  int avatar = std::max(getAvatarPic(), 0), frame = std::clamp(getAvatarFrame(), 0, int(std::size(unlockLevels)) - 1);
  Choices *avatars = nullptr, *frames = nullptr;
  Node* preview = nullptr;
  std::vector<Tab> tabs;
};

const ListPopup<FB_Avtar> listed{screens::Avatar};

}  // namespace
