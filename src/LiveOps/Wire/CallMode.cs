namespace LiveOps;

/// <summary>What a caller asks of a call beyond its result. Some are made until they succeed, for the game cannot go on without.</summary>
public readonly record struct CallMode(bool RetriesForever = false, CancellationToken Cancellation = default);
