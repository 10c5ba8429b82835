/*
 * Turns calls on the Java class GameView into calls on the game. run plays a whole game and
 * returns its exit status; setAway and end steer it through the application and the director,
 * while now and setting only read from the clock and the store.
 */
#include <jni.h>

#include "app/application.h"
#include "app/run.h"
#include "bridge/java.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/store.h"

// The native methods of the host's class GameView: the game as its host sees it. Java declares them.
#pragma GCC diagnostic ignored "-Wmissing-declarations"

#define NATIVE(Result, name, ...)                                                                                \
  extern "C" JNIEXPORT Result JNICALL Java_com_quelbrin_marrowvale_GameView_##name([[maybe_unused]] JNIEnv* env, \
                                                                                   jclass __VA_OPT__(, ) __VA_ARGS__)

NATIVE(jint, run, jobjectArray options) {
  std::vector<std::string> words;
  // A missing text becomes an empty word, so the words after it keep their places.
  for (const auto& word : java::texts(env, options)) words.push_back(word.value_or(""));
  return run(words);
}

NATIVE(void, setAway, jboolean away) { away ? application::toBackground() : application::toForeground(); }
// The main loop learns of this through window::pump; run then saves and closes everything itself.
NATIVE(void, end) { director::end(); }
NATIVE(jlong, now) { return jlong(sysclock::seconds()); }
NATIVE(jstring, setting, jstring key) { return java::toJava(env, store::getString(java::text(env, key).value_or(""))); }
