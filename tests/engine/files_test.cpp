/*
 * Checks how property lists are parsed and in which order folders are searched for a file. Search
 * paths and the writable folder belong to the whole program, so the second half sets them back at
 * its end.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/files.h"
#include "engine/plist.h"

namespace {

TEST(Plists, KeepNestedValuesInOrder) {
  // The dict inside the comment must not open one, and both the named and the numbered entity have
  // to be turned into their characters, in keys as well as in texts.
  const Plist list = Plist::parse(R"(<?xml version="1.0"?>
    <!DOCTYPE plist PUBLIC "x" "y"><!-- <dict> -->
    <plist version="1.0"><dict>
      <key>b</key><integer>12</integer>
      <key>a &amp; &#x1F369;</key><string>1 &lt; 2</string>
      <key>list</key><array><real>0.5</real><true/><dict/><array><string/></array></array>
    </dict></plist>)");
  ASSERT_EQ(list.entries.size(), 3u);
  EXPECT_EQ(list.entries[0].key, "b");
  EXPECT_EQ(list["b"].asInt(), 12);
  EXPECT_EQ(list["a & 🍩"].text, "1 < 2");
  ASSERT_EQ(list["list"].list.size(), 4u);
  EXPECT_EQ(list["list"].list[0].asFloat(), 0.5f);
  EXPECT_TRUE(list["list"].list[1].asBool());
  // A missing key gives an empty list, which can be asked again without a check in between.
  EXPECT_TRUE(list["none"]["deeper"].empty());
}

TEST(Plists, BrokenOnesAreEmpty) {
  // A parser that calls itself for each level without a limit would run out of stack here.
  std::string deep;
  for (int i = 0; i < 100000; ++i) deep += "<array>";
  for (const std::string& text : {deep, std::string("<plist><dict><key>a</key><integer>1</integer>"),
                                  std::string("<dict><integer>1</integer></dict>"),
                                  std::string("<dict><key>a</key></dict>"), std::string("no list at all <")})
    EXPECT_TRUE(Plist::parse(text).empty()) << text.substr(0, 60);
}

TEST(Files, AreFoundOnTheSearchPathsAndThenInTheWritableFolder) {
  const std::string folder = testing::TempDir() + "files-test/";
  std::filesystem::remove_all(folder);
  const std::string old = files::writablePath();
  files::setWritablePath(folder + "own");
  std::filesystem::create_directories(folder + "pack");
  ASSERT_TRUE(files::write(files::writablePath() + "a.txt", "own"));
  EXPECT_EQ(files::read("a.txt"), "own");
  ASSERT_TRUE(files::write(folder + "pack/a.txt", "pack"));
  files::addSearchPath(folder + "pack");
  EXPECT_EQ(files::read("a.txt"), "pack");
  EXPECT_EQ(files::read(folder + "own/a.txt"), "own");
  EXPECT_EQ(files::read("missing.txt"), "");
  // Of three letters one comes from the front and two from the end: p and ck out of pack.
  EXPECT_EQ(files::read("a.txt", 3), "pck") << "the first and the last, without the middle";
  ASSERT_TRUE(files::write(folder + "table.tsv", "# of Windows\r\na\tb\r\n\r\nc"));
  EXPECT_EQ(files::rows(folder + "table.tsv"), (std::vector<std::string>{"a\tb", "c"}));
  // Writing does not create a missing folder, whereas setWritablePath above did.
  EXPECT_FALSE(files::write(folder + "none/a.txt", "x"));
  // Leaves the engine's own folder out, so sounds.tsv can now be reached only through files::own.
  files::setSearchPaths({folder + "pack"});
  testing::internal::CaptureStderr();
  EXPECT_FALSE(files::exists("A.txt"));
  EXPECT_NE(testing::internal::GetCapturedStderr().find("pack/a.txt"), std::string::npos) << "names the misspelt file";
  EXPECT_FALSE(files::exists("sounds.tsv"));
  EXPECT_FALSE(files::rows(files::own("sounds.tsv")).empty()) << "the engine's own tables don't move with the art";
  files::setSearchPaths({files::own("")});
  files::setWritablePath(old);
  std::filesystem::remove_all(folder);
}

}  // namespace
