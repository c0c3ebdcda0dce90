namespace Events.Tests;

public sealed class LevelEventBalanceTests : IDisposable
{
    const LevelEventType Tanks = (LevelEventType)1;

    static readonly StationId[] Stations = [StationType.TankSlalom, StationType.TankBridge];

    const string Tiers = """[{"_req":900,"_rew":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"2"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"20"}]}]""";

    const string Document = $$$"""
        {"_cfV":7,"_cdV":0,"_stM":50,"_mxB":60,"_initSt":[10,25,60],"_stages":[1,25],"_a":10,"_b":0.1,"_c":0,"_addC":[1,20],"_unlockPrices":["5","1.5K"],
         "_starMult":[0,10,25],"_balP":[{"_s":2,"_m":[5,2,3]},{"_s":40,"_m":[5,2,3]}],"_durs":[{"_k":26,"_v":4},{"_k":27,"_v":6}],"_minInvstr":300,
         "_lootBx":[{"_k":20,"_v":{"_aBrb":90,"_bBrb":90,"_cBrb":12,"_dBrb":-1,"_eBrb":1,"_r":2}}],
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"TankSlalom"}],"_stDel":120,"_inv":[{"_g":3,"_a":5,"_c":20}],
         "_lQs":[{"Pref":"tanks_1","Type":4,"ChapterIndex":1,"Value":2}],"_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},{}],
         "_bpTiers":{{{Tiers}}},"_qRews":[{"List":[]},{"List":["rare"]}],
         "_aut":[{"_st":26,"_lr":2},{"_st":27,"_lr":4}],"_lRws":[{"_p":{"x":1,"y":3}}],
         "_manPrKeys":[1000,1001],"_manPrValues":[{"List":[2,4]},{"List":[3,9]}],"_manPric":[{"_k":1,"_v":{"List":[0,25]}}],
         "_chests":[{"_k":{"Par0":"ChestTankCommon","Par1":"Chest","Par2":"1"},"_v":30},{"_k":{"Par0":"ChestTankRare","Par1":"Chest","Par2":"1"},"_v":90}]}
        """;

    const string SlotMachine = """
        {"_slotMRolls":[0],"_setups":[{"_l":1,"_s":[{"_t":3,"_c":1,"_l":2}]}],
         "_slotRws":[{"_k":2,"_v":{"_r":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"7"}],"_t":[3]}}]}
        """;

    readonly Runtime _runtime = new();

    static LevelEventBalances Read(string level, string machine) => LevelEventBalances.Read("tanks", Playground.Plan, hasReels: false, level, machine);

    public void Dispose() => _runtime.Dispose();

    [Fact]
    public void An_event_says_what_its_own_chests_hold()
    {
        var balance = LevelEventBalanceConfig.Read(Document, Stations);
        var loot = balance.GetLootParameters(LootBoxType.tanks_free)!;

        Assert.Equal((12, ManagerResourceType.TanksUpgradeResource), (loot.Bourbon.At(0), loot.ManagerResourceType));
        Assert.Null(balance.GetLootParameters(LootBoxType.rare));
    }

    /// <summary>Its banner sells one chest that isn't in the shop.</summary>
    [Fact]
    public void A_chest_costs_what_the_events_shop_asks_unless_the_document_names_another_price()
    {
        const string chests = "\"_chests\":[", three = """{"_k":{"Par0":"ChestTankRare","Par1":"Chest","Par2":"3"},"_v":240},""", other = """ "_chShPr":[{"_k":"tanks_rare","_v":45}], """;
        var highway = GameBalanceService.Packaged();
        int PriceOf(LootBoxType chest, string text) => new LevelEventChestNumbers(LevelEventBalanceConfig.Read(text, Stations), highway).GetChestShopPrice(chest);

        Assert.Equal(91, PriceOf(LootBoxType.tanks_rare, Document.Replace("90}", "91}").Replace(chests, chests + three)));
        Assert.Equal(45, PriceOf(LootBoxType.tanks_rare, Document.Replace(chests, other + chests)));
        Assert.Equal(highway.GetChestShopPrice(LootBoxType.tanks_legendary), PriceOf(LootBoxType.tanks_legendary, Document));
    }

    [Fact]
    public void Income_leaps_where_the_document_says_and_prices_differ_by_station()
    {
        var balance = LevelEventBalanceConfig.Read(Document, Stations);
        var (prices, incomes) = (new LevelEventPriceValueCalculator(balance), new LevelEventIncomeValueCalculator(balance));

        Assert.Equal([0, 18, 40, 300], new[] { 0, 9, 10, 25 }.Select(level => incomes.GetProfit(0, level).GetValue()));
        Assert.Equal([1, 2, 1], new[] { 0, 10, 11 }.Select(level => incomes.GetAutoMultiplierForLevel(0, level)));
        Assert.Equal([5, 11, 1500, 220], new[] { (0, 0), (0, 1), (1, 0), (1, 1) }.Select(step => prices.GetUpgradePrice(step.Item1, step.Item2).GetValue()));
    }

    [Fact]
    public void Quests_tiers_and_managers_are_read_from_their_short_names()
    {
        var balance = LevelEventBalanceConfig.Read(Document, Stations);
        var chapter = balance.LevelQuestConfig.Chapters.Single();

        Assert.Equal(("tanks_1", RewardType.Chest), (chapter.Quests.Single().PrefsKey, chapter.Quests.Single().Chest!.Type));
        Assert.Equal(3, new LevelEventLevelBalanceService(new(balance)).ManagerBalance.GetCurrentAutomatisationParameters(StationType.TankBridge, false).Level);
        Assert.Equal(900, balance.BattlePassTierConfigs.Single().SoftRequired);
        Assert.Equal((9, 25), (balance.FindManagerProfits(ManagersConfig.GetCardConfig("m_tanks_2")!)![1], balance.GetCurrencyForUpgrade(ManagerRarity.Rare)[1]));
    }

    [Fact]
    public void Managers_of_a_rarity_that_the_document_leaves_out_cost_what_they_do_on_the_highway()
    {
        var highway = GameBalanceService.Packaged();
        var levels = new LevelEventManagerLevels(LevelEventBalanceConfig.Read(Document, Stations), highway);
        Assert.Equal((25, highway.GetCurrencyToManagerUpgrade(1, ManagerRarity.Epic), highway.GetCardsToManagerUpgrade(1, ManagerRarity.Rare)),
            (levels.GetCurrencyToManagerUpgrade(1, ManagerRarity.Rare), levels.GetCurrencyToManagerUpgrade(1, ManagerRarity.Epic), levels.GetCardsToManagerUpgrade(1, ManagerRarity.Rare)));
    }

    /// <summary>A server's document can be short: the event's own values fill the rest.</summary>
    [Theory]
    [InlineData("[6]", true)]
    [InlineData("[7]", false)]
    [InlineData("oops", true)]
    public void A_level_and_its_machine_are_laid_over_the_events_own_unless_they_are_known_to_be_bad(string corrupted, bool isTaken)
    {
        var own = Read("", "");
        var service = Service([], ("level", """{"_cfV":7}"""), ("machine", """{"_slMRw":9}"""), ("corrupted_level_event_balances", $$"""{"List":[{"_k":1,"_v":{{corrupted}}}]}"""));

        var chosen = service.GetBalances(Tanks, ["level", "machine"], Read);
        Assert.Equal(isTaken ? (7, 9) : (own.Config.ConfigVersion, own.SlotMachineConfig!.SlotMachineAdReward), (chosen.Config.ConfigVersion, chosen.SlotMachineConfig!.SlotMachineAdReward));
        Assert.Equal(own.Config.StartMoney, chosen.Config.StartMoney);
    }

    /// <summary>The step stays, since others count on their number, and pays what the one before it does.</summary>
    [Fact]
    public void A_reward_that_the_game_doesnt_know_costs_only_itself_or_its_quest()
    {
        const string gem = """{"Par0":"CurrencyGem","Par1":"Currency","Par2":"2"}""", slip = """{"Par0":"CurrencyGemm","Par1":"Currency","Par2":"2"}""";
        var config = Read($$"""
            {"_bpTiers":[{"_req":100,"_rew":[{{gem}},{{gem}}]},{"_req":200,"_rew":[{{gem}},{{slip}}]},{"_req":300,"_rew":[{{slip}},{{gem}}]},{"_req":400,"_rew":[{{gem}}]}],
             "_lQs":[{"Pref":"one","Type":4,"Value":2},{"Pref":"two","Type":4,"Value":9}],"_lQrews":[{{slip}},{{gem}}]}
            """, "").Config;
        Assert.Equal([(100, 2), (200, 2), (300, 2), (400, 2)], config.BattlePassTierConfigs.Select(step => (step.SoftRequired, step.Rewards.Count)));
        Assert.Equal(("two", ""), (Assert.Single(config.LevelQuestConfig.AllQuests).PrefsKey, config.LevelQuestConfig.AllQuests[0].LinkedQuest));
    }

    [Fact]
    public void Reels_pay_more_from_stage_to_stage_and_every_line_of_them_pays()
    {
        var text = BalanceDocument.Packaged("mafia_machine");
        var reels = RemoteSpinningSlotMachineConfig.Read("mafia_machine", "");

        Assert.Equal((80, 95, 15), (reels.GetReward(0, SpinningSlotMachineItemType.Soft, 3), reels.GetReward(3, SpinningSlotMachineItemType.Soft, 3),
            reels.GetReward(3, SpinningSlotMachineItemType.Hard, 3)));
        Assert.Throws<InvalidDataException>(() => BalanceDocument.Read<RemoteSpinningSlotMachineConfig>(text.Replace("\"L\": 3", "\"L\": 2"), RemoteSpinningSlotMachineConfig.Check));
    }

    [Fact]
    public void Saved_tiers_go_before_those_of_a_feature_and_these_before_the_events_own()
    {
        var feature = new Feature();
        var service = Service([feature], ("level", $$$"""{"_bpTiers":{{{Tiers}}}}"""));
        var (running, preview) = (service.GetBalances(Tanks, ["level"], Read), service.GetBalancesByKey(Tanks, "level", Read));
        (double, double) Required() => (running.BattlePassTierConfigs[0].SoftRequired, preview.BattlePassTierConfigs[0].SoftRequired);

        Assert.Equal((900, 900), Required());
        feature.Tiers.Add(new(50, []));
        Assert.Equal((50, 50), Required());
        service.SetBattlePassSnapshot(Tanks, [new(7, [])]);
        Assert.Equal((7, 50), Required());
        service.ClearBattlePassSnapshot(Tanks);
        Assert.Equal((50, 50), Required());
    }

    [Theory]
    [InlineData(",{\"List\":[3,9]}", "")]
    [InlineData("\"Par2\":\"2\"", "\"Par1\":\"None\"")]
    [InlineData("\"Par2\":\"2\"", "\"Par2\":\"$2\"")]
    [InlineData("\"_m\":[5,2,3]", "\"_m\":[5,2,0]")]
    [InlineData("_unlockPrices\":[\"5", "_unlockPrices\":[\"$5")]
    [InlineData("_cdV\":0", "_cdV\":-1")]
    [InlineData("ChestTankRare\",\"Par1\":\"Chest", "CurrencyGem\",\"Par1\":\"Currency")]
    [InlineData(",{\"Par0\":\"CurrencyGem\",\"Par1\":\"Currency\",\"Par2\":\"20\"}", "")]
    [InlineData("\"_k\":27", "\"_k\":28")]
    [InlineData("\"Par0\":\"TankSlalom\"", "\"Par0\":\"TankHellPit\"")]
    [InlineData("\"Type\":4,\"ChapterIndex\"", "\"Type\":0,\"ChapterIndex\"")]
    [InlineData("{\"_cfV\"", "\"_cfV\"")]
    public void A_broken_or_incomplete_document_is_refused(string part, string instead) =>
        Assert.Throws<InvalidDataException>(() => LevelEventBalanceConfig.Read(Document.Replace(part, instead), Stations));

    /// <summary>Otherwise, its window would fail during the whole run.</summary>
    [Theory]
    [InlineData("\"_slotMRolls\":[0]", "\"_slotMRolls\":[]")]
    [InlineData("\"_slotMRolls\":[0]", "\"_slotMRolls\":[0,20]")]
    [InlineData("\"_c\":1", "\"_c\":0")]
    [InlineData("\"_k\":2", "\"_k\":1")]
    public void A_machine_that_lacks_a_level_or_a_prize_is_refused(string part, string instead)
    {
        Assert.Single(BalanceDocument.Read<RemoteSlotMachineConfig>(SlotMachine, RemoteSlotMachineConfig.Check).SlotMachineRewards[2]);
        Assert.Throws<InvalidDataException>(() => BalanceDocument.Read<RemoteSlotMachineConfig>(SlotMachine.Replace(part, instead), RemoteSlotMachineConfig.Check));
    }

    LevelEventBalanceService Service(IBattlePassTiersProvider[] features, params (string, object)[] sent)
    {
        PrefsManager.Open(new MemoryStore(), _runtime.Clock);
        return new(RemoteValues.With(sent), new(features));
    }

    sealed class Feature : IBattlePassTiersProvider
    {
        public List<LevelEventBattlePassTier> Tiers { get; } = [];

        public IReadOnlyList<LevelEventBattlePassTier> GetTiers(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> stock) => Tiers;
    }
}
