#include "engine/particles.h"
#include "engine/skeleton.h"
#include "tests/engine/stage.h"

namespace {

struct FiguresTest : StageTest {
  void run(float seconds) { frames(int(seconds * 60 + 0.5f)); }
};

TEST_F(FiguresTest, QueuedAnimationsWaitForTheOneBefore) {
  auto* chef = director::scene()->add<Skeleton>(0, -1, "Chef.skel");
  chef->finished = [&](int, const std::string& animation) { heard += animation + " "; };
  chef->setAnimation(0, "Idle", true);
  run(2.5f);
  chef->addAnimation(0, "Clap", false);  // the loop is not cut short
  chef->addAnimation(0, "Wave", false, 0.2f);
  run(0.25f);
  EXPECT_EQ(chef->current(0), "Idle");
  run(0.3f);
  EXPECT_EQ(chef->current(0), "Clap");
  run(0.2f);
  EXPECT_EQ(chef->current(0), "Wave");
  run(3);
  EXPECT_EQ(chef->current(0), "Wave");  // stays on its last picture
  EXPECT_FALSE(chef->hasQueued(0));
  EXPECT_EQ(heard, "Idle Idle Idle Wave ");
}

TEST_F(FiguresTest, AMissingSkeletonHasNoAnimations) {
  pictures::hide("Nobody.skel");
  auto* nobody = director::scene()->add<Skeleton>(0, -1, "Nobody.skel");
  EXPECT_EQ(nobody->duration("Idle"), 0);
  EXPECT_EQ(nobody->bone("Object"), nullptr);
  nobody->setAnimation(0, "Idle", true);
  nobody->addAnimation(0, "Walk", true);
  run(0.1f);
  EXPECT_EQ(nobody->current(0), "Walk");
}

TEST_F(FiguresTest, ABurstOfParticlesEndsAndCanBeRepeated) {
  auto* stars = director::scene()->add<ParticleSystem>(0, -1, "MSPlayBlastStar.plist");
  run(0.3f);
  EXPECT_FALSE(stars->emitting());
  EXPECT_GT(stars->alive(), 0);
  run(2);
  EXPECT_EQ(stars->alive(), 0);
  stars->restart();
  run(0.1f);
  EXPECT_GT(stars->alive(), 0);
}

}  // namespace
