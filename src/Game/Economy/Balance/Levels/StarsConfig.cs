namespace Game;

/// <summary>How stations earn stars, and how far the level gets with them.</summary>
/// <param name="stationLevels">Levels at which a station earns a star; being built is one too.</param>
/// <param name="thresholds">The number of stars at which each step of the level begins.</param>
public sealed class StarsConfig(IReadOnlyList<int> stationLevels, IReadOnlyList<int> thresholds)
{
    /// <summary>Beyond the last of the given levels, a station earns another star each time it has grown by this many levels.</summary>
    const int StarLevelIncrement = 100;

    readonly int[] _levels = [1, .. stationLevels];

    /// <summary>The number of steps.</summary>
    public int MaxStarLevel => thresholds.Count;
    public int MaxStarLevelIndex => MaxStarLevel - 1;

    /// <summary>The last step that can be reached with this many stars.</summary>
    public int GetStarLevelIndex(int stars)
    {
        var index = 0;
        while (index < MaxStarLevelIndex && thresholds[index + 1] <= stars)
            index++;
        return index;
    }

    /// <summary>Stars at which the step began.</summary>
    public int GetStarsPreviousLevel(int step) => thresholds[Math.Min(step, MaxStarLevel - 2)];

    /// <summary>Stars at which the next step begins.</summary>
    public int GetStarsNextLevel(int step) => thresholds[Math.Min(step, MaxStarLevel - 2) + 1];

    /// <summary>Stars of a station at a level.</summary>
    public int GetCurrentStars(int level) => _levels.Count(star => star <= level) + Math.Max(0, level - _levels[^1]) / StarLevelIncrement;

    public bool IsStarLevel(int level) => level > 0 && GetCurrentStars(level) > GetCurrentStars(level - 1);

    public int GetNextStarLevel(int level) =>
        level < _levels[^1] ? _levels.First(star => star > level) : level + StarLevelIncrement - (level - _levels[^1]) % StarLevelIncrement;

    /// <summary>The level of the last star, 0 before the first.</summary>
    public int GetPreviousStarLevel(int level) =>
        level < _levels[^1] ? _levels.LastOrDefault(star => star <= level) : level - (level - _levels[^1]) % StarLevelIncrement;
}
