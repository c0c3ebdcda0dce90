namespace Events;

/// <summary>
/// Wakes before the calendar tells anything, so that it misses no end and no beginning. Registered with the campaign's services, as is the
/// <see cref="EventDefinition"/> of what it listens to: what happens while the player is in an event's level is told when he is back.
/// </summary>
public interface ICalendarListener
{
    void OnAwake();
}
