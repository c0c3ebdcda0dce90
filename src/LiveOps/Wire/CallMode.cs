namespace LiveOps;

/// <summary>What a caller asks of a call beyond its result.</summary>
public readonly record struct CallMode(bool RetriesForever = false, CancellationToken Cancellation = default)
{
    /// <summary>For calls without which the game cannot go on.</summary>
    public static readonly CallMode Endless = new(RetriesForever: true);
}
