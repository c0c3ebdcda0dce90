namespace Features;

/// <summary>Where mini orders are saved.</summary>
static class MiniOrdersKeys
{
    /// <summary>Whether there are mini orders, and the level for which that was decided. It doesn't change before the next level.</summary>
    [IntPrefKey("MOFtVar")] public const string MiniOrdersFeatureVariant = "MiniOrdersFeatureVariant";
    [IntPrefKey("MOVarLvl")] public const string MiniOrdersVariantLevel = "MiniOrdersVariantLevel";

    [IntPrefKey("MOPUV")] public const string MiniOrdersPoolsUntilVip = "MiniOrdersPoolsUntilVip";
    [IntPrefKey("MOCdSk")] public const string MiniOrdersCooldownSkips = "MiniOrdersCooldownSkips";
    [IntPrefKey("MOSDP")] public const string MiniOrdersSpecialDealPending = "MiniOrdersSpecialDealPending";
    [IntPrefKey("MOTutStep")] public const string MiniOrdersTutorialStep = "MiniOrdersTutorialStep";

    /// <summary>The level that the convoy and the pause belong to.</summary>
    [IntPrefKey("MOLvlNum")] public const string MiniOrdersLevelNumber = "MiniOrdersLevelNumber";
    [IntPrefKey("MOSrvC")] public const string MiniOrdersServedCars = "MiniOrdersServedCars";

    /// <summary>When the pause began.</summary>
    [StringPrefKey("MOCdBgn")] public const string MiniOrdersCooldownBegin = "MiniOrdersCooldownBegin";

    /// <summary>Whether the pause began because the player turned all companies away.</summary>
    [IntPrefKey("MORjct")] public const string MiniOrdersRejected = "MiniOrdersRejected";

    [StringPrefKey("MOLstWnd")] public const string MiniOrdersLastWindowOpen = "MiniOrdersLastWindowOpen";
}
