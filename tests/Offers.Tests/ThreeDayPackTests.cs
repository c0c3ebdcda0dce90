using static Game.RewardId;
using static Offers.RetentionOfferState;

namespace Offers.Tests;

public class ThreeDayPackTests
{
    /// <summary>The player has had all purchase bonuses, so that nothing comes on top.</summary>
    static Dictionary<string, object> Save => new() { [PrefKeys.LevelNumber] = 1, [PrefKeys.NewCardsShownLevel] = 1, [PurchaseBonusKeys.Given] = 2 };

    [Fact]
    public void Every_day_that_was_paid_for_comes_once_however_late_and_wherever_the_game_is_killed()
    {
        var (disk, account) = (new CrashingDisk(Save), new CrashingDisk());
        var customer = new Customer(account);
        using (var player = customer.Open(disk))
        {
            var packs = player.Get<RetentionOffer>();
            packs.Begin();
            player.Ui.ShowWindowByFade<RetentionOfferScreen>();
            Customer.Buy(player, player.WaitFor<RetentionOfferScreen>().Price);
            player.OpenChests();
            Assert.Equal((300, WaitingForTimer), (Customer.Get(player, CurrencyGem), StateOf(packs)));

            // By now the other two packs are no longer on sale.
            player.Pass(TimeSpan.FromDays(30));
            player.Game.Play(2);
            Assert.Equal((false, true, 1, true), (packs.IsOnSale, packs.IsThere, packs.Gifts, packs.ReturnsLater));
            var (next, before) = (player.WaitFor<RetentionOfferScreen>().Next, disk.States.Count);
            player.Tap(next);
            next.Click();
            player.OpenChests();
            PrefsManager.ForceSave();
            Assert.Equal((420, WaitingForTimer), (Customer.Get(player, CurrencyGem), StateOf(packs)));
            disk.States.RemoveRange(0, before);
            Assert.NotEmpty(disk.States);
        }
        foreach (var state in disk.States.ToArray())
        {
            using var player = customer.Open(new CrashingDisk(state));
            var packs = player.Get<RetentionOffer>();
            Assert.Equal(StateOf(packs) == WaitingForTimer ? 420 : 300, Customer.Get(player, CurrencyGem));
        }
        using (var player = customer.Open(disk))
        {
            var packs = player.Get<RetentionOffer>();
            for (var day = 0; day < 3; day++)
            {
                player.Pass(TimeSpan.FromDays(32));
                packs.Claim(Middle(packs), []).Detach();
                player.OpenChests();
            }
            Assert.Equal((600, Taken, false), (Customer.Get(player, CurrencyGem), StateOf(packs), packs.IsThere));
        }
    }

    [Fact]
    public void The_share_that_comes_this_evening_is_todays()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var packs = player.Get<RetentionOffer>();
        player.Pass(player.Get<FairClock>().UntilMidnight + TimeSpan.FromHours(20));
        packs.Begin();
        (Middle(packs).Taken, Middle(packs).TakenAt) = (1, player.Get<FairClock>().Now.Ticks);
        player.Ui.ShowWindowByFade<RetentionOfferScreen>();
        Assert.Equal(["TODAY", "TOMORROW", "DAY 3"], Days());
        player.Pass(TimeSpan.FromHours(14));
        player.Game.Play(2);
        Assert.Equal(["DAY 1", "TODAY", "TOMORROW"], Days());

        string[] Days() => [.. player.WaitFor<RetentionOfferScreen>().Node.All<Label>().Select(label => label.Text).Where(text => text is "TODAY" or "TOMORROW" || text.StartsWith("DAY "))];
    }

    [Fact]
    public void A_share_names_as_many_gems_as_it_brings_once_it_can_be_taken()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var packs = player.Get<RetentionOffer>();
        packs.Begin();
        (Middle(packs).Taken, Middle(packs).TakenAt) = (1, player.Get<FairClock>().Now.Ticks);
        var booster = player.Get<GemBooster>();
        booster.AddAmount(2, "test");
        booster.TryActivate();
        player.Ui.ShowWindowByFade<RetentionOfferScreen>();
        Assert.True(Names(120));
        player.Pass(TimeSpan.FromDays(1));
        player.Game.Play(2);
        booster.TryActivate();
        Assert.True(Names(240));
        player.Tap(player.WaitFor<RetentionOfferScreen>().Next);
        player.OpenChests();
        Assert.Equal(240, Customer.Get(player, CurrencyGem));

        bool Names(int gems) => player.WaitFor<RetentionOfferScreen>().Node.All<Label>().Any(label => label.Text == $"{gems}");
    }

    [Fact]
    public void Whoever_collects_cars_gets_parts_in_place_of_hammers()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<CollectionChoice>().Decide(CollectionKind.Cars);
        var packs = player.Get<RetentionOffer>();
        packs.Begin();
        var goods = packs.Deals.SelectMany(packs.GetGoods).ToLookup(reward => reward.ID, reward => reward.GetIntAmount());
        Assert.Equal((0, 1600), (goods[CurrencyHammer].Sum(), goods[CurrencyAutoparkParts].Sum()));
    }

    [Fact]
    public void The_window_opens_on_the_pack_that_the_player_saw_last_unless_another_has_a_share_for_him()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var packs = player.Get<RetentionOffer>();
        packs.Begin();
        Assert.Equal("retention_offer_2", Open());
        player.WaitFor<RetentionOfferScreen>().Lanes[1].Click();
        Assert.Equal("retention_offer_3", Open());
        packs.Packs[0].Pack.Taken = 1;
        Assert.Equal("retention_offer_1", Open());

        string Open()
        {
            player.Open<RetentionOfferScreen>()?.Close();
            player.Ui.ShowWindowByFade<RetentionOfferScreen>();
            return player.WaitFor<RetentionOfferScreen>().WindowType;
        }
    }

    static ThreeDayPack Middle(ThreeDayOffer offer) => offer.Packs[1].Pack;
    static RetentionOfferState StateOf(ThreeDayOffer offer) => offer.StateOf(Middle(offer));
}
