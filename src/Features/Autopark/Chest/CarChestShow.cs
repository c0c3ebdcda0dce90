namespace Features;

/// <summary>Shows the player which cars he has got, one load after the other. They are his already.</summary>
sealed class CarChestShow(MUI ui, Linker level)
{
    Task _last = Task.CompletedTask;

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
