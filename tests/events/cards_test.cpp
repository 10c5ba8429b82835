/*
 * Follows cards from the moment they are won to what they lead to: doubles to tokens, tokens to
 * wild cards, nine cards of a truck to a paid set. The tests give cards directly or draw them at
 * random, then open the album in the hub and play scripts of taps on it. restart() drops the state
 * of the running game, so what is checked after it must have been stored.
 */
#include <memory>
#include <set>

#include "core/goods/wallet.h"
#include "core/tags.h"
#include "events/cards/collection.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "tests/hub/hub_test.h"

namespace {

class CardsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(40);  // three trucks
    // Without this the start popup would come before the album, which one test below brings about
    // on purpose.
    key::CCEventStarted = true;
  }
  void win(int truck, int cards) {
    for (int number = 0; number < cards; ++number) CCEvent_setCardStatus({truck, number});
  }
  void open() {
    enter();
    panel().OpenPopup(screens::CardAlbum);
    run(1);
  }
  void restart() {  // the game is killed
    forgetRun();
    director::replace(std::make_unique<Scene>());
  }
};

TEST_F(CardsTest, DoubleCardsBecomeTokensAndTokensWildCards) {
  win(1, 1);
  EXPECT_EQ(key::NewCardsOfTruck(1).get(), 1);
  EXPECT_EQ(key::WaitingTokens.get(), 0);
  win(1, 1);
  win(1, 1);
  EXPECT_EQ(key::NewCardsOfTruck(1).get(), 1);
  EXPECT_EQ(key::WaitingTokens.get(), 30);

  // The two doubles have brought 30 tokens, which wait until the album is opened. Then 90 + 30 =
  // 120 make one wild card for 100 and leave 20. The second visit must not add them again.
  CCEvent_INCWildCardToken(90);
  for (int visit = 0; visit < 2; ++visit) {
    open();
    EXPECT_EQ(key::WildCardCount.get(), 1);
    EXPECT_EQ(key::TokenCount.get(), 20);
  }
  run(4);
  EXPECT_TRUE(sees("20/100"));
  // 20 + 500 = 520 tokens make five more wild cards at once, without a visit to the album, and
  // leave 20.
  CCEvent_INCWildCardToken(500);
  EXPECT_EQ(key::WildCardCount.get(), 6);
  EXPECT_EQ(key::TokenCount.get(), 20);
}

TEST_F(CardsTest, CardsComeFromTheTrucksThatAreOpen) {
  CCEvent_GenerateRandomCard(0);
  EXPECT_TRUE(drawnCards.empty());
  CCEvent_GenerateRandomCard(200);
  std::set<int> trucks;
  for (const Card& card : drawnCards) trucks.insert(card.truck);
  EXPECT_EQ(trucks, (std::set{1, 2, 3}));
  // That is nine cards for each of the three trucks.
  EXPECT_EQ(CCEvent_getTotalCardUnlockForAllTruck(), 27);
}

TEST_F(CardsTest, NewCardsShowThemselvesAndLeadToTheAlbum) {
  for (const char* wayOut : {"tap 500 100", "back"}) {
    CCEvent_GenerateRandomCard(3);
    enter();
    panel().autoOpenPopup();
    ASSERT_NE(panel().child(screens::YourCards), nullptr);
    play("run 4\n" + std::string(wayOut) + "\nrun 2");
    EXPECT_NE(panel().child(screens::CardAlbum), nullptr) << wayOut;
    EXPECT_EQ(doorOf(event::Cards).news(), 0) << wayOut;
  }
}

TEST_F(CardsTest, AWildCardIsSpentForItsCard) {
  const struct {
    int truck;
    const char* way;
  } cases[] = {{2, "press CCE_PA_TruckRound2.png\nrun 1\npress CCE_PA_Card_Lock.png\nrun 1"},
               {3, "press CCE_PA_WildCardBTNBack.png\nrun 1\npress Strawberry\nrun 1"}};
  for (const auto& [truck, way] : cases) {
    // Cards 0 to 7 leave one missing in the set of nine, and the wild card fills it.
    win(truck, 8);
    CCEvent_INCWildCard(1);
    open();
    play(way);
    // The game is killed 0.3 seconds after the tap, so both the spent wild card and the filled set
    // must be stored by then.
    play("press Use\nrun 0.3");
    restart();
    EXPECT_EQ(key::WildCardCount.get(), 0) << way;
    EXPECT_TRUE(isSetWaiting(truck)) << way;
  }
}

TEST_F(CardsTest, AFullSetIsPaidWhicheverWayThePlayerLeaves) {
  const std::string ways[] = {"back", "press JQ1_RE_CMNClose1.png"};
  for (int way = 0; way < 2; ++way) {
    key::CCEventStarted = false;
    // The first round fills truck 1, whose set pays 500 coins; the second fills truck 2, whose
    // coins aren't compared. The sets done add up over the rounds, hence 1 + way below.
    win(1 + way, 9);
    enter();
    panel().autoOpenPopup();
    ASSERT_NE(panel().child(screens::CardsStart), nullptr);
    const int before = getCoin();
    play("run 2\n" + ways[way] + "\nrun 2\n" + ways[way] + "\nrun 2\nback\nrun 3");
    EXPECT_EQ(CCEvent_getTotalSetDone(), 1 + way) << ways[way];
    EXPECT_EQ(doorOf(event::Cards).news(), 0) << ways[way];
    EXPECT_TRUE(way > 0 || getCoin() == before + 500) << ways[way];
    play(ways[way] + "\nrun 2");
    EXPECT_FALSE(panel().hasPopup()) << ways[way];
  }
}

TEST_F(CardsTest, AFullSetIsPaidOnce) {
  win(1, 9);
  EXPECT_TRUE(isEventExclamation(event::Cards));
  enter();
  panel().autoOpenPopup();  // nothing else leads there
  ASSERT_NE(panel().child(screens::CardAlbum), nullptr);
  run(1);
  play("press Open\nrun 1\ntap 500 500");
  EXPECT_EQ(getCoin(), 500);
  run(1);
  EXPECT_TRUE(sees("1/41"));
  restart();
  EXPECT_EQ(CCEvent_getTotalSetDone(), 1);
  EXPECT_FALSE(isEventExclamation(event::Cards));
  open();
  EXPECT_TRUE(sees("Completed!"));
  EXPECT_FALSE(sees("Open"));
}

}  // namespace
