#include "engine/text.h"

#include <SDL2/SDL_ttf.h>

#include <algorithm>
#include <filesystem>
#include <map>
#include <memory>
#include <optional>
#include <utility>

#include "engine/art/sketch.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/utf8.h"

namespace {

// Letters that must be joined or reordered, by their place in Unicode.
struct Script {
  uint32_t first, last;
  const char* name;
  uint32_t sample = 0;  // a letter that only its own fonts have; some signs are in others, too, and would tear words
  bool leftwards = false;
};
constexpr Script latin{0, 0, "Latn"};
constexpr Script number{0, 0, "Latn", 0, true};  // read to the right, though its neighbours aren't
constexpr Script signs{0, 0, "Latn", 0, true};   // between words that are read to the left, brackets open that way, too
constexpr Script scripts[] = {  // the first that holds a letter counts: some stand within the Arabic ones
    {0x0590, 0x05FF, "Hebr", 0x05D0, true}, {0x0700, 0x074F, "Syrc", 0, true}, {0x0780, 0x086F, "Arab", 0, true},
    {0x0600, 0x08FF, "Arab", 0x0628, true}, {0x0900, 0x097F, "Deva", 0x0915},  {0x0980, 0x09FF, "Beng", 0x0995},
    {0x0A00, 0x0A7F, "Guru", 0x0A15},       {0x0A80, 0x0AFF, "Gujr", 0x0A95},  {0x0B00, 0x0B7F, "Orya", 0x0B15},
    {0x0B80, 0x0BFF, "Taml", 0x0B95},       {0x0C00, 0x0C7F, "Telu", 0x0C15},  {0x0C80, 0x0CFF, "Knda", 0x0C95},
    {0x0D00, 0x0D7F, "Mlym", 0x0D15},       {0x0D80, 0x0DFF, "Sinh", 0x0D9A},  {0x0E00, 0x0E7F, "Thai"},
    {0x1000, 0x109F, "Mymr", 0x1000},       {0x1780, 0x17FF, "Khmr", 0x1780},  {0xFB50, 0xFDFF, "Arab", 0, true},
    {0xFE70, 0xFEFF, "Arab", 0, true}};

const Script& scriptOf(uint32_t letter) {
  for (const Script& script : scripts)
    if (letter >= script.first && letter <= script.last) return script;
  return latin;
}

bool isNumber(uint32_t letter) {  // Arabic and Persian digits have signs of their own between them
  return (letter >= '0' && letter <= '9') || (letter >= 0x0660 && letter <= 0x066C) ||
         (letter >= 0x06F0 && letter <= 0x06F9);
}

// Others are signs and emoji.
bool isLetter(uint32_t c) {
  const bool isSign = (c >= 0x2000 && c < 0x2E80) || (c >= 0xFE00 && c < 0xFE70) || (c >= 0x1F000 && c < 0x20000);
  return ((c | 32) >= 'a' && (c | 32) <= 'z') || (c >= 0xC0 && !isSign && !isNumber(c));
}

constexpr uint32_t keycap = 0x20E3;
bool maybeEmoji(uint32_t letter) {
  return (letter >= 0x2300 && letter < 0x2C00) || letter >= 0x1F000 || letter == keycap;
}

// Chinese and Japanese lines may break after any letter.
bool standsAlone(uint32_t letter) {
  return (letter >= 0x2E80 && letter <= 0x9FFF) || (letter >= 0xF900 && letter <= 0xFAFF) ||
         (letter >= 0x20000 && letter < 0xE0000);
}

// Rows of emoji may break, too, but not one that is joined from several, or coloured by the next.
bool isNewEmoji(uint32_t letter, uint32_t before) {
  constexpr uint32_t joiner = 0x200D;
  const bool isEmoji = (letter >= 0x2300 && letter < 0x2C00) || (letter >= 0x1F300 && letter < 0x1FB00);
  return isEmoji && !(letter >= 0x1F3FB && letter <= 0x1F3FF) && before != joiner;
}

// Thai has no blanks between words, but vowels that only begin a syllable, and signs that only end one.
bool mayBreakBefore(uint32_t letter) { return standsAlone(letter) || (letter >= 0x0E40 && letter <= 0x0E44); }
bool mayBreakAfter(uint32_t letter) {
  return standsAlone(letter) || letter == 0x0E2F || letter == 0x0E30 || letter == 0x0E33 || letter == 0x0E46;
}

// ---- fonts

// One font file, opened twice: measuring and drawing don't disturb each other's glyphs.
struct Face {
  static constexpr int measured = 64;  // pixels

  explicit Face(const std::string& path)
      : ruler(TTF_OpenFont(path.c_str(), measured)), brush(ruler ? TTF_OpenFont(path.c_str(), measured) : nullptr) {
    if (!brush) {
      log_("text: no font in %s", path.c_str());
      return;
    }
    TTF_SetFontHinting(ruler, TTF_HINTING_NONE);
    TTF_SetFontHinting(brush, TTF_HINTING_LIGHT_SUBPIXEL);
    TTF_SetFontSize(brush, 2 * measured);
    hasPictures = TTF_FontHeight(brush) == TTF_FontHeight(ruler);
    if (hasPictures) em = float(TTF_FontHeight(ruler)) / height;
    height = float(TTF_FontHeight(ruler)) / em;
    ascent = float(TTF_FontAscent(ruler)) / em;
  }
  ~Face() {
    if (brush) TTF_CloseFont(brush);
    if (ruler) TTF_CloseFont(ruler);
  }
  Face(const Face&) = delete;
  bool has(uint32_t letter) const { return brush && TTF_GlyphIsProvided32(ruler, letter); }
  bool writes(uint32_t letter) const {
    const uint32_t sample = scriptOf(letter).sample;
    return has(letter) && (!sample || has(sample));
  }

  float width(const std::string& text, const Script& script) const {
    if (!brush) return 0.6f * float(text.size());
    int width = 0;
    prepare(ruler, script);
    TTF_SizeUTF8(ruler, text.c_str(), &width, nullptr);
    return float(width) / em;
  }

  Surface draw(const std::string& text, const Script& script, float pixels, int outline, const TextRun& run) const {
    if (!brush) return {};
    constexpr float dots = 72;  // a point is a pixel then; the resolution carries the fractions
    const auto resolution = unsigned(std::lround(std::max(pixels, 1.0f) * dots));
    prepare(brush, script);
    TTF_SetFontStyle(brush, (run.bold ? TTF_STYLE_BOLD : 0) | (run.underlined ? TTF_STYLE_UNDERLINE : 0));
    TTF_SetFontSizeDPI(brush, 1, resolution, resolution);
    TTF_SetFontOutline(brush, outline);
    Surface drawn = Surface::take(TTF_RenderUTF8_Blended(brush, text.c_str(), {255, 255, 255, 255}));
    if (!hasPictures || drawn.empty()) return drawn;
    const float fitting = height * pixels / float(drawn.height);
    Sketch small({float(drawn.width) * fitting, float(drawn.height) * fitting}, 1);
    small.image(drawn, small.size.centre(), small.size);
    return std::move(small.surface);
  }

  static void prepare(TTF_Font* font, const Script& script) {
    TTF_SetFontScriptName(font, script.name);
    TTF_SetFontDirection(font, script.leftwards && &script != &number ? TTF_DIRECTION_RTL : TTF_DIRECTION_LTR);
  }

  TTF_Font *ruler, *brush;
  float height = 1.2f, ascent = 0.9f;  // of a font of size 1
  float em = measured;                 // pixels of size 1
  bool hasPictures = false;            // in one size and their own colours, as emoji
};

class Shelf {
 public:
  // The first face that has the letter: the font's own, the house font's, the system's.
  const Face& with(uint32_t letter, const std::string& font) {
    const std::vector<Face*>& own = facesOf(font);
    for (Face* face : own)
      if (face->writes(letter)) return *face;
    const auto [known, isNew] = elsewhere_.try_emplace(letter, nullptr);
    const std::vector<std::string>& fonts = system();
    const size_t start = maybeEmoji(letter) ? fonts.size() - emojiFonts_ : 0;  // it would open all others first
    for (size_t i = 0; isNew && !known->second && i < fonts.size(); ++i)
      if (Face* face = open(fonts[(start + i) % fonts.size()]); face->writes(letter)) known->second = face;
    return known->second ? *known->second : *own.front();
  }
  const Face& first(const std::string& font) { return *facesOf(font).front(); }

 private:
  Face* open(const std::string& path) {
    std::unique_ptr<Face>& face = faces_[path];
    if (!face) {
      if (!TTF_WasInit()) TTF_Init();
      face = std::make_unique<Face>(path);
    }
    return face.get();
  }

  const std::vector<Face*>& facesOf(const std::string& font) {
    std::vector<Face*>& faces = fonts_[font];
    if (!faces.empty()) return faces;
    const bool isFile = font.empty() || font.find('.') != font.npos;
    if (!isFile && !system().empty()) faces.push_back(open(system().front()));
    if (const std::string path = isFile ? files::find(font) : ""; !path.empty()) faces.push_back(open(path));
    std::erase_if(faces, [](const Face* face) { return !face->brush; });  // its measures would stay in use
    for (const char* house : {"paytone-one-latin", "paytone-one-latin-ext", "paytone-one-vietnamese"})
      faces.push_back(open(files::own(std::string("fonts/") + house + ".woff")));
    return faces;
  }

  // The machine's own fonts, the fitting ones first, those of emoji last.
  const std::vector<std::string>& system() {
    if (system_) return *system_;
    system_.emplace();
    std::vector<std::pair<int, std::string>> found;
    for (const char* folder : {"/system/fonts", "/usr/share/fonts", "/usr/local/share/fonts"}) {
      std::error_code none;
      constexpr auto readable = std::filesystem::directory_options::skip_permission_denied;
      for (const auto& entry : std::filesystem::recursive_directory_iterator(folder, readable, none)) {
        const std::string name = entry.path().filename();
        const auto holds = [&](const char* word) { return name.find(word) != name.npos; };
        if (!holds(".ttf") && !holds(".otf") && !holds(".ttc")) continue;
        const bool odd = holds("Italic") || holds("Oblique") || holds("Mono") || holds("Condensed");
        const bool sans = holds("Sans") || holds("Roboto"), heavy = holds("Bold") || holds("Black");
        const bool emoji = holds("Emoji");
        const int last = holds("Legacy") ? 5 : 6;  // newer phones have the emoji that we can draw beside others
        const int order = emoji ? last : odd ? 4 : name == "DejaVuSans-Bold.ttf" ? 0 : sans && heavy ? 1 : sans ? 2 : 3;
        found.emplace_back(order, entry.path());
        emojiFonts_ += emoji;
      }
    }
    std::sort(found.begin(), found.end());
    for (auto& [order, path] : found) system_->push_back(std::move(path));
    return *system_;
  }

  std::map<std::string, std::unique_ptr<Face>> faces_;  // by path
  std::map<std::string, std::vector<Face*>> fonts_;     // by the name that the game uses
  std::map<uint32_t, Face*> elsewhere_;                 // letters that only the system's fonts have
  std::optional<std::vector<std::string>> system_;
  size_t emojiFonts_ = 0;
};

Shelf& shelf() {
  static Shelf shelf;
  return shelf;
}

// ---- lines

struct Piece {  // letters of one run and one face
  std::string text;
  const TextRun* run;
  const Face* face;
  const Script* script;
  float width = 0;
  bool isSigns = true;  // and nothing else
};

struct Word {
  std::vector<Piece> pieces;
  float width = 0, height = 0, ascent = 0;
  float space = 0;  // before it
  int breaks = 0;   // lines that end before it
  bool hasLetters = false, hasNumber = false;
  bool leftwards = false, inLeftwards = false;  // how it is read, and the text that it belongs to
};

struct Line {
  std::vector<const Word*> words;
  float width = 0, height = 0, ascent = 0;
};

uint32_t nextLetter(std::string_view text, size_t& at) {
  const auto first = uint8_t(text[at++]);
  if (first < 0xC0) return first;
  const int more = first < 0xE0 ? 1 : first < 0xF0 ? 2 : 3;
  uint32_t letter = first & (0x3F >> more);
  for (int i = 0; i < more && at < text.size() && utf8::isInside(text[at]); ++i)
    letter = letter << 6 | (uint8_t(text[at++]) & 0x3F);
  return letter;
}

// The piece at the end of the word that this letter belongs to.
Piece& pieceFor(uint32_t letter, const TextRun& run, Word& word) {
  Piece* last = word.pieces.empty() || word.pieces.back().run != &run ? nullptr : &word.pieces.back();
  if (last && letter >= 0xFE00 && letter <= 0xFE0F) return *last;  // tells how the letter before it looks
  const Face* face = &shelf().with(letter, run.font);
  if (last && letter == keycap)  // one picture with the sign before it
    if (const size_t sign = last->text.find_last_of("0123456789#*"); sign != std::string::npos) {
      Piece capped{last->text.substr(sign), &run, face, &latin};
      last->text.erase(sign);
      return word.pieces.emplace_back(std::move(capped));
    }
  const Script* script = &scriptOf(letter);
  if (isNumber(letter) && (script->leftwards || (last && last->script->leftwards))) script = &number;
  // Marks and digits stay with the letters around them. The digits of emoji are only good for keycaps.
  const bool plain = ((letter | 32) >= 'a' && (letter | 32) <= 'z') ||
                     (last && (last->face->hasPictures ? letter < 128 : maybeEmoji(letter)));
  if (last && script == &latin && !plain && last->face->has(letter)) return *last;
  if (last && last->face == face && last->script == script) return *last;
  return word.pieces.emplace_back(Piece{"", &run, face, script});
}

// The first letter tells how a text is read. Numbers, signs and emoji go with the words around them.
void giveDirections(std::vector<Word>& words) {
  const auto isLeftwards = [&](auto from, bool otherwise) {
    const auto found = std::find_if(from, words.end(), [](const Word& word) { return word.hasLetters; });
    return found == words.end() ? otherwise : found->leftwards;
  };
  const bool text = isLeftwards(words.begin(), false);
  bool before = text;
  for (auto word = words.begin(); word != words.end(); ++word) {
    word->inLeftwards = text;
    if (!word->hasLetters) {
      const bool isInside = isLeftwards(word, text) == before || (word->hasNumber && !before);
      word->leftwards = isInside ? before : text;
    }
    before = word->leftwards;
  }
}

// The house font's blank is so narrow that outlined words run together.
constexpr float leastBlank = 0.25f;  // of a font of size 1

std::vector<Word> wordsOf(const std::vector<TextRun>& runs, int outlineWidth) {
  std::vector<Word> words(1);
  const auto end = [&] {
    if (!words.back().pieces.empty()) words.emplace_back();
  };
  for (const TextRun& run : runs) {
    const float height = shelf().first(run.font).height * run.size;
    const float ascent = shelf().first(run.font).ascent * run.size;
    uint32_t letter = 0;
    for (size_t at = 0; at < run.text.size();) {
      const size_t from = at;
      const uint32_t before = std::exchange(letter, nextLetter(run.text, at));
      if (letter == '\r') continue;
      if (letter == ' ' || letter == '\n' || letter == '\t') end();
      if (mayBreakBefore(letter) || isNewEmoji(letter, before)) end();
      Word& word = words.back();
      word.height = std::max(word.height, height);
      word.ascent = std::max(word.ascent, ascent);
      if (letter == '\n') {
        ++word.breaks;
        word.space = 0;
      } else if (letter == ' ' || letter == '\t') {
        word.space += std::max(shelf().first(run.font).width(" ", latin), leastBlank) * run.size + float(outlineWidth);
      } else {
        Piece& piece = pieceFor(letter, run, word);
        piece.text.append(run.text, from, at - from);
        piece.isSigns &= !isLetter(letter) && !isNumber(letter);
        if (!word.hasLetters) word.leftwards = scriptOf(letter).leftwards;
        word.hasLetters |= isLetter(letter);
        word.hasNumber |= isNumber(letter);
        if (mayBreakAfter(letter)) end();
      }
    }
  }
  giveDirections(words);
  for (Word& word : words) {
    if (word.leftwards) std::reverse(word.pieces.begin(), word.pieces.end());
    for (Piece& piece : word.pieces) {
      if (word.leftwards && piece.isSigns) piece.script = &signs;
      word.width += piece.width = piece.face->width(piece.text, *piece.script) * piece.run->size;
    }
  }
  return words;
}

std::vector<Line> linesOf(const std::vector<Word>& words, float widest) {
  std::vector<Line> lines(1);
  for (const Word& word : words) {
    for (int i = 0; i < word.breaks; ++i) {
      if (lines.back().height <= 0) lines.back().height = word.height;
      lines.emplace_back();
    }
    if (widest > 0 && !lines.back().words.empty() && lines.back().width + word.space + word.width > widest)
      lines.emplace_back();
    Line& line = lines.back();
    if (!line.words.empty() || lines.size() == 1) line.width += word.space;
    line.width += word.width;
    line.height = std::max(line.height, word.height);
    line.ascent = std::max(line.ascent, word.ascent);
    line.words.push_back(&word);
  }
  return lines;
}

struct Setting {
  std::vector<Line> lines;
  Size extent;      // already scaled
  float scale = 1;  // of the fonts
};

Setting set(const TextBlock& block, const std::vector<Word>& words) {
  Setting setting;
  for (;; setting.scale *= 0.96f) {
    const float k = setting.scale;
    setting.lines = linesOf(words, block.box.width / k);
    setting.extent = {0, block.lineSpacing * k * float(setting.lines.size() - 1)};
    for (const Line& line : setting.lines) {
      setting.extent.width = std::max(setting.extent.width, line.width * k);
      setting.extent.height += line.height * k;
    }
    const bool fits = (block.box.width <= 0 || setting.extent.width <= block.box.width) &&
                      (block.box.height <= 0 || setting.extent.height <= block.box.height);
    if (fits || !block.shrink || k < 0.1f) return setting;
  }
}

// How far the letters of other fonts reach out of the lines, which are as high as the first font.
float beyondLines(const std::vector<Word>& words) {
  float most = 0;
  for (const Word& word : words)
    for (const Piece& piece : word.pieces) {
      const float size = piece.run->size, above = piece.face->ascent * size - word.ascent;
      most = std::max({most, above, piece.face->height * size - word.height - above});
    }
  return most;
}

// Left to right as they are drawn: words of the other direction stand in their own order.
void sortForDrawing(std::vector<const Word*>& words) {
  const bool leftwards = !words.empty() && words.front()->inLeftwards;
  if (leftwards) std::reverse(words.begin(), words.end());
  for (auto from = words.begin(); from != words.end();) {
    const auto to = std::find_if(from, words.end(), [&](const Word* w) { return w->leftwards == leftwards; });
    std::reverse(from, to);
    from = to == words.end() ? to : to + 1;
  }
}

}  // namespace

Size TextBlock::measure() const {
  if (box.width > 0 && box.height > 0) return box;
  const Size extent = set(*this, wordsOf(runs, outlineWidth)).extent;
  return {box.width > 0 ? box.width : extent.width, box.height > 0 ? box.height : extent.height};
}

TextBlock::Picture TextBlock::draw(float density) const {
  const std::vector<Word> words = wordsOf(runs, outlineWidth);
  Setting setting = set(*this, words);
  const float k = setting.scale;
  const Size text = setting.extent;
  const float slackX = (box.width > 0 ? box.width : text.width) - text.width;
  const float slackY = (box.height > 0 ? box.height : text.height) - text.height;
  const float left = align == Align::Left ? 0 : align == Align::Centre ? slackX / 2 : slackX;
  const float bottom = valign == VAlign::Bottom ? 0 : valign == VAlign::Centre ? slackY / 2 : slackY;

  const int rim = outlineWidth > 0 ? std::max(1, int(std::lround(float(outlineWidth) * density))) : 0;
  const float margin =
      float(outlineWidth) + 2 + std::max(std::abs(shadowOffset.x), std::abs(shadowOffset.y)) + k * beyondLines(words);
  Picture picture;
  picture.scale = k;
  picture.area = {{left - margin, bottom - margin}, {text.width + 2 * margin, text.height + 2 * margin}};
  picture.surface =
      Surface(int(std::ceil(picture.area.size.width * density)), int(std::ceil(picture.area.size.height * density)));

  const auto pass = [&](Vec2 moved, int outlinePixels, const Color4B* colour) {
    float y = margin;
    for (Line& line : setting.lines) {
      const float rest = text.width - line.width * k;
      float x = margin + (align == Align::Left ? 0 : align == Align::Centre ? rest / 2 : rest);
      const Word* before = nullptr;
      for (const Word* word : line.words) {
        // The gap between two words belongs to the later one, whichever way they are read.
        if (before || word == &words.front()) x += std::max(before, word)->space * k;
        before = word;
        for (const Piece& piece : word->pieces) {
          const float size = piece.run->size * k;
          Surface letters = piece.face->draw(piece.text, *piece.script, size * density, outlinePixels, *piece.run);
          const Color4B ink = colour ? *colour : piece.run->colour;
          if (!piece.face->hasPictures)
            for (Color4B& p : letters.pixels) p = {ink.r, ink.g, ink.b, uint8_t(p.a * ink.a / 255)};
          else if (colour)
            letters = {};  // emoji have neither outline nor shadow
          const float top = y + line.ascent * k - piece.face->ascent * size;
          picture.surface.stamp(letters, int(std::lround((x + moved.x) * density)) - outlinePixels,
                                int(std::lround((top - moved.y) * density)) - outlinePixels);
          x += piece.width * k;
        }
      }
      y += (line.height + lineSpacing) * k;
    }
  };
  for (Line& line : setting.lines) sortForDrawing(line.words);
  if (shadow.a) pass(shadowOffset, rim, &shadow);
  if (rim) pass({}, rim, &outline);
  pass({}, 0, nullptr);
  return picture;
}
