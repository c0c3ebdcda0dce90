namespace Game;

/// <summary>What the stations of the level earn, and by how much everything that the player has multiplies it.</summary>
public sealed class MIncome(
    LevelBalanceService balance, IIncomeValueCalculator calculator, ILevelFacts level, MLevelStats levelStats, IEnumerable<IIncomeFactor> factors) : ILevelIncome
{
    /// <summary>Seconds in which a place earns nothing, because one car leaves it and the next one comes.</summary>
    const float ChangeOfCars = 3;

    const float ShortestService = .1f;

    /// <summary>What one service brings is its station's income times this.</summary>
    public SafeDouble GetMultiplier(StationId station) => factors.Aggregate(
        levelStats.Stats.GetStat(station).ProfitMultiplier.Value.AsSafeDouble() * levelStats.Stats.AllProfitMultiplier.CurrentValue.AsSafeDouble(),
        (all, factor) => all * factor.GetFactor(station).AsSafeDouble());

    /// <inheritdoc/>
    public SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All)
    {
        var sum = SafeDouble.Zero;
        for (var i = 0; i < level.Stations.Count; i++)
            if (Counts(level.Stations[i], stations))
                sum += GetIncomePerSecond(i);
        return sum;
    }

    bool Counts(StationId station, InvestorBuildingAutomationType stations) =>
        stations == InvestorBuildingAutomationType.All
        || levelStats.Stats.GetStat(station).AutoCollect.Value == (stations == InvestorBuildingAutomationType.Automated);

    SafeDouble GetIncomePerSecond(int place)
    {
        var (station, stats) = (level.Stations[place], levelStats.Stats);
        var stat = stats.GetStat(station);
        var stationLevel = stat.UpgradedLevelNumber.Value;
        if (stationLevel == 0)
            return SafeDouble.Zero;

        var visitors = (float)stats.VisitorAmount.CurrentValue / stats.GetUnlockedBuildingAmount();
        var busyPlaces = Math.Min(visitors, Math.Min(stat.EmployeeIndices.Count, balance.BalanceConfig.GetUnlockedStationsFor(stationLevel)));
        var service = Math.Max(ShortestService, (balance.BalanceConfig.GetStationDuration(place) - stat.DurationOffset.Value) / stat.SpeedMultiplier.Value);
        return calculator.GetProfit(place, stationLevel) * GetMultiplier(station) * (busyPlaces / (service + ChangeOfCars)).AsSafeDouble();
    }
}
