namespace Game;

/// <summary>Income of the campaign's stations: it grows evenly with the level, and by leaps with each star.</summary>
public sealed class CoreIncomeValueCalculator(CoreLevelBalanceService balance) : IIncomeValueCalculator
{
    public SafeDouble GetProfit(int station, int level)
    {
        var profit = balance.BalanceConfig.GetProfitStep(station) * level.AsSafeDouble();
        foreach (var multiplier in balance.BalanceConfig.GetAutoMultipliers(station).Take(Stars(level)))
            profit *= multiplier.AsSafeDouble();
        return profit;
    }

    public float GetAutoMultiplierForLevel(int station, int level) =>
        balance.BalanceConfig.StarsConfig.IsStarLevel(level) ? balance.BalanceConfig.GetAutoMultipliers(station)[Stars(level) - 1] : 1;

    int Stars(int level) => balance.BalanceConfig.StarsConfig.GetCurrentStars(level);
}
