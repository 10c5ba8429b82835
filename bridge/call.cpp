/*
 * Answers host calls from a table and records them. answer() sets a method's number in advance,
 * call() notes the arguments as text and looks that number up, and calls() reads the record back.
 * All of them share one state, which reset() empties of answers and calls alike.
 */
#include "bridge/call.h"

#include <map>

#include "bridge/host.h"
#include "engine/log.h"

namespace host {
namespace {

struct Quiet {  // what stands in for the host where none runs
  std::map<std::string, double, std::less<>> answers;
  std::vector<Call> calls;
};
Quiet quiet;

struct Writer {
  std::string operator()(bool on) const { return on ? "true" : "false"; }
  std::string operator()(int number) const { return std::to_string(number); }
  // Six significant digits at most, without trailing zeros: 0.5 gives 0.5, and 1234567 gives
  // 1.23457e+06.
  std::string operator()(float number) const { return format("%g", double(number)); }
  std::string operator()(const std::string& text) const { return text; }
  template <class T>
  std::string operator()(const std::vector<T>& list) const {
    std::string all;
    // The first element is known by its address and gets no comma, so 1, 2 and 3 become 1,2,3.
    for (const T& one : list) all += (&one == &list.front() ? "" : ",") + (*this)(one);
    return all;
  }
};

}  // namespace

void answer(std::string_view method, double value) { quiet.answers.insert_or_assign(std::string(method), value); }

// Returns copies in the order of the calls; an empty name matches every call.
std::vector<Call> calls(std::string_view method) {
  std::vector<Call> found;
  for (const Call& call : quiet.calls)
    if (method.empty() || call.method == method) found.push_back(call);
  return found;
}

void reset() { quiet = {}; }

std::optional<double> call(const Method& method, const std::vector<Value>& arguments) {
  // Recorded before the lookup, so a call without an answer is kept as well.
  Call& made = quiet.calls.emplace_back(Call{method.name, {}});
  for (const Value& value : arguments) made.arguments.push_back(std::visit(Writer{}, value));
  auto found = quiet.answers.find(std::string_view(method.name));
  if (found == quiet.answers.end()) return std::nullopt;
  return found->second;
}

}  // namespace host
