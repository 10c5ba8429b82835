#include "engine/device.h"

#include <SDL.h>

#include <memory>

std::string device::language() {
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> preferred(SDL_GetPreferredLocales(), SDL_free);
  const std::string language = preferred && preferred->language ? preferred->language : "en";
  // Android has names of its own for Indonesian and Filipino.
  return language == "in" ? "id" : language == "\xAD\x05" ? "fil" : language;
}
