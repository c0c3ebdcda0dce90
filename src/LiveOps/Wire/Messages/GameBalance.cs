using MessagePack;

namespace LiveOps;

/// <summary>The download of the balance.</summary>
public sealed class GameBalanceApiService(RuntimeServiceProvider provider)
{
    public Task<GameBalanceDto?> GetAsync(Version networkVersion, int expectedBalanceVersion, string? abTest, CallMode mode = default) =>
        provider.CallAsync<Arguments<Version, int, string?>, GameBalanceDto>(
            "IGameBalanceApiService/GetAsync", new(networkVersion, expectedBalanceVersion, abTest), mode);
}

/// <summary>A downloaded balance; no data means that the backend has none to give.</summary>
[MessagePackObject]
public sealed class GameBalanceDto
{
    [Key(0)] public Version? NetworkVersion { get; init; }
    [Key(1)] public int BalanceVersion { get; init; }
    [Key(2)] public byte[]? Data { get; init; }
}
