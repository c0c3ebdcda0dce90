namespace Features;

/// <summary>Where fuel orders are saved.</summary>
static class OrdersKeys
{
    [StringPrefKey("FuOPrSv")] public const string FuelOrdersProgressSave = "FuelOrdersProgressSave";
    [StringPrefKey("FuOStSv")] public const string FuelOrdersStorageSave = "FuelOrdersStorageSave";
    [StringPrefKey("FuOClSv")] public const string FuelOrdersCollectionSave = "FuelOrdersCollectionSave";

    [IntPrefKey("FuOAct")] public const string FuelOrdersV2Activated = "FuelOrdersV2Activated";

    /// <summary>The newest document that a server has sent.</summary>
    [StringPrefKey] public const string FuelOrdersBalanceKey = "FuelOrdersBalanceKey";
}
