using Engine;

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

    /// <summary>The player knows this place.</summary>
    public static void MarkShown(LevelPlan level) => Save(Shown.Union([level.Id]));

    /// <summary>Should he ever come here again, he is welcome.</summary>
    public static void Forget(LevelPlan level) => Save(Shown.Except([level.Id]));

    /// <summary>The sign comes first; the main screen follows it.</summary>
    public void OnAwake()
    {
        if (IsDue)
            _hiddenScreen = ui.GetWindow<GameScreen>().Hide(immediate: true);
    }

    /// <summary>Counts as shown from here on, whatever happens to the game.</summary>
    public void TryStart()
    {
        if (!IsDue)
            return;
        MarkShown(level);
        queue.AddEvent(new(Turn, Play, this));
    }

    /// <summary>The level is done.</summary>
    public void ClearProgress() => Forget(level);

    /// <summary>The sign alone. Ends when it is gone.</summary>
    public async Task PlayAsync(CancellationToken token)
    {
        var sign = ui.ShowModeledWindow<LevelLoadScreen, LevelPlan>(level);
        await sign.PlayAsync(token);
        sign.CloseByFade();
        await Wait.Seconds(.4, token);
    }

    async Task Play(CancellationToken token)
    {
        // What a scene begins with has to stand by then.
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
