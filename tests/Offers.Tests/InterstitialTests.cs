using static Game.RewardId;

namespace Offers.Tests;

public class InterstitialTests
{
    [Fact]
    public void Only_a_commercial_that_nobody_asked_for_pays_for_the_patience()
    {
        using var player = new Newcomer();
        player.Game.Play(121);
        var money = player.Level.Money.CurrentValue;
        Watch(player.Get<MAds>().ShowRewardedAd(RewardedPlacement.FreeChest));
        Assert.Equal((0, money), (Customer.Get(player, CurrencyGem), player.Level.Money.CurrentValue));

        player.Game.Play(121);
        Watch(player.Get<MAds>().ShowInterstitialWithoutDelay("test"));
        Assert.Equal((1, true), (Customer.Get(player, CurrencyGem), player.Level.Money.CurrentValue > money));

        // VIPs get no unasked commercials.
        player.Get<BigBossController>().ApplyBonus(1);
        player.Game.Play(121);
        Watch(player.Get<MAds>().ShowInterstitialWithoutDelay("test"));
        Assert.Equal(1, Customer.Get(player, CurrencyGem));

        void Watch(Task film)
        {
            player.Game.Play(12);
            Assert.True(film.IsCompleted);
        }
    }

    [Fact]
    public void Trucks_and_billboards_advertise_the_highway_where_a_server_wants_it()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Serve(("roadside_commercials", true));
        var lanes = player.Get<ICurrentLevel>().Level.Node.Get<SideLaneTraffic>()!;
        Patience.Until(() => Posters() == 1, () => player.Game.Play(2), 60);
        // The poster leaves with its truck.
        Patience.Until(() => Posters() == 0, () => player.Game.Play(2), 60);

        Patience.Until(() => Shown("board of") == 1, () => player.Game.Play(2), 60);
        PrefsManager.SetBool(PrefKeys.NoAdsNonConsumable, true);
        player.Game.Play(.5);
        Assert.Equal(0, Shown("board of"));

        int Posters() => Shown("poster of");
        int Shown(string kind) => lanes.Node.All<MeshRenderer>().Count(shown => shown.Node.Name is { } name && name.StartsWith(kind));
    }
}
