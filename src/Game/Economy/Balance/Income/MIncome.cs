namespace Game;

/// <summary>What the stations of the level earn, with everything that multiplies it.</summary>
public sealed class MIncome(
    LevelBalanceService balance, IIncomeValueCalculator incomes, ILevelFacts level, MLevelStats levelStats, IEnumerable<IIncomeFactor> factors,
    IEnumerable<IAutomatisationDependentHelper> managers, InvestorSettings investor) : ILevelIncome
{
    readonly IncomePerSecondCalculator _calculator = new(balance.BalanceConfig, incomes, level.Stations, levelStats.Stats);
    readonly IIncomeBoost[] _boosts = [.. factors.OfType<IIncomeBoost>()];

    /// <inheritdoc/>
    public float IncomeMultiplier
    {
        get
        {
            var all = 1f;
            foreach (var boost in _boosts)
                all *= boost.Multiplier;
            return all;
        }
    }

    /// <inheritdoc/>
    public SafeDouble FirstIncomePerSecond => _calculator.FirstIncomePerSecond;

    /// <summary>The factor on what one service brings.</summary>
    public SafeDouble GetMultiplier(StationId station) =>
        levelStats.Stats.GetStat(station).ProfitMultiplier.Value.AsSafeDouble() * GetOuterMultiplier(station, managersScale: 1);

    /// <inheritdoc/>
    public SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All, bool includeManagers = true)
    {
        var sum = SafeDouble.Zero;
        for (var i = 0; i < level.Stations.Count; i++)
            if (stations == InvestorBuildingAutomationType.All || IsAutomated(level.Stations[i]) == (stations == InvestorBuildingAutomationType.Automated))
                sum += _calculator.GetIncomePerSecondV4(i) * GetOuterMultiplier(level.Stations[i], includeManagers ? investor.ManagersScale : 0);
        return sum;
    }

    /// <summary>The factor of everything but the station's own upgrades.</summary>
    SafeDouble GetOuterMultiplier(StationId station, double managersScale) => factors.Aggregate(
        levelStats.Stats.AllProfitMultiplier.CurrentValue.AsSafeDouble(),
        (all, factor) => all * SafeDouble.Pow(factor.GetFactor(station), factor.IsOfManagers ? managersScale : 1));

    bool IsAutomated(StationId station) =>
        levelStats.Stats.GetStat(station).AutoCollect.Value || managers.Any(helper => helper.IsAutomatisatedByManager(station));
}
