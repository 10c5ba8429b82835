/*
 * Keeps for each id when it was last told of and how many answers in a row lacked it, from which
 * the two questions are answered.
 */
#include "save/answers.h"

#include <cmath>

#include "engine/clock.h"
#include "save/cloud.h"

void Answers::told(const std::string& id, bool isThere) {
  const double now = sysclock::seconds();
  // A loss that was told counts as 3 lacking answers at once, so isGone holds immediately for 0
  // seconds.
  words[id] = {now, isThere ? 0 : EnoughAnswers, now};
}

void Answers::answered(const std::string& id, bool isThere) {
  Word& word = words[id];
  // The first lacking answer sets the time; later ones leave it.
  if (isThere)
    word.lacking = 0;
  else if (word.lacking++ == 0)
    word.since = sysclock::seconds();
}

bool Answers::isNewer(const std::string& id) const {
  const auto word = words.find(id);
  return word != words.end() && std::abs(sysclock::seconds() - word->second.toldAt) < DataSave::Patience;
}

bool Answers::isGone(const std::string& id, int seconds) const {
  const auto word = words.find(id);
  if (word == words.end() || word->second.lacking < EnoughAnswers) return false;
  return std::abs(sysclock::seconds() - word->second.since) >= seconds;
}
