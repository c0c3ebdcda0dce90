namespace Game;

/// <summary>One step of a level's stars.</summary>
public sealed class BuildingUnlockLevelData
{
    /// <summary>The highest level of stations from this step on.</summary>
    public int MaxLevel { get; init; }

    /// <summary>Stations that can be opened from here on.</summary>
    public List<StationType> NewStations { get; init; } = [];

    /// <summary>Seconds of income that reaching the step brings.</summary>
    public int RewardSecsOfIncome { get; init; }
}
