/*
 * Plays skeletons and particles on the stage and checks what they show after a given time. Names
 * of animations, positions of bones and whole painted pictures serve as evidence. Figures change
 * only while frames are stepped, so each check follows a call of run().
 */
#include "engine/painter.h"
#include "engine/particles.h"
#include "engine/skeleton.h"
#include "tests/engine/stage.h"

namespace {

struct FiguresTest : StageTest {
  // The half rounds to the nearest frame; cutting alone would turn 17.99 frames into 17.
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
  // Idle is reported at the end of each round, the third time just before Clap takes over. Clap is
  // missing because Wave replaces it 0.2 seconds after its start, before it has ended.
  EXPECT_EQ(heard, "Idle Idle Idle Wave ");
}

TEST_F(FiguresTest, AFigureMovesOnAfterWeeks) {
  for (const char* animation : {"Idle", "Angry"}) {
    auto *old = root->add<Skeleton>(0, -1, "zari.skel"), *young = root->add<Skeleton>(0, -1, "zari.skel");
    for (Skeleton* each : {old, young}) each->setAnimation(0, animation, true);
    // Fourteen days in seconds. Floats of this size lie 0.125 apart, so a sixtieth of a second
    // added to one would vanish and the figure would freeze.
    old->update(1'210'000);  // whole steps, and whole breaths
    run(0.3f);
    EXPECT_NEAR(old->bone("Object")->rotation, young->bone("Object")->rotation, 0.1f);
    EXPECT_NEAR(old->bone("Object")->scale.y, young->bone("Object")->scale.y, 0.001f);
  }
}

TEST_F(FiguresTest, AMissingSkeletonHasNoAnimations) {
  pictures::hide("Nobody.skel");
  auto* nobody = director::scene()->add<Skeleton>(0, -1, "Nobody.skel");
  EXPECT_EQ(nobody->duration("Idle"), 0);
  EXPECT_FALSE(nobody->bone("Object"));
  nobody->setAnimation(0, "Idle", true);
  nobody->addAnimation(0, "Walk", true);
  run(0.1f);
  // An animation of a missing skeleton lasts 0 seconds, so even a looped one gives way to the next
  // at once.
  EXPECT_EQ(nobody->current(0), "Walk");
}

TEST_F(FiguresTest, AStillPictureTellsWhatAFigureFeelsAndWhetherAPresentIsEmpty) {
  const auto painter = Painter::inMemory({200, 400});
  const auto seen = [&](const char* name, std::initializer_list<const char*> animations) {
    auto* figure = root->add<Skeleton>(0, -1, name);
    // The box is measured while the figure is at the origin; taking away its centre puts the
    // figure in the middle of the picture, wherever its own origin lies.
    figure->position = Vec2{100, 200} - figure->box().centre();
    for (const char* animation : animations) {
      figure->setAnimation(0, animation, true);
      run(1);
    }
    painter->paint(*director::scene(), Size{200, 400});
    // Already painted, and it must not show up in the next picture.
    figure->remove();
    return painter->photograph().pixels;
  };
  const auto full = seen("ChestBox.skel", {"Idle_0"}), empty = seen("ChestBox.skel", {"OpneIdle"});
  EXPECT_TRUE(full != empty);
  EXPECT_TRUE(seen("ChestBox.skel", {"Chest_Open", "OpneIdle"}) == empty);
  // Who walks away takes along what he felt last.
  const auto walking = seen("zari.skel", {"Walk"}), storming = seen("zari.skel", {"Angry", "Walk"});
  EXPECT_TRUE(storming != walking);
  EXPECT_TRUE(storming != seen("zari.skel", {"Happy", "Walk"}));
  // Idle in between ends the mood, so the walk looks as if Angry had never been played.
  EXPECT_TRUE(seen("zari.skel", {"Angry", "Idle", "Walk"}) == walking);
  // One without such a look doesn't turn into what the catalogue shows for unknown names.
  EXPECT_TRUE(seen("Worker.skel", {"Idle_0"}) == seen("Worker.skel", {"OpneIdle"}));
}

TEST_F(FiguresTest, ABurstOfParticlesEndsAndCanBeRepeated) {
  auto* stars = director::scene()->add<ParticleSystem>(0, -1, "MSPlayBlastStar.plist");
  run(0.3f);
  // Nothing new is sent out any more, but what was sent out is still in flight.
  EXPECT_FALSE(stars->emitting());
  EXPECT_GT(stars->alive(), 0);
  run(2);
  EXPECT_EQ(stars->alive(), 0);
  stars->restart();
  run(0.1f);
  EXPECT_GT(stars->alive(), 0);
}

}  // namespace
