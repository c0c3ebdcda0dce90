namespace Game;

/// <summary>The order in which the services of the whole run wake.</summary>
public enum RootStep
{
    GameStats,
    PrefComposer,
    OldRewardsPrefMigrator,
    OfferTriggerServiceInitialize,
    PiggyBankOfferService,
    LiveOpsService,
    RemoteConfig,
    Quality,
    LocalizationService,
    MoneyCorruptionChecker,
    DailyStoriesCorruptionChecker,
}
