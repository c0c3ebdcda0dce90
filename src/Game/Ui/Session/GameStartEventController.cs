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
    readonly Attention _attention;
    readonly Linker _level;
    readonly IGameStartEvent[] _events;
    QueuedEvent? _rest;
    bool _isDue, _isNewLevel, _isAway;

    public GameStartEventController(
        QueuedEventsController queue, Runtime game, GameRun run, Visits visits, MRemoteConfig remote, MUI ui, RewardAnimator rewards, Attention attention,
        Linker level, IEnumerable<IGameStartEvent> events)
    {
        (_queue, _game, _run, _visits, _remote, _ui, _rewards, _attention, _level) =
            (queue, game, run, visits, remote, ui, rewards, attention, level);
        _events = [.. events.OrderBy(step => step.EventType)];
    }

    /// <summary>Whether everything has been shown at least once on this level.</summary>
    public bool EventFinishedOnce { get; private set; }

    /// <summary>Whether the player sees a window as soon as the session begins, and nothing else before it. A hidden screen waits for the level's sign.</summary>
    internal bool OpensAtOnce =>
        !_queue.HoldsEventBefore(Urgency.Welcome) && !_ui.GetWindow<GameScreen>().IsHidden && Array.Exists(_events, step => step.IsSure(new(IsInvokedFromAwake: true, _run.AwakenOnce)));

    /// <summary>Something else waits for the screen. A reminder is only a few words beside a button.</summary>
    bool IsSceneDue => _queue.HoldsEventBefore(Urgency.Reminder) || _queue.HoldsEvent(Urgency.PatientScene);

    /// <summary>The player has opened something, or is about to.</summary>
    bool HasPlayerLeft => _queue.IsPlayerWaiting || _ui.OpenedWindows is not [GameScreen];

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
            // What still waits from the last visit is part of a new one.
            if (visit.IsNewVisit && _rest is not null)
                _queue.RemoveEvent(_rest);
            await Show(_events, [], visit, start, token);
        }
        finally
        {
            (_isDue, _isNewLevel, EventFinishedOnce) = (false, false, true);
        }
    }

    async Task Show(IGameStartEvent[] steps, List<GameStartEventType> shown, VisitOpening visit, GameStart start, CancellationToken token)
    {
        foreach (var (place, step) in steps.Index())
        {
            var rest = steps[(place + 1)..];
            var isMoreSure = Array.Exists(rest, next => next.IsSure(start));
            if (!visit.Allows(step.EventType, shown, IsSceneDue, step.CanComeLater) || !await HasShown(step, start, isMoreSure, token))
                continue;
            shown.Add(step.EventType);
            if (isMoreSure || !HasPlayerLeft)
                continue;
            // News and offers don't cover what he has opened. They come once he is back, after all that is more urgent.
            _queue.AddEvent(_rest = new(Urgency.Offer, token => Show(rest, shown, visit, start, token), this, isGlobal: false)
            {
                IsReady = () => _attention.IsOnQuietRoad && _ui.OpenedWindows is [GameScreen],
            });
            return;
        }
    }

    /// <summary>
    /// The next window doesn't cover what the player has taken in this one. If none is sure to come, he has his buttons as soon as he sees the road.
    /// </summary>
    async Task<bool> HasShown(IGameStartEvent step, GameStart start, bool isMoreSure, CancellationToken token)
    {
        IDisposable? road = null;
        using var opening = _ui.WindowOpened.Subscribe(_ => road ??= isMoreSure ? Disposable.Empty : _queue.LeaveToPlayer());
        try
        {
            await Show(step, start, token);
            if (road is not null)
                await Wait.Until(() => !_rewards.IsFlying || !isMoreSure && HasPlayerLeft, token);
            return road is not null;
        }
        finally
        {
            road?.Dispose();
        }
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
