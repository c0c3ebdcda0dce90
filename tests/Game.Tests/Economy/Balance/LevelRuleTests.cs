using static Game.LevelUpgradeType;

namespace Game.Tests;

/// <summary>Rules that features rely on in every level of the game, beyond what a document needs to be usable.</summary>
public class LevelRuleTests
{
    /// <summary>All levels of the first round, and the first level of the second round, which has no lessons.</summary>
    public static TheoryData<int> Levels => [.. Enumerable.Range(0, Campaign.Levels.Count + 1)];

    static string Name(int level) => $"core_level_balance_{level / Campaign.Levels.Count}_{level % Campaign.Levels.Count}";
    static StationId[] Stations(int level) => [.. Campaign.Level(level).Plots.Select(plot => plot.Business)];
    static CoreLevelBalanceConfig Balance(int level) => CoreLevelBalanceConfig.Read(Name(level), "", Stations(level));

    /// <summary>Nothing earns without a worker, so a level that can't be begun can never be played.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void Start_money_pays_the_first_station_three_upgrades_and_a_worker_who_is_the_cheapest_of_all(int level)
    {
        using var game = new GameHost(Newcomer.SaveOn(level), isWatched: false);
        game.EnterLevel();
        var (prices, upgrades) = (game.Level!.Get<IPriceValueCalculator>(), game.Level.Get<MLevelUpgrades>().AllUpgrades);
        var (worker, steps) = (upgrades[0], Enumerable.Range(0, 4).Select(step => prices.GetUpgradePrice(0, step)).ToList());

        Assert.Equal((buy_station_employee, Stations(level)[0]), (worker.Info.Type, worker.Info.Station));
        Assert.All([.. steps, .. upgrades.Skip(1).Where(other => !other.Info.CostsGems).Select(other => other.Cost)],
            other => Assert.True(worker.Cost < other));
        Assert.True(steps.Aggregate(worker.Cost, (sum, step) => sum + step) <= game.Level.Get<ILevelFacts>().StartMoney);
    }

    [Theory, MemberData(nameof(Levels))]
    public void A_level_sells_what_its_plan_has_room_for(int level)
    {
        var (balance, stations) = (Balance(level), Stations(level));
        var sold = balance.LevelUpgrades.ToLookup(upgrade => upgrade.Type);

        Assert.Empty(CoreLevelBalanceConfig.CreateReport(BalanceDocument.Packaged(Name(level)), stations).Warnings);
        Assert.All(stations, station => Assert.Equal([0, 1, 2, 3], sold[buy_station_employee].Where(one => one.Station == station).Select(one => one.Value)));
        Assert.Equal(Enumerable.Range(0, Campaign.Level(level).Sections), sold[unlock_road_segment].Select(section => (int)section.Value));
        Assert.Equal(1.25 * balance.Stages.Count * stations.Length, 1 + sold[add_visitor].Sum(visitors => visitors.Value));
        // A worker's speed is set, not multiplied.
        Assert.Equal(sold[accel_empoyees].Select(speed => speed.Value).Order(), sold[accel_empoyees].Select(speed => speed.Value));
        Assert.All(Enumerable.Range(0, stations.Length), station => Assert.Equal(level % Campaign.Levels.Count < 3 ? 0 : 50, balance.GetRenovationLevel(station)));
    }

    /// <summary>The rule even holds when a server's document leaves these numbers out, or names them for every level.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, .5)]
    [InlineData(2, 1)]
    public void The_second_level_begins_at_half_price_whatever_a_document_says_of_it(int level, double share)
    {
        var silent = CoreLevelBalanceConfig.Read(Name(level), """{"_level1SoftnessMaxLevel":0}""", Stations(level));
        var soft = CoreLevelBalanceConfig.Read(Name(level), """{"_level1SoftnessMin":0.5,"_level1SoftnessMaxLevel":20}""", Stations(level));
        var full = CoreLevelBalanceConfig.Read(Name(level), """{"_level1SoftnessMin":1,"_level1SoftnessMaxLevel":1}""", Stations(level));

        Assert.All([1, 10, 20, 21], step => Assert.All([silent, soft], sent => Assert.Equal(Balance(level).GetUpgradePrice(step), sent.GetUpgradePrice(step))));
        Assert.Equal(share, silent.GetUpgradePrice(1) / full.GetUpgradePrice(1));
    }

    [Fact]
    public void Nothing_is_sold_that_would_do_nothing()
    {
        using var game = new GameHost(Newcomer.SaveOn(1), isWatched: false);
        game.EnterLevel();
        var (upgrades, stats, station) = (game.Level!.Get<MLevelUpgrades>(), game.Level.Get<MLevelStats>().Stats, Stations(1)[0]);
        LevelUpgrade[] Sold(LevelUpgradeType type) => [.. upgrades.AllUpgrades.Where(sold => sold.Info.Type == type && (sold.Info.Station == station || type == add_visitor))];
        var (workers, cars, till) = (Sold(buy_station_employee), Sold(add_visitor), Sold(st_autocollect)[0]);

        Assert.All([workers[0], cars[0], till], sold => Assert.Contains("Gas Station", upgrades.WhyNot(sold)));
        stats.SetStationLevel(station, 1);
        Assert.All([workers[0], cars[0], till], sold => Assert.Null(upgrades.WhyNot(sold)));

        upgrades.Complete(workers[0]);
        upgrades.Complete(cars[0]);
        Assert.Contains("level 25", upgrades.WhyNot(workers[1]));
        Assert.NotNull(upgrades.WhyNot(cars[1]));
        stats.SetStationLevel(station, 25);
        Assert.All([workers[1], cars[1]], sold => Assert.Null(upgrades.WhyNot(sold)));

        game.Level.Get<ManagersDebug>().UnlockAllDebug();
        game.Level.Get<ManagersDebug>().SetAllManagersToStationsDebug();
        Assert.Equal("", upgrades.WhyNot(till));
    }

    /// <summary>The fastest shoes cost gems, so many buy them first.</summary>
    [Fact]
    public void Shoes_for_the_workers_never_slow_them_down()
    {
        using var game = new GameHost(Newcomer.SaveOn(1), isWatched: false);
        game.EnterLevel();
        var (upgrades, stats) = (game.Level!.Get<MLevelUpgrades>(), game.Level.Get<MLevelStats>().Stats);
        foreach (var shoes in upgrades.AllUpgrades.Where(sold => sold.Info.Type == accel_empoyees).Reverse())
        {
            Assert.Equal(shoes.Info.Value == 2 ? null : "", upgrades.WhyNot(shoes));
            upgrades.Complete(shoes);
            Assert.Equal(2, stats.EmployeeSpeedMultiplier.CurrentValue);
        }
    }

    [Theory, InlineData(2), InlineData(8)]
    public void The_cheapest_upgrade_lies_on_the_first_shelf(int level)
    {
        using var player = new Newcomer(Newcomer.SaveOn(level));
        player.HearTheNews();
        var upgrades = player.Get<MLevelUpgrades>();
        foreach (var station in player.Level.Stations.Values)
            station.UpgradedLevelNumber.Value = 25;
        LevelUpgrade Next() => upgrades.UncompletedUpgrades.Where(sold => !sold.Info.CostsGems && upgrades.WhyNot(sold) is null).MinBy(sold => sold.Cost)!;
        while (Next().Info.Type != unlock_road_segment)
            upgrades.Complete(Next());
        player.Ui.ShowWindowByFade<LevelUpgradeScreen>();
        var screen = player.WaitFor<LevelUpgradeScreen>();
        Assert.Equal(screen.ButtonOf(Next()), First().Button);

        // Nor does one for cars stay there that have no room any more.
        player.Level.SetMoney(1e40.AsSafeDouble());
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1000);
        for (; Next() is not null; player.Game.Play(.5))
        {
            Assert.True(First().Button.CanClick);
            First().Button.Click();
        }

        Shelf First() => screen.Node.All<Shelf>().First();
    }

    /// <summary>The backend knows a quest by these characters.</summary>
    [Fact]
    public void No_two_quests_of_the_game_end_in_the_same_seven_characters()
    {
        var keys = Enumerable.Range(0, Levels.Count).SelectMany(level => Balance(level).LevelQuestConfig.AllQuests)
            .Select(quest => quest.PrefsKey[^7..]).ToList();
        Assert.Equal(30 * Levels.Count, keys.Distinct().Count());
    }

    /// <summary>Otherwise Lily's lesson would end before the player has seen it.</summary>
    [Fact]
    public void Lily_needs_a_second_level_to_run_the_pawn_shop_by_herself() =>
        Assert.InRange(LevelBalanceDocuments.PackagedManagersOf(1).GetCurrentAutomatisationParameters(StationType.PawnShop, renovated: false).Level, 1, 2);
}
