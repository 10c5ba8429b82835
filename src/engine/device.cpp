#include "engine/device.h"

#include <SDL.h>

#include <memory>

std::string device::language() {
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> preferred(SDL_GetPreferredLocales(), SDL_free);
  return preferred && preferred->language ? preferred->language : "en";
}
