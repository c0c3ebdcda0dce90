using R3;

namespace Game;

/// <summary>Knows moments of the player's life by name, so that remote values can refer to them: "letter so-and-so, when that has happened".</summary>
public interface ITriggers
{
    /// <summary>Whether it has happened, today or long ago.</summary>
    bool IsTriggered(string id);

    /// <summary>Fires with the name as it happens.</summary>
    Observable<string> Activated { get; }
}
