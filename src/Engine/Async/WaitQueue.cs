namespace Engine;

/// <summary>Flows whose conditions are looked at once a frame, in the order of waiting.</summary>
sealed class WaitQueue
{
    readonly PassList<Entry> _entries = new();
    readonly Action<Entry> _check;

    public WaitQueue() => _check = Check;

    public Task Add(Func<bool> isOver, CancellationToken token)
    {
        var entry = new Entry(isOver);
        entry.Waiter = new(token, _ => _entries.Remove(entry));
        if (!entry.Waiter.Task.IsCompleted)
            _entries.Add(entry);
        return entry.Waiter.Task;
    }

    public void Check() => _entries.Run(_check);

    public void CancelAll() => _entries.Run(entry =>
    {
        _entries.Remove(entry);
        entry.Waiter.Cancel();
    });

    void Check(Entry entry)
    {
        try
        {
            if (!entry.IsOver())
                return;
        }
        catch (Exception exception)
        {
            _entries.Remove(entry);
            entry.Waiter.Fail(exception);
            return;
        }
        _entries.Remove(entry);
        entry.Waiter.Finish(true);
    }

    sealed class Entry(Func<bool> isOver)
    {
        public Func<bool> IsOver => isOver;
        public Waiter<bool> Waiter { get; set; }
    }
}
