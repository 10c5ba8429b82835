/*
 * Copies texts and arrays between Java objects and C++ values. JNI_OnLoad runs first, when Java
 * loads the library, and keeps the machine from which environment() finds the calling thread's
 * JNIEnv. Texts pass in both directions as UTF-8 bytes through Java's String class, whose
 * references StringClass holds, and the list functions build on the single-text ones. What toJava
 * returns is a local reference, valid only until the native call ends unless it is deleted
 * earlier.
 */
#include "bridge/java.h"

#include <clocale>

#include "engine/utf8.h"

namespace java {
namespace {

JavaVM* machine = nullptr;

// Java's own conversion knows all of Unicode and bears broken bytes; the one built into JNI does neither.
struct StringClass {
  // FindClass and NewStringUTF give references that die with the current native call, so global
  // ones are kept for later calls. The method lookups use `type`, which must therefore stay
  // declared before them.
  explicit StringClass(JNIEnv* env)
      : type(static_cast<jclass>(env->NewGlobalRef(env->FindClass("java/lang/String")))),
        charset(static_cast<jstring>(env->NewGlobalRef(env->NewStringUTF("UTF-8")))),
        create(env->GetMethodID(type, "<init>", "([BLjava/lang/String;)V")),
        getBytes(env->GetMethodID(type, "getBytes", "(Ljava/lang/String;)[B")) {}

  static const StringClass& of(JNIEnv* env) {
    // Built on first use, from whichever thread comes first. Global references and method ids hold
    // on other threads too; a JNIEnv doesn't, so none is stored.
    static const StringClass strings(env);
    return strings;
  }

  jclass type;
  jstring charset;
  jmethodID create, getBytes;
};

std::string whole(JNIEnv* env, jobject text) {
  if (!text) return {};
  const StringClass& strings = StringClass::of(env);
  auto bytes = static_cast<jbyteArray>(env->CallObjectMethod(text, strings.getBytes, strings.charset));
  // The length counts bytes, not letters: "é" takes two.
  std::string copy(size_t(env->GetArrayLength(bytes)), '\0');
  env->GetByteArrayRegion(bytes, 0, jsize(copy.size()), reinterpret_cast<jbyte*>(copy.data()));
  env->DeleteLocalRef(bytes);
  return copy;
}

// Lists can be long, and Java keeps every reference of a native call until its end.
template <class T>
class Element {
 public:
  // A null list or a position past its end gives null, where Java would throw. So a values list
  // shorter than its names reads as empty texts.
  Element(JNIEnv* env, jobjectArray list, jsize i)
      : env(env), object(list && i < env->GetArrayLength(list) ? env->GetObjectArrayElement(list, i) : nullptr) {}
  // A temporary Element lives until the end of the full expression, so its reference outlasts the
  // conversion it is passed to and is gone before the next entry.
  ~Element() { env->DeleteLocalRef(object); }
  operator T() const { return static_cast<T>(object); }

 private:
  JNIEnv* env;
  jobject object;
};

}  // namespace

JNIEnv* environment() {
  void* env = nullptr;
  // A thread that isn't attached to Java gets null as well.
  if (machine) machine->GetEnv(&env, JNI_VERSION_1_6);
  return static_cast<JNIEnv*>(env);
}

std::optional<std::string> text(JNIEnv* env, jobject text) {
  constexpr size_t longest = 10000;  // bytes: more would only hold the game up
  if (!text) return std::nullopt;
  std::string words = whole(env, text);
  if (words.size() > longest) {
    // words[end] is the first byte to be dropped. If it lies inside a character, the cut moves
    // back to that character's start: with a three-byte one at 9999 to 10001, 9999 bytes remain.
    size_t end = longest;
    while (utf8::isInside(words[end])) --end;
    words.resize(end);
  }
  return words;
}

std::vector<std::optional<std::string>> texts(JNIEnv* env, jobjectArray list) {
  std::vector<std::optional<std::string>> texts;
  for (jsize i = 0; list && i < env->GetArrayLength(list); ++i)
    texts.push_back(text(env, Element<jobject>(env, list, i)));
  return texts;
}

jstring toJava(JNIEnv* env, const std::string& text) {
  const StringClass& strings = StringClass::of(env);
  jbyteArray bytes = env->NewByteArray(jsize(text.size()));
  env->SetByteArrayRegion(bytes, 0, jsize(text.size()), reinterpret_cast<const jbyte*>(text.data()));
  jobject made = env->NewObject(strings.type, strings.create, bytes, strings.charset);
  env->DeleteLocalRef(bytes);
  return static_cast<jstring>(made);
}

jobjectArray toJava(JNIEnv* env, const std::vector<std::string>& texts) {
  jobjectArray list = env->NewObjectArray(jsize(texts.size()), StringClass::of(env).type, nullptr);
  for (size_t i = 0; i < texts.size(); ++i) {
    jstring text = toJava(env, texts[i]);
    env->SetObjectArrayElement(list, jsize(i), text);
    // The array holds its own reference to the text by now.
    env->DeleteLocalRef(text);
  }
  return list;
}

jintArray toJava(JNIEnv* env, const std::vector<int>& numbers) {
  jintArray list = env->NewIntArray(jsize(numbers.size()));
  env->SetIntArrayRegion(list, 0, jsize(numbers.size()), numbers.data());
  return list;
}

AndroidJNI::Fields fields(JNIEnv* env, jobjectArray names, jobjectArray values) {
  AndroidJNI::Fields fields;
  for (jsize i = 0; names && i < env->GetArrayLength(names); ++i)
    if (auto name = text(env, Element<jobject>(env, names, i)))
      fields.emplace_back(*name, whole(env, Element<jobject>(env, values, i)));
  return fields;
}

AndroidJNI::Rows rows(JNIEnv* env, jobjectArray ids, jobjectArray names, jobjectArray values) {
  AndroidJNI::Rows rows;
  for (jsize i = 0; ids && i < env->GetArrayLength(ids); ++i)
    rows.push_back({text(env, Element<jobject>(env, ids, i)).value_or(""),
                    fields(env, Element<jobjectArray>(env, names, i), Element<jobjectArray>(env, values, i))});
  return rows;
}

}  // namespace java

extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* vm, void*) {
  java::machine = vm;
  std::setlocale(LC_ALL, "C.UTF-8");  // Java has set the desktop's: decimal commas, a Turkish i without a capital
  return JNI_VERSION_1_6;             // the newest that phones know
}
