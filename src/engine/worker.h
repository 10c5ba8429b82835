#pragma once

#include <atomic>
#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>

// Does beside the game what no frame may wait for: one task after another, on a thread of its own. They answer through
// director::post.
class Worker {
 public:
  Worker() = default;
  ~Worker();  // at the end of the game: waits for the running task, the others are dropped
  Worker(const Worker&) = delete;

  void add(std::function<void()> task);
  bool isClosing() const { return closing; }

 private:
  void work();

  std::mutex lock;
  std::condition_variable wake;
  std::deque<std::function<void()>> waiting;
  std::atomic<bool> closing = false;
  std::thread thread;
};
