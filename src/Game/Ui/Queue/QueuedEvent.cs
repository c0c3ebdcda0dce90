namespace Game;

/// <summary>Something that takes the screen for a while, such as a scene. It begins when its turn comes. However it ends, the screen is free for the next one.</summary>
/// <param name="play">The token ends when the level is left.</param>
/// <param name="holder">The owner of the event, for everybody who waits for its end.</param>
/// <param name="isGlobal">The main screen's buttons are dead meanwhile.</param>
public sealed class QueuedEvent(
    QueuedEventType type, Func<CancellationToken, Task> play, IQueuedEventsHolder? holder = null, bool isGlobal = true)
{
    static readonly Logger Log = Logger.For<QueuedEvent>();

    /// <summary>
    /// Marks code that runs as part of an event, even after it has waited. Everything that starts during the event keeps the mark for good, even the next
    /// level. So this is only an empty object, and not the event, which would keep the old level in memory.
    /// </summary>
    static readonly AsyncLocal<object?> Running = new();

    readonly object _mark = new();
    readonly CancellationTokenSource _life = new();

    /// <summary>Creates an event with a type of its own, for events that nobody looks for by type.</summary>
    public QueuedEvent(Urgency urgency, Func<CancellationToken, Task> play, IQueuedEventsHolder? holder = null, bool isGlobal = true)
        : this(new QueuedEventType(urgency), play, holder, isGlobal) { }

    public QueuedEventType EventType => type;
    public IQueuedEventsHolder? Holder => holder;
    public bool IsGlobal => isGlobal;

    /// <summary>Nothing may lie over it, not even a chest that was won a moment ago.</summary>
    public bool KeepsScreen { get; init; }

    /// <summary>
    /// Whether the player has time for it, asked in every frame. Until then he keeps all his buttons, and what he opens goes first. Null: what would interrupt
    /// him waits until his hand is off.
    /// </summary>
    public Func<bool>? IsReady { get; init; }

    /// <summary>Whether it is the player who wants it. So it is if he has just tapped something, and with places to which nobody else takes him.</summary>
    internal bool IsWanted { get; init => field |= value; } = type.Urgency is Urgency.Shop or Urgency.Page || Runtime.Current.Pointers.Clicking is not null;

    /// <summary>Cancelled when the event is over, or dropped before its turn.</summary>
    internal CancellationToken Over => _life.Token;

    /// <summary>Whether the calling code runs as part of this event.</summary>
    internal bool IsCaller => Running.Value == _mark;

    internal void Abandon() => _life.Cancel();

    /// <summary>Plays the event. An error in it is only logged, so that the next event gets its turn.</summary>
    internal async Task Play()
    {
        Running.Value = _mark;
        try
        {
            await play(_life.Token);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"What took the screen as {type.Urgency} has failed");
        }
        finally
        {
            Abandon();
        }
    }
}

/// <summary>An owner of queued events. <see cref="QueuedEventsController.EventCompleted"/> tells him when one of them is over.</summary>
public interface IQueuedEventsHolder;
