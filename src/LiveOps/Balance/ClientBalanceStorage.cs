using MessagePack;
using Microsoft.Extensions.Logging;

namespace LiveOps;

/// <summary>Finds the balance for the player's server test: the last download, else the one that came with the game.</summary>
public sealed class ClientBalanceStorage(IPackagedBalance packaged, LiveOpsFolder folder, ILogger<ClientBalanceStorage> logger)
{
    const string AssetBasePath = "GameBalance";

    readonly string _cacheFolder = Path.Combine(folder.Path, AssetBasePath);

    public async Task<ClientBalanceRaw> LoadFullAsync(string? abTest) => await LoadLocalCacheAsync(abTest) ?? await LoadPackagedAsync(abTest);

    /// <summary>Keeps a download in place of all earlier ones. What cannot be read never gets that far.</summary>
    public async Task SaveLocalCacheAsync(byte[] data, string? abTest)
    {
        BalanceSerializer.Deserialize<ClientBalanceRaw>(data);
        Directory.CreateDirectory(_cacheFolder);
        var file = GetLocalCacheFileName(abTest);
        var unfinished = file + ".new";
        await File.WriteAllBytesAsync(unfinished, data);
        File.Move(unfinished, file, overwrite: true);
        foreach (var other in Directory.EnumerateFiles(_cacheFolder).Where(other => other != file).ToList()) File.Delete(other);
    }

    async Task<ClientBalanceRaw?> LoadLocalCacheAsync(string? abTest)
    {
        try
        {
            var file = GetLocalCacheFileName(abTest);
            return File.Exists(file) ? BalanceSerializer.Deserialize<ClientBalanceRaw>(await File.ReadAllBytesAsync(file)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or MessagePackSerializationException)
        {
            logger.LogCritical(error, "Failed to load local cache");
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
            if (GetAbTestId(abTest) is { Length: > 0 } id) data = await packaged.LoadAsync($"{AssetBasePath}/{id}/{item}");
            if (data is not { Length: > 0 }) data = await packaged.LoadAsync($"{AssetBasePath}/{item}");
            if (data is not { Length: > 0 }) throw new FileNotFoundException($"{item} does not exist");
            balance.Load(item, data);
        }
        return balance;
    }

    string GetLocalCacheFileName(string? abTest) =>
        Path.Combine(_cacheFolder, $"v{ClientBalanceRaw.NetworkVersion}-{GetAbTestId(abTest)}.dat");

    /// <summary>"Prices: High" becomes "pri_hig" and a hash; only letters and digits of the name get into a path.</summary>
    internal static string GetAbTestId(string? abTest)
    {
        if (string.IsNullOrEmpty(abTest)) return "";
        var parts = abTest.Split(": ").Take(2).Select(part => string.Concat(part.Where(char.IsAsciiLetterOrDigit).Take(3)).ToLowerInvariant());
        return $"{string.Join('_', parts)}{abTest.GetDeterministicHashCode()}";
    }
}
