#include "engine/audio.h"

#include <SDL_mixer.h>

#include <algorithm>
#include <map>
#include <memory>
#include <string>
#include <utility>

#include "engine/files.h"
#include "engine/log.h"

namespace audio {

namespace {

struct Free {
  void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
};
using Chunk = std::unique_ptr<Mix_Chunk, Free>;

constexpr int silent = -1;

struct Sound {
  int channel;
  bool loop;
};

struct State {
  bool open = false;
  int lastId = 0;
  std::map<int, Sound> sounds;
  std::map<std::string, Chunk> loaded;  // by path; a broken file stays as null
};

State& state() {
  static State state;
  return state;
}

Mix_Chunk* load(std::string_view file) {
  const std::string path = files::find(file);
  if (path.empty()) return nullptr;
  const auto [entry, isNew] = state().loaded.try_emplace(path);
  if (isNew) {
    entry->second.reset(Mix_LoadWAV(path.c_str()));
    if (!entry->second) log_("audio: can't read %s: %s", path.c_str(), Mix_GetError());
  }
  return entry->second.get();
}

int start(std::string_view file, bool loop) {
  Mix_Chunk* chunk = state().open ? load(file) : nullptr;
  return chunk ? Mix_PlayChannel(-1, chunk, loop ? -1 : 0) : silent;
}

bool running(const Sound& sound) { return sound.loop || (sound.channel != silent && Mix_Playing(sound.channel)); }

// A channel serves the next sound as soon as its own is over: then the old id must not reach it any more.
void forgetFinished() {
  std::erase_if(state().sounds, [](const auto& entry) { return !running(entry.second); });
}

Sound* find(int id) {
  forgetFinished();
  const auto found = state().sounds.find(id);
  return found == state().sounds.end() ? nullptr : &found->second;
}

int asMix(float volume) { return int(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME); }

}  // namespace

bool open() {
  if (state().open) return true;
  if (Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) != 0) {
    log_("audio: no sound here: %s", Mix_GetError());
    return false;
  }
  Mix_AllocateChannels(32);
  return state().open = true;
}

void close() {
  stopAll();
  state().loaded.clear();
  if (std::exchange(state().open, false)) Mix_CloseAudio();
}

int play(std::string_view file, bool loop, float volume) {
  forgetFinished();
  const int channel = start(file, loop);
  if (channel != silent) Mix_Volume(channel, asMix(volume));
  state().sounds[++state().lastId] = {channel, loop};
  return state().lastId;
}

void stop(int id) {
  const Sound* sound = find(id);
  if (!sound) return;
  if (sound->channel != silent) Mix_HaltChannel(sound->channel);
  state().sounds.erase(id);
}

void setVolume(int id, float volume) {
  const Sound* sound = find(id);
  if (sound && sound->channel != silent) Mix_Volume(sound->channel, asMix(volume));
}

void pauseAllExcept(int id) {
  forgetFinished();
  for (const auto& [other, sound] : state().sounds)
    if (other != id && sound.channel != silent) Mix_Pause(sound.channel);
}

void resumeAll() {
  if (state().open) Mix_Resume(-1);
}

void stopAll() {
  if (state().open) Mix_HaltChannel(-1);
  state().sounds.clear();
}

bool playing(int id) { return find(id) != nullptr; }

}  // namespace audio
