using System.Runtime.CompilerServices;
using Engine;

namespace Game.Tests;

/// <summary>A game with a store of its own in a folder, and a piggy bank with a hundred gems in it.</summary>
sealed class TestShop : Host, IProductContents, IDisposable
{
    public const string Piggy = "piggy_bank_1";
    public const int Gems = 100;

    /// <summary>With a folder in this variable, the program buys and buys until it is killed.</summary>
    public const string Order = "MARROWGATE_BUY_IN";

    readonly SavedGame _game;
    readonly Linker _level = new();

    public TestShop(string folder)
    {
        Data = new(folder);
        _game = new(new KeyValueStore(Data, "save", Assert.Fail));
        _game.Runtime.Host = this;
        Store = new(_game.Runtime);
        Analytics = new(_game.Runtime);
        Purchases = new(Store, RemoteValues.With(), Analytics, new());
    }

    public override DataFolder Data { get; }
    public TestStore Store { get; }
    public MAnalytics Analytics { get; }
    public MIAPManager Purchases { get; }

    /// <summary>How many the store has ever written.</summary>
    public int Receipts => new KeyValueStore(Data, "store", Assert.Fail).GetString("Receipts").Split("_productId").Length - 1;

    /// <summary>Happens while the goods are being handed over.</summary>
    public event Action? HandingOver;

    public static int GemsOfPlayer => PrefsManager.GetInt(PrefKeys.GemsAmountKey);

    /// <summary>A level begins, in which goods can be handed over.</summary>
    public MIAPRewardProvider EnterLevel()
    {
        var provider = new MIAPRewardProvider(Store, [this], new(), Analytics, _game.Runtime, _level);
        provider.OnPostAwake();
        return provider;
    }

    /// <summary>Buys with one of the cards, or closes the sheet.</summary>
    public PurchaseResult Buy(TestCard? card)
    {
        var purchase = Purchases.BuyProductAsync(Piggy, "test");
        _game.Play(.3);
        var sheet = _game.Runtime.Scenes.All<StoreSheet>().Single().Node;
        if (card is { } chosen)
            sheet.All<Tabs>().Single().Node.All<Button>().ElementAt((int)chosen).Click();
        sheet.All<KitButton>().Single(button => button.Node.All<Label>().FirstOrDefault()?.Text == (card is null ? "CANCEL" : "Buy for $2.99")).Click();
        _game.Play(.3);
        return purchase.Result;
    }

    public void Play(double seconds) => _game.Play(seconds);

    bool IProductContents.TryHandOver(Purchase purchase)
    {
        HandingOver?.Invoke();
        PrefsManager.SetInt(PrefKeys.GemsAmountKey, GemsOfPlayer + Gems);
        return purchase.ProductId == Piggy;
    }

    [ModuleInitializer]
    internal static void BuyIfTold()
    {
        if (Environment.GetEnvironmentVariable(Order) is not { } folder)
            return;
        using var shop = new TestShop(folder);
        shop.EnterLevel();
        while (true)
        {
            Console.WriteLine(shop.Receipts);
            shop.Buy(TestCard.Good);
        }
    }

    public void Dispose()
    {
        Analytics.Dispose();
        _level.Dispose();
        _game.Dispose();
    }
}
