using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Game.Tests;

public class LevelBalanceTests
{
    static readonly IReadOnlyList<StationId> Stations = [.. LonelyPump.Plan.Plots.Select(plot => plot.Business)];

    static string Packaged(int level) => BalanceDocument.Packaged($"core_level_balance_0_{level}");

    [Theory]
    [InlineData("\"_fileStructureVersion\": 2", "\"_fileStructureVersion\": 1", "the file structure version is 1")]
    [InlineData("\"_k\": \"Toilet\"", "\"_k\": \"Motel\"", "Toilet has no duration")]
    [InlineData("\"_k\": \"Toilet\"", "\"_k\": \"Outhouse\"", "StationType has no")]
    [InlineData("\"_profitSteps\": [5, 5, 5]", "\"_profitSteps\": [5, 5]", "Toilet has no profit step")]
    [InlineData("\"_levelStars\": [0, 1, 3,", "\"_levelStars\": [0, 1, 5,", "step 2 asks for 5 stars, there are only 4 before it")]
    [InlineData("[\"Toilet\"]", "[]", "Toilet has no step that opens it")]
    [InlineData("\"Par0\": \"CarWash\"", "\"Par0\": \"Casino\"", "is for a Casino, which isn't there")]
    [InlineData("\"Par2\": \"False\"", "\"Par2\": \"\"", "lacks its flag")]
    [InlineData("\"IsGems\": false, \"Value\": 1.25}", "\"IsGems\": false}", "brings nothing")]
    [InlineData("-103.51]", "-200]", "leave a level without a price")]
    [InlineData("\"_levelQuests\"", "\"_gone\"", "there are no quests")]
    [InlineData("\"_chapterRewards\": [", "\"_chapterRewards\": [{},", "reward 0 of chapter 0 is empty")]
    [InlineData("\"_chapterRewards\": [", "\"_chapterRewards\": [{},{},{}], \"_gone\": [", "cover 1 chapter(s) of 3")]
    [InlineData("\"Value\": 80, \"Par0\": \"GasStation\"", "\"Value\": 101, \"Par0\": \"GasStation\"", "asks for 101, the level has only 100")]
    [InlineData("\"Type\": 0, \"ChapterIndex\": 1, \"Value\": 1,", "\"Type\": 0, \"ChapterIndex\": 1, \"Value\": 9,", "asks for 9, the level has only")]
    [InlineData("\"Value\": 30, \"Par0\": \"Toilet\"", "\"Value\": 30, \"Par0\": \"Motel\"", "is about a Motel, which isn't there")]
    [InlineData("\"Type\": 26,", "\"Type\": 25,", "is of the unknown kind")]
    [InlineData("\"Type\": 26,", "\"Par5\": \"2\", \"Type\": 26,", "has loops")]
    [InlineData("\"ChapterIndex\": 2, \"Value\": 92,", "\"ChapterIndex\": 1, \"Value\": 92,", "waits for a quest that never comes before it")]
    [InlineData("{", "", "")]
    public void A_broken_or_incomplete_document_is_refused_with_a_reason(string part, string instead, string reason)
    {
        Assert.Contains(part, Packaged(0));
        var report = CoreLevelBalanceConfig.CreateReport(Packaged(0).Replace(part, instead), Stations);
        Assert.Contains(reason, report.ToString());
        Assert.True(report.HasErrors);
    }

    [Theory]
    [InlineData("\"ChestTutorialL0Toilet\"", "\"Marbles\"", "has the unknown id 'Marbles'")]
    [InlineData("\"ChestTutorialL0Toilet\", \"Par1\": \"Chest\", \"Par2\": \"1\"", "\"Money\", \"Par1\": \"Money\", \"Par2\": \"$210\"", "has the amount '$210'")]
    public void A_quest_without_a_reward_pays_a_part_of_the_investors_money(string part, string instead, string problem)
    {
        var text = Packaged(0).Replace(part, instead);
        var rewards = CoreLevelBalanceConfig.Read("core_level_balance_0_0", text, Stations).LevelQuestConfig.AllQuests.Select(quest => quest.Reward.ID);

        Assert.Single(rewards, RewardId.InvestorMoneyPercent);
        Assert.Contains(problem, CoreLevelBalanceConfig.CreateReport(text, Stations).Warnings.Single());
    }

    /// <summary>The document has one quest less than the game's own: without their rewards, its quests would be a slip, too.</summary>
    [Fact]
    public void Two_slips_in_a_servers_document_cost_no_more_than_themselves()
    {
        var sent = JsonNode.Parse(Packaged(0))!.AsObject();
        sent["_levelQuests"]!.AsArray().RemoveAt(0);
        sent["_levelQuestsRewards"]!.AsArray().RemoveAt(0);
        (sent["_stationDurations"]![2]!["_v"], sent["_unlockPrices"]![1], sent["_startMoney"]) = (0, "$9", "500");
        var (own, read) = (CoreLevelBalanceConfig.Read("core_level_balance_0_0", "", Stations), CoreLevelBalanceConfig.Read("core_level_balance_0_0", sent.ToJsonString(), Stations));
        Assert.Equal((own.LevelQuestConfig.AllQuests.Count - 1, own.GetStationDuration(2), own.GetUnlockPrice(1), "500"),
            (read.LevelQuestConfig.AllQuests.Count, read.GetStationDuration(2), read.GetUnlockPrice(1), read.StartMoney.ToString()));
    }

    /// <summary>Before the last upgrade of the list, there are others of its kind.</summary>
    [Fact]
    public void A_server_may_give_things_away_and_one_wrong_price_costs_no_other()
    {
        var sent = JsonNode.Parse(Packaged(0))!.AsObject();
        var upgrades = sent["_levelUpgrades"]!.AsArray();
        (sent["_unlockPrices"], upgrades[1]!["CostStr"], upgrades[^1]!["CostStr"]) = (new JsonArray("0", "$9", "50K"), "0", "oops");
        var (own, read) = (CoreLevelBalanceConfig.Read("core_level_balance_0_0", "", Stations), CoreLevelBalanceConfig.Read("core_level_balance_0_0", sent.ToJsonString(), Stations));
        Assert.Equal([new(0), own.GetUnlockPrice(1), new(50_000), new(0)], [.. Enumerable.Range(0, 3).Select(read.GetUnlockPrice), read.LevelUpgrades[1].Price]);
        Assert.Equal((own.LevelUpgrades.Count, $"{own.LevelUpgrades[^1]}"), (read.LevelUpgrades.Count, $"{read.LevelUpgrades[^1]}"));
    }

    /// <summary>The start money tells which document was chosen.</summary>
    [Theory]
    [InlineData("nothing sent", 0, "", "89", 1)]
    [InlineData("sent", 0, "level_balance_version=5 core_level_balance_0_0=500", "500", 5)]
    [InlineData("sent for the player's first days", 0,
        "manager_onboarding_balance_version=2 manager_onboarding_balance=700 level_balance_version=5 core_level_balance_0_0=500", "700", 2)]
    [InlineData("sent without a version", 0, "level_balance_version=0 core_level_balance_0_0=500", "89", 1)]
    [InlineData("sent empty", 0, "level_balance_version=5 core_level_balance_0_0={}", "89", 5)]
    [InlineData("known to be bad", 0, "level_balance_version=5 core_level_balance_0_0=500 corrupted_level_balances={\"List\":[4,5]}", "89", 1)]
    [InlineData("unreadable", 0, "level_balance_version=5 core_level_balance_0_0={\"", "89", 5)]
    [InlineData("unreadable managers", 0, "level_balance_version=5 core_level_balance_0_0=500 manager_level_balance={\"List\":[]}", "500", 5)]
    [InlineData("unreadable coefficient", 0, "level_balance_version=5 core_level_balance_0_0=500 money_price_coefficients=1", "500", 5)]
    [InlineData("everything for free", 0, "level_balance_version=5 core_level_balance_0_0=500 money_price_coefficients={\"List\":[0]}", "500", 5)]
    [InlineData("sent for the second round", 18, "level_balance_version=5 core_level_balance_0_0=500 core_level_balance_1_0=900", "900", 5)]
    [InlineData("nothing for the third round", 36, "level_balance_version=5 core_level_balance_0_0=500", "500", 5)]
    public void A_new_level_takes_what_was_sent_if_it_is_good(string _, int level, string sent, string startMoney, int version)
    {
        var store = new MemoryStore();
        store.SetInt(PrefKeys.LevelNumber, level);
        store.SetInt(PrefKeys.NewManagerOnboardingAssigned, 1);
        Assert.Equal((startMoney, version), Choose(store, sent));
    }

    [Theory]
    [InlineData(CollectionKind.Cards, "500")]
    [InlineData(CollectionKind.Cars, "900")]
    public void Later_rounds_cost_more_for_those_whose_cars_pay_too(CollectionKind collection, string startMoney)
    {
        var store = new MemoryStore();
        store.SetInt(PrefKeys.LevelNumber, 19);
        store.SetInt(PrefKeys.AutoparkVariant, (int)collection);
        Assert.Equal((startMoney, 5), Choose(store, "level_balance_version=5 core_level_balance_0_1=500 core_level_balance_1_1=900"));
    }

    [Theory]
    [InlineData("another one is sent", "level_balance_version=6 core_level_balance_0_0=600", "500", 5)]
    [InlineData("nothing is sent any more", "", "500", 5)]
    [InlineData("it turned out bad", "corrupted_level_balances={\"List\":[5]}", "89", 1)]
    public void A_level_that_has_begun_keeps_its_balance(string _, string sentLater, string startMoney, int version)
    {
        var store = new MemoryStore();
        Choose(store, "level_balance_version=5 core_level_balance_0_0=500");
        Begin(store);

        Assert.Equal((startMoney, version), Choose(store, sentLater));
        Assert.Equal((startMoney, version), Choose(store, ""));
    }

    /// <summary>The balance stays on the machine on which the level began.</summary>
    [Fact]
    public void A_level_that_comes_from_another_machine_goes_on_with_what_the_server_still_sends()
    {
        var store = new MemoryStore();
        Begin(store);
        Assert.Equal(("500", 5), Choose(store, "level_balance_version=5 core_level_balance_0_0=500"));
        Assert.Equal(("500", 5), Choose(store, "level_balance_version=6 core_level_balance_0_0=600"));
    }

    [Fact]
    public void A_level_that_has_begun_keeps_the_games_own_numbers_when_a_new_version_has_others()
    {
        var store = new MemoryStore();
        Choose(store, "");
        Begin(store);
        PrefsManager.SetString(PrefKeys.LevelBalanceKey, Packaged(0).Replace("\"_startMoney\": \"89\"", "\"_startMoney\": \"77\""));
        PrefsManager.ForceSave();

        Assert.Equal(("77", 1), Choose(store, ""));
    }

    [Theory]
    [InlineData("7,8,9", 8, 4)]
    [InlineData("7,8,9", 8, 3, StationType.Toilet)]
    [InlineData("7,8", 1, 0)]
    [InlineData("7,0,9", 1, 0)]
    public void Managers_come_in_short_names_and_are_kept_if_every_station_has_a_factor(string factors, double factor, int levelAsked, StationType? withoutRule = null)
    {
        var store = new MemoryStore();
        var chosen = Open(store, "level_balance_version=5 " + Managers(factors, withoutRule)).ManagerBalance;
        Begin(store);

        Assert.All([chosen, Open(store, "").ManagerBalance], managers => Assert.Equal(
            (factor, levelAsked),
            (managers.GetManagerCoefficient(1, renovated: false), managers.GetCurrentAutomatisationParameters(StationType.Toilet, renovated: false).Level)));
    }

    [Fact]
    public void A_level_from_before_the_managers_present_rules_takes_them_once()
    {
        var store = new MemoryStore();
        Choose(store, "level_balance_version=5 core_level_balance_0_0=500");
        Begin(store);
        store.SetBool(PrefKeys.ManagersRebalanceSnapshotRetaken, false);
        Assert.Equal([1, 8, 8], new[] { "", Sent("7,8,9"), Sent("1,2,3") }.Select(sent => Open(store, sent).ManagerBalance.GetManagerCoefficient(1, renovated: false)));
        Assert.Equal(("500", 5), Choose(store, ""));
        Assert.Equal((3, 1), (Open(store, "").GetCoefficient().GetValue(), ((IUpgradePriceFactor)Open(store, "")).Factor));

        static string Sent(string factors) => Managers(factors) + " money_price_coefficients={\"List\":[3]}";
    }

    /// <summary>Its first business is one that he had there, too.</summary>
    [Fact]
    public void A_level_that_an_update_has_put_in_the_place_of_the_players_begins_with_its_own_balance()
    {
        var store = new MemoryStore();
        Choose(store, "level_balance_version=5 core_level_balance_0_0=500");
        Begin(store, RedCanyon.Plan.Id);
        Assert.Equal(("89", 1), Choose(store, ""));
    }

    static string Managers(string factors, StationType? withoutRule = null)
    {
        var pairs = string.Join(',', Stations.Where(station => station.Type != withoutRule)
            .Select(station => $$"""{"st":{{(int)station.Type}},"lr":5,"rr":1,"lrr":6,"rrr":2}"""));
        return $$"""manager_level_balance={"List":[{"List":[{"mch":{"rmc":[2,2,2],"nrmc":[{{factors}}]},"lac":{"p":[{{pairs}}]}""" + "}]}]}";
    }

    static (string StartMoney, int Version) Choose(MemoryStore store, string sent) =>
        (Open(store, sent).BalanceConfig.StartMoney.ToString(), PrefsManager.GetInt(PrefKeys.LevelBalanceVersionKey));

    static CoreLevelBalanceService Open(MemoryStore store, string sent)
    {
        using var runtime = new Runtime();
        PrefsManager.Open(store, runtime.Clock);
        return new(new GameStats([], []), RemoteValues.With([.. Documents(sent)]));
    }

    static void Begin(MemoryStore store, string level = "") =>
        store.SetString(PrefKeys.CoreLevelStatsSlow, $$"""{"LevelID":"{{level}}","UpgradedStationStats":{"_keys":[0],"_values":[{"UpgradedLevelNumber":1}]}""" + "}");

    /// <summary>A number in place of a level's document stands for the packaged one with this start money.</summary>
    static IEnumerable<(string, object)> Documents(string sent) =>
        from entry in sent.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        let parts = entry.Split('=')
        let isStartMoney = !parts[0].Contains("version") && int.TryParse(parts[1], out var money) && money > 1
        select (parts[0], (object)(isStartMoney
            ? Regex.Replace(Packaged(int.TryParse(parts[0].Split('_')[^1], out var level) ? level : 0), "(?<=\"_startMoney\": \")[^\"]+", parts[1])
            : parts[1]));
}
