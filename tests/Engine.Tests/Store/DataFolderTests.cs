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

    [Fact]
    public async Task A_file_that_something_holds_for_a_moment_is_written_all_the_same()
    {
        _temp.Data.WriteText("save", "old");
        Task later;
        using (File.Open(Path.Combine(_temp.Data.Path, "save.new"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            later = _temp.Data.WriteAsync("save", "new"u8.ToArray());
            // Not Task.Delay: on a busy machine, a task that waits for a free thread may let go too late.
            Thread.Sleep(100);
            Assert.False(later.IsCompleted);
        }
        await later;
        Assert.Equal("new", _temp.Data.ReadText("save"));
    }

    [Fact]
    public void A_file_in_the_place_of_a_folder_is_put_aside()
    {
        _temp.Data.WriteText("cache", "mine");
        _temp.Data.Folder("cache").WriteText("entry", "text");
        Assert.Equal("mine", _temp.Data.ReadText("cache.unreadable"));
    }

    [Fact]
    public void Nobody_else_on_the_machine_reads_the_players_files()
    {
        if (OperatingSystem.IsWindows())
            return;
        var folder = _temp.Data.Folder("private");
        folder.WriteText("save", "secret");
        Assert.Equal((UnixFileMode)0x1C0, File.GetUnixFileMode(folder.Path));
        Assert.Equal((UnixFileMode)0x180, File.GetUnixFileMode(Path.Combine(folder.Path, "save")));
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/etc/outside")]
    [InlineData("inside/../../outside")]
    [InlineData("")]
    public void No_name_leads_out_of_the_folder(string name) =>
        Assert.Throws<ArgumentException>(() => _temp.Data.WriteText(name, "text"));
}
