using System.Collections.ObjectModel;

namespace Engine;

/// <summary>A list that can be watched and not changed.</summary>
public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    Changes<T> Changes { get; }
}

/// <summary>A list that tells of its changes.</summary>
public sealed class ReactiveCollection<T> : Collection<T>, IReadOnlyReactiveCollection<T>
{
    public ReactiveCollection() { }
    public ReactiveCollection(IEnumerable<T> items) : base([.. items]) { }

    public Changes<T> Changes { get; } = new();

    protected override void InsertItem(int index, T item)
    {
        base.InsertItem(index, item);
        Changes.Adding.OnNext(item);
    }

    protected override void RemoveItem(int index)
    {
        base.RemoveItem(index);
        Changes.Changing.OnNext(default);
    }

    protected override void SetItem(int index, T item)
    {
        base.SetItem(index, item);
        Changes.Changing.OnNext(default);
    }

    protected override void ClearItems()
    {
        base.ClearItems();
        Changes.Changing.OnNext(default);
    }
}
