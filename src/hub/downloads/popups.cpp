/*
 * Leads the player from the choice between one pack and all packs to the download itself. The
 * single pack goes through a confirmation to a progress popup, while the choice of all hands over
 * to downloadAllTrucks() and opens no progress popup here. The progress popup talks to the
 * downloader through the shared download state: it reads the percentage and the cancel flag, and
 * clears the flag when it ends. A short notice that a download is running is registered
 * separately.
 */
#include "bridge/host.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/downloads/progress.h"
#include "hub/panel/panel.h"
#include "hub/world/world.h"

// From the question to the progress: packs of pictures that trucks need.
namespace {

constexpr int onTop = 1000100;

std::string sizeText(const char* words, int truck, bool all) {
  return format("%s : %.1f MB", MultiLanguage(words).c_str(), getTruckDownloadSize(truck, all));
}

// One truck's pack is on its way. Nothing else can be done until it is here or has failed.
class DownloadPopup : public Popup {
 public:
  // Clears what an earlier download left behind. An old percentage of 100 or a set cancel flag
  // would end this popup at its first update.
  DownloadPopup() : Popup({.name = "", .banner = true, .tick = 0.1f}) {
    download.isDownloadCancel = false;
    download.DW_Percentage = 0;
  }
  bool takesBackKey() override { return true; }

 private:
  void build() override {
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 320}, {450, 232});
    slice(box, "JQ1_RE_CMNSC9Box4.png", mid(), box->size());
    text(box, "Downloading", top(0, -45), 55, {400, 55}, {.colour = CMNTextColor});
    MSSprite* back = picture(mainLayer, "DW_ProgressBack.png", {568, 313});
    bar = fillBar(back, "DW_ProgressFill.png");
    percent = text(mainLayer, "0%", {568, 315}, 40, {300, 45});
    Label* words = text(mainLayer, "Please Wait", {465, 245}, 30, {170, 40},
                        {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Right});
    for (int i = 1; i <= 3; ++i) {
      Label* dot = text(mainLayer, ".", words->position + Vec2{words->width() + 10 * float(i), 2}, 40, {40, 40},
                        {.colour = CMNTextColor, .align = Align::Left, .hidden = true});
      // The two waits add up to 2 seconds for each dot: 0.5 + 1.5, 0.9 + 1.1 and 1.3 + 0.7. So the
      // dots appear one after the other, vanish together and stay in step.
      words->run(forever(sequence(wait(0.1f + 0.4f * float(i)), call([dot] { dot->visible = true; }),
                                  wait(1.9f - 0.4f * float(i)), call([dot] { dot->visible = false; }))));
    }
  }

  void update(float elapsed) override {
    constexpr float patience = 30;
    const int now = download.DW_Percentage;
    // The bar holds the last percentage shown, so a higher one counts as progress. Going from 41
    // to 42 sets the silence to 0; another look at 42 adds the elapsed time, until 30 seconds
    // without growth count as a failure.
    silence = float(now) > bar->percent() ? 0 : silence + elapsed;
    const bool failed = silence >= patience || download.isDownloadCancel;
    if (now <= 99 && !failed) {
      bar->setPercent(float(now));
      return percent->setText(format("%d %%", now));
    }
    // Reached at 100 percent as well as on failure, but the message appears just for the latter.
    // It goes to the parent, since this popup removes itself right after.
    download.isDownloadCancel = false;
    if (failed) demoClass::ShowInternetMsg(parent());
    remove();
  }

  ProgressTimer* bar = nullptr;
  Label* percent = nullptr;
  float silence = 0;  // seconds without progress
};

class DownloadConfirmation_Popup : public Popup {
 public:
  explicit DownloadConfirmation_Popup(int truck) : Popup({.name = "", .onBegan = true, .banner = true}), truck(truck) {}
  bool takesBackKey() override { return true; }

 private:
  void build() override {
    panelWithoutCross(mainLayer, {568, 310}, {580, 389}, "Download", 50);
    text(mainLayer, sizeText("Download Size", truck, false), {568, 400}, 30, {356, 46}, {.colour = CMNTextColor});
    text(mainLayer, "Are You Sure\nYou Want To Download?", {568, 319}, 40, {440, 100},
         {.colour = CMNTextColor, .spacing = -10});
    SC9Sprite* yes = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {707, 193}, {223, 84}, "Yes", 60);
    SC9Sprite* no = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {437, 193}, {240, 84}, "No", 60, 2);
    button(yes, [this] { start(); }, {0.3f, 0.2f});
    button(no, [this] { close(); }, {0.4f, 0.1f});
  }

  void start() {
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg(this);
    // The popup must come before the request, because its constructor sets the percentage and the
    // cancel flag back. It hangs on the parent so that it outlives this question.
    openPopup<DownloadPopup>(parent(), onTop, screens::DownloadRunning);
    // The downloader is given a number one higher than the truck's: truck 0 asks with 1.
    demoClass::DownloadFileFromURL(Common::getDownloadFileName(truck), truck + 1);
    close();
  }

  const int truck;
};

class DownloadAsk : public Popup {
 public:
  explicit DownloadAsk(const ScreenCall& call)
      : Popup({.name = "DownloadAsk", .onBegan = true, .banner = true}), truck(call.argument) {}

  // Who can't enter a truck from its map chooses another one.
  void close() override {
    // Stays null when the popup hangs elsewhere than on the hub; then it simply closes. The same
    // holds if the hub has no world, or if the world screen is already open.
    auto* hub = dynamic_cast<RZUI_TopPanel*>(parent());
    const Node* world = hub ? hub->child(screens::World) : nullptr;
    if (world && !isWorldScreenOpen(world))
      hub->OpenPopup(screens::World);
    else
      Popup::close();
  }

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 310}, {580, 389}, "Download", 50);
    text(mainLayer, "To enjoy new restaurant please select any one option below.", {570, 358}, 60, {500, 135},
         {.colour = CMNTextColor, .spacing = -10});
    SC9Sprite* one = slice(mainLayer, "JQ1_RE_CMNBtn7.png", {437, 215}, {259, 84}, {.z = 10});
    SC9Sprite* all = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {707, 215}, {243, 84}, {.z = 10});
    label(one, "RE2_STP_DowndIcon.png", "This Truck", 2, false);
    label(all, "RE2_STP_DowndIConGreen.png", "All Trucks", 0, true);
    button(frame.cross, [this] { close(); });
    button(one, [this] { choose(false); }, {0.2f, 0.2f});
    button(all, [this] { choose(true); }, {0.2f, 0.2f});
  }

  void label(SC9Sprite* choice, const char* icon, const char* words, int style, bool all) {
    picture(choice, icon, {34, 45});
    text(choice, words, {150, 47}, 40, {170, 40}, {.buttonStyle = style});
    // The size stands 60 below the middle of its button, and on the layer instead of the button,
    // so it is not part of what is pressed.
    text(mainLayer, sizeText("Size", truck, all), choice->position + Vec2{0, -60}, 30, {150, 33},
         {.colour = CMNTextColor});
  }

  // Without a connection the question stays open for another try. With too little memory it is
  // already gone when the message comes.
  void choose(bool all) {
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg(this);
    Node* below = parent();
    // Not close(), which may open the world map instead of just taking this popup away. The parent
    // is fetched beforehand, as the confirmation needs it.
    remove();
    if (!demoClass::isMemoryAvailable(getTruckDownloadSize(truck, all))) return demoClass::ShowMemoryPopup();
    if (all) return downloadAllTrucks();
    openPopup<DownloadConfirmation_Popup>(below, onTop, screens::DownloadAsk, truck);
  }

  const int truck;
};

class DownloadRunning : public Popup {
 public:
  DownloadRunning() : Popup({.name = "", .onBegan = true, .banner = true}) {}

 private:
  void build() override {
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 320}, {371, 212});
    slice(box, "JQ1_RE_CMNSC9BoxInner1.png", mid(), box->size());
    text(mainLayer, "Download Running...", {568, 370}, 42, {310, 42}, {.colour = CMNTextColor});
    SC9Sprite* ok = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {571, 281}, {223, 84}, "Ok", 42);
    button(ok, [this] { close(); });
    // Goes away by itself after three seconds if nobody taps Ok.
    once(3, "read", [this] { close(); });
  }
};

const ListPopup<DownloadAsk> ask{screens::DownloadAsk};
const ListPopup<DownloadRunning> running{screens::DownloadRunning};

}  // namespace
