using R3;

namespace Game;

/// <summary>
/// Sells something for real money. It shows the price, lets the player pay, and waits while a payment is being processed. The goods reach the player
/// without the button's help.
/// </summary>
public sealed class PurchaseButton(KitButton button) : Component
{
    MIAPManager _store;
    MIAPRewardProvider _goods;
    ClocksService _clocks;
    MAudio _audio;
    MAnalytics _analytics;
    TipController _tips;
    Deal? _deal;
    IReadOnlyList<Node> _from = [];
    StoreProduct? _product;
    bool _isPending;

    /// <summary>The goods are the player's. After a slow payment this comes long after the click.</summary>
    public event Action<Purchase>? Purchased;

    public KitButton Button => button;

    /// <summary>Asked at each click. When it says no, nothing happens.</summary>
    public Func<bool>? AdditionalCheck { get; set; }

    void Construct(MIAPManager store, MIAPRewardProvider goods, ClocksService clocks, MAudio audio, MAnalytics analytics, TipController tips) =>
        (_store, _goods, _clocks, _audio, _analytics, _tips) = (store, goods, clocks, audio, analytics, tips);

    /// <summary>Sells this deal from now on, even if a payment for the last one isn't finished.</summary>
    /// <param name="from">Where the goods fly from, in the order of the deal's rewards; without any, from the button.</param>
    public void Offer(Deal deal, params IReadOnlyList<Node> from)
    {
        (_deal, _from) = (deal, from is [] ? [button] : from);
        if (IsRunning)
            Refresh();
    }

    /// <summary>Notes in analytics that the player has scrolled to the button.</summary>
    public void PingShopView()
    {
        if (_deal is not null && _product is not null)
            _analytics.OnIAPInteraction(_deal.Source, "ShopView", _product, _deal.Offer, _deal.Reported);
    }

    protected override void OnCreate()
    {
        button.Refusing(() => _isPending ? "store_pending" : _product is null ? "store_closed" : "").Clicked += () => Buy().Detach();
        Own(_goods.Sold.Where(purchase => purchase.Deal.IsSameAs(_deal)).Subscribe(purchase =>
        {
            _audio.PlaySound(AudioEvent.IAPurchase);
            Refresh();
            Purchased?.Invoke(purchase);
        }));
        // A payment may fail on its way, and the store may open or close.
        Own(_clocks.Seconds.Where(_ => IsRunning && (_isPending || _product != FindProduct())).Subscribe(_ => Refresh()));
    }

    protected override void OnEnable() => Refresh();

    StoreProduct? FindProduct() => _deal is null ? null : _store.CheckForFetched(_deal.ProductId);

    void Refresh()
    {
        _product = FindProduct();
        _isPending = _deal is not null && _store.IsPurchaseInProgress(_deal);
        button.Interactable = _product is not null && !_isPending;
        button.Text = _product?.Price ?? "store_closed_short";
    }

    async Task Buy()
    {
        if (_deal is not { } deal || !(AdditionalCheck?.Invoke() ?? true))
            return;
        _goods.SetRewardTarget(deal, _from);
        var answer = (await _store.BuyProductAsync(deal)).Answer;
        if (!this.Exists())
            return;
        Refresh();
        if (IsRunning && answer.Length > 0)
            _tips.ShowTip(answer, button.Rect);
    }
}

partial class Kit
{
    /// <summary>A button for a price in real money. The owner sets what it sells.</summary>
    /// <param name="below">Further lines on the button, such as what the player gets.</param>
    public PurchaseButton PurchaseButton(Look look, params ReadOnlySpan<Node> below)
    {
        var button = Button(look, "", below);
        button.TakesMoney = true;
        var purchase = new PurchaseButton(button);
        button.Node.Add(purchase);
        return purchase;
    }
}
