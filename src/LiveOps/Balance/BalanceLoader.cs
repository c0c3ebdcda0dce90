using Engine;

namespace LiveOps;

/// <summary>Loads the balance of the player's server test, once for each test unless forced.</summary>
public sealed class BalanceLoader(ClientBalanceRepository balance, ClientBalanceStorage storage, ServerAbTestRepository serverAbTest)
{
    readonly SemaphoreSlim _locker = new(1, 1);
    string? _loadedAbTest;

    bool IsLoaded => balance.VersionDetail.Data is { BalanceVersion: > 0 } && _loadedAbTest == serverAbTest.ActiveTest;

    public async Task LoadAllAsync(bool isForceReload = false)
    {
        await _locker.WaitAsync();
        try
        {
            if (IsLoaded && !isForceReload)
                return;
            var abTest = serverAbTest.ActiveTest;
            balance.SetData(await Background.Run(() => storage.LoadFullAsync(abTest)));
            _loadedAbTest = abTest;
        }
        finally
        {
            _locker.Release();
        }
    }
}
