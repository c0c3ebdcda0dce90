namespace Game;

/// <summary>The steps of tutorials that tell how far a new player has come.</summary>
public enum TutorialKey
{
    FirstStationUnlocked, FirstQuestClaimed, FirstStationUpgraded, SecondQuestClaimed, EmployeeBought,
    AntagonistArrived = 12, AntagonistLeft,
    Vault0Started = 15, Vault0Ended,
    Lvl2FirstStationBuild = 30, Lvl2FirstStationChestOpen, Lvl2FirstStationManagerAssigned = 34,
    FreeChestTutorialStarted, FreeChestTutorialCollected,
    ManagerOnboardingIntroCutscene = 37, ManagerOnboardingAlexAssigned, ManagerOnboardingCarWashChestClaimed, ManagerOnboardingWinstonAssigned,
    ManagerOnboardingJoeCutscene, ManagerOnboardingToiletChestClaimed, ManagerOnboardingUpgradeStart, ManagerOnboardingAlexUpgraded,
    ManagerOnboardingLilyStart, ManagerOnboardingLilyEnd, ManagerOnboardingChapter2Start, ManagerOnboardingAlexIntroFinish,
    ManagerOnboardingChapter3StagedChest, ManagerOnboardingCollectionOpen, ManagerOnboardingUpgradeFinish,
    ManagerCardOpened, ManagerCardRaised, ManagerCardClosed, ManagerSeatShown, ManagerSeatTaken, ManagerSeatClosed, ManagerProfitRead,
    AutoparkChestGot, AutoparkChestOpened, AutoparkFirstTapButton, AutoparkCarPopupOpened, AutoparkTutorial1Finish, AutoparkPartsGot, AutoparkCarLevel2, AutoparkCarLevel3, AutoparkTutorial2Finish,
    OrdersCutsceneStarted, OrdersCrowbarQuestGiven, OrdersCrowbarQuestCompleted, OrdersWindowOpened, OrdersOrderAccepted, OrdersStageOneStarted,
    OrdersRewardCollected, OrdersChestOpened, OrdersRecipesTabOpened, OrdersRecipeDetailsOpened,
    MineLessonStarted, MineEntered, MineBlockTapped, MineDigStarted, MineDrillUsed,
    DailyRewardsScreenOpened, DailyRewardsFirstRewardGot,
}
