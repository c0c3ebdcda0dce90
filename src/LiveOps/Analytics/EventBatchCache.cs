using Engine;
using MessagePack;

namespace LiveOps;

/// <summary>The batches that the backend doesn't have yet, a file each. Trouble with the disk costs events and nothing else.</summary>
/// <param name="capacity">With more than so many, the oldest go.</param>
public sealed class EventBatchCache(DataFolder cache, int capacity = 500)
{
    static readonly Logger Log = Logger.For<EventBatchCache>();

    const string Folder = "ZbAnalytics";

    readonly Lock _lock = new();

    public void Add(IEnumerable<EventBatchDto> batches) => Use(folder =>
    {
        foreach (var batch in batches)
            folder.Write(GetName(batch), BalanceSerializer.Serialize(batch));
        foreach (var old in folder.List().SkipLast(capacity))
            folder.Delete(old);
    });

    /// <summary>Null when none waits.</summary>
    public EventBatchDto? GetOldest()
    {
        EventBatchDto? oldest = null;
        Use(folder => oldest = folder.List().Select(name => Read(folder, name)).FirstOrDefault(batch => batch is not null));
        return oldest;
    }

    /// <summary>False when it is still there.</summary>
    public bool Remove(EventBatchDto batch) => Use(folder => folder.Delete(GetName(batch)));

    /// <summary>The ids begin with the time at which they were made.</summary>
    static string GetName(EventBatchDto batch) => $"{batch.BatchId:N}.batch";

    /// <summary>A file that is no batch must not hold up those behind it.</summary>
    static EventBatchDto? Read(DataFolder folder, string name)
    {
        try
        {
            if (BalanceSerializer.Deserialize<EventBatchDto?>(folder.Read(name)) is { } batch && GetName(batch) == name)
                return batch;
        }
        catch (MessagePackSerializationException error)
        {
            Log.Warning($"{name} is damaged: {error.Message}");
        }
        folder.Delete(name);
        return null;
    }

    bool Use(Action<DataFolder> work)
    {
        try
        {
            lock (_lock)
                work(cache.Folder(Folder));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Events can't be kept: {error.Message}");
            return false;
        }
    }
}
