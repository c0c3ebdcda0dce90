namespace Features;

/// <summary>Shows cars that the player has got, one load after the other.</summary>
sealed class CarChestShow(MUI ui, Linker level) : ICarChestShow
{
    Task _last = Task.CompletedTask;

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
