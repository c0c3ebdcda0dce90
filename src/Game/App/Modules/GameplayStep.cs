namespace Game;

/// <summary>
/// The order in which a level wakes, in one place. A feature attaches to its step, or to <see cref="AfterMainScreen"/> when the order
/// doesn't matter to it: nobody may rely on the order within a step. Steps of features that don't exist are simply empty.
/// </summary>
public enum GameplayStep
{
    PoolSceneStarted,
    UISetup,
    RewardContextService,
    AllPromoContainer,
    RewardContextServiceRemoveStuckEverywhereEntries,
    AnalyticsInGame,
    LevelStatsLoad,
    LevelUpgrades,
    LevelStats,
    ManagersInventory,

    /// <summary>Players who are owed managers get them.</summary>
    ManagersOwed,
    ManagersScreenPresenter,
    LevelStatsCheckBoundManagers,
    CompensationServiceCheckAndCompensate,
    AnalyticsLevel,
    QuestEvents,
    PlayerVersionRecorder,
    GameplaySystemsContainer,
    ManagerCoefficientService,
    LevelUpgradesCreateUncompletedUpgrades,
    OfflineEarningTimer,
    PlayTimeService,
    BigBossController,
    OfflineEarningController,
    QueuedEventsController,
    PersonalPromoCodeController,
    CloudMainPart,
    LootBoxInventorySyncerSync,
    PiggyOfferController,
    RewardService,
    LevelStatsCheckForTutorial,
    Income,
    SeasonService,
    LevelServiceLoadLevel,
    StationBuilder,
    TrafficService,
    SCarsSpawnerStartCarSpawn,
    SInvestorEnable,

    /// <summary>The new level plays two frames before anything else wakes.</summary>
    TwoFrames,

    /// <summary>What stands in the level, and what listens to it.</summary>
    LevelIsThere,

    RoadTypeMotionService,
    DailyChallengeEvent,
    GeneralLeaderboardController,
    QuestProgressAnnounceSystem,
    GameAchievementService,

    /// <summary>For services that must be awake when the calendar tells what has happened meanwhile.</summary>
    BeforeCalendar,
    BackEndCalendar,
    AvatarService,
    VaultBuffsService,
    LevelQuest,
    LevelUpPresenter,
    GameScreen,
    CameraInitializeCameraMover,
    StartScreenPresenter,
    Managers,
    BeforeMainScreen,

    /// <summary>The main screen finds its places. The traffic spreads while the loading screen goes.</summary>
    OneFrame,

    CameraEnable,
    AfterMainScreen,
    FirstWorkerFund,
    Tutorials,
    TutorialFunnel,
    IAPRewardProviderPostAwake,
    RewardServicePostAwake,
    OffersPost,
    QuestEventsGameplayStarted,
    StartMoneyService,
    RewardContext,
    VipManagerService,
    ExpeditionKeysCompensationMailSource,
    TriggerServiceInitialize,
    ScriptedMailsServiceInitialize,
    MailBoxController,
    MailBoxPanelPresenter,
    PanelIconFlightServiceTryMigrateExistingIcons,
}
