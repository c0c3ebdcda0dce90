using MessagePack;

namespace LiveOps;

/// <summary>A condition on a value that can also be more, less or between.</summary>
public abstract record StructFilter<T> : Filter<T> where T : struct, IComparable<T>
{
    [Key(4)] public Range<T>? Range { get; init; }

    public override bool IsMatch(T value) => Condition switch
    {
        FilterCondition.Greater => Compare(value, Value) > 0,
        FilterCondition.GreaterOrEqual => Compare(value, Value) >= 0,
        FilterCondition.Less => Compare(value, Value) < 0,
        FilterCondition.LessOrEqual => Compare(value, Value) <= 0,
        FilterCondition.InRange => (Range ?? throw Unsupported()).Contains(value),
        _ => base.IsMatch(value),
    };
}
