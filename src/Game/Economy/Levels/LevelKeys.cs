namespace Game;

/// <summary>The save keys of a level's state. All levels of the campaign share one set; each event's level has its own.</summary>
/// <param name="Slow">Stations and objects, saved when they change.</param>
/// <param name="DynamicSlow">The same for stations of a dynamic kind; empty when the level can't have any.</param>
/// <param name="Fast">The money, saved every second.</param>
/// <param name="MoneyCash">Money that was granted and isn't in the balance yet.</param>
/// <param name="LastPlayed">When the player was last on the level.</param>
/// <param name="UnpaidAbsence">Seconds away for which nothing was paid yet.</param>
public sealed record LevelKeys(
    string Slow, string DynamicSlow, string Fast, string Investor, string MoneyCash, string Upgrades,
    string LastPlayed, string UnpaidAbsence, string CameraZoom)
{
    public static LevelKeys Core { get; } = new(PrefKeys.CoreLevelStatsSlow, "", PrefKeys.CoreLevelStatsFast,
        PrefKeys.CoreInvestorSeen, PrefKeys.CoreMoneyCashKey, PrefKeys.CoreLevelUpgrades,
        PrefKeys.ExitFromLevelTime, PrefKeys.CoreOfflineCache, PrefKeys.SavedCameraZoom);

    public bool IsCore => this == Core;

    /// <param name="name">The event's name, such as "Tanks".</param>
    public static LevelKeys OfEvent(string name) => new(
        $"{name}LevelEventKey_LevelEventSlowlyChangingDataKey",
        $"{name}LevelEventKey_LevelEventDynamicSlowlyChangingDataKey",
        $"{name}LevelEventKey_LevelEventFastChangingDataKey",
        $"InvestorSeenAmountLevelEvent_{name}LevelEventKey",
        $"{name}LevelEventKey_LevelEventMoneyCashPref",
        $"{name}LevelEventKey_LevelEventLevelUpgradeDataListKey",
        $"{name}OfflineTimer",
        $"{name}OfflineTimerCache",
        PrefKeys.SavedCameraZoomEvent);

    /// <summary>All keys of the set, with the types of their values.</summary>
    public IEnumerable<(string Name, PrefKeyType Type)> All =>
    [
        (Slow, PrefKeyType.String), (DynamicSlow, PrefKeyType.String), (Fast, PrefKeyType.String), (Investor, PrefKeyType.Int),
        (MoneyCash, PrefKeyType.Double), (Upgrades, PrefKeyType.String), (LastPlayed, PrefKeyType.String), (UnpaidAbsence, PrefKeyType.Float),
        (CameraZoom, PrefKeyType.Float),
    ];
}
