namespace Game;

/// <summary>Prices of an event's stations: one curve, and a factor for each station.</summary>
public sealed class LevelEventPriceValueCalculator(LevelEventBalanceConfig balance) : IPriceValueCalculator
{
    public SafeDouble GetUpgradePrice(int station, int level) => DoubleConverter.GetRightRounded(balance.GetPrice(station, level));

    /// <summary>Nothing is renovated in the few days of an event.</summary>
    public SafeDouble GetRenovationPrice(int station) => SafeDouble.Zero;
}

/// <summary>Income of an event's stations.</summary>
public sealed class LevelEventIncomeValueCalculator(LevelEventBalanceConfig balance) : IIncomeValueCalculator
{
    public SafeDouble GetProfit(int station, int level) => balance.GetProfit(station, level);
    public float GetAutoMultiplierForLevel(int station, int level) => balance.GetStarMultiplier(station, level);
}
