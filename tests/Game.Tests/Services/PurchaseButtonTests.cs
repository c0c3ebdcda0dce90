using LiveOps;
using R3;

namespace Game.Tests;

public sealed class PurchaseButtonTests
{
    static readonly Deal Gems = new("gems_100", "test"), Offer = new("offer_199", "test");

    [Theory]
    [InlineData(null, 0, true, "")]
    [InlineData(TestCard.Good, 1, true, "")]
    [InlineData(TestCard.Slow, 0, false, "store_pending")]
    [InlineData(TestCard.Empty, 0, true, "store_refused")]
    public void It_sells_once_for_each_payment_and_says_what_has_become_of_it(TestCard? card, int sold, bool isForSale, string tip)
    {
        using var player = new Newcomer();
        var button = Show(player);
        var purchases = 0;
        button.Purchased += _ => purchases++;
        player.Tap(button);
        TestShop.Answer(card);
        player.Game.Play(1);
        Assert.Equal((sold, isForSale), (purchases, button.Button.Interactable));
        if (tip.Length > 0)
            Assert.Equal(tip.Localized().Split(' '), player.Tip.Split(' ', '\n'));

        player.Game.Play(70);
        Assert.Equal((card is TestCard.Good or TestCard.Slow ? 1 : 0, true), (purchases, button.Button.Interactable));
    }

    [Fact]
    public void A_payment_that_fails_on_its_way_or_belongs_to_another_offer_blocks_nothing()
    {
        var bank = new SlowBank();
        using var player = new Newcomer(features: bank);
        var button = Show(player);
        player.Tap(button);
        Assert.False(button.Button.Interactable);

        button.Offer(Offer);
        Assert.Equal(("$1.99", true), (button.Button.Text, button.Button.Interactable));
        button.Offer(Gems);
        Assert.False(button.Button.Interactable);
        bank.IsWaiting = false;
        player.Game.Play(2);
        Assert.True(button.Button.Interactable);
    }

    static PurchaseButton Show(Newcomer player)
    {
        var button = new Kit().PurchaseButton(Look.Green).At(Corner.Center);
        button.Offer(Gems);
        player.Ui.Overlay.Add(button);
        player.Game.Play(1);
        return button;
    }

    /// <summary>Takes any money, and may never deliver.</summary>
    sealed class SlowBank : IPaymentProcessor, IGameModule
    {
        public bool IsWaiting { get; set; }
        public Observable<Purchase> Paid => Observable.Never<Purchase>();
        public IEnumerable<Purchase> Unconfirmed => [];

        public void Root(ScopeBuilder services) => services.Instance<IPaymentProcessor>(this);
        public bool Accepts(StoreProduct product) => true;
        public bool Expects(string transactionId) => IsWaiting;
        public void Confirm(string transactionId) { }

        public Task<PurchaseResult> Sell(Sale sale, CancellationToken token)
        {
            IsWaiting = true;
            return Task.FromResult(PurchaseResult.Pending);
        }
    }
}
