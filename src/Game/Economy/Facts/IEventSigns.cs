namespace Game;

/// <summary>Shows other features the way to the event with a level of its own that is on.</summary>
public interface IEventSigns
{
    /// <summary>The event that the player could enter now, and which of its runs it is.</summary>
    (LevelEventType Type, int Run)? Open { get; }

    /// <summary>Leads to where it is entered.</summary>
    void Follow();
}
