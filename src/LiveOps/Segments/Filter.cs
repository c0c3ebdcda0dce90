/*
 * Tests a player's value against one condition of a rule. IsMatch(provider) looks the value up by
 * Type and hands a single value or a collection to the matching overload; the collection overload
 * judges its items one by one through the single one. Equality and list membership both go through
 * Compare, so a subclass that overrides it, as DoubleFilter does for near-equal numbers, changes
 * both.
 */
using MessagePack;

namespace LiveOps;

/// <summary>A condition on one kind of value.</summary>
public abstract record Filter<T> : IFilter
{
    [Key(0)] public FilterType Type { get; init; }
    [Key(1)] public FilterCondition Condition { get; init; }
    [Key(2)] public T Value { get; init; }
    [Key(3)] public IReadOnlyList<T>? List { get; init; }

    /// <summary>A player without a value fits no condition, not even a negative one.</summary>
    public bool IsMatch(IUserValueProvider provider) => provider.Find(Type) switch
    {
        T value => IsMatch(value),
        IReadOnlyCollection<T> values => IsMatch(values),
        _ => false,
    };

    /// <summary>
    /// An empty collection fails a positive condition and passes a negative one. With NotEqual 5,
    /// the values 3 and 5 fail, because the 5 decides.
    /// </summary>
    public bool IsMatch(IReadOnlyCollection<T> values)
    {
        if (!Condition.IsPositive() && !Condition.IsNegative())
            throw Unsupported();
        foreach (var value in values)
            if (IsMatch(value) == Condition.IsPositive())
                return Condition.IsPositive();
        return Condition.IsNegative();
    }

    public virtual bool IsMatch(T value) => Condition switch
    {
        FilterCondition.Equal => Compare(Value, value) == 0,
        FilterCondition.NotEqual => Compare(Value, value) != 0,
        FilterCondition.InList => IsListed(value),
        FilterCondition.NotInList => !IsListed(value),
        _ => throw Unsupported(),
    };

    protected virtual int Compare(T first, T second) => Comparer<T>.Default.Compare(first, second);

    protected ArgumentException Unsupported() =>
        new($"{GetType().Name}: Not supported filter condition: {Condition}. Filter: {this}");

    bool IsListed(T value)
    {
        // Throws on an empty list, since NotInList would otherwise fit everyone.
        if (List is not { Count: > 0 })
            throw new ArgumentException($"{GetType().Name}: List is empty for condition type: {Condition}. Filter: {this}");
        foreach (var item in List)
            if (Compare(item, value) == 0)
                return true;
        return false;
    }
}
