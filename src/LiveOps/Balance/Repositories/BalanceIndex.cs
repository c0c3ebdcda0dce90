using Microsoft.Extensions.Logging;

namespace LiveOps;

/// <summary>Finds the things of the balance by their ids.</summary>
static class BalanceIndex
{
    /// <summary>Of two with the same id the first counts; the other is a fault in the balance, not a reason to stand still.</summary>
    public static Dictionary<TKey, T> ToIndex<TKey, T>(this IEnumerable<T> items, Func<T, TKey> getKey, ILogger logger) where TKey : notnull
    {
        var index = new Dictionary<TKey, T>();
        foreach (var item in items)
            if (!index.TryAdd(getKey(item), item)) logger.LogError("The balance holds {Type} {Id} twice", typeof(T).Name, getKey(item));
        return index;
    }
}
