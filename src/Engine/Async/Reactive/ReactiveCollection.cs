using System.Collections.ObjectModel;

namespace Engine;

/// <summary>A list that can be watched and not changed.</summary>
public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    Changes<int, T> Changes { get; }
}

/// <summary>A list that tells of its changes.</summary>
public sealed class ReactiveCollection<T> : Collection<T>, IReadOnlyReactiveCollection<T>
{
    public ReactiveCollection() { }
    public ReactiveCollection(IEnumerable<T> items) : base([.. items]) { }

    public Changes<int, T> Changes { get; } = new();

    protected override void InsertItem(int index, T item)
    {
        base.InsertItem(index, item);
        Changes.Adding.OnNext(new(index, item));
    }

    protected override void RemoveItem(int index)
    {
        var item = this[index];
        base.RemoveItem(index);
        Changes.Removing.OnNext(new(index, item));
    }

    protected override void SetItem(int index, T item)
    {
        var old = this[index];
        base.SetItem(index, item);
        Changes.Replacing.OnNext(new(index, item, old));
    }

    protected override void ClearItems()
    {
        base.ClearItems();
        Changes.Clearing.OnNext(default);
    }
}
