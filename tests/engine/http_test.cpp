/*
 * Checks that each download is answered on the main thread, failures included, and that a worker
 * can be destroyed while jobs still wait.
 */
#include "engine/http.h"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
#include <optional>
#include <thread>

#include "engine/director.h"
#include "engine/worker.h"

namespace {

TEST(Downloads, AnswerOnTheMainThreadAndRefuseAllButHttps) {
  for (const char* address : {"file:///etc/hostname", "http://127.0.0.1:9/", "https://127.0.0.1:9/", ""}) {
    // Stays without a value until the answer comes, which tells a failure from silence.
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

TEST(Downloads, TheGameCanEndInTheMiddle) {
  std::atomic<int> begun = 0, done = 0;
  {
    // Its end waits for the job that has begun and drops the rest. The counters are declared
    // outside because the jobs still use them then.
    Worker worker;
    for (int i = 0; i < 9; ++i)
      worker.add([&] {
        ++begun;
        std::this_thread::sleep_for(std::chrono::milliseconds(50));
        ++done;
      });
    while (begun == 0) std::this_thread::yield();
  }
  EXPECT_EQ(done, begun);
  EXPECT_LT(done, 9);
}

}  // namespace
