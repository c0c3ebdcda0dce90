using MessagePack;

namespace LiveOps;

/// <summary>The ribbon that tells how good a bundle is.</summary>
[MessagePackObject]
public sealed record SaleBadge
{
    [Key(0)] public SaleLabel Label { get; init; }
    [Key(1)] public int Percent { get; init; }
}
