using R3;

namespace Game;

/// <summary>How far the player has come in the whole game, and what he owns besides the level's money.</summary>
public sealed class GameStats
{
    readonly ReactiveProperty<bool> _oldBigBossMode = new();
    readonly Subject<Unit> _levelIndexChanged = new();

    public GameStats(IEnumerable<ISpendLog> spendLogs, IEnumerable<IStartBalance> startBalances)
    {
        CurrencyStats = new(spendLogs, startBalances, _oldBigBossMode);
        // A save without a level number counts as damaged, so it is written for new players, too.
        if (!PrefsManager.HasKey(PrefKeys.LevelNumber))
            PrefsManager.SetInt(PrefKeys.LevelNumber, 0);
    }

    /// <summary>Fires when the player moves on to another level. Services of a running level don't need it, because that level keeps its number.</summary>
    public Observable<Unit> LevelIndexChanged => _levelIndexChanged;

    public CurrencyStats CurrencyStats { get; }

    /// <summary>The current level, counted from 0. It goes on growing when the levels begin again.</summary>
    public int LevelNumber => PrefsManager.GetInt(PrefKeys.LevelNumber);

    /// <summary>The level number for managers and their chests. It leaves out the rounds of the campaign that the player finished before he had managers.</summary>
    public int ManagersLevel => LevelNumber - ManagersLevelsOffset;

    public int ManagersLevelsOffset => Math.Max(0, PrefsManager.GetInt(PrefKeys.ManagerBalanceLoopOffset)) * Campaign.Levels.Count;

    /// <summary>Levels reached in the whole game.</summary>
    public int OverallLevelNumber => PrefsManager.GetInt(PrefKeys.OverallLevelNumber);
    public int SessionNumber => PrefsManager.GetInt(PrefKeys.SessionNumber);

    /// <summary>A <see cref="StateName"/>.</summary>
    public int StateNumber => PrefsManager.GetInt(PrefKeys.StateNumber);

    /// <summary>Whether ad tickets are endless in this run of the game.</summary>
    public ReadOnlyReactiveProperty<bool> OldBigBossMode => _oldBigBossMode;

    public BalanceProvider Get(RewardId currency) => CurrencyStats.GetBalance(currency);

    /// <summary>Deletes all save keys with a feature's attribute, and the currencies that belong to the feature.</summary>
    public void Forget(FeaturePrefKeyAttribute feature) => PrefsManager.Together(() =>
    {
        foreach (var key in PrefKeys.MarkedWith(feature.GetType()))
            PrefsManager.DeleteKey(key);
        CurrencyStats.ClearStatsWithRelatedTo(feature.RewardIds);
    });

    public void SetLevelNumber(int value)
    {
        PrefsManager.SetInt(PrefKeys.LevelNumber, value);
        _levelIndexChanged.OnNext(default);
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

    /// <summary>Makes ad tickets endless, and gives the first one, so that there is one to show.</summary>
    public void SetOldBigBossMode()
    {
        _oldBigBossMode.Value = true;
        Get(RewardId.CurrencyAdTicket).SetAtLeast(1);
    }
}
