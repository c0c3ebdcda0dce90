namespace Game;

/// <summary>Prices of the campaign's stations: one curve for all stations of a level.</summary>
/// <param name="factors">Made late: they work with these prices themselves.</param>
public sealed class CorePriceValueCalculator(CoreLevelBalanceService balance, Lazy<IEnumerable<IStationPriceFactor>> factors) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => WithFactors(GetUpgradePriceForManagerCalculation(station, level), station, level);

    /// <summary>The price that the factors of managers are worked out from.</summary>
    public SafeDouble GetUpgradePriceForManagerCalculation(int station, int level)
    {
        if (level < 1)
            return balance.BalanceConfig.GetUnlockPrice(station) * balance.GetCoefficient();
        var (a, b, c) = balance.BalanceConfig.GetCoreCoefficients(level);
        return (Math.Round(c + a * Math.Exp(b * level)) * balance.BalanceConfig.GetSoftness(level)).AsSafeDouble() * balance.GetCoefficient();
    }

    public SafeDouble GetRenovationPrice(int station) =>
        WithFactors(balance.BalanceConfig.GetRenovationPrice(station) * balance.GetCoefficient(), station, balance.BalanceConfig.GetRenovationLevel(station));

    SafeDouble WithFactors(SafeDouble price, int station, int level) =>
        DoubleConverter.GetRightRounded(factors.Value.Aggregate(price, (product, factor) => product * factor.GetFactor(station, level).AsSafeDouble()));
}
