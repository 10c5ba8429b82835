/*
 * Turns a tree of nodes into SDL draw calls. paint() first collects the visible nodes into a flat
 * list of items, which paintItems() puts in order and draws one by one. Before a node's draw()
 * runs, node_, transform_ and pixelsPerPoint_ are set for it, and the drawing methods that it
 * calls back read them, so these calls make sense only from within draw(). Most of them fetch a
 * cached texture and pass it to quad(). Clipping nodes are either cut out on sheets of their own
 * while collecting, or clipped in place while painting.
 */
#include "engine/painter.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <cmath>

#include "engine/art/artwork.h"
#include "engine/art/standin.h"
#include "engine/log.h"

namespace {

constexpr uint32_t argb = SDL_PIXELFORMAT_ARGB8888;

// Pictures are drawn as fine as they are shown, in steps, so that a growing node doesn't need a new one each frame.
float stepped(float density) {
  constexpr float finest = 2, tolerance = 0.4f;
  // Steps are a factor of the square root of two apart, and the tolerance lets a picture be
  // stretched a little before the next step. A density of 1.1 gives ceil(0.28 - 0.4) = 0 and stays
  // at 1, while 1.2 gives ceil(0.53 - 0.4) = 1 and goes up to 1.41. The lower bound of 0.01 keeps
  // the logarithm finite.
  return std::clamp(std::exp2(std::ceil(2 * std::log2(std::max(density, 0.01f)) - tolerance) / 2), 0.125f, finest);
}

Rect joined(Rect a, Rect b) {
  // An empty first box counts as nothing yet, so a node without a size doesn't pull its own
  // position into the bounds of its children.
  if (a.size == Size{}) return b;
  const Vec2 low{std::min(a.left(), b.left()), std::min(a.bottom(), b.bottom())};
  return {low, {std::max(a.right(), b.right()) - low.x, std::max(a.top(), b.top()) - low.y}};
}

// Whole pixels that both cover.
Rect common(Rect a, Rect b) {
  // Rounds outward, so pixels that are covered in part are included: from 10.4 to 20.2 becomes 10
  // to 21. Without an overlap the result is an empty Rect, which callers recognise by its size.
  const Vec2 low{std::floor(std::max(a.left(), b.left())), std::floor(std::max(a.bottom(), b.bottom()))};
  const Vec2 high{std::ceil(std::min(a.right(), b.right())), std::ceil(std::min(a.top(), b.top()))};
  return high.x > low.x && high.y > low.y ? Rect{low, {high.x - low.x, high.y - low.y}} : Rect{};
}

// Expects whole numbers, since int() just cuts off. In pixels y runs down, so bottom(), the
// smaller y, is the upper edge that SDL wants.
SDL_Rect rectOf(Rect r) { return {int(r.left()), int(r.bottom()), int(r.size.width), int(r.size.height)}; }

// All that a subtree may cover, as far as its nodes tell their size.
Rect boundsOf(const Node& node, const Affine& parent) {
  // `parent` brings the space around the node to pixels, so the result is an upright box in
  // pixels. Whether the node itself is visible is left to the caller; only its descendants are
  // checked here.
  const Affine transform = parent * node.toParent();
  Rect bounds = transform.bounds({{}, node.size()});
  for (const Node* child : node.children())
    if (child->visible) bounds = joined(bounds, boundsOf(*child, transform));
  return bounds;
}

// The window of a list needs only the clip rectangle.
bool isStraight(const ClippingNode& node, const Affine& transform) {
  // The stencil must exist. Callers make sure of it by testing the bounds first, which are empty
  // without a stencil. With b and c at zero the layer is neither turned nor skewed, so it fills an
  // upright rectangle.
  const Affine placed = transform * node.stencil()->toParent();
  return !node.inverted && dynamic_cast<ColorLayer*>(node.stencil()) && placed.b == 0 && placed.c == 0;
}

void turnHue(Surface& picture, float degrees) {
  const float angle = degrees * float(M_PI) / 180, c = std::cos(angle), s = std::sin(angle) / std::sqrt(3.0f);
  // The three weights add up to 1, so greys stay as they are. At 120 degrees `same` and `next` are
  // 0 and `last` is 1: red moves into green, green into blue and blue into red.
  const float same = c + (1 - c) / 3, next = (1 - c) / 3 - s, last = (1 - c) / 3 + s;
  for (Color4B& p : picture.pixels) {
    const float r = p.r, g = p.g, b = p.b;
    const auto part = [](float v) { return uint8_t(std::clamp(v + 0.5f, 0.0f, 255.0f)); };
    p = {part(r * same + g * next + b * last), part(r * last + g * same + b * next),
         part(r * next + g * last + b * same), p.a};
  }
}

// What a stencil keeps. Above the threshold a short slope leaves its edge smooth.
void harden(Surface& stencil, float threshold) {
  // With a threshold of 0.5, alpha up to 127 becomes 0, 143 becomes about half and 160 is already
  // full. The cap of 0.99 keeps the slope above zero, as it is divided by.
  const float clear = std::min(threshold, 0.99f) * 255, slope = (255 - clear) / 4;
  for (Color4B& p : stencil.pixels) p.a = uint8_t(std::clamp((float(p.a) - clear) / slope, 0.0f, 1.0f) * 255 + 0.5f);
}

SDL_BlendMode blending(SDL_BlendFactor source, SDL_BlendFactor below) {
  constexpr SDL_BlendOperation sum = SDL_BLENDOPERATION_ADD;
  // Colour and alpha get the same factors, so a sheet's alpha is cut or covered in step with its
  // colour.
  return SDL_ComposeCustomBlendMode(source, below, sum, source, below, sum);
}

// Painting onto a transparent sheet leaves colours already multiplied by their alpha, hence the
// factor one in `over`; multiplying again would darken soft edges. The other two add nothing of
// their own: they only scale what is there by the mask's alpha, or by what that leaves of one.
const SDL_BlendMode over = blending(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA),
                    within = blending(SDL_BLENDFACTOR_ZERO, SDL_BLENDFACTOR_SRC_ALPHA),
                    without = blending(SDL_BLENDFACTOR_ZERO, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA);

void lay(SDL_Renderer* renderer, SDL_Texture* sheet, Rect to, SDL_BlendMode how) {
  // What a sheet holds begins at its corner, so that corner is copied in the size of `to`, pixel
  // for pixel and without scaling.
  const SDL_Rect from = rectOf({{}, to.size}), place = rectOf(to);
  SDL_SetTextureBlendMode(sheet, how);
  SDL_RenderCopy(renderer, sheet, &from, &place);
}

// The edge of a picture of size 1 x 1 from the middle of its top clockwise, as far as that share of the way round.
std::vector<Vec2> edgeOfSector(Vec2 midpoint, float share) {
  const auto angleOf = [=](Vec2 at) {
    // With x before y, atan2 measures from straight up and clockwise. The start would come out as
    // 0; it is turned into a full circle, because the same point also closes the round as the last
    // corner.
    const float angle = std::atan2(at.x - midpoint.x, at.y - midpoint.y);
    return angle <= 0 ? angle + 2 * float(M_PI) : angle;
  };
  const float end = share * 2 * float(M_PI);
  // A quarter around the middle gives (0.5, 1), (1, 1) and (1, 0.5): the first corner lies at 45
  // degrees and is taken whole, the second at 135, so the side leading to it is cut at 90.
  std::vector<Vec2> edge{{midpoint.x, 1}};
  for (const Vec2 corner : {Vec2{1, 1}, {1, 0}, {0, 0}, {0, 1}, {midpoint.x, 1}}) {
    if (angleOf(corner) <= end + 1e-4f) {
      edge.push_back(corner);
      continue;
    }
    // The ray at `end` meets the side that leads to this corner.
    const Vec2 last = edge.back(), ray{std::sin(end), std::cos(end)}, side = corner - last, to = last - midpoint;
    const float across = ray.x * side.y - ray.y * side.x;
    // Zero means that the ray runs along the side, so there is no single point where they meet,
    // and none is added.
    if (across != 0) {
      // Just before a corner that is a hair outside the picture, and SDL would draw nothing at all.
      const Vec2 at = last + side * ((to.x * ray.y - to.y * ray.x) / across);
      edge.push_back({std::clamp(at.x, 0.0f, 1.0f), std::clamp(at.y, 0.0f, 1.0f)});
    }
    break;
  }
  return edge;
}

Surface softDot() {
  Surface dot(32, 32);
  for (int y = 0; y < 32; ++y)
    for (int x = 0; x < 32; ++x) {
      // 15.5 is the middle of pixels 0 to 31. The square makes the rim fade softly, and the factor
      // 1.6 saturates the core to full alpha within about three pixels of the middle.
      const float near = std::max(0.0f, 1 - Vec2{float(x) - 15.5f, float(y) - 15.5f}.length() / 15.5f);
      dot.at(x, y) = {255, 255, 255, uint8_t(255 * std::min(1.0f, near * near * 1.6f))};
    }
  return dot;
}

}  // namespace

// What clipping needs: a sheet to draw stencils on, and one for what is put back.
struct Painter::Scratch {
  Scratch(SDL_Renderer* renderer, Size size)
      : mask(SDL_CreateTexture(renderer, argb, SDL_TEXTUREACCESS_TARGET, int(size.width), int(size.height))),
        below(SDL_CreateTexture(renderer, argb, SDL_TEXTUREACCESS_STREAMING, int(size.width), int(size.height))) {
    // Ordinary blending, because clipped() writes into each pixel's alpha how much of the old
    // picture is to come back.
    SDL_SetTextureBlendMode(below, SDL_BLENDMODE_BLEND);
  }
  ~Scratch() {
    SDL_DestroyTexture(mask);
    SDL_DestroyTexture(below);
  }
  SDL_Texture *mask, *below;
};

// Asking for the custom mode is the test for it: SDL returns an error where the renderer can't
// blend that way, as with its software renderer. Then cuts_ stays false, and clipped() does all
// the clipping.
Painter::Painter(SDL_Renderer* renderer)
    : renderer_(renderer),
      textures_(std::make_unique<Textures>(renderer)),
      cuts_(SDL_SetRenderDrawBlendMode(renderer, over) == 0) {}

std::unique_ptr<Painter> Painter::inMemory(Size pixels) {
  SDL_Surface* memory = SDL_CreateRGBSurfaceWithFormat(0, int(pixels.width), int(pixels.height), 32, argb);
  SDL_Renderer* renderer = memory ? SDL_CreateSoftwareRenderer(memory) : nullptr;
  if (!renderer) {
    log_("painter: %s", SDL_GetError());
    // Both failures end here. SDL_FreeSurface accepts null, so it doesn't matter whether the
    // surface or the renderer was missing.
    SDL_FreeSurface(memory);
    return nullptr;
  }
  auto painter = std::make_unique<Painter>(renderer);
  // From here on the painter owns the surface. That memory_ is set also tells the drawing code to
  // work in whole pixels and to do without clip rectangles.
  painter->memory_ = memory;
  return painter;
}

Painter::~Painter() {
  // Textures belong to the renderer and have to go before it, and the surface after it, since the
  // renderer draws into that. A window's painter has no surface, and freeing null does nothing.
  scratch_.reset();
  textures_.reset();
  SDL_DestroyRenderer(renderer_);
  SDL_FreeSurface(memory_);
}

// ---- the tree

void Painter::paint(Node& scene, Size canvas) {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  // Turns y around: a canvas of 100 x 50 shown in 200 x 100 pixels is scaled by 2 and -2 and moved
  // down by 100, so its lower left corner lands at (0, 100) and its upper left at (0, 0).
  paint(scene, {float(width) / canvas.width, 0, 0, -float(height) / canvas.height, 0, float(height)});
}

void Painter::paint(Node& scene, const Affine& view) {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  const Size pixels{float(width), float(height)};
  // The scratch textures are as large as the whole output, so they are dropped when that changes.
  // maskOf() makes new ones once they are needed.
  if (pixels != pixels_) scratch_.reset();
  pixels_ = pixels;
  sight_ = {{}, pixels};
  std::vector<Item> items;
  // Collecting comes before clearing, because it already paints the sheets of clipping nodes and
  // changes the render target for that. Once it is done, the picture itself is painted in one go.
  collect(scene, view, items);
  SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
  SDL_RenderClear(renderer_);
  paintItems(std::move(items));
  textures_->endFrame();
}

Surface Painter::photograph() {
  Surface picture(int(pixels_.width), int(pixels_.height));
  // The size comes from the last paint(), and the rows lie without gaps, four bytes to a pixel.
  SDL_RenderReadPixels(renderer_, nullptr, SDL_PIXELFORMAT_RGBA32, picture.pixels.data(), picture.width * 4);
  return picture;
}

void Painter::collect(Node& node, const Affine& parent, std::vector<Item>& items) {
  const float size = std::max(std::abs(node.scale.x), std::abs(node.scale.y)), outer = growth_;
  // A scale of zero hides the whole subtree, just as being invisible does. It also has to be
  // caught before the division below.
  if (!node.visible || size == 0) return;
  // A busy node at a scale of 0.25 raises growth_ fourfold, so its textures are chosen as if it
  // already had its full size. This holds for its subtree, and the old value is put back at the
  // end.
  if (size < 1 && node.busy()) growth_ /= size;
  const Affine transform = parent * node.toParent();
  if (auto* clip = dynamic_cast<ClippingNode*>(&node)) {
    // A clipping node enters the list as one item, and its children don't appear here. cutOut()
    // may fill that item in through the reference; nested collecting uses lists of its own, so the
    // reference stays valid.
    items.push_back({node.globalZ, &node, transform, growth_});
    if (cuts_) cutOut(*clip, items.back());
  } else {
    const auto& children = node.children_;
    size_t i = 0;
    // Children with a negative z come before their parent, the others after it. This counts on
    // children_ being sorted by z.
    for (; i < children.size() && children[i]->z() < 0; ++i) collect(*children[i], transform, items);
    // An opacity of zero leaves out only this node; its children are still collected.
    if (node.opacity > 0) items.push_back({node.globalZ, &node, transform, growth_});
    for (; i < children.size(); ++i) collect(*children[i], transform, items);
  }
  growth_ = outer;
}

void Painter::paintTree(Node& root, const Affine& parent) {
  std::vector<Item> items;
  collect(root, parent, items);
  paintItems(std::move(items));
}

void Painter::paintInside(Node& node, const Affine& transform) {
  std::vector<Item> items;
  for (const auto& child : node.children_) collect(*child, transform, items);
  paintItems(std::move(items));
}

void Painter::paintItems(std::vector<Item> items) {
  // Sorting is needed only when some item has a globalZ of its own. It must be stable, so that
  // items with equal values keep the order of the tree.
  if (std::any_of(items.begin(), items.end(), [](const Item& item) { return item.globalZ != 0; }))
    std::stable_sort(items.begin(), items.end(), [](const Item& a, const Item& b) { return a.globalZ < b.globalZ; });
  const float outer = growth_;
  for (const Item& item : items) {
    growth_ = item.growth;
    if (item.cut) {
      lay(renderer_, item.cut, item.place, over);
      continue;
    }
    if (auto* clip = dynamic_cast<ClippingNode*>(item.node)) {  // as a whole: its inside keeps its order to itself
      clipped(*clip, item.transform);
      continue;
    }
    node_ = item.node;
    transform_ = item.transform;
    // The longer of the two transformed axes decides, so a picture stretched in one direction is
    // fine enough for that direction.
    pixelsPerPoint_ =
        growth_ * std::max(Vec2{transform_.a, transform_.b}.length(), Vec2{transform_.c, transform_.d}.length());
    item.node->draw(*this);
  }
  growth_ = outer;
}

SDL_Texture* Painter::sheetOf(const std::vector<Node*>& nodes, Affine transform, Rect area) {
  // Moves the area's corner to the sheet's origin: with an area that begins at 40, what would be
  // at pixel 45 lands at 5. sight_ has to follow, or nodes would be tested against the wrong
  // rectangle.
  transform.tx -= area.left();
  transform.ty -= area.bottom();
  const Rect outer = std::exchange(sight_, {{}, area.size});
  std::vector<Item> items;
  // Clipping nodes further in paint their sheets here, before this sheet becomes the target. The
  // target is still this sheet on return, and cutOut() relies on that.
  for (Node* node : nodes) collect(*node, transform, items);
  SDL_Texture* sheet = textures_->sheet(area.size).raw;
  SDL_SetRenderTarget(renderer_, sheet);
  SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 0);
  SDL_RenderClear(renderer_);
  paintItems(std::move(items));
  sight_ = outer;
  return sheet;
}

// SDL has no stencils. The inside gets a sheet of its own, which is done before the picture that it belongs to begins:
// a phone's graphics chip is slow to leave a picture and come back to it.
void Painter::cutOut(ClippingNode& node, Item& item) {
  Node* stencil = node.stencil();
  const Rect bounds = stencil && stencil->visible ? common(boundsOf(*stencil, item.transform), sight_) : Rect{};
  // Leaves item.cut null, which sends the item to clipped() later. That handles an empty stencil,
  // and a straight one needs no more than a clip rectangle.
  if (bounds.size == Size{} || isStraight(node, item.transform)) return;
  SDL_Texture* target = SDL_GetRenderTarget(renderer_);
  SDL_Rect clip;
  const bool wasClipped = SDL_RenderIsClipEnabled(renderer_);
  SDL_RenderGetClipRect(renderer_, &clip);

  // Holds only while the stencil is painted. Textures made meanwhile are hardened, and cached
  // apart from the ordinary ones.
  threshold_ = node.alphaThreshold;
  SDL_Texture* mask = sheetOf({stencil}, item.transform, bounds);
  threshold_ = 0;
  // An inverted stencil hides only what it covers, so the inside may show anywhere in sight.
  // Otherwise nothing can show beyond the stencil's bounds, and a smaller sheet will do.
  item.place = node.inverted ? sight_ : bounds;
  item.cut = sheetOf(node.children(), item.transform, item.place);
  // The target is still the sheet of the inside, so the mask cuts straight into it. It is placed
  // relative to that sheet: for bounds at 100 and a sheet that begins at 30, at 70.
  lay(renderer_, mask, {bounds.origin - item.place.origin, bounds.size}, node.inverted ? without : within);

  SDL_SetRenderTarget(renderer_, target);
  // A texture target doesn't take over the clip rectangle, so it was read at the start and is set
  // again after the old target is back.
  SDL_RenderSetClipRect(renderer_, wasClipped ? &clip : nullptr);
}

// The window of a list; and all others where the renderer can't blend like that. There, what lay below is read, and put
// back where the stencil cuts the inside away.
void Painter::clipped(ClippingNode& node, const Affine& transform) {
  Node* stencil = node.stencil();
  const Rect outer = sight_;
  const Rect bounds = stencil && stencil->visible ? common(boundsOf(*stencil, transform), outer) : Rect{};
  // A stencil that covers nothing hides everything, or nothing at all if it is inverted.
  if (bounds.size == Size{}) {
    if (node.inverted) paintInside(node, transform);
    return;
  }
  const bool straight = !memory_ && isStraight(node, transform);
  // In memory a clip rectangle spoils scaled pictures at its edge, so there everything around is put back too.
  const SDL_Rect area = rectOf(memory_ && !node.inverted ? outer : bounds), inside = rectOf(bounds);
  std::vector<uint32_t> below;
  // Has to be read before the inside is painted over it.
  if (!straight) below = read(area);

  SDL_Rect clip;
  const bool wasClipped = SDL_RenderIsClipEnabled(renderer_);
  SDL_RenderGetClipRect(renderer_, &clip);
  if (!node.inverted) {
    // Narrowing sight_ lets nodes outside the stencil's bounds be skipped while they draw, as in
    // the rows of a long list that are scrolled away.
    sight_ = bounds;
    if (!memory_) SDL_RenderSetClipRect(renderer_, &inside);
  }
  paintInside(node, transform);
  sight_ = outer;
  SDL_RenderSetClipRect(renderer_, wasClipped ? &clip : nullptr);
  if (straight) return;

  threshold_ = node.alphaThreshold;
  const std::vector<uint32_t> mask = maskOf(*stencil, transform, area);
  threshold_ = 0;
  for (size_t i = 0; i < below.size(); ++i) {
    const uint32_t cut = mask[i] >> 24;
    // The old picture's new alpha is the share that returns. Where the mask is 255 it is 0 and the
    // inside stays; where it is 0 the old picture comes back whole; 64 brings back 191 of 255.
    // Inverted, it is the other way round. Both arrays cover the same area, so one index serves
    // both.
    below[i] = (below[i] & 0xFFFFFF) | (node.inverted ? cut : 255 - cut) << 24;
  }
  // maskOf() has made scratch_ by now, if it wasn't there yet.
  SDL_UpdateTexture(scratch_->below, &area, below.data(), area.w * 4);
  SDL_RenderCopy(renderer_, scratch_->below, &area, &area);
}

std::vector<uint32_t> Painter::maskOf(Node& stencil, const Affine& transform, const SDL_Rect& area) {
  if (!scratch_) scratch_ = std::make_unique<Scratch>(renderer_, pixels_);
  SDL_SetRenderTarget(renderer_, scratch_->mask);
  SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 0);
  SDL_RenderClear(renderer_);
  // The stencil is painted where it would be on the screen, so the same `area` fits the mask and
  // the picture below.
  paintTree(stencil, transform);
  std::vector<uint32_t> mask = read(area);
  SDL_SetRenderTarget(renderer_, nullptr);
  return mask;
}

std::vector<uint32_t> Painter::read(const SDL_Rect& area) {
  std::vector<uint32_t> pixels(size_t(area.w) * area.h);
  SDL_RenderReadPixels(renderer_, &area, argb, pixels.data(), area.w * 4);
  return pixels;
}

// ---- pictures

bool Painter::inSight(Rect own) const { return transform_.bounds(own).meets(sight_); }

Painter::Ink Painter::ink(bool glow) const {
  const Color3B c = node_->color;
  return {{c.r, c.g, c.b, uint8_t(std::clamp(node_->opacity, 0, 255))}, glow};
}

Painter::Texture& Painter::textureOf(const Picture& picture, Size size, float hueTurn, bool exact) {
  const Artwork& art = Artwork::of(picture);
  // Hue goes in steps of ten degrees, which limits how many textures a changing hue makes: 94
  // counts as 90, and 360 as 0.
  const int hue = int(std::lround(hueTurn / 10)) % 36;
  // Hue and hardening are worked into the pixels, so both have to be part of the key under which a
  // texture is kept.
  const auto finished = [&](Surface pixels) {
    if (hue) turnHue(pixels, float(hue) * 10);
    if (threshold_) harden(pixels, threshold_);
    return pixels;
  };
  float density = stepped(pixelsPerPoint_);
  if (art.row) {
    constexpr float large = 700 * 700, longest = 4096;  // backdrops are soft anyway, and a texture has its limits
    if (exact) density = std::min(pixelsPerPoint_, density);
    if (size.width * size.height > large) density = std::min(density, 1.0f);
    // A picture of 2400 x 100 at a density of 2 would be 4800 pixels wide, so its density falls to
    // about 1.7.
    density = std::min({density, longest / size.width, longest / size.height});
    return textures_->get(LookHash(&art, art.version, size, density, hue, threshold_), [&](Texture&) {
      return finished(drawStandIn(art.name, *art.row, size, density, art.drawing));
    });
  }
  // Real art is halved for small copies, which smoothing alone would leave ragged.
  int halvings = 0;
  // A density of 0.5 gives one halving, 0.25 two and 0.125 three. The key holds the number of
  // halvings instead of the density, because equal numbers give equal pixels.
  for (; density <= 0.5f && halvings < 3; density *= 2) ++halvings;
  return textures_->get(LookHash(&art, art.version, halvings, hue, threshold_), [&](Texture&) {
    Surface pixels = art.pixels();
    // Art whose pixels can't be had gets a drawn picture in its place, which then goes through the
    // same steps.
    if (pixels.empty()) pixels = drawStandIn(art.name, catalogue::find(art.name), art.size, 1);
    for (int i = 0; i < halvings; ++i) pixels = pixels.halved();
    return finished(std::move(pixels));
  });
}

void Painter::picture(const Picture& picture, Rect area, Look look, Rect part) {
  const Size size = area.size;
  const Rect to{area.origin + Vec2{part.left() * size.width, part.bottom() * size.height},
                {part.size.width * size.width, part.size.height * size.height}};
  if (!inSight(to)) return;
  if (threshold_ && Artwork::of(picture).isClear()) return fill(size);
  Texture& texture = textureOf(picture, picture.size, look.hueTurn);
  const Size whole{float(texture.width), float(texture.height)};
  quad(texture,
       {{part.left() * whole.width, (1 - part.top()) * whole.height},
        {part.size.width * whole.width, part.size.height * whole.height}},
       to, look, ink(look.glow));
}

void Painter::nineSlice(const Picture& picture, Size size, const NineSlice::Insets& insets, Look look) {
  if (size.width <= 0 || size.height <= 0 || !inSight({{}, size})) return;
  const Artwork& art = Artwork::of(picture);
  if (art.row) {  // drawn afresh in every size
    if (threshold_ && art.isClear()) return fill(size);
    Texture& texture = textureOf(picture, size, look.hueTurn);
    return quad(texture, {{}, {float(texture.width), float(texture.height)}}, {{}, size}, look, ink(look.glow));
  }
  Texture& texture = textureOf(picture, picture.size, look.hueTurn);
  const float fine = float(texture.width) / picture.size.width;
  // Corners keep their size, unless there isn't room for two of them.
  const auto cuts = [](float length, float first, float last, float drawn) {
    // An inset that isn't given counts as a third of the picture.
    if (first <= 0) first = length / 3;
    if (last <= 0) last = length / 3;
    // With insets of 20 on both sides and only 30 to fill, k is 0.75: each corner shrinks to 15,
    // and the middle gets no width, so quad() skips it.
    const float k = std::min(1.0f, drawn / (first + last));
    return std::pair{std::array{0.0f, first, length - last, length},
                     std::array{0.0f, first * k, drawn - last * k, drawn}};
  };
  const auto [fromX, toX] = cuts(picture.size.width, insets.left, insets.right, size.width);
  const auto [fromY, toY] = cuts(picture.size.height, insets.top, insets.bottom, size.height);
  for (size_t j = 0; j < 3; ++j)
    for (size_t i = 0; i < 3; ++i) {
      // A flip swaps the order of the slices here, and quad() then mirrors each slice in itself.
      // Both are needed for the whole to come out mirrored.
      const size_t col = look.flipX ? 2 - i : i, row = look.flipY ? 2 - j : j;
      const Rect source{Vec2{fromX[col], fromY[row]} * fine,
                        Size{fromX[col + 1] - fromX[col], fromY[row + 1] - fromY[row]} * fine};
      const float left = look.flipX ? size.width - toX[col + 1] : toX[col];
      const float bottom = look.flipY ? toY[row] : size.height - toY[row + 1];
      quad(texture, source, {{left, bottom}, {toX[col + 1] - toX[col], toY[row + 1] - toY[row]}}, look, ink(look.glow));
    }
}

void Painter::text(uint64_t look, const std::function<TextBlock()>& block) {
  const Size size = node_->size();
  if (!inSight({{-size.width, -size.height}, size * 3})) return;  // text may hang over its box
  const float density = stepped(pixelsPerPoint_);
  // block() runs only when the texture has to be made, so `look` must change with everything that
  // alters the text. The drawn area is kept with the texture, because it can differ from the
  // node's box.
  Texture& texture = textures_->get(LookHash(look, density), [&](Texture& made) {
    TextBlock::Picture drawn = block().draw(density);
    made.area = drawn.area;
    made.brief = true;
    return std::move(drawn.surface);
  });
  quad(texture, {{}, {float(texture.width), float(texture.height)}}, texture.area, {}, ink(), true);
}

void Painter::fill(Size size) {
  if (!inSight({{}, size})) return;
  // A small plain texture under a fixed key serves every fill: quad() stretches it and tints it
  // with the node's ink.
  Texture& texture = textures_->get(LookHash(1), [](Texture&) {
    Surface plain(4, 4);
    plain.pixels.assign(16, Color4B());
    return plain;
  });
  quad(texture, {{}, {4, 4}}, {{}, size}, {}, ink());
}

void Painter::dot(const Picture* picture, Vec2 centre, float size, Color4B colour, bool glow) {
  const Rect to{{centre.x - size / 2, centre.y - size / 2}, {size, size}};
  if (size <= 0 || !colour.a || !inSight(to)) return;
  Texture& texture =
      picture ? textureOf(*picture, picture->size, 0) : textures_->get(LookHash(2), [](Texture&) { return softDot(); });
  quad(texture, {{}, {float(texture.width), float(texture.height)}}, to, {}, {colour, glow});
}

// ---- to the screen

void Painter::quad(Texture& texture, Rect source, Rect to, Look look, Ink ink, bool crisp) {
  if (!texture.raw) return;
  SDL_SetTextureBlendMode(texture.raw, ink.glow ? SDL_BLENDMODE_ADD : SDL_BLENDMODE_BLEND);
  // In pixels: where the picture's own right and down point to.
  Vec2 right{transform_.a * to.size.width, transform_.b * to.size.width};
  const Vec2 down{-transform_.c * to.size.height, -transform_.d * to.size.height};
  const Vec2 centre = transform_(to.centre());
  const float width = right.length(), height = down.length();
  if (width < 0.01f || height < 0.01f) return;

  // The dot product is zero while the sides are at right angles, and dividing by both lengths
  // makes the test independent of size. SDL can copy a turned or flipped rectangle but not a
  // skewed one, so that takes two triangles.
  if (std::abs(right.x * down.x + right.y * down.y) > 0.001f * width * height) {  // skewed
    const SDL_Color colour{ink.colour.r, ink.colour.g, ink.colour.b, ink.colour.a};
    SDL_Vertex corners[4];
    for (int i = 0; i < 4; ++i) {
      const float u = i == 1 || i == 2 ? 1 : 0, v = i > 1 ? 1 : 0;
      const Vec2 at = centre + right * (u - 0.5f) + down * (v - 0.5f);
      corners[i] = {{at.x, at.y},
                    colour,
                    {(source.left() + (look.flipX ? 1 - u : u) * source.size.width) / float(texture.width),
                     (source.bottom() + (look.flipY ? 1 - v : v) * source.size.height) / float(texture.height)}};
    }
    constexpr int order[] = {0, 1, 2, 0, 2, 3};
    SDL_RenderGeometry(renderer_, texture.raw, corners, 4, order, 6);
    return;
  }

  SDL_SetTextureColorMod(texture.raw, ink.colour.r, ink.colour.g, ink.colour.b);
  SDL_SetTextureAlphaMod(texture.raw, ink.colour.a);
  // Unmirrored, right x down is positive, as y runs down. SDL can't mirror by an angle, so one
  // axis is turned around and its flip toggled. A node with a scale.x of -1 thus gets an angle of
  // 0 and a horizontal flip instead of half a turn.
  if (right.x * down.y - right.y * down.x < 0) {  // mirrored
    if (right.x < 0) {
      right = -right;
      look.flipX = !look.flipX;
    } else {
      look.flipY = !look.flipY;
    }
  }
  const int flip = (look.flipX ? SDL_FLIP_HORIZONTAL : 0) | (look.flipY ? SDL_FLIP_VERTICAL : 0);
  const float angle = std::atan2(right.y, right.x) * 180 / float(M_PI);
  const SDL_Rect from{int(std::lround(source.left())), int(std::lround(source.bottom())),
                      std::max(1, int(std::lround(source.size.width))),
                      std::max(1, int(std::lround(source.size.height)))};
  SDL_FRect place{centre.x - width / 2, centre.y - height / 2, width, height};
  // Memory has whole pixels only. Text is sharp when it lies on them. A part of a picture ends where the next begins.
  if (std::abs(angle) < 0.01f && (memory_ || crisp)) {
    const bool isPart = from.w < texture.width || from.h < texture.height;
    // A whole picture within a pixel of its own size is copied one to one, since stretching by a
    // fraction of a pixel would blur it.
    const bool same = !isPart && std::abs(width - float(from.w)) < 1 && std::abs(height - float(from.h)) < 1;
    const auto pixel = [](float edge) { return std::round(edge + 0.01f); };  // halves go one way, whatever their error
    const float x = pixel(place.x), y = pixel(place.y);
    // The size is the distance between two rounded edges. Parts from 0 to 10.4 and from 10.4 to
    // 20.8 become 0 to 10 and 10 to 21, with neither gap nor overlap.
    place = {x, y, same ? float(from.w) : std::max(1.0f, pixel(place.x + width) - x),
             same ? float(from.h) : std::max(1.0f, pixel(place.y + height) - y)};
  }
  SDL_RenderCopyExF(renderer_, texture.raw, &from, &place, angle, nullptr, SDL_RendererFlip(flip));
}

void Painter::sector(const Picture& picture, Size size, Vec2 midpoint, float share, bool reverse) {
  if (share <= 0 || !inSight({{}, size})) return;
  if (share >= 1) return this->picture(picture, {{}, size});
  Texture& texture = textureOf(picture, picture.size, 0, memory_);  // triangles in memory are not smoothed
  if (!texture.raw) return;
  const Color4B c = ink().colour;
  std::vector<SDL_Vertex> corners;
  const auto add = [&](Vec2 at) {
    // Mirrors the shape, which makes the sweep run anticlockwise. The texture coordinates use the
    // mirrored x too, so the picture itself isn't reversed.
    if (reverse) at.x = 1 - at.x;
    const Vec2 place = transform_({at.x * size.width, at.y * size.height});
    corners.push_back({{place.x, place.y}, {c.r, c.g, c.b, c.a}, {at.x, 1 - at.y}});
  };
  add(midpoint);
  for (const Vec2 at : edgeOfSector(midpoint, share)) add(at);
  std::vector<int> order;
  // A fan around the midpoint, which is corner 0. A quarter has four corners and so the triangles
  // 0 1 2 and 0 2 3.
  for (int i = 1; i + 1 < int(corners.size()); ++i) order.insert(order.end(), {0, i, i + 1});
  SDL_SetTextureBlendMode(texture.raw, SDL_BLENDMODE_BLEND);
  // The vertices carry the colour, so a tint that quad() left on the shared texture is taken off
  // first.
  SDL_SetTextureColorMod(texture.raw, 255, 255, 255);
  SDL_SetTextureAlphaMod(texture.raw, 255);
  SDL_RenderGeometry(renderer_, texture.raw, corners.data(), int(corners.size()), order.data(), int(order.size()));
}

void Painter::strip(std::span<const Corner> points, bool glow) {
  if (points.size() < 3) return;
  std::vector<SDL_Vertex> corners;
  for (const Corner& point : points) {
    const Vec2 at = transform_(point.at);
    const Color4B c = point.colour;
    corners.push_back({{at.x, at.y}, {c.r, c.g, c.b, c.a}, {0, 0}});
  }
  std::vector<int> order;
  // Each point from the third on closes a triangle with the two before it, so five points make
  // three.
  for (int i = 0; i + 2 < int(corners.size()); ++i) order.insert(order.end(), {i, i + 1, i + 2});
  // Without a texture, SDL takes the blend mode from the renderer.
  SDL_SetRenderDrawBlendMode(renderer_, glow ? SDL_BLENDMODE_ADD : SDL_BLENDMODE_BLEND);
  SDL_RenderGeometry(renderer_, nullptr, corners.data(), int(corners.size()), order.data(), int(order.size()));
}
