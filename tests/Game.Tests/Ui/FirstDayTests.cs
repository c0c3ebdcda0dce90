using System.Numerics;
using Offers;

namespace Game.Tests;

public class FirstDayTests
{
    [Fact]
    public void A_newcomer_gets_from_an_empty_lot_to_the_next_level()
    {
        using var player = new Newcomer();
        var station = player.Business(0);

        player.Tap(station.Business.Site.Center);
        player.Tap("BUILD");
        Assert.Equal((1, null), (station.Building.CurrentLvl, player.Open<UIBuildingUnlockWindow>()));

        player.Tap(station.Business.Site.Center);
        var money = player.Level.Money.CurrentValue;
        var price = station.Building.NextUpgradeCost;
        player.Tap("UPGRADE");
        Assert.Equal((2, money - price), (station.Building.CurrentLvl, player.Level.Money.CurrentValue));

        player.Close<UIBuildingUpgradeWindow>();

        player.Tap("UPGRADES");
        player.Tap("$8");
        Assert.Single(station.Building.Stat.EmployeeIndices);
        player.Close<LevelUpgradeScreen>();

        // From now on, the player has so much money that he can finish the level at once.
        player.Level.SetMoney(new(1e12));
        player.Tap(station.Business.Site.Center);
        player.Hold("UPGRADE", 3);
        Assert.Equal((1, false), (station.Building.Stars, player.Business(1).Building.IsOpen));

        for (var round = 0; round < 30 && !player.Level.LevelCompleted.CurrentValue; round++)
            Develop(player, player.Business(round % 3));
        Assert.True(player.Level.LevelCompleted.CurrentValue);
        Assert.Equal(player.Level.LevelStarsAmount.CurrentValue, player.Level.LevelStarsAmountUI.CurrentValue);

        ClaimNews(player);

        var investor = player.Get<ICurrentLevel>().Level.Node.Find("investor")!;
        for (var second = 0; second < 120 && !investor.ActiveSelf; second++)
            player.Game.Play(1);
        player.Tap(investor.Transform.Position + Vector3.UnitY);
        Assert.True(Earn(player, player.WaitFor<InvestorPopup>, "CLAIM"));
        player.GoAway(hours: 2);
        Assert.True(Earn(player, player.WaitFor<OfflineIncomePopup>, "CLAIM"));

        player.CollectQuests();
        // The third chapter has brought an offer.
        player.WaitFor<VipPackWindow>().CloseByFade();
        player.Game.Play(1);
        player.Tap("LEVEL UP");
        player.Tap("LEVEL UP");
        player.Tap(player.WaitFor<RewardsScreen>().Node);
        player.Game.Play(5);
        player.OpenChests();
        player.Game.EnterLevel();
        Assert.Equal((1, "nevada_red_canyon"), (player.Get<GameStats>().LevelNumber, player.Get<ICurrentLevel>().Level.Plan.Id));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void The_first_worker_of_each_business_comes_for_the_price_over_its_door(int number)
    {
        using var player = new Newcomer();
        var business = player.Business(number);
        business.Unlock();
        player.Level.SetMoney(business.FirstWorker!.Cost);
        business.BuyNextStep();
        Assert.Equal((1, SafeDouble.Zero), (business.Building.Stat.EmployeeIndices.Count, player.Level.Money.CurrentValue));
    }

    [Fact]
    public void What_he_cannot_have_yet_tells_him_why()
    {
        using var player = new Newcomer();
        player.Tap(player.Business(1).Business.Site.Center);
        Assert.Equal("Car Wash: opens at star level 2", player.Tip);

        player.Level.SetMoney(player.Business(0).Building.NextUpgradeCost - new SafeDouble(4));
        player.Tap(player.Business(0).Business.Site.Center);
        player.Tap("BUILD");
        Assert.Equal("You're $4 short", player.Tip);
    }

    [Fact]
    public void The_star_that_makes_room_for_more_stars_is_lit()
    {
        using var player = new Newcomer();
        var station = player.Business(0);
        station.Unlock();
        player.Tap(station.Business.Site.Center);
        Patience.Until(() => station.Building.Stars == 1, station.Upgrade, 20);
        player.Game.Play(.1);
        Assert.Equal([Icon.Star, Icon.EmptyStar], player.Open<UIBuildingUpgradeWindow>()!.LastStar.Parent!.Children.Select(star => star.Require<Image>().Sprite));
    }

    static void ClaimNews(Newcomer player)
    {
        player.Game.Play(4);
        Patience.Until(() => player.Open<ZoneUnlockedScreen>() is null, () =>
        {
            player.Tap(player.Open<ZoneUnlockedScreen>()!.Node.All<UIRewardedButton>().Single());
            player.Game.Play(20);
        }, 20);
    }

    static void Develop(Newcomer player, BuildingComponent business)
    {
        ClaimNews(player);
        if (!business.BigUnlocked.Value)
            return;
        player.Tap(business.Business.Site.Center);
        if (!business.Building.IsOpen)
        {
            player.Tap("BUILD");
            player.Tap(business.Business.Site.Center);
        }
        if (business.Building.ReactiveCanUpgrade.CurrentValue)
            player.Hold("UPGRADE", 6);
        if (player.Open<UIBuildingUpgradeWindow>() is not null)
            player.Close<UIBuildingUpgradeWindow>();
    }

    static bool Earn(Newcomer player, Func<Window> waitForOffer, string claim)
    {
        waitForOffer();
        var money = player.Level.Money.CurrentValue;
        player.Tap(claim);
        return player.Level.Money.CurrentValue > money;
    }
}
