/*
 * Turns a Link into an address, opens it outside the game or shows it as text; whatever is opened
 * goes through open(), which first puts up the loading sign and sets the delay for app-open ads.
 */
#include "core/links.h"

#include "bridge/host.h"
#include "engine/window.h"

namespace {

// Stand-ins, too, until the publisher's pages are known.
constexpr const char* addresses[] = {
    "https://chat.example.com/support", "https://www.example.com/privacy", "https://www.example.com/terms",
    "https://facebook.example.com",     "https://instagram.example.com",   "https://youtube.example.com",
    "https://twitter.example.com",      "https://store.example.com/game",  "https://store.example.com/games",
};

void open(const std::string& address) {
  demoClass::ShowInAppLoading(0.3f);
  demoClass::SetAppOpenAdsNeedToDisplay(2.5f);
  window::openAddress(address);
}

}  // namespace

// The enum's value is the index, so the table must keep the order of Link and have an entry for
// each.
std::string addressOf(Link link) { return addresses[int(link)]; }
void openLink(Link link) { open(addressOf(link)); }
void openStorePage(const std::string& package) { open("https://play.google.com/store/apps/details?id=" + package); }

std::string shownAddress(Link link) {
  const std::string address = addressOf(link);
  return address.substr(address.find("//") + 2);
}

Node* supportLine(Node* parent, At at) {
  auto* line = parent->add<RichText>(1);
  line->push({MultiLanguage("Live Support") + ": ", HouseFont, 20, {}});
  line->push({shownAddress(Link::Support), HouseFont, 20, {120, 200, 255}, false, true});
  line->position = at.on(*parent);
  return line;
}

RichText* underlined(Node* parent, const std::string& words, At at, float size, Color4B colour, Size box) {
  auto* line = parent->add<RichText>(0, -1, box);
  line->align = Align::Centre;
  line->valign = VAlign::Centre;
  // The house font is used for language 0 alone; the others get the system's font.
  line->push({MultiLanguage(words), LanguageID == 0 ? HouseFont : SystemFontName, size, colour, false, true});
  line->position = at.on(*parent);
  return line;
}
