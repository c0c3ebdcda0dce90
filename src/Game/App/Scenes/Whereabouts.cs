namespace Game;

/// <summary>Where the player is: on the campaign's level, as at every start of the game, or in that of an event.</summary>
public sealed class Whereabouts(GameStats stats, IEnumerable<IEventLevel> events) : IPrefKeySource
{
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => events.SelectMany(level => level.Keys);
    public IEnumerable<(string Name, string ShortName)> ShortNames => events.SelectMany(level => level.ShortNames);

    /// <summary>Null on the campaign's level.</summary>
    public IEventLevel? Event { get; private set; }

    /// <summary>The plan of the level that is loaded next. A running level has its own among its services.</summary>
    internal LevelPlan Plan => Event?.Plan ?? Campaign.Level(stats.LevelNumber);

    /// <summary>Deletes all that the levels of events have saved, and their currencies. Only while none of them runs.</summary>
    public void ForgetEvents() => PrefsManager.Together(() =>
    {
        foreach (var (key, _) in Keys)
            PrefsManager.DeleteKey(key);
        stats.Forget(new LevelEventPrefKeyAttribute());
        PrefsManager.ForceSave();
    });

    internal void Enter(IEventLevel level) => Event = level;

    internal void ComeHome() => Event = null;

    /// <summary>Called when the last level has ended and saves nothing any more.</summary>
    internal void Arrive()
    {
        if (Event is not { } level || PrefsManager.GetInt(PrefKeys.LastLevelEventResetID) == level.Run)
            return;
        PrefsManager.Together(() =>
        {
            ForgetEvents();
            StartScreenPresenter.Forget(level.Plan);
            PrefsManager.SetInt(PrefKeys.LastLevelEventResetID, level.Run);
        });
    }
}
