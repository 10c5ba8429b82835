#pragma once

#include <string>

// How players and teams are shown, and small questions about them, from the online records.

std::string IsProfilePicAvailable(const std::string& user, int picture);  // the picture to show: a name or a path
std::string ModifyString(std::string name, size_t limit);                 // short enough for a label; limit in bytes

bool isUserMemberOfTeam(const std::string& user);
bool isUserBlockedFromTeam(const std::string& user);
bool isUserOnline(const std::string& user);           // seen within the last quarter of an hour
int LBGetOnlineUsersInTeam(const std::string& team);  // at least 1

int GetUTeamHeartHelps();  // lives the player gave to team mates
void INCUTeamHeartHelps();
