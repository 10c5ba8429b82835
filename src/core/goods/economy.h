#pragma once

#include <string>

class Label;
class Node;

// Small questions that shops, offers and popups ask.
int getInAppQuantity();
bool isInAppRunning();  // a purchase or a reward is on its way: the back key waits
bool isSettingHintEnable();
bool isSettingNotificationEnable();
std::string getInAppIDStr(const std::string& flag);  // "YES" + product id -> the product id
std::string getAchievementId(int which);             // of the platform's achievements service, 0 and 1
float getTruckDownloadSize(int truck, bool all);     // MB still to download

// Makes a price button an offer: the full price struck through below, and a tag with the percentage.
void CreateLabelWithOffPrice(Label* price, Node* button, int percent, bool showTag);
void AchievementUnlocked(Node* node, const std::string& title);  // the banner, unless a hint is on screen
