/*
 * Runs Java inside the test process: machine() starts it on its first call and hands out the same
 * JNIEnv from then on.
 */
#include "tests/java/machine.h"

#include <sanitizer/asan_interface.h>
#include <sanitizer/lsan_interface.h>

#include <cstdio>
#include <cstdlib>
#include <iterator>
#include <string>

// The machine lives to the end of the process and never frees what it has.
const char* __lsan_default_suppressions() { return "leak:libjvm.so\nleak:libzip.so"; }
const char* __lsan_default_options() { return "print_suppressions=0"; }
// Java raises and handles segmentation faults of its own while it runs, so the sanitizer leaves
// that signal alone.
const char* __asan_default_options() { return "handle_segv=0:detect_odr_violation=0"; }

namespace {

JNIEnv* start() {
  std::string classPath = "-Djava.class.path=" HOST_JAR, library = "-Dgame.library=" GAME_LIBRARY, memory = "-Xmx128m";
  JavaVMOption options[] = {{classPath.data(), nullptr}, {library.data(), nullptr}, {memory.data(), nullptr}};
  JavaVMInitArgs arguments{JNI_VERSION_10, jint(std::size(options)), options, JNI_FALSE};
  JavaVM* machine = nullptr;
  void* env = nullptr;
  if (JNI_CreateJavaVM(&machine, &env, &arguments) == JNI_OK) return static_cast<JNIEnv*>(env);
  std::fprintf(stderr, "Java does not start\n");
  std::exit(1);
}

}  // namespace

JNIEnv* machine() {
  // JNI ties an env to the thread that made it, so callers stay on the thread of the first call.
  static JNIEnv* const env = start();
  return env;
}
