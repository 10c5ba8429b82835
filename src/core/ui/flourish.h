#pragma once

#include <string>
#include <vector>

#include "engine/geometry.h"

class Label;
class MSSprite;
class Node;
class Skeleton;

// Small effects that many screens share.
namespace Common {
void HintForItems(Node* parent, MSSprite* item);  // sparkles around a new kitchen item, once
void PopupExitEffectCommon(Node* popup, Node* companion);
void addVideoButtonEffect(Node* button);
void addHardLevelEffect(Node* thumbnail);
void NewTruckOpenEffect(const std::vector<Vec2>& places, const std::vector<float>& scales, Node* parent, Vec2 burst,
                        const std::vector<MSSprite*>& pop);
int ChangeLabelVal(Label* label, int value, int mode, float delay);  // counts there in ten steps; seconds it takes
void OpenWithOpacity(Node* node, float delay);
void addLightWithFrame(const std::string& prefix, Node* parent, Vec2 at, int first, int last, float frame, int z,
                       float scale);
void addImageWithGlow(const std::string& picture, const std::string& glow, Node* parent, Vec2 at, float pause, int z,
                      float scale);
Skeleton* addSkeleton(int character, Node* parent, const std::string& animation, Vec2 at, int z, float scaleX,
                      float scaleY);  // characters 1 to 19 of the market
void pauseResumeRecursive(Node* node, bool pause);
}  // namespace Common
