#pragma once

#include <map>
#include <string>

// The host answers with what it knew when it was asked. That may be seconds ago, and a half-filled cache lacks some of
// it. So no answer takes anything away by itself, be it about players, teams or saved games: what has changed since
// stays as it is here, and what is missing is asked for again. It is gone when two more answers lack it, too: one of
// them may have been on its way already.
class Answers {
 public:
  void changed(const std::string& id);  // by this phone, or the host told so by itself
  void ended(const std::string& id);    // likewise
  void found(const std::string& id);    // in an answer
  void missed(const std::string& id);
  bool isNewer(const std::string& id) const;                  // than an answer that comes now
  bool isGone(const std::string& id, int seconds = 0) const;  // for that long

 private:
  struct Gap {
    int answers = 0;  // one after the other
    double since = 0;
  };
  std::map<std::string, double> changes;  // when
  std::map<std::string, Gap> missing;
};
