namespace Game;

/// <summary>Knows what stations earn.</summary>
public interface IIncomeValueCalculator
{
    /// <summary>What one service brings, before upgrades, managers and boosts.</summary>
    /// <param name="station">Its place in build order.</param>
    SafeDouble GetProfit(int station, int level);

    /// <summary>The factor by which reaching this level raised the income; 1 unless it earned a star.</summary>
    float GetAutoMultiplierForLevel(int station, int level);
}
