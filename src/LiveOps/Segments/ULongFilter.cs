using MessagePack;

namespace LiveOps;

/// <summary>A condition on a version.</summary>
[MessagePackObject]
public sealed record ULongFilter : StructFilter<ulong>;
