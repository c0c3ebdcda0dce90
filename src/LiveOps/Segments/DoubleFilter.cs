using MessagePack;

namespace LiveOps;

/// <summary>A condition on a fine number.</summary>
[MessagePackObject]
public sealed record DoubleFilter : StructFilter<double>
{
    protected override int Compare(double first, double second) => first.AlmostEquals(second) ? 0 : first.CompareTo(second);
}
