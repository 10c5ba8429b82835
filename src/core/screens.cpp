/*
 * Keeps a table from screen tags to the functions that open them, and answers has() and open()
 * from it. ListScreen constructors fill it at start-up; replacements are looked up first. A tag
 * listed twice ends the program.
 */
#include "core/screens.h"

#include <cstdio>
#include <cstdlib>
#include <map>

#include "engine/this_run.h"

namespace {

using Openers = std::map<int, ScreenOpener>;
// Inside a function, so the table exists as soon as the first ListScreen of another file needs it
// during static initialisation.
Openers& listed() {
  static Openers all;
  return all;
}
Openers replaced;
const OfThisRun replacedRun{replaced};

const ScreenOpener* opener(int tag) {
  for (const Openers* openers : {&replaced, &listed()})
    if (const auto found = openers->find(tag); found != openers->end()) return &found->second;
  return nullptr;
}

}  // namespace

ListScreen::ListScreen(int tag, ScreenOpener opener) {
  if (listed().emplace(tag, std::move(opener)).second) return;
  std::fprintf(stderr, "Two screens have the tag %d (core/tags.h)\n", tag);
  std::_Exit(1);  // before the game has begun
}

namespace screens {

void replace(int tag, ScreenOpener opener) { replaced[tag] = std::move(opener); }
bool has(int tag) { return opener(tag); }

Node* open(int tag, ScreenCall call) {
  const ScreenOpener* found = opener(tag);
  if (!found || !call.parent) return nullptr;
  if (call.tag == 0) call.tag = tag;
  return (*found)(call);
}

}  // namespace screens
