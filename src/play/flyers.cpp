/*
 * Plays the short flights and words that go over the play area, apart from the heart of a like
 * with nodes that build makes once and parks. Coins, dishes, candies and combo words take the
 * first idle node of their pool, reset it with fling and run a sequence that ends with the node
 * parked again. When none is idle, the effect is left out. A streak is a node of its own and has
 * to be sent along the same path as its sprite.
 */
#include "play/flyers.h"

#include <algorithm>

#include "core/progress/level_table.h"
#include "core/progress/truck.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/label.h"
#include "play/items.h"

namespace {

constexpr Color3B Gold{255, 240, 0};

Action away() { return sequence(place(parked), hide()); }

template <class Pool>
auto firstIdle(Pool& pool) {
  return std::ranges::find_if(pool, [](const auto& one) {
    if constexpr (requires { one.sprite; })
      return one.sprite->idle();
    else
      return one->idle();
  });
}

// Undoes what the last flight left behind, such as opacity 0 after a fade. It doesn't make the
// node visible; that is up to the caller.
void fling(Node* node, Vec2 from, float globalZ) {
  node->stopActions();
  for (Node* child : node->children()) child->globalZ = globalZ;
  node->position = from;
  node->opacity = 255;
  node->globalZ = globalZ;
}

}  // namespace

Action swing(float seconds, Vec2 from, Vec2 to) {
  // The path bends to the left: its control point lies 100 or a little more left of the target, at
  // mid height give or take 50. From (0, 0) to (60, 0) it is at x -40.
  const float aside = from.distance(to) < 100 ? 100 : 100 + 20 * chance::share();
  return sineOut(bezierTo(seconds, from, {to.x - aside, (from.y + to.y) / 2 + chance::between(-50.f, 50.f)}, to));
}

Flyers::Tailed Flyers::tailed(const std::string& image, float streakSeconds, float streakWidth) {
  Tailed one;
  one.sprite = picture(this, image, parked, {.z = 2, .hidden = true});
  one.tail = sparks(one.sprite, "CoinTail.plist", mid(), -1);
  one.tail->grouped = false;
  one.streak = add<MotionStreak>(1, -1, streakSeconds, streakWidth, Gold);
  one.streak->position = parked;
  one.streak->visible = false;
  return one;
}

void Flyers::build() {
  for (Tailed& coin : coinFlyers) coin = tailed(getGoalImageName(GoalCoins, false), 0.3f, 40);
  for (Tailed& dish : servedDishes) {
    dish = tailed(Common::getItemImageName(plan.RecipeStart, 1), 0.5f, 60);
    dish.sprite->anchor = {0.5f, 0};
  }
  for (MSSprite*& dish : dishFlyers)
    dish = picture(this, getGoalImageName(GoalDishes, false), parked, {.z = 2, .hidden = true});
  for (Tailed& candy : candies) {
    candy.sprite = picture(this, "RZ1_CandyUse.png", parked, {.scale = 0.6f, .z = 2, .hidden = true});
    candy.tail = sparks(candy.sprite, "CMN_CandyParticle1.plist", mid(), -1);
  }
  for (size_t slot = 0; slot < serveParticles.size(); ++slot)
    serveParticles[slot] = {sparks(this, "CMN_BoosterParticle1.plist", parked),
                            sparks(this, "CMN_BoosterParticle2.plist", parked)};
  for (size_t i = 0; i < bursts.size(); ++i)
    bursts[i] = sparks(this, format("ComParticle%d.plist", int(i) + 1), {568, 640});
  buildPraises();
  buildComboWords();
}

// A word that is no picture: there are those in English only.
Node* Flyers::letters(const std::string& word, Color4B colour, int z) {
  auto* label = add<Label>(z, -1, word, SystemFontName, 40.f);
  label->textColor = colour;
  label->setOutline({}, 2);
  label->position = parked;
  return label;
}

void Flyers::buildPraises() {
  struct Praise {
    const char* word;
    Color4B colour;
  };
  static constexpr Praise words[] = {
      {"Amazing!", {253, 32, 105}},      {"Awesome!", {95, 198, 46}},     {"Febulous!", {243, 185, 47}},
      {"Fantastic!", {243, 60, 187}},    {"Impressive!", {45, 205, 246}}, {"Love it!", {253, 33, 116}},
      {"Mind blowing!", {46, 206, 248}}, {"Nice!", {253, 32, 96}},        {"So Different!", {242, 59, 185}},
      {"Superb!", {243, 185, 46}},       {"Wonderful!", {95, 198, 47}},   {"Wow!", {220, 48, 158}}};
  for (int i = 0; i < 12; ++i) {
    if (LanguageID == 0) {
      praises[i] = picture(this, format("RD_AppriIMG%d.png", i), parked,
                           {.anchor = {0.5f, 0.3f}, .scale = 0.8f, .z = 1, .hidden = true});
    } else {
      praises[i] = letters(MultiLanguage(words[i].word), words[i].colour, 1);
    }
  }
}

void Flyers::buildComboWords() {
  // Five copies of each word let the same combo show several times at once. Index 0 holds combo 3.
  for (int combo = 3; combo <= 5; ++combo) {
    for (int i = 0; i < 5; ++i) {
      if (LanguageID == 0) {
        Node* word = picture(this, getComboImage(combo), parked, {.z = 2, .hidden = true});
        // By this tag comboWord knows a word that is a picture; the text labels have no such
        // child.
        picture(word, "RZNew_CMNServeComboLighting1.png", mid(), {.z = 1, .tag = 1010});
        comboWords[combo - 3].push_back(word);
      } else {
        static constexpr Color4B colours[] = {{54, 236, 49}, {255, 145, 62}, {143, 58, 243}};
        const std::string text = format("+%d %s", combo, MultiLanguage("Combo").c_str());
        comboWords[combo - 3].push_back(letters(text, colours[combo - 3], 2));
      }
    }
  }
}

// ---- what customers pay and get

float Flyers::coins(Vec2 from, Vec2 to) {
  constexpr float hop = 0.6f, flight = 0.65f;
  const auto coin = firstIdle(coinFlyers);
  // The same time is returned when no coin is free, so it doesn't depend on the pool: 0.6 + 0.65 =
  // 1.25 s.
  if (coin == coinFlyers.end()) return hop + flight;
  const Action path = sineInOut(bezierTo(flight, from, from + Vec2{100, 100}, to));
  fling(coin->sprite, from, 30);
  coin->sprite->scale = 0.4f;
  coin->tail->restart();
  // The last wait keeps the coin busy for 1.65 s in all, longer than its streak, which needs 0.6 +
  // 0.65 + 0.3 = 1.55 s and is reused along with it.
  coin->sprite->run(sequence(show(), scaleTo(hop / 2, 0.55f), scaleTo(hop / 2, 0.4f), path, fadeTo(0.1f, 0), away(),
                             call([tail = coin->tail] { tail->stopEmission(); }), wait(0.3f)));
  fling(coin->streak, from, 29);
  coin->streak->run(sequence(wait(hop), show(), path, wait(0.3f), hide()));
  return hop + flight;
}

float Flyers::dish(Vec2 from, Vec2 to) {
  const float seconds = from.distance(to) / 300;
  const auto dish = firstIdle(dishFlyers);
  if (dish != dishFlyers.end()) {
    fling(*dish, from, 30);
    (*dish)->run(sequence(show(), scaleTo(0.25f, 0.8f), scaleTo(0.25f, 0.5f), swing(seconds, from, to), away()));
  }
  return seconds;
}

void Flyers::servedDish(int recipe, Vec2 from, Vec2 to, bool glittering) {
  const auto dish = firstIdle(servedDishes);
  if (dish == servedDishes.end()) return;
  MSSprite* copy = dish->sprite;
  copy->setPicture(Common::getItemImageName(recipe, 1));
  fling(copy, from, 20);
  copy->visible = true;
  copy->scale = 1.5f;
  copy->run(sequence(together(sineOut(jumpTo(0.5f, to, 50)), scaleTo(0.5f, 1)), wait(0.1f), fadeOut(0.1f), hide(),
                     place(parked)));
  if (!glittering) return;
  dish->tail->position = copy->size().centre();
  dish->tail->total = 100;
  dish->tail->restart();
  const Vec2 above{0, 30};
  // The dish is anchored at its bottom edge, so its streak flies 30 higher.
  fling(dish->streak, from + above, 1);
  dish->streak->visible = true;
  dish->streak->run(sequence(sineOut(jumpTo(0.5f, to + above, 50)), wait(0.1f), hide(), place(parked)));
}

void Flyers::like(Vec2 from, Vec2 to) {
  // Made anew for each like and removed at the end, so a like doesn't depend on a free node.
  Node* heart = picture(this, "RZ1_Goal_Like.png", from, {.z = 3});
  sparks(heart, "CoinTail.plist", mid(), -1)->restart();
  heart->run(sequence(scaleTo(0.1f, 2), wait(0.1f), scaleTo(0.1f, 0.9f), swing(0.7f, from, to), removeSelf()));
}

// ---- words

bool Flyers::praiseFrom(int first, Vec2 at) {
  Node* word = praises[chance::between(first, first + 5)];
  // The word drawn is still on screen. No other is tried here, but praise turns to the second half
  // when this was the first.
  if (!word->idle()) return false;
  fling(word, at + Vec2{-100, 55}, 0);
  word->visible = false;
  // Two sequences run at once: the word rises until 2.1 s and fades from 1.2 s to 2 s, so it is
  // gone before it is parked.
  word->run(sequence(wait(0.1f), show(), moveBy(2, {0, 35}), away()));
  word->run(sequence(wait(1.2f), fadeTo(0.8f, 0)));
  return true;
}

void Flyers::praise(Vec2 at) {
  if (!secondHalf && praiseFrom(0, at)) {
    secondHalf = true;
  } else {
    // The next call starts with the first half again, whether or not a word was free here.
    praiseFrom(6, at);
    secondHalf = false;
  }
}

void Flyers::comboWord(Vec2 at, int combo) {
  // combo has to be 3, 4 or 5, since it becomes the index 0, 1 or 2.
  auto& words = comboWords[combo - 3];
  const auto found = firstIdle(words);
  if (found == words.end()) return;
  Node* word = *found;
  Node* lightning = word->child(1010);
  fling(word, at + Vec2{0, lightning ? 22.f : 10.f}, 0);
  word->visible = false;
  if (!lightning) {
    word->scale = {0.5f, 0};
    word->run(sequence(wait(0.1f), show(), bounceOut(scaleTo(0.3f, 1)), moveBy(1, {0, 50}), fadeOut(0.2f), away()));
    return;
  }
  word->scale = 0.55f;
  // Squeezes and stretches the word by 2.5 percent around 0.55, beside the sequence below, which
  // moves it and parks it after 1.55 s.
  word->run(sequence(wait(0.1f), scaleTo(0.4f, {0.53625f, 0.56375f}), scaleTo(0.4f, {0.56375f, 0.53625f}),
                     scaleTo(0.4f, 0.55f)));
  word->run(sequence(wait(0.1f), show(), moveBy(0.9f, {0, 30}), moveBy(0.35f, {0, -6}), fadeOut(0.2f), away()));
  // fling resets the word but not the scale and opacity of the lightning, which the last showing
  // left at 1 and 0.
  lightning->stopActions();
  lightning->scale = 0;
  lightning->opacity = 255;
  lightning->visible = true;
  lightning->run(sequence(wait(0.1f), scaleTo(0.9f, 1), fadeTo(0.3f, 0), hide()));
}

// ---- boosters

void Flyers::candy(Vec2 from, Vec2 bubble) {
  const auto candy = firstIdle(candies);
  if (candy == candies.end()) return;
  ParticleSystem* tail = candy->tail;
  fling(candy->sprite, from, 0);
  candy->sprite->scale = 1;
  tail->scale = 1;
  // The candy goes below the bubble's middle first and then rises at half size. Its tail is a
  // child, so a scale of 2 makes up for the 0.5 and the sparks keep their size.
  candy->sprite->run(sequence(show(), call([tail] { tail->restart(); }), moveTo(0.6f, bubble + Vec2{55, -70}),
                              scaleTo(0, 0.5f), call([tail] { tail->scale = 2; }), moveTo(0.7f, bubble + Vec2{55, 50}),
                              wait(0.1f), call([tail] { tail->stopEmission(); }), fadeTo(0.45f, 0), wait(0.25f),
                              place(parked)));
}

void Flyers::serveSparks(Vec2 from, Vec2 bubble, int slot) {
  const float x = bubble.x, y = bubble.y - 70;
  for (ParticleSystem* spark : serveParticles[slot]) {
    // The slot's pair is used again for each dish. An old path left running would pull the sparks
    // aside and end them early with its stopEmission.
    spark->stopActions();
    spark->position = from;
    spark->restart();
    spark->run(sequence(moveTo(0.4f, {x + 20, y}), moveTo(0.12f, {x - 50, y + 50}), moveTo(0.12f, {x + 50, y + 100}),
                        moveTo(0.12f, {x, y + 150}), moveTo(0.6f, {x, y + 600}), wait(2),
                        call([spark] { spark->stopEmission(); })));
  }
}

void Flyers::celebrate() {
  for (ParticleSystem* burst : bursts) {
    burst->restart();
    burst->run(sequence(wait(3), call([burst] { burst->stopEmission(); })));
  }
}

// ---- when something covers the play area

void Flyers::hideServedDishes() {
  // The sequences run on and contain no show(), so a hidden dish stays hidden until it is parked
  // and can be used again.
  for (Tailed& dish : servedDishes) dish.sprite->visible = dish.streak->visible = false;
}
