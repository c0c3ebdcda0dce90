using System.Numerics;

namespace Offers.Tests;

public sealed class ShopTests
{
    [Fact]
    public void Every_product_can_be_bought_and_brings_what_its_shelf_says()
    {
        using var player = Customer();
        var shop = Enter(player);
        foreach (var (id, currency, amount) in new[]
        {
            ("gems_100", RewardId.CurrencyGem, 100), ("gems_550", RewardId.CurrencyGem, 550), ("gems_1200", RewardId.CurrencyGem, 1200),
            ("gems_2600", RewardId.CurrencyGem, 2600), ("gems_7000", RewardId.CurrencyGem, 7000), ("gems_15000", RewardId.CurrencyGem, 15000),
            ("tickets_80", RewardId.CurrencyAdTicket, 80), ("tickets_220", RewardId.CurrencyAdTicket, 220), ("tickets_500", RewardId.CurrencyAdTicket, 500),
        })
        {
            var before = Purse(player, currency);
            var price = player.Get<MIAPManager>().CheckForFetched(id)!.Price;
            var button = shop.Node.All<PurchaseButton>().Single(button => button.Button.Text == price && Amounts(button).Contains(amount));
            shop.List.Center(button.Rect);
            player.Game.Play(.1);
            player.Tap(button);
            TestShop.Answer(LiveOps.TestCard.Good);
            player.Game.Play(4);
            Assert.Equal(before + amount, Purse(player, currency));
        }

        static IEnumerable<int> Amounts(PurchaseButton button) =>
            (button.Node.All<Amount>().Any() ? button : button.Node.Parent!.Require<Component>()).Node.All<Label>()
                .Select(label => int.TryParse(label.Text.Replace(",", ""), out var amount) ? amount : 0);
    }

    static Newcomer Customer()
    {
        var player = new Newcomer(Newcomer.SaveOn(1));
        foreach (var gate in new[] { "crew", "crew-chests", "vault" })
            player.Get<FeatureGates>().Of(gate).Open();
        return player;
    }

    static ShopScreen Enter(Newcomer player)
    {
        player.Get<IShop>().Show(ShopPlace.Gems);
        return player.WaitFor<ShopScreen>();
    }

    static int Purse(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;
}
