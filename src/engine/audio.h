#pragma once

#include <string_view>

// Sounds by file name. A missing file still gets an id and stays silent.
namespace audio {
bool open();  // until then, and without a sound card, everything is silent
void close();
int play(std::string_view file, bool loop = false, float volume = 1);  // never 0
void stop(int id);                                                     // unknown ids are ignored
void setVolume(int id, float volume);
void pauseAllExcept(int id);
void resumeAll();
void stopAll();
bool playing(int id);
}  // namespace audio
