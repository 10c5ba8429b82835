/*
 * Edits comma-separated lists of ids by splitting them and comparing whole pieces.
 */
#include "core/ids.h"

#include <algorithm>
#include <sstream>
#include <unordered_set>

namespace {

// Each once. Others write these lists, too, and a long one must not keep the game.
std::vector<std::string> pieces(const std::string& list) {
  // ",u1234,,u5678,u1234" gives u1234 and u5678, in order of first appearance.
  std::vector<std::string> all;
  std::unordered_set<std::string> known;
  std::istringstream text(list);
  for (std::string id; std::getline(text, id, ',');)
    if (!id.empty() && known.insert(id).second) all.push_back(id);
  return all;
}

}  // namespace

std::vector<std::string> ids(const std::string& list) {
  constexpr size_t shortest = 4;
  std::vector<std::string> all = pieces(list);
  std::erase_if(all, [](const std::string& id) { return id.size() < shortest; });
  return all;
}

bool holds(const std::string& list, const std::string& id) {
  // The plain search quickly rules out most absent ids; the split then tells "u1234" from
  // "u12345".
  return list.find(id) != std::string::npos && std::ranges::count(pieces(list), id) > 0;
}

std::string with(const std::string& list, const std::string& id) { return holds(list, id) ? list : list + "," + id; }

std::string withNewest(const std::string& list, const std::string& id, size_t most) {
  std::string all = with(list, id);
  // Removes one id per call, up to the second comma: ",a,b,c" becomes ",b,c".
  if (pieces(all).size() > most) all.erase(0, all.find(',', 1));
  return all;
}

// Also drops repeats and empty pieces, and leaves "" when nothing remains.
std::string without(const std::string& list, const std::string& id) {
  std::string rest;
  for (const std::string& each : pieces(list))
    if (each != id) rest += "," + each;
  return rest;
}
