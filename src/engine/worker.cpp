/*
 * Runs queued tasks in order on one thread, started by the first add; the lock guards the queue
 * and is let go during a task.
 */
#include "engine/worker.h"

#include <SDL2/SDL_thread.h>

#include <utility>

Worker::~Worker() {
  {
    // Under the lock, so the worker can't miss the wake-up between its check and its sleep.
    std::lock_guard hold(lock);
    closing = true;
  }
  wake.notify_one();
  if (thread.joinable()) thread.join();
}

void Worker::add(std::function<void()> task) {
  std::lock_guard hold(lock);
  waiting.push_back(std::move(task));
  if (!thread.joinable()) thread = std::thread([this] { work(); });
  wake.notify_one();
}

void Worker::work() {
  std::unique_lock hold(lock);
  while (true) {
    wake.wait(hold, [this] { return closing || !waiting.empty(); });
    if (closing) break;
    const std::function<void()> task = std::move(waiting.front());
    waiting.pop_front();
    hold.unlock();
    task();
    hold.lock();
  }
  SDL_TLSCleanup();  // SDL's words about a broken picture would outlive this thread
}
