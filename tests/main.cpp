#include <gtest/gtest.h>

#include <cstdio>
#include <cstdlib>
#include <filesystem>

int main(int count, char** words) {
  testing::InitGoogleTest(&count, words);
  std::string files = testing::TempDir() + "game-tests-XXXXXX";  // of this run alone: several may be on at a time
  if (mkdtemp(files.data())) setenv("TEST_TMPDIR", files.c_str(), 1);
  const int status = RUN_ALL_TESTS();
  std::filesystem::remove_all(files);
  const testing::UnitTest& all = *testing::UnitTest::GetInstance();
  std::printf("%d passed, %d failed\n", all.successful_test_count(), all.failed_test_count());
  return status;
}
