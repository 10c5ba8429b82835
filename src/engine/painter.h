#pragma once

#include <array>
#include <functional>
#include <memory>
#include <span>
#include <vector>

#include "engine/clip.h"
#include "engine/node.h"
#include "engine/pictures.h"
#include "engine/sprite.h"
#include "engine/text.h"
#include "engine/textures.h"

struct PictureLook {
  bool flipX = false, flipY = false;
  bool glow = false;
  float hueTurn = 0;  // degrees
};

// Draws a scene with SDL: in a window, or the same picture into memory.
class Painter {
 public:
  explicit Painter(SDL_Renderer* renderer);               // a window's, which goes with it
  static std::unique_ptr<Painter> inMemory(Size pixels);  // needs no screen
  ~Painter();

  void paint(Node& scene, const Affine& view);  // `view` brings the canvas to pixels, y down
  void paint(Node& scene, Size canvas);         // the canvas fills the whole picture
  Surface photograph();                         // what was painted last
  SDL_Renderer* renderer() const { return renderer_; }

  size_t bytesKept() const { return textures_->bytes(); }

  // ---- for Node::draw: everything in the node's own space, in its colour and opacity

  void bend(const Affine& by) { transform_ = transform_ * by; }  // all that this node draws from now on
  using Look = PictureLook;
  // `part` is the share of the picture that is drawn, from its lower left corner.
  void picture(const Picture& picture, Rect area, Look look = {}, Rect part = {{0, 0}, {1, 1}});
  void nineSlice(const Picture& picture, Size size, const NineSlice::Insets& insets, Look look = {});
  void sector(const Picture& picture, Size size, Vec2 midpoint, float share, bool reverse);  // from 12 o'clock on
  void text(uint64_t look, const std::function<TextBlock()>& block);
  void fill(Size size);

  // Particles and streaks bring their own colours.
  struct Corner {
    Vec2 at;
    Color4B colour;
  };
  void dot(const Picture* picture, Vec2 centre, float size, Color4B colour, bool glow);  // null: a soft round one
  void strip(std::span<const Corner> corners, bool glow);                                // zigzag along the strip

 private:
  struct Item {
    float globalZ;
    Node* node;
    Affine transform;
    float growth;                       // see growth_
    struct SDL_Texture* cut = nullptr;  // what a clipping node shows, already painted, and where
    Rect place = {};
  };
  struct Ink {
    Color4B colour;
    bool glow = false;
  };
  using Texture = Textures::Texture;

  void collect(Node& node, const Affine& parent, std::vector<Item>& items);
  void paintTree(Node& root, const Affine& parent);
  void paintInside(Node& node, const Affine& transform);
  void paintItems(std::vector<Item> items);
  SDL_Texture* sheetOf(const std::vector<Node*>& nodes, Affine transform, Rect area);
  void cutOut(ClippingNode& node, Item& item);
  void clipped(ClippingNode& node, const Affine& transform);
  std::vector<uint32_t> maskOf(Node& stencil, const Affine& transform, const struct SDL_Rect& area);
  Texture& textureOf(const Picture& picture, Size size, float hueTurn, bool exact = false);
  void quad(Texture& texture, Rect source, Rect to, Look look, Ink ink, bool crisp = false);
  bool inSight(Rect own) const;
  Ink ink(bool glow = false) const;

  std::vector<uint32_t> read(const SDL_Rect& area);
  struct Scratch;

  SDL_Renderer* renderer_;
  struct SDL_Surface* memory_ = nullptr;
  std::unique_ptr<Textures> textures_;
  std::unique_ptr<Scratch> scratch_;
  bool cuts_ = false;    // the renderer can blend as cutting out needs it
  float threshold_ = 0;  // of the stencil that is being painted
  Size pixels_;
  Rect sight_;  // what can be seen, in pixels
  Affine transform_;
  float pixelsPerPoint_ = 1;  // of the node
  float growth_ = 1;          // what grows is drawn as fine as it will be, and not anew in each size on its way
  const Node* node_ = nullptr;
};
