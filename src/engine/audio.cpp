#include "engine/audio.h"

#include <SDL_mixer.h>
#include <SDL_timer.h>

#include <algorithm>
#include <map>
#include <memory>
#include <string>
#include <utility>

#include "engine/files.h"
#include "engine/log.h"
#include "engine/sounds.h"

namespace audio {

namespace {

struct Free {
  void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
  void operator()(Mix_Music* music) const { Mix_FreeMusic(music); }
};
using Chunk = std::unique_ptr<Mix_Chunk, Free>;

constexpr int silent = -1, streamed = -2;  // no channel; the music, which has its own way

struct Sound {
  int channel;
  bool loop;
  uint32_t started;
};

struct State {
  bool open = false, muted = false;
  std::unique_ptr<Mix_Music, Free> music;
  float musicVolume = 1;
  int lastId = 0;
  std::map<int, Sound> sounds;
  std::map<std::string, Chunk> loaded;  // by path; a broken file stays as null
  std::map<const synth::Sound*, Chunk> made;
};

State& state() {
  static State state;
  return state;
}

Mix_Chunk* load(const std::string& path) {
  const auto [entry, isNew] = state().loaded.try_emplace(path);
  if (isNew) {
    entry->second.reset(Mix_LoadWAV(path.c_str()));
    if (entry->second && entry->second->alen == 0) {
      if (SDL_MIXER_VERSION_ATLEAST(2, 8, 0)) entry->second->allocated = 0;  // it has freed the samples already
      entry->second.reset();
    }
    if (!entry->second) files::blame(path);
  }
  return entry->second.get();
}

// The file itself; null: a stand-in takes its place.
Mix_Chunk* real(std::string_view file) {
  const std::string path = files::find(file);
  return path.empty() || !state().open ? nullptr : load(path);
}

Mix_Chunk* make(const synth::Sound* sound) {
  if (!sound) return nullptr;
  const auto [entry, isNew] = state().made.try_emplace(sound);
  if (isNew) {
    const std::string wave = synth::wave(synth::make(*sound));
    entry->second.reset(Mix_LoadWAV_RW(SDL_RWFromConstMem(wave.data(), int(wave.size())), 1));
  }
  return entry->second.get();
}

// Cut off at once, a sound would click. One that is paused would wait with its end until it goes on.
void end(int channel) {
  constexpr int softly = 50;  // milliseconds
  if (channel == streamed) state().music.reset();
  if (channel < 0) return;
  if (Mix_Paused(channel))
    Mix_HaltChannel(channel);
  else
    Mix_FadeOutChannel(channel, softly);
}

int asMix(float volume) { return int(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME); }

void applyMusicVolume() { Mix_VolumeMusic(state().muted ? 0 : asMix(state().musicVolume)); }

void turnTo(const Sound& sound, float volume) {
  if (sound.channel >= 0) Mix_Volume(sound.channel, asMix(volume));
  if (sound.channel != streamed) return;
  state().musicVolume = volume;
  applyMusicVolume();
}

bool running(const Sound& sound) { return sound.loop || (sound.channel != silent && Mix_Playing(sound.channel)); }

// A channel serves the next sound as soon as its own is over: then the old id must not reach it any more.
void forgetFinished() {
  std::erase_if(state().sounds, [](const auto& entry) { return !running(entry.second); });
}

// Three pans sizzle like one, and a bell that rings twice in one moment would only be louder.
int channelOf(const Mix_Chunk* chunk, bool loop) {
  constexpr uint32_t moment = 50;  // milliseconds
  for (const auto& [id, sound] : state().sounds)
    if (sound.channel >= 0 && sound.loop == loop && Mix_GetChunk(sound.channel) == chunk &&
        (loop || SDL_GetTicks() - sound.started < moment))
      return sound.channel;
  return silent;
}

int start(std::string_view file, bool loop, float volume) {
  if (!state().open) return silent;
  Mix_Chunk* chunk = real(file);
  if (!chunk) chunk = make(sounds::find(file));
  if (!chunk) return silent;
  if (const int channel = channelOf(chunk, loop); channel != silent) return channel;
  const int channel = Mix_PlayChannel(-1, chunk, loop ? -1 : 0);
  if (channel == silent) return silent;
  std::erase_if(state().sounds, [=](const auto& entry) { return entry.second.channel == channel; });  // over just now
  Mix_Volume(channel, asMix(volume));
  return channel;
}

Sound* find(int id) {
  forgetFinished();
  const auto found = state().sounds.find(id);
  return found == state().sounds.end() ? nullptr : &found->second;
}

bool isLong(const Sound& sound) {
  constexpr uint32_t seconds = 2, bytes = 4;  // of a sample on both sides
  return sound.loop || Mix_GetChunk(sound.channel)->alen > seconds * bytes * synth::rate;
}

}  // namespace

bool open() {
  if (state().open) return true;
  // At our own rate, whatever the device's: loops that are converted one by one get a seam.
  if (Mix_OpenAudioDevice(synth::rate, AUDIO_S16SYS, 2, 1024, nullptr, 0) != 0) {
    log_("audio: no sound here: %s", Mix_GetError());
    return false;
  }
  Mix_AllocateChannels(32);
  return state().open = true;
}

void close() {
  state().sounds.clear();
  state().music.reset();
  state().loaded.clear();
  state().made.clear();
  if (std::exchange(state().open, false)) Mix_CloseAudio();
}

bool exists(std::string_view file) { return files::exists(file) || sounds::find(file); }

bool runs(std::string_view file) {
  const synth::Sound* sound = sounds::find(file);
  return sound && sound->runs() && !real(file);
}

int play(std::string_view file, bool loop, float volume) {
  forgetFinished();
  const Sound sound{start(file, loop, volume), loop, SDL_GetTicks()};
  state().sounds.emplace(++state().lastId, sound);
  return state().lastId;
}

int playMusic(std::string_view file, float volume) {
  const std::string path = files::find(file);
  if (path.empty()) return play(file, true, volume);
  State& s = state();
  std::erase_if(s.sounds, [](const auto& entry) { return entry.second.channel == streamed; });
  s.music.reset(s.open ? Mix_LoadMUS_RW(SDL_RWFromFile(path.c_str(), "rb"), 1) : nullptr);
  const Sound sound{s.music ? streamed : silent, true, SDL_GetTicks()};
  s.sounds.emplace(++s.lastId, sound);
  if (!s.music) {
    if (s.open) files::blame(path);
    return s.lastId;
  }
  turnTo(sound, volume);
  Mix_PlayMusic(s.music.get(), -1);
  return s.lastId;
}

void stop(int id) {
  const Sound* sound = find(id);
  if (!sound) return;
  const int channel = sound->channel;
  state().sounds.erase(id);
  if (std::ranges::none_of(state().sounds, [=](const auto& entry) { return entry.second.channel == channel; }))
    end(channel);
}

void setVolume(int id, float volume) {
  if (const Sound* sound = find(id)) turnTo(*sound, volume);
}

void setVolumeExcept(int id, float volume) {
  forgetFinished();
  for (const auto& [other, sound] : state().sounds)
    if (other != id) turnTo(sound, volume);
}

// Paused, a tap would be heard when the game goes on.
void pauseAllExcept(int id) {
  forgetFinished();
  for (const auto& [other, sound] : state().sounds) {
    if (other == id || sound.channel == silent || !isLong(sound)) continue;
    if (sound.channel == streamed)
      Mix_PauseMusic();
    else
      Mix_Pause(sound.channel);
  }
}

void resumeAll() {
  if (!state().open) return;
  Mix_Resume(-1);
  Mix_ResumeMusic();
}

void mute(bool on) {
  state().muted = on;
  if (!state().open) return;
  Mix_MasterVolume(on ? 0 : MIX_MAX_VOLUME);
  applyMusicVolume();
}

bool playing(int id) { return find(id) != nullptr; }

}  // namespace audio
