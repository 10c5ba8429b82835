/*
 * Builds the tree of sprites that makes up a station and puts it back to its beginning. Parts are
 * added first, then settle() records the look of the whole tree, and restore() returns to that
 * record as often as needed. Tags steer the rest: they decide what starts hidden, what is found
 * and what a restore passes by.
 */
#include "trucks/kitchen/piece.h"

#include <memory>

#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"

namespace {

// Goes through the whole tree, also below nodes that are no Piece. A Steady child is skipped with
// all that lies under it. Particles stop emitting on each walk, so settle() silences them as well
// as restore().
void eachPiece(Node* node, void (*what)(Piece&)) {
  for (Node* child : node->children()) {
    if (child->tag == Steady) continue;
    if (auto* particles = dynamic_cast<ParticleSystem*>(child)) particles->stopEmission();
    if (auto* piece = dynamic_cast<Piece*>(child)) what(*piece);
    eachPiece(child, what);
  }
}

bool isFood(int tag) { return tag >= 1010 && tag <= Burnt; }

}  // namespace

void Piece::settle() {
  const auto note = [](Piece& p) { p.atRest = {p.position, p.scale, p.rotation, p.opacity, p.visible, p.picture()}; };
  note(*this);
  eachPiece(this, note);
}

void Piece::restore() {
  const auto goBack = [](Piece& p) {
    // Stopped before the values go back, or a running action would pull the piece away from them
    // again.
    p.stopActions();
    p.position = p.atRest.position;
    p.scale = p.atRest.scale;
    p.rotation = p.atRest.rotation;
    p.opacity = p.atRest.opacity;
    p.visible = p.atRest.visible;
    p.setPicture(p.atRest.picture);
    p.resetAll(false, false, false, 0, -1);
  };
  goBack(*this);
  holds = 0;
  eachPiece(this, goBack);
}

Piece* part(Node* on, const std::string& picture, const Part& how, Fit fit) {
  auto* piece = on->add<Piece>(how.z, how.tag, picture);
  piece->ignoreAnchor = fit == CornerOnCorner;
  piece->position = fit == CentreOnCentre ? on->size().centre() + how.at : how.at;
  piece->anchor = how.anchor;
  piece->name = how.name;
  piece->rotation = how.turn;
  piece->visible = !how.hidden && !isFood(how.tag);
  return piece;
}

void parts(Node* on, const std::string& pictures, const std::vector<Part>& list, Fit fit) {
  for (const Part& how : list)
    for (int file = how.files.first; file <= how.files.last; ++file) part(on, format(pictures.c_str(), file), how, fit);
}

void parts(Piece* on, const std::vector<Part>& list, Fit fit) {
  std::string series = on->pictureName();
  // Cuts the number before the dot: "Cake_Plate1.png" becomes "Cake_Plate", then
  // "Cake_Plate%d.png". The picture's name must have an ending.
  series.erase(series.find_last_not_of("0123456789", series.rfind('.') - 1) + 1);
  parts(on, series + "%d.png", list, fit);
}

Piece* food(Node* cooker, const FoodPictures& pictures, Part how, Fit fit) {
  // Fixed is what a Part has when no tag was given. The other looks are added to the raw piece, so
  // they move with it.
  if (how.tag == Fixed) how.tag = Raw;
  Piece* raw = part(cooker, pictures.raw, how, fit);
  part(raw, pictures.cooked, {.tag = Cooked}, fit);
  if (!pictures.burnt.empty()) part(raw, pictures.burnt, {.tag = Burnt}, fit);
  return raw;
}

Piece* findPart(const Node* of, int tag) { return of->child<Piece>(tag); }

std::vector<Piece*> partsOf(const Node* of, int tag) {
  std::vector<Piece*> found;
  for (Node* child : of->children())
    if (auto* piece = dynamic_cast<Piece*>(child); piece && piece->tag == tag) found.push_back(piece);
  return found;
}

ClippingNode* clipped(Node* on, const std::string& picture, Vec2 at, int tag) {
  auto* opening = on->add<ClippingNode>(1, tag, std::make_unique<MSSprite>(picture));
  opening->alphaThreshold = 0.1f;
  opening->position = at;
  return opening;
}

ParticleSystem* effect(Node* on, const char* plist, Vec2 at, int tag, float scale, int z) {
  auto* particles = on->add<ParticleSystem>(z, tag, plist);
  particles->position = at;
  particles->scale = scale;
  particles->stopEmission();
  return particles;
}

void steamAndSmoke(Node* cooker, Vec2 at, float scale) {
  effect(cooker, "CMNSteam.plist", at, Steam, scale);
  effect(cooker, "CMNBurn.plist", at, Smoke, scale);
}

void blow(const Node* station, int tag, bool on) {
  for (Node* child : station->children()) {
    // This test also guards the way into a ClippingNode: particles inside one are reached only if
    // the node itself has the same tag.
    if (child->tag != tag) continue;
    auto* particles = dynamic_cast<ParticleSystem*>(child);
    if (particles && on) particles->restart();
    if (particles && !on) particles->stopEmission();
    if (dynamic_cast<ClippingNode*>(child)) blow(child, tag, on);
  }
}
