using static Features.AutoparkCarRarity;

namespace Features.Tests;

/// <summary>What cars are worth, how they come, and what becomes of them when numbers change.</summary>
public class AutoparkModelTests
{
    const string Rusty = "rusty_67", Comet = "high_roller", Bertha = "trailbrick_4x4", Bun = "pappy";

    [Theory]
    [InlineData("", 80, "")]
    [InlineData("{}", 80, "")]
    [InlineData("""{ "chest_price": 90 }""", 90, "")]
    [InlineData("""{ "chest_price": 0 }""", 80, "chest_price: 0 is below 1")]
    [InlineData("""{ "chest_price": 90, "chest_bundle_amount": 1 }""", 90, "chest_bundle_amount: 1 is below 2")]
    [InlineData("""{ "chest_price": 90, "places_cap": 1.5 }""", 90, "places_cap: 1.5 is no share")]
    [InlineData("""{ "chest_price": 90, "rarities": [] }""", 90, "no Rare rarity; no Epic rarity; no Legendary rarity")]
    [InlineData("""{ "chest_price": 90, "cars": null }""", 90, "autopark_balance.cars")]
    [InlineData("null", 80, "autopark_balance")]
    [InlineData("[null]", 80, "autopark_balance")]
    [InlineData("""{ "chest_price": 90, "cars": [null] }""", 90, "autopark_balance.cars")]
    [InlineData("""{ "chest_price": 90, "chest_price": 95 }""", 80, "autopark_balance")]
    [InlineData("""{ "chest_price": 90, "cars": [{ "id": "rusty_67", "rarity": "Rare" }, { "id": "rusty_67", "rarity": "Epic" }] }""", 90, "")]
    [InlineData("""{ "chest_price": 90, "cars": [{ "id": "pappy", "rarity": "Rare" }] }""", 90, "no rusty_67")]
    [InlineData("""{ "chest_price": 90, "level_up_rewards": [{ "parts": 200, "chests": 1 }, { "parts": 1200 }] }""", 90, "")]
    [InlineData("""{ "chest_price": "ninety" }""", 80, "autopark_balance.chest_price")]
    [InlineData("chest_price", 80, "autopark_balance")]
    public void A_server_changes_single_numbers_and_a_slip_costs_only_its_own(string sent, int price, string error)
    {
        using var log = new ErrorLog();
        Assert.Equal(price, AutoparkBalance.Read(sent).ChestPrice);
        Assert.Equal(error.Length > 0, log.Errors.Count == 1);
        Assert.All(log.Errors, logged => Assert.Contains(error, logged));
    }

    [Fact]
    public void A_slip_in_what_one_state_pays_changes_no_other()
    {
        using var log = new ErrorLog();
        var balance = AutoparkBalance.Read("""{ "level_up_rewards": [{ "parts": -1 }, { "parts": 1100 }, { "parts": 4100 }] }""");
        Assert.Equal([150, 1100, 4100], balance.LevelUpRewards.Select(reward => reward.Parts));
    }

    [Fact]
    public void The_games_own_numbers_are_sound_and_know_every_car()
    {
        var (balance, report) = (AutoparkBalance.Read(""), new BalanceReport());
        balance.Check(report);
        Assert.Empty(report.Errors);
        Assert.Equal(AutoparkCars.All.Select(car => (car.Id, car.Rarity)), balance.Cars.Select(car => (car.Id, car.Rarity)));
        Assert.Equal(AutoparkCarFuel.Gas, AutoparkCars.All.Single(car => car.Id == AutoparkCars.TutorialCarId).Fuel);
        Assert.All(balance.Rarities, rarity => Assert.All(rarity.StarCosts, copies => Assert.InRange(copies, 1, 12)));
    }

    // Weights are 70, 25 and 5. The first draw is that of the rarity, unless something is promised.
    [Theory]
    [InlineData(9, 0, .69, Rare, false)]
    [InlineData(9, 0, .8, Epic, false)]
    [InlineData(9, 0, .999, Legendary, false)]
    [InlineData(9, 9, .1, Legendary, true)]
    [InlineData(2, 9, .999, Epic, false)]
    [InlineData(0, 9, .999, Rare, false)]
    public void Chests_hold_what_luck_and_their_guarantee_say(int level, int missed, double draw, AutoparkCarRarity rarity, bool isGuarantee)
    {
        using var player = new Newcomer(CarCollector.Save(level, $$"""{"_lg":{{missed}},"_c":[{"_id":"{{Comet}}","_lv":1,"_st":1},{"_id":"{{Bertha}}","_lv":1,"_st":1}]}"""));
        var chests = player.Get<AutoparkChests>();
        chests.Draw = CarCollector.Script(draw, 0);
        var drop = Assert.Single(chests.Open(1));
        Assert.Equal((rarity, isGuarantee), (drop.Car.Rarity, drop.IsLegendaryGuarantee));
        Assert.Equal(rarity == Legendary ? 10 : level < 3 ? 1 : 9 - missed, chests.UntilLegendary);
    }

    [Fact]
    public void What_was_promised_comes_first_and_once_and_bought_chests_open_all_rarities()
    {
        using var player = new Newcomer(CarCollector.Save());
        var chests = player.Get<AutoparkChests>();
        chests.Draw = () => .999;
        chests.ForceNext(Rusty);
        Assert.Equal([Rusty, "haulgator", "haulgator"], chests.Open(3).Select(drop => drop.Car.Id));
        // Chests in packs count as bought, like those from the shelf, and all of a purchase count once they are opened.
        player.Get<RewardService>().ApplyRewardImmediate(AutoparkRewards.Chest(8, new("some_pack")).AsBought());
        player.Get<RewardService>().ApplyRewardImmediate(AutoparkRewards.Chest(5, RewardSource.LevelUp));
        Assert.Equal([Rare, Rare, Rare], chests.Open(3, isBought: true).Select(drop => drop.Car.Rarity));
        // The first of each rarity is sure, as soon as chests may hold it.
        Assert.Equal([Epic, Legendary], chests.Open(2).Select(drop => drop.Car.Rarity));
        Assert.Equal([Bun, Bun], chests.Give(player.Get<AutoparkInventory>()[Bun], 2).Select(drop => drop.Car.Id));
    }

    [Theory]
    [InlineData(Bertha, 1, "pappy 5, rusty_67 3", AutoparkCarStarState.Available)]
    [InlineData(Bertha, 1, "pappy 5, rusty_67 4", AutoparkCarStarState.WrongChoice)]
    [InlineData(Bertha, 1, "pappy 7, rusty_67 1", AutoparkCarStarState.WrongChoice)]
    [InlineData(Bertha, 1, "pappy 5, burnie 3", AutoparkCarStarState.WrongChoice)]
    [InlineData(Bertha, 1, "", AutoparkCarStarState.WrongChoice)]
    [InlineData(Bertha, 2, "", AutoparkCarStarState.NotEnoughDuplicates)]
    [InlineData(Bertha, 3, "", AutoparkCarStarState.MaxStars)]
    [InlineData(Rusty, 1, "pappy 4", AutoparkCarStarState.Available)]
    [InlineData(Comet, 1, "burnie 4", AutoparkCarStarState.Locked)]
    public void A_star_takes_exactly_the_right_copies(string id, int stars, string chosen, AutoparkCarStarState expected)
    {
        using var player = new Newcomer(CarCollector.Save(9, $$"""
            {"_c":[{"_id":"{{Rusty}}","_lv":1,"_st":1,"_dp":4},{"_id":"{{Bun}}","_dp":6},{"_id":"burnie","_lv":1,"_dp":5},{"_id":"{{Bertha}}","_lv":1,"_st":{{stars}}}]}
            """));
        var inventory = player.Get<AutoparkInventory>();
        var car = inventory[id];
        var picks = chosen.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(pick => pick.Split(' ')).ToDictionary(pick => inventory[pick[0]], pick => int.Parse(pick[1]));
        var (before, copies) = (car.Stars, inventory.Cars.Sum(any => any.Duplicates));
        var isAdded = expected == AutoparkCarStarState.Available;
        var cost = isAdded ? inventory.GetStarCost(car) : 0;
        Assert.Equal(expected, inventory.AddStar(car, picks));
        Assert.Equal((before + (isAdded ? 1 : 0), copies - cost), (car.Stars, inventory.Cars.Sum(any => any.Duplicates)));
        if (isAdded)
            Assert.Equal(id == Rusty ? 0 : 1, inventory[Rusty].Duplicates);
    }

    [Theory]
    [InlineData(1, 90, AutoparkUpgradeMode.Max, 2, 3)]
    [InlineData(1, 29, AutoparkUpgradeMode.Max, 1, 1)]
    [InlineData(7, 9999, AutoparkUpgradeMode.Ten, 3, 10)]
    [InlineData(7, 719, AutoparkUpgradeMode.Ten, 3, 7)]
    [InlineData(10, 9999, AutoparkUpgradeMode.Single, 1, 10)]
    public void Levels_take_parts_and_stop_where_the_stars_end(int level, int parts, AutoparkUpgradeMode mode, int levels, int reached)
    {
        using var player = new Newcomer(CarCollector.Save(0, $$"""{"_ob":4,"_c":[{"_id":"{{Rusty}}","_lv":{{level}},"_st":1}]}"""));
        var (inventory, purse) = (player.Get<AutoparkInventory>(), player.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts));
        purse.Add(parts);
        var car = inventory[Rusty];
        Assert.Equal(levels, inventory.GetUpgradeLevels(car, mode));
        Assert.Equal(reached > level, inventory.Upgrade(car, levels));
        Assert.Equal((reached, parts - Enumerable.Range(level, reached - level).Sum(paid => 30 * paid)), (car.Level, purse.CurrentAmount));
    }

    [Fact]
    public void A_smaller_balance_takes_nothing_away_for_good()
    {
        var save = CarCollector.Save(9, $$"""{"_ob":4,"_c":[{"_id":"{{Rusty}}","_lv":25,"_st":3,"_dp":2},{"_id":"ghost","_lv":7,"_st":2}]}""");
        using var player = new Newcomer(save);
        var small = Json.FromText<Dictionary<string, object>>(BalanceDocument.Packaged("autopark_balance"))!["rarities"].ToString()!
            .Replace("[10, 20, 30]", "[10, 20]").Replace("\"star_costs\": [4, 8]", "\"star_costs\": [4]").Replace("\"star_costs\": [8, 4]", "\"star_costs\": [8]")
            .Replace("\"star_costs\": [4, 2]", "\"star_costs\": [4]").Replace($", {string.Join(", ", Enumerable.Range(20, 10).Select(level => 30 * level))}]", "]");
        player.Serve(("autopark_balance", $$"""{ "rarities": {{small}} }"""));
        Assert.Equal((20, 2), Now());
        player.Get<AutoparkInventory>().Add(player.Get<AutoparkInventory>()[Rusty]);

        player.Serve(("autopark_balance", "{}"));
        Assert.Equal((25, 3), Now());
        Assert.Equal(3, player.Get<AutoparkInventory>()[Rusty].Duplicates);
        Assert.Contains("ghost", save.GetString(AutoparkKeys.AutoparkSave, ""));

        (int, int) Now() => player.Get<AutoparkInventory>()[Rusty] is var car ? (car.Level, car.Stars) : default;
    }
}
