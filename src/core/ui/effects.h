#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/node.h"
#include "engine/skeleton.h"

// ---- feedback and entrances
void TapEffect(Node* node, float delay = 0);  // a squash, unless the node is doing something already
void RZPopupJellyEffect(Node* node, float delay);
void RZPopupJellyEffect(Node* node, float delay, float scale);
void JQ1PopupOtherEntryEffect(Node* node, float delay, float duration);
void ExitPopup(Node* node, float duration);  // fades it with all its descendants

// ---- decoration
void addGliter(Node* parent, std::vector<Vec2> positions, bool coin, float scale);  // a sparkle that hops about
void glitterOver(Node* backdrop, std::vector<Vec2> positions, float scale);         // by places on one of 1436 x 854
void LevelCompleteParticle(Node* parent, int z);                                    // confetti from both corners
void removePopupGlowAndParticle(Node* node);

// ---- steps for action sequences
Action SoundAction(std::string file, float duration, bool loop = false);  // the sound ends with the step
Action TagChange(int tag);
Action ZorderLocal(int z);
Action ZorderGlobal(float z);

// ---- skeletons
void HideSlot(Skeleton* figure, std::string_view slot);
void ShowSlot(Skeleton* figure, std::string_view slot);
void HideSlotSubStr(Skeleton* figure, std::string_view part);  // every slot whose name holds it
void ShowSlotSubStr(Skeleton* figure, std::string_view part);
void hideRoundBody(Skeleton* cook);  // the cooks have a second body, for round frames
float GetAnimationDuration(const Skeleton* figure, std::string_view animation);  // 0 when there is none

void applyGlobalZOrderToChildren(Node* node);  // its own, all the way down
void applyLocalZOrderToChildren(Node* node);
