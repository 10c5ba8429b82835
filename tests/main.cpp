#include <gtest/gtest.h>
#include <sanitizer/common_interface_defs.h>
#include <stdio_ext.h>

#include <clocale>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <string>

namespace {

char gameLog[1 << 20];  // since the last failure

// Before a failure stand the last lines of the game's log; the rest of it isn't shown.
class Quiet : public testing::EmptyTestEventListener {
  void OnTestPartResult(const testing::TestPartResult& result) override {
    if (!result.failed()) return;
    constexpr size_t most = 600;
    const std::string lines(gameLog, __fpending(stderr));
    __fpurge(stderr);
    std::fputs(lines.c_str() + (lines.size() > most ? lines.find('\n', lines.size() - most) + 1 : 0), stderr);
    std::fflush(stderr);
  }
  void OnTestEnd(const testing::TestInfo&) override { __fpurge(stderr); }
};

}  // namespace

int main(int count, char** words) {
  std::setlocale(LC_ALL, "C.UTF-8");  // as in the game
  testing::InitGoogleTest(&count, words);
  std::setvbuf(stderr, gameLog, _IOFBF, sizeof gameLog);
#ifdef __SANITIZE_ADDRESS__
  __sanitizer_set_death_callback([] { std::fflush(stderr); });
#endif
  testing::UnitTest& all = *testing::UnitTest::GetInstance();
  testing::TestEventListeners& listeners = all.listeners();
  listeners.Append(new Quiet);
  listeners.Append(listeners.Release(listeners.default_result_printer()));  // after the log

  std::string files = testing::TempDir() + "game-tests-XXXXXX";  // of this run alone: several may be on at a time
  if (mkdtemp(files.data())) setenv("TEST_TMPDIR", files.c_str(), 1);
  setenv("TZ", "UTC", 1);  // wherever they are run, the days of events begin at the same time
  const int status = RUN_ALL_TESTS();
  std::filesystem::remove_all(files);
  std::printf("%d passed, %d failed\n", all.successful_test_count(), all.failed_test_count());
  return status;
}
