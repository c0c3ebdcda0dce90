namespace Game;

/// <summary>Where a level keeps its state: the campaign's level in one place, each event's level in its own.</summary>
/// <param name="Slow">Stations and objects, saved when they change.</param>
/// <param name="DynamicSlow">The same for stations of a dynamic kind; empty when the level can't have any.</param>
/// <param name="Fast">The money, saved every second.</param>
/// <param name="MoneyCash">Money that was granted and is still on its way.</param>
public sealed record LevelKeys(string Slow, string DynamicSlow, string Fast, string Investor, string MoneyCash)
{
    public static LevelKeys Core { get; } = new(PrefKeys.CoreLevelStatsSlow, "", PrefKeys.CoreLevelStatsFast,
        PrefKeys.CoreInvestorSeen, PrefKeys.CoreMoneyCashKey);

    /// <param name="saveKey">The event's own key, such as <see cref="PrefKeys.TanksLevelEventKey"/>.</param>
    public static LevelKeys OfEvent(string saveKey) => new(
        $"{saveKey}_{PrefKeys.LevelEventSlowlyChangingDataKey}",
        $"{saveKey}_{PrefKeys.LevelEventDynamicSlowlyChangingDataKey}",
        $"{saveKey}_{PrefKeys.LevelEventFastChangingDataKey}",
        $"{PrefKeys.InvestorSeenAmountLevelEvent}_{saveKey}",
        $"{saveKey}_{PrefKeys.LevelEventMoneyCashPref}");
}
