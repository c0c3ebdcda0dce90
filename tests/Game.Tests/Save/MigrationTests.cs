using Engine;

namespace Game.Tests;

/// <summary>Saves of earlier versions.</summary>
public class MigrationTests
{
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

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    public void Only_veterans_are_spared_the_free_chests_introduction_and_only_once(int level, int spared)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        using var player = new Newcomer(save);
        PrefsManager.SetInt(PrefKeys.OverallLevelNumber, 5);
        player.Reload();
        Assert.Equal(spared, PrefsManager.GetInt(PrefKeys.ManagerFreeChestReworkTutorialShown));
    }

    [Fact]
    public void Old_rewards_are_rewritten_with_their_texts_intact_as_soon_as_somebody_knows_them()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.MiniOrdersActiveOrder, """
            {"List":[{"rid":1,"type":{"class":"GemsReward"},"data":{"_amount":15,"_source":"\u0041\nb"}},{"rid":2,"type":{"class":"GemsReward"},"data":{}}]}
            """);
        using (var earlier = new Newcomer(save))
        {
            PrefsManager.DeleteKey(PrefKeys.OldRewardsPrefMigrationStatus);
            PrefsManager.SetDouble(PrefKeys.PiggyBankCash, 100500.7);
            earlier.Get<OldRewardsPrefMigrator>().Migrate();
            Assert.Equal(100_000, PrefsManager.GetInt(PrefKeys.PiggyBankCashInt));
        }

        using var player = new Newcomer(save, new OldGems());
        Assert.Equal([(RewardId.CurrencyGem, "15", "A\nb"), (RewardId.None, "0", RewardSource.None.Value)],
            PrefsManager.GetRecord<ListWrapper<Reward>>(PrefKeys.MiniOrdersActiveOrder).List.Select(reward => (reward.ID, reward.Amount, reward.Source.Value)));
    }

    sealed class OldGems : IOldRewardTypes, IGameModule
    {
        public bool Knows(string className) => className == "GemsReward";
        public Reward Convert(string className, IReadOnlyDictionary<string, string> fields) => new(RewardId.CurrencyGem, RewardType.Currency, fields["_amount"], new(fields["_source"]));
        public void Root(ScopeBuilder services) => services.Instance<IOldRewardTypes>(this);
    }
}
