namespace Features;

/// <summary>On the first level, the last upgrades reckon with what convoys pay.</summary>
sealed class ConvoyPrices(GameStats stats, MiniOrdersBalanceData numbers) : IStationPriceFactor
{
    public double GetFactor(int station, int level) =>
        stats.LevelNumber == 0 && level >= numbers.FirstLevelPricesRiseAt && MiniOrdersService.WereOffered ? numbers.FirstLevelPriceFactor : 1;
}
