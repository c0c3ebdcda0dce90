namespace Game;

/// <summary>The numbers of the level's businesses, by their places in the order in which they open.</summary>
public interface IStationNumbers
{
    /// <summary>What one service brings.</summary>
    SafeDouble GetProfit(int station, int level);

    /// <summary>What the next level costs; at level 0, to open the business.</summary>
    SafeDouble GetUpgradePrice(int station, int level);

    /// <summary>Seconds of one service.</summary>
    float GetStationDuration(int station);

    /// <summary>Levels at which a business earns a star.</summary>
    IReadOnlyList<int> StarLevels { get; }

    /// <summary>Levels at which a business opens one more place to serve cars.</summary>
    IReadOnlyList<int> Stages { get; }
}
