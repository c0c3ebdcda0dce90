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

    /// <summary>Whether the level has just begun, so that saved upgrades and quests of an earlier one don't count.</summary>
    public bool HasBegunAnew { get; private set; }

    /// <summary>The save key of money that was granted and isn't in the balance yet.</summary>
    public string GetMoneyCashKey() => _keys.MoneyCash;

    public void Load()
    {
        HasBegunAnew = !_saver.Load();
        _isLoaded.Value = true;
    }

    /// <summary>Called when the bought upgrades have been applied. From here on, every change is saved.</summary>
    public void OnAwake()
    {
        // A level without a balance has a highest level of 0. Clamping to that would take all stations from the player.
        if (_level.MaxBuildingsLevel > 0)
            Stats.ClampStationLevels(_level.MaxBuildingsLevel);
        Stats.SetMaxAchievedBuildingLevel(Stats.GetMaxAchievedLevel());
        _saver.SaveOnChange();
        _saver.Save();
    }

    /// <summary>Saves the state at once, for callers who change it together with other saved values.</summary>
    public void Save() => _saver.Save();

    /// <summary>The level is done: its state is deleted, and nothing that still happens on it is saved.</summary>
    public void OnLevelUpped()
    {
        _saver.LockSaving();
        _saver.ClearSaves();
    }

    public void LockSaving() => _saver.LockSaving();
}
