namespace LiveOps;

/// <summary>The balance from the documents beside the game. They are read when first asked for, while the game goes on.</summary>
public sealed class PackagedBalance(string folder, TimeProvider time) : IPackagedBalance
{
    readonly Lazy<Task<BalanceDocuments>> _documents =
        new(() => Task.Run(() => BalanceDocuments.Read(folder, time.GetUtcNow().UtcDateTime)));

    public async Task<byte[]?> LoadAsync(string path) => await (await _documents.Value).LoadAsync(path);
}
