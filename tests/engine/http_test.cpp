#include "engine/http.h"

#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <optional>
#include <thread>

#include "engine/director.h"
#include "engine/files.h"
#include "engine/images.h"
#include "engine/surface.h"

namespace {

TEST(Downloads, AnswerOnTheMainThreadAndRefuseAllButHttps) {
  for (const char* address : {"file:///etc/hostname", "http://127.0.0.1:9/", "https://127.0.0.1:9/", ""}) {
    std::optional<bool> result;
    std::thread::id thread;
    http::get(address, [&](bool ok, const std::string& body) {
      result = ok || !body.empty();
      thread = std::this_thread::get_id();
    });
    for (int i = 0; i < 2000 && !result; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
      director::frame(0);
    }
    EXPECT_EQ(result, false) << address;
    EXPECT_EQ(thread, std::this_thread::get_id());
  }
}

TEST(Downloads, PicturesAreKeptAsPng) {
  // One red and one clear pixel.
  const std::string bitmap(
      "BM\x3e\0\0\0\0\0\0\0\x36\0\0\0\x28\0\0\0\2\0\0\0\1\0\0\0\1\0\x20\0\0\0\0\0\x08\0\0\0"
      "\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\xff\xff\0\0\xff\0",
      62);
  const std::string path = testing::TempDir() + "picture-test.png", huge = testing::TempDir() + "huge-test.png";
  EXPECT_TRUE(images::saveAsPng(bitmap, path));
  EXPECT_EQ(files::read(path)[25], 2);  // no transparency
  ASSERT_TRUE(Surface(5000, 1).savePng(huge));
  EXPECT_FALSE(images::saveAsPng(files::read(huge), path));
  EXPECT_FALSE(images::saveAsPng("no picture", path));
  // Behind the head of a small photo another reader would find a picture that fills the memory.
  const std::string photo("RIFFaaaaWEBPVP8 bbbbbbbbbb\x10\1\x10\1"), drawing = "<svg width='9' height='9'></svg>";
  EXPECT_FALSE(images::saveAsPng(photo + drawing, path));
  // Notes that unpack to megabytes each.
  std::string slow = files::read(path);
  for (int i = 0; i < 100; ++i) slow.insert(33, std::string("\0\0\0\0zTXt\0\0\0\0", 12));
  EXPECT_FALSE(images::saveAsPng(slow, path));
  EXPECT_FALSE(images::saveAsPng(bitmap, "/none/picture.png"));
  EXPECT_EQ(files::read(path).substr(1, 3), "PNG");
  for (const std::string& file : {path, huge}) std::filesystem::remove(file);
}

}  // namespace
