/*
 * Keeps the player's slogan, gender, sign and install time in key settings, turns a sign's number
 * into its name and picture, and shifts text by three bytes' worth up or down.
 */
#include "core/profile.h"

#include <array>

#include "core/keys.h"
#include "engine/format.h"

namespace {

// A player's sign is stored as an index into this list, so a new order would give existing players
// another sign.
constexpr std::array signs = {"Aries", "Tarus",       "Cancer",    "Gemini",   "Leo",    "Virgo",
                              "Libra", "Sagittarius", "Capricorn", "Aquarius", "Pisces", "Scorpio"};
bool isSign(int sign) { return sign >= 0 && sign < int(signs.size()); }

std::string shifted(std::string text, int by) {
  constexpr size_t longest = 100;
  // Stops at a zero byte or after 100 bytes; what follows the hundredth stays as it is. Shifting
  // "abc" by 3 gives "def".
  for (size_t i = 0; i < text.size() && i < longest && text[i]; ++i) text[i] = char(text[i] + by);
  return text.c_str();
}

}  // namespace

void setUserSlogan(const std::string& slogan) { key::UserSlogan = slogan; }
std::string getUserSlogan() { return key::UserSlogan; }
void setUserGender(int gender) { key::UserGender = gender; }
int getUserGender() { return key::UserGender; }
void setUserZodiac(int sign) { key::UserZodiacSign = sign; }
int getUserZodiac() { return key::UserZodiacSign; }

void setGameInstallTime(double seconds) {
  // A flag of its own marks the time as set, so no value of the time has to mean "not yet".
  if (key::isTimeSet) return;
  key::GameInstallTime = seconds;
  key::isTimeSet = true;
}
double getGameInstallTime() { return key::GameInstallTime; }

std::string getZodiacSignName(int sign) { return isSign(sign) ? signs[sign] : ""; }
std::string getZodiacSignIMG(int sign) {
  return isSign(sign) ? format("TLV_FB_ZodicSign%d.png", sign) : "TLV_FB_ZodicLock.png";
}

std::string EncryptString(std::string text) { return shifted(std::move(text), 3); }
std::string DecryptString(std::string text) { return shifted(std::move(text), -3); }
