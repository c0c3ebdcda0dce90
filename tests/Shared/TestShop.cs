using LiveOps;

namespace Game.Tests;

/// <summary>A level in which a hundred gems can be bought, and offers.</summary>
sealed class TestShop : IDisposable
{
    public const string Product = "gems_100";
    public const int InProduct = 100;
    public static readonly Deal Gems100 = new(Product, "test");

    readonly RewardGame _game;

    /// <param name="store">The store's own books, apart from the player's save.</param>
    /// <param name="isWithinLevel">Whether purchases are delivered. If not, the player has paid for something and hasn't got it yet.</param>
    /// <param name="seller">Provides the offers. Without a seller, they have ended.</param>
    public TestShop(IKeyValueStore save, IKeyValueStore store, bool isWithinLevel = true, TimeProvider? time = null, ISeller? seller = null)
    {
        _game = new(save, time, services =>
        {
            services.Instance(new TestStore(Runtime.Current.Clock, store)).Instance(RemoteValues.With()).Single<MAnalytics>();
            services.Single<DealBook>().Single<MIAPManager>();
            services.Single<QuestEvents>().Single<LiveOpsService>();
            if (isWithinLevel)
                new PurchasesModule().Gameplay(services);
            if (seller is not null)
                services.Instance(seller, typeof(ISeller));
        });
    }

    public int Gems => Get(RewardId.CurrencyGem);
    public MIAPManager Purchases => _game.Get<MIAPManager>();
    public TestStore Store => _game.Get<TestStore>();

    /// <summary>Pays with one of the test cards. Null closes the payment window.</summary>
    public PurchaseResult Buy(TestCard? card, Deal? deal = null)
    {
        var purchase = Purchases.BuyProductAsync(deal ?? Gems100);
        _game.Play(.3);
        if (!purchase.IsCompleted)
            Answer(card);
        _game.Play(.3);
        return purchase.Result;
    }

    /// <summary>The same in a payment window that is already open.</summary>
    public static void Answer(TestCard? card)
    {
        var sheet = Runtime.Current.Scenes.All<StoreSheet>().Single().Node;
        if (card is { } chosen)
            sheet.All<Tabs>().Single().Node.All<Button>().ElementAt((int)chosen).Click();
        sheet.All<KitButton>().Single(button => button.Node.All<Label>().FirstOrDefault()?.Text is { } text && text.StartsWith(card is null ? "CANCEL" : "BUY FOR $")).Click();
    }

    public int Get(RewardId currency) => _game.Get(currency);
    public void Play(double seconds) => _game.Play(seconds);
    public void Dispose() => _game.Dispose();
}
