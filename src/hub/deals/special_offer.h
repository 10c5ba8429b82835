#pragma once

#include <optional>

#include "core/goods/rewards.h"

// The store may answer when the next offer is on: the player gets what he saw.
void rememberSpecialOffer();  // the present one is on show
std::optional<Gifts> boughtSpecialOffer();
