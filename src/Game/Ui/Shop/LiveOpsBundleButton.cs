using LiveOps;
using R3;

namespace Game;

/// <summary>Sells a bundle that the backend offers. The price is money, commercials, gems or nothing.</summary>
public sealed class LiveOpsBundleButton(Look look) : Component
{
    static readonly RewardedPlacement Placement = new("live_ops_offer", AdViewType.LiveOpsOffer);

    OffersService _offers;
    BalanceProvider _gems;
    IReadOnlyList<Node> _from = [];
    KitButton? _button, _sold;

    public BundleState? Bundle { get; private set; }

    /// <summary>Asked at each click. When it says no, nothing happens.</summary>
    public Func<bool>? AdditionalCheck { get; set; }

    /// <summary>The button with the price. Its kind depends on how the player pays.</summary>
    public KitButton Button => _button ?? throw new InvalidOperationException("It has nothing to sell yet.");

    void Construct(OffersService offers, GameStats stats) => (_offers, _gems) = (offers, stats.Get(RewardId.CurrencyGem));

    /// <param name="from">The places from which the goods fly, in the order of the rewards. Without any, they fly from the button.</param>
    public void Bind(BundleState bundle, params IReadOnlyList<Node> from)
    {
        (Bundle, _from, _button, _sold) = (bundle, from is [] ? [Node] : from, null, null);
        Node.DestroyChildren();
        if (IsRunning)
            Refresh();
    }

    protected override void OnCreate() => Own(_offers.Changed.Merge(_gems.Balance.AsUnitObservable()).Subscribe(_ => Refresh()));

    protected override void OnEnable() => Refresh();

    KitButton Build(Kit kit, Cost cost)
    {
        if (cost.RealCurrency is not null)
        {
            var purchase = kit.PurchaseButton(look);
            purchase.AdditionalCheck = Check;
            purchase.Offer(_offers.GetDeal(Bundle!), _from);
            return purchase.Button;
        }
        if (cost.Ad is not null)
        {
            var ad = kit.AdButton();
            ad.AdditionalCheck = Check;
            ad.Earned += () =>
            {
                _offers.HandleAdWatched(Bundle!, _from);
                ShowAds();
            };
            return ad.Button;
        }
        var button = cost.Gem is { Count: var price } ? kit.PriceButton(look, Icon.Gem, $"{price}").Refusing(() => "missing_gems") : kit.Button(Look.Green, "free");
        button.Clicked += () =>
        {
            if (Check())
                _offers.TryBuy(Bundle!, _from);
        };
        return button;
    }

    bool Check() => AdditionalCheck?.Invoke() ?? true;

    /// <summary>How many of the commercials have been watched.</summary>
    void ShowAds()
    {
        if (Bundle!.Bundle.Cost is { RealCurrency: null, Ad.Count: var needed })
            _button!.Node.Require<UIRewardedButton>().Initialize(Placement, needed > 1 ? $"{Bundle.WatchedAds}/{needed}" : null);
    }

    /// <summary>Locks the button while the bundle isn't available yet. A bundle that is sold out shows that instead of its price.</summary>
    void Refresh()
    {
        if (Bundle is not { } bundle)
            return;
        if (_button is not { } button)
        {
            Node.Add((_button = button = Build(new(), bundle.Bundle.Cost)).Fill());
            ShowAds();
        }
        button.Node.GetOrAdd<Group>().Interactable = bundle.CanBuy || bundle.CanWatchAd;
        if (bundle.IsBought && _sold is null)
        {
            Node.Add((_sold = new Kit().Button(Look.Disabled, "offer_bought")).Fill());
            _sold.Interactable = button.Node.ActiveSelf = false;
        }
        if (bundle.Bundle.Cost is { RealCurrency: null, Ad: null, Gem: { } price })
            button.Interactable = _gems.CurrentAmount >= price.Count;
    }
}

partial class Kit
{
    public LiveOpsBundleButton BundleButton(Look look) => Make("bundle", new LiveOpsBundleButton(look), 560, 176);
}
