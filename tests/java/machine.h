#pragma once

#include <jni.h>

#include <string>

JNIEnv* machine();  // Java, started once in this process
