using R3;

namespace Game;

/// <summary>
/// Gives the screen to one event at a time: first the most urgent, and among equals the one that came first. Before <see cref="Start"/>, events only
/// wait. What would interrupt the player waits until his hand is off. When the level ends, all of them are dropped.
/// </summary>
public sealed class QueuedEventsController(Attention? attention = null) : ILeavesEarly, IDisposable
{
    readonly List<QueuedEvent> _events = [];
    readonly Subject<Unit> _globalEventStarted = new(), _globalEventEnded = new();
    readonly Subject<IQueuedEventsHolder?> _eventCompleted = new();
    QueuedEvent? _current;
    IDisposable? _looking;
    bool _isStarted, _isDisposed, _isLeftToPlayer;

    /// <summary>Raised with the owner of the event that has ended.</summary>
    public Observable<IQueuedEventsHolder?> EventCompleted => _eventCompleted;

    public QueuedEventType? CurrentEventType => _current?.EventType;

    /// <summary>Whose event has the screen.</summary>
    public IQueuedEventsHolder? CurrentHolder => _current?.Holder;

    public bool HasCurrentEvent => _current is not null;

    /// <summary>Something has the screen over which other things may open.</summary>
    public bool HasCoverableEvent => _current is { KeepsScreen: false };

    public bool HasPendingEvents => _events.Count > 0;

    /// <summary>The same, without what only comes once the player has time for it: what he opens goes first.</summary>
    internal bool HasImminentEvent => _events.Exists(waiting => waiting.IsReady?.Invoke() ?? true);

    /// <summary>The player wants to go somewhere, and can't before the event on the screen is over.</summary>
    internal bool IsPlayerWaiting => _events.Exists(waiting => waiting.IsWanted);

    public bool IsCurrentEventGlobal => _current is { IsGlobal: true } && !_isLeftToPlayer;

    /// <summary>Whether something has the screen that the player hasn't asked for.</summary>
    internal bool HasUnaskedEvent => _current is { IsWanted: false };

    /// <summary>Whether the calling code runs as part of the event that has the screen.</summary>
    internal bool IsCallerOnScreen => _current is { IsCaller: true };

    /// <summary>Calls the action now and at each change: with true while buttons can't be clicked.</summary>
    public IDisposable FollowLock(Action<bool> lockOrUnlock)
    {
        if (IsCurrentEventGlobal)
            lockOrUnlock(true);
        return Disposable.Combine(
            _globalEventStarted.Subscribe(_ => lockOrUnlock(true)),
            _globalEventEnded.Subscribe(_ => lockOrUnlock(false)));
    }

    /// <summary>Unlocks all buttons until the result is disposed, because the event on the screen only waits for the player.</summary>
    public IDisposable LeaveToPlayer()
    {
        _isLeftToPlayer = true;
        _globalEventEnded.OnNext(default);
        return Disposable.Create(() =>
        {
            _isLeftToPlayer = false;
            if (IsCurrentEventGlobal)
                _globalEventStarted.OnNext(default);
        });
    }

    public void AddEvent(QueuedEvent added)
    {
        if (_isDisposed)
            return;
        var place = _events.FindIndex(waiting => waiting.EventType.Urgency > added.EventType.Urgency);
        _events.Insert(place < 0 ? _events.Count : place, added);
        PlayNext();
    }

    /// <summary>Drops an event that still waits for its turn.</summary>
    public void RemoveEvent(QueuedEvent removed)
    {
        if (_events.Remove(removed))
            removed.Abandon();
    }

    /// <summary>Whether an event of this owner waits for its turn.</summary>
    public bool HoldsEvent(IQueuedEventsHolder holder) => _events.Exists(waiting => waiting.Holder == holder);

    public bool HoldsEvent(QueuedEventType type, bool includeCurrent = false) =>
        _events.Exists(waiting => waiting.EventType == type) || includeCurrent && CurrentEventType == type;

    /// <summary>Whether an event of this urgency is waiting.</summary>
    internal bool HoldsEvent(Urgency urgency) => _events.Exists(waiting => waiting.EventType.Urgency == urgency);

    /// <summary>Whether an event is waiting that is more urgent.</summary>
    internal bool HoldsEventBefore(Urgency urgency) => _events.Exists(waiting => waiting.EventType.Urgency < urgency);

    /// <summary>Lets an event of this type be the next one, whatever else waits.</summary>
    public void TryPushEventToTop(QueuedEventType type)
    {
        var place = _events.FindIndex(Math.Min(1, _events.Count), waiting => waiting.EventType == type);
        if (place < 0)
            return;
        var pushed = _events[place];
        _events.RemoveAt(place);
        _events.Insert(0, pushed);
    }

    public void Start()
    {
        _isStarted = true;
        _looking = Runtime.Current.Loop.On(Phase.Update, PlayNext, nameof(QueuedEventsController));
        PlayNext();
    }

    public void PreDispose() => Dispose();

    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        _looking?.Dispose();
        var dropped = _events.ToArray();
        _events.Clear();
        var current = _current;
        _current = null;
        current?.Abandon();
        foreach (var waiting in dropped)
            waiting.Abandon();
    }

    /// <summary>While an event isn't ready, it only lets pass what the player wants: nothing opens by itself before it.</summary>
    QueuedEvent? FindNext()
    {
        var isHeld = false;
        foreach (var waiting in _events)
            if (!IsReady(waiting))
                isHeld = true;
            else if (!isHeld || waiting.IsWanted)
                return waiting;
        return null;
    }

    bool IsReady(QueuedEvent waiting) =>
        waiting.IsReady?.Invoke() ?? (waiting.IsWanted || !waiting.EventType.Interrupts || attention is not { CanBeInterrupted: false });

    async void PlayNext()
    {
        // An event may end as soon as it begins. And when its end is told, another one may already have taken the screen.
        while (_isStarted && !_isDisposed && _current is null && FindNext() is { } next)
        {
            _events.Remove(next);
            _current = next;
            if (next.IsGlobal)
                _globalEventStarted.OnNext(default);
            await next.Play();
            if (_current != next)
                return;
            if (next.IsGlobal)
                _globalEventEnded.OnNext(default);
            _current = null;
            _eventCompleted.OnNext(next.Holder);
        }
    }
}
