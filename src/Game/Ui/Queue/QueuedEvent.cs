using Engine;

namespace Game;

/// <summary>Something that takes the screen for a while: a flow that begins when its turn has come. Its end frees the screen, however it comes.</summary>
/// <param name="play">The token ends when the level is left.</param>
/// <param name="holder">Whose event it is, for those who wait for its end.</param>
/// <param name="isGlobal">The main screen's buttons are dead meanwhile.</param>
public sealed class QueuedEvent(
    QueuedEventType type, Func<CancellationToken, Task> play, IQueuedEventsHolder? holder = null, bool isGlobal = true)
{
    static readonly Logger Log = Logger.For<QueuedEvent>();

    /// <summary>
    /// The mark of the event that the running code belongs to, also after its waits. All that begins meanwhile keeps it for good,
    /// even the next level, which would keep this one with the event itself.
    /// </summary>
    static readonly AsyncLocal<object?> Running = new();

    readonly object _mark = new();
    readonly CancellationTokenSource _life = new();

    /// <summary>One of no kind that anybody asks for.</summary>
    public QueuedEvent(Urgency urgency, Func<CancellationToken, Task> play, IQueuedEventsHolder? holder = null, bool isGlobal = true)
        : this(new QueuedEventType(urgency), play, holder, isGlobal) { }

    public QueuedEventType EventType => type;
    public IQueuedEventsHolder? Holder => holder;
    public bool IsGlobal => isGlobal;

    /// <summary>Nothing may lie over it, not even a chest that was won a moment ago.</summary>
    public bool KeepsScreen { get; init; }

    /// <summary>Cancelled when the event is over, or dropped before its turn.</summary>
    internal CancellationToken Over => _life.Token;

    /// <summary>The calling code is a part of this event.</summary>
    internal bool IsCaller => Running.Value == _mark;

    internal void Abandon() => _life.Cancel();

    /// <summary>Never fails: whatever goes wrong in one event, the next one has its turn.</summary>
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

/// <summary>An owner of queued events: <see cref="QueuedEventsController.EventCompleted"/> names it.</summary>
public interface IQueuedEventsHolder;
