using Engine;

namespace Game.Tests;

public class LevelStartTests
{
    /// <summary>Nothing earns without a worker, so a level that can't be begun can never be played.</summary>
    [Fact]
    public void Start_money_pays_the_first_station_its_worker_and_three_upgrades()
    {
        for (var level = 0; level <= Campaign.Levels.Count; level++)
        {
            var save = new MemoryStore();
            save.SetInt(PrefKeys.LevelNumber, level);
            using var game = new GameHost(save, isWatched: false);
            game.EnterLevel();
            var (prices, worker) = (game.Level!.Get<IPriceValueCalculator>(), game.Level.Get<MLevelUpgrades>().AllUpgrades[0]);

            Assert.Equal((LevelUpgradeType.buy_station_employee, Campaign.Level(level).Plots[0].Business), (worker.Info.Type, worker.Info.Station));
            Assert.True(worker.Cost < prices.GetUpgradePrice(0, 1) && worker.Cost < prices.GetUpgradePrice(0, 0));
            Assert.All(game.Level.Get<MLevelUpgrades>().AllUpgrades.Skip(1).Where(other => !other.Info.CostsGems),
                other => Assert.True(worker.Cost < other.Cost));
            var needed = Enumerable.Range(0, 4).Aggregate(worker.Cost, (sum, step) => sum + prices.GetUpgradePrice(0, step));
            Assert.InRange(needed.GetValue(), 0, game.Level.Get<ILevelFacts>().StartMoney.GetValue());
        }
    }
}
