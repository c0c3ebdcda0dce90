namespace Events;

/// <summary>
/// Something that listens to live events. It wakes before the calendar, so that it misses no beginning or end. Register it with the campaign's
/// services, like the <see cref="EventDefinition"/> to which it listens: what happens while the player is in an event's level is told when he is
/// back.
/// </summary>
public interface ICalendarListener
{
    void OnAwake();
}
