using System.Text;

namespace Game.Tests;

public sealed class ProfileTests : IDisposable, IKnownQuests
{
    const string Quest = "Quests_Key_7abb8115-09d2-47f3-870f-0577edef6bf9";

    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    IEnumerable<string> IKnownQuests.Ids => [Quest];

    PrefComposer Composer()
    {
        var composer = new PrefComposer(new([this]), []);
        composer.OnAwake();
        return composer;
    }

    /// <summary>Writes a value for every key. Keys that the profile shortens get real records.</summary>
    static void FillSave()
    {
        foreach (var (key, i) in PrefKeys.All.Select((key, i) => (key, i + 1)))
            switch (key.Type)
            {
                case PrefKeyType.Int:
                    PrefsManager.SetInt(key.Name, -i);
                    break;
                case PrefKeyType.Float:
                    PrefsManager.SetFloat(key.Name, i / 7f);
                    break;
                case PrefKeyType.Double:
                    PrefsManager.SetDouble(key.Name, 1234567.89 * Math.Pow(10, i));
                    break;
                default:
                    PrefsManager.SetString(key.Name, Record(key.Coder) is { } record ? Records.ToText(record) : $"{{\"no\":{i}}}");
                    break;
            }
        PrefsManager.SetString(PrefKeys.NickName, "José \"the wheel\" 🚗");
        PrefsManager.SetString(PrefKeys.Guid, Guid.NewGuid().ToString());
        PrefsManager.SetInt(PrefKeys.LevelNumber, 3);
    }

    static object? Record(Type? coder) => coder?.Name switch
    {
        nameof(FastLevelStatsCoder) => new FastChangingLevelStatsJson { Money = 1.2345678901e173 },
        nameof(SlowLevelStatsCoder) => new SlowlyChangingLevelStatsJsonNew
        {
            UpgradedStationStats = { [StationType.CarService] = new() { UpgradedLevelNumber = 25, AssignedManagers = ["m1"], Renovated = true } },
            UnlockableObjects = { [4] = 2 },
            LevelID = "nevada_1",
        },
        nameof(LevelUpgradesCoder) => new ListWrapper<LevelUpgradeData>([new() { IsCompleted = true }, new()]),
        nameof(VaultBuffCoder) => new VaultBuffPersistentState { Available = true, CurrentLevelIndex = 2, CurrentCollectedAmount = 5 },
        nameof(VaultForgeCoder) => new VaultForgeSavedData { _savedData = { ["a"] = 3 }, _viewingData = { ["a"] = true, ["b"] = false } },
        nameof(LevelQuestCoder) => new LevelQuestPersistentState { CurrentQuestsData = { ["q1"] = 3 }, CurrentChapterIndex = 2, PromisedMoney = { ["q1"] = 4e9 } },
        nameof(HybridSoftShopCoder) => new HESoftShopPlacementSavedDataList { _placementData = { ["p1"] = new() { _currentAvailableAmount = 4 } } },
        nameof(QuestCoder) => new AllQuestsSavedDataOptimized { _cmp = [Quest, "short", "7 signs", "=6 more", "an unknown quest"], _prg = [new() { Key = Quest, Prc = "12" }] },
        nameof(DigDataCoder) => new DigLevelSavedData
        {
            _allSavedData = [new() { _cells = [new() { x = 2, y = 5 }], _cellStatuses = [1], _cellMaxHp = [3], _rotated = true }],
            _levelIndex = 4,
            _pingedStart = true,
        },
        _ => null,
    };

    [Fact]
    public void An_empty_store_takes_over_a_full_save_key_by_key()
    {
        FillSave();
        var saved = Composer().GetAllSavedData();
        var profile = Composer().MakeProfile();

        using var other = new SavedGame();
        var composer = Composer();
        Assert.True(composer.TryTakeCloudKeys(profile));

        var travelling = PrefKeys.All.Where(key => key.ShortName.Length > 0).Select(key => key.Name);
        var taken = composer.GetAllSavedData();
        Assert.All(travelling, key => Assert.Equal(saved[key], taken[key]));
        Assert.True(taken.Count > 250);
        Assert.All(profile, letter => Assert.InRange(letter, 32, 126));
    }

    [Fact]
    public void Money_and_names_of_other_versions_are_understood()
    {
        using var player = new Newcomer();
        var (composer, profiles) = (player.Game.Root!.Get<PrefComposer>(), player.Game.Root.Get<UserProfileManager>());
        (string Name, string Value, string Key, string Saved)[] cases =
        [
            ("LvlSttCrFs", "1.23M", PrefKeys.CoreLevelStatsFast, """{"Money":1230000}"""),
            ("CrMnCsh", "12.3K", PrefKeys.CoreMoneyCashKey, "12300.0000"),
            ("TnksMnCsh", "2.5aa", "TanksLevelEventKey_LevelEventMoneyCashPref", "2500000000000000.0000"),
            ("MafiaOfflineTimerCache", "7.25", "MafiaOfflineTimerCache", "7.25"),
            ("GRTutEnd", "1", "GoldRushTutorialEnded", "1"),
        ];
        var profile = cases.Select(known => (known.Name, known.Value)).Concat([("Guid", "player"), ("LvlNum", "3")]).ToDictionary();

        Assert.True(composer.TryTakeCloudKeys(Encoding.ASCII.GetBytes(Json.ToText(profile))));
        Assert.Equal(cases.Select(known => known.Saved), cases.Select(known => composer.GetAllSavedData()[known.Key]));
        Assert.Distinct(composer.AllKeys.Keys.Select(profiles.GetOptimizedKey).Where(name => !string.IsNullOrEmpty(name)));
    }

    [Fact]
    public void What_the_profile_lacks_is_deleted_and_the_device_stays_itself()
    {
        PrefsManager.SetString(PrefKeys.Guid, "player");
        PrefsManager.SetInt(PrefKeys.LevelNumber, 3);
        var profile = Composer().MakeProfile();
        PrefsManager.Device.SetInt(PrefKeys.SavedFps, 30);
        PrefsManager.SetInt(PrefKeys.BourbonAmountKey, 3);

        Assert.True(Composer().TryTakeCloudKeys(profile));

        Assert.False(PrefsManager.HasKey(PrefKeys.BourbonAmountKey));
        Assert.Equal(30, PrefsManager.Device.GetInt(PrefKeys.SavedFps));
        PrefsManager.SetInt(PrefKeys.LevelNumber, 9);
        Assert.Equal(3, PrefsManager.GetInt(PrefKeys.LevelNumber));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("null")]
    [InlineData("""{"Guid":"player"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"three"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"-1"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"2147483647"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"3","SessNum":"99999999999"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"3","TtlInc":"much"}""")]
    [InlineData("""{"Guid":"player","LvlNum":"3","LvlSttCrSl":"{"}""")]
    public void A_damaged_profile_leaves_the_save_alone(string profile)
    {
        PrefsManager.SetInt(PrefKeys.SessionNumber, 5);

        Assert.False(Composer().TryTakeCloudKeys(Encoding.ASCII.GetBytes(profile)));

        Assert.False(PrefsManager.BlockWriting);
        Assert.Equal(5, PrefsManager.GetInt(PrefKeys.SessionNumber));
    }

    [Fact]
    public void A_developer_gets_what_can_be_read_of_a_damaged_profile()
    {
        PrefsManager.SetInt(PrefKeys.SessionNumber, 5);

        Assert.True(Composer().TryTakeCloudKeys("""{"LvlNum":"3","SessNum":"99999999999"}"""u8, isForced: true));

        Assert.Equal((3, false), (PrefsManager.GetInt(PrefKeys.LevelNumber), PrefsManager.HasKey(PrefKeys.SessionNumber)));
    }
}
