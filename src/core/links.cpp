#include "core/links.h"

#include "bridge/host.h"
#include "engine/window.h"

namespace {
// Stand-ins, too, until the publisher's pages are known.
constexpr const char* addresses[] = {
    "https://chat.example.com/support", "https://www.example.com/privacy", "https://www.example.com/terms",
    "https://facebook.example.com",     "https://instagram.example.com",   "https://youtube.example.com",
    "https://twitter.example.com",      "https://store.example.com/game",
};
}  // namespace

void openLink(Link link) {
  demoClass::SetAppOpenAdsNeedToDisplay(2);
  window::openAddress(addresses[int(link)]);
}

Node* supportLine(Node* parent, At at) {
  auto* line = parent->add<RichText>(1);
  const std::string address = addresses[int(Link::Support)];
  line->push({MultiLanguage("Live Support") + ": ", HouseFont, 20, {}});
  line->push({address.substr(address.find("//") + 2), HouseFont, 20, {120, 200, 255}, false, true});
  line->position = at.on(*parent);
  return line;
}
