using R3;

namespace Game.Tests;

public sealed class LevelUpgradeTests : IDisposable, IUpgradePriceFactor
{
    static readonly LevelUpgradeInfo[] Upgrades =
    [
        new(LevelUpgradeType.add_visitor, 300.AsSafeDouble(), Value: 2),
        new(LevelUpgradeType.mult_all_profit, 100.AsSafeDouble(), Value: 3),
        new(LevelUpgradeType.st_autocollect, 20.AsSafeDouble(), CostsGems: true, Station: StationType.Toilet),
        new(LevelUpgradeType.buy_station_employee, 200.AsSafeDouble(), Value: 1, Station: StationType.GasStation),
        new(LevelUpgradeType.change_st_profit, 900.AsSafeDouble(), Station: StationType.Casino),
    ];

    readonly SavedGame _game = new();
    readonly QuestEvents _facts = new();
    readonly GameStats _player = new([], []);
    readonly TestLevel _level = new() { Upgrades = Upgrades };

    public void Dispose() => _game.Dispose();

    double IUpgradePriceFactor.Factor => 2;

    (MLevelUpgrades Upgrades, LevelStats Stats) Start(LevelKeys? keys = null, TestLevel? level = null)
    {
        level ??= _level;
        var stats = level.Open(keys);
        var upgrades = new MLevelUpgrades(keys ?? LevelKeys.Core, level, stats, _player, _facts, [this], []);
        upgrades.OnAwake();
        upgrades.CreateUncompletedUpgrades();
        return (upgrades, stats.Stats);
    }

    [Fact]
    public void The_cheapest_comes_first_and_gems_stay_behind_their_predecessor_the_last_first()
    {
        var level = new TestLevel { Upgrades = [Sold(300), Sold(100), Sold(20, forGems: true), Sold(10, forGems: true), Sold(200)] };
        Assert.Equal([1, 3, 2, 4, 0], Start(level: level).Upgrades.UncompletedUpgrades.Select(upgrade => upgrade.Index));

        static LevelUpgradeInfo Sold(int price, bool forGems = false) => new(LevelUpgradeType.mult_all_profit, price.AsSafeDouble(), Value: 2, CostsGems: forGems);
    }

    [Theory]
    [InlineData("")]
    [InlineData("Tanks")]
    public void What_was_bought_works_again_after_a_restart(string levelEvent)
    {
        var keys = levelEvent.Length > 0 ? LevelKeys.OfEvent(levelEvent) : LevelKeys.Core;
        var (upgrades, stats) = Start(keys);
        stats.SetMoney(1000.AsSafeDouble());
        stats.SetStationLevel(StationType.GasStation, 1);

        Assert.True(upgrades.TryBuy(upgrades.AllUpgrades[3]));
        Assert.True(upgrades.TryBuy(upgrades.AllUpgrades[0]));
        Assert.False(upgrades.TryBuy(upgrades.AllUpgrades[0]));
        Assert.Equal(0, stats.CurrentAmount);

        (upgrades, stats) = Start(keys);
        Assert.Equal(2, upgrades.CompletedAmount);
        Assert.Equal(3, stats.VisitorAmount.CurrentValue);
        Assert.Equal(1, stats.AllProfitMultiplier.CurrentValue);
        Assert.Equal([1], stats.GetStat(StationType.GasStation).EmployeeIndices);
        Assert.Equal(0, stats.CurrentAmount);
    }

    [Fact]
    public void What_the_player_cannot_have_costs_nothing()
    {
        var (upgrades, stats) = Start();
        _player.Get(RewardId.CurrencyGem).Add(20);
        stats.SetMoney(1000.AsSafeDouble());

        Assert.False(upgrades.TryBuy(upgrades.AllUpgrades[2]));
        Assert.False(upgrades.TryBuy(upgrades.AllUpgrades[4]));
        Assert.Equal((20, 1000), (_player.Get(RewardId.CurrencyGem).CurrentAmount, stats.CurrentAmount));

        stats.SetStationLevel(StationType.Toilet, 1);
        Assert.Equal(20, upgrades.GetFirstGemPrice());
        Assert.True(upgrades.TryBuy(upgrades.AllUpgrades[2]));
        Assert.Equal(0, _player.Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal(-1, upgrades.GetFirstGemPrice());
    }

    [Fact]
    public void Upgrades_follow_the_prices_of_the_highway_unless_the_level_began_before_they_did()
    {
        using var game = new ManagersGame(5);
        game.Stats.SetStationLevel(StationType.GasStation, 1);
        game.Restart();
        var (price, factor) = (Price(), game.Get<LevelBalanceService>().GetCoefficient().GetValue());
        game.Restart(save => save.Delete(PrefKeys.UpgradePurchaseCoefficientKey));
        Assert.Equal(factor, price / Price(), .02);

        double Price() => game.Get<MLevelUpgrades>().AllUpgrades[0].Cost.GetValue();
    }

    [Fact]
    public void Every_kind_says_what_it_does()
    {
        var kinds = Enum.GetValues<LevelUpgradeType>().Select(type => new LevelUpgradeInfo(type, SafeDouble.One)).ToList();
        var offset = new LevelUpgradeInfo(LevelUpgradeType.change_st_speed, SafeDouble.One, UseAsOffset: true);
        Assert.All(from kind in kinds.Append(offset) from index in Enumerable.Range(0, 20) select new LevelUpgrade(kind, index, []), upgrade =>
        {
            Assert.NotEmpty(upgrade.TitleKey.Localized());
            Assert.NotEmpty(string.Format((upgrade.TextKey + "_info").Localized(), upgrade.TextValues));
        });
    }

    [Fact]
    public void Another_level_in_the_same_place_begins_anew()
    {
        var (upgrades, _) = Start();
        upgrades.Complete(upgrades.AllUpgrades[0]);

        for (var start = 0; start < 2; start++)
            Assert.Equal(0, Start(level: new() { UniqueID = "other", Upgrades = Upgrades }).Upgrades.CompletedAmount);
    }

    [Fact]
    public void The_record_fits_a_list_that_has_changed()
    {
        Start();
        PrefsManager.SetString(PrefKeys.CoreLevelUpgrades,
            """{"List":[{"IsCompleted":false},{"IsCompleted":true},{"IsCompleted":false},{"IsCompleted":false},{"IsCompleted":true}]}""");

        var (upgrades, stats) = Start(level: new() { Upgrades = Upgrades[..2] });
        Assert.Equal(1, upgrades.CompletedAmount);
        Assert.Equal(3, stats.AllProfitMultiplier.CurrentValue);

        // An upgrade for a station that is missing from the level mustn't keep the level from starting.
        Assert.Equal(2, Start().Upgrades.CompletedAmount);
    }

    [Fact]
    public void Purchases_are_told_once_and_a_finished_level_sells_nothing()
    {
        var heard = new List<string>();
        _facts.WorkerHired.Subscribe(_ => heard.Add("worker"));
        _facts.LevelUpgradesBought.Subscribe(_ => heard.Add("upgrade"));
        var (upgrades, _) = Start();

        upgrades.Complete(upgrades.AllUpgrades[3]);
        Start();
        upgrades.OnLevelUpped();
        upgrades.Complete(upgrades.AllUpgrades[0]);

        Assert.Equal(["worker", "upgrade"], heard);
        Assert.Equal(0, Start().Upgrades.CompletedAmount);
    }
}
