#pragma once

#include <string>

#include "engine/label.h"

constexpr const char* HouseFont = "PaytoneOne-Regular.ttf";
constexpr const char* SystemFontName = "sans-serif-black";  // for every language but English

constexpr Color4B CMNTextColor{152, 56, 20};
constexpr Color4B CMNFBTextColorBlack{18, 47, 57}, CMNFBTextColorBrown{148, 66, 36}, CMNFBTextColorBlue{98, 127, 142},
    CMNFBTextColorGreen{9, 101, 26};
constexpr Color4B CPActiveNameColor{255, 213, 52}, CPNameOutlineColor{155, 24, 37};  // of who has the cook pass

// ---- languages. Texts are written in English and translated when they are shown; the label makers do it themselves.
extern int LanguageID;  // 0: English

std::string MultiLanguage(std::string text);    // the text itself where there is no translation
bool isTranslated(const std::string& english);  // into the player's language
// Translated first, then filled in: filledIn("Unlock at level %d", level)
[[gnu::format(printf, 1, 2)]] std::string filledIn(const char* english, ...);
void loadTranslations(const std::string& plist = "MultiLanguage.plist");
int languageOf(const std::string& deviceCode);  // "fr" -> 1
void setDeviceLanaguge();
void SetMultilanguage(int id);  // remembers the choice; LanguageID is the caller's to set
int GetMultilanguage();

// ---- labels. For everyday use see text() in core/ui/layout.h.
Label* createLabelTTF(Node* parent, const std::string& text, int size, Size box, Vec2 position, Color4B colour = {},
                      float lineSpacing = 0);
// Names and other texts that players wrote: never translated, any script, at most 44 high.
Label* createLabelSystemFONT(Node* parent, const std::string& text, int size, Size box, Vec2 position,
                             Color4B colour = {});
Label* playerWords(Node* parent, const std::string& text, int size, Size box, Vec2 left,
                   Color4B colour = {});                                                        // from there
Label* createLabel(Node* parent, const std::string& text, Vec2 position, float size, int tag);  // no box, hangs low

void StringConvertToUpperCase(Label* label);          // in English
void setButtonLabelOutline(Label* label, int style);  // 0 green, 2 blue, 4 brown, 5 red, else black
void setHeaderLabelOutline(Label* label);

// ---- numbers
std::string convertToInrFormat(const std::string& digits);  // 1234567 -> 12,34,567
