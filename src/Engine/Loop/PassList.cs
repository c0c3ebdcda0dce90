namespace Engine;

/// <summary>
/// What a frame calls, in order. Whoever joins during a pass is called from the next one on; whoever leaves isn't
/// called any more, not even in the running pass.
/// </summary>
public sealed class PassList<T> where T : class
{
    readonly List<T?> _items = [];
    int _running;
    bool _holes;

    public int Count { get; private set; }

    public void Add(T item)
    {
        _items.Add(item);
        Count++;
    }

    public void Remove(T item)
    {
        var index = _items.LastIndexOf(item);
        if (index < 0)
            return;
        Count--;
        if (_running == 0)
        {
            _items.RemoveAt(index);
            return;
        }
        _items[index] = null;
        _holes = true;
    }

    public void Run(Action<T> call)
    {
        _running++;
        try
        {
            for (int i = 0, count = _items.Count; i < count; i++)
                if (_items[i] is { } item)
                    call(item);
        }
        finally
        {
            if (--_running == 0 && _holes)
            {
                _items.RemoveAll(item => item is null);
                _holes = false;
            }
        }
    }
}
