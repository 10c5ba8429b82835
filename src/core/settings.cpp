/*
 * Reads a saved flag and clears it, so that a second take gives false.
 */
#include "core/settings.h"

bool take(const std::string& flag) {
  if (!store::getBool(flag)) return false;
  store::set(flag, false);
  return true;
}
