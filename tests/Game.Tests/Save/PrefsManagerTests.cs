namespace Game.Tests;

public sealed class PrefsManagerTests : IDisposable
{
    readonly SavingStore _store = new();
    readonly SavedGame _game;

    public PrefsManagerTests() => _game = new(_store);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Writes_reach_the_disk_in_batches()
    {
        PrefsManager.SetInt("a", 1);
        Assert.Equal(1, _store.Saves);

        PrefsManager.SetInt("a", 2);
        PrefsManager.DeleteKey("b");
        Assert.Equal(1, _store.Saves);
        Assert.Equal(2, PrefsManager.GetInt("a"));

        _game.Play(5.1);
        PrefsManager.SetInt("a", 3);
        Assert.Equal(2, _store.Saves);

        PrefsManager.SetInt("a", 4);
        PrefsManager.ForceSave();
        Assert.Equal(3, _store.Saves);
    }

    [Fact]
    public void While_blocked_nothing_changes_until_the_restart()
    {
        PrefsManager.SetInt("gems", 5);
        PrefsManager.BlockWriting = true;

        PrefsManager.SetInt("gems", 1);
        PrefsManager.DeleteKey("gems");
        Assert.Equal(5, PrefsManager.GetInt("gems"));

        PrefsManager.Dispose();
        PrefsManager.SetInt("gems", 1);
        Assert.Equal(1, PrefsManager.GetInt("gems"));
    }

    [Theory]
    [InlineData(1234.56789, 1234.5679)]
    [InlineData(.00004, 0)]
    [InlineData(1e41, 1e41)]
    [InlineData(double.PositiveInfinity, -1)]
    public void Doubles_keep_four_decimals(double written, double read)
    {
        PrefsManager.SetDouble("money", written);
        Assert.Equal(read, PrefsManager.GetDouble("money", -1));
    }

    /// <summary>Old saves and the backend have them so, and for some lessons that are over, the last step.</summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(1, true, true)]
    [InlineData(2, true, false)]
    public void Yes_and_no_are_kept_as_numbers(int saved, bool isOver, bool isOn)
    {
        PrefsManager.SetInt("answer", saved);
        Assert.Equal((isOver, isOn), (PrefsManager.GetBool("answer"), PrefsManager.GetBool("answer", true)));
        PrefsManager.SetBool("answer", isOver);
        Assert.Equal(isOver ? 1 : 0, PrefsManager.GetInt("answer"));
    }

    [Fact]
    public void What_cannot_be_read_gives_the_fallback()
    {
        PrefsManager.SetString("text", "{broken");
        Assert.Equal(7, PrefsManager.GetDouble("text", 7));
        Assert.Empty(PrefsManager.GetRecord<ListWrapper<int>>("text").List);
    }

    [Fact]
    public void Unknown_keys_and_wrong_types_are_reported()
    {
        using var log = new ErrorLog();
        PrefsManager.SetApprovedKeys(new Dictionary<string, PrefKeyType> { ["level"] = PrefKeyType.Int });

        PrefsManager.SetInt("level", 3);
        PrefsManager.SetInt("levle", 3);
        PrefsManager.GetString("level");

        Assert.Equal(2, log.Errors.Count(error => error.Contains("levle Type: Int") || error.Contains("level Type: String")));
    }

    [Fact]
    public void The_player_keeps_his_id()
    {
        var id = PrefsManager.UserId;
        PrefsManager.Dispose();
        Assert.Equal(id, PrefsManager.UserId);
    }

    sealed class SavingStore : MemoryStore
    {
        public int Saves { get; private set; }

        public override bool Save()
        {
            Saves++;
            return true;
        }
    }
}
