/*
 * Fills a box with a winner put together by chance: picture, name and time are drawn independently
 * on each call, and no player record is read.
 */
#include "hub/wheel/winner.h"

#include "core/ui/layout.h"
#include "engine/chance.h"
#include "engine/format.h"

namespace {

constexpr const char* names[] = {
    "William S. Jones", "Liam H. Brown",    "Emma R. Clarke",   "Noah T. Fischer", "Olivia M. Santos",
    "Lucas P. Moreau",  "Ava K. Lindgren",  "Mateo J. Alvarez", "Sofia L. Rossi",  "Ethan W. Parker",
    "Mia C. Novak",     "Arjun D. Mehta",   "Chloe B. Martin",  "Daniel F. Weber", "Aisha N. Rahman",
    "Henry G. Walsh",   "Hana Y. Sato",     "Oscar E. Nilsson", "Grace A. Murphy", "Leo V. Petrov",
    "Isabel Q. Romero", "Samuel O. Okafor", "Nora I. Jensen",
};

}  // namespace

void addWinner(Node* box) {
  picture(box, format("FB_AvtarPIC%d.png", chance::between(0, 11)), {48, 42}, {.fit = 56});
  // The upper bound is the last index, so names can be added or removed as long as one is left.
  playerWords(box, names[chance::between(0, int(std::size(names)) - 1)], 41, {195, 41}, {85, 56}, CMNTextColor);
  text(box, filledIn("%d min ago", chance::between(5, 20)), {85, 26}, 30, {195, 30},
       {.colour = {206, 165, 161}, .anchor = {0, 0.5f}, .align = Align::Left});
}
