namespace Game;

/// <summary>One entry of a map, which balance documents write as a list.</summary>
public sealed class Pair<TKey, TValue> where TKey : notnull
{
    readonly TKey _k = default!;
    readonly TValue _v = default!;

    public TKey Key => _k;
    public TValue Value => _v;
}

/// <summary>Turns lists of pairs into maps.</summary>
public static class PairExt
{
    /// <exception cref="ArgumentException">A key is there twice.</exception>
    public static Dictionary<TKey, TValue> ToMap<TKey, TValue>(this IEnumerable<Pair<TKey, TValue>> pairs) where TKey : notnull =>
        pairs.ToDictionary(pair => pair.Key, pair => pair.Value);

    public static bool HasDoubles<TKey, TValue>(this List<Pair<TKey, TValue>> pairs) where TKey : notnull =>
        pairs.DistinctBy(pair => pair.Key).Count() < pairs.Count;
}
