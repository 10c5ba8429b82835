#pragma once

#include <cstdint>
#include <string>
#include <vector>

// A small synthesiser for the stand-in sounds; assets/sounds.tsv explains its words.
namespace synth {

struct Note {
  float from, to;  // hertz
};

struct Layer {
  std::string voice;
  std::vector<Note> notes;
  float seconds, rise;  // of each note; 0 seconds: all sound as long as the whole
  float every;          // from one note to the next
  bool scattered;       // at random places instead
  float loudness;       // dB
};

struct Sound {
  std::vector<Layer> layers;

  bool runs() const { return layers.front().seconds <= 0; }  // in a loop, until it is stopped
};

constexpr int rate = 44100;

std::vector<int16_t> make(const Sound& sound);          // mono
std::string wave(const std::vector<int16_t>& samples);  // as a WAV file

}  // namespace synth
