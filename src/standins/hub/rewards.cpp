/*
 * A weak howToPlay that opens nothing over the popup.
 */
#include "hub/services.h"

[[gnu::weak]] void howToPlay(Popup*, int) {}
