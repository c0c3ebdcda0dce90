namespace Engine;

/// <summary>What a routine waits for: <c>yield return Until.Seconds(.5)</c>.</summary>
public readonly struct Until
{
    internal double Duration { get; private init; }

    /// <summary>Seconds of the game's time, and at least until the next frame.</summary>
    public static Until Seconds(double seconds) => new() { Duration = seconds };
}
