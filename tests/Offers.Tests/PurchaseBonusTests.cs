namespace Offers.Tests;

public sealed class PurchaseBonusTests
{
    [Fact]
    public void Who_was_cut_off_before_his_change_hears_later_what_it_was_for_and_gets_no_more()
    {
        var save = Newcomer.SaveOn(3);
        save.SetInt(PrefKeys.NewCardsShownLevel, 3);
        save.SetInt(PurchaseBonusKeys.Given, 1);
        save.SetInt(PurchaseBonusKeys.Untold, 1);
        using var player = new Newcomer(save);
        var popup = player.WaitFor<PurchaseBonusPopup>();
        var gems = Gems();
        Assert.Contains(popup.Model.Rewards, reward => reward.ID == RewardId.CurrencyGem);
        player.Tap("GOT IT");
        player.Game.Play(3);
        Assert.Equal(gems, Gems());

        player.Game.Restart();
        player.Game.EnterLevel();
        player.Game.Play(5);
        Assert.Null(player.Open<PurchaseBonusPopup>());

        int Gems() => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
    }
}
