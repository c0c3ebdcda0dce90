namespace LiveOps;

/// <summary>How patient the client is with the backend.</summary>
public sealed record BackendConnectionSettings
{
    public int Retries { get; init; } = 3;
    public Range<TimeSpan> RetryDelay { get; init; } = new(TimeSpan.FromSeconds(1.5), TimeSpan.FromSeconds(3));
    public TimeSpan RequestTimeout { get; init; } = TimeSpan.FromSeconds(7);

    /// <summary>What calls that never give up wait on top, longer each time.</summary>
    public IReadOnlyList<TimeSpan> InfiniteRetryDelays { get; init; } =
        [TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(20), TimeSpan.FromSeconds(30)];

    /// <summary>A longer answer is cut off.</summary>
    public int MaxReplyLength { get; init; } = BalanceSerializer.MaxLength;
}
