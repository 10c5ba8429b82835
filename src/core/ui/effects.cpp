/*
 * Offers small effects that other screens put on their nodes: bounces and entrances, glitter and
 * confetti, steps for action sequences, and helpers for skeleton slots and drawing order. Most
 * start an action on the node they are given and return at once, so the node's own action queue
 * carries the effect on. The entrances share popIn, and both glitter functions end in the Glitter
 * sprite, which runs until it is removed.
 */
#include "core/ui/effects.h"

#include "core/sound.h"
#include "core/ui/screen.h"
#include "core/ui/sprites.h"
#include "engine/audio.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"

// ---- feedback and entrances

void TapEffect(Node* node, float delay) {
  // A tap during a bounce is ignored: the scale read below would be a squashed one, and the node
  // would keep it. A node of scale 1 goes to (0.85, 1.15), (1.15, 0.85) and back to 1.
  if (!node || !node->idle()) return;
  const Scale own = node->scale;
  node->run(sequence(wait(delay), scaleTo(0.1f, {0.85f * own.x, 1.15f * own.y}),
                     scaleTo(0.1f, {1.15f * own.x, 0.85f * own.y}), scaleTo(0.1f, own)));
}

namespace {

// The target is passed by value, so it survives the zeroing of the node's scale. Zeroing at once
// keeps the node out of sight during the delay.
void popIn(Node* node, Scale to, float delay, float duration) {
  node->scale = 0;
  node->run(sequence(wait(delay), backOut(scaleTo(duration, to))));
}

}  // namespace

void RZPopupJellyEffect(Node* node, float delay) {
  // An x scale under 0.1, negative ones included, counts as not yet shown and grows to 1.
  // Otherwise a node still at 0 from an earlier call would pop in to 0.
  popIn(node, node->scale.x < 0.1f ? Scale(1) : node->scale, delay, 0.2f);
}

void RZPopupJellyEffect(Node* node, float delay, float scale) { popIn(node, scale, delay, 0.2f); }

void JQ1PopupOtherEntryEffect(Node* node, float delay, float duration) {
  if (node) popIn(node, node->scale, delay, duration);
}

// Gives each descendant a fade of its own. The nodes stay in the tree; removing them is up to the
// caller.
void ExitPopup(Node* node, float duration) {
  node->run(fadeTo(duration, 0));
  for (Node* child : node->children()) ExitPopup(child, duration);
}

// ---- decoration

namespace {

// One sprite that grows, shrinks and moves on to another of its places. It needs at least one
// place, which addGliter makes sure of.
class Glitter : public MSSprite {
 public:
  Glitter(const char* picture, std::vector<Vec2> places, float size)
      : MSSprite(picture), places(std::move(places)), size(size) {}

  void build() override {
    position = places[0];
    scale = 0;
    chance::shuffle(places);
    // Drawn once for each sprite, so several on one screen don't blink in step.
    const float grow = chance::between(0.4f, 0.5f);
    run(forever(
        sequence(call([this] { hop(); }), sineOut(scaleTo(grow, size)), wait(0.05f), sineIn(scaleTo(grow, 0)))));
  }

 private:
  void hop() {
    // Takes the first place of the shuffled list, or the second if the first is where it stands,
    // so two or more distinct places never give the same one twice running. It happens at scale 0,
    // where the jump can't be seen.
    position = places[places.size() > 1 && places[0] == position ? 1 : 0];
    chance::shuffle(places);
  }

  std::vector<Vec2> places;
  const float size;
};

}  // namespace

void addGliter(Node* parent, std::vector<Vec2> positions, bool coin, float scale) {
  if (positions.empty()) return;
  parent->add<Glitter>(100, 1261, coin ? "RZ1UI_CoinGlitter.png" : "RZ1UI_DiamondGlitter.png", std::move(positions),
                       scale);
}

void glitterOver(Node* backdrop, std::vector<Vec2> positions, float scale) {
  // Places count from a point (718, 427) before the centre. On a backdrop of 1636 by 1054 that is
  // (100, 100), so (20, 30) becomes (120, 130).
  const Vec2 corner = backdrop->size().centre() - Vec2{718, 427};
  for (Vec2& position : positions) position += corner;
  addGliter(backdrop, std::move(positions), false, scale);
}

void LevelCompleteParticle(Node* parent, int z) {
  for (const int file : {1, 3, 5, 6}) {
    const std::string plist = format("ComParticle_Below%d.plist", file);
    for (const bool right : {false, true}) {
      auto* confetti = parent->add<ParticleSystem>(z, -1, plist);
      confetti->total -= 10;
      confetti->position = {-10 - WidthAdjust, -10 - HeightAdjust};
      // The left emitter keeps the file's angle and gravity; the right one gets its own, to throw
      // from the other side.
      if (right) {
        confetti->position.x = IPAD_WIDTH + WidthAdjust + 10;
        confetti->angle = 113;
        confetti->angleVar = 27;
        confetti->gravity = {-269, -292};
      }
      // Comes last, so that the burst starts with the changed count, place and direction.
      confetti->restart();
    }
  }
}

void removePopupGlowAndParticle(Node* node) {
  if (!node) return;
  for (const char* name : {"Prtcl_PopupBack1", "Prtcl_PopupBack2", "PopupGlow"}) node->removeChild(name);
}

// ---- steps for action sequences

namespace {

// Plays a sound for a set time within a sequence. It is stopped both when the time is up and when
// the action is broken off, so a loop can't outlive its sequence.
struct Sounding final : TimedOf<Sounding> {
  Sounding(std::string file, float seconds, bool loop) : TimedOf(seconds), file(std::move(file)), loop(loop) {}
  void begin(Node&) override { id = playSound(file, loop || audio::runs(file)); }
  void at(Node&, float share) override {
    if (share >= 1) stopEffect(id);
  }
  void stop(Node&) override { stopEffect(id); }

  std::string file;
  bool loop;
  int id = 0;
};

}  // namespace

Action SoundAction(std::string file, float duration, bool loop) { return Sounding(std::move(file), duration, loop); }
Action TagChange(int tag) {
  return change([tag](Node& node) { node.tag = tag; });
}
Action ZorderLocal(int z) {
  return change([z](Node& node) { node.setZ(z); });
}
Action ZorderGlobal(float z) {
  return change([z](Node& node) { node.globalZ = z; });
}

// ---- skeletons

void HideSlot(Skeleton* figure, std::string_view slot) { figure->setSlotAlpha(slot, 0); }
void ShowSlot(Skeleton* figure, std::string_view slot) { figure->setSlotAlpha(slot, 1); }
void HideSlotSubStr(Skeleton* figure, std::string_view part) { figure->setSlotsAlphaLike(part, 0); }
void ShowSlotSubStr(Skeleton* figure, std::string_view part) { figure->setSlotsAlphaLike(part, 1); }
void hideRoundBody(Skeleton* cook) {
  for (const char* slot : {"Round1", "Round2", "appron_Round", "Body_Round"}) HideSlot(cook, slot);
}
float GetAnimationDuration(const Skeleton* figure, std::string_view animation) { return figure->duration(animation); }

// ---- order

void applyGlobalZOrderToChildren(Node* node) {
  for (Node* child : node->children()) {
    child->globalZ = node->globalZ;
    applyGlobalZOrderToChildren(child);
  }
}

// Likewise for the local order: descendants lose the z values they had among themselves.
void applyLocalZOrderToChildren(Node* node) {
  for (Node* child : node->children()) {
    child->setZ(node->z());
    applyLocalZOrderToChildren(child);
  }
}
