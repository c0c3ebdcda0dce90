namespace Game.Tests;

/// <summary>Two stations, some money to begin with, and an income that doesn't depend on anything.</summary>
sealed class TestLevel : ILevelFacts, ILevelIncome
{
    public string UniqueID { get; init; } = "test";
    public IReadOnlyList<StationId> Stations { get; init; } = [StationType.GasStation, StationType.Toilet];
    public SafeDouble StartMoney => 100.AsSafeDouble();
    public SafeDouble LeastInvestment => 250.AsSafeDouble();
    public int MaxBuildingsLevel { get; init; } = 50;
    public IReadOnlyList<LevelUpgradeInfo> Upgrades { get; init; } = [];

    public SafeDouble Income { get; set; } = 10.AsSafeDouble();
    public SafeDouble FirstIncomePerSecond => 5.AsSafeDouble();

    SafeDouble ILevelIncome.GetIncomePerSecond(InvestorBuildingAutomationType stations, bool includeManagers) =>
        stations == InvestorBuildingAutomationType.Automated ? SafeDouble.Zero : Income;

    /// <summary>The state of the level, loaded as at the start of the game.</summary>
    public MLevelStats Open(LevelKeys? keys = null, Linker? scene = null)
    {
        var level = new MLevelStats(keys ?? LevelKeys.Core, this, scene ?? new());
        level.Load();
        level.OnAwake();
        return level;
    }
}
