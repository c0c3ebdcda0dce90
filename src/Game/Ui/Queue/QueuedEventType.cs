namespace Game;

/// <summary>
/// A type of event that takes the screen. While one of a type is on the screen or waits for it, another window of that type isn't queued.
/// Features declare their own types: <c>static readonly QueuedEventType Turn = new(Urgency.Page);</c>
/// </summary>
public sealed class QueuedEventType(Urgency urgency)
{
    public Urgency Urgency => urgency;

    /// <summary>
    /// Whether it may come at any moment while the player is busy with something else. What begins a visit doesn't, nor what he has just earned.
    /// </summary>
    internal bool Interrupts => urgency is Urgency.SaveTrouble or >= Urgency.EventEnd;
}
