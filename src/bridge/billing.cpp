#include <iterator>
#include <utility>

#include "bridge/alerts.h"
#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/director.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

constexpr const char* Offline = "Please check your internet connection and try again..!";
constexpr int Thanks = 555;  // the action on the running scene that brings them

// By the number under which screens ask for them, from 1 on; the comments count. "": the flag is a bare "YES".
constexpr const char* products[] = {
    // 1
    "d250", "d800", "d1500", "d5000", "d15000", "d40000", "d500000",
    // 8: no product id
    "1",
    // 9
    "offer1", "offer2", "offer3", "offer4", "offer5", "offer6",
    // 15
    "boosterfortune", "gemfortune", "specialoffer1", "specialoffer2",
    // 19
    "vippass", "vippassweekly", "vippassdaily", "dishgemharvest", "dishharvestpremium", "",
    // 25
    "secondchanceoffer1", "secondchanceoffer2", "secondchanceoffer3",
    // 28
    "starterpack", "starterpack1", "heartpopup1",
    // 31
    "endlessoffer1", "endlessoffer2", "endlessoffer3", "endlessoffer4", "premiumspin", "cookpass",
    // 37
    "boostertreasure.pack1", "boostertreasure.pack2", "boostertreasure.pack3", "boostertreasure.pack4",
    // 41
    "gemtreasure.pack1", "gemtreasure.pack2", "gemtreasure.pack3", "gemtreasure.pack4",
    // 45
    "spinwheelgems", "spinwheelbooster", "premiumstarterpack", "premiumstarterpack1",
    // 49
    "exclusivestarterpack", "exclusivestarterpack1", "cookpassgems", "cookpassseason",
    // 53
    "secondchancetimer1", "secondchancetimer2", "secondchancetimer3",
    // 56 to 58
    "secondchancechustomer1", "secondchancechustomer2", "secondchancechustomer3"};

// A flag can't count: who pays again before the goods have come finds the rest noted beside it.
Setting<int> paidAgain(const std::string& product) { return {product + "_PaidAgain", {0, 100}}; }

void owe(const std::string& product) {
  if (store::getBool(product))
    paidAgain(product) += 1;
  else
    store::set(product, true);
}

// Goes with the thanks, or with the scene that would have brought them: what waits then comes without.
struct Promise : Node {
  ~Promise() override {
    if (key::isRewardPending) demoClass::endThanks();
  }
};

}  // namespace

std::string productFlag(int number) {
  const std::string product = number >= 1 && number <= int(std::size(products)) ? products[number - 1] : "";
  return product.size() < 2 ? "YES" + product : productFlag(product);
}

std::string productFlag(const std::string& product) { return "YEScom.quelbrin.marrowvale." + product; }

bool takePurchase(const std::string& flag) {
  if (!take(flag)) return false;
  if (const auto more = paidAgain(flag); more > 0) {
    more -= 1;
    store::set(flag, true);
  }
  return true;
}

bool isPaidAgain(const std::string& flag) { return paidAgain(flag) > 0; }

std::string storePrice(const std::string& product, const std::string& otherwise) {
  auto found = billing.prices.find(product.starts_with("YES") ? product.substr(3) : product);
  return found == billing.prices.end() ? otherwise : found->second;
}

namespace demoClass {

void getInApp(int product) {
  key::InAppQuantity = 1;
  key::isInAppRunning = false;
  if (!CheckInternetConnection()) return showCMNToast(Offline);
  ShowInAppLoading(1.5f);
  if (product >= 1 && product <= 100) OpenSubscription(productFlag(product));
}

void OpenSubscription(const std::string& product) {
  if (!CheckInternetConnection()) return showCMNToast(Offline);
  const int truck = Common::getReachTruck();
  const std::string name = product.substr(product.rfind('.') + 1);
  const auto clicked = key::TotalInAppClicked(truck);
  clicked = clicked.get() + format(",(Lv.%d-%s)", getReachLevel(truck), name.c_str());
  ShowInAppLoading(1.5f);
  SetAppOpenAdsNeedToDisplay(2);
  host::tell("OpenSubscriptionStore", product);
}

void PurchaseInApp(const std::string& product) { OpenSubscription(product); }
bool checkInApp(const std::string& product) { return store::getBool(product); }

void SetupInApp() {
  if (!std::exchange(billing.ISInAppSetupCall, true)) host::tell("SetupAppInAppSub");
}

void endThanks() {
  const std::string product = key::rewardString;
  key::rewardString = "NONE";
  key::isInAppRunning = false;
  if (take(key::isRewardPending) && !product.empty() && product != "NONE") owe(product);
}

// Until the player has closed the thanks, the product waits. The next start of the game would hand it out, too.
void openThanksPopup(const std::string& title, const std::string& product) {
  if (!alerts::free(Thanks) || key::isRewardPending) return owe(product);  // without thanks: another one waits for them
  key::isInAppRunning = true;
  key::isRewardPending = true;
  key::rewardString = product;
  Scene* scene = director::scene();
  Node* promise = scene->add<Promise>();
  scene->run(sequence(wait(0.2f), call([=] {
                        Node* thanks = openThankYou(scene, title, product);
                        alerts::raise(thanks, 6);
                        promise->moveUnder(thanks, 0);
                      })),
             Thanks);
}

}  // namespace demoClass
