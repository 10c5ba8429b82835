/*
 * Carries out a call given by name, arguments and kind of result: in Java through JNI or, where
 * there is no Java environment, into a record that can be read back. For Java, the signature and
 * the values both come from the same arguments, so lookup and call agree. Without it, the
 * arguments are kept as text and the result is whatever answer() has set for that name. Either way
 * the caller gets a number, or nothing.
 */
#include "bridge/call.h"

#include <deque>
#include <map>
#include <type_traits>

#include "bridge/host.h"
#include "bridge/java.h"
#include "engine/format.h"
#include "engine/log.h"

namespace host {
namespace {

struct Quiet {  // what stands in for the host where none runs
  std::map<std::string, double, std::less<>> answers;
  std::deque<Call> calls;  // the latest
};
constexpr size_t callsKept = 200;
Quiet quiet;

// Writes arguments as text for the record: a float keeps six significant digits, and the list {1,
// 2, 3} becomes "1,2,3".
struct Writer {
  std::string operator()(bool on) const { return on ? "true" : "false"; }
  std::string operator()(int number) const { return std::to_string(number); }
  std::string operator()(float number) const { return format("%g", double(number)); }
  std::string operator()(const std::string& text) const { return text; }
  template <class T>
  std::string operator()(const std::vector<T>& list) const {
    std::string all;
    // The first element is told by its address, so a later one of equal value still gets its
    // comma.
    for (const T& one : list) all += (&one == &list.front() ? "" : ",") + (*this)(one);
    return all;
  }
};

}  // namespace

void tick(float seconds) {
  // Without Java, ticks would soon fill the record and push the other calls out.
  if (java::environment()) tell("tick", seconds);
}

void answer(std::string_view method, double value) { quiet.answers.insert_or_assign(std::string(method), value); }

// Oldest first; an empty name finds all calls that are kept.
std::vector<Call> calls(std::string_view method) {
  std::vector<Call> found;
  for (const Call& call : quiet.calls)
    if (method.empty() || call.method == method) found.push_back(call);
  return found;
}

void reset() { quiet = {}; }

namespace {

// ---- in Java

struct Letters {
  std::string operator()(bool) const { return "Z"; }
  std::string operator()(int) const { return "I"; }
  std::string operator()(float) const { return "F"; }
  std::string operator()(const std::string&) const { return "Ljava/lang/String;"; }
  std::string operator()(const std::vector<std::string>&) const { return "[Ljava/lang/String;"; }
  std::string operator()(const std::vector<int>&) const { return "[I"; }
};

constexpr const char* Activity = "L" HOST_PACKAGE "AppActivity;";

// A text and an int without a result give "(Ljava/lang/String;I)V". The 'L' of Kind::Activity is
// only the start of a type, so the whole class name is written instead.
std::string signature(const Method& method, const std::vector<Value>& arguments) {
  std::string letters = "(";
  for (const Value& value : arguments) letters += std::visit(Letters{}, value);
  return letters + ")" + (method.result == Kind::Activity ? Activity : std::string(1, char(method.result)));
}

jvalue toJava(JNIEnv* env, const Value& value) {
  jvalue made{};
  std::visit(
      [&](const auto& v) {
        using T = std::decay_t<decltype(v)>;
        if constexpr (std::is_same_v<T, bool>)
          made.z = v;
        else if constexpr (std::is_same_v<T, int>)
          made.i = v;
        else if constexpr (std::is_same_v<T, float>)
          made.f = v;
        else
          made.l = java::toJava(env, v);
      },
      value);
  return made;
}

// A double holds every 32-bit int exactly, so one type serves all kinds; an object gives 1, null
// gives 0. If the method threw, the number means nothing, which callJava checks afterwards.
double invoke(JNIEnv* env, Kind result, jclass owner, jmethodID method, const jvalue* values) {
  switch (result) {
    case Kind::Bool:
      return env->CallStaticBooleanMethodA(owner, method, values);
    case Kind::Int:
      return env->CallStaticIntMethodA(owner, method, values);
    case Kind::Float:
      return env->CallStaticFloatMethodA(owner, method, values);
    case Kind::Activity:
      return env->CallStaticObjectMethodA(owner, method, values) != nullptr;
    case Kind::Nothing:
      env->CallStaticVoidMethodA(owner, method, values);
  }
  return 0;
}

// The activity itself is asked only about its small ad.
std::optional<double> invokeOnActivity(JNIEnv* env, const Method& method, jclass owner, const char* letters) {
  jmethodID getAd = env->GetStaticMethodID(owner, "getAd", format("()%s", Activity).c_str());
  jobject activity = getAd ? env->CallStaticObjectMethod(owner, getAd) : nullptr;
  jmethodID found = activity ? env->GetMethodID(owner, method.name, letters) : nullptr;
  // A failed lookup leaves its Java exception pending for callJava to clear. Arguments aren't
  // passed on below, so the method must take none, and any kind but Int is called as void.
  if (!found) return std::nullopt;
  if (method.result == Kind::Int) return env->CallIntMethod(activity, found);
  env->CallVoidMethod(activity, found);
  return 0;
}

std::optional<double> callJava(JNIEnv* env, const Method& method, const std::vector<Value>& arguments) {
  // The frame collects the local references made below, and popping it frees them together;
  // otherwise they could pile up until native code returns to Java.
  if (env->PushLocalFrame(int(arguments.size()) + 16) < 0) return std::nullopt;
  const std::string letters = signature(method, arguments);
  std::optional<double> answer;
  if (jclass owner = env->FindClass((std::string(HOST_PACKAGE) + method.owner).c_str())) {
    if (method.ofActivity) {
      answer = invokeOnActivity(env, method, owner, letters.c_str());
    } else if (jmethodID found = env->GetStaticMethodID(owner, method.name, letters.c_str())) {
      std::vector<jvalue> values;
      for (const Value& value : arguments) values.push_back(toJava(env, value));
      answer = invoke(env, method.result, owner, found, values.data());
    }
  }
  // A missing class, a missing method and a throwing one all end up here. The exception must be
  // cleared before further ordinary JNI calls, and the answer is dropped because it isn't valid.
  if (env->ExceptionCheck()) {
    log_("host: %s.%s%s failed", method.owner, method.name, letters.c_str());
    env->ExceptionDescribe();
    env->ExceptionClear();
    answer.reset();
  }
  env->PopLocalFrame(nullptr);
  return answer;
}

}  // namespace

std::optional<double> call(const Method& method, const std::vector<Value>& arguments) {
  if (JNIEnv* env = java::environment()) return callJava(env, method, arguments);
  // Makes room first, so the 201st call pushes out the oldest.
  if (quiet.calls.size() == callsKept) quiet.calls.pop_front();
  Call& made = quiet.calls.emplace_back(Call{method.name, {}});
  for (const Value& value : arguments) made.arguments.push_back(std::visit(Writer{}, value));
  auto found = quiet.answers.find(std::string_view(method.name));
  // Still recorded, but without an answer: ask() takes this for false, while a set answer of 1
  // gives true.
  if (found == quiet.answers.end()) return std::nullopt;
  return found->second;
}

}  // namespace host
