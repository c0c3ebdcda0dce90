using Engine;
using R3;

namespace Game;

/// <summary>
/// Sells a thing for real money: it names the price, lets the player pay, and waits while a payment is on its way. The goods
/// come by themselves.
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

    /// <summary>Asked at each click; a no means that nothing happens.</summary>
    public Func<bool>? AdditionalCheck { get; set; }

    void Construct(MIAPManager store, MIAPRewardProvider goods, ClocksService clocks, MAudio audio, MAnalytics analytics, TipController tips) =>
        (_store, _goods, _clocks, _audio, _analytics, _tips) = (store, goods, clocks, audio, analytics, tips);

    /// <summary>From now on it sells this, whatever has become of what it sold before.</summary>
    /// <param name="from">Where the goods fly from, in the order of the deal's rewards; without any, from the button.</param>
    public void Offer(Deal deal, params IReadOnlyList<Node> from)
    {
        (_deal, _from) = (deal, from is [] ? [button] : from);
        if (IsRunning)
            Refresh();
    }

    /// <summary>Notes that the player has scrolled to it.</summary>
    public void PingShopView()
    {
        if (_deal is not null && _product is not null)
            _analytics.OnIAPInteraction(_deal.Source, "ShopView", _product, _deal.Offer, _deal.Bundle);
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
        var result = await _store.BuyProductAsync(deal);
        if (!this.Exists())
            return;
        Refresh();
        var answer = result switch
        {
            PurchaseResult.Pending => "store_pending",
            PurchaseResult.Refused => "store_refused",
            PurchaseResult.Unavailable => "store_closed",
            _ => "",
        };
        if (IsRunning && answer.Length > 0)
            _tips.ShowTip(answer, button.Rect);
    }
}

partial class Kit
{
    /// <summary>The button for whatever costs real money. Its owner says what it sells.</summary>
    /// <param name="below">More lines, such as what one gets.</param>
    public PurchaseButton PurchaseButton(Look look, params ReadOnlySpan<Node> below)
    {
        var button = Button(look, "", below);
        var purchase = new PurchaseButton(button);
        button.Node.Add(purchase);
        return purchase;
    }
}
