namespace Game.Tests;

public class LevelUpTests
{
    [Fact]
    public void The_next_level_begins_with_nothing_of_the_last_one()
    {
        using var game = new GameHost(new MemoryStore());
        game.EnterLevel();
        var (stats, upgrades) = (game.Level!.Get<MLevelStats>().Stats, game.Level.Get<MLevelUpgrades>());
        stats.SetStationLevel(StationType.GasStation, 40);
        stats.AddMoney(1e6.AsSafeDouble());
        upgrades.TryBuy(upgrades.UncompletedUpgrades[0]);

        game.Level.Get<LevelUpService>().LevelUp();
        // The old level runs on for a moment, but nothing of it may be saved.
        stats.SetStationLevel(StationType.GasStation, 41);
        game.Play(3);
        game.Root!.Get<MSceneLoader>().LoadNextCoreLevel();
        game.EnterLevel();

        var next = game.Level.Get<ILevelFacts>();
        Assert.Equal((1, RedCanyon.Plan.Id), (game.Root.Get<GameStats>().LevelNumber, next.UniqueID));
        Assert.Equal(next.StartMoney, game.Level.Get<MLevelStats>().Stats.Money.CurrentValue);
        Assert.InRange(game.Level.Get<MLevelStats>().Stats.GetMaxAchievedLevel(), 0, 39);
        Assert.Equal(0, game.Level.Get<MLevelUpgrades>().CompletedAmount);
    }

    [Fact]
    public void Money_given_before_anything_is_built_is_worth_what_the_first_business_will_bring()
    {
        using var player = new Newcomer(Newcomer.SaveOn(12));
        var (first, gift) = (player.Get<ILevelFacts>().Stations[0], new Reward(RewardId.InvestorMoney, RewardType.InvestorMoney, 4));
        var early = gift.GetAmount();

        player.Level.SetStationLevel(first, 1);
        player.Level.AddEmployee(first, 0);

        Assert.Equal(1, (gift.GetAmount() / early).GetValue(), 6);
    }
}
