/*
 * Offers lives for a video, for 100 diamonds, from team mates or in a paid pack. The video and
 * pack buttons only start something; update() picks up the result, four times a second, and then
 * redraws the gauge and the buttons. Lives from a video or for diamonds go through addLives(),
 * which credits first and animates after. When the lives are full, the three ways beside the pack
 * are dimmed and their taps do nothing.
 */
#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/offers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/popup.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "hub/services.h"
#include "hub/shop/products.h"
#include "save/records.h"
#include "social/services.h"

namespace {

constexpr int refillPrice = 100;
constexpr const char* lifeVideo = "VideoForHeart";

// A count above the limit is full as well, hence no test for equality.
bool isFull() { return getHearts() >= TOTALMAXHEART; }

class RZHeartShop : public Popup {
 public:
  RZHeartShop() : Popup({.name = "RZHeartShop", .onBegan = true, .tick = 0.25f, .tapSound = ButtonSoundNew}) {}

  void received() override {
    // Closes 0.1 seconds later, as an action of the layer, and not inside this call.
    mainLayer->run(sequence(wait(0.1f), call([this] { close(); })));
  }

 private:
  void build() override {
    counters = add<CommonCDPanel>(50);
    counters->createHeartPanel();
    const Panel frame = panel(mainLayer, {568, 320}, {830, 564}, "Get More Energy");
    button(frame.cross, [this] { close(); });
    addGauge();
    addWays();
    addPack();
    fetchLives();
    update(0);
  }

  // How full the next life is, and when it comes.
  void addGauge() {
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMN_FB_Panel.png", {366, 397}, {370, 246});
    MSSprite* heart = picture(box, "HPHeartBack.png", {100, 142});
    auto* clip = heart->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("HPHeartClip.png"));
    clip->position = heart->size().centre();
    // Only where the stencil picture is almost opaque does the wave show; its softer rim is cut
    // away.
    clip->alphaThreshold = 0.95f;
    wave = picture(clip, "HeartWave1.png", {0, emptyWave});
    wave->run(forever(animate(makeAnimation("HeartWave%d.png", 1, 23, 0.05f))));
    sparks(clip, "RZ1_HeartFillParti.plist", {0, -60})->restart();
    picture(heart, "HPHeartTop.png", mid());

    caption = text(box, "", {265, 190}, 32, {180, 64}, {.colour = CMNTextColor});
    time = timerBox(box, {265, 125}, {170, 50});
    text(box, filledIn("Energy Will Be Restored Every %d Minutes.", secondsPerLife / 60), {185, 34}, 27, {340, 30},
         {.colour = CMNTextColor});
  }

  void addWays() {
    const std::string life = "+1 " + MultiLanguage("Energy");
    video = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {366, 218}, {180, 78}, life, 40, 2);
    Common::addVideoButtonEffect(picture(video, "JQ1_RE_WatchAdIcon.png", top(0, -2), {.fit = 50}));
    free = textButton(mainLayer, "JQ1_RE_CMNBtn7.png", {460, 218}, {180, 78}, "Free", 40, 2);
    freeCount =
        text(picture(free, "HPHeartFreeIcon.png", top(0, -2)), "1", mid(0, 3), 32, {40, 32}, {.buttonStyle = 5});
    refill = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {366, 118}, {340, 84}, "Full Energy", 40);
    moveWords(refill, -61, {190, 44});
    picture(refill, getBoosterIMGBig(goods::Diamonds, true), right(-108, 3), {.fit = 52});
    text(refill, format("%d", refillPrice), right(-48, 7), 40, {70, 40}, {.buttonStyle = 0});

    button(video,
           [] {
             if (!isFull()) demoClass::showVideoAd(lifeVideo);
           },
           {0, 0.5f});
    button(refill, [this] { fillUp(); }, {0, 0});
    button(free,
           [this] {
             if (!isFull()) screens::open(screens::NewsFeed, {.parent = this});
           },
           {0.5f, 0});
  }

  void addPack() {
    const Offer& pack = livesPack();
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMN_FB_Panel.png", {770, 308}, {370, 424});
    // Goods that last for a time get the large heart and don't move this point; the others stand
    // in a row at x = 49, 117, 185 and so on.
    Vec2 at{49, 200};
    for (const auto& [code, amount] : pack.goods) {
      if (lasts(code)) {
        MSSprite* heart = picture(box, "HPInfinityHeart.png", top(0, -95));
        text(heart, filledIn("%d Min", amount), bottom(0, 6), 45, {150, 45}, {.buttonStyle = 5});
        continue;
      }
      picture(box, getBoosterIMGBig(code, true), at, {.fit = 60});
      text(box, format("%d", amount), at - Vec2{0, 48}, 34, {66, 34}, {.colour = CMNTextColor});
      at.x += 68;
    }
    SC9Sprite* buy = buyButton(box, pack, bottom(0, 62), {230, 84});
    MSSprite* tag = picture(buy, "FCP_ShopExtraTag2.png", {8, -6, 0, 1});
    text(tag, "50% OFF", mid(0, 2), 30, {72, 64},
         {.colour = {255, 248, 51}, .outline = {157, 0, 0}, .width = 2, .spacing = -10})
        ->rotation = -20;
    button(buy,
           [] {
             // The pack is looked up anew at the tap; the reference from addPack() isn't kept.
             demoClass::getInApp(livesPack().product);
             demoClass::sendTruckDataStar("RZ_ShopHeartInApp_Clicked", 0);
           },
           {0, 1});
  }

  // The price is the same whether one life is missing or all of them. Fullness is checked first,
  // so a player with full lives neither pays nor sees the message about diamonds.
  void fillUp() {
    const int missing = TOTALMAXHEART - getHearts();
    if (missing < 1) return;
    if (getDiamond() < refillPrice)
      return void(openMessage(this, "You do not have enough diamond", 100, {.shopTab = 0}));
    demoClass::sendTruckDataStar("RZ_HeartShopDiamond_Clicked", 0);
    DiamondDeductEffect(refill, this, refillPrice);
    addLives(missing, refill, 0.9f);
  }

  void addLives(int count, Node* source, float after) {
    // The lives are credited before the animation, so closing the popup midway doesn't lose them.
    INCHearts(count);
    counters->HeartPanelEntry();
    // With 0.9 for after, the lives fly after 0.9 seconds and the heart panel leaves a second
    // later.
    mainLayer->run(sequence(wait(after), call([=, this] { showLivesAdded(source, this, count); }), wait(1),
                            call([this] { counters->HeartPanelExit(); })));
  }

  // Results are handled before the drawing, so a life just gained shows in the same tick.
  void update(float) override {
    if (take(lifeVideo) && !isFull()) addLives(1, video, 0.4f);
    if (const auto goods = bought(livesPack())) openCart(this, *goods);
    showLife();
    showFriends();
  }

  void showLife() {
    const int left = int(InitEnergyTimer());
    const bool full = isFull();
    // The wave rises by 0.09 for each second waited: after 600 seconds it stands at -154 + 54 =
    // -100.
    wave->position.y = emptyWave + 0.09f * float(secondsPerLife - left);
    time->setText(full ? MultiLanguage("Finished") : timeText(left, TimeForm::Minutes));
    caption->setText(MultiLanguage(full ? "Your Energy Is Full:" : "Time To Next Energy:"));
    // Only the look changes here; the tap handlers check for full lives themselves.
    for (SC9Sprite* way : {video, refill, free}) way->opacity = full ? 150 : 255;
  }

  // Lives that team mates sent.
  void showFriends() {
    // The mailbox isn't checked while the news feed is open on this popup.
    if (!child(screens::NewsFeed)) CheckMailBox();
    free->visible = account.isSignIn && online.me() && !MailData.empty();
    // Both buttons are 180 wide: at 272 and 460 they stand evenly around 366 with a gap of 8.
    // Alone, the video button takes the middle.
    video->position.x = free->visible ? 272 : 366;
    freeCount->setText(format("%d", int(MailData.size())));
  }

  static constexpr float emptyWave = -154;
  CommonCDPanel* counters = nullptr;
  MSSprite* wave = nullptr;
  Label *caption = nullptr, *time = nullptr, *freeCount = nullptr;
  SC9Sprite *video = nullptr, *refill = nullptr, *free = nullptr;
};

const ListPopup<RZHeartShop> listed{screens::LivesShop};

}  // namespace
