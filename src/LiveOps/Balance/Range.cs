using MessagePack;

namespace LiveOps;

/// <summary>From Min to Max. A range that runs backwards holds nothing.</summary>
[MessagePackObject]
public sealed record Range<T> where T : IComparable<T>
{
    public Range() { }

    public Range(T min, T max) => (Min, Max) = (min, max);

    [Key(0)] public T Min { get; init; }
    [Key(1)] public T Max { get; init; }

    public bool Contains(T value, bool isMaxInclusive = true) =>
        value.CompareTo(Min) >= 0 && (isMaxInclusive ? value.CompareTo(Max) <= 0 : value.CompareTo(Max) < 0);

    public override string ToString() => $"{Min}-{Max}";
}
