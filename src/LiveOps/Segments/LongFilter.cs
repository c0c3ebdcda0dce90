using MessagePack;

namespace LiveOps;

/// <summary>A condition on a large whole number.</summary>
[MessagePackObject]
public sealed record LongFilter : StructFilter<long>;
