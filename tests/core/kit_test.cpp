/*
 * Covers the helpers that other screens build on: canvas shape, translated texts, number and time
 * formats, music and description tags. Tests that need files write them to a folder of their own,
 * which the fixture makes the writable path, and the loaders then find them by name. Language
 * tests write a small list, load it, choose a LanguageID and compare the words. Each new list
 * replaces the one loaded before.
 */
#include <SDL2/SDL.h>

#include <filesystem>
#include <initializer_list>

#include "core/sound.h"
#include "core/ui/layout.h"
#include "core/ui/text.h"
#include "core/ui/widgets.h"
#include "engine/audio.h"
#include "engine/device.h"
#include "engine/files.h"
#include "tests/game.h"

namespace {

struct KitTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    files::setWritablePath(folder);
  }
  void TearDown() override {
    // The path is restored before the folder is deleted, so nothing later writes to a place that
    // is gone.
    files::setWritablePath("./");
    std::filesystem::remove_all(folder);
    GameTest::TearDown();
  }
  const std::string folder = testing::TempDir() + "kit";
};

TEST_F(KitTest, TheCanvasTakesTheShapeOfTheDisplay) {
  // Starts from 1136 x 640 and widens the side that has room. For 1920 x 1080 the width becomes
  // 640 * 1920 / 1080 = 1137.78, and the margin is half of the excess, 0.89. Growth stops at 1600
  // wide and 960 high: 748 x 720 would need about 1093, but gets 960. A display without height
  // keeps the basic size.
  struct {
    Size display, canvas;
    Vec2 margin;
  } const cases[] = {{{1920, 1080}, {1137.78f, 640}, {0.89f, 0}},
                     {{2400, 1080}, {1422.22f, 640}, {143.11f, 0}},
                     {{2048, 1536}, {1136, 852}, {0, 106}},
                     {{1136, 640}, {1136, 640}, {0, 0}},
                     {{2268, 832}, {1600, 640}, {232, 0}},
                     {{748, 720}, {1136, 960}, {0, 160}},
                     {{1136, 0}, {1136, 640}, {0, 0}}};
  for (const auto& [display, canvas, margin] : cases) {
    fitCanvas(display);
    EXPECT_NEAR(IPAD_WIDTH1, canvas.width, 0.01f) << display.width;
    EXPECT_NEAR(IPAD_HEIGHT1, canvas.height, 0.01f) << display.width;
    EXPECT_NEAR(WidthAdjust, margin.x, 0.01f) << display.width;
    EXPECT_NEAR(HeightAdjust, margin.y, 0.01f) << display.width;
    EXPECT_EQ(director::canvas(), (Size{IPAD_WIDTH1, IPAD_HEIGHT1}));
  }
}

TEST_F(KitTest, TextsFollowTheLanguage) {
  files::write(
      folder + "/Words.plist",
      "<plist><dict><key>Market</key><array><string>Market!</string><string>Marché</string></array></dict></plist>");
  loadTranslations("Words.plist");
  EXPECT_EQ(text(screen, "Market", {0, 0}, 60, {100, 60})->text(), "Market!");
  LanguageID = 1;
  Label* title = text(screen, "Market", {0, 0}, 60, {100, 60});
  // Still expects \"Marché\", so a translated text is left as it is.
  StringConvertToUpperCase(title);
  EXPECT_EQ(title->text(), "Marché");
  // The list has just two columns, so the third language falls back to the English key.
  LanguageID = 2;
  EXPECT_EQ(MultiLanguage("Market"), "Market");
  EXPECT_EQ(MultiLanguage("Unknown"), "Unknown");

  // Half-filled, and with other values than the game fills in.
  files::write(folder + "/Words.plist", R"(<plist><dict>
    <key>Play</key><array><string/><string></string></array>
    <key>50% OFF</key><array><string/><string>50 % Rabatt</string></array>
    <key>%d Min</key><array><string>In %d Min</string><string>%s Min</string><string>%d %d</string><string>%n%d</string>
      <string>%d %</string><string>%%d</string><string>%5d</string><string>Min</string></array></dict></plist>)");
  loadTranslations("Words.plist");
  LanguageID = 1;
  EXPECT_EQ(MultiLanguage("Play") + MultiLanguage("50% OFF"), "Play50 % Rabatt");
  // Each of these columns breaks the pattern in its own way: %s would read the number as a
  // pointer, a second %d has no value, and others hold no plain %d. Language 8 has no column at
  // all. They must be turned down in favour of the English text, which gives \"5 Min\".
  for (; LanguageID < 9; ++LanguageID) EXPECT_EQ(filledIn("%d Min", 5), "5 Min") << LanguageID;
  LanguageID = 0;
  EXPECT_EQ(filledIn("%d Min", 5), "In 5 Min");

  // Indented, of blanks alone, and with one text from another encoding. Blanks in the code are the game's own.
  files::write(folder + "/Words.plist",
               "<plist><dict>\n<key>\n  Play\n</key><array>\n<string>\n  Los!\n</string>"
               "</array><key>Coins</key><array><string> </string></array>"
               "<key>Sounds</key><array><string>Ger\xE4usche</string></array></dict></plist>");
  loadTranslations("Words.plist");
  // Blanks around words in the list are dropped, but blanks in the asked text come back around the
  // translation. A blank translation, or one whose bytes aren't valid UTF-8, counts as missing.
  for (const auto& [english, shown] :
       {std::pair{"Play", "Los!"}, {" Play ", " Los! "}, {"Coins", "Coins"}, {"Sounds", "Sounds"}, {" ", " "}})
    EXPECT_EQ(MultiLanguage(english), shown);
  // The list does translate \"Play\", but words of a player are shown as typed.
  EXPECT_EQ(playerWords(screen, "Play", 20, {}, {})->text(), "Play");  // a player's name

  // As the list writes them. The log names keys that nobody says, and what may have been meant.
  files::write(folder + "/Words.plist", R"(<plist><dict>
    <key>Save game\nProgress!</key><array><string>Sichere\ndich!</string></array>
    <key>SETTINGS</key><array><string>Optionen</string></array>
    <key>Lunch</key><array><string>Mittag</string></array></dict></plist>)");
  // The capture must begin before loading, because the complaints about keys are written during
  // it.
  testing::internal::CaptureStderr();
  loadTranslations("Words.plist");
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "texts: the game says \"Settings\", not \"SETTINGS\"\ntexts: nobody says \"Lunch\"\n");
  // The raw string puts a backslash and an n into the list, and loading has to turn them into a
  // line break for the key to match.
  EXPECT_EQ(MultiLanguage("Save game\nProgress!"), "Sichere\ndich!");

  EXPECT_EQ(languageOf("arb"), 8);
  EXPECT_EQ(languageOf("fil"), 21);
  EXPECT_EQ(languageOf("fr-CA"), 0);
  for (const auto& [phone, language] : {std::pair{"de_AT", 2}, {"in_ID", 6}, {"\xAD\x05_PH", 21}}) {
    // SDL reports this as the preferred locale, so the whole way from the device to the language
    // number is tested. The hint holds for the whole process and is therefore reset after the
    // loop.
    SDL_SetHint(SDL_HINT_PREFERRED_LOCALES, phone);
    EXPECT_EQ(languageOf(device::language()), language) << phone;
  }
  SDL_ResetHint(SDL_HINT_PREFERRED_LOCALES);
}

TEST_F(KitTest, Numbers) {
  // The last three digits form a group and those before go in pairs, so 1234567 becomes 12,34,567.
  // Leading blanks are skipped, reading stops at the first letter, and a text without digits gives
  // 0.
  for (const auto& [given, shown] :
       std::initializer_list<std::pair<const char*, const char*>>{{"", "0"},
                                                                  {"abc", "0"},
                                                                  {"12", "12"},
                                                                  {"1234", "1,234"},
                                                                  {"  100000abc", "1,00,000"},
                                                                  {"1234567", "12,34,567"}})
    EXPECT_EQ(convertToInrFormat(given), shown);
  EXPECT_EQ(timeText(2 * 86400 + 5 * 3600), "2d 5h");
  EXPECT_EQ(timeText(3 * 3600 + 7 * 60), "03h:07m");
  EXPECT_EQ(timeText(3600, TimeForm::Hours), "01h:00m");
  // Below an hour the form with hours changes to minutes and seconds.
  EXPECT_EQ(timeText(3599, TimeForm::Hours), "59m:59s");
  // 7075 is 3600 + 57 * 60 + 55. The short form drops the seconds as long as there are hours.
  EXPECT_EQ(timeText(7075, TimeForm::HoursSeconds), "01h:57m:55s");
  EXPECT_EQ(timeText(7075, TimeForm::Short), "1h 57m");
  EXPECT_EQ(timeText(3475, TimeForm::Short), "57m:55s");
}

TEST_F(KitTest, MusicGoesOnUntilAnotherIsThere) {
  files::write(folder + "/first.mp3", "-");
  files::write(folder + "/other.mp3", "-");
  // Music switched off still has to start and return an id, with a MusicVolume above zero.
  volumes.music = 0;
  const int first = playMusic("first.mp3");
  EXPECT_NE(first, 0);
  EXPECT_GT(volumes.MusicVolume, 0);
  // A missing file gives 0 and must not stop what is playing; the old music ends only when the new
  // one has started.
  EXPECT_EQ(playMusic("missing.mp3"), 0);
  EXPECT_EQ(volumes.MusicId, first);
  EXPECT_TRUE(audio::playing(first));
  EXPECT_NE(playMusic("other.mp3"), first);
  EXPECT_FALSE(audio::playing(first));
  EXPECT_EQ(playSound("missing.mp3"), 0);
}

TEST_F(KitTest, ADescriptionIsOneTagThatStartsAnew) {
  showDescriptionTag(screen, "Dough", {100, 100});
  run(1.5f);
  showDescriptionTag(screen, "Pan", {200, 100});
  // Three seconds after the first tag, the second must still be there, because its own time began
  // at 1.5 s. One more second ends it.
  run(1.5f);
  EXPECT_EQ(screen->childCount(), 1u);
  EXPECT_TRUE(sees("Pan"));
  run(1);
  EXPECT_FALSE(sees("Pan"));
}

}  // namespace
