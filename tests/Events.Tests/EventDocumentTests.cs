using System.Text.Json.Nodes;
using LiveOps;

namespace Events.Tests;

public sealed class EventDocumentTests : IDisposable
{
    const string Gems = """{"Par0":"CurrencyGem","Par1":"Currency","Par2":"30"}""";

    const string Quests = $$"""
        {"_version":2,"_codeVersion":0,"_quests":[{"_pref":"gone","_type":25},{"_pref":"forge","_type":4,"_value":6}],"_rewards":[{{Gems}},{{Gems}}]}
        """;

    const string Shop = $$"""
        {"_version":2,"_codeVersion":0,"_swapPrice":15,"_softShopConfigs":[
            {"_rewardData":{{Gems}},"_rvRewardData":{{Gems}},"_price":40,"_limitedAmount":true,"_uniqueID":"a"},{"_rewardData":{{Gems}},"_uniqueID":"b"}]}
        """;

    readonly Runtime _runtime = new();

    public EventDocumentTests() => PrefsManager.Open(new MemoryStore(), _runtime.Clock);

    public void Dispose() => _runtime.Dispose();

    [Theory]
    [InlineData(ConcreteCalendarEventType.SpaceInvadersEvent, "forge", "forge", "forge")]
    [InlineData(ConcreteCalendarEventType.CardMadness, "forge", "forge", "card_madness_log")]
    [InlineData(ConcreteCalendarEventType.SpaceInvadersEvent, "_codeVersion\":0", "_codeVersion\":1", "space_invaders_log")]
    [InlineData(ConcreteCalendarEventType.SpaceInvadersEvent, "_type\":4", "_type\":444", "space_invaders_log")]
    [InlineData(ConcreteCalendarEventType.SpaceInvadersEvent, "_type\":4", "_type\":12", "space_invaders_log")]
    [InlineData(ConcreteCalendarEventType.SpaceInvadersEvent, Gems + ",", "", "forge")]
    public void An_event_has_the_quests_sent_under_its_own_key_and_keeps_only_good_ones(
        ConcreteCalendarEventType type, string part, string instead, string quest)
    {
        var remotes = new LteEventQuestRemotes(RemoteValues.With(("first", Quests.Replace(part, instead))), new());
        var plan = new[] { UfoPass.Definition, CardMadnessGame.Definition }.Single(one => one.Type == type).Quests!;
        var quests = remotes.GetQuestConfig(plan, ["first"]);
        Assert.Equal(quest, quests[0].PrefsKey);
    }

    /// <summary>A server sends everybody the same list.</summary>
    [Theory, InlineData(CollectionKind.Cards, "log forge"), InlineData(CollectionKind.Cars, "log")]
    public void Only_who_collects_cards_is_asked_to_forge_some(CollectionKind kind, string asked)
    {
        var collection = new CollectionChoice();
        collection.Decide(kind);
        var remotes = new LteEventQuestRemotes(RemoteValues.With(("first", Quests.Replace("\"gone\",\"_type\":25", "\"log\",\"_type\":8,\"_value\":1"))), collection);
        Assert.Equal(asked, string.Join(' ', remotes.GetQuestConfig(UfoPass.Definition.Quests!, ["first"]).Select(quest => quest.PrefsKey)));
    }

    [Theory]
    [InlineData("_codeVersion\":0", "_codeVersion\":0", 30)]
    [InlineData("_codeVersion\":0", "_codeVersion\":1", 60)]
    [InlineData("LootBoxType\":54", "LootBoxType\":9999", 60)]
    [InlineData("LootBoxType\":54", "LootBoxType\":8", 30)]
    [InlineData("Rewards\":[", "Rewards\":[{\"Par0\":\"Marbles\",\"Par1\":\"Currency\",\"Par2\":\"5\"},", 30)]
    public void A_race_pays_what_its_document_says_if_that_is_good(string part, string instead, int gems)
    {
        const string document = $$"""
            {"_version":1,"_codeVersion":0,"_placements":[{"Positions":{"x":1,"y":3},"LootBoxType":54,"ChestReward":{"RewardTypes":-1},"Rewards":[{{Gems}}]}]}
            """;
        var numbers = GeneralLeaderboardBalanceConfig.Load(RemoteValues.With(("general_leaderboard_balance", document.Replace(part, instead))));
        Assert.Equal(gems, numbers.Prizes.Of(1)!.Rewards.Single(reward => reward.ID == RewardId.CurrencyGem).GetIntAmount());
    }

    [Fact]
    public void Each_run_of_the_calendar_names_documents_that_came_with_the_game()
    {
        // This document only has to be named: its name says which season the board has.
        string[] awaited = ["board_game_art"];
        var calendar = BalanceDocuments.Read(PackagedBalance.Folder, new(2026, 6, 1, 0, 0, 0, DateTimeKind.Utc)).Balance.UnifiedBalance!.Event!;
        var keys = calendar.RegularEvents!.SelectMany(run => run!.BalanceKeys ?? []).Except(awaited).ToList();

        Assert.All(keys, key => Assert.True(EventDocuments.AreThere(RemoteValues.With(), [key]), key));
        Assert.False(EventDocuments.AreThere(RemoteValues.With(), ["another"]));
        Assert.All(EventDocuments.Load<RemoteBattlePassTiersConfig>(RemoteValues.With(), "", "space_invaders_pass", PrefKeys.LteSoftShopBarbecueKey).Rewards,
            row => Assert.Equal(30, row.Count));

        using var player = new Newcomer();
        var events = player.Get<EventCalendar>().Events.Select(live => live.Definition).ToArray();
        Assert.All(events.Select(live => live.Exchange).OfType<ExchangePlan>(), shop =>
            Assert.Equal(7, EventDocuments.Load<RemoteLteSoftShopConfig>(RemoteValues.With(), "", shop.Document, shop.DocumentKey).SoftShopConfigs.Count));
        var known = events.ToDictionary(live => live.ExternalId, live => live.Documents + (live.IsDressed ? 1 : 0));
        Assert.All(calendar.RegularEvents!, run => Assert.Contains(known[run!.ExternalId], (int[])[0, run.BalanceKeys?.Count ?? 0]));
    }

    [Theory]
    [InlineData("\"b\"", "\"c\"", "a c")]
    [InlineData("\"b\"", "\"a\"", "a")]
    [InlineData("\"b\"", "\"\"", "a")]
    [InlineData("CurrencyGem", "Marbles", "own")]
    [InlineData("_codeVersion\":0", "_codeVersion\":1", "own")]
    [InlineData("_price\":40", "_price\":-5", "b")]
    [InlineData("_swapPrice", "_noPrice", "a b")]
    [InlineData("_rvRewardData", "_noReward", "b")]
    public void A_shop_sells_all_that_has_an_id_of_its_own_a_reward_and_a_price_that_somebody_pays(string part, string instead, string goods)
    {
        const string own = "bbq_season_shop";
        var shop = VersionedDocuments.Choose<RemoteLteSoftShopConfig>(Shop.Replace(part, instead), PrefKeys.LteSoftShopBarbecueKey, own, isForEveryone: true);
        var known = BalanceDocument.Read<RemoteLteSoftShopConfig>(own, "", (_, _) => { });
        Assert.Equal(goods == "own" ? GoodsOf(known) : goods, GoodsOf(shop));

        static string GoodsOf(RemoteLteSoftShopConfig shop) => string.Join(' ', shop.SoftShopConfigs.Select(good => good.UniqueID));
    }

    /// <summary>A server sells the game's own goods a little dearer, and in another order.</summary>
    [Fact]
    public void A_slip_in_a_shop_costs_one_good_wherever_that_stands()
    {
        const string own = "victors_backyard_shop";
        var sent = JsonNode.Parse(BalanceDocument.Packaged(own))!;
        JsonNode[] goods = [.. sent["_softShopConfigs"]!.AsArray().Reverse().Select(good => good!.DeepClone())];
        foreach (var good in goods)
            good["_price"] = (int)good["_price"]! + 1;
        goods[2]["_rewardData"]!["Par0"] = "Marbles";
        sent["_softShopConfigs"] = new JsonArray(goods);

        var known = BalanceDocument.Read<RemoteLteSoftShopConfig>(own, "", (_, _) => { }).SoftShopConfigs.ToDictionary(good => good.UniqueID, good => good.Price);
        var shop = BalanceDocument.ReadSent<RemoteLteSoftShopConfig>(own, $"{sent}", (document, report) => document.Check(report))!;
        Assert.Equal([1, 1, 0, 1, 1, 1, 1], shop.SoftShopConfigs.Select(good => good.Price - known[good.UniqueID]));
    }

    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"_v\": [1, 0, 0,", "\"_v\": [1, 1, 1,", "stuck")]
    [InlineData("\"_spd\": 60", "\"_spd\": 0", "seconds per drill")]
    [InlineData("\"_v\": [1, 0, 0, 0, 0, 1, 0, 0, 1, 1, 0, 0, 1,", "\"_v\": [1, 0, 0, 0, 0, 1, 0, 0, 1, 1, 0, 0, 0,", null)]
    [InlineData("\"_tg\": [120,", "\"_tg\": [0,", null)]
    [InlineData("\"CurrencyHammer\"", "\"Marbles\"", null)]
    [InlineData("\"_pid\": [\"offer_199\"], \"_pd\": [", "\"_pid\": [\"offer_199\", \"gone\"], \"_pd\": [9, ", "different length")]
    public void A_mine_in_which_somebody_would_be_stuck_is_refused(string part, string instead, string? problem)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../gold_rush_balance.json"));
        var (_, report) = BalanceDocument.ReadWithReport<RemoteGoldRushBalanceConfig>(part == "" ? text : text.Replace(part, instead), (document, report) => document.Check(report));
        Assert.Equal(problem is null, report.Errors.Count == 0);
        Assert.Contains(problem ?? "", string.Join("; ", report.Errors));
    }

    /// <summary>
    /// One document for all of the mine: its last mine holds two prizes, and the exchange sells a first good and two others. One more has an id that is
    /// taken.
    /// </summary>
    [Theory]
    [InlineData(0, "5b7b42b0-95ae-45e5-943f-e352aa38f7cc x2 for 5 from 0, b x7 for 0 from 2, c x30 for 40 from ")]
    [InlineData(99, null)]
    public void A_server_says_in_one_document_what_the_mines_hold_and_the_exchange_sells(int reward, string? goods)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../gold_rush_balance.json")).Replace("\"_mt\"", $$"""
            "_tu": {"_r": 0, "_a": 2, "_p": 5, "_rp": "c"},
            "_ex": {"_id": ["b", "c", "c"], "_f": [1, 0, 0], "_m": [3, 0, 0], "_r": [{{reward}}, 0, 0], "_a": [7, 30, 8], "_p": [0, 40, 9], "_lm": [1, 0, 0]}, "_mt"
            """);
        var (mines, report) = BalanceDocument.ReadWithReport<RemoteGoldRushBalanceConfig>(text, (document, report) => document.Check(report));
        Assert.Equal(goods is null, report.HasErrors);
        if (goods is null)
            return;
        Assert.Equal(goods, string.Join(", ", mines.Exchange!.SoftShopConfigs.Select(good => $"{good.UniqueID} x{good.Reward.Par2} for {good.Price} from {good.RequiredLevel}")));
        // The document's own price is that of drills.
        Assert.Equal(30, mines.Exchange!.SwapPrice);
        Assert.Equal(2, mines.GetMine(2).Blocks[^1].Prizes.Count);
    }

    /// <summary>In the second round, there are half as many nuggets again as in the document.</summary>
    [Theory]
    [InlineData("", "", "18 CurrencyGem 30 CurrencyHammer 2")]
    [InlineData("GoldNugget", "Bourbon", "0 CurrencyBourbon 12 CurrencyGem 30 CurrencyHammer 2")]
    [InlineData("\"x\":1,\"y\":2", "\"x\":1,\"y\":0", "18 CurrencyGem 30 CurrencyHammer 2", false)]
    [InlineData("CurrencyGem", "Marbles", "15 CurrencyGem 2")]
    [InlineData("_codeVersion\":0", "_codeVersion\":3", "15 CurrencyGem 2", false)]
    public void A_server_fills_blocks_of_the_mines_anew(string part, string instead, string inside, bool isEmptied = true)
    {
        const string document = $$"""
            {"_version":1,"_codeVersion":0,"_levels":[{"Cells":[{"GridPosition":{"x":1,"y":1},"Rewards":[{"Par0":"CurrencyGoldNugget","Par1":"Currency","Par2":"12"}],
             "GlobalRewards":[{{Gems}},{"Par0":"CurrencyHammer","Par1":"Currency","Par2":"2"}]},{"GridPosition":{"x":1,"y":2} }]}]}
            """;
        var mines = RemoteGoldRushBalanceConfig.Load(RemoteValues.With(("prizes", part == "" ? document : document.Replace(part, instead))), ["", "prizes"]);
        var (blocks, columns) = (mines.GetMine(3).Blocks, mines.GetMine(3).Columns);
        var block = blocks[columns + 1];
        Assert.Equal((inside, isEmptied),
            ($"{block.Nuggets} {string.Join(' ', block.Prizes.Select(prize => $"{prize.ID} {prize.Amount}"))}", blocks[2 * columns + 1].Prize is null));
    }
}
