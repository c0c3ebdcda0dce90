using Engine;

namespace LiveOps;

/// <summary>The balance that came with the game.</summary>
public interface IPackagedBalance
{
    /// <summary>The bytes of one item by its path, such as "GameBalance/Filter"; null when there is none.</summary>
    Task<byte[]?> LoadAsync(string path);
}

/// <summary>The balance from the documents beside the game. They are read when first asked for, while the game goes on.</summary>
public sealed class PackagedBalance(TimeProvider time, DataFolder? cache = null) : IPackagedBalance
{
    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "assets/balance/live-ops");

    readonly Lazy<Task<BalanceDocuments>> _documents = new(() => Task.Run(() => BalanceDocuments.Read(Folder, time.GetUtcNow().UtcDateTime, cache)));

    public async Task<byte[]?> LoadAsync(string path) => await (await _documents.Value).LoadAsync(path);
}
