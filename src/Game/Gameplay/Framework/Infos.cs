namespace Game;

/// <summary>All infos of a level that are enabled now, by type, and the news of those that come and go.</summary>
public sealed class Infos
{
    static readonly Logger Log = Logger.For<Infos>();

    readonly Dictionary<Type, object> _lists = [];

    /// <summary>In the order in which they were enabled. The list is live.</summary>
    public IReadOnlyList<T> All<T>() where T : BaseInfo<T> => Of<T>().Items;

    internal void Add<T>(T info) where T : BaseInfo<T>
    {
        var list = Of<T>();
        list.Items.Add(info);
        Tell(list.Added, info);
    }

    internal void Remove<T>(T info) where T : BaseInfo<T>
    {
        var list = Of<T>();
        if (list.Items.Remove(info))
            Tell(list.Removed, info);
    }

    internal InfoList<T> Of<T>() where T : BaseInfo<T> =>
        (InfoList<T>)(_lists.TryGetValue(typeof(T), out var list) ? list : _lists[typeof(T)] = new InfoList<T>());

    /// <summary>One failing system doesn't keep the news from the others.</summary>
    static void Tell<T>(List<Action<T>> listeners, T info)
    {
        foreach (var listener in listeners.ToArray())
            Guard(listener, info);
    }

    internal static void Guard<T>(Action<T> listener, T info)
    {
        try
        {
            listener(info);
        }
        catch (Exception exception)
        {
            Log.Error(exception, info?.ToString());
        }
    }

    internal sealed class InfoList<T>
    {
        public List<T> Items { get; } = [];
        public List<Action<T>> Added { get; } = [];
        public List<Action<T>> Removed { get; } = [];
    }
}
