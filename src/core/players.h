#pragma once

#include <string>

#include "core/ui/layout.h"

// How players and teams are shown, and small questions about them, from the online records.

std::string IsProfilePicAvailable(const std::string& user, int picture);  // the picture to show: a name or a path
std::string ModifyString(const std::string& name, int limit);             // short enough for a label; limit in letters
std::string beginningOf(const std::string& words, int letters);           // the same for what isn't a name

// A player as lists show him: a real one, or one that an event makes up.
struct Face {
  std::string name{}, picture{};
  int frame = 0;
  int gender = -1;  // -1: not told
  bool me = false;
  bool pass = false;  // the cook pass: everybody sees who has one
};
Face faceOf(const std::string& user);  // from the online records; of this player also without one
Node* portrait(Node* parent, At at, const Face& face, float size = 97);  // in its frame

bool isUserMemberOfTeam(const std::string& user);
bool isUserBlockedFromTeam(const std::string& user);
bool isUserOnline(const std::string& user);           // seen within the last quarter of an hour
int LBGetOnlineUsersInTeam(const std::string& team);  // at least 1

int GetUTeamHeartHelps();  // lives the player gave to team mates
void INCUTeamHeartHelps();
void publishHeartHelps();  // when the count has changed
