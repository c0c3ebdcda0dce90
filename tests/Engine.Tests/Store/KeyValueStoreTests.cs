namespace Engine.Tests;

public sealed class KeyValueStoreTests : IDisposable
{
    readonly TempFolder _temp = new();
    readonly List<string> _reports = [];

    public void Dispose() => _temp.Dispose();

    KeyValueStore Open() => new(_temp.Data, "save", _reports.Add);

    string SaveFile => Path.Combine(_temp.Data.Path, "save");

    [Fact]
    public void Everything_saved_is_there_after_a_restart()
    {
        var store = Open();
        store.SetInt("level", -3);
        store.SetFloat("volume", .1f);
        store.SetString("name", "José \"the wheel\" 🚗");
        store.SetInt("gone", 1);
        Assert.True(store.Save());
        store.Delete("gone");
        store.SetInt("volume", 2);
        Assert.True(store.Save());
        store.SetInt("unsaved", 1);

        store = Open();

        Assert.Equal(-3, store.GetInt("level"));
        Assert.Equal("José \"the wheel\" 🚗", store.GetString("name"));
        Assert.Equal(2, store.GetInt("volume"));
        Assert.Equal(.5f, store.GetFloat("volume", .5f));
        Assert.False(store.Has("gone"));
        Assert.False(store.Has("unsaved"));
        Assert.Empty(_reports);
    }

    [Fact]
    public void Only_changes_are_written()
    {
        var store = Open();
        store.SetInt("gems", 5);
        store.Save();
        File.Delete(SaveFile);

        store.SetInt("gems", 5);
        store.Delete("absent");
        store.Save();

        Assert.False(File.Exists(SaveFile));
    }

    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "empty", _ => [] },
        { "cut short", content => content[..^1] },
        { "garbage", content => [.. content.Select((_, i) => (byte)(i * 31))] },
        { "one bit", content => [.. content[..^1], (byte)(content[^1] ^ 1)] },
    };

    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void A_damaged_file_gives_way_to_the_last_good_one(string kind, Func<byte[], byte[]> damage)
    {
        var store = Open();
        for (var gems = 1; gems <= 2; gems++)
        {
            store.SetInt("gems", gems);
            store.Save();
        }
        void Damage() => File.WriteAllBytes(SaveFile, damage(File.ReadAllBytes(SaveFile)));
        Damage();

        store = Open();
        Assert.True(store.GetInt("gems") == 1, kind);
        Assert.Single(_reports);

        // The damaged file must not become the last good one.
        store.SetInt("gems", 3);
        store.Save();
        Damage();
        Assert.Equal(1, Open().GetInt("gems"));
    }

    [Fact]
    public void What_cannot_be_read_at_all_is_kept_for_somebody_who_can()
    {
        var lost = new List<string>();
        for (var round = 0; round < 2; round++)
        {
            File.WriteAllText(SaveFile, $"damaged {round}");
            File.WriteAllText(SaveFile + ".last", "damaged too");
            var store = Open();
            lost.Add(store.LostFile!);
            store.SetInt("gems", 1);
            store.Save();
            store.SetInt("gems", 2);
            store.Save();
        }
        Assert.Equal(["damaged 0", "damaged 1"], lost.Select(File.ReadAllText));
        Assert.Null(Open().LostFile);
    }

    [Fact]
    public void A_failed_save_is_reported_and_stays_pending()
    {
        var store = Open();
        store.SetInt("gems", 5);
        var obstacle = Directory.CreateDirectory(SaveFile);
        Assert.False(store.Save());
        Assert.False(store.Save());
        Assert.Equal((new(SaveFile, IsDiskFull: false, Failures: 2), 2), (store.Trouble, _reports.Count));

        obstacle.Delete();

        Assert.True(store.Save());
        Assert.Null(store.Trouble);
        Assert.Equal(5, Open().GetInt("gems"));
    }

    [Fact]
    public void A_process_killed_while_saving_loses_nothing_it_had_saved()
    {
        for (var round = 0; round < 6; round++)
        {
            var saved = SavingProcess.RunAndKill(_temp.Data.Path, TimeSpan.FromMilliseconds(20 + 17 * round));

            var store = Open();

            Assert.InRange(store.GetInt("first"), saved, saved + 1);
            Assert.Equal(store.GetInt("first"), store.GetInt("last"));
            Assert.Empty(_reports);
        }
    }

    [Fact]
    public void Threads_write_and_save_at_once()
    {
        var store = Open();
        Parallel.For(0, 2000, i =>
        {
            store.SetInt($"key{i}", i);
            if (i % 100 == 0)
                store.Save();
        });
        store.Save();

        store = Open();
        Assert.All(Enumerable.Range(0, 2000), i => Assert.Equal(i, store.GetInt($"key{i}", -1)));
    }
}
