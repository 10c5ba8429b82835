/*
 * Paints small scenes into memory and compares single pixels of the result. at() paints anew for
 * each question, so a test can change a node and ask again at once. One painter lives through a
 * whole test and keeps its pictures in between, which the tests of memory at the end measure.
 * Canvas, scene and writable folder belong to the whole program and are put back after each test.
 */
#include "engine/painter.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/director.h"
#include "engine/files.h"
#include "engine/label.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/text.h"

namespace {

constexpr Color4B black{0, 0, 0}, red{255, 0, 0}, green{0, 255, 0}, blue{0, 0, 255}, white;

// Scenes of 40 x 40 points, drawn pixel by point.
struct PainterTest : testing::Test {
  void SetUp() override {
    director::reset();
    director::setCanvas(canvas);
    director::replace(std::make_unique<Scene>());
    // The director owns the scene; this pointer holds until the reset in TearDown.
    scene = director::scene();
    files::setWritablePath(folder);
  }
  void TearDown() override {
    director::setCanvas({1136, 640});
    director::reset();
    std::filesystem::remove_all(folder);
    files::setWritablePath(before);
  }

  ColorLayer* box(Node* parent, Color4B colour, Rect area, int z = 0) {
    auto* layer = parent->add<ColorLayer>(z, -1, colour, area.size);
    layer->position = area.origin;
    return layer;
  }
  Color4B at(int x, int y) {  // y up, like the scene
    painter->paint(*scene, canvas);
    // A photograph counts its rows from the top, so y 0 is row 39.
    return painter->photograph().at(x, int(canvas.height) - 1 - y);
  }
  // Left column red, right column blue, the middle green.
  std::string flag() {
    Surface picture(9, 3);
    for (int y = 0; y < 3; ++y)
      for (int x = 0; x < 9; ++x) picture.at(x, y) = x < 3 ? red : x < 6 ? green : blue;
    picture.savePng(folder + "Flag9.png");
    // Another test may have loaded a picture of this name, and its file is gone or replaced by
    // now.
    pictures::forget("Flag9.png");
    return "Flag9.png";
  }

  // Stands before the painter, whose first value is made from it: members are set up in the order
  // of their declaration.
  const Size canvas{40, 40};
  const std::string before = files::writablePath(), folder = testing::TempDir() + "painter/";
  std::unique_ptr<Painter> painter = Painter::inMemory(canvas);
  Scene* scene;
};

TEST_F(PainterTest, ChildrenOfAClearNodeShowAndThoseOfAHiddenOneDoNot) {
  ColorLayer* parent = box(scene, red, {{0, 0}, {40, 40}});
  box(parent, green, {{0, 0}, {20, 40}});
  // Opacity is not handed down to children, visibility is: the green child outlives the first and
  // goes with the second.
  parent->opacity = 0;
  EXPECT_EQ(at(10, 10), green);
  EXPECT_EQ(at(30, 10), black);
  parent->visible = false;
  EXPECT_EQ(at(10, 10), black);
}

TEST_F(PainterTest, GlobalOrderGoesBeforeTheTreesOrder) {
  ColorLayer* parent = box(scene, red, {{0, 0}, {40, 40}});
  ColorLayer* behind = box(parent, green, {{0, 0}, {40, 40}}, -1);
  EXPECT_EQ(at(5, 5), red);
  box(scene, blue, {{0, 0}, {40, 40}}, 9);
  EXPECT_EQ(at(5, 5), blue);
  // This one is compared before the tree's order, so even a child with z -1 rises above the blue
  // layer with 9.
  behind->globalZ = 1;
  EXPECT_EQ(at(5, 5), green);
}

TEST_F(PainterTest, MirroredAndTurnedPicturesLieRight) {
  auto* sprite = scene->add<Sprite>(0, -1, flag());
  sprite->position = {20, 20};
  sprite->scale = 3;  // 27 x 9
  EXPECT_EQ(at(10, 20), red);
  // A negative width mirrors, and flipX mirrors once more, so both together show the picture as it
  // was.
  sprite->scale = {-3, 3};
  EXPECT_EQ(at(10, 20), blue);
  sprite->flipX = true;
  EXPECT_EQ(at(10, 20), red);
  sprite->scale = 3;
  sprite->flipX = false;
  sprite->rotation = 90;  // clockwise: the left end points up
  EXPECT_EQ(at(20, 30), red);
  EXPECT_EQ(at(20, 10), blue);
}

TEST_F(PainterTest, ANineSliceStretchesOnlyItsMiddle) {
  auto* panel = scene->add<NineSlice>(0, -1, flag());
  panel->position = {20, 20};
  panel->setSize({40, 20});
  // The outer columns keep their 3 points, so the green runs from 3 to 37. Plain stretching would
  // make the red 13 wide, and 5 would still be red.
  const std::pair<int, Color4B> cases[] = {{1, red}, {5, green}, {34, green}, {38, blue}};
  for (const auto& [x, colour] : cases) EXPECT_EQ(at(x, 20), colour) << x;
  // Wherever it lies, its parts meet.
  for (float x = 20; x < 21; x += 0.2f) {
    panel->position = {x, 20};
    panel->setSize({9.4f, 3});
    for (int i = 17; i < 24; ++i) EXPECT_NE(at(i, 20), black) << x << " " << i;
  }
}

TEST_F(PainterTest, ClippingShowsWhatTheStencilCovers) {
  box(scene, white, {{0, 0}, {40, 40}});
  auto* clip = scene->add<ClippingNode>(0, -1, std::make_unique<ColorLayer>(white, Size{20, 20}));
  clip->stencil()->rotation = 90;  // a straight one is only a window
  // Its stencil lies within the outer one, so the blue shows only where both allow it, at x below
  // 10. Red has z -1 to lie beneath it.
  auto* inner = clip->add<ClippingNode>(0, -1, std::make_unique<ColorLayer>(white, Size{10, 40}));
  box(clip, red, {{0, 0}, {40, 40}}, -1);
  box(inner, Color4B(0, 0, 255, 128), {{0, 0}, {40, 40}});
  const auto look = [&] {
    clip->inverted = false;
    EXPECT_EQ(at(15, 10), red);
    EXPECT_EQ(at(30, 10), white);
    const Color4B both = at(5, 10);  // half clear on red
    // An alpha of 128 gives 128 of blue and leaves 127 of the red.
    EXPECT_NEAR(both.r, 127, 3);
    EXPECT_NEAR(both.b, 128, 3);
    // Only the outer stencil is turned round. At 30 red appears without blue, because the inner
    // one still ends at 10.
    clip->inverted = true;
    EXPECT_EQ(at(15, 10), white);
    EXPECT_EQ(at(30, 10), red);
  };
  look();
#ifndef __SANITIZE_ADDRESS__  // Mesa leaks
  // Graphics chips do it in another way. Mesa is one for a window that nobody sees.
  while (SDL_WasInit(SDL_INIT_VIDEO)) SDL_QuitSubSystem(SDL_INIT_VIDEO);
  if (SDL_VideoInit("offscreen") != 0) GTEST_SKIP() << SDL_GetError();
  SDL_Window* window = SDL_CreateWindow("", 0, 0, 40, 40, SDL_WINDOW_OPENGL);
  if (SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED)) {
    painter = std::make_unique<Painter>(renderer);
    look();
    // Has to go before the window that its renderer draws into.
    painter.reset();
  }
  SDL_DestroyWindow(window);
  SDL_VideoQuit();
#endif
}

TEST_F(PainterTest, ProgressShowsItsShare) {
  const std::string picture = flag();
  auto* bar = scene->add<ProgressTimer>(0, -1, ProgressTimer::Kind::Bar, picture);
  bar->position = {20, 20};
  bar->scale = 4;  // 36 x 12, from 2 to 38
  bar->midpoint = {0, 0};
  bar->change = {1, 0};
  // Half of 36 points ends at x 20. Red reaches from 2 to 14, green is cut in its middle, and 24
  // is already empty.
  bar->setPercent(50);
  EXPECT_EQ(at(5, 20), red);
  EXPECT_EQ(at(18, 20), green);
  EXPECT_EQ(at(24, 20), black);
  bar->kind = ProgressTimer::Kind::Ring;
  bar->midpoint = {0.5f, 0.5f};
  bar->setPercent(25);  // the upper right quarter
  EXPECT_EQ(at(35, 23), blue);
  EXPECT_EQ(at(35, 16), black);
  EXPECT_EQ(at(5, 23), black);
  // At 12.5, 37.5, 62.5 and 87.5 percent the edge of the ring passes a corner of the picture. The
  // point asked for is close to the top centre and covered early on, so it must stay covered at
  // all four.
  for (const float corner : {12.499f, 37.499f, 62.499f, 87.499f}) {  // just before it
    bar->setPercent(corner);
    EXPECT_NE(at(22, 24), black) << corner;
  }
  // NAN needs a case of its own, since each comparison with it is false and a plain limit may let
  // it through.
  for (const auto& [asked, kept] : {std::pair{-5.0f, 0.0f}, {250.0f, 100.0f}, {NAN, 0.0f}}) {
    bar->setPercent(asked);
    EXPECT_EQ(bar->percent(), kept);
  }
}

TEST_F(PainterTest, ATrailBeginsWhereItShows) {
  auto* trail = scene->add<MotionStreak>(0, -1, 1.f, 20.f, Color3B{255, 255, 255});
  // If the frame spent hidden at x 0 were recorded, the trail would run from there to 30 and cover
  // 20.
  trail->visible = false;
  trail->position = {0, 20};
  director::frame(0.1f);
  trail->visible = true;
  for (float x : {30.f, 34.f, 38.f}) {
    trail->position.x = x;
    director::frame(0.1f);
  }
  EXPECT_EQ(at(20, 20), black);
  EXPECT_NE(at(36, 20), black);
}

TEST_F(PainterTest, ABrokenPictureShowsItsStandIn) {
  flag();
  const std::string whole = files::read("Flag9.png");
  // The head of a PNG ends at byte 33, so 40 bytes still tell the size but hold no whole picture.
  files::write(folder + "PlateTorn.png", whole.substr(0, 40));  // the size is still legible
  scene->add<Sprite>(0, -1, "PlateTorn.png")->position = {20, 20};
  EXPECT_NE(at(20, 20), black);
}

TEST_F(PainterTest, LongTextShrinksIntoItsBox) {
  auto* label =
      scene->add<Label>(0, -1, "Serve 12 customers before the clock runs out", "PaytoneOne-Regular.ttf", 30.0f);
  EXPECT_GT(label->width(), 300);
  EXPECT_GT(label->height(), 30);
  label->setBox({36, 20});
  label->position = {20, 20};
  painter->paint(*scene, canvas);
  const Surface picture = painter->photograph();
  int inside = 0, outside = 0;
  for (int y = 0; y < 40; ++y)
    for (int x = 0; x < 40; ++x)
      if (picture.at(x, y) != black) ++(x >= 1 && x < 39 && y >= 9 && y < 31 ? inside : outside);
  EXPECT_GT(inside, 50);
  EXPECT_EQ(outside, 0);
  EXPECT_EQ(label->text(), "Serve 12 customers before the clock runs out");
}

TEST_F(PainterTest, LanguagesWithoutBlanksBreakTheirLinesToo) {
  const auto linesOf = [this](const char* words) {  // in half the width
    auto* label = scene->add<Label>(0, -1, words, "", 30.0f);
    // Measured before there is a box, so this is the size of a single unbroken line.
    const Size line = label->size();
    label->setBox({line.width / 2, 0});
    return label->height() / line.height;
  };
  for (const char* words : {"ยินดีต้อนรับสู่ตลาดฤดูหนาวและเริ่มทำอาหาร", "欢迎来到冬季市场开始做饭吧", "😂😂😂😂😂😂😂😂",
                            "❤️❤️❤️❤️❤️❤️❤️❤️"})
    EXPECT_GT(linesOf(words), 1.5f) << words;
  // Each is one sign made of several code points. It can't be broken, so in half its width it has
  // to shrink, which makes it lower than one line.
  for (const char* one : {"👩\u200D🍳", "👍🏽", "🇮🇳"}) EXPECT_LT(linesOf(one), 1) << one << " was torn";
}

// Emoji come in one large size and in their own colours, as this white square of 128 pixels.
TEST_F(PainterTest, LettersOfOtherFontsAndEmojiFitIntoTheirLine) {
  std::string font =
      "STARTFONT 2.1\nFONT -a-a-medium-r-normal--128-1280-72-72-c-1280-iso10646-1\nSIZE 128 72 72\n"
      "FONTBOUNDINGBOX 128 128 0 0\nSTARTPROPERTIES 2\nFONT_ASCENT 128\nFONT_DESCENT 0\nENDPROPERTIES\nCHARS 1\n"
      "STARTCHAR A\nENCODING 65\nSWIDTH 1000 0\nDWIDTH 128 0\nBBX 128 128 0 0\nBITMAP\n";
  // 32 hexadecimal digits are 128 bits, so each row of the letter is filled from edge to edge.
  for (int i = 0; i < 128; ++i) font += std::string(32, 'F') + "\n";
  files::write(folder + "Emoji.bdf", font + "ENDCHAR\nENDFONT\n");
  auto* label = scene->add<Label>(0, -1, "A", "Emoji.bdf", 20.0f);
  label->position = {20, 20};
  label->textColor = red;
  label->setOutline(green, 2);
  EXPECT_NEAR(label->width(), label->height(), 1);
  EXPECT_LT(label->width(), 30);
  // The letter is coloured neither by the text colour nor by the outline.
  EXPECT_EQ(at(20, 20), white);
  EXPECT_EQ(at(20, 4), black);

  label->removeEffects();
  // The made font has a descent of 0, so a line measured by it alone would cut off the tail of the
  // g.
  label->setText("g");  // comes from another font, and reaches below this one's line
  bool whole = false;
  for (int x = 0; x < 40; ++x) whole |= at(x, 4) != black;
  EXPECT_TRUE(whole);
}

// How much ink each column of a text has, from the first that has some.
std::vector<int> columns(const char* words, const char* font = "") {
  // Empty columns are left out at both ends but kept between letters, so equal texts compare equal
  // wherever they lie in their surface.
  const Surface drawn = TextBlock{{{words, font, 20, white}}}.draw(1).surface;
  std::vector<int> inked;
  for (int x = 0; x < drawn.width; ++x) {
    int ink = 0;
    for (int y = 0; y < drawn.height; ++y) ink += drawn.at(x, y).a > 0;
    if (ink || !inked.empty()) inked.push_back(ink);
  }
  while (!inked.empty() && inked.back() == 0) inked.pop_back();
  return inked;
}

TEST_F(PainterTest, EveryTextIsReadInItsDirection) {
  // First what has to stand at the left end, then the whole text. Digits behind Hebrew or Arabic
  // letters end up on the left, because such a line runs from the right while its numbers run from
  // the left.
  constexpr std::pair<const char*, const char*> texts[] = {
      {"17", "דנה17"},
      {"17", "محمد17"},
      {"۳۷", "۳۷٬۹۹"},
      {"أيام", "5 أيام"},
      {"سارة", "(محمد) سارة"},
      {"سارة", "😂 سارة"},
      {"iPhone 15", "محمد iPhone 15"},
      {"Ali -", "Ali - محمد 5"},
  };
  for (const auto& [start, words] : texts) {
    const std::vector<int> leftmost = columns(start);
    std::vector<int> all = columns(words);
    // A longer text is needed here, as resize would otherwise fill up with empty columns.
    ASSERT_GT(all.size(), leftmost.size());
    all.resize(leftmost.size());
    EXPECT_EQ(all, leftmost) << words;
  }
}

TEST_F(PainterTest, AHeartInItsColoursDoesNotTurnANameRound) {
  // U+FE0F asks for the heart in colours. Columns count ink and not its colour, so both texts must
  // have the same shapes in the same places.
  EXPECT_EQ(columns("\u2764\uFE0FМаша"), columns("\u2764Маша"));
}

// As the Syriac ones of each phone, which have the signs above Arabic letters.
TEST_F(PainterTest, AFontWithOneSignOfAScriptTearsNoWords) {
  // Its only letter is code 1617, the doubling sign within the word below. Taking that sign from
  // here would split the word, and the letters around it would no longer join.
  files::write(folder + "Shadda.bdf",
               "STARTFONT 2.1\nFONT -a-a-medium-r-normal--8-80-72-72-c-80-iso10646-1\nSIZE 8 72 72\n"
               "FONTBOUNDINGBOX 8 1 0 0\nSTARTPROPERTIES 2\nFONT_ASCENT 8\nFONT_DESCENT 0\nENDPROPERTIES\nCHARS 1\n"
               "STARTCHAR A\nENCODING 1617\nSWIDTH 1000 0\nDWIDTH 8 0\nBBX 8 1 0 0\nBITMAP\nFF\nENDCHAR\nENDFONT\n");
  EXPECT_EQ(columns("محمّد", "Shadda.bdf"), columns("محمّد"));
}

TEST_F(PainterTest, WhatGrowsIsNotDrawnAnewInEachSize) {
  auto* button = scene->add<Sprite>(0, -1, "JQ1_RE_CMNBtn1.png");
  button->position = {20, 20};
  button->scale = 0;
  button->run(sequence(scaleTo(0.1f, 1), scaleTo(0.1f, {0, 1}), scaleTo(0.1f, 1)));  // and turns over like a card
  for (int i = 0; i < 20; ++i) {
    painter->paint(*scene, canvas);
    director::frame(1 / 60.0f);
  }
  // This one sees only the final size. If the first painter had kept a drawing for each size on
  // the way, it would hold more bytes.
  const auto later = Painter::inMemory(canvas);
  later->paint(*scene, canvas);
  EXPECT_EQ(painter->bytesKept(), later->bytesKept());
}

TEST_F(PainterTest, TextsThatNobodyShowsAreDropped) {
  auto* label = scene->add<Label>(0, -1, "", "", 20.0f);
  label->position = {20, 20};
  size_t after100 = 0;
  for (int i = 0; i < 400; ++i) {
    label->setText(std::to_string(1000 + i));
    painter->paint(*scene, canvas);
    // By then 101 texts have been shown. If none were dropped, 400 would take about four times as
    // much, while the limit is twice.
    if (i == 100) after100 = painter->bytesKept();
  }
  EXPECT_LT(painter->bytesKept(), 2 * after100);
}

}  // namespace
