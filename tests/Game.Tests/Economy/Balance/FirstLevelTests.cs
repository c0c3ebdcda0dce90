using Engine;

namespace Game.Tests;

public class FirstLevelTests
{
    /// <summary>Nobody drives by during the opening, so that the start money has to be enough for all that it asks for.</summary>
    [Fact]
    public void Start_money_pays_the_first_pump_its_worker_and_three_upgrades()
    {
        using var game = new GameHost(new MemoryStore());
        game.EnterLevel();
        var (stats, prices, upgrades) = (game.Level!.Get<MLevelStats>().Stats, game.Level.Get<IPriceValueCalculator>(), game.Level.Get<MLevelUpgrades>());

        for (var level = 0; level < 4; level++)
        {
            stats.AddMoney(-prices.GetUpgradePrice(0, level));
            stats.SetStationLevel(StationType.GasStation, level + 1);
            if (level == 0)
                Assert.True(upgrades.TryBuy(upgrades.UncompletedUpgrades[0]));
        }

        Assert.Equal(91 - 15 - 8 - 10 - 22 - 36, stats.CurrentAmount);
        Assert.True(game.Level.Get<ILevelIncome>().GetIncomePerSecond() > SafeDouble.One);
    }
}
