using LiveOps;

namespace Game.Tests;

/// <summary>A level in which a hundred gems can be bought.</summary>
sealed class TestShop : IDisposable
{
    public const string Product = "gems_100";
    public const int InProduct = 100;

    readonly RewardGame _game;

    /// <param name="store">The store's own books, apart from the player's save.</param>
    /// <param name="isWithinLevel">Without it, the player has paid for something and hasn't got it yet.</param>
    public TestShop(IKeyValueStore save, IKeyValueStore store, bool isWithinLevel = true, TimeProvider? time = null)
    {
        _game = new(save, time, services =>
        {
            services.Instance(new TestStore(Runtime.Current.Clock, store)).Instance(RemoteValues.With()).Single<MAnalytics>().Single<MIAPManager>();
            services.Single<QuestEvents>().Single<LiveOpsService>();
            if (isWithinLevel)
                new PurchasesModule().Gameplay(services);
        });
    }

    public int Gems => _game.Get(RewardId.CurrencyGem);
    public MIAPManager Purchases => _game.Get<MIAPManager>();
    public TestStore Store => _game.Get<TestStore>();

    /// <summary>Buys with one of the cards, or closes the sheet.</summary>
    public PurchaseResult Buy(TestCard? card)
    {
        var purchase = Purchases.BuyProductAsync(Product, "test");
        _game.Play(.3);
        Answer(card);
        _game.Play(.3);
        return purchase.Result;
    }

    /// <summary>Does it on the sheet that is open.</summary>
    public static void Answer(TestCard? card)
    {
        var sheet = Runtime.Current.Scenes.All<StoreSheet>().Single().Node;
        if (card is { } chosen)
            sheet.All<Tabs>().Single().Node.All<Button>().ElementAt((int)chosen).Click();
        sheet.All<KitButton>().Single(button => button.Node.All<Label>().FirstOrDefault()?.Text == (card is null ? "CANCEL" : "BUY FOR $0.99")).Click();
    }

    public void Play(double seconds) => _game.Play(seconds);
    public void Dispose() => _game.Dispose();
}
