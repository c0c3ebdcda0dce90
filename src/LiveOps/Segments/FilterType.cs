/*
 * Identifies the value a filter asks for: Filter and CombinedHashFilter pass their Type to
 * IUserValueProvider.Find, and FilterDescriptor keeps its table by it. The members fall into plain
 * values of the player, places inside combined values and values tied to a trigger. Members keep
 * explicit numbers because serialized filters carry them, so a changed or reused number would
 * alter the meaning of existing rules. Numbers must also fit a short.
 */
namespace LiveOps;

/// <summary>What a rule can ask about a player. The numbers travel in the balance.</summary>
public enum FilterType : short
{
    /// <summary>
    /// None doubles as "no restriction" when a group is matched by type. Dates are compared as
    /// whole minutes from SegmentationConverter: midnight UTC on 2 January 2025 is 1440.
    /// </summary>
    None = 0, DateTime = 1, DayOfWeek = 2, InstallDays = 3, InstallDateTime = 4, InstallDayOfWeek = 5,
    InstallDayRatio = 6, Platform = 7, BuildVersion = 8, NetworkVersion = 9, CooldownOfferIds = 10,
    CooldownOfferGroupIds = 11, PreviousLoginDays = 14, ActiveOfferIds = 15, JoinedEvent = 16,
    PlayingEvent = 17, TimeFromEventJoin = 18, TimeToEventEnd = 19, LeaderboardPlace = 20, StationState = 21,
    AllTimeOfferPurchased = 22, AllTimeBundlePurchased = 23, AllTimeProductPurchased = 24,
    AllTimeBaseCostPurchased = 25, AllTimeGroupPurchased = 26, ActiveGroup = 30,

    GemBalance = 40, BarbecueCurrencyBalance = 41, ManagerCurrencyBalance = 42, ManagerCurrencyDeficit = 43,
    EventOfferPurchased = 50, EventBundlePurchased = 51, EventProductPurchased = 52,
    EventBaseCostPurchased = 53, EventGroupPurchased = 54,

    /// <summary>
    /// BackendValueSource.CalculateUserSegment has cases for ActivitySegment and
    /// PaymentCountSegment and sends every other type to GetSpendSegment, so a new segment that is
    /// not about spending needs its own case there.
    /// </summary>
    GameLevel = 60, StationCount = 61, StarLevel = 62, QuestsCompleted = 63, ShopUnlocked = 64,
    LastPaymentDays = 65, LifetimeSpendSegment = 70, MonthSpendSegment = 71, WeekSpendSegment = 72,
    TwoWeeksSpendSegment = 73, ActivitySegment = 80, PaymentCountSegment = 81,

    CurrencyBalance = 90, ManagerCardBalance = 92, VaultCardBalance = 93, BoosterBalance = 94,
    JoinedExperiment = 100, IsPiggyFull = 110, IsGemPassActive = 111, CountryCode = 112, LoginDay = 113,
    IsNewbieEventsActive = 114,

    // Places inside a combined value.
    InternalStationId = 1001, InternalStationLevel = 1002, InternalLeaderboardPlace = 1100,
    InternalTimeFromEventJoin = 1110, InternalTimeToEventEnd = 1111, InternalEventOpen = 1112,
    InternalManagerCurrencyBalance = 1113, InternalManagerCurrencyPurchased = 1114,
    InternalManagerUpgradedByGems = 1115, InternalManagerCurrencyDeficit = 1116, InternalStationCount = 1120,
    InternalCurrencyType = 1130, InternalCurrencyCount = 1131, InternalCurrencyMinDeficit = 1132,
    InternalCurrencyMaxDeficit = 1133, InternalManagerCardType = 1134, InternalManagerCardCount = 1135,
    InternalVaultCardType = 1136, InternalVaultCardCount = 1137, InternalBoosterType = 1138,
    InternalBoosterCount = 1139, InternalCount = 1152, InternalResetCounter = 1153,
    InternalEventOfferPurchased = 1200, InternalEventBundlePurchased = 1201,
    InternalEventProductPurchased = 1202, InternalEventBaseCostPurchased = 1203,
    InternalEventGroupPurchased = 1204, InternalIsPiggyFull = 1300, InternalDrillDeficitCount = 1301,
    InternalStartBlockDiggingId = 1302, InternalBlockDestroyedId = 1303, InternalDrillDeficitIsVip = 1304,

    // Known only while their trigger is being evaluated.
    TriggerEventOpen = 2000, TriggerStationUpgrade = 2010, TriggerStationRenovated = 2012,
    TriggerStationBuilt = 2015, TriggerLeaderboardPlace = 2020, TriggerOfferPurchased = 2030,
    TriggerBundlePurchased = 2040, TriggerProductPurchased = 2050, TriggerBaseCostPurchased = 2060,
    TriggerGroupPurchased = 2070, TriggerManagerCurrencyPurchased = 2080, TriggerManagerUpgradedByGems = 2090,
    TriggerSessionStarted = 2100, TriggerGameLevelStarted = 2110, TriggerBoosterFinished = 2120,
    TriggerOfferExpired = 2130, TriggerCurrencyFirstTimeReceived = 2140,
    TriggerManagerCardFirstTimeReceived = 2142, TriggerVaultCardFirstTimeReceived = 2143,
    /// <summary>
    /// The segment triggers from here to TriggerPaymentCountSegmentUp each need an arm in
    /// SegmentFilterUtility.MapTriggerToSegmentFilter, which throws for the rest.
    /// GetUserSegmentChange uses that arm to find the stored state: with a Delta of 10 and a
    /// Segment of 20, updated three hours ago, direction 1 gives 20 and direction -1 gives null.
    /// </summary>
    TriggerBoosterFirstTimeReceived = 2144, TriggerCurrencySpend = 2150, TriggerLifetimeSpendSegmentUp = 2200,
    TriggerLifetimeSpendSegmentDown = 2201, TriggerMonthSpendSegmentUp = 2202,
    TriggerMonthSpendSegmentDown = 2203, TriggerWeekSpendSegmentUp = 2204, TriggerWeekSpendSegmentDown = 2205,
    TriggerTwoWeeksSpendSegmentUp = 2206, TriggerTwoWeeksSpendSegmentDown = 2207,
    TriggerActivitySegmentUp = 2208, TriggerActivitySegmentDown = 2209, TriggerPaymentCountSegmentUp = 2210,
    TriggerDrillDeficit = 2220, TriggerStartBlockDigging = 2230, TriggerBlockDestroyed = 2240,
    TriggerCurrencyDeficit = 2250,
}
