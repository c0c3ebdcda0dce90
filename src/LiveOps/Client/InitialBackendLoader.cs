namespace LiveOps;

/// <summary>Brings the client up to date: the balance, the player, and what the backend announced meanwhile.</summary>
public sealed class InitialBackendLoader(
    BalanceLoader balance, UserLoader users, ApplicationUpdateHandler updates, ClientEventStateRepository eventStates, EventService events,
    OfferStateRepository offers, NewbieEventService newbieEvents, TimeProvider time)
{
    /// <summary>Of the load that began last.</summary>
    public InitialLoadStats LastLoadStats { get; private set; } = new();

    public async Task<bool> LoadAsync(bool isInitial, CancellationToken cancellation = default)
    {
        var stats = LastLoadStats = new();
        var mode = new CallMode(RetriesForever: isInitial, cancellation);
        await LoadBalanceAsync(mode, stats);
        var isLoaded = await LoadUserAsync(isInitial, stats, cancellation);

        // The answer may have put the player into another test, or have announced a newer balance.
        if (await LoadBalanceAsync(mode, stats))
            isLoaded |= await LoadUserAsync(isInitial: false, stats, cancellation);
        cancellation.ThrowIfCancellationRequested();
        if (!isLoaded)
            return false;

        eventStates.Load();
        events.Restore();
        offers.Load();
        await newbieEvents.CheckAsync();
        return true;
    }

    async Task<bool> LoadUserAsync(bool isInitial, InitialLoadStats stats, CancellationToken cancellation)
    {
        var load = users.LoadAsync(isInitial, cancellation);
        var duration = await MeasureAsync(load);
        if (stats.OpenGameCount++ == 0)
            stats.OpenGame = duration;
        else
            stats.OpenGameRepeat += duration;
        return await load;
    }

    /// <summary>True when a new one has come.</summary>
    async Task<bool> LoadBalanceAsync(CallMode mode, InitialLoadStats stats)
    {
        stats.BalanceLoad += await MeasureAsync(balance.LoadAllAsync());
        var update = updates.ProcessUpdatesAsync(mode);
        stats.BalanceDownload += await MeasureAsync(update);
        if (await update is not (> 0 and var bytes))
            return false;
        stats.BalanceDownloadBytes += bytes;
        stats.BalanceLoad += await MeasureAsync(balance.LoadAllAsync(isForceReload: true));
        return true;
    }

    async Task<TimeSpan> MeasureAsync(Task step)
    {
        var start = time.GetTimestamp();
        await step;
        return time.GetElapsedTime(start);
    }
}
