using MessagePack;

namespace LiveOps;

/// <summary>A condition on an id. The hashes decide; the texts are for people.</summary>
[MessagePackObject]
public sealed record StringHashFilter : StructFilter<int>
{
    [Key(5)] public string? ValueStr { get; init; }
    [Key(6)] public IReadOnlyList<string>? ListStr { get; init; }
}
