using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A list for the time of a piece of work. Its memory goes back to the system at once, instead of waiting for the garbage collector.
/// </summary>
sealed unsafe class Pile<T> : IDisposable where T : unmanaged
{
    T* _items;
    int _capacity;

    ~Pile() => Dispose();

    public int Count { get; private set; }

    public Span<T> Span => new(_items, Count);

    public void Add(in T item)
    {
        if (Count == _capacity)
            Grow(Math.Max(96, _capacity * 2));
        _items[Count++] = item;
    }

    public void Shorten(int count) => Count = count;

    public void Dispose()
    {
        NativeMemory.Free(_items);
        _items = null;
        _capacity = Count = 0;
    }

    /// <summary>When there is no more memory, this throws before it changes anything.</summary>
    void Grow(int capacity)
    {
        _items = (T*)NativeMemory.Realloc(_items, (nuint)capacity * (nuint)sizeof(T));
        _capacity = capacity;
    }
}
