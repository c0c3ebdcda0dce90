namespace Game;

/// <summary>
/// The order of all popups, lessons and scenes: of two that wait for the screen, the one further up in this list has it first. Those of
/// the same urgency go in the order of their coming.
/// </summary>
public enum Urgency
{
    // A visit begins.

    /// <summary>What the player has reached is at stake.</summary>
    SaveTrouble,

    /// <summary>The sign with the name of a new place.</summary>
    LevelSign,

    /// <summary>Who lives in the world of an event.</summary>
    WorldOpening,

    /// <summary>All that opens by itself, in an order of its own: <see cref="GameStartEventType"/>.</summary>
    Welcome,

    /// <summary>A scene with which a chapter of the story begins.</summary>
    FirstScene,

    // Something has happened, and the player wants to see it.

    Star,
    Chest,
    EventEnd,

    // The player is taught or told something.

    EventPassLesson,
    EventLesson,
    EventManagersLesson,

    /// <summary>The story goes on, or a lesson belongs to this very moment.</summary>
    Scene,

    /// <summary>Somebody or something comes into the player's life: a manager, the first letter.</summary>
    Introduction,

    Lesson,

    // A window opens.

    Shop,

    /// <summary>A place of its own, such as the crew's bus or a mini-game.</summary>
    Page,

    /// <summary>It belongs to something that the player has seen before.</summary>
    Popup,

    /// <summary>It wants to be bought, or looked at.</summary>
    Offer,

    Reminder,

    /// <summary>A scene that waits until the player has nothing else to do.</summary>
    PatientScene,
}
