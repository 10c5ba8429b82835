#pragma once

#include <map>
#include <string>

// The host answers with what it knew when it was asked. That may be seconds ago, and a half-filled cache lacks some of
// it. So no answer takes anything away by itself, be it about players, teams or saved games: what has changed since
// stays as it is here, and what is missing is asked for again. It is gone when two more answers lack it, too: one of
// them may have been on its way already.
constexpr int EnoughAnswers = 3;

// What was heard of players, or of teams.
class Answers {
 public:
  void told(const std::string& id, bool isThere);             // as it happened, not in an answer
  void answered(const std::string& id, bool isThere);         // by a list of all
  bool isNewer(const std::string& id) const;                  // what was told than an answer that comes now
  bool isGone(const std::string& id, int seconds = 0) const;  // for that long

 private:
  struct Word {
    double toldAt = 0;
    int lacking = 0;   // answers, one after the other
    double since = 0;  // the first of them
  };
  std::map<std::string, Word> words;
};
