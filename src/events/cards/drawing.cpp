/*
 * Holds the drawing that several album screens share: card faces, rewards, the token bar and short
 * messages. A card face is a background picture with a name and a food on it, and drawCard can put
 * these two on a node that exists already. Messages remove themselves when their time is over.
 */
#include "events/cards/drawing.h"

#include "core/goods/boosters.h"
#include "core/ui/screen.h"
#include "engine/format.h"

// ---- cards

MSSprite* addCard(Node* parent, const Card& card, At at, const Look& look) {
  // Faces are numbered from 1, the cards and their foods from 0: card 0 has face 1 and food 0.
  MSSprite* face = picture(parent, format("CCE_PA_Card_%d.png", card.number + 1), at, look);
  drawCard(face, card);
  return face;
}

void drawCard(Node* face, const Card& card) {
  nameCard(face, card);
  addFood(face, card, mid(0, -20));
}

// A truck without pictures of its own has those of the first one.
MSSprite* addFood(Node* parent, const Card& card, At at, float side) {
  const std::string own = format("CCE_PA_FoodT%d_%d.png", card.truck, card.number);
  // Asks for each picture by itself, so a truck may have some of its own and borrow the others.
  return picture(parent, pictures::exists(own) ? own : format("CCE_PA_FoodT1_%d.png", card.number), at, {.fit = side});
}

void nameCard(Node* face, const Card& card) {
  text(face, CCE_GetTruckFoodName(card), top(0, -52), 50, {220, 50}, {.buttonStyle = -1});
}

void addNewTag(Node* face) {
  MSSprite* tag = picture(face, "CCE_PA_NewTagBig.png", {48, 48}, {.z = 1});
  text(tag, "New", mid(), 45, {96, 45}, {.outline = {157, 0, 0}, .width = 3});
}

// ---- around them

MSSprite* addSetReward(Node* parent, int truck, At at, float side) {
  const auto [code, amount] = CCEvent_getReward(truck);
  MSSprite* reward = picture(parent, getBoosterIMGBig(code, false), at, {.fit = side});
  MSSprite* ribbon = picture(parent, "CCE_PA_RewardRibbon.png", at.on(*parent) - Vec2{0, 13}, {.fit = side * 1.58f});
  // The ribbon was scaled to fit, and its children with it; the inverse scale brings the number
  // back to its own size.
  text(ribbon, format("%d", amount), mid(0, -2), 20, {43, 20}, {.buttonStyle = -1})->scale = 1 / ribbon->scale.x;
  return reward;
}

ProgressTimer* addTokenBar(Node* parent, At at, int filled, int whole) {
  MSSprite* back = picture(parent, "CCE_PA_TockenProgressBack.png", at);
  ProgressTimer* bar = fillBar(back, "CCE_PA_TockenProgress.png");
  // Whole per cent. The caller has to give a whole above 0.
  bar->setPercent(float(100 * filled / whole));
  text(bar, format("%d/%d", filled, whole), mid(0, 2), 27, {150, 27}, {.buttonStyle = -1, .name = "Label"});
  return bar;
}

void explain(Node* layer, const Node* thing, const std::vector<std::string>& words) {
  constexpr int tag = 9898;  // one at a time
  layer->removeChild(tag);
  // The thing may hang under another node, so its place is carried over into the layer's own
  // coordinates. The bubble is anchored at its top and grows downwards from there.
  const Vec2 at = layer->toLocal(thing->worldPosition()) - Vec2{0, 15};
  SC9Sprite* bubble =
      slice(layer, "CMNEvent_RewardBox1.png", at, {400, 79}, {.anchor = {0.5f, 1}, .scale = 0, .z = 80, .tag = tag});
  slice(bubble, "CMNEvent_RewardBoxArrow1.png", top(0, -8.5f));
  auto* line = bubble->add<RichText>(0, -1, Size{370, 40});
  line->position = mid(0, 3).on(*bubble);
  line->align = Align::Centre;
  line->valign = VAlign::Centre;
  for (size_t i = 0; i < words.size(); ++i)
    line->push({MultiLanguage(words[i]), HouseFont, 20, i % 2 ? Color4B{216, 0, 0} : CMNTextColor});
  bubble->run(sequence(scaleTo(0.1f, 1), wait(1.5f), scaleTo(0.1f, 0), removeSelf()));
}

void floatUp(Node* parent, Vec2 from, const std::string& words) {
  constexpr int tag = 101;  // one at a time
  parent->removeChild(tag);
  Label* label = text(parent, words, from, 25, {270, 100}, {.outline = {0, 0, 0}, .width = 2, .z = 3, .tag = tag});
  label->scale = 0;
  // Rises for a full second while the growing ends after half of it; with both ends it lasts 1.2
  // seconds.
  label->run(sequence(scaleTo(0.1f, 1), together(scaleTo(0.5f, 1.2f), moveTo(1, from + Vec2{0, 80})), scaleTo(0.1f, 0),
                      removeSelf()));
}

Node* promptForTap(Node* parent) {
  SC9Sprite* glow = slice(parent, "RD_CMNRewardTapGlow.png", {568, 40 - HeightAdjust});
  text(glow, "Tap To Continue!", mid(), 45, {310, 45}, {.colour = {211, 196, 150}, .outline = {40, 24, 1}, .width = 1});
  return glow;
}
