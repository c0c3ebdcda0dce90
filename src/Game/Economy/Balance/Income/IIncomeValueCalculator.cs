namespace Game;

/// <summary>Knows what stations earn.</summary>
public interface IIncomeValueCalculator
{
    /// <summary>What one service brings, before upgrades, managers and boosts.</summary>
    /// <param name="station">The station's place in build order.</param>
    SafeDouble GetProfit(int station, int level);

    /// <summary>The factor by which the income rose when the station reached this level; 1 unless the level has a star.</summary>
    float GetAutoMultiplierForLevel(int station, int level);
}
