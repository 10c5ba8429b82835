#include "social/chat/entries.h"

#include <gtest/gtest.h>

namespace {

TEST(Chat, AHeartCountsOnceForEachSenderAndNeverForOneself) {
  const Messages messages{{"100", {"anna", "hi"}},
                          {"101", {"anna", "Requesting hearts...."}},
                          {"102", {"bert", "Heart Sent(anna){101}[team]"}},
                          {"103", {"bert", "Heart Sent(anna){101}[team]"}},
                          {"104", {"anna", "Heart Sent(anna){101}[team]"}},
                          {"105", {"carl", "Heart Sent(carl){101}[team]"}}};
  const std::vector<Entry> entries = entriesOf(messages);
  ASSERT_EQ(entries.size(), 2u);
  EXPECT_EQ(entries[1].kind, Entry::HeartRequest);
  EXPECT_EQ(entries[1].helpers, std::vector<std::string>{"bert"});
  EXPECT_EQ(entriesOf(messages, 1)[0].key, "101");
}

TEST(Chat, PlayersCantTypeWhatOnlyTheGameMaySay) {
  EXPECT_TRUE(isCommand("well: Heart Sent(anna){101}"));
  EXPECT_TRUE(isCommand("Pass Purchased Active....anna"));
  EXPECT_FALSE(isCommand("I sent you a heart"));
}

}  // namespace
