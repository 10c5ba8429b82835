#pragma once

#include <functional>
#include <string>

class Popup;

// A player's way from team to team. What the online store has to confirm waits under an overlay; if no answer comes a
// message says so, nothing follows, and the player may try again.

void joinTeam(Popup* popup, const std::string& team, std::function<void()> then);
void leaveTeam(Popup* popup, const std::string& team, std::function<void()> then);  // and puts it in order
void meetMembers(const std::string& team);  // before: one may become its leader, and all must be told his id
// A leader may have been cut off when he had left: his team still has his id, and nobody to lead it.
void finishLeaving(Popup* popup);

std::string presentId(const std::string& team);  // of what is or was the player's own: it changes with the leader

// These ask first. `then`: the player has left, or is in the new team.
void askToLeave(Popup* popup, const std::string& team, std::function<void()> then);
void askToChange(Popup* popup, const std::string& team, std::function<void()> then);
