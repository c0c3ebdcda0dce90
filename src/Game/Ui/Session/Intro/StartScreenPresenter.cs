namespace Game;

/// <summary>Welcomes the player to each level, once, with a sign that names the place.</summary>
public sealed class StartScreenPresenter(
    LevelPlan level, ICurrentLevel current, QueuedEventsController queue, MUI ui, GameStats stats, AdBreaks ads) : IQueuedEventsHolder
{
    internal static readonly QueuedEventType Turn = new(Urgency.LevelSign);

    IDisposable? _hiddenScreen;

    /// <summary>The very first level begins with a story of its own.</summary>
    bool IsDue => stats.LevelNumber > 0 && !Shown.Contains(level.Id);

    static List<string> Shown => PrefsManager.GetRecord<SavedData>(PrefKeys.StartScreenServicePrefKey)._shownIds;

    /// <summary>Notes that the player has seen the sign of this level.</summary>
    public static void MarkShown(LevelPlan level) => Save(Shown.Union([level.Id]));

    /// <summary>Lets the sign come again, as in an event's next run. In the campaign's next round, the player knows the place.</summary>
    public static void Forget(LevelPlan level) => Save(Shown.Except([level.Id]));

    /// <summary>Hides the main screen until the player has seen the sign.</summary>
    public void OnAwake()
    {
        if (IsDue)
            _hiddenScreen = ui.GetWindow<GameScreen>().Hide(immediate: true);
    }

    /// <summary>Queues the sign. It counts as seen from now on, even if the game is closed before it comes.</summary>
    public void TryStart()
    {
        if (!IsDue)
            return;
        MarkShown(level);
        queue.AddEvent(new(Turn, Play, this));
    }

    /// <summary>Shows the sign, and ends when it is gone.</summary>
    public async Task PlayAsync(CancellationToken token)
    {
        var sign = ui.ShowModeledWindow<LevelLoadScreen, LevelPlan>(level);
        await sign.PlayAsync(token);
        sign.CloseByFade();
        await Wait.Seconds(.4, token);
    }

    async Task Play(CancellationToken token)
    {
        // In an event's level that begins with a scene, everything has to be in its place when the scene begins.
        var isFilmed = queue.HoldsEvent(Urgency.WorldOpening);
        Arrival.PlayAll(current.Level, isFilmed ? 0 : LevelLoadScreen.ReadingTime + LevelLoadScreen.FadeOutDur);
        using (_hiddenScreen)
            await PlayAsync(token);
        await ads.After(AdMoment.LevelBegun);
    }

    static void Save(IEnumerable<string> shown) => PrefsManager.SetRecord(PrefKeys.StartScreenServicePrefKey, new SavedData { _shownIds = [.. shown] });

    sealed class SavedData
    {
        public List<string> _shownIds = [];
    }
}
