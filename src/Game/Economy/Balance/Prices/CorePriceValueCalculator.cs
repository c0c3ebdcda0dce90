namespace Game;

/// <summary>Prices of the campaign's stations: one curve for all stations of a level.</summary>
public sealed class CorePriceValueCalculator(CoreLevelBalanceService balance) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => DoubleConverter.GetRightRounded(GetBasePrice(station, level));

    SafeDouble GetBasePrice(int station, int level)
    {
        if (level < 1)
            return balance.BalanceConfig.UnlockPrices[station];
        var (a, b, c) = balance.BalanceConfig.GetCoreCoefficients(level);
        return Math.Round(c + a * Math.Exp(b * level)).AsSafeDouble();
    }
}
