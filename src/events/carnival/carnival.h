#pragma once

#include <memory>

struct Prize;
class Node;
class Scene;

// The mini game: customers at a counter of sixteen foods, served against the clock. Of its 15 levels five bring a
// present, once.
namespace carnival {

constexpr int levels = 15, rewardLevels[] = {1, 3, 6, 10, 15};

int level();  // the next one to be played
int customersOf(int level);

// The present level was won. Its present, to be awarded in the same frame; null: none.
const Prize* win();

std::unique_ptr<Scene> play();
void openResult(Node* play, bool won, int served);
void leave(Node* screen, bool again);  // back to the map, where the start opens once more

}  // namespace carnival
