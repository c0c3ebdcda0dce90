using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A map that can be watched and not changed.</summary>
public interface IReadOnlyReactiveDictionary<TKey, T> : IReadOnlyDictionary<TKey, T> where TKey : notnull
{
    Changes<T> Changes { get; }
}

/// <summary>A map that tells of its changes.</summary>
public sealed class ReactiveDictionary<TKey, T> : IReadOnlyReactiveDictionary<TKey, T> where TKey : notnull
{
    readonly Dictionary<TKey, T> _items = [];

    public Changes<T> Changes { get; } = new();

    public T this[TKey key]
    {
        get => _items[key];
        set
        {
            var isKnown = _items.ContainsKey(key);
            _items[key] = value;
            if (isKnown)
                Changes.Changing.OnNext(default);
            else
                Changes.Adding.OnNext(value);
        }
    }

    public int Count => _items.Count;
    public IEnumerable<TKey> Keys => _items.Keys;
    public IEnumerable<T> Values => _items.Values;

    public bool ContainsKey(TKey key) => _items.ContainsKey(key);
    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out T value) => _items.TryGetValue(key, out value);
    public IEnumerator<KeyValuePair<TKey, T>> GetEnumerator() => _items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
