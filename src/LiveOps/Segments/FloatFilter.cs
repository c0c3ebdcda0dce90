using MessagePack;

namespace LiveOps;

/// <summary>A condition on a price; prices that differ by less than a hundredth of a cent are equal.</summary>
[MessagePackObject]
public sealed record FloatFilter : StructFilter<float>
{
    protected override int Compare(float first, float second) => first.AlmostEquals(second) ? 0 : first.CompareTo(second);
}
