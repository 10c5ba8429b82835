#pragma once

#include <string_view>

// Sounds by file name, or their stand-ins. One that nobody knows still gets an id and stays silent.
namespace audio {
bool open();  // until then, and without a sound card, everything is silent
void close();
bool exists(std::string_view file);
bool runs(std::string_view file);  // a stand-in that goes on until it is stopped, if played in a loop
int play(std::string_view file, bool loop = false, float volume = 1);  // never 0
int playMusic(std::string_view file, float volume = 1);  // in a loop, read as it plays; ends the one before it
void stop(int id);                                       // unknown ids are ignored
void setVolume(int id, float volume);
void setVolumeExcept(int id, float volume);  // of all others
void pauseAllExcept(int id);                 // short ones ring out
void resumeAll();
void mute(bool on);  // all goes on unheard
bool playing(int id);
}  // namespace audio
