namespace Engine;

/// <summary>Where the player's input comes from: devices, a test, the robot. Widgets and world read the same one.</summary>
public interface IInputSource
{
    /// <summary>Writes what is held and pointed at now into an empty state. Called once at the start of each frame.</summary>
    void Read(InputState state);
}
