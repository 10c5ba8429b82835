/*
 * Plays what the waffle machines and the mixer do while they cook, by finding the tagged parts of
 * a piece and running timed actions on them. bake pours the batter, then closes the door and
 * starts the countdown; openMachine clears that scene away when the waffle is done. The main steps
 * are shares of the cooking time passed in, so a faster machine plays the same scene at a higher
 * speed. Actions run on after the functions return, which is why their callbacks hold copies.
 */
#include "core/keys.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "engine/progress.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/keys.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck01/waffle.h"

namespace truck1 {

namespace {

void flash(Node* node, float seconds) { node->run(sequence(show(), wait(seconds), hide())); }

// Three, two, one while the waffle bakes behind the closed door.
void countDown(Piece* machine, float seconds) {
  Piece* sign = findPart(machine, Sign);
  // Each number takes a quarter of the time, 0.05 to grow and 0.2 to stand: 2.5 seconds each for a
  // 10 second bake.
  const auto next = [=](const char* picture) {
    return sequence(call([=] {
                      sign->setPicture(picture);
                      sign->visible = true;
                      sign->scale = 0;
                    }),
                    scaleTo(0.05f * seconds, 1), wait(0.2f * seconds));
  };
  sign->run(sequence(next("RZ1T1_WaffleMachineProgress3.png"), next("RZ1T1_WaffleMachineProgress2.png"),
                     next("RZ1T1_WaffleMachineProgress1.png")));
  auto* ring = machine->child<ProgressTimer>(Countdown);
  ring->visible = true;
  ring->setPercent(0);
  ring->run(progressTo(0.7f * seconds, 100));
}

void closeMachine(Piece* machine, float seconds) {
  findPart(machine, Door)->setPicture("RZ1T1_WaffleMachineDoorClose.png");
  playSound("OVENDOOR_TRUCK2.mp3");
  machine->run(SoundAction("OVENRUN_TRUCK2.mp3", 0.8f * seconds));
  pulse(machine);
  countDown(machine, seconds);
}

}  // namespace

// A spoon drops two dabs of batter, then the door closes.
void bake(Kitchen&, Piece* machine, float seconds) {
  std::vector<Node*> dabs;
  for (Node* child : findPart(machine, Raw)->children())
    if (child->tag == Dab) dabs.push_back(child);
  // Back to nothing before each bake, since the last one left them at full size.
  for (Node* dab : dabs) {
    dab->visible = true;
    dab->scale = 0;
  }

  Piece* spoon = findPart(machine, Spoon);
  const float moment = 0.05f * seconds;
  const auto pour = [=](Node* dab) {
    return sequence(rotateTo(moment, -3), call([=] {
                      flash(findPart(spoon, Pour), moment);
                      dab->run(scaleTo(moment, 1));
                    }),
                    rotateTo(0.6f * moment, 0), wait(moment));
  };
  const Vec2 aside = spoon->home() + Vec2{20, 10};
  spoon->visible = true;
  spoon->position = aside;
  findPart(spoon, Drop)->run(scaleTo(3 * moment, 0.3f));
  // The moves, turns and waits before the door closes add up to 7.2 moments, so in a 10 second
  // bake it shuts after 3.6 seconds.
  spoon->run(sequence(moveTo(moment, spoon->home()), pour(dabs[0]), moveTo(moment, {67, 74}), pour(dabs[1]), call([=] {
                        dabs[2]->scale = dabs[3]->scale = 1;
                        closeMachine(machine, seconds);
                      }),
                      moveTo(0.4f * moment, aside), hide()));
}

void openMachine(Kitchen&, Piece* machine) {
  blow(machine, Steam, false);
  findPart(machine, Door)->setPicture("RZ1T1_WaffleMachineDoorOpen.png");
  // Both are stopped as well as hidden, so that a countdown still running can't make the sign
  // visible again.
  for (Node* part : {static_cast<Node*>(findPart(machine, Sign)), machine->child(Countdown)}) {
    part->stopActions();
    part->visible = false;
  }
  for (Node* child : findPart(machine, Raw)->children())
    if (child->tag == Dab) child->visible = false;
  playSound("OVENDOOR_TRUCK2.mp3");
}

// The first time that food burns, the chef tells how to get rid of it, also to who has skipped a lesson: with all
// machines blocked his level would never end.
void explainBurning(Kitchen& k, Piece* machine) {
  // A third goal type is the shift's extra rule, and such shifts get no hint.
  if (plan.LevelGoalType.size() > 2 || key::IsBurnHintFirstTime || !key::Setting_HintEnable) return;
  // Marked as told only if the panel reports success; otherwise the next burnt waffle tries again.
  if (k.topPanel->explainBurning(machine->identity, k.centreOf(machine))) key::IsBurnHintFirstTime = true;
}

void mix(Kitchen&, Piece* mixer, float seconds) {
  findPart(mixer, Switch)->setPicture("Rz1T1_DrinkMixer_On.png");
  pulse(mixer, {0, 0.03f}, 0.07f);
  rock(findPart(mixer, Cap), 2, 0.1f);

  Piece* whirl = findPart(mixer, Whirl);
  whirl->visible = true;
  whirl->opacity = 0;
  loop(whirl, "Rz1T1_DrinkMixer_Anim%d.png", 0, 1, 0.1f);
  whirl->run(fadeIn(0.7f * seconds));
  pulse(whirl, {0, 0.1f});

  Piece* milk = findPart(mixer, Milk);
  milk->visible = true;
  milk->opacity = 200;
  // In 4 seconds the milk holds for 2 and fades for 2, while the whirl reaches full strength at
  // 2.8.
  milk->run(sequence(wait(seconds / 2), fadeOut(seconds / 2)));
  for (Node* fruit : mixer->children())
    if (fruit->tag == Fruit) {
      fruit->visible = true;
      // The offset is empty, so fruit lands where it began, and a random time for each keeps them
      // out of step.
      fruit->run(forever(jumpBy(chance::between(0.2f, 0.4f), {}, 5)));
    }
}

}  // namespace truck1
