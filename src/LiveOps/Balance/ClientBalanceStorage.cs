using Engine;
using MessagePack;

namespace LiveOps;

/// <summary>Finds the balance for the player's server test: the last download, else the one that came with the game.</summary>
public sealed class ClientBalanceStorage(IPackagedBalance packaged, DataFolder folder)
{
    static readonly Logger Log = Logger.For<ClientBalanceStorage>();

    const string AssetBasePath = "GameBalance";

    readonly DataFolder _cache = folder.Folder(AssetBasePath);

    public async Task<ClientBalanceRaw> LoadFullAsync(string? abTest) =>
        await LoadLocalCacheAsync(abTest) ?? await LoadPackagedAsync(abTest);

    /// <summary>Keeps a download in place of all earlier ones. One that can't be read is refused.</summary>
    public async Task SaveLocalCacheAsync(byte[] data, string? abTest)
    {
        Decode(data);
        var name = GetLocalCacheFileName(abTest);
        await _cache.WriteAsync(name, data);
        foreach (var other in _cache.List().Where(other => other != name))
            _cache.Delete(other);
    }

    async Task<ClientBalanceRaw?> LoadLocalCacheAsync(string? abTest)
    {
        try
        {
            var data = await _cache.ReadAsync(GetLocalCacheFileName(abTest));
            return data is null ? null : Decode(data);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or MessagePackSerializationException)
        {
            Log.Error(error, "Failed to load local cache");
            return null;
        }
    }

    /// <summary>Items that the test doesn't change stand in the common folder.</summary>
    async Task<ClientBalanceRaw> LoadPackagedAsync(string? abTest)
    {
        var balance = new ClientBalanceRaw();
        foreach (var item in ClientBalanceRaw.ItemNames)
        {
            byte[]? data = null;
            if (GetAbTestId(abTest) is { Length: > 0 } id)
                data = await packaged.LoadAsync($"{AssetBasePath}/{id}/{item}");
            if (data is not { Length: > 0 })
                data = await packaged.LoadAsync($"{AssetBasePath}/{item}");
            if (data is not { Length: > 0 })
                throw new FileNotFoundException($"{item} does not exist");
            balance.Load(item, data);
        }
        return balance;
    }

    /// <summary>Refuses a balance without a version. If that were kept, the client couldn't start until somebody deleted it.</summary>
    static ClientBalanceRaw Decode(byte[] data) =>
        BalanceSerializer.Deserialize<ClientBalanceRaw?>(data) is { VersionDetail.BalanceVersion: > 0 } balance
            ? balance
            : throw new MessagePackSerializationException("The balance has no version");

    static string GetLocalCacheFileName(string? abTest) => $"v{ClientBalanceRaw.NetworkVersion}-{GetAbTestId(abTest)}.dat";

    /// <summary>"Prices: High" becomes "pri_hig" and a hash; only letters and digits of the name get into a path.</summary>
    internal static string GetAbTestId(string? abTest)
    {
        if (string.IsNullOrEmpty(abTest))
            return "";
        var parts = abTest.Split(": ").Take(2)
            .Select(part => string.Concat(part.Where(char.IsAsciiLetterOrDigit).Take(3)).ToLowerInvariant());
        return $"{string.Join('_', parts)}{abTest.GetDeterministicHashCode()}";
    }
}
