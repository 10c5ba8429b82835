#pragma once

#include <optional>
#include <string>
#include <variant>
#include <vector>

// One call into the Java host, by name. The signature follows from the C++ types, so that both can't differ.
namespace host {

using Value = std::variant<bool, int, float, std::string, std::vector<std::string>, std::vector<int>>;

enum class Kind : char { Nothing = 'V', Bool = 'Z', Int = 'I', Float = 'F', Activity = 'L' };

struct Method {
  const char* name;
  const char* owner = "AppActivity";
  Kind result = Kind::Nothing;
  bool ofActivity = false;  // of the activity object instead of its class
};

// Nothing when there is no host or it lacks the method; else its answer as a number.
std::optional<double> call(const Method& method, const std::vector<Value>& arguments);

template <class... Arguments>
void tell(const char* method, const Arguments&... arguments) {
  call({method}, {Value(arguments)...});
}

template <class... Arguments>
bool ask(const char* method, const Arguments&... arguments) {
  return call({.name = method, .result = Kind::Bool}, {Value(arguments)...}).value_or(0) != 0;
}

}  // namespace host
