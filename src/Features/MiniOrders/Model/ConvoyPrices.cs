namespace Features;

/// <summary>Makes the last upgrades of the first level dearer, since convoys bring money beside its income.</summary>
sealed class ConvoyPrices(GameStats stats, MiniOrdersBalanceData numbers) : IStationPriceFactor
{
    public double GetFactor(int station, int level) =>
        stats.LevelNumber == 0 && level >= numbers.FirstLevelPricesRiseAt && MiniOrdersService.WereOffered ? numbers.FirstLevelPriceFactor : 1;
}
