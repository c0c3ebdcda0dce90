using Engine;

namespace Game.Tests;

public class FirstDayTests
{
    [Fact]
    public void A_newcomer_gets_from_an_empty_lot_to_the_next_level()
    {
        using var player = new Newcomer(new());
        var station = player.Business(0);

        player.Tap(station.Business.Site.Center);
        player.Tap("BUILD");
        Assert.Equal((1, 0), (station.Building.CurrentLvl, player.Ui.OpenedWindows.OfType<UIBuildingWindow>().Count()));

        player.Tap(station.Business.Site.Center);
        var money = player.Level.Money.CurrentValue;
        var price = station.Building.NextUpgradeCost;
        player.Tap("UPGRADE");
        Assert.Equal((2, money - price), (station.Building.CurrentLvl, player.Level.Money.CurrentValue));

        player.Level.SetMoney(new(1e6));
        player.Hold("UPGRADE", 5);
        Assert.Equal((25, 2), (station.Building.CurrentLvl, station.Building.Stars));
    }
}
