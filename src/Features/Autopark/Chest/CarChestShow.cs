namespace Features;

/// <summary>Shows the player which cars he has got, one load after the other. They are his already.</summary>
sealed class CarChestShow(MUI ui, QueuedEventsController queue, Linker level)
{
    readonly List<AutoparkCarDrop> _kept = [];
    Task _last = Task.CompletedTask;
    int _keptChests;

    /// <summary>Shows cars that have waited for the player, all of them together, when their turn has come.</summary>
    public void ShowLater(IReadOnlyList<AutoparkCarDrop> drops, int chests)
    {
        var isFirst = _kept.Count == 0;
        _kept.AddRange(drops);
        _keptChests += chests;
        if (isFirst && drops.Count > 0)
            queue.AddEvent(new(Urgency.Chest, _ => ShowKept()));
    }

    Task ShowKept()
    {
        var (drops, chests) = (_kept.ToArray(), _keptChests);
        _kept.Clear();
        _keptChests = 0;
        return Show(drops, chests);
    }

    /// <param name="chests">How many chests the cars came out of; 0 for cars that were given as they are.</param>
    public async Task Show(IReadOnlyList<AutoparkCarDrop> drops, int chests)
    {
        if (drops.Count == 0)
            return;
        var before = _last;
        var done = new TaskCompletionSource();
        _last = done.Task;
        try
        {
            await before;
            level.Token.ThrowIfCancellationRequested();
            await ui.ShowModeledWindowByFade<AutoparkChestScreen, CarLoot>(CarLoot.Of(drops, chests)).WaitClosed(level.Token);
        }
        finally
        {
            done.SetResult();
        }
    }
}
