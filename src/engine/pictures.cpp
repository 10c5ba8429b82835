#include "engine/pictures.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <memory>
#include <set>
#include <unordered_map>

#include "engine/art/artwork.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/plist.h"

namespace pictures {

namespace {

struct Hash {
  using is_transparent = void;
  size_t operator()(std::string_view name) const { return std::hash<std::string_view>()(name); }
};

struct Shelf {
  std::unordered_map<std::string, std::unique_ptr<Artwork>, Hash, std::equal_to<>> known;
  std::unordered_map<std::string, Artwork, Hash, std::equal_to<>> frames;  // of the loaded sheets
  std::set<std::string, std::less<>> sheets, hidden;
};

Shelf& shelf() {
  static Shelf shelf;
  return shelf;
}

// "{{1,2},{30,40}}" and the like
std::vector<float> numbers(const std::string& text) {
  std::vector<float> list;
  const char* at = text.c_str();
  while (*at) {
    char* end = nullptr;
    const float value = std::strtof(at, &end);
    if (end == at) {
      ++at;
    } else {
      list.push_back(value);
      at = end;
    }
  }
  return list;
}

// The file of that name, or the same picture as a WebP.
std::string fileOf(std::string_view name) {
  if (std::string path = files::find(name); !path.empty()) return path;
  const size_t dot = name.rfind('.');
  if (dot == name.npos || name.substr(dot) != ".png") return "";
  return files::find(std::string(name.substr(0, dot)) + ".webp");
}

// No picture of the game is larger; a size beyond it is a broken file.
constexpr float largest = 8192;

bool sound(Size size) { return size.width >= 1 && size.height >= 1 && size.width <= largest && size.height <= largest; }

bool lookUp(Artwork& art) {
  if (const auto frame = shelf().frames.find(art.name); frame != shelf().frames.end()) {
    const int version = art.version;
    art = frame->second;
    art.version = version;
    return true;
  }
  art.row = nullptr;
  art.framed = false;
  art.file = fileOf(art.name);
  if (!art.file.empty()) {
    art.size = Surface::sizeIn(files::read(art.file));
    if (sound(art.size)) return true;
    log_("pictures: %s is broken", art.file.c_str());
  }
  if (art.name.empty() || art.name.find('/') != std::string::npos) return false;
  art.row = &catalogue::find(art.name);
  art.size = art.row->size;
  return true;
}

}  // namespace

const Picture* find(std::string_view name) {
  Shelf& s = shelf();
  if (!s.hidden.empty() && s.hidden.contains(name)) return nullptr;
  if (const auto found = s.known.find(name); found != s.known.end()) return found->second.get();
  auto art = std::make_unique<Artwork>();
  art->name = name;
  if (!lookUp(*art)) return nullptr;
  return s.known.emplace(name, std::move(art)).first->second.get();
}

void sketch(std::string_view name, Size size, std::function<void(Sketch&)> drawing) {
  if (!find(name)) return;
  Artwork& art = *shelf().known.find(name)->second;
  if (!art.row) return;
  art.size = size;
  art.drawing = std::move(drawing);
}

bool exists(std::string_view name) { return find(name) != nullptr; }

void loadSheet(std::string_view plist) {
  Shelf& s = shelf();
  if (!s.sheets.emplace(plist).second || files::find(plist).empty()) return;
  const Plist sheet = Plist::load(plist);
  const Plist& about = sheet["metadata"];
  std::string texture = about["realTextureFileName"].text;
  if (texture.empty()) texture = about["textureFileName"].text;
  if (texture.empty()) texture = std::string(plist.substr(0, plist.rfind('.'))) + ".png";
  const std::string file = fileOf(texture);
  if (file.empty()) {
    log_("pictures: the sheet %.*s has no picture %s", int(plist.size()), plist.data(), texture.c_str());
    return;
  }
  for (const auto& [name, entry] : sheet["frames"].entries) {
    const auto either = [&entry = entry](const char* one, const char* other) -> const std::string& {
      return entry[one].empty() ? entry[other].text : entry[one].text;
    };
    const auto box = numbers(either("frame", "textureRect"));
    if (box.size() != 4 || !sound({box[2], box[3]})) {
      log_("pictures: %.*s has a broken frame %s", int(plist.size()), plist.data(), name.c_str());
      continue;
    }
    Artwork art;
    art.name = name;
    art.file = file;
    art.framed = true;
    art.x = int(box[0]);
    art.y = int(box[1]);
    art.width = int(box[2]);
    art.height = int(box[3]);
    art.turned = entry["rotated"].asBool() || entry["textureRotated"].asBool();
    art.size = {box[2], box[3]};
    const auto whole = numbers(either("sourceSize", "spriteSourceSize"));
    const auto offset = numbers(either("offset", "spriteOffset"));
    if (whole.size() == 2 && whole[0] >= box[2] && whole[1] >= box[3] && sound({whole[0], whole[1]})) {
      art.size = {whole[0], whole[1]};
      art.trimmed = {(whole[0] - box[2]) / 2, (whole[1] - box[3]) / 2};
      if (offset.size() == 2) art.trimmed += {offset[0], -offset[1]};
    }
    s.frames.insert_or_assign(name, art);
    forget(name);
  }
}

bool isLoaded(std::string_view plist) { return shelf().sheets.contains(plist); }

void forget(std::string_view name) {
  const auto found = shelf().known.find(name);
  if (found == shelf().known.end()) return;
  ++found->second->version;
  lookUp(*found->second);
}

void hide(std::string_view name, bool hidden) {
  if (hidden)
    shelf().hidden.emplace(name);
  else if (const auto found = shelf().hidden.find(name); found != shelf().hidden.end())
    shelf().hidden.erase(found);
}

}  // namespace pictures

Surface Artwork::pixels() const {
  if (!framed) return Surface::decode(files::read(file));
  // A sheet's frames are mostly wanted one after the other.
  static std::map<std::string, Surface> sheets;
  if (sheets.size() > 4) sheets.clear();
  const auto [sheet, isNew] = sheets.try_emplace(file);
  if (isNew) sheet->second = Surface::decode(files::read(file));
  const Surface& whole = sheet->second;
  Surface picture(int(size.width), int(size.height));
  for (int j = 0; j < height; ++j)
    for (int i = 0; i < width; ++i) {
      // A turned frame lies on its side, clockwise.
      const int fromX = turned ? x + height - 1 - j : x + i, fromY = turned ? y + i : y + j;
      const int toX = int(trimmed.x) + i, toY = int(trimmed.y) + j;
      if (fromX >= 0 && fromY >= 0 && fromX < whole.width && fromY < whole.height && toX >= 0 && toY >= 0 &&
          toX < picture.width && toY < picture.height)
        picture.at(toX, toY) = whole.at(fromX, fromY);
    }
  return picture;
}
