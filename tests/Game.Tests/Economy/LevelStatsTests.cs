using R3;

namespace Game.Tests;

public sealed class LevelStatsTests : IDisposable
{
    static readonly StationId Oasis = new(StationType.Dynamic, "oasis");

    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_level_has_empty_lots_and_its_start_money()
    {
        var stats = new TestLevel().Open().Stats;

        Assert.Equal(100, stats.CurrentAmount);
        Assert.Equal([StationType.GasStation, StationType.Toilet], stats.Stations.Keys);
        Assert.True(MLevelStats.IsNewPlayer);
        Assert.Equal(0, MLevelStats.GetZoneIDStatic());
    }

    [Fact]
    public void A_level_goes_on_where_the_player_left_it()
    {
        var level = new TestLevel { Stations = [StationType.GasStation, Oasis] };
        var keys = LevelKeys.OfEvent("Tanks");
        var before = level.Open(keys).Stats;

        before.SetStationLevel(StationType.GasStation, 7);
        before.SetStationLevel(Oasis, 3);
        before.GetStat(Oasis).AddManagerToAssigned("lily");
        before.GetStat(Oasis).Renovated.Value = true;
        before.UpdateObject(2, 1);
        before.IncreaseInvestorSeenAmount();
        before.AddMoney(23.AsSafeDouble());
        _game.Play(1.1);

        var after = level.Open(keys).Stats;
        Assert.Equal(7, after.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
        Assert.Equal(3, after.GetStat(Oasis).UpgradedLevelNumber.Value);
        Assert.Equal(["lily"], after.GetStat(Oasis).AssignedManagers);
        Assert.True(after.GetStat(Oasis).Renovated.Value);
        Assert.Equal(1, after.UnlockedObjects[2]);
        Assert.Equal(1, after.InvestorSeenAmount.CurrentValue);
        Assert.Equal(123, after.CurrentAmount);
        Assert.False(PrefsManager.HasKey(LevelKeys.Core.Slow));
    }

    [Fact]
    public void A_fortune_beyond_all_numbers_can_be_spent_all_the_same()
    {
        new TestLevel().Open();
        PrefsManager.SetString(LevelKeys.Core.Fast, """{"Money":1e999}""");
        Assert.Equal(1e41, new TestLevel().Open().Stats.CurrentAmount);
    }

    [Fact]
    public void A_finished_level_leaves_nothing_behind()
    {
        var level = new TestLevel().Open();
        level.OnLevelUpped();

        level.Stats.SetStationLevel(StationType.GasStation, 5);
        level.Stats.AddMoney(1000.AsSafeDouble());
        _game.Play(3);

        Assert.Equal(100, new TestLevel().Open().Stats.CurrentAmount);
        Assert.Equal(0, MLevelStats.GetCoreStationLevel(StationType.GasStation));
    }

    [Theory]
    [InlineData(20, 20)]
    [InlineData(0, 30)]
    public void Stations_stay_within_the_level_unless_its_numbers_are_missing(int max, int expected)
    {
        new TestLevel().Open().Stats.SetStationLevel(StationType.GasStation, 30);

        var stats = new TestLevel { MaxBuildingsLevel = max }.Open().Stats;

        Assert.Equal(expected, stats.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
        Assert.Equal(expected, MLevelStats.GetCoreStationLevel(StationType.GasStation));
    }

    [Fact]
    public void Money_never_falls_below_nothing_and_a_free_purchase_is_noticed()
    {
        var stats = new LevelStats();
        var told = 0;
        stats.Money.Skip(1).Subscribe(_ => told++);

        stats.AddMoneyAndNotify(SafeDouble.Zero);
        Assert.Equal(1, told);

        stats.AddMoney(50.AsSafeDouble());
        stats.AddMoney(-80.AsSafeDouble());
        Assert.Equal(0, stats.CurrentAmount);
        Assert.Throws<ArgumentException>(() =>
        {
            stats.SetMoney(1e308.AsSafeDouble());
            stats.AddMoney(1e308.AsSafeDouble());
        });
        Assert.Equal(1e308, stats.CurrentAmount);
    }

    [Fact]
    public void All_managers_leave_when_one_of_them_is_not_owned()
    {
        var stats = new LevelStats();
        var stat = stats.AddStat(StationType.Motel);
        var heard = new List<string>();
        stat.ManagerAssigning += id => heard.Add("+" + id);
        stat.ManagerRemoving += id => heard.Add("-" + id);

        stat.AddManagerToAssigned("a");
        stat.AddManagerToAssigned("b");
        stat.ReplaceAssignedManagerTo(0, "c");
        stat.RemoveManagerFromAssigned("nobody");
        stats.CheckBoundManagers(id => id == "b");

        Assert.Equal(["+a", "+b", "-a", "+c", "-c", "-b"], heard);
        Assert.Empty(stat.AssignedManagers);
    }
}
