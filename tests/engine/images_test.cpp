/*
 * Hands pictures of several kinds to images::shrink and checks that each comes back as a small PNG
 * or not at all. The work is done elsewhere and answered while frames are stepped, so shrunk()
 * steps frames until its answer is certain.
 */
#include "engine/images.h"

#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <thread>

#include "engine/director.h"
#include "engine/embedded.h"
#include "engine/files.h"
#include "engine/surface.h"

namespace {

struct ImagesTest : testing::Test {
  const std::string folder = testing::TempDir() + "images/", file = folder + "picture", last = folder + "last.png";
  void SetUp() override {
    std::filesystem::create_directories(folder);
    ASSERT_TRUE(Surface(1, 1).savePng(last));
  }
  void TearDown() override { std::filesystem::remove_all(folder); }

  // "" when it is refused.
  std::string shrunk(const std::string& bytes) {
    files::write(file, bytes);
    std::string kept;
    bool done = false;
    images::shrink(file, [&](const std::string& png) { kept = png; });
    // A tiny picture that serves as a marker: jobs are answered in order, so once it is done the
    // one before is settled, even if that one gave no picture.
    images::shrink(last, [&](const std::string&) { done = true; });  // one after another
    for (int i = 0; i < 2000 && !done; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
      director::frame(0);
    }
    EXPECT_TRUE(done);
    return kept;
  }
  std::string fileOf(const Surface& picture) {
    EXPECT_TRUE(picture.savePng(file));
    return files::read(file);
  }
};

TEST_F(ImagesTest, PicturesOfOthersAreMadeSmallOrRefused) {
  using namespace std::string_literals;
  // The suffix s keeps the zero bytes; a plain literal would end at the first of them.
  const std::string bitmap = "BM\x3e\0\0\0\0\0\0\0\x36\0\0\0\x28\0\0\0\2\0\0\0\1\0\0\0\1\0\x20"s + std::string(25, 0) +
                             "\0\0\xff\xff\0\0\xff\0"s;  // one red and one clear pixel
  std::string slow = fileOf(Surface(9, 9));
  // The first 33 bytes of a PNG are its signature and its head chunk, so each text chunk is put
  // right behind the head, before the pixels.
  for (int i = 0; i < 100; ++i) slow.insert(33, "\0\0\0\0zTXt\0\0\0\0"s);
  const std::tuple<const char*, std::string, Size> cases[] = {
      {"small", bitmap, {2, 1}},
      {"large", fileOf(Surface(1500, 700)), {375, 175}},
      {"would fill the memory", fileOf(Surface(5000, 1)), {}},
      {"is none", "no picture", {}},
      {"eight bytes", "RIFFWEBP", {}},
      {"cut off, and its reader doesn't notice",
       embedded("iVBORw0KGgoAAAANSUhEUgAAAAkAAAAJCAMAAADXT/YiAAAAD1BMVEUAAAAAAAAAAAAAAAAAAABPDueNAAAAAWJLR0QE"),
       {}},
      {"another reader would find a larger one behind the head",
       "RIFFaaaaWEBPVP8 bbbbbbbbbb\x10\1\x10\1<svg width='9' height='9'></svg>",
       {}},
      {"notes that unpack to megabytes each", slow, {}}};
  for (const auto& [what, bytes, size] : cases) {
    const std::string png = shrunk(bytes);
    EXPECT_EQ(Surface::sizeIn(png), size) << what;
    // Byte 25 of a PNG is its colour type, and 2 means red, green and blue without alpha.
    EXPECT_TRUE(png.empty() || png[25] == 2) << what << ": with transparency";
  }
  EXPECT_EQ(Surface::decode(shrunk(bitmap)).at(0, 0), (Color4B{255, 0, 0}));
}

}  // namespace
