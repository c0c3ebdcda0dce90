namespace Game;

/// <summary>Knows what stations cost, exactly as the screen shows it. A station is named by its place in build order.</summary>
public interface IPriceValueCalculator
{
    /// <summary>What the next level of a station costs; at level 0, to open it.</summary>
    SafeDouble GetUpgradePrice(int station, int level);

    SafeDouble GetRenovationPrice(int station);
}
