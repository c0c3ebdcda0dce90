namespace Features;

/// <summary>Where fuel orders are saved.</summary>
static class OrdersKeys
{
    [StringPrefKey("FuOPrSv")] public const string FuelOrdersProgressSave = "FuelOrdersProgressSave";
    [StringPrefKey("FuOStSv")] public const string FuelOrdersStorageSave = "FuelOrdersStorageSave";
    [StringPrefKey("FuOClSv")] public const string FuelOrdersCollectionSave = "FuelOrdersCollectionSave";

    [StringPrefKey("FuOInv")] public const string FuelInvestorSave = "FuelInvestorSave";

    [StringPrefKey("FuODOff")] public const string FuelDeficitOfferSave = "FuelDeficitOfferSave";

    [IntPrefKey("FuOAct")] public const string FuelOrdersV2Activated = "FuelOrdersV2Activated";

    [IntPrefKey("FuODea")] public const string FuelOrdersV2Deactivated = "FuelOrdersV2Deactivated";

    /// <summary>What the player has paid for reagents in real money, in cents.</summary>
    [IntPrefKey("FuOSpC")] public const string FuelOrdersSpentCents = "FuelOrdersSpentCents";

    [IntPrefKey("OrdTSE")] public const string OrdersTutorialStartEnded = "OrdersTutorialStartEnded";
    [IntPrefKey("OrdTME")] public const string OrdersTutorialMidEnded = "OrdersTutorialMidEnded";

    /// <summary>The event log knows that the player has been down there.</summary>
    [IntPrefKey("OrdTOS")] public const string OrdersTutorialOpenedSent = "OrdersTutorialOpenedSent";
    [IntPrefKey("OrdTEE")] public const string OrdersTutorialEndEnded = "OrdersTutorialEndEnded";
    [IntPrefKey("OrdRTS")] public const string OrdersRecipeTutorialStep = "OrdersRecipeTutorialStep";

    [IntPrefKey("OrdWTD")] public const string OrdersWarehouseTutorialDone = "OrdersWarehouseTutorialDone";

    /// <summary>The newest document that a server has sent.</summary>
    [StringPrefKey] public const string FuelOrdersBalanceKey = "FuelOrdersBalanceKey";
}
