using Features;

namespace Events.Tests;

/// <summary>
/// Documents as a server would send them, with nothing of the game's own: once with only the required values, and once with all of them set to
/// unusual ones. All values are read, and no warning is logged.
/// </summary>
public sealed class ServedDocumentTests : IDisposable
{
    const string Gem = """{"RewardTypes":-1,"Value":0,"Source":"","Par0":"CurrencyGem","Par1":"Currency","Par2":"5","Par3":""}""", Octane = """{"RewardTypes":42,"Par0":"reagent_octane","Value":15}""";

    /// <summary>What each kind of document is read as.</summary>
    static readonly Dictionary<string, Func<MRemoteConfig, object>> Readers = new()
    {
        ["core_level_balance_0_0"] = remote => new CoreLevelBalanceService(new([], []), remote) is { BalanceConfig: var level } service
            ? (level.StartMoney, level.Stages.Count, level.MaxBuildingsLevel, level.LevelQuestConfig.AllQuests[0].Reward.ID,
                level.LevelQuestConfig.Chapters[0].Rewards.Count, service.GetCoefficient()) : 0,
        ["fuel_orders_balance"] = remote => new FuelOrdersBalanceProvider(remote) is { Data: var all } numbers
            ? (numbers.GetStageSkipPriceGems(600), numbers.GetStageSkipPriceGems(3600), all.OrderGeneration.PoolSize, numbers.Recipes.Count, all.Collection.MaxRecipeLevel) : 0,
        ["mini_orders_config"] = remote => MiniOrdersBalanceData.Load(remote) is var numbers
            ? (numbers.OrderSlots, numbers.CarCountMax, numbers.GeneralRewards.Count,
                numbers.HasBeginning, numbers.GetStationLevel(0), numbers.GetStationLevel(1), numbers.GetStationLevel(2)) : 0,
        ["autopark_balance"] = remote => AutoparkBalance.Load(remote) is var numbers ? (numbers.ChestPrice, numbers.Cars.Count, numbers.WorkshopMailTriggers.Count) : 0,
        ["daily_rewards_config"] = remote => DailyRewardTable.Load(remote, new()) is var table ? (table.AllRewards[0].ID, table.Specials.Count, table.PriceInGems[0]) : 0,
        ["general_leaderboard_balance"] = remote => GeneralLeaderboardBalanceConfig.Load(remote).Prizes is var prizes ? (prizes.Count, prizes[0].Chest, prizes[0].Rewards.Count) : 0,
        ["tanks_balance"] = remote => new LevelEventBalanceService(remote, new([])).GetBalances(LevelEventType.Tanks, ["tanks_balance", "tanks_machine"],
            (level, machine) => LevelEventBalances.Read("tanks", Playground.Plan, hasReels: false, level, machine)) is var numbers
            ? (numbers.Config.ConfigVersion, numbers.Config.PurchaseInfos.Count(), numbers.Config.LeaderboardRewards.Count, numbers.SlotMachineConfig!.SlotMachineAdReward) : 0,
        ["gold_rush_balance"] = remote => RemoteGoldRushBalanceConfig.Load(remote, ["", "gold_rush_balance"]) is var mines
            ? (string.Concat(mines.GetMine(1).Blocks.Select(block => block.IsOpen ? '.' : $"{block.Kind}"[1])), mines.GetMine(1).Blocks[0].Prize?.ID, mines.DrillsForVideos.Count) : 0,
        ["board_game_balance"] = remote => BoardGameBalanceData.Load(remote, ["", "board_game_balance"]) is var board
            ? (board.FuelPerSpin, board.SegmentCost, board.Stops.Count, string.Join(' ', board.ChestRewards.Select(chest => chest[0].Par2))) : 0,
        ["space_invaders_quests"] = remote => new LteEventQuestRemotes(remote, new()).GetQuestConfig(UfoPass.Definition.Quests!, ["space_invaders_quests"]) is var quests
            ? (quests.Count, quests[0].Reward.ID) : 0,
    };

    readonly Runtime _runtime = new();

    public ServedDocumentTests() => PrefsManager.Open(new MemoryStore(), _runtime.Clock);

    public void Dispose() => _runtime.Dispose();

    /// <summary>The game's own documents are read without a warning.</summary>
    [Fact]
    public void The_games_own_documents_are_sound()
    {
        using var log = new ErrorLog();
        foreach (var (name, read) in Readers)
            read(RemoteValues.With((name, BalanceDocument.Packaged(name)), ("level_balance_version", 5)));
        Assert.Empty(log.Errors);

        using var player = new Newcomer();
        foreach (var one in player.Get<LevelEvents>().All)
        {
            var machine = BalanceDocument.Packaged($"{one.Numbers}_machine");
            LevelEventBalanceConfig.Read(BalanceDocument.Packaged($"{one.Numbers}_balance"), [.. one.Plan.Plots.Select(plot => plot.Business)]);
            _ = one.Machine?.HasReels switch
            {
                null => null, true => BalanceDocument.Read<RemoteSpinningSlotMachineConfig>(machine, RemoteSpinningSlotMachineConfig.Check),
                false => BalanceDocument.Read<RemoteSlotMachineConfig>(machine, RemoteSlotMachineConfig.Check) as object,
            };
        }
        Read<RemoteBattlePassTiersConfig>("space_invaders_pass");
        Read<FestivalLadder>("festival_ladder");
        foreach (var live in player.Get<EventCalendar>().Events.Select(live => live.Definition))
        {
            if (live.Exchange is { } shop)
                Read<RemoteLteSoftShopConfig>(shop.Document);
            if (live.Quests is { } quests)
                Read<RemoteCalendarEventQuestConfig>(quests.Document);
        }
        BalanceDocument.Read<VictorBalanceConfig>(BalanceDocument.Packaged("victors_backyard_balance"), (document, report) => document.Check(report));
        BalanceDocument.Read<CardMadnessGameConfig>(BalanceDocument.Packaged("card_madness_balance"), (document, report) => document.Check(report));

        static void Read<T>(string name) where T : IVersionedConfig, new() => BalanceDocument.Read<T>(BalanceDocument.Packaged(name), (document, report) => document.Check(report));
    }

    /// <param name="name">The document's name, followed by other values that are sent with it.</param>
    [Theory]
    [InlineData("core_level_balance_0_0 level_balance_version=5", """{"_fileStructureVersion":2}""", "")]
    [InlineData("core_level_balance_0_0 level_balance_version=5 money_price_coefficients={\"List\":[3]}", """
        {"_fileStructureVersion":2,"_configLevelIndex":0,"_loopIndex":0,
        "_levelQuests":[{"Pref":"one","Type":34,"ChapterIndex":0,"Value":3,"Par0":"GasStation","Par1":"","Par2":"","MoneyStr":"","Par4":"","Par5":""}],
        "_levelQuestsRewards":[@octane],"_stages":[1,40],"_levelUpgrades":[{"Type":4,"CostStr":"8","IsGems":true,"Value":0,"Par0":"GasStation","Par1":"","Par2":""}],"_levelStars":[0,1,3],
        "_buildingUnlockData":[{"MaxLevel":10,"NewStations":[0],"RewardSecsOfIncome":0},{"MaxLevel":25,"NewStations":[1,2],"RewardSecsOfIncome":0},
        {"MaxLevel":60,"NewStations":[],"RewardSecsOfIncome":9}],
        "_chapterRewards":[@gem,@gem,@octane,@gem],"_renovationLevels":[50,50,0],"_renovationPrices":["1K","2K","3K"],"_renovationDurations":[5,6,7],"_unlockPrices":["15","600","1.5K"],
        "_stationDurations":[{"_k":0,"_v":4},{"_k":1,"_v":3},{"_k":2,"_v":9.5}],"_earlyCorePriceCoefficients":[100,0.1,-100],"_earlyLateLevel":25,"_lateCorePriceCoefficients":[900,0.08,-6000],
        "_autoMultipliers":{"List":[{"List":[1,2,2,3,3]},{"List":[1,2,2,3,3]},{"List":[1,2,2,3,3]}]},"_level1CoefficientThresholds":[9,9,9,9],"_level1SoftnessMin":0.5,"_level1SoftnessMax":1,
        "_level1SoftnessMaxLevel":20,"_questChain":[{"QuestId":"none","LinkedTo":"","Special":true}]}
        """, "(89, 2, 60, OrderReagentOctane, 3, 3)")]
    [InlineData("fuel_orders_balance", """{"Version":9}""", "")]
    [InlineData("fuel_orders_balance fuel_orders_balance_version=3", """
        {"SkipPriceBaseGems":20,"SkipPriceReferenceMinutes":10,"SkipPriceExponent":0.5,"MoneyIconThresholdsSeconds":[],"MissingReagentPrices":[{"Item":"reagent_wd","PriceGems":0}],
        "FragmentRoll":{"Weights":[{"Key":"a","Weight":1}],"PityLimit":3},
        "Storage":{"SlotPrices":[],"SlotLimit":0,"Capacities":[{"Item":"reagent_octane","Capacity":40},{"Item":"reagent_wd","Capacity":0}],
        "UpgradeLevels":[{"Price":1,"Capacities":[{"Item":"reagent_octane","Capacity":40}]}],"OverflowPolicies":[]},
        "OrderGeneration":{"RarityWeights":[{"Rarity":"Epic","Weight":1}],"RoleWeights":[{"Role":"easy","Weight":0.1}],"PoolSize":2,"AntiRepeatWindow":0,"GuardAffordableMin":0,
        "RarityDecay":1,"RepFarmBoost":1},
        "Recipes":{"Recipes":[{"RecipeId":"Rare_1","Rarity":"Rare","Role":"premium","StartUnlocked":true,
        "Stages":[{"Items":[{"Item":"reagent_octane","Amount":1}],"TimeSeconds":0.5},{"Items":[{"Item":"reagent_wd","Amount":9}],"TimeSeconds":1},
        {"Items":[{"Item":"reagent_titan","Amount":1}],"TimeSeconds":1}]}]},
        "OrderRewards":{"Recipes":[{"RecipeId":"Rare_1","Slots":[{"Type":"crowbar","Min":0,"Max":0},{"Type":"gems","Min":1,"Max":1}]}]},
        "LevelUpTokens":{"Levels":[{"Level":0,"Tokens":0}],"LoopStartLevel":0,"LoopLength":1},
        "Chests":{"Grades":[{"Grade":"Common","FragmentCount":1,"Rarities":[{"Rarity":"Rare","Weight":1,"Min":0,"Max":1}]}],"PityEnabled":false,"PityMultiplier":1,
        "ExcludeMaxLevelRecipes":false,"Tutorial":{"Enabled":false,"RecipeId":"","FragmentsCount":0}},
        "ChestSources":{"LevelUp":{"Enabled":false,"Grade":"Common","Amount":0},"Chapters":[{"Chapter":0,"Reward":0,"Grade":"Common","Amount":0,"Mode":"Add"}],
        "Shop":[{"Enabled":false,"Grade":"Epic","Amount":0,"PriceGems":0}]},
        "Collection":{"MaxRecipeLevel":2,"RewardBonusPerLevel":0,"TokenRewardBonusPerLevel":0,"CopiesPerLevel":2},"Ads":{"RvCutMinutes":0,"RerollDailyLimit":1,"TimerCutDailyLimit":1},
        "Investor":{"LifetimeSeconds":0,"CooldownSeconds":0,"MaxGrant":0,"MaxShowsPerOrder":0,"MaxShowsPerStage":0,"MaxGrants":[{"Item":"reagent_wd","Amount":0}],
        "StageShows":[{"Stage":2,"MaxShows":0}],"Priority":[]},
        "DeficitOffer":{"LifetimeMinutes":1,"CooldownMinutes":0,"MaxPurchasesPerDay":0,"MinDeficit":0,
        "Variants":[{"Id":"a","ProductId":"offer_199","PriceUsd":1.5,"MinDeficit":0,"MaxDeficit":5,"Rarity":"Epic","Items":[{"Type":"octane","Amount":2.5}]}]},
        "Shutdown":{"GemsPerUsd":0,"GemsPerReagentTitan":0,"GemsPerReagentZone51":0,"GemsPerRecipeCardRare":0,"GemsPerRecipeCardEpic":0},
        "LevelEvent":{"Scales":[{"EventType":"Tanks","RecipeShowcase":false,"Tiers":[{"SoftRequired":0,"Rewards":[@octane,@gem]}]}]},
        "HybridEvents":{"Enabled":true,"Events":[{"EventType":"Burning_fest","Rewards":[{"Step":1,"Slot":0,"Reward":@octane},{"Step":1,"Slot":-1,"Reward":@gem}]}]},
        "Access":{"EventOnlyItems":["reagent_zone51"]}}
        """, "(20, 49, 2, 1, 2)")]
    [InlineData("fuel_orders_balance", """{"Version":9,"SkipPriceExponent":0,"OrderGeneration":{"PoolSize":0}}""", "", false)]
    [InlineData("mini_orders_config", """{"OrderSlots":2}""", "(2, 7, 5, False, 80, 11, 11)")]
    [InlineData("mini_orders_config", """{"UnlockLevel":2}""", "(3, 7, 5, True, , 80, 11)")]
    [InlineData("mini_orders_config", """
        {"UnlockLevel":2,"UnlockStationLevel":40,"OrderSlots":1,"PoolRefreshSeconds":1,"CarCountMin":1,"CarCountMax":1,"OrderMultiplierMin":0.1,"OrderMultiplierMax":0.1,
        "OrderMultiplierPerSlot":false,"AdRewardMultiplier":1,
        "MoneySlotWeightDivisor":1,"OrderCooldownSeconds":0,"SkipPriceGems":0,"IgnoreBigBossNoAds":false,"VipPoolPeriodMin":1,"VipPoolPeriodMax":1,"VipSlotNumber":1,"SpecialDealSkipCounter":1,
        "VipRewards":[{"RewardType":"money","AmountsByState":[],"Weight":1}],"SpecialDealRewards":[{"RewardType":"Gems","AmountsByState":[1],"Weight":1}],"GeneralRewards":[]}
        """, "(1, 1, 0, True, , 40, 11)")]
    [InlineData("autopark_balance", """{"chest_price":90}""", "(90, 12, 0)")]
    [InlineData("autopark_balance", """
        {"cars":[{"id":"rusty_67","rarity":"Rare"},{"id":"pappy","rarity":"Epic"},{"id":"pappy","rarity":"Rare"}],"workshop_mail_triggers":["level_7"],"workshop_card_gems":[],"parts_packs":[]}
        """, "(80, 2, 1)")]
    [InlineData("daily_rewards_config", """{"_s":[]}""", "(CurrencyGem, 0, 10)")]
    [InlineData("general_leaderboard_balance", """
        {"_version":0,"_codeVersion":0,"_placements":[{"Positions":{"x":1,"y":1},"ChestReward":{"Par0":"ChestEpic","Par1":"Chest","Par2":"1"}}]}
        """, "(1, none, 1)")]
    [InlineData("general_leaderboard_balance", """
        {"_version":7,"_codeVersion":0,"_placements":[{"Positions":{"x":1,"y":3},"LootBoxType":0,
        "ChestReward":{"RewardTypes":-1,"Value":0,"Source":"","Par0":"ChestGeneralLeaderboardGold","Par1":"Chest","Par2":"1","Par3":""},"Rewards":[@gem,@octane]}]}
        """, "(1, liveOpsLeaderboard_general_leaderboard_gold, 2)")]
    [InlineData("tanks_balance", """{"_cfV":7,"_cdV":0,"_chests":[{"_k":{"Par0":"ChestTankCommon","Par1":"Chest","Par2":"1"},"_v":30}],"_lRws":[]}""", "(7, 1, 0, 15)")]
    [InlineData("tanks_balance tanks_machine={\"_slMRw\":3,\"_lwV\":1}", """{"_cfV":7}""", "(7, 3, 5, 3)")]
    [InlineData("tanks_balance", """{"_cfV":7,"_lRws":[{"_p":{"x":1,"y":2},"_r":[@gem,{"Par0":"Marbles","Par1":"Currency","Par2":"5"}]}]}""", "(7, 3, 1, 15)")]
    [InlineData("gold_rush_balance", """{"_version":9,"_codeVersion":3,"_sh":{"_ad":[1,1,1]}}""", "")]
    [InlineData("gold_rush_balance", """
        {"_version":9,"_codeVersion":3,"_s":{"_spd":1,"_rvA":1,"_rvC":0,"_rvT":0,"_sw":1,"_exC":0},"_rw":[@octane],"_mt":["Stone_4","VIP_Cell_2","Marble","onix_gold"],
        "_b":[@mine,@mine,@mine],"_l":{"_n":[1],"_d":[1],"_t":[0.5],"_dr":[1],"_de":[2]},
        "_ex":{"_id":["a"],"_f":[1],"_m":[3],"_r":[0],"_a":[1],"_p":[0],"_lm":[0]},"_tu":{"_r":-1,"_a":0,"_p":0,"_rp":""}}
        """, "(ll.rroo, OrderReagentOctane, 3)")]
    [InlineData("board_game_balance", """{"FuelPerSpin":0}""", "(1, 1000, 16, 5 5 8 8 10 30)")]
    [InlineData("board_game_balance", """
        {"FuelPerSpin":0,"SegmentCost":777,"ChestRewards":[[{"RewardTypes":"-1","Par0":"CurrencyGem","Par1":"Currency","Par2":"5"}],[@gem],[@gem],[@gem],[@gem],[@gem]]}
        """, "(1, 777, 16, 5 5 5 5 5 5)")]
    [InlineData("board_game_balance", """{"ChestRewards":[[@gem],[@gem],[@gem],[{"Par0":"Marbles","Par1":"Currency","Par2":"5"}],[@gem],[@gem]]}""", "(10, 1000, 16, 5 5 5 8 5 5)", false)]
    [InlineData("space_invaders_quests", """{"_version":1,"_quests":[{"_pref":"a","_type":8,"_value":1}],"_rewards":[@octane,@gem]}""", "(1, OrderReagentOctane)")]
    public void A_servers_document_holds_as_it_is_written(string name, string document, string shows, bool isSilent = true)
    {
        using var log = new ErrorLog();
        document = document.Replace("@gem", Gem).Replace("@octane", Octane).Replace("@mine", Mine);
        var key = name.Split(' ')[0];
        var others = name.Split(' ')[1..].Select(other => other.Split('=') is [var with, var text] ? (with, int.TryParse(text, out var number) ? number : (object)text) : default);
        var read = Readers[key];
        // Without values to compare, the result has to equal the game's own numbers.
        if (shows == "")
            shows = $"{read(RemoteValues.With())}";
        Assert.Equal(shows, $"{read(RemoteValues.With([(key, document), .. others]))}");
        Assert.Equal(isSilent, log.Errors.Count == 0);
    }

    /// <summary>A mine that is three cells wide: a block, an unknown material and an open cell; then a double tree and a block; and the last row.</summary>
    const string Mine = """
        {"_x":[0,1,2,0],"_y":[0,0,1,2],"_m":[0,2,3,1],"_v":[0,0,0,0],"_t":[2,2,2,2],"_tg":[1,1,1,1],"_d":[1,1,1,1],"_dg":[1,1,1,1],"_n":[1,0,0,0],"_r":[0,-1,-1,-1],"_a":[2,0,0,0],"_ex":[0],
        "_ey":[1],"_ek":[0]}
        """;
}
