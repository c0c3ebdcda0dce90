using MessagePack;

namespace LiveOps;

/// <summary>The ad segments, one a tier.</summary>
[MessagePackObject]
public sealed class AdSegmentContainerDto
{
    [Key(0)] public IReadOnlyList<AdSegmentDto>? Segments { get; init; }
}
