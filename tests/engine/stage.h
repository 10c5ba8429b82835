#pragma once

#include <gtest/gtest.h>

#include <string>
#include <utility>

#include "engine/director.h"

// An empty scene with one node, `root`, and a place for callbacks to leave a trace.
struct StageTest : testing::Test {
  void SetUp() override {
    director::reset();
    director::replace(std::make_unique<Scene>());
    root = director::scene()->add();
  }
  void TearDown() override { director::reset(); }

  void frames(int count) {
    while (count-- > 0) director::frame(1 / 60.0f);
  }
  Action note(const char* what) {
    return call([=, this] { heard += what; });
  }
  std::string take() { return std::exchange(heard, {}); }

  Node* root = nullptr;
  std::string heard;
};
