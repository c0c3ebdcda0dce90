namespace Game;

/// <summary>
/// Finds out how much dearer managers make what belongs to no open station. It buys a made-up copy of the level from its
/// first purchase to its last, always the cheapest, and notes after each what managers multiply its income by.
/// </summary>
sealed class CoefficientCalculator
{
    static readonly Logger Log = Logger.For<CoefficientCalculator>();

    readonly CoreLevelBalanceService _balance;
    readonly CorePriceValueCalculator _prices;
    readonly IReadOnlyList<LevelUpgrade> _upgrades;

    public CoefficientCalculator(CoreLevelBalanceService balance, CorePriceValueCalculator prices, IReadOnlyList<LevelUpgrade> upgrades)
    {
        (_balance, _prices, _upgrades) = (balance, prices, upgrades);
        LevelUpgradeCoefficients = [.. upgrades.Select(_ => 1.0)];
        UnlockPriceCoefficients = [.. balance.Stations.Select(_ => 1.0)];
        foreach (var station in balance.Stations)
            Stats.AddStat(station);
        Stats.SetBuildingMaxLevel(balance.BalanceConfig.BuildingUnlockData[0].MaxLevel);
    }

    /// <summary>The made-up level.</summary>
    public LevelStats Stats { get; } = new();

    /// <summary>In the order of the level's balance.</summary>
    public double[] LevelUpgradeCoefficients { get; }

    /// <summary>In build order.</summary>
    public double[] UnlockPriceCoefficients { get; }

    /// <param name="getIncomeCoefficient">What managers multiply the income of <see cref="Stats"/> by, as it is at that moment.</param>
    public void CalculatePurchaseCoefficients(Func<double> getIncomeCoefficient)
    {
        // The sort is stable, so prices are the same in every run.
        var left = Purchases().OrderBy(purchase => purchase.Price).ToList();
        while (left.FindIndex(purchase => purchase.CanPurchase) is >= 0 and var next)
        {
            left[next].Purchase();
            left[next].SetManagerCoefficient(getIncomeCoefficient());
            left.RemoveAt(next);
        }
        if (left.Count > 0)
            Log.Error($"{left.Count} purchases of the level are out of reach");
        // The level is opened with start money, which managers don't multiply.
        UnlockPriceCoefficients[0] = 1;
    }

    IEnumerable<IMoneyPurchase> Purchases()
    {
        foreach (var upgrade in _upgrades)
            yield return new LevelUpgradeMoneyPurchase(upgrade.Cost, upgrade, Stats, LevelUpgradeCoefficients);

        ILevelBalanceConfig level = _balance.BalanceConfig;
        foreach (var (i, station) in _balance.Stations.Index())
        {
            var (stat, renovationLevel) = (Stats.GetStat(station), level.GetRenovationLevel(i));
            yield return new UnlockStationMoneyPurchase(
                _prices.GetUpgradePriceForManagerCalculation(i, 0), stat, i, level.GetUnlockStartLevelIndex(station.Type), Stats, UnlockPriceCoefficients);
            for (var from = 1; from < level.MaxBuildingsLevel; from++)
                yield return new UpgradeStationMoneyPurchase(_prices.GetUpgradePriceForManagerCalculation(i, from), stat, renovationLevel, Stats, level);
            if (renovationLevel > 0)
                yield return new RenovationPurchase(RenovationPrice(i), stat, renovationLevel);
        }
    }

    /// <summary>As it is before the renovation, also where the player is past that.</summary>
    SafeDouble RenovationPrice(int station) =>
        _balance.BalanceConfig.GetRenovationPrice(station) * _balance.GetCoefficient()
        * _balance.ManagerBalance.GetManagerCoefficient(station, renovated: false).AsSafeDouble();
}
