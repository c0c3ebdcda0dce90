namespace LiveOps;

/// <summary>Brings the client up to date: the balance, the player, and what the backend announced meanwhile.</summary>
public sealed class InitialBackendLoader(
    BalanceLoader balance, UserLoader users, ApplicationUpdateHandler updates, ClientEventStateRepository eventStates, EventService events,
    OfferStateRepository offers)
{
    public async Task<bool> LoadAsync(bool isInitial, CancellationToken cancellation = default)
    {
        await LoadBalanceAsync();
        var isLoaded = await users.LoadAsync(isInitial, cancellation);

        // The answer may have put the player into another test, or have announced a newer balance.
        if (await LoadBalanceAsync()) isLoaded |= await users.LoadAsync(isInitial: false, cancellation);
        if (!isLoaded) return false;

        eventStates.Load();
        events.Restore();
        offers.Load();
        return true;
    }

    async Task<bool> LoadBalanceAsync()
    {
        await balance.LoadAllAsync();
        if (!await updates.ProcessUpdatesAsync()) return false;
        await balance.LoadAllAsync(isForceReload: true);
        return true;
    }
}
