using LiveOps;

namespace Events;

/// <summary>
/// What the calendar has to know of a live event. A feature registers it with the level's services; <see cref="EventCalendar.Of"/> has
/// the <see cref="LiveEvent"/> then, and the player sees the event whenever the backend holds it.
/// </summary>
/// <param name="ExternalId">By which the backend knows it.</param>
/// <param name="Feature">The name of its <see cref="FeatureGate"/>. Without a remote value of its own, the first run opens it.</param>
/// <param name="Keys">Where the calendar remembers its runs.</param>
public sealed record EventDefinition(string ExternalId, ConcreteCalendarEventType Type, string Feature, EventKeys Keys)
{
    /// <summary>The mark of its save keys and currencies, which a new run begins without. None: it sees to that itself, as a level does.</summary>
    public FeaturePrefKeyAttribute? Data { get; init; }

    /// <summary>Whether the game can play this run: its numbers are there, and make sense. Asked again when remote values change.</summary>
    public Func<EventState, bool> Accepts { get; init; } = static _ => true;
}

/// <summary>Keys of whole numbers, without the event's mark.</summary>
/// <param name="Run">The last run that the player has seen.</param>
/// <param name="Number">How many he has seen.</param>
/// <param name="Announced">The last run that he was invited into.</param>
public sealed record EventKeys(string Run, string Number, string Announced);
