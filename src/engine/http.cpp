#include "engine/http.h"

#include <curl/curl.h>

#include <atomic>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

#include "engine/director.h"

namespace http {

namespace {

struct Request {
  std::string address;
  Answer answer;
  size_t mostBytes;
};

struct Transfer {
  std::string body;
  size_t mostBytes;
};

size_t receive(char* bytes, size_t, size_t count, void* to) {
  auto& transfer = *static_cast<Transfer*>(to);
  if (transfer.body.size() + count > transfer.mostBytes) return 0;  // ends the transfer with an error
  transfer.body.append(bytes, count);
  return count;
}

// One thread that works through the requests in their order.
class Line {
 public:
  Line() { curl_global_init(CURL_GLOBAL_DEFAULT); }  // before us, so that it is cleaned up after our thread has ended
  ~Line() {
    {
      std::lock_guard hold(lock);
      closing = true;
    }
    wake.notify_one();
    if (thread.joinable()) thread.join();
  }

  void push(Request request) {
    std::lock_guard hold(lock);
    waiting.push_back(std::move(request));
    if (!thread.joinable()) thread = std::thread([this] { work(); });
    wake.notify_one();
  }

 private:
  void work() {
    std::unique_lock hold(lock);
    while (true) {
      wake.wait(hold, [this] { return closing || !waiting.empty(); });
      if (closing) return;
      const Request request = std::move(waiting.front());
      waiting.pop_front();
      hold.unlock();
      fetch(request);
      hold.lock();
    }
  }

  void fetch(const Request& request) {
    Transfer transfer{{}, request.mostBytes};
    bool ok = false;
    if (CURL* curl = curl_easy_init()) {
      const auto stopped = [](void* closing, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
        return int(static_cast<std::atomic<bool>*>(closing)->load());
      };
      curl_easy_setopt(curl, CURLOPT_URL, request.address.c_str());
      curl_easy_setopt(curl, CURLOPT_PROTOCOLS_STR, "https");
      curl_easy_setopt(curl, CURLOPT_REDIR_PROTOCOLS_STR, "https");
      curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
      curl_easy_setopt(curl, CURLOPT_MAXREDIRS, 5L);
      curl_easy_setopt(curl, CURLOPT_FAILONERROR, 1L);
      curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
      curl_easy_setopt(curl, CURLOPT_CONNECTTIMEOUT, 15L);
      curl_easy_setopt(curl, CURLOPT_TIMEOUT, 60L);
      curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, receive);
      curl_easy_setopt(curl, CURLOPT_WRITEDATA, &transfer);
      curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
      curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, +stopped);
      curl_easy_setopt(curl, CURLOPT_XFERINFODATA, &closing);
      ok = curl_easy_perform(curl) == CURLE_OK;
      curl_easy_cleanup(curl);
    }
    director::post([answer = request.answer, ok, body = std::move(transfer.body)] { answer(ok, ok ? body : ""); });
  }

  std::mutex lock;
  std::condition_variable wake;
  std::deque<Request> waiting;
  std::atomic<bool> closing = false;
  std::thread thread;
};

}  // namespace

void get(const std::string& address, Answer answer, size_t mostBytes) {
  static Line line;
  line.push({address, std::move(answer), mostBytes});
}

}  // namespace http
