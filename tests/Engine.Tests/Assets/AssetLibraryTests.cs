namespace Engine.Tests;

public sealed class AssetLibraryTests : IDisposable
{
    sealed record Level(string Name, int Stations);

    readonly TempFolder _temp = new();
    readonly List<string> _reports = [];
    readonly AssetLibrary _assets;

    public AssetLibraryTests()
    {
        _assets = new(_temp.Data.Path, _reports.Add);
        _temp.Data.WriteText("levels/b.json", """{ "Name": "Oregon", "Stations": 9 }""");
        _temp.Data.WriteText("levels/a.json", "\uFEFF{ \"Name\": \"Nevada\", \"Stations\": 6 }");
    }

    public void Dispose() => _temp.Dispose();

    [Fact]
    public async Task Files_load_as_what_is_asked_for()
    {
        Assert.Equal(new Level("Nevada", 6), _assets.Load<Level>("levels/a.json"));
        Assert.StartsWith("{ \"Name\"", await _assets.LoadAsync<string>("levels/a.json"));
        Assert.Equal(0xEF, _assets.Load<byte[]>("levels/a.json")![0]);
        Assert.Equal(["Nevada", "Oregon"], _assets.LoadAll<Level>("levels").Select(level => level.Name));
        Assert.Empty(_assets.LoadAll<Level>("nowhere"));
        Assert.Empty(_reports);
    }

    [Fact]
    public void Code_provides_assets_that_are_built_once()
    {
        _assets.Provide("levels/event", () => new Level("Mars", 1), "events");

        Assert.Same(_assets.Load<Level>("levels/event"), Assert.Single(_assets.LoadAll<Level>("events")));
        Assert.Null(_assets.Load<AssetLibrary>("levels/event"));
        Assert.Single(_reports);
    }

    [Fact]
    public async Task What_is_missing_or_broken_is_reported_and_absent()
    {
        _temp.Data.WriteText("broken.json", "{");

        Assert.Null(_assets.Load<Level>("nowhere/c.json", required: false));
        Assert.Empty(_reports);
        Assert.Null(await _assets.LoadAsync<Level>("levels/c.json"));
        Assert.Null(_assets.Load<Level>("broken.json", required: false));
        Assert.Equal(2, _reports.Count);
    }

    [Fact]
    public async Task A_handle_is_shared_until_its_last_user_releases_it()
    {
        var handle = _assets.Start<byte[]>("levels/a.json");
        Assert.Same(handle, _assets.Start<byte[]>("levels/a.json"));

        Assert.NotNull(await handle.Completion);
        Assert.Equal((true, true, 1, handle.Result!.Length), (handle.IsDone, handle.IsSuccess, handle.Progress, handle.Bytes));

        handle.Release();
        Assert.True(handle.IsValid && handle.IsSuccess);
        handle.Release();
        Assert.False(handle.IsValid || handle.IsSuccess);
        Assert.NotSame(handle, _assets.Start<byte[]>("levels/a.json"));
    }
}
