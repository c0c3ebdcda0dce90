using Engine;

namespace Game.Tests;

public class FirstLevelTests
{
    /// <summary>Nobody drives by during the opening, so the start money has to be enough for all that it asks for.</summary>
    [Fact]
    public void Start_money_pays_the_first_pump_its_worker_and_three_upgrades()
    {
        using var game = new GameHost(new MemoryStore());
        game.EnterLevel();
        var (prices, upgrades) = (game.Level!.Get<IPriceValueCalculator>(), game.Level.Get<MLevelUpgrades>().UncompletedUpgrades);

        Assert.Equal(StationType.GasStation, upgrades[0].Info.Station.Type);
        var needed = Enumerable.Range(0, 4).Aggregate(upgrades[0].Cost, (sum, level) => sum + prices.GetUpgradePrice(0, level));
        Assert.Equal(game.Level.Get<ILevelFacts>().StartMoney, needed);
    }
}
