#pragma once

#include <string>
#include <vector>

#include "save/records.h"

// What we ask of the online store. Everything returns at once; nothing is sent while signed out.
namespace DataSave {
using Texts = std::vector<std::string>;

// ---- users
void LBSetBothListener();  // reload users and teams, and keep listening
void LBgetAllData();
void LBGetSpecificUserData(const std::string& user);  // only when not yet delivered
void LBGetSpecificTeamUsers(const std::string& team);
void LBUpdateUser(const std::string& user, Texts names, Texts values);
void LBDataSaveOnServer(const std::string& document, const std::string& user, const Texts& names, const Texts& values);
void LBSaveUserFirstTime();
void stampUpdate(Texts& names, Texts& values);  // adds the time of the change
Texts LBDataEntry();                            // the fields of a first save
void setDefaultTRMData();
void LBSetOnlineUserInMap(const std::string& user);
void LBDataUpdateSuccessCB();  // raises the counter that demoClass::setMapUpdateCount named
void LBDataUpdateFailCB();
void LBUserUpdateSuccessCB();
void LBUserUpdateFailCB();

// ---- teams. `values`: the texts of a team's fields 0 to 11, the first the team's id, the second its leader's name.
void LBgetAllTeam();
void LBCreateTeam(const Texts& values);
void LBCreateTeamRunTime(const Texts& values, const Texts& members);  // the same team under a new leader
void LBCopyTeamChatDoc(const std::string& from, const std::string& to);
void LBJoinTeam(const std::string& team, const std::string& user);
void LBUpdateTeam(const std::string& team, Texts names, Texts values);
void LBRemoveTeam(const std::string& team);         // releases its members first
void LBRemoveTeamRunTime(const std::string& team);  // the record only
void LBRemoveMemberFromTeam(const std::string& team, const std::string& member);
void LBUnlistMember(const std::string& team, const std::string& member);  // his own record stays

// ---- team chat, global chat, personal chat
void LBStartTeamChatListner(const std::string& team);
void LBChatReadAllMsg(const std::string& team);
void LBChatSendMsg(const std::string& team, const std::string& text, const std::string& user);
void LBChatUpdateKey(const std::string& team, const std::string& message, const Texts& names, const Texts& values);
void LBChatRemoveKey(const std::string& team, const std::string& message, const Texts& names);
void LBRemoveTeamChat(const std::string& team);
void LBChatShort(const Messages& fresh);
void LBChatReadAllHeartReqest();

void LBGLBStartChatListner();
void LBGLBChatReadAllMsg();
void LBGLBChatSendMsg(const std::string& text, const std::string& user);
void LBGLBChatUpdateKey(const std::string& message, const Texts& names, const Texts& values);
void LBGLBChatRemoveKey(const std::string& message, const Texts& names);
void LBGLBRemoveChat();
void LBGLBChatShort(const Messages& fresh);
void LBGLBChatReadAllHeartReqest();

void LBPRSNLStartChatListner(const std::string& room);
void LBPRSNLChatReadAllMsg(const std::string& room);
void LBPRSNLChatSendMsg(const std::string& room, const std::string& text, const std::string& user);
void LBPRSNLChatUpdateKey(const std::string& room, const std::string& message, const Texts& names, const Texts& values);
void LBPRSNLChatRemoveKey(const std::string& room, const std::string& message, const Texts& names);
void LBPRSNLRemoveChat(const std::string& room);
void LBPRSNLChatShort(const Messages& fresh);
void LBPRSNLChatReadAllHeartReqest();
}  // namespace DataSave

std::vector<std::string> getTeamMember(const Record& team);  // all on its list
std::vector<std::string> whoIsIn(const Record& team);        // of them, who is in no other team by his own record
bool IsFBTeamAvailable(const std::string& team);             // fewer than 50 members

// Photos of players. An id is another player's text: only profilePhoto makes a file name of it.
enum class Photo { Account, Social };                            // the latter from the social network
std::string profilePhoto(const std::string& user, Photo kind);   // the picture to show, or "" when there is none
void saveLBUserProfilePic(const std::string& user, Photo kind);  // loads it, unless it is there
void removePhotos(const std::string& user);
bool createImageFromData(const std::string& user);  // loads both; false for a user we know nothing of
