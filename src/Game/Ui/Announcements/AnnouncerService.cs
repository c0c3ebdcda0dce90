namespace Game;

/// <summary>Shows the announcements of live events one after another: at the start of a session, or as soon as the screen is free.</summary>
public abstract class AnnouncerService<THolder>(QueuedEventsController queue, TransSceneData sceneChange) : IGameStartEvent, IQueuedEventsHolder
    where THolder : IAnnounceHolder
{
    readonly Queue<THolder> _holders = [];
    bool _isSplit;

    public abstract GameStartEventType EventType { get; }

    protected abstract QueuedEventType QueuedEventType { get; }

    /// <summary>For what has happened while the game was closed: it waits for the start of the session.</summary>
    public void Add(THolder holder)
    {
        if (!_holders.Contains(holder))
            _holders.Enqueue(holder);
    }

    /// <summary>For what happens while the player is playing. It doesn't greet him at a new level.</summary>
    public void AddInGameplay(THolder holder)
    {
        Add(holder);
        if (!queue.HoldsEvent(QueuedEventType, includeCurrent: true) && sceneChange is { IsFromLevelEvent: false, IsFromLevelUp: false })
            AddEvent();
    }

    /// <summary>Lets a window that was just asked for come before the announcements that still wait.</summary>
    public void TrySplitEventByWindow(Window window)
    {
        if (queue.CurrentEventType != QueuedEventType || _holders.Count == 0 || _isSplit || window.Queue is not { } windowType)
            return;
        _isSplit = true;
        AddEvent();
        queue.TryPushEventToTop(QueuedEventType);
        queue.TryPushEventToTop(windowType);
    }

    public void Clear() => _holders.Clear();

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // The first level of this run has told it all.
        if (start is { IsInvokedFromAwake: true, IsAwakenOnce: true })
            Clear();
        await Show(WindowOpenSource.AutoStart, token, most: 1);
    }

    /// <returns>The popup, if one was opened.</returns>
    protected abstract AnnouncePopup? TryShowAnnouncer(THolder holder, WindowOpenSource source);

    void AddEvent() => queue.AddEvent(new(QueuedEventType, token => Show(WindowOpenSource.AutoTrigger, token), this));

    /// <param name="most">The others wait for the next visit.</param>
    async Task Show(WindowOpenSource source, CancellationToken token, int most = int.MaxValue)
    {
        _isSplit = false;
        while (most > 0 && !_isSplit && _holders.TryDequeue(out var holder))
            if (TryShowAnnouncer(holder, source) is { } popup)
            {
                most--;
                await popup.WaitClosed(token);
            }
    }
}
