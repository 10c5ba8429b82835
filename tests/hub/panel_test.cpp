#include "tests/hub/hub_test.h"

namespace {

TEST_F(HubTest, AMapHasOnePopupAtATime) {
  enter();
  panel().OpenPopup(screens::ExitGame);
  EXPECT_TRUE(panel().hasPopup());
  panel().OpenPopup(screens::Message, 0, "Hello");
  EXPECT_FALSE(panel().child(screens::ExitGame));
  EXPECT_TRUE(sees("Hello"));
  constexpr int nothing = 1213;
  panel().OpenPopup(nothing);
  EXPECT_FALSE(panel().hasPopup());
}

}  // namespace
