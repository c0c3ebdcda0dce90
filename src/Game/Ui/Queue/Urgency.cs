namespace Game;

/// <summary>
/// The order in which events get the screen. Of two that are waiting, the one that stands further up in this list comes first. Among events with the
/// same urgency, the one that was queued first does.
/// </summary>
public enum Urgency
{
    /// <summary>The level is loaded again, in the language that the player has chosen. Whatever else waits would only be cut short.</summary>
    NewLanguage,

    // The beginning of a visit.

    /// <summary>Something threatens the player's saved game.</summary>
    SaveTrouble,

    /// <summary>The sign with the name of a new place.</summary>
    LevelSign,

    /// <summary>The scene that introduces the people in an event's level.</summary>
    WorldOpening,

    /// <summary>All that opens by itself, in an order of its own: <see cref="GameStartEventType"/>.</summary>
    Welcome,

    /// <summary>A scene with which a chapter of the story begins.</summary>
    FirstScene,

    // Something that the player has just earned, or that has just ended.

    Star,
    Chest,
    EventEnd,

    // The player is taught or told something.

    EventPassLesson,
    EventLesson,
    EventManagersLesson,

    /// <summary>The story goes on, or a lesson has to come at this very moment.</summary>
    Scene,

    /// <summary>The player meets somebody or something for the first time, such as a manager or a letter.</summary>
    Introduction,

    Lesson,

    // Windows.

    Shop,

    /// <summary>A place of its own, such as the crew's bus or a mini-game.</summary>
    Page,

    /// <summary>A small window about something that the player already knows.</summary>
    Popup,

    /// <summary>An offer that opens by itself.</summary>
    Offer,

    Reminder,

    /// <summary>A scene that waits until the player has nothing else to do.</summary>
    PatientScene,
}
