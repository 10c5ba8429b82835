/*
 * A weak editTeam that opens nothing on the node.
 */
#include "social/services.h"

[[gnu::weak]] void editTeam(Node*) {}
