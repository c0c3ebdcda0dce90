using MessagePack;

namespace LiveOps;

/// <summary>Which errors a remote log would take.</summary>
[MessagePackObject]
public sealed record RemoteLogSettings
{
    [Key(0)] public IReadOnlyList<IReadOnlyList<string>>? ErrorFilters { get; init; }
}
