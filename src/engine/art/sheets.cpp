#include "engine/art/sheets.h"

#include <zlib.h>

#include <algorithm>
#include <chrono>
#include <future>
#include <map>
#include <semaphore>

#include "engine/files.h"

namespace sheets {

namespace {

using Frames = std::map<Box, std::string>;

struct Sheet {
  std::vector<Box> boxes;
  std::shared_future<Frames> frames;  // none: not read yet, or put away
  int lastUse = 0;

  bool isReady() const {
    return frames.valid() && frames.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
  }
  size_t bytes() const {
    size_t sum = 0;
    if (isReady())
      for (const auto& [box, packed] : frames.get()) sum += packed.size();
    return sum;
  }
};

std::map<std::string, Sheet>& known() {
  static std::map<std::string, Sheet> known;
  return known;
}

int uses = 0;

// The difference to the pixel before packs far better than the colours of a painting.
std::string packed(const Surface& whole, Box box) {
  Surface steps(box.width, box.height);
  for (int y = 0; y < box.height; ++y) {
    const Color4B* row = &whole.at(box.x, box.y + y);
    steps.at(0, y) = row[0];
    for (int x = 1; x < box.width; ++x) {
      const Color4B p = row[x], last = row[x - 1];
      steps.at(x, y) = {uint8_t(p.r - last.r), uint8_t(p.g - last.g), uint8_t(p.b - last.b), uint8_t(p.a - last.a)};
    }
  }
  const uLong length = uLong(steps.pixels.size() * sizeof(Color4B));
  uLongf size = compressBound(length);
  std::string bytes(size, 0);
  compress2(reinterpret_cast<Bytef*>(bytes.data()), &size, reinterpret_cast<const Bytef*>(steps.pixels.data()), length,
            Z_BEST_SPEED);
  return std::string(bytes, 0, size);
}

Surface unpacked(const std::string& bytes, Box box) {
  Surface picture(box.width, box.height);
  uLongf size = uLongf(picture.pixels.size() * sizeof(Color4B));
  uncompress(reinterpret_cast<Bytef*>(picture.pixels.data()), &size, reinterpret_cast<const Bytef*>(bytes.data()),
             uLong(bytes.size()));
  for (int y = 0; y < box.height; ++y)
    for (int x = 1; x < box.width; ++x) {
      const Color4B last = picture.at(x - 1, y);
      Color4B& p = picture.at(x, y);
      p = {uint8_t(p.r + last.r), uint8_t(p.g + last.g), uint8_t(p.b + last.b), uint8_t(p.a + last.a)};
    }
  return picture;
}

Frames read(const std::string& file, const std::vector<Box>& boxes) {
  static std::counting_semaphore<> lanes(2);  // more at once would take too much memory
  lanes.acquire();
  Frames frames;
  if (const Surface whole = Surface::decode(files::read(file)); whole.empty())
    files::blame(file);
  else
    for (const Box box : boxes) frames.try_emplace(box, packed(whole, box));
  lanes.release();
  return frames;
}

// Those of a truck that the player has left long ago go first.
void makeRoom() {
  constexpr size_t most = 128 << 20;
  std::vector<Sheet*> oldest;
  size_t sum = 0;
  for (auto& [file, sheet] : known()) {
    sum += sheet.bytes();
    if (sheet.isReady()) oldest.push_back(&sheet);
  }
  std::ranges::sort(oldest, {}, &Sheet::lastUse);
  for (Sheet* sheet : oldest) {
    if (sum <= most) return;
    sum -= sheet->bytes();
    sheet->frames = {};
  }
}

void start(const std::string& file, Sheet& sheet) {
  sheet.lastUse = ++uses;
  if (sheet.frames.valid()) return;
  makeRoom();
  sheet.frames = std::async(std::launch::async, read, file, sheet.boxes);
}

}  // namespace

void prepare(const std::string& file, std::vector<Box> frames) {
  Sheet& sheet = known()[file];
  if (!frames.empty()) {  // two lists may share a picture
    sheet.boxes.insert(sheet.boxes.end(), frames.begin(), frames.end());
    sheet.frames = {};
  }
  start(file, sheet);
}

Surface cut(const std::string& file, Box frame) {
  Sheet& sheet = known()[file];
  start(file, sheet);
  const Frames& frames = sheet.frames.get();
  const auto found = frames.find(frame);
  return found == frames.end() ? Surface() : unpacked(found->second, frame);
}

}  // namespace sheets
