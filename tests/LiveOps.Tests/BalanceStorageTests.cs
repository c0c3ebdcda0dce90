using Engine;

namespace LiveOps.Tests;

public sealed class BalanceStorageTests : IDisposable, IPackagedBalance
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly Dictionary<string, byte[]> _packaged =
        ClientBalanceRaw.ItemNames.ToDictionary(item => $"GameBalance/{item}", _ => new byte[] { 0xC0 });
    readonly ClientBalanceStorage _storage;

    public BalanceStorageTests()
    {
        _storage = new(this, new DataFolder(_folder));
        Package("GameBalance/VersionDetail", version: 1);
    }

    string[] CacheFiles => Directory.GetFiles(Path.Combine(_folder, "GameBalance"));

    [Fact]
    public async Task The_last_download_comes_before_the_packaged_copy()
    {
        Assert.Equal(1, await LoadVersionAsync(null));
        await _storage.SaveLocalCacheAsync(Download(version: 2), null);
        await _storage.SaveLocalCacheAsync(Download(version: 3), null);
        Assert.Equal(3, await LoadVersionAsync(null));
        Assert.Equal("v1.0.9.10-.dat", Path.GetFileName(Assert.Single(CacheFiles)));
    }

    [Fact]
    public async Task A_test_has_its_own_download_and_changes_single_items()
    {
        await _storage.SaveLocalCacheAsync(Download(version: 2), null);
        Package($"GameBalance/{ClientBalanceStorage.GetAbTestId("Prices: High")}/VersionDetail", version: 5);
        Assert.Equal(5, await LoadVersionAsync("Prices: High"));
        Assert.Equal(1, await LoadVersionAsync("Another"));
        Assert.StartsWith("pri_hig", ClientBalanceStorage.GetAbTestId("Prices: High"));
        Assert.Matches("^[a-z0-9-]+$", ClientBalanceStorage.GetAbTestId("../../x"));
    }

    [Fact]
    public async Task What_cannot_be_read_never_replaces_a_good_download()
    {
        await _storage.SaveLocalCacheAsync(Download(version: 2), null);
        foreach (var useless in new[] { [1, 2, 3], [0xC0], Download(version: 0) })
            await Assert.ThrowsAnyAsync<Exception>(() => _storage.SaveLocalCacheAsync(useless, null));
        Assert.Equal(2, await LoadVersionAsync(null));

        await File.WriteAllBytesAsync(Assert.Single(CacheFiles), [1, 2, 3]);
        Assert.Equal(1, await LoadVersionAsync(null));
    }

    [Fact]
    public async Task A_missing_item_is_named()
    {
        _packaged.Remove("GameBalance/Filter");
        Assert.Contains("Filter", (await Assert.ThrowsAsync<FileNotFoundException>(() => LoadVersionAsync(null))).Message);
    }

    [Fact]
    public async Task The_loader_loads_once_for_each_test()
    {
        var balance = new ClientBalanceRepository();
        var tests = new ServerAbTestRepository();
        var loader = new BalanceLoader(balance, _storage, tests);
        var data = balance.CommonBalance;
        await Task.WhenAll(loader.LoadAllAsync(), loader.LoadAllAsync());
        Assert.NotNull(data.Data);

        Package("GameBalance/VersionDetail", version: 2);
        await loader.LoadAllAsync();
        Assert.Equal(1, balance.VersionDetail.Data!.BalanceVersion);
        await loader.LoadAllAsync(isForceReload: true);
        Assert.Equal(2, balance.VersionDetail.Data!.BalanceVersion);

        Package("GameBalance/VersionDetail", version: 3);
        tests.Update(new() { ServerAbTest = "Prices: High" });
        await loader.LoadAllAsync();
        Assert.Equal(3, balance.VersionDetail.Data!.BalanceVersion);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    Task<byte[]?> IPackagedBalance.LoadAsync(string path) => Task.FromResult(_packaged.GetValueOrDefault(path));

    async Task<int> LoadVersionAsync(string? abTest) => (await _storage.LoadFullAsync(abTest)).VersionDetail!.BalanceVersion;

    void Package(string path, int version) =>
        _packaged[path] = BalanceSerializer.Serialize(new AppVersionDetail { BalanceVersion = version });

    static byte[] Download(int version) =>
        BalanceSerializer.Serialize(new ClientBalanceRaw { VersionDetail = new() { BalanceVersion = version } });
}
