/*
 * Fixtures for tests that need a signed-in player, with or without others around him, and a set of
 * hostile records. The player is me01, the host says that there is a connection, and the records
 * can be changed directly to stand for what the store would deliver.
 */
#pragma once

#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/screens.h"
#include "save/records.h"
#include "tests/game.h"

struct SignedInTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    signIn();
  }
  // Kept apart from SetUp so that a test can sign in again after resetting the host.
  static void signIn() {
    account.isSignIn = true;
    account.UserID = "me01";
    host::answer("isInternetConnected", true);
  }
  static size_t timesSent(const char* method) { return host::calls(method).size(); }
  // Each argument is followed by a bar, as in bert|me01|. The result is empty if there was no
  // call.
  static std::string sent(const char* method) {  // the arguments of the last call
    const auto calls = host::calls(method);
    std::string all;
    if (!calls.empty())
      for (const std::string& argument : calls.back().arguments) all += argument + "|";
    return all;
  }
};

// This player knows a few others.
struct SocialTest : SignedInTest {
  void SetUp() override {
    SignedInTest::SetUp();
    for (const char* user : {"me01", "anna", "bert", "annabel"})
      online.LBUserDetailsNew[user] = {{"ID", user}, {"DisplayName", user}, {"ReachLevel", "1"}};
  }
  // Asking for an unknown user creates an empty record.
  Record& record(const char* user) { return online.LBUserDetailsNew[user]; }
  void open(int tag, const std::string& text = {}) {
    screens::open(tag, {.parent = screen, .text = text});
    run(1);
  }
};

// What others write of themselves: endless, empty, out of range, or what the game says to itself.
inline const std::vector<Record>& worstRecords() {
  static const std::vector<Record> all = [] {
    const std::string letters(100000, 'W'), ids = [] {
      std::string list;
      for (int i = 0; i < 20000; ++i) list += ",u" + std::to_string(i);
      return list;
    }();
    // The first two have no fields, or nothing but an id.
    std::vector<Record> records{{}, {{"ID", "evil"}}};
    for (const std::string& text :
         {letters, std::string("-1"), std::string("99999999999999999999"), std::string("2147483647"),
          std::string("-2147483648"), std::string("%s%n"), std::string("../../x"),
          std::string("Heart Sent(me01){1}[me01]"), std::string("[]],[me01"), ids}) {
      Record record;
      // One text goes into all 67 fields, whatever type a field should have.
      for (int field = 0; field <= 66; ++field) record[getStringForEnum(1, field)] = text;
      records.push_back(std::move(record));
    }
    return records;
  }();
  return all;
}
