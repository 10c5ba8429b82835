/*
 * Sets off bursts of sparks at random points along the edges, first after 0.3 seconds and then at
 * most every 0.5 seconds, reusing four pairs of particle systems.
 */
#include "hub/deals/edge_sparks.h"

#include <algorithm>
#include <array>

#include "core/sound.h"
#include "core/ui/layout.h"
#include "engine/chance.h"

namespace {

class EdgeSparks : public Node {
 public:
  void build() override {
    for (Blast& blast : blasts)
      blast = {sparks(this, "RD_OfferBlast1.plist", Vec2{}), sparks(this, "RD_OfferBlast2.plist", Vec2{})};
    once(0.3f, "first", [this] {
      playSound("OFFER POPUP SPARKLE.mp3");
      next();
      every(0.5f, "next", [this](float) { next(); });
    });
  }

 private:
  using Blast = std::array<ParticleSystem*, 2>;

  void next() {
    constexpr struct {
      Vec2 low, high;
    } sides[] = {{{20, 520}, {1136, 620}}, {{1036, 20}, {1136, 620}}, {{20, 20}, {1136, 120}}, {{20, 20}, {120, 620}}};
    // Both halves of a pair wait 2.5 seconds, so asking the first is enough. With all four pairs
    // busy the turn is skipped and count stays.
    const auto free = std::ranges::find_if(blasts, [](const Blast& blast) { return blast[0]->idle(); });
    if (free == blasts.end()) return;
    // As count goes up first, the order is right, bottom, left, top.
    const auto& [low, high] = sides[++count % 4];
    const Vec2 at{chance::between(low.x, high.x), chance::between(low.y, high.y)};
    for (ParticleSystem* each : *free) {
      each->position = at;
      each->restart();
      each->run(wait(2.5f));
    }
  }

  std::array<Blast, 4> blasts{};
  size_t count = 0;
};

}  // namespace

void addEdgeSparks(Node* parent) { parent->add<EdgeSparks>(50); }
