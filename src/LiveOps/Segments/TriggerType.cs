namespace LiveOps;

/// <summary>What can start a look for new offers and events.</summary>
public enum TriggerType : short
{
    None = 0, EventOpen = 10, Purchase = 20, LeaderboardPlace = 30, StationUpgrade = 40,
    StationRenovated = 41, StationBuilt = 42, Timer = 50, PurchaseManagerCurrency = 60,
    UpgradeManagerByGems = 70, SessionStarted = 80, GameLevelStarted = 90, CurrencyFirstTimeReceived = 100,
    ManagerCardFirstTimeReceived = 102, VaultCardFirstTimeReceived = 103, BoosterFirstTimeReceived = 104,
    BoosterFinished = 110, LifetimeSpendSegmentUp = 120, LifetimeSpendSegmentDown = 121,
    MonthSpendSegmentUp = 125, MonthSpendSegmentDown = 126, WeekSpendSegmentUp = 130,
    WeekSpendSegmentDown = 131, TwoWeeksSpendSegmentUp = 135, TwoWeeksSpendSegmentDown = 136,
    ActivitySegmentUp = 140, ActivitySegmentDown = 141, PaymentCountSegmentUp = 150, OfferExpired = 160,
    CurrencySpend = 170, DrillDeficit = 180, StartBlockDigging = 190, BlockDestroyed = 200,
    CurrencyDeficit = 210,
}
