#pragma once

#include "core/events.h"
#include "core/keys.h"

// Saved values of the cloud save and the online store.
namespace key {

inline const Setting<std::string> UserLoginID{"UserLoginID"}, AppleUserID{"AppleUserID"},
    AppleUserEmail{"AppleUserEmail"};
inline const Setting<bool> isLoadedDataFromDocument{"isLoadedDataFromDocument"},  // any document ever came
    CheckLoginOnce{"CheckLoginOnce"}, IsDataSyncSuccess{"IsDataSyncSuccess"};
inline const Setting<int> HUDFBLoginReward{"HUDFBLoginReward_"};  // 1: this account has had it

// Goods that wait in the news.
inline const Setting<int> RedeemCoin{"RedeemCoin"}, RedeemDiamond{"RedeemDiamond"}, RedeemCoinNew1{"RedeemCoinNew1"},
    RedeemDiamondNew1{"RedeemDiamondNew1"};

// What went out of a balance since the cloud last heard of it, less what came in.
struct Unheard {
  Setting<int> balance, spent;
};
inline const Unheard unheard[] = {{HGameCoin, HGameCoinUpdateNew1},
                                  {HGameDiamond, HGameDiamondUpdateNew1},
                                  {RedeemCoin, RedeemCoinNew1},
                                  {RedeemDiamond, RedeemDiamondNew1}};

// By truck: its statistics are complete and wait to be sent.
inline const Settings<bool, int> isTestingDocSaveCmplt{"isTestingDocSaveCmplt_%d"};

inline const Setting<int> UserLeaderboardOpenCounter{"UserLeaderboardOpenCounter"};
inline const Setting<std::string> MapValueUpdate{"MapValueUpdate"};  // names the counter of the next online write
inline const Setting<bool> isUserLeave{"isUserLeave"};
inline const Setting<std::string> TeamChatListner{"TeamChatListner"}, PeronalChatListner{"PeronalChatListner"};

// What the player has in events with others. Who signs in after him on this phone has his own in his online record.
inline const Setting<int> TTEventScore{"TTEventScore", anyCount}, TTreasureEventScore{"TTreasureEventScore", anyCount},
    TeamQuestScore{"TeamQuestScore", anyCount}, TeamQuestSelectedTask{"TeamQuestSelectedTask"},
    WeeklySCORE{"WeeklySCORE"}, WeeklyBegan{"WeeklyBegan"};
inline const Setting<bool> isWeeklyClaimed{"isWeeklyClaimed"},
    WeeklyContestTimerActivated{"WeeklyContestTimerActivated"}, IsTeamTournamentComplete{"IsTeamTournamentComplete"},
    IsTTreasureOwnPrizePaid{"IsTTreasureOwnPrizePaid"};
inline const Settings<bool, int> TTSRewardGift{"TTSRewardGift_%d"}, TeamQuestRewardGift{"TeamQuestRewardGift_%d"};

// Of a team event's present run, once it was paid.
struct TeamPrize {
  int event;
  Setting<bool> paid;
};
inline const TeamPrize teamPrizes[] = {
    {event::TeamTournament, IsTeamTournamentComplete}, {event::TeamTreasure, IsTTreasureOwnPrizePaid},
    {event::TeamTreasure, TTSRewardGift(0)},           {event::TeamTreasure, TTSRewardGift(1)},
    {event::TeamTreasure, TTSRewardGift(2)},           {event::TeamQuest, TeamQuestRewardGift(0)},
    {event::TeamQuest, TeamQuestRewardGift(1)},        {event::TeamQuest, TeamQuestRewardGift(2)}};

}  // namespace key
