namespace Engine.Tests;

public sealed class DataFolderTests : IDisposable
{
    readonly TempFolder _temp = new();

    public void Dispose() => _temp.Dispose();

    [Fact]
    public async Task Files_are_replaced_whole_or_not_at_all()
    {
        var folder = _temp.Data.Folder("balance");
        folder.WriteText("v2.dat", "a long first text");
        await folder.WriteAsync("v2.dat", "short"u8.ToArray());
        folder.WriteText("v1.dat", "");
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() =>
            folder.WriteAsync("v2.dat", "never"u8.ToArray(), new(canceled: true)));

        Assert.Equal(["v1.dat", "v2.dat"], folder.List());
        Assert.Equal("short"u8.ToArray(), await folder.ReadAsync("v2.dat"));

        folder.Delete("v2.dat");
        folder.Delete("v2.dat");
        Assert.False(folder.Exists("v2.dat"));
        Assert.Null(folder.Read("v2.dat"));
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/etc/outside")]
    [InlineData("inside/../../outside")]
    [InlineData("")]
    public void No_name_leads_out_of_the_folder(string name) =>
        Assert.Throws<ArgumentException>(() => _temp.Data.WriteText(name, "text"));
}
