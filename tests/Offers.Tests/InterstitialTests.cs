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

        // A very important person is left in peace.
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
}
