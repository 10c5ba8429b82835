/*
 * Turns a tab-separated table into layered synth sounds and finds the one for a file name. read
 * splits each line into cells, has them parsed as times, pitches and loudness, and logs and drops
 * layers out of range. find reads the table at its first call and returns a pointer into it, which
 * stays valid from then on; the first fitting row wins.
 */
#include "engine/sounds.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <iterator>
#include <sstream>

#include "engine/art/catalogue.h"
#include "engine/files.h"
#include "engine/log.h"

namespace sounds {

namespace {

std::vector<std::string> words(const std::string& text) {
  std::istringstream stream(text);
  return {std::istream_iterator<std::string>(stream), {}};
}

float number(const std::string& text) { return std::strtof(text.c_str(), nullptr); }

// "E5" or hertz
float pitch(const std::string& text) {
  constexpr int semitones[] = {9, 11, 0, 2, 4, 5, 7};  // of A to G, above C
  if (text.size() != 2 || text[0] < 'A' || text[0] > 'G') return number(text);
  // "E5" is 4 - 9 = -5 semitones and one octave from A4: 440 * 2^(-5/12 + 1), about 659 hertz.
  return 440 * std::exp2(float(semitones[text[0] - 'A'] - 9) / 12 + float(text[1] - '4'));
}

synth::Note note(const std::string& text) {
  const size_t glide = text.find('>');
  // "A4>E5" glides from 440 to 659 hertz; without '>' both ends are the whole text, a steady tone.
  return {pitch(text.substr(0, glide)), pitch(text.substr(glide == text.npos ? 0 : glide + 1))};
}

// A broken number would take hours, or all memory.
bool canBePlayed(const synth::Layer& layer) {
  constexpr size_t mostNotes = 50;
  // Written so that NaN, which strtof can return, fails the comparisons.
  const auto isTime = [](float seconds) { return seconds == 0 || (seconds >= 0.005f && seconds <= 2); };
  const auto isPitch = [](float hertz) { return hertz >= 20 && hertz <= 20000; };
  return isTime(layer.seconds) && isTime(layer.rise) && isTime(layer.every) && layer.loudness >= -100 &&
         layer.loudness <= 0 && !layer.notes.empty() && layer.notes.size() <= mostNotes &&
         std::ranges::all_of(layer.notes, [&](const synth::Note& n) { return isPitch(n.from) && isPitch(n.to); });
}

}  // namespace

std::vector<Row> read(const std::vector<std::string>& lines) {
  std::vector<Row> rows;
  for (const std::string& line : lines) {
    if (line.starts_with("pattern\t")) continue;
    std::array<std::string, 7> cells;
    std::istringstream stream(line);
    for (std::string& cell : cells) std::getline(stream, cell, '\t');
    const auto& [patterns, voice, notes, seconds, rise, every, loudness] = cells;
    // A line with an empty first cell adds its layer to the row above. The row is added before its
    // layer is checked, so that later layers don't slip into the row before it.
    if (!patterns.empty()) rows.push_back({words(patterns), {}});
    synth::Layer layer{voice, {}, number(seconds), number(rise), 0, every.starts_with('~'), number(loudness)};
    for (const std::string& word : words(notes)) layer.notes.push_back(note(word));
    // In "~0.5" the '~' sets scattered, which as 1 skips that character.
    layer.every = number(every.substr(layer.scattered));
    if (rows.empty() || !canBePlayed(layer))
      log_("sounds.tsv: can't be played: %s", line.c_str());
    else
      rows.back().sound.layers.push_back(layer);
  }
  std::erase_if(rows, [](const Row& row) { return row.sound.layers.empty(); });
  return rows;
}

const synth::Sound* find(std::string_view file) {
  static const std::vector<Row> rows = read(files::rows(files::own("sounds.tsv")));
  for (const Row& row : rows)
    for (const std::string& pattern : row.patterns)
      if (catalogue::fits(pattern, file)) return &row.sound;
  return nullptr;
}

}  // namespace sounds
