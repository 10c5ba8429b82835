#include "engine/sounds.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <iterator>
#include <sstream>

#include "engine/art/catalogue.h"
#include "engine/files.h"

namespace sounds {

namespace {

struct Row {
  std::vector<std::string> patterns;
  synth::Sound sound;
};

std::vector<std::string> words(const std::string& text) {
  std::istringstream stream(text);
  return {std::istream_iterator<std::string>(stream), {}};
}

float number(const std::string& text) { return std::strtof(text.c_str(), nullptr); }

// "E5" or hertz
float pitch(const std::string& text) {
  constexpr int semitones[] = {9, 11, 0, 2, 4, 5, 7};  // of A to G, above C
  if (text.size() != 2 || text[0] < 'A' || text[0] > 'G') return number(text);
  return 440 * std::exp2(float(semitones[text[0] - 'A'] - 9) / 12 + float(text[1] - '4'));
}

synth::Note note(const std::string& text) {
  const size_t glide = text.find('>');
  return {pitch(text.substr(0, glide)), pitch(text.substr(glide == text.npos ? 0 : glide + 1))};
}

std::vector<Row> read() {
  std::vector<Row> rows;
  for (const std::string& line : files::rows(files::own("sounds.tsv"))) {
    if (line.starts_with("pattern\t")) continue;
    std::array<std::string, 7> cells;
    std::istringstream stream(line);
    for (std::string& cell : cells) std::getline(stream, cell, '\t');
    const auto& [patterns, voice, notes, seconds, rise, every, loudness] = cells;
    if (!patterns.empty()) rows.push_back({words(patterns), {}});
    synth::Layer layer{voice, {}, number(seconds), number(rise), 0, every.starts_with('~'), number(loudness)};
    for (const std::string& word : words(notes)) layer.notes.push_back(note(word));
    layer.every = number(every.substr(layer.scattered));
    rows.back().sound.layers.push_back(layer);
  }
  return rows;
}

}  // namespace

const synth::Sound* find(std::string_view file) {
  static const std::vector<Row> rows = read();
  for (const Row& row : rows)
    for (const std::string& pattern : row.patterns)
      if (catalogue::fits(pattern, file)) return &row.sound;
  return nullptr;
}

}  // namespace sounds
