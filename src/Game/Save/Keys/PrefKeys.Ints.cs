namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("PlFrstSs")] public const string PlayerFirstSession = "PlayerFistSession";
    [IntPrefKey("FSess")] public const string MGameFirstSession = "MG_FirstSession";
    [IntPrefKey("LvlNum")] public const string LevelNumber = "GS_LevelNumber";
    [IntPrefKey("SttNum")] public const string StateNumber = "GS_StateNumber";
    [IntPrefKey("SttFnshd")] public const string LastFinishedStateIndex = "GS_StatesFinished";
    [IntPrefKey("SessNum")] public const string SessionNumber = "GS_SessionNumber";
    [IntPrefKey("OvLvlNum")] public const string OverallLevelNumber = "GS_OverallLevelNumber";

    /// <summary>How many levels the campaign had in the earlier version that wrote the save.</summary>
    [IntPrefKey("UnqLvlAm")] public const string UniqueNumberOfLevels = "UniqueNumberOfLevels";
    [IntPrefKey("GmBstActCnt")] public const string GemBoosterActivatedCount = "GemBoosterActivatedCount";
    [IntPrefKey("IsHrdBalPssd", Before = "HBPssFGP")] public const string IsHardBalancePassedFirstGemPrice = "IsHardBalancePassedFirstGemPrice";
    [IntPrefKey("FInvShwn")] public const string FirstInvestorShown = "FirstInvestorShown";
    [IntPrefKey("TtrInvs")] public const string InvestorTutorEnded = "InvestorTutorEnded";
    [IntPrefKey("EvdncCollRw")] public const string EvidenceCollectedRewards = "EvidenceCollectedRewards";
    [IntPrefKey("OpndEvdnc")] public const string OpenedEvidence = "OpenedEvidence";
    [IntPrefKey("OregMpCollRew")] public const string OregonMapCollectedRewards = "OregonMapCollectedRewards";
    [IntPrefKey("ClfMpCollRew")] public const string CaliforniaMapCollectedRewards = "CaliforniaMapCollectedRewards";
    [IntPrefKey("SRGemsClicks")] public const string ScaleRewardsGemsClickCount = "ScaleReward_GemsClickCount";
    [IntPrefKey("SRHammersClicks")] public const string ScaleRewardsHammersClickCount = "ScaleReward_HammersClickCount";
    [IntPrefKey("SRBourboneClicks")] public const string ScaleRewardsBourbonClickCount = "ScaleReward_BourbonClickCount";
    [IntPrefKey("DChQstMain")] public const string DailyChallengeMainQuestKey = "DailyChallengeMainQuestKey";
    [IntPrefKey("KeyAm")] public const string KeyAmountKey = "KeyAmountKey";
    [IntPrefKey("BrbAm")] public const string BourbonAmountKey = "BourbonAmountKey";
    [IntPrefKey("HmrAm")] public const string HammerAmountKey = "HammerAmountKey";
    [IntPrefKey("ChrCllAm")] public const string ChargingCellAmountKey = "ChargingCellAmountKey";
    [IntPrefKey("ATcAm")] public const string TicketsAmountKey = "TicketsAmountKey";
    [IntPrefKey("SttgSnd")] public const string SoundEnabled = "MA_SoundEnabled";
    [IntPrefKey("SttgMsc")] public const string MusicEnabled = "MA_MusicEnabled";
    [IntPrefKey("SttgHpt")] public const string HapticEnabled = "VC_HapticEnabled";
    [IntPrefKey("CshKey")] public const string KeyCash = "KeyCash";
    [IntPrefKey("CshBrb")] public const string BourbonCash = "BourbonCash";
    [IntPrefKey("CshHmr")] public const string HammersCash = "HammersCash";
    [IntPrefKey("CshChrCll")] public const string ChargingCellCash = "ChargingCellCash";
    [IntPrefKey("DChTCsh")] public const string DailyChallengeTokenCash = "DailyChallengeTokenCash";
    [IntPrefKey("ATcCsh")] public const string AdTicketCash = "AdTicketCash";
    [IntPrefKey("TtrStrt")] public const string StartTutorial0Ended = "StartTutorial0Ended";
    [IntPrefKey("TtrOregTr")] public const string OregonTransitionTutorialEnded = "OregonTransitionTutorialEnded";
    [IntPrefKey("TtrMngChst")] public const string ManagerChestTutorialEnded = "ManagerChestTutorialEnded";
    [IntPrefKey("TtrMngPr")] public const string ManagerProfitTutorialEnded = "ManagerProfitTutorialEnded";
    [IntPrefKey("LvlEvUnlTtrEnd")] public const string LevelEventsUnlockTutorialEnded = "LevelEventsUnlockTutorialEnded";
    [IntPrefKey("MngCmps")] public const string ManagersCompensated = "ManagersCompensated";
    [IntPrefKey("NwMngOnbAsgnd")] public const string NewManagerOnboardingAssigned = "NewManagerOnboardingAssigned";
    [IntPrefKey("MngIntroTutEnd")] public const string ManagerIntroTutorialEnded = "ManagerIntroTutorialEnded";
    [IntPrefKey("MngWnstnTutEnd")] public const string ManagerWinstonTutorialEnded = "ManagerWinstonTutorialEnded";
    [IntPrefKey("MngJoeTutEnd")] public const string ManagerJoeTutorialEnded = "ManagerJoeTutorialEnded";
    [IntPrefKey("MngJoeIntroTutEnd")] public const string ManagerJoeIntroTutorialEnded = "ManagerJoeIntroTutorialEnded";
    [IntPrefKey("MngUpgrTutEnd")] public const string ManagerUpgradeTutorialEnded = "ManagerUpgradeTutorialEnded";
    [IntPrefKey("MngLilyTutEnd")] public const string ManagerLilyTutorialEnded = "ManagerLilyTutorialEnded";
    [IntPrefKey("MngCh3TipShown")] public const string PromotionChestShown = "ManagerChapter3TooltipShown";
    [IntPrefKey("MngFreeChstRwkTut")] public const string ManagerFreeChestReworkTutorialShown = "ManagerFreeChestReworkTutorialShown";
    [IntPrefKey("MngLilyAsgnPwn")] public const string ManagerLilyAssignedToPawnShop = "ManagerLilyAssignedToPawnShop";
    [IntPrefKey("MngOnbSlotRvl")] public const string ManagerOnboardingSlotRevealed = "ManagerOnboardingSlotRevealed";
    [IntPrefKey("MngOnbBtnUnlk")] public const string ManagerOnboardingButtonUnlocked = "ManagerOnboardingButtonUnlocked";
    [IntPrefKey("MngFrChstAm")] public const string ManagerFreeChestsAmount = "ManagerFreeChestsAmount";
    [IntPrefKey("MngAdChstAm")] public const string ManagerAdChestsAmount = "ManagerAdChestsAmount";
    [IntPrefKey("MngOnbSnglChst")] public const string ManagerOnboardingSingleChestPending = "ManagerOnboardingSingleChestPending";
    [IntPrefKey("D2VM")] public const string D2d7VeteransMigrated = "D2d7VeteransMigrated";
    [IntPrefKey("NewCrdsShwnLvl")] public const string NewCardsShownLevel = "NewCardsShownLevel";
    [IntPrefKey("NewVLgnMngAnn")] public const string NewVersionLegendaryManagersAnnounce = "NewVersionLegendaryManagersAnnounce";
    [IntPrefKey("LstCmplQstNum")] public const string LastCompletedQuestNumberPref = "LastCompletedQuestNumberPref";
    [IntPrefKey("SpcInvZmOnLvl")] public const string SpaceInvadersZoomedOnLevel = "SpaceInvadersZoomedOnLevel";
    [IntPrefKey("FlTrZmOnLvl")] public const string FlashTrapZoomedOnLevel = "FlashTrapZoomedOnLevel";
    [IntPrefKey("LVLElrch")] public const string LevelEventLevelReached = "LevelEventLevelReached";
    [IntPrefKey("LVLEAp")] public const string LevelEventAppeared = "LevelEventAppeared";
    [IntPrefKey("InvSeenAmCr")] public const string CoreInvestorSeen = "InvestorSeenAmountCore";
    [IntPrefKey("ForBtn")] public const string ForumButtonKey = "CB_Visit_Forum";
    [IntPrefKey("VidBtn")] public const string VideosButtonKey = "CB_Visit_Videos";
    [IntPrefKey("HmmAtt1")] public const string HammerAttempts1 = "HOP_attempts_1";
    [IntPrefKey("GmAtt2")] public const string GemAttempts2 = "SAGB_attempts_2";
    [IntPrefKey("BrbnAtt1")] public const string BourbonAttempts1 = "BAAB_attempts_1";
    [IntPrefKey("PggBkInt")] public const string PiggyBankCashInt = "PiggyBankCashInt";
    [IntPrefKey("HsScnRpl")] public const string HasSceneReplay = "HasSceneReplay";
    [IntPrefKey("MngCmpnstd16Pl")] public const string ManagersCompensatedIn1_16Plus = "ManagersCompensatedIn1_16Plus";
    [IntPrefKey("WsUqCardsCompensation")] public const string WorkshopUniqueCardsCompensated = "WorkshopUniqueCardsCompensated";
    [IntPrefKey("WrkCompStt")] public const string WorkshopCompensationStateKey = "WorkshopCompensationStateKey";
    [IntPrefKey("LLERID")] public const string LastLevelEventResetID = "LastLevelEventResetID";
    [IntPrefKey("InvConfl")] public const string InventoryConflictKey = "InventoryConflictKey";
    [IntPrefKey("ClctFrst")] public const string CollectorsStandFirst = "CollectorsStandFirst";
    [IntPrefKey("MBLO")] public const string ManagerBalanceLoopOffset = "ManagerBalanceLoopOffset";
    [IntPrefKey("IsColctdMCom")] public const string IsCollectedManagersCompensation = "IsCollectedManagersCompensation";
    [IntPrefKey("ATBBLeg")] public const string AdTicketBigBossLegacy = "AdTicketBigBossLegacy";
    [IntPrefKey("ATTLeg")] public const string AdTicketTicketLegacy = "AdTicketTicketLegacy";
    [IntPrefKey("DStCorCh")] public const string DailyStoriesCorruptChecked = "DailyStoriesCorruptChecked";
    [IntPrefKey("DStCorPS")] public const string DailyStoriesCorruptPopupShowed = "DailyStoriesCorruptPopupShowed";
    [IntPrefKey("IAPPC")] public const string IAPPaymentCount = "IAPPaymentCount";
    [IntPrefKey] public const string LevelBalanceVersionKey = "LevelBalanceVersionKey";

    /// <summary>Set once the balance that was kept for the level has the present rules for managers.</summary>
    [IntPrefKey] public const string ManagersRebalanceSnapshotRetaken = "ManagersRebalanceSnapshotRetaken";
    [IntPrefKey("VBALSI")] public const string VictorBackyardAnnounceLastShownIndex = "VictorBackyardAnnounceLastShownIndex";
    [IntPrefKey("CMALSI")] public const string CardMadnessAnnounceLastShownIndex = "CardMadnessAnnounceLastShownIndex";
    [IntPrefKey("GRALSI")] public const string GoldRushAnnounceLastShownIndex = "GoldRushAnnounceLastShownIndex";
    [IntPrefKey("PrTAK")] public const string PrestigeTokensAmountKey = "PrestigeTokensAmountKey";
    [IntPrefKey("PrTCh")] public const string PrestigeTokensCache = "PrestigeTokensCache";
    [IntPrefKey("OldRwPrfMgr")] public const string OldRewardsPrefMigrationStatus = "OldRewardsPrefMigrationStatus";
    [IntPrefKey("RwrdCntxtCchEvMgr")] public const string RewardContextCacheEverywhereMigrated = "RewardContextCacheEverywhereMigrated";
    [IntPrefKey("TtrMngRv")] public const string ManagerRenovationTutorialEnded = "ManagerRenovationTutorialEnded";
    [IntPrefKey("DChTutStep")] public const string DailyChallengeTutorialStep = "DailyChallengeTutorialStep";
    [IntPrefKey("NCNoAd")] public const string NoAdsNonConsumable = "NoAdsNonConsumable";
    [IntPrefKey("Gems")] public const string GemsAmountKey = "GemsAmountKey";
    [IntPrefKey("IsALEF")] public const string IsAnyLevelEventFinished = "IsAnyLevelEventFinished";
    [IntPrefKey("IsAUIEF")] public const string IsAnyUIEventFinished = "IsAnyUIEventFinished";
    [IntPrefKey("IsAOEF")] public const string IsAnyOfferEventFinished = "IsAnyOfferEventFinished";
    [IntPrefKey("IsALBEF")] public const string IsAnyLBEventFinished = "IsAnyLBEventFinished";
    [IntPrefKey("IsAHEF")] public const string IsAnyHybridEventFinished = "IsAnyHybridEventFinished";

    [IntPrefKey("AprkVar")] public const string AutoparkVariant = "AutoparkVariant";

    /// <summary>The highest step of the lessons on cars that the event log knows.</summary>
    [IntPrefKey("AprkStp")] public const string AutoparkStepSent = "AutoparkStepSent";
}
