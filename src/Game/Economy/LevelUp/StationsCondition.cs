using R3;

namespace Game;

/// <summary>All businesses of the level are upgraded as far as they go here.</summary>
sealed class StationsCondition(MLevelStats levelStats, LevelBalanceService balance, ILevelFacts level) : ILevelUpCondition
{
    /// <summary>Counts the levels of all businesses together. Counting finished businesses would show 0 until the very end.</summary>
    public ReadOnlyReactiveProperty<LevelUpProgress> Progress => field ??= Observable
        .CombineLatest(level.Stations.Select(station => levelStats.Stats.GetStat(station).UpgradedLevelNumber))
        .Select(levels => new LevelUpProgress(levels.Sum(), balance.BalanceConfig.MaxBuildingsLevel * levels.Length))
        .ToReadOnlyReactiveProperty();

    public Sprite Icon => Art.Icon.Shop;
    public string Text => "level_up_stations".Localized(balance.BalanceConfig.MaxBuildingsLevel);
}
