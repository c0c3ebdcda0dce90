namespace Game;

/// <summary>Prices of the campaign's stations: one curve for all stations of a level.</summary>
/// <param name="factors">Made late: they work with these prices themselves.</param>
public sealed class CorePriceValueCalculator(CoreLevelBalanceService balance, Lazy<IEnumerable<IStationPriceFactor>> factors) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => WithFactors(GetUpgradePriceForManagerCalculation(station, level), station, level);

    /// <summary>The price that the factors of managers are worked out from.</summary>
    public SafeDouble GetUpgradePriceForManagerCalculation(int station, int level) =>
        (level < 1 ? balance.BalanceConfig.GetUnlockPrice(station) : balance.BalanceConfig.GetUpgradePrice(level).AsSafeDouble()) * balance.GetCoefficient();

    /// <summary>What it costs to put up one of the level's landmarks. It is as much dearer for managers as the first station is at first.</summary>
    public SafeDouble GetObjectPrice(int index) => DoubleConverter.GetRightRounded(
        balance.BalanceConfig.GetObjectPrice(index) * balance.GetCoefficient()
            * balance.ManagerBalance.GetManagerCoefficient(0, renovated: false).AsSafeDouble());

    public SafeDouble GetRenovationPrice(int station) =>
        WithFactors(balance.BalanceConfig.GetRenovationPrice(station) * balance.GetCoefficient(), station, balance.BalanceConfig.GetRenovationLevel(station));

    SafeDouble WithFactors(SafeDouble price, int station, int level) =>
        DoubleConverter.GetRightRounded(factors.Value.Aggregate(price, (product, factor) => product * factor.GetFactor(station, level).AsSafeDouble()));
}
