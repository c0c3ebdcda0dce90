using R3;
using Robot;

namespace Game.Tests;

public sealed class OfflineRoundTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Tills_wait_behind_the_popup_and_are_emptied_however_it_ends(bool claims)
    {
        using var player = new Newcomer();
        player.Level.SetMoney(new(1e5));
        for (var round = 0; round < 4; round++)
        {
            new Visitor(player.Game).Play(.1);
            player.HearTheNews();
        }
        foreach (var station in player.Level.Stations.Values)
            station.AutoCollect.Value = true;
        var (collected, tips) = (new List<WaystallBuilding>(), 0);
        player.GoAway(hours: 2);
        var popup = player.WaitFor<OfflineIncomePopup>();
        player.Get<SStationIncome>().Collected.Subscribe(pin => collected.Add(pin.Station.Building));
        player.Get<RewardService>().Applied.Subscribe(_ => tips++);
        player.Game.Play(40);
        Assert.Empty(collected);
        var waiting = player.Get<ICurrentLevel>().Level.Node.All<WaystallBuilding>().Where(building => building.Safe.Pins.Count > 0).ToArray();
        Assert.True(waiting.Length > 1);
        player.Get<MCamera>().CameraMover.SetTo(waiting[^1].Site.Center, 0);

        if (claims)
            player.Tap("CLAIM");
        else
            popup.Close();
        player.Game.Play(5);

        Assert.Equal(claims ? waiting.Length : 0, tips);
        Assert.Empty(waiting.Except(collected));
        if (claims)
            Assert.Same(waiting[^1], collected[0]);
    }

    /// <summary>The road would flash up before it.</summary>
    [Fact]
    public void The_popup_is_open_when_the_loading_screen_has_gone()
    {
        using var player = new Newcomer();
        OpenTwoBusinesses(player);
        player.Pass(TimeSpan.FromHours(2));

        player.Game.Restart();
        player.Game.EnterLevel();

        Assert.NotNull(player.Open<OfflineIncomePopup>());
    }

    [Fact]
    public void Who_left_again_with_the_popup_open_is_welcomed_for_that_too()
    {
        using var player = new Newcomer();
        OpenTwoBusinesses(player);
        player.GoAway(hours: 2);
        var first = player.WaitFor<OfflineIncomePopup>().Model;
        player.GoAway(hours: 1);
        player.Tap("CLAIM");
        var second = player.WaitFor<OfflineIncomePopup>().Model;
        Assert.Equal(7200, first.OfflineSeconds, 10f);
        Assert.Equal(3600, second.OfflineSeconds, 10f);
    }

    static void OpenTwoBusinesses(Newcomer player)
    {
        player.Business(0).Building.Stat.UpgradedLevelNumber.Value = 9;
        var upgrades = player.Get<MLevelUpgrades>();
        Assert.True(upgrades.TryBuy(upgrades.UncompletedUpgrades.First()));
        player.Business(1).Building.Stat.UpgradedLevelNumber.Value = 1;
    }
}
