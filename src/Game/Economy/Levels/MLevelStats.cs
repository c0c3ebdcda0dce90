using Engine;
using R3;

namespace Game;

/// <summary>Holds the state of the running level and keeps it saved.</summary>
public sealed partial class MLevelStats
{
    readonly LevelKeys _keys;
    readonly ILevelFacts _level;
    readonly LevelStatsLoadSaver _saver;
    readonly ReactiveProperty<bool> _isLoaded = new();

    public MLevelStats(LevelKeys keys, ILevelFacts level, Linker scene)
    {
        (_keys, _level) = (keys, level);
        _saver = new(Stats, keys, level, scene);
    }

    public LevelStats Stats { get; } = new();
    public ReadOnlyReactiveProperty<bool> IsLoaded => _isLoaded;

    /// <summary>Nothing that was saved of a level counts any more: upgrades and quests begin anew too.</summary>
    public bool HasBegunAnew { get; private set; }

    /// <summary>Where money is kept that was granted and is still on its way.</summary>
    public string GetMoneyCashKey() => _keys.MoneyCash;

    public void Load()
    {
        HasBegunAnew = !_saver.Load();
        _isLoaded.Value = true;
    }

    /// <summary>Wakes after the bought upgrades are applied. From here on, changes are saved.</summary>
    public void OnAwake()
    {
        // Without its numbers a level would pull every station down to nothing, and save that.
        if (_level.MaxBuildingsLevel > 0)
            Stats.ClampStationLevels(_level.MaxBuildingsLevel);
        Stats.SetMaxAchievedBuildingLevel(Stats.GetMaxAchievedLevel());
        _saver.SaveOnChange();
        _saver.Save();
    }

    /// <summary>For whoever changes the money together with something else that is saved.</summary>
    public void Save() => _saver.Save();

    /// <summary>The level is done: its state is deleted, and nothing that still happens on it is saved.</summary>
    public void OnLevelUpped()
    {
        _saver.LockSaving();
        _saver.ClearSaves();
    }

    public void LockSaving() => _saver.LockSaving();
}
