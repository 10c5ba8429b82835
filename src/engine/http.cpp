/*
 * Fetches a body over https on a worker thread and posts the result to the director. get() only
 * queues the job; fetch() then runs the whole transfer there, while curl calls receive() with the
 * bytes and asks isStopped() whether to go on. The jobs share one Worker, made on first use.
 */
#include "engine/http.h"

#include <curl/curl.h>

#include "engine/director.h"
#include "engine/worker.h"

namespace http {

namespace {

struct Transfer {
  std::string body;
  size_t mostBytes;
};

// curl passes 1 as the item size, so `count` is the number of bytes.
size_t receive(char* bytes, size_t, size_t count, void* to) {
  auto& transfer = *static_cast<Transfer*>(to);
  if (transfer.body.size() + count > transfer.mostBytes) return 0;  // ends the transfer with an error
  transfer.body.append(bytes, count);
  return count;
}

Worker& worker() {
  // Before the thread, so that it is cleaned up after its end.
  [[maybe_unused]] static const CURLcode ready = curl_global_init(CURL_GLOBAL_DEFAULT);
  static Worker worker;
  return worker;
}

int isStopped(void* curl, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
  if (!worker().isClosing()) return false;
  curl_easy_setopt(curl, CURLOPT_QUICK_EXIT, 1L);  // else a name server that never answers holds up the game's end
  return true;
}

void fetch(const std::string& address, const Answer& answer, size_t mostBytes) {
  Transfer transfer{{}, mostBytes};
  bool ok = false;
  if (CURL* curl = curl_easy_init()) {
    curl_easy_setopt(curl, CURLOPT_URL, address.c_str());
    curl_easy_setopt(curl, CURLOPT_PROTOCOLS_STR, "https");
    curl_easy_setopt(curl, CURLOPT_REDIR_PROTOCOLS_STR, "https");
    curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(curl, CURLOPT_FAILONERROR, 1L);
    // Without this, curl may use signals to time out name lookups, which does not go with several
    // threads.
    curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(curl, CURLOPT_CONNECTTIMEOUT, 15L);
    curl_easy_setopt(curl, CURLOPT_TIMEOUT, 60L);
    curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, receive);
    curl_easy_setopt(curl, CURLOPT_WRITEDATA, &transfer);
    // Progress calls are off by default; without this line isStopped() would not be asked.
    curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, isStopped);
    curl_easy_setopt(curl, CURLOPT_XFERINFODATA, curl);
    ok = curl_easy_perform(curl) == CURLE_OK;
    curl_easy_cleanup(curl);
  }
  // Reached even when no handle could be made, so the answer still comes, with ok false. The part
  // of a body that a failed transfer got is dropped.
  director::post([answer, ok, body = std::move(transfer.body)] { answer(ok, ok ? body : ""); });
}

}  // namespace

void get(const std::string& address, Answer answer, size_t mostBytes) {
  worker().add([=, answer = std::move(answer)] { fetch(address, answer, mostBytes); });
}

}  // namespace http
