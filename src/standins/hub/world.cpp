/*
 * Weak world screen: none is made, and it never counts as open.
 */
#include "hub/services.h"

[[gnu::weak]] Node* addWorldScreen(Node*) { return nullptr; }
[[gnu::weak]] void enterWorldScreen(Node*) {}
[[gnu::weak]] bool isWorldScreenOpen(const Node*) { return false; }
[[gnu::weak]] void closeWorldScreen(Node*) {}
