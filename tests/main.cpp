#include <gtest/gtest.h>
#include <sanitizer/common_interface_defs.h>
#include <stdio_ext.h>

#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <string>

// The game's log is shown only for a test that failed.
class Quiet : public testing::EmptyTestEventListener {
  void OnTestEnd(const testing::TestInfo& test) override {
    test.result()->Failed() ? void(std::fflush(stderr)) : __fpurge(stderr);
  }
};

int main(int count, char** words) {
  testing::InitGoogleTest(&count, words);
  static char log[1 << 20];
  std::setvbuf(stderr, log, _IOFBF, sizeof log);
#ifdef __SANITIZE_ADDRESS__
  __sanitizer_set_death_callback([] { std::fflush(stderr); });
#endif
  testing::UnitTest& all = *testing::UnitTest::GetInstance();
  all.listeners().Append(new Quiet);

  std::string files = testing::TempDir() + "game-tests-XXXXXX";  // of this run alone: several may be on at a time
  if (mkdtemp(files.data())) setenv("TEST_TMPDIR", files.c_str(), 1);
  const int status = RUN_ALL_TESTS();
  std::filesystem::remove_all(files);
  std::printf("%d passed, %d failed\n", all.successful_test_count(), all.failed_test_count());
  return status;
}
