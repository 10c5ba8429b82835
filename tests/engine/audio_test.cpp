/*
 * Plays sounds through the engine and asks SDL_mixer itself what is heard, where -1 stands for all
 * channels together. The later tests read the table of made sounds, let synth turn its entries
 * into samples and measure those. The audio device is shared by the whole program, so each test
 * that opens it closes it at the end.
 */
#include "engine/audio.h"

#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include <chrono>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <regex>
#include <set>
#include <thread>
#include <tuple>

#include "engine/art/names.h"
#include "engine/files.h"
#include "engine/sounds.h"

namespace {

// A twentieth of a second of silence.
std::string wave() { return synth::wave(std::vector<int16_t>(synth::rate / 20)); }

TEST(Sounds, KeepTheirIdsWithAndWithoutADevice) {
  const std::string file = testing::TempDir() + "sound-test.wav";
  ASSERT_TRUE(files::write(file, wave()));
  // Goes without a device first, because an open one would stay open for the next round. Without
  // it a looped sound still counts as playing until it is stopped, while a short one is over at
  // once.
  for (const bool device : {false, true}) {
    ASSERT_TRUE(!device || audio::open());
    const int music = audio::play(file, true), effect = audio::play(file), missing = audio::play("none.mp3");
    EXPECT_TRUE(music != 0 && effect != 0 && missing != 0 && music != effect);
    // No sound has the id 0 or 12345, and neither call may disturb the real ones.
    audio::stop(0);
    audio::setVolume(12345, 1);
    audio::pauseAllExcept(music);
    EXPECT_EQ(audio::playing(effect), device);
    audio::resumeAll();
    for (int i = 0; i < 400 && audio::playing(effect); ++i) std::this_thread::sleep_for(std::chrono::milliseconds(5));
    EXPECT_FALSE(audio::playing(effect));
    EXPECT_TRUE(audio::playing(music));
    audio::stop(music);
    EXPECT_FALSE(audio::playing(music));
  }
  audio::close();
  std::filesystem::remove(file);
}

TEST(Sounds, MachinesOfAKindSoundLikeOne) {
  ASSERT_TRUE(audio::open());
  const int pan = audio::play("SOUP BOIL_TRUCK 13.mp3", true), other = audio::play("RICE BOIL_TRUCK 6.mp3", true);
  const int tap = audio::play("UI TAP_COMMON.mp3");
  // Three sounds on two channels: both boiling ones share a loop, though each keeps its own id.
  // The shared channel must last until the second of them is stopped.
  EXPECT_EQ(Mix_Playing(-1), 2);
  audio::pauseAllExcept(0);
  EXPECT_EQ(Mix_Paused(-1), 1) << "the tap is heard now, not when the game goes on";
  audio::setVolumeExcept(0, 0);
  EXPECT_EQ(Mix_Volume(0, -1), 0);
  audio::stop(pan);
  EXPECT_TRUE(audio::playing(other) && audio::playing(tap));
  EXPECT_EQ(Mix_Paused(-1), 1);
  audio::stop(other);
  EXPECT_EQ(Mix_Paused(-1), 0) << "nothing may wait to be resumed";
  audio::close();
}

TEST(Sounds, MusicStandsBesideTheSounds) {
  const std::string file = testing::TempDir() + "music-test.mp3";  // whatever its name says
  ASSERT_TRUE(files::write(file, wave()));
  ASSERT_TRUE(audio::open());
  const int first = audio::playMusic(file), second = audio::playMusic(file, 0.5f);
  EXPECT_FALSE(audio::playing(first));
  EXPECT_TRUE(audio::playing(second) && Mix_PlayingMusic());
  EXPECT_EQ(Mix_VolumeMusic(-1), MIX_MAX_VOLUME / 2);
  audio::mute(true);
  // A volume set while muted stays unheard but is remembered, so lifting the mute brings up this
  // one and not the earlier half.
  audio::setVolume(second, 1);
  EXPECT_EQ(Mix_VolumeMusic(-1), 0);
  audio::mute(false);
  EXPECT_EQ(Mix_VolumeMusic(-1), MIX_MAX_VOLUME);
  audio::pauseAllExcept(second);
  EXPECT_FALSE(Mix_PausedMusic());
  audio::stop(second);
  EXPECT_FALSE(Mix_PlayingMusic());
  audio::close();
  std::filesystem::remove(file);
}

// ---- the stand-ins

TEST(Sounds, RealFilesTakeOverUnlessTheyAreBroken) {
  const std::string name = "MIXER RUN_TRUCK 7.mp3", before = files::writablePath();
  ASSERT_TRUE(audio::open());
  // 44 bytes are the length of a plain WAV head, so the third case has a legible beginning but no
  // sound behind it.
  const std::tuple<std::string, std::string, bool> cases[] = {
      {"none", "", false}, {"real", wave(), true}, {"cut off", wave().substr(0, 44), false}, {"torn", "ID3", false}};
  for (const auto& [folder, bytes, isReal] : cases) {
    files::setWritablePath(testing::TempDir() + folder);
    if (!bytes.empty()) files::write(files::writablePath() + name, bytes);
    // True while the name is served by a made loop, which shows whether the file in the folder was
    // taken.
    EXPECT_EQ(audio::runs(name), !isReal) << folder;
    const int id = audio::play(name, true);
    EXPECT_EQ(Mix_Playing(-1), 1) << folder << ": is heard";
    audio::stop(id);
    // Clears all channels, so that the count of 1 in the next round can only come from that
    // round's sound.
    Mix_HaltChannel(-1);
  }
  audio::close();
  files::setWritablePath(before);
}

// Every name in the code.
std::set<std::string> soundNames() {
  std::set<std::string> names;
  const std::filesystem::path assets = std::filesystem::path(files::find("sounds.tsv")).parent_path();
  const std::regex sound("\"([^\"]+\\.mp3)\"");
  for (const auto& file : std::filesystem::recursive_directory_iterator(assets / "../src")) {
    if (!file.is_regular_file()) continue;
    std::ifstream stream(file.path());
    const std::string code(std::istreambuf_iterator<char>(stream), {});
    // A name with %d gives three names, numbered 1 to 3; one without it is inserted three times
    // and kept once by the set.
    for (std::sregex_iterator found(code.begin(), code.end(), sound), end; found != end; ++found)
      for (const char* number : {"1", "2", "3"})
        names.insert(std::regex_replace(found->str(1), std::regex("%d"), number));
  }
  return names;
}

// Measured against the full range of 16 bits: 32768 gives 0, half of that about -6, and silence
// minus infinity.
float decibels(float level) { return 20 * std::log10(level / 32768); }

TEST(Sounds, WhatNobodyCanPlayIsLeftOut) {
  // Only TAP* can be played. The first row has no name and none above it to belong to, and the
  // nameless noise would otherwise be a second layer of TAP*. The others ask for 9999 seconds, for
  // a vanishing 1e-9 or for a tone without a pitch.
  const auto rows =
      sounds::read({"\ttone\tC5\t0.1", "HOURS*\ttone\tC5\t9999\t\t\t-20", "TAP*\ttone\tC5\t0.1\t\t\t-20",
                    "\tnoise\t0\t0.1\t\t\t-20", "PAN*\ttone\tC5\t0.1\t\t1e-9\t-20", "POT*\ttone\t\t0.1\t\t\t-20"});
  ASSERT_EQ(rows.size(), 1u);
  EXPECT_EQ(rows[0].patterns, std::vector<std::string>{"TAP*"});
  EXPECT_EQ(rows[0].sound.layers.size(), 1u);
}

TEST(Sounds, EveryNameHasASoftStandIn) {
  const std::set<std::string> names = soundNames();
  EXPECT_GT(names.size(), 85u);
  for (const std::string& name : names) {
    SCOPED_TRACE(name);
    EXPECT_TRUE(names::isAsked(name)) << "missing in assets/names.txt";
    const synth::Sound* sound = sounds::find(name);
    if (name.ends_with("MUSIC.mp3")) {
      EXPECT_FALSE(sound) << "a short loop is worse than silence";
      continue;
    }
    ASSERT_TRUE(sound);
    const std::vector<int16_t> samples = synth::make(*sound);
    // The highest level, the largest jump between two neighbouring samples and the mean square,
    // whose root is the loudness.
    float peak = 0, step = 0, power = 0;
    for (size_t i = 0; i < samples.size(); ++i) {
      peak = std::max(peak, std::abs(float(samples[i])));
      if (i > 0) step = std::max(step, std::abs(float(samples[i] - samples[i - 1])));
      power += float(samples[i]) * float(samples[i]) / float(samples.size());
    }
    const float seconds = float(samples.size()) / synth::rate, loudness = decibels(std::sqrt(power));
    const bool isTap = std::regex_search(name, std::regex("TAP|tap|^PICK|^pick"));
    if (sound->runs()) {
      // A loop goes from its last sample straight to its first. That jump may be no larger than
      // those inside the sound, or it would be heard in each round.
      EXPECT_LE(std::abs(samples.front() - samples.back()), step) << "a seam";
      EXPECT_LT(decibels(peak), -15);
      EXPECT_LT(loudness, -35);
    } else {
      EXPECT_LE(std::abs(samples.front()) + std::abs(samples.back()), 10) << "a click";
      EXPECT_LT(decibels(peak), -8);
      EXPECT_LE(seconds, isTap ? 0.12f : 1.5f);
      // Only taps have a lower bound as well: they are too short to be noticed when they are also
      // faint.
      EXPECT_TRUE(!isTap || loudness > -27) << loudness;
    }
  }
}

}  // namespace
