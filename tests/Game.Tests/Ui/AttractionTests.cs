namespace Game.Tests;

public class AttractionTests
{
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void It_is_offered_with_its_star_paid_once_and_stays_bought(int level)
    {
        using var player = new Newcomer(Newcomer.SaveOn(level));
        var offer = Find(player);
        player.Tap(offer.Transform.Position);
        Assert.Equal((false, null), (offer.Button.IsRunning, player.Open<UIObjectUnlockWindow>()));

        var businesses = player.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().ToArray();
        while (player.Level.StarsLevelIndex.CurrentValue < offer.Attraction.OfferedAt)
        {
            Assert.False(offer.Button.IsRunning);
            businesses.Where(business => business.BigUnlocked.Value).MinBy(business => business.Building.CurrentLvl)!.Upgrade();
        }
        player.HearTheNews();
        player.Level.SetMoney(offer.Cost * new SafeDouble(.9));
        player.Tap(offer.Transform.Position);
        var buy = player.WaitFor<UIObjectUnlockWindow>().Node.All<UnlockBuyButton>().Single().Node;
        Assert.All([offer.Attraction.Name, offer.Attraction.Name + "_line"], key => Assert.NotEqual(key, key.Localized()));
        player.Tap(buy);
        Assert.Equal(offer.Attraction.Before.Prop.Name, offer.Look.Name);

        player.Level.SetMoney(offer.Cost + offer.Cost);
        player.Tap(buy);
        buy.Require<KitButton>().Click();
        player.Game.Play(2);
        Assert.Equal(offer.Cost, player.Level.Money.CurrentValue);
        Assert.Equal((offer.Attraction.After.Name, true), (offer.Look.Name, offer.Look.ActiveSelf));

        player.Reload();
        offer = Find(player);
        Assert.Equal((offer.Attraction.After.Name, false), (offer.Look.Name, offer.Button.IsRunning));
    }

    static UnlockableObjectComponent Find(Newcomer player) => player.Get<ICurrentLevel>().Level.Node.All<UnlockableObjectComponent>().Single();
}
