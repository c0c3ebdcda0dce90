using MessagePack;

namespace LiveOps;

/// <summary>A condition on values that belong together: on the event they are of, and on each of them in its place.</summary>
[MessagePackObject]
public sealed record CombinedHashFilter<TFilter, TValue> : IFilter where TFilter : Filter<TValue>
{
    [Key(0)] public FilterType Type { get; init; }
    [Key(1)] public StringHashFilter StringHash { get; init; }
    [Key(2)] public IReadOnlyList<TFilter> Values { get; init; }

    public bool IsMatch(IUserValueProvider provider) => provider.Find(Type) switch
    {
        CombinedHash<TValue> key => IsMatch(key),
        IReadOnlyCollection<CombinedHash<TValue>> keys => IsMatch(keys),
        _ => false,
    };

    /// <summary>A trigger that the game never filled leaves an empty key, which fits nothing.</summary>
    public bool IsMatch(CombinedHash<TValue> key)
    {
        if (key.Values?.Count != Values.Count || !StringHash.IsMatch(key.Hash))
            return false;
        for (var i = 0; i < Values.Count; i++)
            if (!Values[i].IsMatch(key.Values[i]))
                return false;
        return true;
    }

    bool IsMatch(IReadOnlyCollection<CombinedHash<TValue>> keys)
    {
        if (Values is [var only] && only.Condition.IsNegative())
            return keys.All(IsMatch);
        foreach (var filter in Values)
            if (!filter.Condition.IsPositive())
                throw new ArgumentException($"{GetType().Name}: Condition {filter.Condition} is not supported here. Filter: {this}");
        return Values.Count > 0 && keys.Any(IsMatch);
    }
}
