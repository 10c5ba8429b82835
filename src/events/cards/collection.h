#pragma once

#include <string>
#include <vector>

#include "core/goods/rewards.h"
#include "core/settings.h"

// The album: nine cards for each truck, and a reward for each full set. A first copy is the card, further ones become
// tokens, and a hundred tokens a wild card.
struct Card {
  int truck, number;  // from 0
};
constexpr int fullSet = 9, fullTokenBar = 100;

namespace key {
inline const Settings<int, int, int> CardCopies{"CCEvent_setCardStatus_%d_%d", anyCount};      // truck, number
inline const Settings<bool, int, int> IsNewCard{"CCEvent_setCardNewTag_%d_%d"};                // not looked at yet
inline const Settings<int, int> NewCardsOfTruck{"CCEvent_setCardNewTagCounter_%d", anyCount};  // how many of these
inline const Settings<bool, int> IsSetDone{"CCEvent_setAllCardDoneOrNotForTruck_%d"};
inline const Setting<int> WildCardCount{"CCEvent_WildCardCount", anyCount},
    TokenCount{"CCEvent_TokenCount", {0, fullTokenBar - 1}},
    WaitingTokens{"CCEvent_TokenCount_Dummy", anyCount};  // the album brings them to the others
inline const Setting<bool> CCEventStarted{"CCEventStarted"};
}  // namespace key

// Won, and not shown to the player yet.
extern std::vector<Card> drawnCards;

bool CCEvent_getCardStatus(const Card& card);  // has the player got it?
void CCEvent_setCardStatus(const Card& card);  // one more of it
int CCEvent_getTotalCardUnlockForTruck(int truck);
bool isSetWaiting(int truck);           // it is full, and its reward not claimed
int waitingSet();                       // the truck of the first one; 0: none
bool useWildCard(const Card& instead);  // false: there is none
void collectTokens();

std::vector<int> trucksInAlbum();  // whose cards can be won by now
std::string CCE_GetTruckFoodName(const Card& card);
Gift CCEvent_getReward(int truck);
