namespace Game;

/// <summary>One step of a level's stars.</summary>
public sealed class BuildingUnlockLevelData
{
    /// <summary>The highest level of stations from this step on.</summary>
    public int MaxLevel { get; init; }

    /// <summary>Stations that can be opened from this step on.</summary>
    public List<StationType> NewStations { get; init; } = [];

    /// <summary>The reward for reaching the step, in seconds of income.</summary>
    public int RewardSecsOfIncome { get; init; }
}
