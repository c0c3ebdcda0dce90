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
    public void Files_load_as_what_is_asked_for()
    {
        Assert.Equal(new Level("Nevada", 6), _assets.Load<Level>("levels/a.json"));
        Assert.StartsWith("{ \"Name\"", _assets.Load<string>("levels/a.json"));
        Assert.Equal(0xEF, _assets.Load<byte[]>("levels/a.json")![0]);
        Assert.Equal(["Nevada", "Oregon"], _assets.LoadAll<Level>("levels").Select(level => level.Name));
        Assert.Empty(_assets.LoadAll<Level>("nowhere"));
        Assert.Empty(_reports);
    }

    [Fact]
    public void What_is_missing_or_broken_is_reported_and_absent()
    {
        _temp.Data.WriteText("broken.json", "{");

        Assert.Null(_assets.Load<Level>("nowhere/c.json", required: false));
        Assert.Empty(_reports);
        Assert.Null(_assets.Load<Level>("levels/c.json"));
        Assert.Null(_assets.Load<Level>("broken.json", required: false));
        Assert.Equal(2, _reports.Count);
    }
}
