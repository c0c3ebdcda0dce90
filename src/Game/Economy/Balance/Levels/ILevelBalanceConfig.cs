namespace Game;

/// <summary>
/// The numbers of a level. They stay the same from the day the player enters it until he leaves. Parameters called "station" are places in
/// build order.
/// </summary>
public interface ILevelBalanceConfig
{
    SafeDouble StartMoney { get; }

    /// <summary>The least that the investor pays. At 0 it is the price of the second station.</summary>
    SafeDouble MinInvestor => SafeDouble.Zero;

    /// <summary>How far a station can be upgraded here at all.</summary>
    int MaxBuildingsLevel { get; }

    /// <summary>Levels at which a station earns a star, ascending.</summary>
    IReadOnlyList<int> StarLevelsInitial { get; }
    StarsConfig StarsConfig { get; }

    /// <summary>What each step of the level's stars opens.</summary>
    IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData { get; }

    /// <summary>Levels at which a station opens one more place to serve cars, ascending.</summary>
    IReadOnlyList<int> Stages { get; }

    /// <summary>What the level sells besides its stations. Saves know an upgrade by its place in this list.</summary>
    IReadOnlyList<LevelUpgradeInfo> LevelUpgrades { get; }

    LevelQuestConfig LevelQuestConfig => LevelQuestConfig.None;

    /// <summary>Seconds of one service.</summary>
    float GetStationDuration(int station);

    /// <summary>The level at which a station has to be renovated to go on; 0 when it never has to.</summary>
    int GetRenovationLevel(int station) => 0;

    /// <summary>Seconds that the renovation takes.</summary>
    float GetRenovationDuration(int station) => 0;

    /// <summary>Whether the next star opens one more place to serve cars.</summary>
    bool IsNewStationNext(int level) => StarLevelsInitial.FirstOrDefault(star => star > level) is var next and > 0 && Stages.Contains(next);

    /// <summary>Places to serve cars that a station has at a level.</summary>
    int GetUnlockedStationsFor(int level) => Stages.TakeWhile(stage => stage <= level).Count();

    int GetStarsForLevel(int level) => StarLevelsInitial.Count(star => star <= level);

    /// <summary>The step, counted from 1, that lets stations grow beyond a level; -1 when none does.</summary>
    int GetNextStarLevelWithNewMaxLevel(int maxLevel)
    {
        for (var i = 0; i < BuildingUnlockData.Count; i++)
            if (BuildingUnlockData[i].MaxLevel > maxLevel)
                return i + 1;
        return -1;
    }

    /// <summary>The step from which on a station can be opened.</summary>
    int GetUnlockStartLevelIndex(StationType station)
    {
        for (var i = 0; i < BuildingUnlockData.Count; i++)
            if (BuildingUnlockData[i].NewStations.Contains(station))
                return i;
        return 0;
    }
}
