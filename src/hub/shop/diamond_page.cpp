/*
 * Builds the shop page that scrolls sideways through a special offer, the gift of the day, the
 * bundles and the diamond packs. build() carries a running x from left to right: a part is placed
 * at it, and the part's width and a gap move it on. The methods that jump to a part or refresh the
 * clock use nodes kept by build(), so it has to run first. Buying is left to the shop, which gets
 * each card's offer through buyButton().
 */
#include "hub/shop/diamond_page.h"

#include <algorithm>
#include <span>

#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "hub/deals/special_offer.h"
#include "hub/shop/countdowns.h"
#include "hub/shop/gift_of_day.h"
#include "hub/shop/keys.h"
#include "hub/shop/products.h"
#include "hub/shop/shop.h"

namespace {

using Points = std::vector<Vec2>;

constexpr float between = 22;  // two cards
constexpr Color4B navy{5, 11, 106}, gold{255, 242, 64};

// Sparkle points for the bundle icons, one list for each bundle number. The number is taken modulo
// the size, so a sixth bundle would use the first list again.
const std::vector<Points> bundleGlitter = {
    {{55, 22}, {114, 45}, {46, 60}, {160, 48}, {88, 27}},  {{123, 29}, {47, 60}, {150, 67}, {22, 31}, {56, 32}},
    {{155, 12}, {56, 60}, {196, 41}, {31, 39}, {111, 40}}, {{105, 39}, {152, 12}, {67, 27}, {188, 33}, {29, 39}},
    {{44, 46}, {153, 28}, {128, 58}, {88, 15}, {198, 35}},
};
// The same for the diamond packs, with seven lists; the eighth pack would start over.
const std::vector<Points> packGlitter = {
    {{9, 45}, {124, 47}, {61, 19}, {47, 73}, {81, 23}, {126, 29}, {67, 59}},
    {{5, 27}, {129, 13}, {30, 73}, {120, 75}, {93, 47}, {90, 25}, {54, 70}},
    {{4, 32}, {57, 15}, {103, 20}, {137, 29}, {127, 60}, {76, 66}, {24, 68}},
    {{10, 50}, {17, 15}, {50, 16}, {126, 23}, {113, 59}, {71, 38}, {89, 70}, {46, 83}},
    {{11, 51}, {79, 11}, {141, 31}, {129, 108}, {130, 166}, {55, 102}, {26, 157}, {121, 42}},
    {{28, 33}, {2, 111}, {72, 156}, {104, 166}, {156, 145}, {158, 28}, {92, 18}, {121, 29}},
    {{102, 56}, {151, 34}, {174, 10}, {217, 26}, {185, 42}, {158, 28}, {153, 129}, {120, 94}},
};

// Two sparkles that don't keep step.
void twinkle(Node* node, const Points& points, float scale, bool coin = false) {
  addGliter(node, points, coin, scale);
  // The second set starts 0.1 to 0.2 seconds after the first. The captures are copies because some
  // callers pass a temporary list, which is gone by the time this runs.
  node->run(sequence(wait(chance::between(0.1f, 0.2f)), call([=] { addGliter(node, points, coin, scale); })));
}

std::string grouped(int number) { return convertToInrFormat(std::to_string(number)); }

// In columns from the top, with their amounts beside them.
void goodsList(Node* card, std::span<const Gift> goods, Vec2 first, Vec2 step, int rows, float fit) {
  for (int i = 0; i < int(goods.size()); ++i) {
    const auto& [code, amount] = goods[size_t(i)];
    // A column is filled before the next begins. With three rows, item 4 goes to column 1, row 1:
    // one step to the right and one down. rows is a divisor and must not be 0.
    const Vec2 at = first + Vec2{step.x * float(i / rows), -step.y * float(i % rows)};
    MSSprite* icon = picture(card, getBoosterIMGBig(code, true), at, {.fit = fit});
    if (goodOf(code) == Good::Coins) addGliter(icon, {{18, 24}, {22, 34}, {35, 31}, {28, 21}}, true, 1.5f);
    text(card, grouped(amount), at + Vec2{50, 0}, 35, {50, 35}, {.colour = CMNTextColor});
  }
}

}  // namespace

DiamondPage::DiamondPage(RZ1ShopScreen& shop) : ScrollView({IPAD_WIDTH1, 545}, false), shop(shop) {}

void DiamondPage::build() {
  ScrollView::build();
  const std::vector<Offer> offers = specialOffers();
  // A running timer isn't enough; without offers the page starts with the gift at 170.
  const bool special = getTimerStatus(slot::SpecialOffer) && !offers.empty();
  float x = special ? addSpecialOffer(offers) : 170;
  gift = inner()->add<GiftOfTheDay>(20, -1, shop);
  gift->position = {x, height() / 2};
  x += between + gift->width() - 20;

  std::vector<size_t> order(bundles().size());
  // The setting turns the order round: four bundles come as 0, 1, 2, 3 or as 3, 2, 1, 0. Only
  // their places change, since i remains the bundle's own index and still picks its icon and
  // sparkles.
  for (size_t i = 0; i < order.size(); ++i) order[i] = key::InAppOfferSequence ? i : order.size() - 1 - i;
  for (const size_t i : order) {
    const Bundle& bundle = bundles()[i];
    // The last bundle of the list gets the large card wherever it stands, so in reverse order the
    // large one comes first.
    Node* card = i + 1 < order.size() ? addBundle(bundle, i, x) : addLargeBundle(bundle, x);
    // The leftmost card, whichever bundle it holds; showBundles() scrolls by it.
    if (!firstBundle) firstBundle = card;
    x += between + card->width();
  }
  setInnerSize({addPacks(x), height()});
}

void DiamondPage::showGift() {
  // How far the gift's right edge, with the notch and a gap, lies beyond the view. It becomes a
  // percentage of the distance that can be scrolled: with 200 hidden, a view of 1000 and a content
  // of 3000, that is 100 * 200 / 2000 = 10.
  const float hidden = gift->box().right() + NotchPixel + between - width();
  jumpTo(key::ShopGiftOfTheDayAvailable ? 100 * hidden / (innerSize().width - width()) : 0);
}

void DiamondPage::showBundles() {
  const float x = firstBundle->position.x, width = firstBundle->width();
  // Without a special offer the target is a third of the way into the first bundle. For a card at
  // 600 that is 243 wide, in a content of 3000, this gives 100 * 681 / 3000, about 22.7 percent.
  jumpTo(100 * (hasSpecialOffer() ? x + WidthAdjust + NotchPixel + width : x + width / 3) / innerSize().width);
}

void DiamondPage::showTime() {
  // The clock exists only if addSpecialOffer() has made it.
  if (offerTime) showTimeLeft(offerTime, slot::SpecialOffer, specialOfferSeconds, TimeForm::Minutes);
}

// ---- the special offer

float DiamondPage::addSpecialOffer(const std::vector<Offer>& offers) {
  rememberSpecialOffer();
  const OfferLook look = specialOfferLook();
  MSSprite* ground = picture(inner(), look.ground, {-70, -30}, {.scale = 0.83f, .z = 20});
  ground->ignoreAnchor = true;
  text(ground, "Special Offer Just For You, Grab Now!", mid(0, 82), 35, {500, 40},
       {.outline = {3, 33, 65}, .width = 2});
  picture(ground, "Shop_Devider.png", {0, 278, 1, 0});
  for (size_t i = 0; i < offers.size(); ++i) addOffer(ground, look.card, offers[i], {396 + 379 * float(i), 245});
  offerTime = clockStrip(ground, bottom(0, 15));
  // Cancels the ground's scale of 0.83 for the strip, so the clock appears at its natural size.
  // The label's parent is the strip that clockStrip() made.
  offerTime->parent()->scale = 1 / ground->scale.x;
  return ground->width();
}

void DiamondPage::addOffer(Node* ground, const std::string& image, const Offer& offer, Vec2 at) {
  SC9Sprite* card = slice(ground, image, at, {358, 271});
  // Looked up before the loop, because the diamonds' place depends on it wherever they stand in
  // the list: with a lasting good they shrink to 0.7 and move up to 210 to leave room for the
  // heart below, otherwise they stay at 168 in full size.
  const bool lives = std::ranges::any_of(offer.goods, lasts, &Gift::code);
  Vec2 place{230, 222};
  for (const auto& [code, amount] : offer.goods) {
    if (goodOf(code) == Good::Diamonds) {
      MSSprite* diamonds =
          picture(card, "Shop_SPOfferDiamond.png", {90, lives ? 210 : 168}, {.scale = lives ? 0.7f : 1});
      twinkle(diamonds, {{46, 77}, {39, 83}, {34, 91}, {51, 91}, {76, 77}, {95, 87}, {83, 92}, {101, 103}}, 1);
      text(diamonds, format("%d", amount), bottom(0, lives ? -20 : -30), 43, {80, 43}, {.colour = navy});
    } else if (lasts(code)) {
      MSSprite* heart = picture(card, "RE2_AEGift_InfinityHeart.png", {90, 108}, {.scale = 0.8f});
      text(heart, amountText(code, amount), bottom(0, -2), 43, {80, 43}, {.colour = navy});
    } else {
      picture(card, getBoosterIMGBig(code, true), place, {.fit = 60});
      text(card, format("%d", amount), place + Vec2{51, 0}, 45, {83, 45},
           {.colour = navy, .anchor = {0, 0.5f}, .align = Align::Left});
      // Only goods of this right-hand column move the place down, so diamonds or a heart between
      // them leave no gap. The first stands at 222, the second at 148.5, the third at 75.
      place.y -= 73.5f;
    }
  }
  shop.buyButton(card, offer, bottom(0, 5), true, buySpecialOffer);
}

// ---- bundles

Node* DiamondPage::addBundle(const Bundle& bundle, size_t number, float x) {
  const Gifts& goods = bundle.offer.goods;
  SC9Sprite* card = slice(inner(), "ShopOfferSmallPopup.png", {x, height() / 2}, {243, 543});
  MSSprite* icon =
      picture(card, format("ShopOfferIcon%d.png", int(number) + 1), {-10, 420, 0.5f, 0}, {.anchor = {0.5f, 0}, .z = 1});
  twinkle(icon, bundleGlitter[number % bundleGlitter.size()], 1.1f);
  MSSprite* plate = picture(card, "ShopOfferName.png", {116, 371}, {.z = 1});
  text(plate, bundle.name, mid(0, 5), 40, {200, 40});

  // The first good of a bundle is drawn as diamonds whatever its code, so the diamonds must come
  // first in the list. The others follow as a plain list below.
  MSSprite* diamonds = picture(card, "ShopOfferDiamond.png", {70, 305});
  addGliter(diamonds, {{39, 22}, {14, 38}, {14, 19}, {27, 32}, {25, 5}}, false, 0.8f);
  text(diamonds, grouped(goods.front().amount), right(10, 2), 35, {75, 35},
       {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
  const std::span<const Gift> rest = std::span(goods).subspan(1);
  // Up to four goods make one column at 95. From five on there are two, so the first moves left to
  // 43 and the fifth good starts the second at 147.
  goodsList(card, rest, {rest.size() < 5 ? 95.0f : 43.0f, 260}, {104, 48}, 4, 50);
  shop.buyButton(card, bundle.offer, bottom(-3, 55));
  return card;
}

Node* DiamondPage::addLargeBundle(const Bundle& bundle, float x) {
  const Gifts& goods = bundle.offer.goods;
  MSSprite* card = picture(inner(), "ShopOfferJumboPopup.png", {x + 55, height() / 2});
  MSSprite* plate = picture(card, "ShopOfferJumoName.png", {111, 328}, {.z = 1});
  text(plate, bundle.name, mid(0, 5), 40, {200, 40}, {.colour = {114, 36, 2}});

  // Draws one of the two main goods with its sparkles, as coins or not according to its code. The
  // amount is written twice on the same spot, first with a thick outline as a rim, then in gold on
  // top.
  const auto pile = [&](const char* image, Vec2 at, const Gift& gift, const Points& points) {
    MSSprite* icon = picture(card, image, at);
    twinkle(icon, points, 1.1f, goodOf(gift.code) == Good::Coins);
    const At below = bottom(10, 12);
    text(icon, grouped(gift.amount), below, 45, {145, 50}, {.outline = {}, .width = 6, .z = 101});
    text(icon, grouped(gift.amount), below, 45, {145, 50},
         {.colour = gold, .outline = {195, 58, 5}, .width = 2, .z = 101});
  };
  // The pictures are fixed, so this card needs at least two goods, in the order that the pictures
  // show. From the third on they go to the list below, three to a column.
  pile("ShopOfferIconJumbo2.png", {247, 447}, goods[0],
       {{50, 40}, {63, 84}, {98, 60}, {112, 37}, {24, 64}, {61, 64}, {89, 16}});
  pile("ShopOfferIconJumbo1.png", {84, 442}, goods[1], {{64, 94}, {7, 52}, {105, 17}, {55, 38}, {108, 68}});
  text(card, "+", {162, 457}, 40, {75, 40}, {.colour = {77, 17, 37}});
  goodsList(card, std::span(goods).subspan(2), {35, 250}, {112.5f, 63}, 3, 55);
  shop.buyButton(card, bundle.offer, bottom(-3, 55));
  return card;
}

// ---- diamonds: small packs in twos, one above the other, then the large ones

float DiamondPage::addPacks(float x) {
  constexpr size_t small = 4;
  for (size_t i = 0; i < diamondPacks().size(); ++i) {
    // The first four stand in pairs, even numbers above at 405 and odd ones below at 135. x moves
    // on after the lower card of a pair, and after each of the large ones, which stand in the
    // middle.
    const float y = i >= small ? height() / 2 : i % 2 ? 135 : 405;
    Node* card = addPack(diamondPacks()[i], i, {x, y});
    if (i >= small || i % 2) x += between + card->width();
  }
  // x is now where the centre of another card would go. Half of a large card's 263 is taken off,
  // which leaves the last card's right edge plus one gap: for a last card at 3000, x is 3285 and
  // the result 3153.5, 22 past its edge at 3131.5.
  return x - 263 / 2.0f;
}

Node* DiamondPage::addPack(const Offer& pack, size_t number, Vec2 at) {
  constexpr size_t popular = 4;
  // The size follows the discount, while addPacks() places by number. The two must agree: the
  // first four packs without a discount, the later ones with one.
  const bool tall = pack.off > 0;
  SC9Sprite* card = slice(inner(), "ShopOfferSmallPopup.png", at, tall ? Size{263, 553} : Size{254, 274});
  slice(card, "Sc9ShopOfferRewardBox.png", top(-2, tall ? -53 : -45), {170, 42});
  MSSprite* diamond = picture(card, "ShopOfferDiamond.png", tall ? Vec2{85, 498} : Vec2{80, 227}, {.scale = 0.75f});
  addGliter(diamond, {{38, 22}, {5, 27}, {26, 2}, {20, 40}, {20, 19}}, false, 1.1f);
  text(card, grouped(pack.goods.front().amount), tall ? Vec2{115, 500} : Vec2{110, 229}, 33, {130, 33},
       {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});

  // Small cards hold the gems at a fixed height above the bottom edge; tall ones hold them near
  // the middle, a little lower on the popular pack, which also carries a plate.
  const At middle = !tall ? bottom(0, 155) : number == popular ? mid(-5, -5) : mid(-7, 10);
  MSSprite* gems = picture(card, format("Shop_Diamond_Icon%d.png", int(number) + 1), middle);
  twinkle(gems, packGlitter[number % packGlitter.size()], 2);
  if (tall) {
    MSSprite* ribbon = picture(card, "ShopN2_Label1.png", {81, -132, 0, 0.5f});
    // The doubled percent sign prints one: an off of 20 gives 20% and then the translated word.
    text(ribbon, format("%d%% %s", pack.off, MultiLanguage("Off").c_str()), mid(22, 3), 44, {112, 80},
         {.colour = {255, 255, 53}, .outline = {157, 0, 0}, .width = 2, .spacing = -8})
        ->rotation = 7;
  }
  shop.buyButton(card, pack, bottom(-3, 52), false);
  if (number == popular) {
    MSSprite* plate = picture(card, "ShopOfferName.png", {111, 419});
    // The box is a little smaller than the plate, so the words keep clear of its border.
    text(plate, "Most Popular", mid(0, 7), 33, {plate->width() - 22, plate->height() - 10});
  }
  return card;
}
