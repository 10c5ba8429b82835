/*
 * Turns a name into an Artwork record and keeps it on one shelf that the functions here share.
 * find() asks the shelf first; for a new name lookUp() tries the frames of loaded sheets, then a
 * file, then the catalogue. loadSheet() reads a plist, checks its frames against the size of their
 * picture and shelves them; names found earlier are then looked up again in place, so pointers
 * already handed out show the new art. Lookups settle names and sizes, while Artwork::pixels()
 * fetches the image itself.
 */
#include "engine/pictures.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <memory>
#include <set>
#include <unordered_map>
#include <utility>

#include "engine/art/artwork.h"
#include "engine/art/names.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/plist.h"
#include "engine/this_run.h"

namespace pictures {

namespace {

// With is_transparent here and std::equal_to<> in the maps, find() takes a string_view without
// building a std::string first.
struct Hash {
  using is_transparent = void;
  size_t operator()(std::string_view name) const { return std::hash<std::string_view>()(name); }
};

struct Shelf {
  // find() hands out pointers to these records, so a record is changed in place and not replaced
  // by another.
  std::unordered_map<std::string, std::unique_ptr<Artwork>, Hash, std::equal_to<>> known;
  // Patterns only: lookUp() copies one into the record in `known` that has the same name.
  std::unordered_map<std::string, Artwork, Hash, std::equal_to<>> frames;  // of the loaded sheets
  // An empty picture file marks a sheet that was read but gave no usable frames; it counts as
  // loaded all the same.
  std::map<std::string, std::string, std::less<>> sheets;  // the loaded ones, each with its picture file
  std::set<std::string, std::less<>> hidden;
};

Shelf& shelf() {
  // Made on first use, so it doesn't depend on the order in which static objects of different
  // files are set up.
  static Shelf shelf;
  return shelf;
}

// Stand-ins stay: they come from no file.
const OfThisRun shelfRun{[] {
  // Pointers to the records erased here end with them. Hidden names are kept.
  std::erase_if(shelf().known, [](const auto& each) { return !each.second->row; });
  shelf().frames.clear();
  shelf().sheets.clear();
}};

// "{{1,2},{30,40}}" and the like
std::vector<float> numbers(const std::string& text) {
  std::vector<float> list;
  const char* at = text.c_str();
  while (*at) {
    char* end = nullptr;
    // strtof moves `end` behind the number it read. If `end` hasn't moved, no number starts here
    // and one character is skipped, so the example above gives 1, 2, 30, 40.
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
  // Only a name ending in .png has a substitute: "a.png" may be answered by "a.webp", but "a.jpg"
  // by nothing else.
  if (dot == name.npos || name.substr(dot) != ".png") return "";
  return files::find(std::string(name.substr(0, dot)) + ".webp");
}

// No picture of the game is larger; a size beyond it is a broken file.
constexpr float largest = 8192;

// Not a number fails as well, since each comparison with it is false.
bool sound(Size size) { return size.width >= 1 && size.height >= 1 && size.width <= largest && size.height <= largest; }

// Of a download or a copy that ended too early. Some programs write notes behind the end.
bool isCutOff(std::string_view png) {
  constexpr size_t notes = 4096;
  // The min keeps the start of the search from wrapping below zero: of 10000 bytes it begins at
  // 5904, of 1000 at 0. Data without the PNG signature never counts as cut off.
  return png.starts_with("\x89PNG") && png.find("IEND", png.size() - std::min(notes, png.size())) == png.npos;
}

constexpr size_t ends = 256 << 10;  // tell all about a picture but its pixels, and a sheet has megabytes

// 0 x 0 of a file that can't be shown.
Size sizeOf(const std::string& file) {
  const std::string bytes = files::read(file, ends);
  // A cut off file becomes 0 x 0 even if its header tells a good size, and so is blamed as broken
  // and not as too large.
  const Size size = isCutOff(bytes) ? Size{} : Surface::sizeIn(bytes);
  if (sound(size)) return size;
  const bool tooLarge = size.width > largest || size.height > largest;
  files::blame(file, tooLarge ? "is too large: at most 8192 pixels a side" : "is broken, or no PNG or WebP");
  return {};
}

// Fills the record from the first source that knows its name; false if none does. It also runs on
// records already in use, through forget(), so it has to undo what an earlier source left behind.
bool lookUp(Artwork& art) {
  if (!art.held.empty()) return true;
  if (const auto frame = shelf().frames.find(art.name); frame != shelf().frames.end()) {
    // The assignment replaces the whole record, and the pattern doesn't know how often this one
    // was looked up anew.
    const int version = art.version;
    art = frame->second;
    art.version = version;
    return true;
  }
  art.row = nullptr;
  art.framed = false;
  art.file = fileOf(art.name);
  if (!art.file.empty()) {
    art.size = sizeOf(art.file);
    if (sound(art.size)) return true;
  }
  if (art.name.empty() || art.name.find('/') != std::string::npos) return false;
  art.row = &catalogue::find(art.name);
  art.size = art.row->size;
  return true;
}

// A sheet may name a texture in a format of its own; the same picture as a PNG or WebP beside it will do.
std::string textureOf(std::string_view plist, const Plist& about) {
  std::string first;
  // Each name is tried as it stands and then with .png in place of everything from its first dot:
  // "hero.pvr.ccz" also asks for "hero.png".
  for (const std::string& name : {about["realTextureFileName"].text, about["textureFileName"].text, std::string(plist)})
    for (const std::string& wanted : {name, name.substr(0, name.find('.')) + ".png"}) {
      // The last name is the plist's own, which would find the list itself instead of a picture.
      const std::string file = wanted == plist ? "" : fileOf(wanted);
      if (first.empty()) first = file;
      if (!file.empty() && sound(Surface::sizeIn(files::read(file, ends)))) return file;
    }
  // Nothing usable, but the first file that was there is still returned, so that loadSheet() can
  // blame it by name through sizeOf().
  return first;
}

// Where a frame lies in its sheet; not framed if that can't be.
Artwork frameOf(const std::string& name, const Plist& entry, Size sheet) {
  // Lists differ in how they call the same values; the second key counts only where the first is
  // absent or empty.
  const auto either = [&](const char* one, const char* other) -> const std::string& {
    return entry[one].empty() ? entry[other].text : entry[one].text;
  };
  Artwork art;
  art.name = name;
  const auto box = numbers(either("frame", "textureRect"));
  if (box.size() != 4 || !sound({box[2], box[3]})) return art;
  art.turned = entry["rotated"].asBool() || entry["textureRotated"].asBool();
  // The list gives the upright size. A turned frame of 30 x 40 covers 40 x 30 in the sheet, and
  // that is what must fit and be cut out.
  const Size lying = art.turned ? Size{box[3], box[2]} : Size{box[2], box[3]};
  art.framed =
      box[0] >= 0 && box[1] >= 0 && box[0] + lying.width <= sheet.width && box[1] + lying.height <= sheet.height;
  if (!art.framed) return art;
  art.box = {int(box[0]), int(box[1]), int(lying.width), int(lying.height)};
  art.size = {box[2], box[3]};
  const auto whole = numbers(either("sourceSize", "spriteSourceSize"));
  const auto offset = numbers(either("offset", "spriteOffset"));
  // A whole size smaller than the frame is ignored, and the frame then counts as untrimmed.
  if (whole.size() == 2 && whole[0] >= box[2] && whole[1] >= box[3] && sound({whole[0], whole[1]})) {
    art.size = {whole[0], whole[1]};
    // The frame sits in the middle of the whole picture, moved by the offset, whose y runs against
    // the rows of pixels. For 60 x 40 in a whole of 100 x 80 the margins are 20 and 20; an offset
    // of (5, 10) makes them 25 and 10.
    art.trimmed = {(whole[0] - box[2]) / 2, (whole[1] - box[3]) / 2};
    if (offset.size() == 2) art.trimmed += {offset[0], -offset[1]};
  }
  return art;
}

// None where the list was made for another picture: its frames would show pieces of each other.
std::vector<Artwork> framesOf(const Plist& list, Size sheet, const std::string& path) {
  const auto told = numbers(list["metadata"]["size"].text);
  if (told.size() == 2 && Size{told[0], told[1]} != sheet) {
    files::blame(path, format("is made for a picture of %g x %g, but that has %g x %g: export both together",
                              double(told[0]), double(told[1]), double(sheet.width), double(sheet.height)));
    return {};
  }
  std::vector<Artwork> frames;
  std::vector<std::string> broken, others;
  for (const auto& [key, entry] : list["frames"].entries) {
    std::vector<std::string> keys{key};
    for (const Plist& twin : entry["aliases"].list) keys.push_back(twin.text);  // equal pictures are packed once
    for (const std::string& each : keys) {
      // Without a slash rfind gives npos, and npos + 1 wraps to 0, which keeps the whole name.
      const std::string name = each.substr(each.rfind('/') + 1);  // some packers write their folders
      if (Artwork frame = frameOf(name, entry, sheet); frame.framed)
        frames.push_back(std::move(frame));
      else
        broken.push_back(name);
      if (!names::isAsked(name)) others.push_back(name);
    }
  }
  if (frames.empty()) {
    files::blame(path, "has no frames that can be read: export it in format 2 or 3");
    return {};
  }
  if (!broken.empty()) {
    files::blame(path, "has frames that aren't in its picture: " + names::told(broken));
    // If the list did tell its size, it matched above, so the frames that fit can be kept.
    if (told.empty()) return {};  // the picture may have another size than the list was made for
  }
  if (!others.empty()) log_("files: nobody asks for these frames of %s: %s", path.c_str(), names::told(others).c_str());
  return frames;
}

}  // namespace

const Picture* find(std::string_view name) {
  Shelf& s = shelf();
  // The record stays on the shelf meanwhile, so showing the name again brings back the same
  // pointer.
  if (!s.hidden.empty() && s.hidden.contains(name)) return nullptr;
  if (const auto found = s.known.find(name); found != s.known.end()) {
    if (found->second->framed) sheets::use(found->second->file);
    return found->second.get();
  }
  auto art = std::make_unique<Artwork>();
  art->name = name;
  // A failure isn't remembered: the next call looks again and may find a file that has appeared
  // since.
  if (!lookUp(*art)) return nullptr;
  return s.known.emplace(name, std::move(art)).first->second.get();
}

void sketch(std::string_view name, Size size, std::function<void(Sketch&)> drawing) {
  // Also puts the record on the shelf, which the next line relies on.
  if (!find(name)) return;
  Artwork& art = *shelf().known.find(name)->second;
  if (!art.row) return;
  art.size = size;
  art.drawing = std::move(drawing);
}

bool exists(std::string_view name) { return find(name) != nullptr; }

bool isStandIn(std::string_view name) {
  const Picture* picture = find(name);
  return picture && Artwork::of(*picture).row;
}

void hold(const std::string& name, Surface pixels) {
  if (pixels.empty()) return;
  auto art = std::make_unique<Artwork>();
  art->name = name;
  // Must be read before the pixels are moved away below.
  art->size = {float(pixels.width), float(pixels.height)};
  art->held = std::move(pixels);
  // A name already on the shelf keeps its record, and the new pixels are dropped.
  shelf().known.try_emplace(name, std::move(art));
}

void loadSheet(std::string_view plist) {
  Shelf& s = shelf();
  if (const auto known = s.sheets.find(plist); known != s.sheets.end()) {
    if (!known->second.empty()) sheets::prepare(known->second);
    return;
  }
  const std::string path = files::find(plist);
  if (path.empty()) return;
  const Plist sheet = Plist::load(plist);
  const std::string file = textureOf(plist, sheet["metadata"]);
  if (file.empty() && !sheet["frames"].empty()) return files::blame(path, "has no picture beside it");
  const Size whole = file.empty() ? Size{} : sizeOf(file);
  // From here on the sheet counts as loaded, even if a return below leaves its picture empty, so a
  // bad one is read and blamed once. The returns above leave it unknown, and a later call tries
  // again.
  std::string& picture = s.sheets[std::string(plist)];
  if (whole == Size{}) return;  // stand-ins take its place
  const std::vector<Artwork> frames = framesOf(sheet, whole, path);
  if (frames.empty()) return;

  std::vector<sheets::Box> boxes;
  for (const Artwork& art : frames) {
    boxes.push_back(art.box);
    // The frame needs its file and its place in `frames` before forget() runs, because lookUp()
    // copies it from there into a record already handed out.
    s.frames.insert_or_assign(art.name, art).first->second.file = file;
    forget(art.name);
  }
  picture = file;
  sheets::prepare(file, std::move(boxes));
}

bool isLoaded(std::string_view plist) { return shelf().sheets.contains(plist); }

std::vector<const Picture*> all() {
  std::vector<const Picture*> list;
  for (const auto& [name, art] : shelf().known) list.push_back(art.get());
  std::ranges::sort(list, {}, &Picture::name);
  return list;
}

void forget(std::string_view name) {
  const auto found = shelf().known.find(name);
  if (found == shelf().known.end()) return;
  // lookUp() carries this number over when it copies a frame, so the raise survives.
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
  if (!held.empty()) return held;
  if (!framed) {
    Surface picture = Surface::decode(files::read(file));
    if (picture.empty()) files::blame(file);
    return picture;
  }
  const Surface cut = sheets::cut(file, box);
  if (cut.empty()) return {};
  // Has the size before trimming; the cut piece is laid into it at its margins.
  Surface picture(int(size.width), int(size.height));
  for (int y = 0; y < cut.height; ++y)
    for (int x = 0; x < cut.width; ++x) {
      // A turned frame lies on its side, clockwise.
      const int toX = int(trimmed.x) + (turned ? y : x), toY = int(trimmed.y) + (turned ? cut.width - 1 - x : y);
      // An odd offset can push the piece over the edge; those pixels are left out. Without
      // margins, a turned piece of 40 x 30 sends its pixel (0, 0) to (0, 39) and (39, 0) to (0,
      // 0).
      if (toX >= 0 && toY >= 0 && toX < picture.width && toY < picture.height) picture.at(toX, toY) = cut.at(x, y);
    }
  return picture;
}
