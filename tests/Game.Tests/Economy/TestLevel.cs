using Engine;

namespace Game.Tests;

/// <summary>Two stations and some money to begin with.</summary>
sealed class TestLevel : ILevelFacts
{
    public string UniqueID => "test";
    public IReadOnlyList<StationId> Stations { get; init; } = [StationType.GasStation, StationType.Toilet];
    public SafeDouble StartMoney => 100.AsSafeDouble();
    public int MaxBuildingsLevel { get; init; } = 50;

    /// <summary>The level as it is after a start of the game.</summary>
    public MLevelStats Open(LevelKeys? keys = null, Linker? scene = null)
    {
        var level = new MLevelStats(keys ?? LevelKeys.Core, this, scene ?? new());
        level.Load();
        level.OnAwake();
        return level;
    }
}
