/*
 * A weak setter that drops the ingredient value it is given.
 */
#include "events/services.h"

[[gnu::weak]] void setSDEIngredientValue(int, int) {}
