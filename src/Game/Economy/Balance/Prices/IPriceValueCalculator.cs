namespace Game;

/// <summary>Knows what stations cost.</summary>
public interface IPriceValueCalculator
{
    /// <summary>What the next level of a station costs, exactly as the screen shows it; at level 0, to open it.</summary>
    /// <param name="station">Its place in build order.</param>
    SafeDouble GetUpgradePrice(int station, int level);
}
