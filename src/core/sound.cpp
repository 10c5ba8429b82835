/*
 * Plays music and effects through the audio engine, with the volumes and the id of the current
 * track kept in one shared struct. playMusic records that id, and the volume and pause functions
 * use it to tell the music from everything else. The named sounds at the end are playSound with a
 * fixed file.
 */
#include "core/sound.h"

#include <algorithm>

#include "core/app_keys.h"
#include "engine/audio.h"
#include "engine/this_run.h"

Volumes volumes;
const OfThisRun volumesRun{volumes};

namespace {

// Brings a volume into 0.00001 to 1: zero, negatives and NaN give 0.00001, and 1.5 gives 1.
float clamped(float volume) { return volume > 0 ? std::min(volume, 1.0f) : 0.00001f; }

bool isThere(const std::string& file) { return file.size() > 4 && audio::exists(file); }

}  // namespace

int playSound(const std::string& file, bool loop) {
  return isThere(file) ? audio::play(file, loop, volumes.EffectVolume) : 0;
}

int playMusic(const std::string& file) {
  if (!isThere(file)) return 0;
  // After the file check, so that a missing track leaves the old one playing, and before MusicId
  // is overwritten, since the old id is needed to stop it.
  audio::stop(volumes.MusicId);
  // Starts from the player's setting again, so a volume turned down for a while lasts no longer
  // than its track.
  volumes.MusicVolume = clamped(volumes.music);
  return volumes.MusicId = audio::playMusic(file, volumes.MusicVolume);
}

void setMusicVolume(float volume) {
  volumes.MusicVolume = clamped(volume);
  audio::setVolume(volumes.MusicId, volumes.MusicVolume);
}

// MusicVolume keeps its value; just the playing track is silenced.
void setMusicVolumeZero() { audio::setVolume(volumes.MusicId, 0); }
void setEffectVolume(float volume) { volumes.EffectVolume = clamped(volume); }
void applyEffectVolume() { audio::setVolumeExcept(volumes.MusicId, volumes.EffectVolume); }
void stopEffect(int id) { audio::stop(id); }

void pauseAllEffectss() {
  key::IsGamePauseonAds = true;
  audio::pauseAllExcept(volumes.MusicId);
}

void resumeAllEffectss() {
  key::IsGamePauseonAds = false;
  audio::resumeAll();
}

int ButtonSound() { return playSound("UI TAP_COMMON.mp3"); }
int ButtonSoundNew() { return playSound("level selection tap 2 (small).mp3"); }
int Sound_CommonTap() { return playSound("COMMON TAP _PLAY AREA_COMMON.mp3"); }
int Sound_KeyAddSpark() { return playSound("KEY ADD SPARKLE.mp3"); }
void SelectionSound() { playSound("tap_screen selection.mp3"); }
void Sound_ItemPrepared() { playSound("food progress finish bell.mp3"); }
void Sound_CoinAdd() { playSound("coin go effect_play area.mp3"); }
void Sound_CoinGo() { playSound("coin go effect_play area.mp3"); }
void Sound_FoodBurn() { playSound("food burn.mp3"); }
void PopupIn_SFX() { playSound("POPUP IN OUT_COMMON.mp3"); }
void PopupExit_SFX() { playSound("POPUP IN OUT_COMMON.mp3"); }
void SmallPopupExit_SFX() { playSound("SMALL POPUP  OUT_COMMON 2.mp3"); }
void Sound_LevelAdd() { playSound("level number add.mp3"); }
void CoinAddSparkle() { playSound("COIN ADD SPARKLE.mp3"); }
void DiamondAddSparkle() { playSound("DIAMOND ADD SPARKLE.mp3"); }
void HeartAddSparkle() { playSound("HEART ADD SPARKLE.mp3"); }
void BoosterTAP() { playSound("booster tap.mp3"); }
