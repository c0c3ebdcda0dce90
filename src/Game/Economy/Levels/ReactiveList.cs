using System.Collections;
using R3;

namespace Game;

/// <summary>A list whose changes can be followed.</summary>
public interface IReadOnlyReactiveList<T> : IReadOnlyList<T>
{
    /// <summary>Each item that is appended from now on.</summary>
    Observable<T> Added { get; }

    /// <summary>Any change: something appended, replaced or removed.</summary>
    Observable<Unit> Changed { get; }
}

/// <inheritdoc/>
public sealed class ReactiveList<T> : IReadOnlyReactiveList<T>
{
    readonly List<T> _items = [];
    readonly Subject<T> _added = new();
    readonly Subject<Unit> _changed = new();

    public int Count => _items.Count;
    public Observable<T> Added => _added;
    public Observable<Unit> Changed => _changed;

    public T this[int index]
    {
        get => _items[index];
        set
        {
            _items[index] = value;
            _changed.OnNext(Unit.Default);
        }
    }

    public void Add(T item)
    {
        _items.Add(item);
        _added.OnNext(item);
        _changed.OnNext(Unit.Default);
    }

    public void RemoveAt(int index)
    {
        _items.RemoveAt(index);
        _changed.OnNext(Unit.Default);
    }

    public void Clear()
    {
        if (_items.Count == 0)
            return;
        _items.Clear();
        _changed.OnNext(Unit.Default);
    }

    public IEnumerator<T> GetEnumerator() => _items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
