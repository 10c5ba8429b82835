#pragma once

#include <string>

// What team mates see of the player, besides name and picture. -1: not chosen.
void setUserSlogan(const std::string& slogan);
std::string getUserSlogan();
void setUserGender(int gender);
int getUserGender();
void setUserZodiac(int sign);
int getUserZodiac();
void setGameInstallTime(double seconds);  // the first call counts
double getGameInstallTime();
std::string getZodiacSignName(int sign);
std::string getZodiacSignIMG(int sign);

std::string EncryptString(std::string text);  // shifts the first bytes; no protection
std::string DecryptString(std::string text);
