using System.Text.RegularExpressions;

namespace OldSaves.Tests;

/// <summary>Saves of earlier versions.</summary>
public class MigrationTests
{
    [Fact]
    public void Stations_and_currencies_of_the_first_versions_arrive_once()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.SlowlyChangingDataKeyOld,
            """{"EmployeeAmount":2,"UpgradedStationStats":{"_keys":[0],"_values":[{"UpgradedLevelNumber":{"value":7},"SkinIndex":{"value":1}}]}}""");
        save.SetInt(PrefKeys.HammerAmountKey, 12);
        save.SetInt(PrefKeys.HammersCash, 3);
        using (var player = new Newcomer(save))
        {
            var hammers = player.Get<GameStats>().Get(RewardId.CurrencyHammer);
            Assert.Equal((7, 15), (player.Business(0).Building.CurrentLvl, hammers.CurrentAmount));
            hammers.Spend(10);
            player.Level.SetStationLevel(StationType.GasStation, 8);
        }

        using var again = new Newcomer(save);
        Assert.Equal((8, 5), (again.Business(0).Building.CurrentLvl, again.Get<GameStats>().Get(RewardId.CurrencyHammer).CurrentAmount));
    }

    /// <summary>In his second round, he stands on another level than before if the campaign was shorter then.</summary>
    [Theory]
    [InlineData(12, 0)]
    [InlineData(18, 7)]
    public void What_was_built_stays_on_its_level_when_the_campaign_has_grown(int levelsThen, int expected)
    {
        var save = Newcomer.SaveOn(25);
        save.SetInt("UniqueNumberOfLevels", levelsThen);
        save.SetString(PrefKeys.CoreLevelStatsSlow, """{"UpgradedStationStats":{"_keys":[0],"_values":[{"UpgradedLevelNumber":7}]}}""");
        using (var player = new Newcomer(save))
        {
            Assert.Equal(expected, player.Level.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
            player.Level.SetStationLevel(StationType.GasStation, 9);
        }
        // Versions that didn't know the number have left it in the save, and gone on from there.
        save.SetInt("UniqueNumberOfLevels", levelsThen);
        using var again = new Newcomer(save);
        Assert.Equal(9, again.Level.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
    }

    [Fact]
    public void Quests_that_were_saved_in_one_list_are_as_far_as_they_were()
    {
        var save = new MemoryStore();
        string[] ids;
        using (var player = new Newcomer(save))
            ids = [.. player.Get<MLevelQuest>().Quests.Select(quest => quest.PrefsKey)];
        save.SetString(PrefKeys.CoreLevelQuestAllQuestKey, $$"""
            {"_data":[{"Prc":"1","Key":"{{ids[0]}}","Rw":1,"Lps":0},{"Prc":"1.0000","Key":"{{ids[1]}}","Rw":0,"Lps":0},{"Prc":"0","Key":"{{ids[2]}}","Rw":0,"Lps":0}]}
            """);

        using var again = new Newcomer(save);
        Assert.Equal([(true, false), (false, true), (false, false)], again.Get<MLevelQuest>().Quests.Take(3).Select(quest => (quest.WasRewardGot, quest.IsReady)));
    }

    [Theory]
    [InlineData("")]
    [InlineData(" ")]
    public void A_quest_for_a_fuel_order_becomes_the_one_that_took_its_place(string blank)
    {
        var save = Newcomer.SaveOn(2);
        QuestDefinition[] quests;
        using (var player = new Newcomer(save))
            quests = [.. player.Get<MLevelQuest>().Quests.Select(quest => quest.Definition)];
        var numbers = save.GetString(PrefKeys.LevelBalanceKey);
        var old = Regex.Replace(numbers, "\"Type\":33,\"ChapterIndex\":2,\"Value\":\\d+", $"\"Type\":{blank}56,\"ChapterIndex\":2,\"Value\":1").Replace("\"12M\"", "\"2.7M\"");
        Assert.NotEqual(numbers, old);
        save.SetString(PrefKeys.LevelBalanceKey, old);

        using var log = new ErrorLog();
        using var again = new Newcomer(save);
        Assert.Equal(quests, again.Get<MLevelQuest>().Quests.Select(quest => quest.Definition));
        Assert.Empty(log.Errors);
    }

    [Theory]
    [InlineData("0.7.1", 5)]
    [InlineData("0.8.0", 4)]
    public void A_race_that_an_earlier_version_has_begun_isn_t_announced_any_more(string version, int announced)
    {
        const string race = "GeneralLeaderboardEventNumKey", told = "GeneralLeaderboardAnnounceLastShownIndex";
        var save = new MemoryStore();
        save.SetString(PrefKeys.PlayerVersionHistory, $$"""{"_versionHistory":["{{version}}-none"]}""");
        save.SetInt(race, 5);
        save.SetInt(told, 4);
        using var player = new Newcomer(save);
        Assert.Equal(announced, PrefsManager.GetInt(told));
    }

    [Fact]
    public void Unopened_chests_stay_though_their_source_was_a_number()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.LootBoxMainInventory, """[{"Id":"epic","LootBoxSource":7,"GivenLevel":2,"CardsLevel":1,"LootBoxOpenMode":0}]""");
        using var player = new Newcomer(save);
        var chest = player.Get<LootBoxInventory>().FirstDataToOpen!;
        Assert.Equal((LootBoxType.epic, "none", 2), (chest.LootBoxData.LootBoxType, chest.LootBoxSource.Value, chest.ChestLevel));
    }

    [Fact]
    public void A_laundry_becomes_the_taco_stand_that_took_its_place()
    {
        using var player = new Newcomer();
        var laundry = new UpgradedStationStatNew { UpgradedLevelNumber = 7, AssignedManagers = [ManagersConfig.JoeCardID] };
        PrefsManager.SetRecord(PrefKeys.CoreLevelStatsSlow, new SlowlyChangingLevelStatsJsonNew { UpgradedStationStats = { [StationType.Laundry] = laundry } });
        PrefsManager.SetString(PrefKeys.ManagerContextOfferData, """{"_station":10}""");
        PrefsManager.SetString(PrefKeys.MiniOrdersActiveOrder, """{"_targetStation":100}""");

        ManagersRebalanceMigrator.TryMigrate(With(StationType.Taco, StationType.Laundry));
        Assert.Equal(7, MLevelStats.GetCoreStationLevel(StationType.Laundry));
        ManagersRebalanceMigrator.TryMigrate(With(StationType.Taco));

        var (type, station) = Assert.Single(PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(PrefKeys.CoreLevelStatsSlow).UpgradedStationStats);
        Assert.Equal((StationType.Taco, 7, 0), (type, station.UpgradedLevelNumber, station.AssignedManagers.Count));
        Assert.Equal(("""{"_station":16}""", """{"_targetStation":100}"""), (PrefsManager.GetString(PrefKeys.ManagerContextOfferData), PrefsManager.GetString(PrefKeys.MiniOrdersActiveOrder)));

        static LevelPlan With(params StationType[] stations) => Campaign.Levels[0] with { Plots = [.. stations.Select((station, row) => new Plot(station, RoadSide.West, row))] };
    }

    [Fact]
    public void Codes_that_were_used_or_found_long_ago_still_are()
    {
        const string used = "PROMO_CODE_USED_CACTUSNEEDSWATER", found = "PROMO_CODE_RECIEVED_TWILBRANKSFUDGY", events = "LteBalanceKey";
        var save = new MemoryStore();
        foreach (var key in new[] { used, found, events })
            save.SetInt(key, 1);
        using var player = new Newcomer(save);
        var codes = player.Get<PromoCodeController>();
        Assert.Equal((true, false), (codes.IsUsed(codes.GetPromo("CACTUSNEEDSWATER")!), codes.IsUsed(codes.GetPromo("TWILBRANKSFUDGY")!)));
        Assert.Equal("TWILBRANKSFUDGY", Assert.Single(codes.ReceivedPromoCodes).Promo);
        Assert.DoesNotContain(true, new[] { used, found, events }.Select(save.Has));
    }

    [Theory]
    [InlineData(24, false)]
    [InlineData(25, true)]
    public void Holes_in_victor_s_first_garden_stay_holes(int bed, bool isOver)
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.DigLevelDataKey,
            $$"""{"_allSavedData":[{"_cells":[{"x":0,"y":0},{"x":1,"y":0}],"_digUpStatuses":[true, false],"_sizeX":2,"_sizeY":1,"_rotated":false}],"_levelIndex":{{bed}}}""");
        using var player = new Newcomer(save);
        var garden = PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey);
        Assert.Equal((bed, 1, isOver, 1), (garden._levelIndex, garden._mode, garden._orderCompleted, garden._version));
        var found = Assert.Single(garden._allSavedData);
        Assert.Equal([1, 0, 1, 1], found._cellStatuses.Concat(found._cellMaxHp));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Only_veterans_are_spared_the_free_chests_introduction_and_only_once(int level, bool spared)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        using var player = new Newcomer(save);
        PrefsManager.SetInt(PrefKeys.OverallLevelNumber, 5);
        player.Reload();
        Assert.Equal(spared, PrefsManager.GetBool(PrefKeys.ManagerFreeChestReworkTutorialShown));
    }

    [Fact]
    public void Old_rewards_are_rewritten_with_their_texts_intact()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.MiniOrdersActiveOrder, """
            {"List":[{"rid":1,"type":{"class":"GemsReward"},"data":{"_amount":15,"_source":"\u0041\nb"}},{"rid":2,"type":{"class":"BattlePassTierReward"},"data":{}}]}
            """);
        using var player = new Newcomer(save);
        Assert.Equal([(RewardId.CurrencyGem, "15", "A\nb"), (RewardId.None, "", RewardSource.None.Value)],
            PrefsManager.GetRecord<ListWrapper<Reward>>(PrefKeys.MiniOrdersActiveOrder).List.Select(reward => (reward.ID, reward.Amount, reward.Source.Value)));

        PrefsManager.DeleteKey(PrefKeys.OldRewardsPrefMigrationStatus);
        PrefsManager.SetDouble(PrefKeys.PiggyBankCash, 100500.7);
        player.Get<OldRewardsPrefMigrator>().Migrate();
        Assert.Equal(100_000, PrefsManager.GetInt(PrefKeys.PiggyBankCashInt));
    }

    [Theory]
    [InlineData("GemsReward", "_amount=2.5 _source=12", "CurrencyGem x 2 from none")]
    [InlineData("AllProfitMultiplierReward", "_amount=0 _type=-2", "MoneyBoosterPermanentX2 x 1 from none")]
    [InlineData("ChestReward", "_amount=1 _type=epic _source=", "ChestEpic x 1 from None")]
    [InlineData("InvestorMoney", "_amount=1500 _isPercents=0", "InvestorMoney x 1.5K from None")]
    [InlineData("FrameReward", "_amount=1 _frameId=vip", "FrameVip x 1 from BattlePass")]
    [InlineData("VaultCardReward", "_amount=3 _randomCard=True _vaultRarity=2", "VaultCardRandomEpic x 3 from summon_1")]
    [InlineData("VaultCardReward", "_amount=3 _vaultBuffType=35", "VaultCardAtlasGlobe x 3 from summon_1")]
    [InlineData("VaultCardReward", "_amount=3 _vaultBuffType=HighwayCrownVaultCard", "VaultCardHighwayKingsCrown x 3 from summon_1")]
    [InlineData("PiggyCapacityReward", "_amount=500 _bundleIcon=41", "PiggyCapacityRedTaxi x 500 from piggy_bank")]
    [InlineData("WorkshopOfferProgressReward", "_type=All _isUpSale=1", "ProgressWorkshopOfferAllUpsale x 0 from None")]
    public void An_old_reward_gives_what_it_gave(string className, string fields, string reward) => Assert.Equal(
        reward, $"{OldRewardTypesData.Convert(className, fields.Split(' ').Select(field => field.Split('=')).ToDictionary(field => field[0], field => field[1]))}");
}
