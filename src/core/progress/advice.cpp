/*
 * Puts together the texts that a loading screen can draw from. adviceFor() chooses the first part
 * by level and step: a large pool above level 11, and a few texts or just one up to there. It then
 * adds the general tips in always, so the list is never empty. The size of the first part decides
 * how often a text that fits the moment comes up among the general ones.
 */
#include "core/progress/advice.h"

namespace {

constexpr const char* practised[] = {
    "Upgrade items to earn more coins",
    "Upgrade items to earn more combos",
    "Upgrade items to serve customer quickly and earn more coins.",
    "Watch Double coins ads to earn more coins to upgrade items.",
    "Finish all 3 levels to earn more coins.",
    "Make item first before customer come.",
    "Follow the hint to learn how to cook recipes.",
    "Follow the hint to understand the Game Play!",
    "Great Job, Let us guide you to the next level!",
    "serve customer first who loosing patients!",
    "Upgrade items regularly to pass level easily!",
    "Hard Level ? Pause the game and select booster to pass the level!",
    "Having Problem with the game ? Connect with Support from the Setting menu for help!",
    "Sign into Google to save your game progress!",
    "Visit the world map to discover NEW cities!",
    "Get Coin by Completing Daily Challenge !",
    "Get Boosts by completing daily quests!",
    "Need Coins? Play the pink Extra Shift Levels!"};

// Joins the practised texts from level 21 on.
constexpr const char* withBoosters[] = {"Use the Price Doubler boost to double your earned coins !",
                                        "Use the Insta cook booster to Cook all dishes instantly !",
                                        "Use the booster to complete any levels without difficulty !"};

// One text about burning food stands here twice, which doubles its share; removing the repeat
// would change the odds.
constexpr const char* always[] = {
    "Trash an unusable dish to free up space for more food.", "Use the burn-proof booster to keep food from burning.",
    "Lollipops- increased wait time for a customer.",         "Upgrade ingredients to earn more coins.",
    "Use auto serve to serve customer automatically.",        "Trash dish of food to make space for burning food.",
    "Lollipop:: increase waiting time of a customer.",        "Trash dish of food to make space for burning food.",
    "Tough level?? Purchase booster from pause panel.",       "Create more combos by serving customers QUICKLY!",
    "Go crazy with multiple boosters and SEE WHAT HAPPENS !", "Upgrade food item to earn more coins.",
    "Collect all the key to unlock a new restaurant.",        "Tough level? Purchase boosters from the pause menu."};

// For step 0 below level 12, except at level 1, which has a single hint of its own.
constexpr const char* fromTheStart[] = {
    "Make item first before customer come.", "Sign into Google to save your game progress!",
    "serve customer first who loosing patients!", "Finish all 3 levels to earn more coins.",
    "Follow the hint to understand the Game Play!"};

// For the first eleven levels: after a won level, and after another loading screen.
constexpr struct {
  // Step 2 takes afterLevel; the other steps except 0 take afterLoading.
  const char *afterLevel, *afterLoading;
} firstLevels[] = {
    {"Great Job, Let us guide you to the next level!", "Make item first before customer come."},
    {"Sign into Google to save your game progress!", "Follow the hint to learn how to cook recipes."},
    {"Upgrade items to serve customer quickly and earn more coins.", "Follow the hint to understand the Game Play!"},
    {"Great Job, Let us guide you to the next level!", "Make item first before customer come."},
    {"Finish all 3 levels to earn more coins.", "Follow the hint to learn how to cook recipes."},
    {"Great Job, Let us guide you to the next level!", "Upgrade items to earn more coins"},
    {"Focus on special target to complete the level!", "Follow the hint to understand the Game Play!"},
    {"Finish all Key levels to Complete the Food Truck !", "Follow the hint to learn how to cook recipes."},
    {"Upgrade items regularly to pass level easily!", "Follow the hint to learn how to Make a Combo."},
    {"Watch Double coins ads to earn more coins to upgrade items.", "Finish all 3 levels to earn more coins."},
    {"Finish all Key levels to Complete the Food Truck !", "Follow the hint to learn how to cook recipes."}};

// N comes from the array itself, so a text can be added to a list without keeping a count
// anywhere.
template <size_t N>
void append(std::vector<std::string>& list, const char* const (&more)[N]) {
  list.insert(list.end(), more, more + N);
}

}  // namespace

std::vector<std::string> adviceFor(int level, int step) {
  std::vector<std::string> list;
  // 11 is the number of rows in firstLevels, and the row lookup below relies on it: a higher limit
  // here needs more rows there.
  if (level > 11) {
    append(list, practised);
    // Levels 12 to 20 have 18 + 14 = 32 texts to draw from, and from 21 on it is 35 with these
    // three.
    if (level >= 21) append(list, withBoosters);
  } else if (step == 0) {
    // Tested before the level's lower bound, so a level below 1 also gets the five texts of
    // fromTheStart when the step is 0.
    if (level == 1)
      list = {"Follow the hint to understand the Game Play!"};
    else
      append(list, fromTheStart);
  } else if (level >= 1) {
    // Levels count from 1 and rows from 0. The conditions above leave only levels 1 to 11 here, so
    // the index runs from 0 to 10.
    const auto& row = firstLevels[level - 1];
    // Level 3 after a win gets "Upgrade items to serve customer quickly and earn more coins.", and
    // with the 14 general tips that makes 15 texts.
    list = {step == 2 ? row.afterLevel : row.afterLoading};
  } else {
    // Reached only with a level below 1 and a step other than 0, where firstLevels has no row.
    list = {"Upgrade items regularly to pass level easily!", "Finish all 3 levels to earn more coins."};
  }
  append(list, always);
  return list;
}
