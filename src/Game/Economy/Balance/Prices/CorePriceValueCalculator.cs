namespace Game;

/// <summary>Prices of the campaign's stations: one curve for all stations of a level.</summary>
public sealed class CorePriceValueCalculator(CoreLevelBalanceService balance, IEnumerable<IStationPriceFactor> factors) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => DoubleConverter.GetRightRounded(factors.Aggregate(
        GetUpgradePriceForManagerCalculation(station, level), (price, factor) => price * factor.GetFactor(station, level).AsSafeDouble()));

    /// <summary>The price that the factors of managers are worked out from.</summary>
    public SafeDouble GetUpgradePriceForManagerCalculation(int station, int level)
    {
        if (level < 1)
            return balance.BalanceConfig.GetUnlockPrice(station) * balance.GetCoefficient();
        var (a, b, c) = balance.BalanceConfig.GetCoreCoefficients(level);
        return (Math.Round(c + a * Math.Exp(b * level)) * balance.BalanceConfig.GetSoftness(level)).AsSafeDouble() * balance.GetCoefficient();
    }

    public SafeDouble GetRenovationPrice(int station) => DoubleConverter.GetRightRounded(
        balance.BalanceConfig.GetRenovationPrice(station) * balance.GetCoefficient() * balance.ManagerBalance.GetManagerCoefficient(station, renovated: false).AsSafeDouble());
}
