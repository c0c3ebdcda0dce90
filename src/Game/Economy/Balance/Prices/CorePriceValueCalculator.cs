namespace Game;

/// <summary>Prices of the campaign's stations: one curve for all stations of a level.</summary>
/// <param name="factors">Lazy, because the factors themselves are worked out from these prices.</param>
public sealed class CorePriceValueCalculator(CoreLevelBalanceService balance, Lazy<IEnumerable<IStationPriceFactor>> factors) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => WithFactors(GetUpgradePriceForManagerCalculation(station, level), station, level);

    /// <summary>The price before the factors of managers, which are worked out from it.</summary>
    public SafeDouble GetUpgradePriceForManagerCalculation(int station, int level) =>
        (level < 1 ? balance.BalanceConfig.GetUnlockPrice(station) : balance.BalanceConfig.GetUpgradePrice(level).AsSafeDouble()) * balance.GetCoefficient();

    /// <summary>What it costs to put up one of the level's landmarks. Managers make it dearer by the first station's factor.</summary>
    public SafeDouble GetObjectPrice(int index) => DoubleConverter.GetRightRounded(
        balance.BalanceConfig.GetObjectPrice(index) * balance.GetCoefficient()
            * balance.ManagerBalance.GetManagerCoefficient(0, renovated: false).AsSafeDouble());

    public SafeDouble GetRenovationPrice(int station) =>
        WithFactors(balance.BalanceConfig.GetRenovationPrice(station) * balance.GetCoefficient(), station, balance.BalanceConfig.GetRenovationLevel(station));

    SafeDouble WithFactors(SafeDouble price, int station, int level) =>
        DoubleConverter.GetRightRounded(factors.Value.Aggregate(price, (product, factor) => product * factor.GetFactor(station, level).AsSafeDouble()));
}
