using System.Numerics;

namespace Game.Tests;

public class PumpTests
{
    [Theory]
    [InlineData(720, 1280, false)]
    [InlineData(1280, 720, false)]
    [InlineData(720, 1280, true)]
    [InlineData(1280, 720, true)]
    public void A_business_stands_free_beside_its_pump_and_the_player_is_back_where_he_was_afterwards(int width, int height, bool changesShape)
    {
        using var player = new Newcomer();
        player.Game.Runtime.Screen.Resize(changesShape ? height : width, changesShape ? width : height);
        player.HearTheNews();
        var (station, eye) = (player.Business(0), player.Get<MCamera>().CameraMover);
        station.Unlock();
        player.Game.Play(4);
        var before = eye.View;

        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Upgrade);
        player.Game.Play(1);
        player.Game.Runtime.Screen.Resize(width, height);
        player.Game.Play(1);
        var pump = Engine.Hand.PlaceOf(player.Open<UIBuildingUpgradeWindow>()!.Node.Find("pump")!.Rect);
        var panel = player.Open<UIBuildingUpgradeWindow>()!.Node.Find("pump")!.Rect.Size * CanvasScale.For(new(width, height)) / 2;
        foreach (var x in new[] { -Lot.Width / 2, Lot.Width / 2 })
        {
            var corner = player.Get<MCamera>().WorldCamera.WorldToScreen(station.Business.Site.At(x, Lot.Front));
            Assert.True(corner.Y > pump.Y + panel.Y || corner.X < pump.X - panel.X, $"{corner} lies behind the pump at {pump}");
        }

        // Another shape has other limits.
        if (changesShape)
            return;
        player.Close<UIBuildingUpgradeWindow>();
        AssertIsBack();

        // A star, a lesson or another window closes it at once.
        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Upgrade);
        player.Game.Play(1);
        player.Ui.CloseWindow<UIBuildingUpgradeWindow>();
        AssertIsBack();

        void AssertIsBack()
        {
            player.Game.Play(1);
            Assert.True(Vector2.Distance(before.Ground, eye.View.Ground) < .1f && before.Distance == eye.View.Distance, $"{eye.View}");
        }
    }

    [Fact]
    public void A_quest_leads_from_a_pump_to_a_lot_for_sale_without_staying_as_near_as_the_pump()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.HearTheNews();
        var (station, lot, eye) = (player.Business(0), player.Business(1), player.Get<MCamera>().CameraMover);
        station.Unlock();
        player.Game.Play(4);
        var before = eye.View;
        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Upgrade);
        player.Game.Play(1);
        player.Get<GuidedQuestController>().TryProcess(player.Get<MLevelQuest>().Quests.OfType<StationQuest>().First(quest => quest.StationType == lot.Station.Type));
        player.Game.Play(3);
        Assert.NotNull(player.Open<UIBuildingUnlockWindow>());
        Assert.Equal(before.Distance, eye.View.Distance);
        Assert.True(Vector2.Distance(before.Ground, eye.View.Ground) > 3, $"{eye.View}");
    }

    [Fact]
    public void A_quest_leads_to_its_lot_but_not_behind_the_pump()
    {
        using var player = new Newcomer();
        player.Game.Runtime.Screen.Resize(1280, 720);
        player.HearTheNews();
        var (station, eye) = (player.Business(0), player.Get<MCamera>().CameraMover);
        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Unlock);
        player.Game.Play(1);
        var start = eye.View;
        // The sign on the lot is in sight already.
        Follow(station);
        Assert.NotNull(player.Open<UIBuildingUnlockWindow>());
        Assert.Equal(start, eye.View);
        player.Close<UIBuildingUnlockWindow>();

        station.Unlock();
        var before = eye.View;
        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Upgrade);
        player.Game.Play(2);
        var there = eye.View;
        Follow(station);
        Assert.Equal(there, eye.View);

        // Players who see nothing happen tap again.
        Follow(player.Business(1), seconds: .2);
        Follow(player.Business(1));
        Assert.Null(player.Open<UIBuildingUpgradeWindow>());
        Assert.Equal(before.Distance, eye.View.Distance);
        Assert.True(Vector2.Distance(before.Ground, eye.View.Ground) > 3, $"{eye.View}");

        void Follow(BuildingComponent business, double seconds = 2)
        {
            player.Get<GuidedQuestController>().TryProcess(player.Get<MLevelQuest>().Quests.OfType<StationQuest>().First(quest => quest.StationType == business.Station.Type));
            player.Game.Play(seconds);
        }
    }

    [Fact]
    public void Whoever_holds_the_upgrade_goes_on_buying_when_another_finger_moves_on_the_road()
    {
        using var player = new Newcomer();
        player.HearTheNews();
        var (station, hand) = (player.Business(0), (Hand)player.Game.Runtime.Input.Source!);
        station.Unlock();
        player.Level.SetMoney(1e9.AsSafeDouble());
        player.Get<IBuildingWindows>().Toggle(station, BuildingUIType.Upgrade);
        player.Game.Play(2);
        hand.Press(Hand.PlaceOf(player.Open<UIBuildingUpgradeWindow>()!.Node.All<HoldableBuyButton>().Single().Node.Rect));
        hand.Press(new(260, 1000), finger: 2);
        player.Game.Play(.5);
        hand.Move(new(360, 1000), finger: 2);
        player.Game.Play(.1);
        hand.Release(2);
        var before = station.Building.CurrentLvl;
        player.Game.Play(.5);
        Assert.True(station.Building.CurrentLvl > before);
    }

    /// <summary>What is left after an upgrade would pay the same one again, but not the next. The money changes only when somebody pays.</summary>
    [Fact]
    public void The_arrow_over_a_business_goes_with_the_last_upgrade_that_the_player_can_pay()
    {
        using var player = new Newcomer();
        player.HearTheNews();
        var station = player.Business(0);
        station.Unlock();
        player.Level.AddEmployee(station.Station, 0);
        var sign = station.Node.All<BuildingUI>().Single();
        player.Level.SetMoney(station.Building.NextUpgradeCost * 2.AsSafeDouble());
        var before = sign.Type;

        Assert.True(station.Building.TryPay());
        station.Upgrade();

        Assert.Equal((BuildingUIType.Upgrade, BuildingUIType.None), (before, sign.Type));
    }
}
