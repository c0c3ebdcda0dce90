namespace Game;

/// <summary>
/// A kind of things that take the screen. While one of a kind has it or waits for it, a window of the same kind isn't asked for again.
/// Each stands beside what it is for: <c>static readonly QueuedEventType Turn = new(Urgency.Page);</c>
/// </summary>
public sealed class QueuedEventType(Urgency urgency)
{
    public Urgency Urgency => urgency;
}
