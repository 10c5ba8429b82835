#pragma once

#include <string>

struct Volumes {
  float music = 1, effects = 1;             // the player's settings
  float MusicVolume = 1, EffectVolume = 1;  // what plays now; a loading screen turns the music down
  int MusicId = 0;
};
extern Volumes volumes;

// Both give the sound's id; 0 when there is neither such a file nor a stand-in.
int playSound(const std::string& file, bool loop = false);
int playMusic(const std::string& file);  // in place of the music before it

void setMusicVolume(float volume);
void setMusicVolumeZero();           // until the next track or setting
void setEffectVolume(float volume);  // of those that start from now on
void applyEffectVolume();            // to those that play already
void stopEffect(int id);
void pauseAllEffectss();  // the music goes on
void resumeAllEffectss();

int ButtonSound();
int ButtonSoundNew();
int Sound_CommonTap();
int Sound_KeyAddSpark();
void SelectionSound();
void Sound_ItemPrepared();
void Sound_CoinAdd();
void Sound_CoinGo();
void Sound_FoodBurn();
void PopupIn_SFX();
void PopupExit_SFX();
void SmallPopupExit_SFX();
void Sound_LevelAdd();
void CoinAddSparkle();
void DiamondAddSparkle();
void HeartAddSparkle();
void BoosterTAP();
