using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A list that grows while something is made. Its room goes back to the system at once, and never becomes litter in the heap.</summary>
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
            _items = (T*)NativeMemory.Realloc(_items, (nuint)(_capacity = Math.Max(96, _capacity * 2)) * (nuint)sizeof(T));
        _items[Count++] = item;
    }

    public void Shorten(int count) => Count = count;

    /// <summary>Empties it.</summary>
    public void Dispose()
    {
        NativeMemory.Free(_items);
        _items = null;
        _capacity = Count = 0;
    }
}
