#include "engine/audio.h"

#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <thread>

#include "engine/files.h"

namespace {

// A twentieth of a second of silence.
std::string wave() {
  std::string header("RIFF\xc5\1\0\0WAVEfmt \x10\0\0\0\1\0\1\0\x40\x1f\0\0\x40\x1f\0\0\1\0\x08\0data\x90\1\0\0", 44);
  return header + std::string(400, '\x80');
}

TEST(Sounds, KeepTheirIdsWithAndWithoutADevice) {
  const std::string file = testing::TempDir() + "sound-test.wav";
  ASSERT_TRUE(files::write(file, wave()));
  for (const bool device : {false, true}) {
    ASSERT_TRUE(!device || audio::open());
    const int music = audio::play(file, true), effect = audio::play(file), missing = audio::play("none.mp3");
    EXPECT_TRUE(music != 0 && effect != 0 && missing != 0 && music != effect);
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

}  // namespace
