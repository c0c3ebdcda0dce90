namespace Engine;

/// <summary>What a routine waits for: <c>yield return Until.Seconds(.5)</c>.</summary>
public readonly struct Until
{
    internal enum Kind { NextFrame, Seconds, EndOfFrame, Steps }

    internal Kind What { get; private init; }
    internal double Duration { get; private init; }
    internal IEnumerator<Until>? Inner { get; private init; }

    public static Until NextFrame => default;
    public static Until EndOfFrame => new() { What = Kind.EndOfFrame };

    /// <summary>Seconds of the game's time.</summary>
    public static Until Seconds(double seconds) => new() { What = Kind.Seconds, Duration = seconds };

    /// <summary>The end of other steps, which begin at once.</summary>
    public static Until Done(IEnumerator<Until> steps) => new() { What = Kind.Steps, Inner = steps };
}
