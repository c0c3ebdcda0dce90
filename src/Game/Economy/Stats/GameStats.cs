using R3;

namespace Game;

/// <summary>How far the player has come in the whole game, and what he owns besides the level's money.</summary>
public sealed class GameStats
{
    readonly ReactiveProperty<bool> _oldBigBossMode = new();

    public GameStats(IEnumerable<ISpendLog> spendLogs, IEnumerable<IStartBalance> startBalances)
    {
        CurrencyStats = new(spendLogs, startBalances, _oldBigBossMode);
        // A profile without a level is taken for damaged, so the first one is written down too.
        if (!PrefsManager.HasKey(PrefKeys.LevelNumber))
            PrefsManager.SetInt(PrefKeys.LevelNumber, 0);
    }

    /// <summary>The player has moved on. Only what outlives levels needs it, for a running level keeps its number.</summary>
    public event Action? LevelIndexChanged;

    public CurrencyStats CurrencyStats { get; }

    /// <summary>The current level, counted from 0. It goes on growing when the levels begin again.</summary>
    public int LevelNumber => PrefsManager.GetInt(PrefKeys.LevelNumber);

    /// <summary>The level by which managers and their chests count: rounds that the player finished before he had any are left out.</summary>
    public int ManagersLevel => LevelNumber - ManagersLevelsOffset;

    public int ManagersLevelsOffset => Math.Max(0, PrefsManager.GetInt(PrefKeys.ManagerBalanceLoopOffset)) * Campaign.Levels.Count;

    /// <summary>Levels reached in the whole game.</summary>
    public int OverallLevelNumber => PrefsManager.GetInt(PrefKeys.OverallLevelNumber);
    public int SessionNumber => PrefsManager.GetInt(PrefKeys.SessionNumber);

    /// <summary>A <see cref="StateName"/>.</summary>
    public int StateNumber => PrefsManager.GetInt(PrefKeys.StateNumber);

    /// <summary>Ad tickets aren't used up in this run.</summary>
    public ReadOnlyReactiveProperty<bool> OldBigBossMode => _oldBigBossMode;

    public BalanceProvider Get(RewardId currency) => CurrencyStats.GetBalance(currency);

    /// <summary>Deletes the keys that carry a feature's mark, and the currencies that go with them.</summary>
    public void Forget(FeaturePrefKeyAttribute feature) => PrefsManager.Together(() =>
    {
        foreach (var key in PrefKeys.MarkedWith(feature.GetType()))
            PrefsManager.DeleteKey(key);
        CurrencyStats.ClearStatsWithRelatedTo(feature.RewardIds);
    });

    public void SetLevelNumber(int value)
    {
        PrefsManager.SetInt(PrefKeys.LevelNumber, value);
        LevelIndexChanged?.Invoke();
    }

    public void SetSessionNumber(int value) => PrefsManager.SetInt(PrefKeys.SessionNumber, value);

    public void SetNextStateNumber(int value)
    {
        var finished = PrefsManager.GetInt(PrefKeys.LastFinishedStateIndex);
        PrefsManager.SetInt(PrefKeys.LastFinishedStateIndex, Math.Min(finished + 1, 3));
        StateTutorials.ResetTutorialPrefs(StateNumber);
        StateTutorials.BeginStory(value);
        PrefsManager.SetInt(PrefKeys.StateNumber, value);
    }

    /// <summary>Gives a first ticket too, so that there is one to show.</summary>
    public void SetOldBigBossMode()
    {
        _oldBigBossMode.Value = true;
        Get(RewardId.CurrencyAdTicket).SetAtLeast(1);
    }
}
