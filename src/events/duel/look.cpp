/*
 * Holds the pieces that the duel's screens share: portraits, the score bar, counting numbers and
 * the trophy. The score bar is made in a neutral state with named children, and showing the scores
 * finds them by those names and moves them, so the two have to agree on the names and the starting
 * places. The trophy is likewise made at rest first and presented later.
 */
#include "events/duel/look.h"

#include <algorithm>
#include <utility>

#include "core/ui/effects.h"
#include "engine/format.h"

namespace {
constexpr Color4B violet{128, 0, 166}, green{0, 168, 120};
constexpr const char *filled = "filled", *marker = "marker", *oursName = "ours", *theirsName = "theirs";
}  // namespace

MSSprite* addDuelist(Node* parent, At at, const Face& face, bool ours, float scale, bool named, int z) {
  MSSprite* frame =
      picture(parent, ours ? "MultiP_CharFrame2.png" : "MultiP_CharFrame1.png", at, {.scale = scale, .z = z});
  const float size = face.picture.starts_with("FB_AvtarPIC") ? 215 : 140;
  // Lies behind the frame, which covers its edges.
  picture(frame, face.picture, mid(-2), {.fit = size, .z = -1, .name = "Icon"});
  if (!named) return frame;
  MSSprite* plate = picture(frame, "MultiP_CharFrameName.png", bottom(0, 7),
                            {.scale = scale >= 0.8f ? 1 / scale : 1.4f, .z = 2, .name = "NamePanel"});
  text(plate, "", mid(0, 3), 28, {95, 28}, {.colour = ours ? violet : green, .name = "NameLbl"})
      ->setText(ModifyString(face.name, 12));
  return frame;
}

// ---- the scores

MSSprite* addScoreBar(Node* parent, Vec2 at) {
  MSSprite* back = picture(parent, "MultiP_Startpop_ProgresBack.png", at);
  picture(back, "MultiP_Startpop_Progres2.png", mid());
  ProgressTimer* bar = fillBar(back, "MultiP_Startpop_Progres1.png");
  bar->name = filled;
  bar->setPercent(50);
  picture(back, "MultiP_Play.png", mid(), {.z = 1, .name = marker});
  // The numbers stand in the middle of their halves. showScores() moves them from there.
  for (const auto& [name, share] : {std::pair{oursName, 0.25f}, {theirsName, 0.75f}})
    text(back, "0", {0, 0, share, 0.5f}, 28, {100, 28}, {.buttonStyle = 0, .z = 2, .name = name});
  return back;
}

// Who leads pushes the marker towards the other, whose number needs room before his portrait.
void showScores(MSSprite* back, duel::Score score) {
  auto *ours = back->child<Label>(oursName), *theirs = back->child<Label>(theirsName);
  countTo(ours, score.ours);
  countTo(theirs, score.theirs);
  if (score.ours == score.theirs) return;
  const float towards = score.ours > score.theirs ? 1 : -1, tenth = back->width() / 10;
  const auto push = [=](Node* node, float by) { node->run(sequence(wait(0.5f), moveBy(1, {towards * by, 0}))); };
  // If the player leads, the fill goes from 50 to 70 and the marker moves two tenths of the width,
  // to the same spot. The leader's number goes from 0.25 to 0.35, the middle of the longer part.
  // If the rival leads, it is mirrored.
  back->child(filled)->run(sequence(wait(0.5f), progressTo(1, 50 + 20 * towards)));
  push(back->child(marker), 2 * tenth);
  push(towards > 0 ? ours : theirs, tenth);
  push(towards > 0 ? theirs : ours, tenth - 10);
}

// Counts up over the last 30 points at most, which takes about 1.2 seconds. A score of 45 shows 15
// at once and, after half a second, climbs one by one to 45. A score of 0 stays at 0 and stops at
// the first tick.
void countTo(Label* label, int score) {
  label->setText(format("%d", std::max(score - 30, 0)));
  label->once(0.5f, "start", [label, score] {
    label->every(0.04f, "count", [label, score, shown = std::max(score - 30, 0)](float) mutable {
      shown = std::min(shown + 1, score);
      label->setText(format("%d", shown));
      if (shown == score) label->unschedule("count");
    });
  });
}

// ---- the prize

Trophy addTrophy(Node* scene) {
  MSSprite* heap = picture(scene, "MultiP_BgCoin.png", bottom(), {.anchor = {0.5f, 0}});
  for (const float x : {0.2f, 0.5f, 0.8f})
    addGliter(heap, {{x * heap->width(), 20}, {x * heap->width() + 25, 34}, {x * heap->width() - 20, 30}}, true, 1.4f);
  const Trophy trophy{figure(scene, "MultiPlayer_Glow", {253, 69}),
                      figure(scene, "MultiPlayer_Trophy", {253, 69}, {.z = 2})};
  // Fully transparent itself, the plate carries the number along with the bone of the cup. It
  // ignores the bone's rotation, so the number stays upright.
  auto* plate = trophy.cup->add<SkeletonSprite>(0, -1, "MultiP_Win_Trophy1.png", trophy.cup);
  plate->AttachBone("trophy-back");
  plate->followsRotation = false;
  plate->opacity = 0;
  text(plate, format("%d", duel::coins), mid(), 16, {40, 16}, {.colour = CMNTextColor});
  for (Skeleton* part : {trophy.glow, trophy.cup}) part->setAnimation(1, "animation2", true);
  return trophy;
}

// Plays the entrance once and queues the resting loop behind it. Glow and cup get the same steps
// together, so they stay in time.
void Trophy::present() const {
  for (Skeleton* part : {glow, cup}) {
    part->visible = true;
    part->setAnimation(1, "animation1", false);
    part->addAnimation(1, "animation2", true);
  }
}
