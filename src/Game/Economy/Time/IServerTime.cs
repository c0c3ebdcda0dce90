namespace Game;

/// <summary>What the backend says of the time.</summary>
public interface IServerTime
{
    /// <summary>Null without a connection.</summary>
    DateTime? UtcNow { get; }

    /// <summary>The time that the last reply carried.</summary>
    DateTime LastServerUtcStamp { get; }
}
