namespace LiveOps;

/// <summary>The download of the balance.</summary>
public sealed class GameBalanceApiService(RuntimeServiceProvider provider)
{
    public Task<GameBalanceDto?> GetAsync(Version networkVersion, int expectedBalanceVersion, string? abTest, CallMode mode = default) =>
        provider.CallAsync<Arguments<Version, int, string?>, GameBalanceDto>(
            "IGameBalanceApiService/GetAsync", new(networkVersion, expectedBalanceVersion, abTest), mode);
}
