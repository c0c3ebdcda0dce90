using MessagePack;

namespace LiveOps;

/// <summary>A condition on a whole number, a date, a span or a yes.</summary>
[MessagePackObject]
public sealed record IntFilter : StructFilter<int>;
