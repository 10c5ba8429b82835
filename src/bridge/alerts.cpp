/*
 * Puts alerts, toasts, a purchase loading screen and a dark cover on the running scene. Alerts and
 * toasts come through a delayed action, whose tag marks them as pending, so that a repeated
 * request in the gap is dropped. Once the node stands, its child tag takes over as the mark. No
 * variables are kept here: the scene and its tags are the only state.
 */
#include "bridge/alerts.h"

#include "bridge/host.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "engine/director.h"

namespace {

// Tags on the running scene: its actions, which bring something shortly, and its children.
enum Pending { Internet = 888, Time = 889, LoadingTimer = 889, DiskFull = 899, PurchaseFailed = 590, Toast = 1620 };
enum Child { ToastBox = 9563, Darkness = 7563 };
constexpr float AboveScreens = 6, Topmost = 10;

// Callers make sure that a scene runs, since it is used unchecked here. For 0.2 s only the
// action's tag tells that the alert is coming, so it must be the one the caller tested.
void bringAlert(Pending action, Alert kind, float globalZ) {
  Scene* scene = director::scene();
  scene->run(sequence(wait(0.2f), call([=] { alerts::raise(openAlert(scene, kind), globalZ); })), action);
}

void toast(Scene* scene, const std::string& words) {
  const auto fades = sequence(fadeTo(0.4f, 255), wait(1.2f), fadeTo(0.4f, 0));
  // Counts bytes, not letters: 54 bytes give a label of 540 in a box of 580. Box and label then
  // run the same 2 s of fades.
  const float width = 10 * float(words.size());
  auto* box =
      slice(scene, "Sc9CMNToastBG.png", {568 + WidthAdjust, 200}, {width + 40, 60}, {.tag = ToastBox, .opacity = 100});
  Label* label = text(box, words, mid(0, 2), 50, {width, 45}, {.colour = {154, 53, 75}});
  label->opacity = 100;
  alerts::raise(box, Topmost);
  label->run(fades);
  box->run(sequence(fades, call([box] { box->remove(); })));
}

}  // namespace

bool alerts::free(int pending) {
  Scene* scene = director::scene();
  return scene && !scene->hasAction(pending) && !scene->child(Popup);
}

void alerts::raise(Node* node, float globalZ) {
  if (!node) return;
  node->globalZ = globalZ;
  applyGlobalZOrderToChildren(node);
}

namespace demoClass {

void showAlertDialog(const std::string& text) {
  Scene* scene = director::scene();
  if (scene && !scene->child(alerts::Popup)) openMessage(scene, text);
}

void ShowInternetMsg() { showAlertDialog("Please check your internet connection"); }

void ShowInternetMsg(Node*) {
  if (alerts::free(Internet)) bringAlert(Internet, Alert::Internet, 0);
}

void ShowMemoryPopup() {
  if (alerts::free(DiskFull)) bringAlert(DiskFull, Alert::DiskFull, AboveScreens);
}

void ShowPurchaseFail() {
  if (alerts::free(PurchaseFailed)) bringAlert(PurchaseFailed, Alert::PurchaseFailed, AboveScreens);
}

// Nothing goes on without a trusted clock: this one takes the place of any other.
void ShowTimePopup() {
  Scene* scene = director::scene();
  if (!scene || scene->hasAction(Time)) return;
  scene->removeChild(alerts::Popup);
  bringAlert(Time, Alert::Time, AboveScreens);
}

void showCMNToast(const std::string& words) {
  Scene* scene = director::scene();
  if (!scene || scene->hasAction(Toast)) return;
  // The action ends as soon as the box is up; from then on a box that isn't idle means its fades
  // still run.
  if (Node* shown = scene->child(ToastBox); shown && !shown->idle()) return;
  scene->run(sequence(wait(0.05f), call([=] { toast(scene, words); })), Toast);
}

void ShowInAppLoading(float seconds) {
  Scene* scene = director::scene();
  // A second call doesn't prolong the first: getInApp and OpenSubscription both ask for 1.5 s in a
  // row, and the first timer counts.
  if (!scene || scene->hasAction(LoadingTimer)) return;
  scene->removeChild(FB_Loading::Purchase);
  alerts::raise(scene->add<FB_Loading>(1000, FB_Loading::Purchase, FB_Loading::Kind::Shop), AboveScreens);
  scene->run(sequence(wait(seconds), call(RemoveInAppLoading)), LoadingTimer);
}

void RemoveInAppLoading() {
  Scene* scene = director::scene();
  if (!scene) return;
  // When called before the time is up, a timer left running could take down a loading screen shown
  // later.
  scene->stopAction(LoadingTimer);
  scene->removeChild(FB_Loading::Purchase);
}

void ShowBlackScreen(bool show) {
  Scene* scene = director::scene();
  if (!scene) return;
  if (!show) return scene->removeChild(Darkness);
  if (!scene->child(Darkness))
    alerts::raise(slice(scene, "Sc9_Common_DarkTransparent.png", director::canvas().centre(),
                        Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f, {.tag = Darkness}),
                  Topmost);
}

}  // namespace demoClass
