namespace Game;

/// <summary>Says whether there is a daily challenge, once for the whole run. A week in which the player has earned tokens is played to its end.</summary>
public sealed class DailyChallengeAbGate(MRemoteConfig remote, FairClock time)
{
    (bool IsEnabled, bool IsRollback)? _decision;

    public bool DailyChallengeEnabled => Decision.IsEnabled;

    /// <summary>The challenge is switched off, and runs only until the week that the player has begun is over.</summary>
    public bool IsRollback => Decision.IsRollback;

    (bool IsEnabled, bool IsRollback) Decision =>
        _decision ??= remote.GetBooleanValue(RemoteConfigNames.DailyChallengeEnabled) ? (true, false) : (HasUnfinishedWeek, HasUnfinishedWeek);

    bool HasUnfinishedWeek => PrefsManager.GetTime(PrefKeys.DailyChallengeWeeklyResetDate) > time.LocalNow;
}
