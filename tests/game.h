#pragma once

#include <gtest/gtest.h>

#include <string>

#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/node.h"

// A game without a window, as on the first day: nothing saved, an empty screen, the date moves with the frames.
class GameTest : public testing::Test {
 protected:
  void SetUp() override;
  void TearDown() override;

  void run(float seconds);
  void travelTo(const std::string& zone);    // "Europe/Berlin"; each test begins in "UTC"
  void play(const std::string& script);      // see docs/scripts.md; a command that fails fails the test
  bool sees(const std::string& text) const;  // a label or picture of that name is shown somewhere

  Layer* screen = nullptr;  // what a popup would lie on
};

// The lines that are missing in assets/names.txt: pictures that a screen has asked for, without those asked for before.
std::string unlistedPictures(const std::string& before = "");

void freshGame();  // forgets every saved value and all that this run remembers
void forgetRun();  // as when the game is closed: what is saved stays
