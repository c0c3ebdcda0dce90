namespace Game;

/// <summary>
/// Balances a level for players who have managers: prices and quest rewards grow with the income that the managers its stations ask for bring.
/// Without managers nothing changes.
/// </summary>
public sealed class ManagerCoefficientService(
    CoreLevelBalanceService balance, CorePriceValueCalculator prices, IIncomeValueCalculator incomes, MLevelStats levelStats, MLevelUpgrades upgrades,
    MRemoteConfig remote) : IStationPriceFactor, IRewardFactor
{
    /// <summary>The station's level from which on the first level counts on its manager, unless its balance names one.</summary>
    const int DefaultLevel1CoefficientThreshold = 100;

    readonly bool _isLevel1Onboarding = ManagersActivator.IsLevel1Onboarding;
    readonly bool _useV4 = remote.GetBooleanValue(RemoteConfigNames.UseInvestorV4);
    double[] _unlockCoefficients = [];

    public bool IsActive { get; } = ManagersActivator.Activated;

    public void OnAwake()
    {
        if (!IsActive)
            return;
        var replay = new CoefficientCalculator(balance, prices, upgrades.AllUpgrades);
        replay.CalculatePurchaseCoefficients(() => Average(replay.Stats, station => IsRenovated(replay.Stats, station)));
        _unlockCoefficients = replay.UnlockPriceCoefficients;
        foreach (var upgrade in upgrades.AllUpgrades)
            upgrade.SetManagerCoefficient(replay.LevelUpgradeCoefficients[upgrade.Index]);
    }

    /// <summary>What the managers that the level counts on multiply its income by, as it is now.</summary>
    public float GetQuestRewardCoefficient() => !IsActive ? 1 : (float)Average(
        levelStats.Stats, station => UseRenovatedCoefficient(station, levelStats.Stats.GetStat(balance.Stations[station]).UpgradedLevelNumber.Value));

    double IStationPriceFactor.GetFactor(int station, int level) =>
        !IsActive ? 1
        : level > 0 ? balance.ManagerBalance.GetManagerCoefficient(station, UseRenovatedCoefficient(station, level))
        : station < _unlockCoefficients.Length ? _unlockCoefficients[station] : 1;

    float IRewardFactor.GetFactor(Reward reward) =>
        reward.Type == RewardType.Money && (reward.Source.IsLevelQuest || reward.Source == RewardSource.QuestChapter) ? GetQuestRewardCoefficient() : 1;

    /// <summary>Nothing is renovated on the first level. There the second coefficient holds from the level at which a station should have its manager.</summary>
    bool UseRenovatedCoefficient(int station, int level) => _isLevel1Onboarding
        ? level >= (balance.BalanceConfig.GetLevel1CoefficientThreshold(station) ?? DefaultLevel1CoefficientThreshold)
        : IsRenovated(levelStats.Stats, station);

    bool IsRenovated(LevelStats stats, int station) =>
        balance.BalanceConfig.GetRenovationLevel(station) > 0 && stats.GetStat(balance.Stations[station]).Renovated.Value;

    /// <summary>The stations' coefficients, each weighted by what it earns.</summary>
    double Average(LevelStats stats, Predicate<int> isRenovated)
    {
        var calculator = new IncomePerSecondCalculator(balance.BalanceConfig, incomes, balance.Stations, stats);
        var (total, weighted) = (0.0, 0.0);
        for (var station = 0; station < balance.Stations.Count; station++)
        {
            var income = (_useV4 ? calculator.GetIncomePerSecondV4(station) : calculator.GetIncomePerSecondDefault(station)).GetValue();
            total += income;
            weighted += income * balance.ManagerBalance.GetManagerCoefficient(station, isRenovated(station));
        }
        return total < 1e-5 ? 1 : weighted / total;
    }
}
