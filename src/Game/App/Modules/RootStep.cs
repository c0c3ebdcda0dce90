namespace Game;

/// <summary>The order in which the services of the whole run wake.</summary>
public enum RootStep
{
    GameStats,
    PrefComposer,
    OldRewardsPrefMigrator,
    NativeLeaderBoardOpener,
    UserProfileService,
    DeferredOfferObserver,
    OfferTriggerServiceInitialize,
    OffersServiceInitialized,
    PiggyBankOfferService,
    LiveOpsService,
    MobileNotification,
    BackMusic,
    RemoteConfig,
    Quality,
    LocalizationService,
    IAPAnalyticsService,
    IapStoreSavePaymentTimeIfMissing,
    IAPManager,
    AdsData,
    SceneLoader,
    Vibration,
    PrefabLoader,
    OldCloudService,
    MoneyCorruptionChecker,
    DailyStoriesCorruptionChecker,
}
