#include "core/goods/economy.h"

#include <algorithm>
#include <cctype>

#include "core/app_keys.h"
#include "core/keys.h"
#include "core/sound.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/log.h"
#include "engine/particles.h"

int getInAppQuantity() { return key::InAppQuantity; }

bool isInAppRunning() { return key::isInAppRunning || key::IsCMNGiftOpen; }

bool isSettingHintEnable() { return key::Setting_HintEnable && !key::IsAllHintSkipped; }
bool isSettingNotificationEnable() { return key::Setting_NotificationEnable; }

std::string getInAppIDStr(const std::string& flag) { return flag.substr(std::min<size_t>(flag.size(), 3)); }

// The game's registration with the platform's achievements service.
std::string getAchievementId(int which) {
  constexpr const char* ids[] = {"marrowvale_achv_01", "marrowvale_achv_02"};
  return which == 0 || which == 1 ? ids[which] : "";
}

// ---- offers

namespace {

struct Price {
  std::string currency;  // what stands before the number
  double amount = 0;
};

// Stores write "$ 4.99", "4,99 €" and "Rs. 1,299.00": only a last part of one or two digits is a fraction.
Price readPrice(const std::string& text) {
  const size_t first = std::min(text.find_first_of("0123456789"), text.size());
  const size_t end = text.find_last_of("0123456789") + 1;
  const size_t point = text.substr(0, end).find_last_of(".,");
  const bool fraction = point != std::string::npos && point > first && end - point <= 3;
  Price price{text.substr(0, first)};
  double digit = 1;
  for (size_t i = end; i-- > first;) {
    if (!std::isdigit(static_cast<unsigned char>(text[i]))) continue;
    price.amount += (text[i] - '0') * digit;
    digit *= 10;
  }
  if (fraction) price.amount /= end - point == 3 ? 100 : 10;
  if (first == text.size()) price = {};
  return price;
}

}  // namespace

void CreateLabelWithOffPrice(Label* price, Node* button, int percent, bool showTag) {
  button->removeChild("OrgPrize");
  button->removeChild("PrizeLabel");
  const auto [currency, amount] = readPrice(price->text());
  if (amount <= 0 || percent < 1 || percent > 99) return;  // the old price would not be above the new one

  price->position = mid(0, 12).on(*button);
  price->setBox({button->width() - 40, button->height() - 40});
  auto full = createLabelSystemFONT(button, currency + format("%.2f", amount * 100 / percent), 25, {105, 25},
                                    mid(0, -15).on(*button), {9, 54, 4});
  full->setFont("POETSENONE-REGULAR.ttf", 25);
  full->name = "OrgPrize";
  picture(full, "RE2_Shop_CrossSign.png", mid());

  auto tag = picture(button, "ShopN2_Label2.png", left(20),
                     {.anchor = {0.9f, 0.1f}, .scale = 0.7f, .z = 2, .name = "PrizeLabel", .hidden = !showTag});
  tag->run(forever(sequence(rotateTo(0.1f, -5), rotateTo(0.2f, 5), rotateTo(0.1f, 0), wait(1.5f))));
  auto words = text(tag, format("%d%%\n", percent) + MultiLanguage("Off"), mid(0, 3), 58, {58, 58},
                    {.colour = {255, 255, 53}, .outline = {157, 0, 0}, .width = 2, .spacing = -4});
  words->rotation = -15;
}

// ---- the achievement banner

namespace {

void showStars(Node* box) {
  for (const float x : {38.0f, 447.0f}) {
    auto star = picture(box, "New_ACU_Star.png", {x, 101}, {.scale = 1.5f, .opacity = 0});
    star->run(sequence(wait(0.4f), together(fadeIn(0.1f), sequence(scaleTo(0.15f, 0.8f), scaleTo(0.15f, 1)))));
  }
}

void throwConfetti(Node* layer) {
  for (int file = 1; file <= 6; ++file) {
    for (const bool right : {true, false}) {
      auto confetti = layer->add<ParticleSystem>(0, -1, format("ComParticleLeft%d.plist", file));
      confetti->position = {right ? 797.0f : 344.0f, -HeightAdjust};
      if (!right) {
        confetti->angle = 180 - confetti->angle;
        confetti->gravity.x = -confetti->gravity.x;
      }
      confetti->total = 350;
      confetti->stopEmission();
      confetti->run(sequence(wait(0.3f), call([=] { confetti->restart(); })));
    }
  }
}

void showBanner(Node* node, const std::string& title) {
  auto layer = node->add<Layer>(1000000, 1342);
  layer->name = "UnlockLayer";
  const Size whole = Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f;
  auto dimmer = slice(layer, "Sc9_Complete_PopupBg.png", {568, 320}, whole, {.opacity = 200});
  dimmer->run(sequence(wait(4), hide()));
  throwConfetti(layer);

  auto box = slice(layer, "JQ1_RE_CMNSC9Box1.png", {568, -180}, {486, 136}, {.scale = 0.8f, .name = "AchPopup"});
  figure(box, "Achivement_Horn", mid(14, -110), {.z = -1})->setAnimation(0, "animation", false);
  slice(box, "JQ1_RE_CMNSC9Box4.png", mid(), box->size());
  auto head = text(box, "Achievement Unlocked!", top(0, -35), 60, {270, 55}, {.colour = CMNTextColor});
  head->scale = 0;
  head->run(sequence(wait(0.5f), scaleTo(0.1f, 1.3f), backOut(scaleTo(0.15f, 0.9f)), backOut(scaleTo(0.15f, 1))));
  text(box, title, mid(0, -20), 60, {270, 55}, {.colour = CMNTextColor});
  showStars(box);

  box->run(sequence(together(backOut(moveTo(0.3f, {568, 320})), scaleTo(0.3f, 1)), wait(3),
                    backIn(moveTo(0.5f, {568, -380}))));
  layer->run(sequence(wait(0.3f), call([] { playSound("achievement sparkle.mp3"); }), wait(4.2f), removeSelf()));
}

}  // namespace

void AchievementUnlocked(Node* node, const std::string& title) {
  node->run(sequence(wait(0.5f), call([=] {
                       if (!hints.isHintAvailable) showBanner(node, title);
                     })));
}
