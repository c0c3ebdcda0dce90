using R3;

namespace Game;

/// <summary>Shows one after another what waits for the player at the start of a level and after every pause.</summary>
public sealed class GameStartEventController : IQueuedEventsHolder, IDisposable
{
    static readonly Logger Log = Logger.For<GameStartEventController>();

    readonly QueuedEventsController _queue;
    readonly Runtime _game;
    readonly GameRun _run;
    readonly Visits _visits;
    readonly MRemoteConfig _remote;
    readonly MUI _ui;
    readonly RewardAnimator _rewards;
    readonly Linker _level;
    readonly IGameStartEvent[] _events;
    bool _isDue, _isNewLevel, _isAway;

    public GameStartEventController(
        QueuedEventsController queue, Runtime game, GameRun run, Visits visits, MRemoteConfig remote, MUI ui, RewardAnimator rewards, Linker level,
        IEnumerable<IGameStartEvent> events)
    {
        (_queue, _game, _run, _visits, _remote, _ui, _rewards, _level) = (queue, game, run, visits, remote, ui, rewards, level);
        _events = [.. events.OrderBy(step => step.EventType)];
    }

    /// <summary>Whether everything has been shown at least once on this level.</summary>
    public bool EventFinishedOnce { get; private set; }

    /// <summary>Whether the player sees a window as soon as the session begins, and nothing else before it. A hidden screen waits for the level's sign.</summary>
    internal bool OpensAtOnce =>
        !_queue.HoldsEventBefore(Urgency.Welcome) && !_ui.GetWindow<GameScreen>().IsHidden && Array.Exists(_events, step => step.IsSure);

    /// <summary>Something else waits for the screen. A reminder is only a few words beside a button.</summary>
    bool IsSceneDue => _queue.HoldsEventBefore(Urgency.Reminder) || _queue.HoldsEvent(Urgency.PatientScene);

    public void TryStart()
    {
        _game.Application.Paused += OnPaused;
        _game.Application.Resumed += OnResumed;
        _isNewLevel = _queue.HoldsEvent(StartScreenPresenter.Turn, includeCurrent: true);
        Add(new(IsInvokedFromAwake: true, _run.AwakenOnce));
        _run.AwakenOnce = true;
    }

    public void Dispose()
    {
        _game.Application.Paused -= OnPaused;
        _game.Application.Resumed -= OnResumed;
    }

    /// <summary>Queued when the pause begins, so that it comes before anything that happens at the player's return.</summary>
    void OnPaused()
    {
        if (_isDue)
            return;
        _isAway = true;
        Add(new(IsInvokedFromAwake: false, _run.AwakenOnce));
    }

    void OnResumed()
    {
        if (!_isAway)
            return;
        _isAway = false;
        foreach (var step in _events)
            step.Prepare();
    }

    void Add(GameStart start)
    {
        _isDue = true;
        _queue.AddEvent(new(Urgency.Welcome, token => Show(start, token), this));
    }

    async Task Show(GameStart start, CancellationToken token)
    {
        try
        {
            await Wait.Frames(3, token);
            var visit = new VisitOpening(_visits.Day, _visits.Number, _visits.Greet(), _isNewLevel) { AreOffersCut = _remote.GetBooleanValue(RemoteConfigNames.StartOffersAutoshowCut) };
            var shown = new List<GameStartEventType>();
            foreach (var step in _events)
                if (visit.Allows(step.EventType, shown, IsSceneDue, step.CanComeLater) && await HasShown(step, start, token))
                {
                    shown.Add(step.EventType);
                    // The next window doesn't cover what the player has taken in this one.
                    await Wait.Until(() => !_rewards.IsFlying, token);
                }
        }
        finally
        {
            (_isDue, _isNewLevel, EventFinishedOnce) = (false, false, true);
        }
    }

    async Task<bool> HasShown(IGameStartEvent step, GameStart start, CancellationToken token)
    {
        var hasShown = false;
        using (_ui.WindowOpened.Subscribe(_ => hasShown = true))
            await Show(step, start, token);
        return hasShown;
    }

    /// <summary>Shows one feature's part. An error there doesn't stop the others.</summary>
    async Task Show(IGameStartEvent step, GameStart start, CancellationToken token)
    {
        try
        {
            await step.TryShow(start, token);
        }
        catch (Exception exception) when (!token.IsCancellationRequested && !_level.Token.IsCancellationRequested)
        {
            Log.Error(exception, $"{step.EventType} can't be shown");
        }
    }
}

/// <summary>What one level has to know of the levels that were played before it, since the game was opened.</summary>
public sealed class GameRun
{
    /// <summary>The player has been in a level before, since the game was opened.</summary>
    public bool AwakenOnce { get; set; }
}
