#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <set>
#include <sstream>
#include <tuple>

#include "engine/art/artwork.h"
#include "engine/art/names.h"
#include "engine/art/shapes.h"
#include "engine/art/standin.h"
#include "engine/embedded.h"
#include "engine/files.h"
#include "engine/particles.h"
#include "engine/sprite.h"
#include "engine/this_run.h"

namespace {

constexpr Color4B red{255, 0, 0}, green{0, 255, 0}, blue{0, 0, 255};

struct PicturesTest : testing::Test {
  // Read while the fixture is constructed, so before `SetUp` moves the writable path; `TearDown`
  // can then put the old one back.
  const std::string before = files::writablePath();
  const std::string folder = testing::TempDir() + "pictures/";
  void SetUp() override { files::setWritablePath(folder); }
  void TearDown() override {
    OfThisRun::forget();  // a sheet may still be read
    std::filesystem::remove_all(folder);
    files::setWritablePath(before);
  }
};

TEST_F(PicturesTest, EveryNameHasTheSizeOfTheRowThatFitsIt) {
  const std::pair<const char*, Size> cases[] = {
      {"JQ1_RE_CMNBtn1.png", {231, 75}},        // a pattern
      {"RZ1T1_WafflePlate7.png", {164, 116}},   // a part is as large as its container
      {"CakeOvenDoor.png", {150, 75}},          // names put the thing last: a door, no cake
      {"SomethingNobodyDrew.png", {100, 100}},  // the rest
  };
  for (const auto& [name, size] : cases) EXPECT_EQ(pictures::find(name)->size, size) << name;
  // An unknown name still falls through to the last row, 100 x 100, so a null pointer means that
  // there was no name to look up.
  EXPECT_EQ(pictures::find(""), nullptr);
}

TEST_F(PicturesTest, WhatCannotBeDrawnIsLeftOutOfTheCatalogue) {
  // The first two lines give no row. The third gives two, because its first cell holds two
  // patterns parted by spaces, and both share the size 40 x 30.
  const auto rows =
      catalogue::read({"Lid.png\t40\t30\temoji\t1F373\t92753", "Pot.png\t90000\t30", "Pan*  Pan2*\t40\t30"});
  ASSERT_EQ(rows.size(), 2u);
  EXPECT_EQ(rows[1].pattern, "Pan2*");
}

TEST_F(PicturesTest, PartNumbersComeFromThePatternOrTheTail) {
  // With `%d` the pattern says which number counts: in "T2_Pan12.png" it is 2 or 12, depending on
  // where `%d` stands. Without it the number comes from the tail, where "Pan3_1.png" gives 3 and
  // not the 1 behind the underscore. In "T2_Pan.png" the 2 stands too far in front to count, hence
  // -1.
  const std::tuple<const char*, const char*, int> cases[] = {{"Pan3_1.png", "*", 3},
                                                             {"T2_Pan12.png", "T%d_Pan*", 2},
                                                             {"T2_Pan12.png", "*Pan%d*", 12},
                                                             {"T2_Pan.png", "*", -1}};
  for (const auto& [name, pattern, number] : cases) {
    catalogue::Row row;
    row.pattern = pattern;
    EXPECT_EQ(catalogue::partNumber(name, row), number) << name << " in " << pattern;
  }
}

// Reads the table by hand, apart from `catalogue::read`, and holds the two against each other. A
// row without wildcards must be the one that `catalogue::find` returns for its own name, and each
// look that a row mentions must be something that can be drawn.
TEST_F(PicturesTest, EveryLookOfTheCatalogueIsReachedAndCanBeDrawn) {
  std::istringstream table(files::read("catalogue.tsv"));
  std::set<std::string> looks;
  for (std::string line; std::getline(table, line);) {
    if (line.empty() || line[0] == '#' || line.starts_with("pattern\t")) continue;
    std::istringstream row(line);
    std::vector<std::string> cells;
    for (std::string cell; std::getline(row, cell, '\t');) cells.push_back(cell);
    // Rows may end early, and `getline` yields no cell behind a last tab. Filling up to nine cells
    // keeps the indices 3, 4 and 8 below in range.
    cells.resize(9);
    std::istringstream names(cells[0]);
    for (std::string name; names >> name;)
      if (name.find_first_of("*?%") == name.npos) {
        // A row with a wildcard further up could match this name first. Then `found.pattern` would
        // be that wildcard and differ from `name`.
        const catalogue::Row& found = catalogue::find(name);
        EXPECT_EQ(found.pattern, name) << "an earlier row hides it";
        // Rows without a shape, with an emoji or wider than 300 are looked up but not drawn here.
        if (found.shape == "none" || !found.emoji.empty() || found.size.width > 300) continue;
        // `any_of` projects each pixel to its alpha, so one pixel that is not fully clear is
        // enough to pass.
        EXPECT_TRUE(std::ranges::any_of(drawStandIn(name, found, found.size, 0.2f).pixels, &Color4B::a)) << name;
      }
    looks.insert({cells[3], cells[4]});
    if (cells[4].ends_with("words")) continue;  // its last column spells a name
    std::istringstream parts(cells[8]);
    // Keeps what follows the '='. A part without one works too: `find` returns `npos`, adding 1
    // wraps it to 0, and the whole part is kept.
    for (std::string part; parts >> part;) looks.insert(part.substr(part.find('=') + 1));
  }
  for (const std::string& joined : looks) {
    // One cell may join several looks with '+', and each is checked alone. The failure message
    // shows the joined text, since that is what can be searched for in the table.
    std::istringstream each(joined);
    for (std::string look; std::getline(each, look, '+');) {
      // What follows one of these four signs is detail and is cut off, so "words:x" is checked as
      // "words". Without a sign `npos` keeps the whole look.
      const std::string what = look.substr(0, look.find_first_of(":#@~"));
      const bool known = what.empty() || what == "none" || what == "emoji" || what == "words" || shapes::exists(what) ||
                         files::exists("emoji/" + what + ".webp");
      EXPECT_TRUE(known) << joined;
    }
  }
}

TEST_F(PicturesTest, TheHeadOfAFileTellsItsSize) {
  using namespace std::string_literals;
  // The literals need the `s` suffix, because a plain `const char*` would end at the first zero
  // byte. 258 is 1 * 256 + 2, so swapped bytes would show: PNG and JPEG store the high byte first,
  // BMP and WebP the low one. JPEG also puts the height in front of the width. Its segment C4
  // holds Huffman tables although its number lies among those that carry a size, so it has to be
  // skipped. A BMP stored from the top down has a negative height, here -3, which must come out as
  // 3.
  const std::pair<std::string, Size> cases[] = {
      {"\x89PNG\r\n\x1A\n\0\0\0\rIHDR\0\0\1\2\0\0\0\3"s, {258, 3}},
      {"\xFF\xD8\xFF\xE0\0\4JF\xFF\xC4\0\3H\xFF\xC2\0\x0B\x08\0\3\1\2"s, {258, 3}},  // behind other segments
      {"BM"s + std::string(16, 0) + "\2\1\0\0\xFD\xFF\xFF\xFF"s, {258, 3}},          // from the top down
      {"\xFF\xD8\xFF"s, {}},
      {"GIF89a\2\1\3\0"s, {}},  // its reader may find any other size
      // What two readers would understand in two ways.
      {"\xFF\xD8\xFF\xFF\xE0\0\4JF\xFF\xC2\0\x0B\x08\0\3\1\2"s, {}},
      {"\x89PNG\r\n\x1A\n\0\0\0\rraNd\0\0\1\2\0\0\0\3"s, {}},
      {"RIFFaaaaWAVEVP8 "s + std::string(10, 'b') + "\2\1\3\0"s, {}},
      {"RIFFaaaaWEBPVP8 "s + std::string(10, 'b') + "\2\1\3\0"s, {258, 3}},
      {"RIFF"s, {}},
      {"RIFFWEBP"s, {}},  // the rest of the head is missing
      {"RIFFaaaaWEBP"s, {}},
      {"\x89PNG"s, {}},
      {"BM"s, {}},
      {"no picture"s, {}}};
  for (const auto& [bytes, size] : cases) EXPECT_EQ(Surface::sizeIn(bytes), size) << bytes;
}

// As tools write it that make files smaller.
TEST_F(PicturesTest, AGreyPictureWithOneClearShadeKeepsItsColours) {
  const std::string png = embedded(
      "iVBORw0KGgoAAAANSUhEUgAAAAQAAAABCAAAAADcV1ARAAAAAnRSTlMAZDxMaHkAAAANSURBVHicY2BIOfEfAAPAAiyfsYViAAAAAElFTkSuQmC"
      "C");
  // The second pixel has alpha 0 and still keeps its shade of 100. A reader that blanks clear
  // pixels, or drops the transparency of a grey picture, fails here.
  EXPECT_EQ(Surface::decode(png).pixels,
            (std::vector<Color4B>{{0, 0, 0}, {100, 100, 100, 0}, {200, 200, 200}, {255, 255, 255}}));
}

TEST_F(PicturesTest, AMissingPictureLeavesTheSpriteAsItIs) {
  pictures::hide("Gone.png");
  Sprite blank("Gone.png"), plate("Plate.png");
  EXPECT_EQ(blank.picture(), nullptr);
  // A refused change has to leave the old picture in place: the call returns false and the name
  // stays "Plate.png".
  EXPECT_FALSE(plate.setPicture("Gone.png"));
  EXPECT_EQ(plate.pictureName(), "Plate.png");
  pictures::hide("Gone.png", false);
  EXPECT_TRUE(pictures::exists("Gone.png"));
}

TEST_F(PicturesTest, RealArtTakesThePlaceOfAStandIn) {
  // The pointer is fetched once and read again after `sketch` and `forget`, so a `Picture` has to
  // stay at its address while its contents change.
  const Picture* picture = pictures::find("LateArt.png");
  pictures::sketch("LateArt.png", {50, 40}, [](Sketch&) {});
  EXPECT_EQ(picture->size, (Size{50, 40}));
  ASSERT_TRUE(Surface(30, 20).savePng(folder + "LateArt.png"));
  // Without this the size from the first sketch would still be known, and the file just written
  // would go unnoticed.
  pictures::forget("LateArt.png");
  // The same sketch as before, but now a file exists and wins: the size is the file's 30 x 20, not
  // 50 x 40.
  pictures::sketch("LateArt.png", {50, 40}, [](Sketch&) {});
  EXPECT_EQ(picture->size, (Size{30, 20}));
  std::filesystem::remove(folder + "LateArt.png");  // before it was drawn
  // The size was known from the file, yet the pixels are read only now. With the file gone the
  // result is empty rather than a crash.
  EXPECT_TRUE(Artwork::of(*picture).pixels().empty());

  files::write(folder + "Broken.png", "no picture");
  // A file whose bytes are no picture does not count as art, so the name falls back to the
  // catalogue's last row.
  EXPECT_EQ(pictures::find("Broken.png")->size, (Size{100, 100}));
}

TEST_F(PicturesTest, ASheetGivesTurnedAndTrimmedFramesBack) {
  // "Flag.png" is red above blue above green, 1 x 3, and lies on its side; it was cut out of 3 x 5 pixels.
  Surface sheet(4, 1);
  // Turned clockwise, the top of the flag points right, so from x = 1 on the sheet reads green,
  // blue, red. The first pixel is clear and belongs to no frame.
  sheet.pixels = {{}, green, blue, red};
  ASSERT_TRUE(sheet.savePng(folder + "sheet.png"));
  // The frame's size {1,3} is the one before turning; on the sheet it covers 3 x 1 pixels.
  // "Torn.png" has half a box and must not spoil its neighbours.
  files::write(folder + "sheet.plist", R"(<plist><dict><key>frames</key><dict>
    <key>Flag.png</key><dict><key>frame</key><string>{{1,0},{1,3}}</string><key>offset</key><string>{1,-1}</string>
      <key>rotated</key><true/><key>sourceSize</key><string>{3,5}</string>
      <key>aliases</key><array><string>flags/Twin.png</string></array></dict>
    <key>Torn.png</key><dict><key>frame</key><string>{{0,0}}</string></dict>
    </dict><key>metadata</key><dict><key>size</key><string>{4,1}</string><key>textureFileName</key>
    <string>sheet.png</string></dict></dict></plist>)");
  EXPECT_FALSE(pictures::isLoaded("sheet.plist"));
  pictures::loadSheet("sheet.plist");
  EXPECT_TRUE(pictures::isLoaded("sheet.plist"));

  // The alias is listed as "flags/Twin.png" but is found without its folder, and it yields the
  // same frame.
  for (const char* name : {"Flag.png", "Twin.png"}) {
    const Picture* flag = pictures::find(name);
    ASSERT_EQ(flag->size, (Size{3, 5})) << name;
    const Surface pixels = Artwork::of(*flag).pixels();
    // The trimmed part is centred and then moved by the offset, whose y points up. Left is (3 - 1)
    // / 2 + 1 = 2 and top is (5 - 3) / 2 + 1 = 2, so the three colours fill column 2 from row 2 to
    // row 4, and the column beside them stays clear.
    EXPECT_EQ(pixels.at(2, 2), red);
    EXPECT_EQ(pixels.at(2, 3), blue);
    EXPECT_EQ(pixels.at(2, 4), green);
    EXPECT_EQ(pixels.at(1, 3).a, 0);
  }
}

TEST_F(PicturesTest, AFrameKeepsEveryPixel) {
  // Long runs, small and large steps, jumps over the ends of a colour, clear pixels with a colour.
  Surface sheet(256, 64);
  for (int y = 0; y < 64; ++y)
    for (int x = 0; x < 256; ++x) {
      const int step = y < 4 ? 0 : y / 2, far = x * x * y;
      // The casts wrap at 256 on purpose: in row 20 the step is 10, so at x = 26 red is 260 and
      // becomes 4. The remainders of 3 and 5 keep the channels from moving together, and each
      // eighth row varies its alpha as well.
      sheet.at(x, y) = {uint8_t(x * step), uint8_t(x * step + x % 3), uint8_t(y % 2 ? far : x * step - x % 5),
                        uint8_t(y % 8 == 7 ? far / 5 : 255)};
    }
  ASSERT_TRUE(sheet.savePng(folder + "steps.png"));
  const sheets::Box whole{0, 0, 256, 64}, corner{0, 0, 9, 9};
  // Two calls for one sheet, as when two lists share a picture. The second must not drop the box
  // that the first one prepared.
  for (const sheets::Box box : {whole, corner}) sheets::prepare(folder + "steps.png", {box});  // of two lists
  EXPECT_EQ(sheets::cut(folder + "steps.png", whole).pixels, sheet.pixels);
  EXPECT_FALSE(sheets::cut(folder + "steps.png", corner).empty());
}

TEST_F(PicturesTest, AnUnreadableSheetLeavesTheStandIns) {
  ASSERT_TRUE(Surface(64, 64).savePng(folder + "whole.png"));
  const std::string png = files::read("whole.png");
  // The last ones can only be found out when they are drawn: a stand-in takes the frame's place then.
  std::string torn = png;
  // Eight bytes replace eight, so the chunk keeps its length and the file its structure. Only
  // unpacking the pixels can reveal the damage.
  torn.replace(torn.find("IDAT") + 4, 8, "no pixel");
  // Has a whole head but no pixel data. The letters IEND stand inside another chunk, so a mere
  // search for that word would take the file for complete.
  const std::string endless = png.substr(0, png.find("IDAT")) + "bKGD with the word IEND";
  const std::tuple<std::string, std::string, Size> cases[] = {{"Lost1.png", "", {150, 75}},
                                                              {"Lost2.pvr.ccz", "CCZ!", {150, 75}},
                                                              {"Lost3.png", png.substr(0, png.size() - 20), {150, 75}},
                                                              {"Lost4.png", torn, {9, 9}},
                                                              {"Lost6.png", endless, {9, 9}}};
  for (const auto& [texture, bytes, size] : cases) {
    const std::string stem = texture.substr(0, 5), name = stem + "OvenDoor.png";
    if (!bytes.empty()) files::write(folder + texture, bytes);
    files::write(folder + stem + ".plist",
                 "<plist><dict><key>frames</key><dict><key>" + name +
                     "</key><dict><key>frame</key><string>{{0,0},{9,9}}</string></dict></dict>"
                     "<key>metadata</key><dict><key>textureFileName</key><string>" +
                     texture + "</string></dict></dict></plist>");
    pictures::loadSheet(stem + ".plist");
    EXPECT_EQ(pictures::isLoaded(stem + ".plist"), !bytes.empty()) << texture;
    EXPECT_EQ(pictures::find(name)->size, size) << texture;
    if (size == Size{9, 9}) {
      EXPECT_TRUE(Artwork::of(*pictures::find(name)).pixels().empty());
    }
  }
  // The same picture in a format that can be read will do.
  ASSERT_TRUE(Surface(64, 64).savePng(folder + "Lost5.png"));
  // The list names this file, which is unreadable. The PNG with the same stem has to be used
  // instead.
  files::write(folder + "Lost5.pvr.ccz", "CCZ!");
  files::write(folder + "Lost5.plist", R"(<dict><key>frames</key><dict><key>Found.png</key><dict><key>frame</key>
    <string>{{0,0},{9,9}}</string></dict></dict><key>metadata</key><dict><key>textureFileName</key>
    <string>Lost5.pvr.ccz</string></dict></dict>)");
  pictures::loadSheet("Lost5.plist");
  EXPECT_FALSE(Artwork::of(*pictures::find("Found.png")).pixels().empty());
}

TEST_F(PicturesTest, AListThatDoesntFitItsPictureIsNamedOnce) {
  ASSERT_TRUE(Surface(64, 64).savePng(folder + "half.png"));
  const auto frame = [](const char* name, const char* entry) {
    return std::string("<key>") + name + "</key><dict>" + entry + "</dict>";
  };
  // The picture is 64 wide. `fits` ends at 9, while `beyond` reaches 60 + 9 = 69. `old` gives its
  // numbers under separate keys instead of one `frame` string.
  const std::string fits = "<key>frame</key><string>{{0,0},{9,9}}</string>",
                    beyond = "<key>frame</key><string>{{60,0},{9,9}}</string>",
                    old = "<key>x</key><integer>0</integer><key>width</key><integer>9</integer>";
  struct Case {
    std::string list, frames, size, says;
    bool isShown;
  };
  // A wrong total size rejects the whole list, since the boxes may be meant for another scale.
  // Where the size is right, a frame beyond the edge is left out alone and its neighbour is shown.
  // A name that nobody asks for is reported but still usable. The plates have different numbers so
  // that one case cannot answer for another.
  const Case cases[] = {
      {"Half", frame("RZ1T1_WafflePlate1.png", fits.c_str()), "{128,128}", "128 x 128", false},
      {"Old", frame("RZ1T1_WafflePlate2.png", old.c_str()), "{64,64}", "format 2 or 3", false},
      {"Some", frame("kitchen/RZ1T1_WafflePlate3.png", fits.c_str()) + frame("RZ1T1_WafflePlate4.png", beyond.c_str()),
       "{64,64}", "RZ1T1_WafflePlate4.png", true},
      {"Sizeless", frame("RZ1T1_WafflePlate5.png", fits.c_str()) + frame("RZ1T1_WafflePlate6.png", beyond.c_str()), "",
       "RZ1T1_WafflePlate6.png", false},
      {"Typo", frame("RZ1T1_WaflePlate.png", fits.c_str()), "{64,64}", "nobody asks", true}};
  for (const auto& [list, frames, size, says, isShown] : cases) {
    SCOPED_TRACE(list);
    files::write(folder + list + ".plist",
                 "<dict><key>frames</key><dict>" + frames + "</dict><key>metadata</key><dict><key>size</key><string>" +
                     size + "</string><key>textureFileName</key><string>half.png</string></dict></dict>");
    testing::internal::CaptureStderr();
    // Loading twice must not report twice, which is why one line break is expected in the log.
    for (int i = 0; i < 2; ++i) pictures::loadSheet(list + ".plist");
    const std::string log = testing::internal::GetCapturedStderr();
    EXPECT_EQ(std::ranges::count(log, '\n'), 1) << log;
    EXPECT_NE(log.find(says), log.npos) << log;
    const size_t from = frames.find("RZ1T1");
    // Cuts the first frame's name out of its key, from "RZ1T1" up to the next '<'. For
    // "kitchen/RZ1T1_WafflePlate3.png" the folder falls away, so this also checks that frames are
    // found without it.
    EXPECT_EQ(pictures::isStandIn(frames.substr(from, frames.find('<', from) - from)), !isShown);
  }
}

TEST_F(PicturesTest, WhatNobodyAsksForIsNamedInOneLine) {
  std::filesystem::create_directories(folder + "kitchen");
  // Names alone matter here, so the files are empty. The ending may differ, as with the .webp
  // plate, and hidden files are passed over.
  for (const char* file : {"RZ1T1_WafflePlate7.png", "RZ1T1_WafflePlate6.webp", ".hidden", "six.png", "Plate (1).png",
                           "RZ1Truck5_1.png", "rz1t1_waffleplate5.png", "Lunch.plist"})
    files::write(folder + file, "");
  // This list names "six.pvr.ccz" as its picture, which is why "six.png" above is not reported: it
  // has the same stem.
  files::write(folder + "RZ1Truck6_1.plist", "<string>six.pvr.ccz</string>");
  testing::internal::CaptureStderr();
  names::tellOthers(folder);
  // Wrong capitals get a line of their own with the right spelling, because such a file would be
  // found on some file systems and missed on others. The rest share one line, files first and
  // folders behind them.
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "files: " + folder + "rz1t1_waffleplate5.png has other capitals than RZ1T1_WafflePlate5.png\n" +
                "files: nobody asks for these in " + folder +
                ": Lunch.plist, Plate (1).png, RZ1Truck5_1.png (without its list), kitchen/\n");
}

TEST_F(PicturesTest, ParticlesBringTheirPicture) {
  // Red and blue, side by side.
  files::write(folder + "Flakes.plist", R"(<dict><key>textureFileName</key><string>flake.png</string>
    <key>textureImageData</key><string>H4sIAAAAAAACA+sM8HPn5ZLiYmBg4PX0cAkC0kxAzMjBBiS/KNV3ASlBTxfHkIpbyT/OH/gwv/Hh
    /3oG/p/Mf0UFHi4BSjJ4uvq5rHNKaAIA5H4PWkoAAAA=</string></dict>)");
  // No "flake.png" is written, so the pixels can come only from the data inside the list. They are
  // then found under the name in `texture`.
  const ParticleSystem flakes("Flakes.plist");
  ASSERT_TRUE(pictures::exists(flakes.texture));
  EXPECT_EQ(Artwork::of(*pictures::find(flakes.texture)).pixels().pixels, (std::vector{red, blue}));

  files::write(folder + "Bare.plist", "<dict><key>textureFileName</key><string>flake.png</string></dict>");
  EXPECT_EQ(ParticleSystem("Bare.plist").texture, "") << "a soft dot, no stand-in";
  // A life this short is refused. Comparing with a missing file checks for the default without
  // repeating its value here.
  files::write(folder + "Endless.plist", "<dict><key>particleLifespan</key><real>1e-9</real></dict>");
  EXPECT_EQ(ParticleSystem("Endless.plist").life, ParticleSystem("Missing.plist").life);
}

TEST_F(PicturesTest, ANineSliceKeepsItsSizeWhenThePictureChanges) {
  NineSlice panel("JQ1_RE_CMNBtn1.png");
  EXPECT_EQ(panel.size(), (Size{231, 75}));
  panel.setPicture("JQ1_RE_CMNBtn3.png");
  // Until `setSize` is called the panel takes the size of its picture. After that the size set by
  // hand stays, whatever picture follows.
  EXPECT_EQ(panel.size(), (Size{234, 79}));
  panel.setSize({300, 90});
  panel.setPicture("JQ1_RE_CMNBtn1.png");
  EXPECT_EQ(panel.size(), (Size{300, 90}));
}

}  // namespace
