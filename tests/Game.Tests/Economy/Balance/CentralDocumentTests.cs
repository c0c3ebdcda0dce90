namespace Game.Tests;

public class CentralDocumentTests
{
    [Fact]
    public void Each_of_the_sixty_days_gives_something_that_the_game_can_give()
    {
        using var game = new ManagersGame(1);
        var days = Records.FromText<Days>(BalanceDocument.Packaged("daily_rewards_config"));

        Assert.Equal((60, 60), (days._r.Count, days._p.Count(gems => gems > 0)));
        Assert.Equal(nameof(RewardId.ManagerEpicEntertainment), days._r[6].Par0);
        Assert.All(days._r,
            day => Assert.False(game.Get<RewardService>().IsRewardBlocked(new(Enum.Parse<RewardId>(day.Par0), Enum.Parse<RewardType>(day.Par1), day.Par2))));
    }

    /// <summary>Prices assume that every station has such a manager, so the player must be able to find one.</summary>
    [Fact]
    public void Chests_hold_a_manager_of_the_rarity_asked_for_each_station_by_the_time_it_is_built()
    {
        using var game = new ManagersGame(0);
        // Every player has Lily when he leaves the second level.
        PrefsManager.SetBool(PrefKeys.GirlTutorialEnded, true);
        for (var level = 1; level < 2 * Campaign.Levels.Count; level++)
        {
            var (asked, findable) = (LevelBalanceDocuments.PackagedManagersOf(level), game.Inventory.GetUnlockedOrFoundCards(level));
            var needs = Campaign.Level(level).Plots.Select(plot => plot.Business.Type)
                .CountBy(station =>
                    (Trade: ManagersConfig.GetCorrespondingType(station), asked.GetCurrentAutomatisationParameters(station, renovated: true).Rarity));

            Assert.All(needs,
                need => Assert.InRange(need.Value, 1, findable.Count(card => card.Rarity == need.Key.Rarity && card.HasStationType(need.Key.Trade))));
        }
    }

    sealed class Days
    {
        public List<RewardData> _r = [];
        public List<int> _p = [];
    }
}
