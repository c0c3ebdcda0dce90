namespace Game;

/// <summary>The time according to the backend.</summary>
public interface IServerTime
{
    /// <summary>Null without a connection.</summary>
    DateTime? UtcNow { get; }

    /// <summary>The time in the backend's last reply.</summary>
    DateTime LastServerUtcStamp { get; }
}
