namespace Game;

/// <summary>Leads players from other features to the live event that is on, if it has a level of its own.</summary>
public interface IEventSigns
{
    /// <summary>The event that the player could enter at the moment, and the number of its run.</summary>
    (LevelEventType Type, int Run)? Open { get; }

    /// <summary>Why no such event can be seen at the moment, as a key or as a text. Null when one can.</summary>
    string? Closed { get; }

    /// <summary>Leads the player to the event's entrance.</summary>
    /// <param name="isWanted">The player lacks something that it pays, and is shown its door.</param>
    void Follow(bool isWanted = false);
}
