using R3;

namespace Features;

/// <summary>The cellar: orders to choose from, or the one in the making, and Rusty's album of recipes.</summary>
public sealed partial class OrdersScreen : Window
{
    OrdersProgress _orders;
    OrdersStorage _storage;
    OrdersCollection _collection;
    OrdersActivator _activator;
    ClocksService _clocks;
    TipController _tips;
    DeficitOffer _offer;
    ReagentInvestor _investor;
    PrestigeTokens _tokens;
    MUI _ui;
    Linker _level;
    bool _showsRecipes;

    public override string WindowType => "FuelOrdersScreen";
    public override bool IsFullScreen => true;
    public override QueuedEventType Queue { get; } = new(Urgency.Page);

    public BottomTab RecipesTab => _bar.Tabs[1];

    public bool ShowsRecipes => _showsRecipes;

    /// <summary>The button of the shelf that is seen now, with the offers or with the order in the making.</summary>
    public KitButton LargerShelfButton => _orders.Current is null ? Offers.LargerShelfButton : Craft.LargerShelfButton;

    internal OffersPage Offers { get; private set; }
    internal CraftPage Craft { get; private set; }
    internal RecipesPage Recipes { get; private set; }

    ICellarPage[] Pages => [Offers, Craft, Recipes];
    ICellarPage OpenPage => _showsRecipes ? Recipes : _orders.Current is null ? Offers : Craft;

    void Construct(OrdersProgress orders, OrdersStorage storage, OrdersCollection collection, OrdersActivator activator, ClocksService clocks, TipController tips,
        MUI ui, DeficitOffer offer, ReagentInvestor investor, PrestigeTokens tokens, Linker level, OffersPage offers, CraftPage craft, RecipesPage recipes) =>
        (_orders, _storage, _collection, _activator, _clocks, _tips, _ui, _offer, _investor, _tokens, _level, Offers, Craft, Recipes) =
        (orders, storage, collection, activator, clocks, tips, ui, offer, investor, tokens, level, offers, craft, recipes);

    protected override void OnAwakeInner()
    {
        _info.Clicked += () => _ui.ShowWindowByFade<OrdersInfoPopup>();
        _bar.Tabs[0].Clicked += () => Leaf(toRecipes: false);
        _bar.Tabs[1].Clicked += () => OpenAlbum();
    }

    protected override void OnClosed()
    {
        _showsRecipes = false;
        Offers.Forget();
        // Who quits the game down here wouldn't see what is offered, and its time would run out while he is away.
        if (_level.Token.IsCancellationRequested)
            return;
        if (_offer.TryBegin())
            _ui.ShowWindowByFade<DeficitOfferPopup>();
        // Whoever goes up without a reagent meets somebody there who knows where to get it.
        _investor.Meet();
    }

    protected override void SubscribeEvents()
    {
        OpenPage.Tick();
        WhileOpen(_orders.Changed.Merge(_storage.Changed).Merge(_collection.Changed).Prepend(Unit.Default).Subscribe(_ => Refresh()));
        WhileOpen(_clocks.Seconds.Subscribe(_ => OpenPage.Tick()));
    }

    /// <summary>Opens Rusty's album, or closes it.</summary>
    public void Leaf(bool toRecipes)
    {
        if (toRecipes == _showsRecipes)
            return;
        _showsRecipes = toRecipes;
        Recipes.Forget();
        Refresh();
    }

    /// <summary>Opens the album at a recipe, once there is an album.</summary>
    public void ShowRecipe(OrderRecipe recipe)
    {
        if (!OpenAlbum())
            return;
        Recipes.Choose(recipe);
        // Cards of other recipes appear in the same place, and taps that are still coming aren't meant for them.
        Runtime.Current.Pointers.LetRest();
    }

    bool OpenAlbum()
    {
        if (_activator.AreRecipesOpen)
            Leaf(toRecipes: true);
        else
            _tips.ShowTip("recipes_later", _bar.Tabs[1].Rect);
        return _activator.AreRecipesOpen;
    }

    void Refresh()
    {
        foreach (var page in Pages)
            page.Ground.ActiveSelf = page.Front.ActiveSelf = page == OpenPage;
        OpenPage.Refresh();
        _bar.Open = _bar.Tabs[_showsRecipes ? 1 : 0];
        _bar.Tabs[0].Badge.Text = _showsRecipes && _orders.NeedsPlayer ? "!" : "";
        _bar.Tabs[1].CanUpgrade = _activator.AreRecipesOpen && _collection.HasUpgrade;
        _bar.Tabs[1].IsLocked = !_activator.AreRecipesOpen;
    }
}
