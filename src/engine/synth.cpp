/*
 * Renders a described sound into 16-bit mono samples and wraps such samples as a WAV file. Each
 * layer is played note by note into a buffer of its own, measured, scaled to its loudness and
 * added to the mix, which is clipped only at the end. Chance comes from a fixed hash of the place,
 * so the same description gives the same sound.
 */
#include "engine/synth.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <cstring>

namespace synth {

namespace {

constexpr float loopSeconds = 2, fullTurn = 2 * float(M_PI);

size_t samplesIn(float seconds) { return size_t(std::lround(seconds * rate)); }

// Always the same noise: -1 to 1 for each place.
float noiseAt(size_t place) {
  auto bits = uint32_t(place) * 0x9E3779B9u;
  bits = (bits ^ bits >> 16) * 0x85EBCA6Bu;
  bits = (bits ^ bits >> 13) * 0xC2B2AE35u;
  return float(int32_t(bits ^ bits >> 16)) / 2147483648.0f;
}

struct Partial {
  float ratio, share, angle = 0;
};

std::vector<Partial> partialsOf(const std::string& voice) {
  if (voice == "wood") return {{1, 1}, {4, 0.3f}};
  if (voice == "bell") return {{1, 1}, {2.76f, 0.3f}, {5.4f, 0.15f}};
  return {{1, 1}};
}

// Lets through what lies around a pitch.
struct Band {
  // Carried from sample to sample, so each note needs its own Band and must pass its samples in
  // order.
  float low = 0, middle = 0;

  float pass(float sample, float hertz) {
    const float turn = float(M_PI) * hertz / rate, damping = 1 / (1 + turn + turn * turn);
    const float high = damping * (sample - low - (1 + turn) * middle);
    const float now = middle + turn * high;
    low += 2 * turn * now;
    middle = now + turn * high;
    return now;
  }
};

// What runs over the end of the sound goes on at its beginning, so that a loop has no seam.
void play(const Layer& layer, const Note& note, size_t start, float loudness, std::vector<float>& sound) {
  const bool steady = layer.seconds <= 0, isNoise = layer.voice == "noise";
  const long length = steady ? long(sound.size()) : long(samplesIn(layer.seconds));
  // At least 40 samples, about 0.9 ms, as a sudden start would click.
  const long rise = std::max(long(samplesIn(layer.rise)), 40l);
  // The factor for one sample: applied length times, it leads from the first pitch to the last.
  const float glide = std::pow(note.to / note.from, 1 / float(length));
  // In steps of half a hertz: 440.3 becomes 440.5, which is 881 swings in 2 seconds.
  float hertz = steady ? std::round(note.from * loopSeconds) / loopSeconds : note.from;  // a loop has whole swings
  std::vector<Partial> partials = partialsOf(layer.voice);
  Band wide, band;
  const long before = steady ? 2000 : 0;  // by then the band swings as it will at the end
  // The size is added first, so that the unsigned sum doesn't fall below 0: 0 + 88200 - 2000 =
  // 86200.
  size_t place = (start + sound.size() - size_t(before)) % sound.size();
  for (long i = -before; i < length; ++i) {
    // Falls from 1 at the end of the rise towards 0; cubed, it is 0.125 halfway.
    const float left = float(length - i) / float(length - rise);
    const float level = steady ? 1 : i < rise ? float(i) / float(rise) : left * left * left;
    float sample = 0;
    if (isNoise) {
      sample = band.pass(wide.pass(noiseAt(place), hertz), hertz);
    } else {
      for (Partial& partial : partials) {  // the high ones die away sooner
        // They get the level here and again below: halfway down 0.125 * 0.125, about 0.016.
        sample += (partial.ratio > 1 ? level : 1) * partial.share * std::sin(partial.angle);
        partial.angle += fullTurn * partial.ratio * hertz / rate;
        if (partial.angle > fullTurn) partial.angle -= fullTurn;
      }
    }
    if (i >= 0) sound[place] += loudness * level * sample;
    if (++place == sound.size()) place = 0;
    hertz *= glide;
  }
}

// Of the loudest twentieth of a second.
float loudnessOf(const std::vector<float>& sound) {
  const size_t window = std::min(sound.size(), samplesIn(0.05f));
  double sum = 0, most = 0;
  for (size_t i = 0; i < sound.size(); ++i) {
    // The window slides: the newest square comes in, and the one that has left it goes out.
    sum += double(sound[i]) * double(sound[i]);
    if (i >= window) sum -= double(sound[i - window]) * double(sound[i - window]);
    most = std::max(most, sum);
  }
  return float(std::sqrt(most / double(window)));
}

void add(const Layer& layer, bool runs, std::vector<float>& sound) {
  std::vector<float> own(sound.size());
  // In a loop the notes repeat to fill it: one every 0.3 s gives 2 / 0.3, rounded to 7. They are
  // then spread evenly, so the gap across the seam is like the others.
  const size_t count = runs && layer.every > 0 ? size_t(std::lround(loopSeconds / layer.every)) : layer.notes.size();
  for (size_t i = 0; i < count; ++i) {
    Note note = layer.notes[i % layer.notes.size()];
    size_t start = runs ? i * sound.size() / count : samplesIn(float(i) * layer.every);
    float loudness = 1;
    if (layer.scattered) {
      // Up to half an octave either way, a factor of 0.71 to 1.41. Three places of noise for each
      // note keep pitch, start and loudness independent.
      const float detune = std::exp2(0.5f * noiseAt(3 * i));
      note = {note.from * detune, note.to * detune};
      start = size_t((noiseAt(3 * i + 1) + 1) / 2 * float(sound.size() - 1));
      loudness = 0.6f + 0.4f * noiseAt(3 * i + 2);
    }
    play(layer, note, start, loudness, own);
  }
  // Measured after all notes are added, so their number doesn't change the layer's level: -20 dB
  // brings the loudest window to 0.1.
  const float gain = std::pow(10.0f, layer.loudness / 20) / loudnessOf(own);
  for (size_t i = 0; i < sound.size(); ++i) sound[i] += gain * own[i];
}

}  // namespace

std::vector<int16_t> make(const Sound& sound) {
  // Without a loop the longest layer decides: 3 notes, 0.2 s apart and 0.5 s long, take 0.4 + 0.5
  // = 0.9 s.
  float seconds = sound.runs() ? loopSeconds : 0;
  if (!sound.runs())
    for (const Layer& layer : sound.layers)
      seconds = std::max(seconds, layer.every * float(layer.notes.size() - 1) + layer.seconds);
  std::vector<float> mix(samplesIn(seconds));
  for (const Layer& layer : sound.layers) add(layer, sound.runs(), mix);

  std::vector<int16_t> samples;
  for (float sample : mix) samples.push_back(int16_t(std::lround(32767 * std::clamp(sample, -1.0f, 1.0f))));
  // A loop begins where it is nearest to silence.
  if (sound.runs())
    std::ranges::rotate(samples,
                        std::ranges::min_element(samples, {}, [](int16_t sample) { return std::abs(sample); }));
  return samples;
}

std::string wave(const std::vector<int16_t>& samples) {
  const auto size = uint32_t(2 * samples.size());
  // The fields fill 44 bytes without gaps; rest counts what follows it, 36 of these and the
  // samples. Numbers are copied in the machine's byte order, which must be little-endian for WAV.
  const struct {
    char riff[4];
    uint32_t rest;
    char format[8];
    uint32_t formatSize;
    uint16_t whole, channels;
    uint32_t rate, bytesASecond;
    uint16_t frame, bits;
    char data[4];
    uint32_t size;
  } head{{'R', 'I', 'F', 'F'}, 36 + size, {'W', 'A', 'V', 'E', 'f', 'm', 't', ' '}, 16, 1, 1, rate, 2 * rate, 2, 16,
         {'d', 'a', 't', 'a'}, size};
  std::string file(sizeof head + size, 0);
  std::memcpy(file.data(), &head, sizeof head);
  std::memcpy(file.data() + sizeof head, samples.data(), size);
  return file;
}

}  // namespace synth
