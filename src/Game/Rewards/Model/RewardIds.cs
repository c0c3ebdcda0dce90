namespace Game;

/// <summary>Which reward stands for which thing of a feature, and the other way round.</summary>
public sealed class RewardIds<TKey> where TKey : notnull
{
    readonly Dictionary<TKey, RewardId> _ids = [];
    readonly Dictionary<RewardId, TKey> _keys = [];

    public RewardIds(IEnumerable<(TKey Key, RewardId Id)> pairs)
    {
        foreach (var (key, id) in pairs)
        {
            _ids.Add(key, id);
            _keys.TryAdd(id, key);
        }
    }

    public RewardId this[TKey key] => _ids[key];

    /// <summary>None when it isn't one of these things.</summary>
    public RewardId Find(TKey key) => _ids.GetValueOrDefault(key);

    public bool Contains(RewardId id) => _keys.ContainsKey(id);

    /// <exception cref="KeyNotFoundException">The reward is none of these things.</exception>
    public TKey KeyOf(RewardId id) => _keys.TryGetValue(id, out var key) ? key : throw new KeyNotFoundException($"can't find key for value {id}");
}
