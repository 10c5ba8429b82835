/*
 * Runs the game together with its Java host in one process, for tests that need both sides of the
 * bridge. Each step lets the host act first and the game after it, so answers are delivered as
 * time passes. The host's files serve as the cloud too, and they last until the folder is removed.
 */
#pragma once

#include <filesystem>
#include <sstream>
#include <string>

#include "app/script.h"
#include "bridge/host.h"
#include "bridge/java.h"
#include "core/progress/progress.h"
#include "engine/clock.h"
#include "engine/files.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "tests/game.h"
#include "tests/java/machine.h"

// The game with its desktop host, whose files lie in a folder of the test's own.
class JavaHost : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    // Emptied before the host opens, or documents from an aborted run would look like an earlier
    // sign-in.
    std::filesystem::remove_all(folder);
    files::setWritablePath(folder);
    openHost();
  }
  void TearDown() override {
    GameTest::TearDown();
    std::filesystem::remove_all(folder);
  }

  // Can be called again within a test to start the host anew on the same files. The check leaves
  // only this function, not the test that called it.
  void openHost() {
    jclass activity = env->FindClass(HOST_PACKAGE "AppActivity");
    jmethodID open = env->GetStaticMethodID(activity, "open", "(Ljava/lang/String;)V");
    env->CallStaticVoidMethod(activity, open, env->NewStringUTF(folder.c_str()));
    ASSERT_FALSE(env->ExceptionCheck());
  }
  void pass(float seconds) {
    for (float passed = 0; passed < seconds; passed += 1 / 60.0f) {
      host::tick(1 / 60.0f);
      run(1 / 60.0f);
    }
  }
  // Takes the place of the base class's version, whose frames would not tick the host. The clock
  // is moved by hand here because director::frame() is called directly instead of run().
  void play(const std::string& commands) {  // with the host
    std::istringstream lines(commands);
    const auto frame = [](float seconds) {
      host::tick(seconds);
      sysclock::advance(double(seconds));
      director::frame(seconds);
    };
    ASSERT_TRUE(script::play(lines, "script", frame));
  }
  void sync() {
    // The order matters: the cloud's documents have to be known before anything is written, or the
    // local game could replace a saved one.
    demoClass::signIn();
    pass(1.3f);
    ASSERT_TRUE(cloud.known);  // a first sign-in finds no documents, which is no failure
    DataSave::writeAllData();
    pass(0.5f);
    ASSERT_TRUE(cloud.isWriteDataDone);
  }
  void meetEverybody() {
    setTruckStatus(1, 1);
    setReachLevel(1, 7);
    sync();
    // Listens twice: the first round gives the host time to add the new player, the second fetches
    // the lists with him in them.
    for (const int seconds : {6, 1}) DataSave::LBSetBothListener(), pass(seconds);  // a new player is waited for
  }
  template <class... Arguments>
  void report(const char* method, const char* signature, Arguments... arguments) {
    // Calls the native method from the Java side, as the host would. The arguments pass through C
    // varargs unchecked, so their types must fit the signature exactly.
    jclass reports = env->FindClass(HOST_PACKAGE "AndroidJNI");
    env->CallStaticVoidMethod(reports, env->GetStaticMethodID(reports, method, signature), arguments...);
  }

  JNIEnv* env = machine();
  const std::string folder = testing::TempDir() + "java-host";
};
