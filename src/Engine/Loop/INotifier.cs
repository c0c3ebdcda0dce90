namespace Engine;

/// <summary>Tells the player something outside the game's window, as a notification of the desktop.</summary>
public interface INotifier
{
    /// <summary>May be called on any thread. Fails when the desktop doesn't take it.</summary>
    Task Show(string title, string body);
}
