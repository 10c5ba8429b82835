#include "engine/art/sheets.h"

#include <SDL2/SDL_thread.h>

#include <algorithm>
#include <chrono>
#include <condition_variable>
#include <future>
#include <map>
#include <mutex>
#include <new>

#include "engine/files.h"
#include "engine/this_run.h"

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

const OfThisRun knownRun{[] { known().clear(); }};  // waits for those that are being read

int uses = 0;

Color4B plus(Color4B p, int r, int g, int b) { return {uint8_t(p.r + r), uint8_t(p.g + g), uint8_t(p.b + b), p.a}; }

// A pixel in 1 to 5 bytes, by its difference to the one before: 0 to 63 so many more of the same, 64 to 127 a small
// step of each colour, 128 to 191 a larger one of all three, `Colour` and `Whole` the values themselves. zlib would
// save another seventh, but takes twice as long as reading the sheet.
enum Mark : uint8_t { Step = 64, Stride = 128, Colour = 254, Whole = 255 };

std::string packed(const Surface& whole, Box box) {
  std::string bytes;
  Color4B last{0, 0, 0, 0};
  int same = 0;
  const auto add = [&](auto... values) { (bytes.push_back(char(values)), ...); };
  const auto endRun = [&] {
    for (; same > 0; same -= std::min<int>(same, Step)) add(std::min<int>(same, Step) - 1);
  };
  for (int y = 0; y < box.height; ++y)
    for (int x = 0; x < box.width; ++x) {
      const Color4B p = whole.at(box.x + x, box.y + y);
      if (p == last) {
        ++same;
        continue;
      }
      endRun();
      const int r = int8_t(p.r - last.r), g = int8_t(p.g - last.g), b = int8_t(p.b - last.b);
      const auto within = [](int value, int most) { return value >= -most && value < most; };
      if (p.a != last.a)
        add(Whole, p.r, p.g, p.b, p.a);
      else if (within(r, 2) && within(g, 2) && within(b, 2))
        add(Step | (r + 2) << 4 | (g + 2) << 2 | (b + 2));
      else if (within(g, 32) && within(r - g, 8) && within(b - g, 8))
        add(Stride | (g + 32), (r - g + 8) << 4 | (b - g + 8));
      else
        add(Colour, p.r, p.g, p.b);
      last = p;
    }
  endRun();
  bytes.shrink_to_fit();
  return bytes;
}

Surface unpacked(const std::string& bytes, Box box) {
  Surface picture(box.width, box.height);
  Color4B last{0, 0, 0, 0};
  auto to = picture.pixels.begin();
  auto from = reinterpret_cast<const uint8_t*>(bytes.data());
  const auto end = from + bytes.size();
  while (from < end) {
    const int mark = *from++;
    if (mark < Step) {
      to = std::fill_n(to, mark + 1, last);
      continue;
    }
    if (mark >= Colour) {
      last = {from[0], from[1], from[2], mark == Whole ? from[3] : last.a};
      from += mark == Whole ? 4 : 3;
    } else if (mark >= Stride) {
      const int g = (mark & 63) - 32, others = *from++;
      last = plus(last, g + (others >> 4) - 8, g, g + (others & 15) - 8);
    } else {
      last = plus(last, (mark >> 4 & 3) - 2, (mark >> 2 & 3) - 2, (mark & 3) - 2);
    }
    *to++ = last;
  }
  return picture;
}

// The title has three sheets; more at once would take too much memory. Not a std::counting_semaphore: before libc++ 18,
// phones with 32 bits woke only one who waits, also when two lanes had become free.
class Lane {
 public:
  Lane() {
    std::unique_lock hold(lock);
    wake.wait(hold, [] { return lanes > 0; });
    --lanes;
  }
  ~Lane() {
    SDL_TLSCleanup();  // SDL's words about a broken picture would outlive this thread
    const std::lock_guard hold(lock);
    ++lanes;
    wake.notify_one();
  }
  Lane(const Lane&) = delete;

 private:
  static inline std::mutex lock;
  static inline std::condition_variable wake;
  static inline int lanes = 3;
};

Frames read(const std::string& file, const std::vector<Box>& boxes) {
  const Lane lane;
  try {
    const Surface whole = Surface::decode(files::read(file));
    const auto isInside = [&](Box box) {
      return box.x + box.width <= whole.width && box.y + box.height <= whole.height;
    };
    if (!whole.empty() && std::ranges::all_of(boxes, isInside)) {  // its head may have told another size
      Frames frames;
      for (const Box box : boxes) frames.try_emplace(box, packed(whole, box));
      return frames;
    }
    files::blame(file);
  } catch (const std::bad_alloc&) {
    files::blame(file, "is too large for this machine's memory");
  }
  return {};
}

// Those that no screen has shown for long go first, as of a truck that the player has left.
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

// Two lists may share a picture. Dropped here, a reading that still runs would stop the game until its end.
void readAnew(const std::string& file, Sheet& sheet) {
  sheet.frames =
      std::async(std::launch::async, [file, boxes = sheet.boxes, before = std::move(sheet.frames)]() mutable {
        before = {};
        return read(file, boxes);
      });
}

}  // namespace

void prepare(const std::string& file, std::vector<Box> frames) {
  Sheet& sheet = known()[file];
  sheet.boxes.insert(sheet.boxes.end(), frames.begin(), frames.end());
  if (!frames.empty() && sheet.frames.valid()) readAnew(file, sheet);
  start(file, sheet);
}

Surface cut(const std::string& file, Box frame) {
  Sheet& sheet = known()[file];
  start(file, sheet);
  const Frames& frames = sheet.frames.get();
  const auto found = frames.find(frame);
  return found == frames.end() ? Surface() : unpacked(found->second, frame);
}

void use(const std::string& file) { known()[file].lastUse = ++uses; }

}  // namespace sheets
