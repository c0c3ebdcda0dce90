namespace Game;

/// <summary>Shows other features the way to the event with a level of its own that is on.</summary>
public interface IEventSigns
{
    /// <summary>The event that the player could enter now, and which of its runs it is.</summary>
    (LevelEventType Type, int Run)? Open { get; }

    /// <summary>Why there is nothing to be seen of such events now: a key, or the text itself. None: there is.</summary>
    string? Closed { get; }

    /// <summary>Leads to where it is entered.</summary>
    /// <param name="isWanted">The player lacks something that it pays, and is shown its door.</param>
    void Follow(bool isWanted = false);
}
