#pragma once

#include <jni.h>

#include <optional>
#include <string>
#include <vector>

#include "bridge/reports.h"

#define HOST_PACKAGE "com/quelbrin/marrowvale/"

// Texts and lists on their way between Java and the game.
namespace java {
JNIEnv* environment();  // of this thread; null where no Java runs

std::optional<std::string> text(JNIEnv* env, jobject text);  // the start of an endless one
std::vector<std::optional<std::string>> texts(JNIEnv* env, jobjectArray list);
jstring toJava(JNIEnv* env, const std::string& text);
jobjectArray toJava(JNIEnv* env, const std::vector<std::string>& texts);
jintArray toJava(JNIEnv* env, const std::vector<int>& numbers);

// Whole: of a record the game changes long lists and sends them back.
AndroidJNI::Fields fields(JNIEnv* env, jobjectArray names, jobjectArray values);
AndroidJNI::Rows rows(JNIEnv* env, jobjectArray ids, jobjectArray names, jobjectArray values);
}  // namespace java
