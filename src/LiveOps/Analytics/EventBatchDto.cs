using MessagePack;

namespace LiveOps;

/// <summary>Events that travel together, and whose they are. The id tells the backend when a batch comes again.</summary>
[MessagePackObject]
public sealed record EventBatchDto
{
    /// <summary>So many fit into one call, however long they are.</summary>
    public const int MaxEvents = 50;

    [Key(0)] public Guid BatchId { get; init; }
    [Key(1)] public Guid UserId { get; init; }
    [Key(2)] public Version AppVersion { get; init; }
    [Key(3)] public string OperatingSystem { get; init; }
    [Key(4)] public string CountryCode { get; init; }
    [Key(5)] public IReadOnlyList<AnalyticsEvent> Events { get; init; }
}
