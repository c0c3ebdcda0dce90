using Engine;

namespace Game;

/// <summary>Shows one after another what waits for the player at the start of a level and after every pause.</summary>
public sealed class GameStartEventController : IQueuedEventsHolder, IDisposable
{
    static readonly Logger Log = Logger.For<GameStartEventController>();

    readonly QueuedEventsController _queue;
    readonly Runtime _game;
    readonly GameRun _run;
    readonly DailyOffer _offer;
    readonly IGameStartEvent[] _events;
    bool _isDue;

    public GameStartEventController(QueuedEventsController queue, Runtime game, GameRun run, DailyOffer offer, IEnumerable<IGameStartEvent> events)
    {
        (_queue, _game, _run, _offer) = (queue, game, run, offer);
        _events = [.. events.OrderBy(step => step.EventType)];
    }

    /// <summary>Everything was shown once in this level.</summary>
    public bool EventFinishedOnce { get; private set; }

    public void TryStart()
    {
        _game.Application.Resumed += OnResumed;
        Add(new(IsInvokedFromAwake: true, _run.AwakenOnce));
        _run.AwakenOnce = true;
    }

    public void Dispose() => _game.Application.Resumed -= OnResumed;

    void OnResumed()
    {
        if (_isDue)
            return;
        foreach (var step in _events)
            step.Prepare();
        Add(new(IsInvokedFromAwake: false, _run.AwakenOnce));
    }

    void Add(GameStart start)
    {
        _isDue = true;
        _queue.AddEvent(new(QueuedEventType.GameStart, token => Show(start, token), this));
    }

    async Task Show(GameStart start, CancellationToken token)
    {
        try
        {
            await Wait.Frames(3, token);
            _offer.IsAfterNews = false;
            foreach (var step in _events)
            {
                var begun = _game.Clock.RealTime;
                await Show(step, start, token);
                _offer.IsAfterNews |= step.EventType.IsNews && _game.Clock.RealTime > begun;
            }
        }
        finally
        {
            (_isDue, EventFinishedOnce) = (false, true);
        }
    }

    /// <summary>One feature's failure takes nothing from the others.</summary>
    static async Task Show(IGameStartEvent step, GameStart start, CancellationToken token)
    {
        try
        {
            await step.TryShow(start, token);
        }
        catch (Exception exception) when (!token.IsCancellationRequested)
        {
            Log.Error(exception, $"{step.EventType} can't be shown");
        }
    }
}

/// <summary>What the levels of one run know of each other.</summary>
public sealed class GameRun
{
    /// <summary>The player has been in a level before, since the game was opened.</summary>
    public bool AwakenOnce { get; set; }
}
