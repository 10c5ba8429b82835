/*
 * Walks six reusable characters between two doors and four counter slots and keeps their skeletons
 * animated. CustomerLayer picks a free one by one of three fixed orders, sends him in with walkIn
 * and later reaches him by slot through standingAt. `active` says that he holds a slot, `walking`
 * that he is on the move; he can be picked again once both are false.
 */
#include "play/customers.h"

#include <algorithm>
#include <utility>

#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"

namespace {

constexpr float SkeletonScale = 0.8f;
constexpr float LeftDoor = -500, RightDoor = 1300;

const char* animationOf(Mood mood) { return mood == Angry ? "Angry" : mood == Sad ? "Sad" : "Idle"; }

}  // namespace

Character::Character(int person) : person(person) { name = "Character"; }

void Character::build() {
  static constexpr const char* names[] = {"zari", "Rezaz", "vidozi", "Deduzi", "Grandfather", "Grandmother"};
  const std::string who = names[person];
  skeleton = add<Skeleton>(1, -1, who + ".skel", who + ".atlas");
  skeleton->scale = SkeletonScale;
  skeleton->setAnimation(0, "Idle", false);
}

void Character::update(float) {
  // Adds only when nothing is queued behind the running animation, so the queue doesn't grow from
  // frame to frame.
  if (!skeleton->current(0).empty() && skeleton->hasQueued(0)) return;
  if (walking) return skeleton->addAnimation(0, "Walk", false);
  if (mood != Calm) return skeleton->addAnimation(0, animationOf(mood), false);
  for (const char* idle : {"Idle", "Idle", "Idle_EB", "Idle"}) skeleton->addAnimation(0, idle, false);
}

void Character::feel(Mood now) {
  // The mood is stored even while he walks, but the walk isn't broken off for it; update picks the
  // matching animation later.
  if (std::exchange(mood, now) == now || walking) return;
  skeleton->setAnimation(0, animationOf(mood), false);  // at once: he may not stay much longer
}

void Character::cheer() {
  skeleton->setAnimation(0, mood == Calm ? "FullHappy" : "Happy", false);
  mood = Calm;
}

void Character::face(bool left) { skeleton->scale.x = left ? -SkeletonScale : SkeletonScale; }

void Character::walkIn(int slot, Vec2 to, float seconds, bool fromRight) {
  stopActions();
  active = walking = true;
  place = slot;
  mood = Calm;
  cameFromRight = fromRight;
  setZ(3);
  face(fromRight);
  skeleton->setAnimation(0, "Idle", false);  // what he felt at his last visit is forgotten
  skeleton->setAnimation(0, "Walk", true);
  updateEveryFrame();
  position = parked;
  const float start = fromRight ? RightDoor + WidthAdjust : LeftDoor;  // out of sight on long phones, too
  // The `::` reaches the action, since inside the class `place` is the slot number.
  run(sequence(::place({start, to.y}), moveTo(seconds, to), wait(0.1f), call([this] {
                 walking = false;
                 face(false);
                 setZ(5);
                 skeleton->setAnimation(0, format("Random-%d", chance::between(1, 3)), false);
                 skeleton->addAnimation(0, "Idle", false);
               })));
}

void Character::walkOut() {
  const float seconds = 2 * CustomerLayer::wayFromDoor(place, !cameFromRight);
  stopActions();
  // standingAt stops finding him now, so the slot can take the next customer, while `walking`
  // keeps him from being picked before he has left.
  active = false;
  walking = true;
  setZ(1);
  face(cameFromRight);
  skeleton->setAnimation(0, "Walk", true);
  run(sequence(wait(0.3f), moveBy(seconds, {cameFromRight ? -RightDoor : RightDoor, 0}),
               call([this] { walking = false; })));
}

float CustomerLayer::wayFromDoor(int slot, bool right) {
  const float door = right ? RightDoor : LeftDoor;
  // Both differences have the same sign, so the share is positive. Slot 0 is 1092 from the right
  // door and slot 2 is 674: that gives 1.62, which walkOut turns into 3.24 s.
  return (CustomerPOS[slot].x - door) / (CustomerPOS[2].x - door);
}

void CustomerLayer::build() {
  for (int person = 0; person < 6; ++person) {
    characters[person] = add<Character>(3, -1, person);
    characters[person]->position = parked;
  }
  static constexpr std::array<std::array<int, 6>, 3> orders{
      {{0, 1, 2, 3, 4, 5}, {1, 0, 3, 2, 5, 4}, {3, 5, 4, 2, 0, 1}}};
  order = chance::pick(orders);
}

int CustomerLayer::getNextCharacter() {
  // The cursor stays on the one found, so createCustomer must make him busy before the next call,
  // or he is returned again. After the last index it goes back to 0. A -1 says that those from the
  // cursor on are busy; earlier ones may be free.
  for (size_t at = cursor; at < order.size(); ++at) {
    if (!characters[order[at]]->isFree()) continue;
    cursor = at == order.size() - 1 ? 0 : at;
    return order[at];
  }
  // The search doesn't wrap around, so that the same faces don't come back at once.
  if (cursor == order.size() - 1) cursor = 0;
  return -1;
}

void CustomerLayer::createCustomer(int character, int slot, float seconds, bool fromRight) {
  characters[character]->walkIn(slot, CustomerPOS[slot], seconds, fromRight);
}

Character* CustomerLayer::standingAt(int slot) const {
  const auto found =
      std::ranges::find_if(characters, [&](const Character* one) { return one->active && one->place == slot; });
  return found == characters.end() ? nullptr : *found;
}

void CustomerLayer::changeCustMood(int slot, Mood mood) {
  if (Character* customer = standingAt(slot)) customer->feel(mood);
}

void CustomerLayer::cheer(int slot) {
  if (Character* customer = standingAt(slot)) customer->cheer();
}

void CustomerLayer::CustomerOut(int slot) {
  if (Character* customer = standingAt(slot)) customer->walkOut();
}
