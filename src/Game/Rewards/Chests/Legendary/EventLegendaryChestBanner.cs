using R3;

namespace Game;

/// <summary>Offers the legendary chest of the running event, until it is over or sold out.</summary>
public sealed class EventLegendaryChestBanner : Component
{
    const float Width = 1232, Height = 400;

    EventLegendaryChestsService _sales;
    LootBoxUIMediator _shop;
    ChestInfoPresenter _info;
    ClocksService _clocks;
    LootBoxPurchaseInfo _ware;
    KitButton _buy;
    DiscountsView _old;
    Pill? _timer;
    double _endTime;

    void Construct(EventLegendaryChestsService sales, LootBoxUIMediator shop, ChestInfoPresenter info, ClocksService clocks) =>
        (_sales, _shop, _info, _clocks) = (sales, shop, info, clocks);

    protected override void OnCreate() => Own(_clocks.Seconds.Where(_ => _timer is not null && Node.IsActive).Subscribe(_ => ShowPrice()));

    protected override void OnEnable() => Show(_sales.GetShopChest());

    protected override void OnUpdate()
    {
        if (_timer is null)
            return;
        var left = _endTime - Clock.RealTime;
        if (left <= 0)
            Show(null);
        else
            _timer.Text = left.FormatTimeEV4Max2();
    }

    /// <summary>Shows the sale, or takes no room when there is none.</summary>
    public void Show(LegendaryChestSale? sale)
    {
        Node.DestroyChildren();
        _timer = null;
        if (sale is null)
            return;
        _endTime = Clock.RealTime + sale.Remaining.TotalSeconds;
        _ware = new(sale.Type, 600);
        var (kit, chest) = (new Kit(), sale.Type.GetBoxData());
        (_buy, _old) = (kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(400, 130).At(Corner.BottomRight, -40, 34), kit.OldPrice());
        var (tap, info) = (kit.TapArea().Fill(), kit.RoundButton(Icon.Info, 84).At(Corner.TopLeft, 26, -26));
        _buy.Clicked += () => Buy().Detach();
        tap.Clicked += _buy.Click;
        info.Clicked += () => _info.ShowPopup(sale.Type);
        this.With(kit.Showcase(RarityLook.Legendary, Width, Height).With(
            kit.ClosedChest(chest.Look.Model, 400).At(Corner.Left, 80),
            kit.Text(chest.Name, Letters.Title(72, RarityLook.Legendary.Dark)).Sized(700, 96).At(Corner.TopRight, -36, -30),
            kit.Text("chest_legendary_banner", Letters.Outlined(40, RarityLook.Legendary.Dark)).Sized(700, 56).At(Corner.TopRight, -36, -128),
            kit.Tag($"{sale.ChestsLeft}/{sale.ChestsLimit}", TagLook.Brown).At(Corner.BottomRight, -480, 60),
            _timer = kit.Timer(isOffer: true).At(Corner.Top, Corner.Center, -340),
            tap, info, _buy.With(_old.At(Corner.TopRight, Corner.Center, -40, 0).Free())));
        ShowPrice();
    }

    /// <summary>Every chest that the player buys can make this one cheaper.</summary>
    void ShowPrice()
    {
        var cost = _shop.GetCost(_ware);
        _buy.Text = $"{cost:N0}";
        _old.Show(_shop.GetFullCost(_ware), cost);
    }

    async Task Buy()
    {
        await _shop.Offer(_ware);
        if (this.Exists())
            Show(_sales.GetShopChest());
    }
}

partial class Kit
{
    public EventLegendaryChestBanner LegendaryChestBanner() => Column().Node.Add<EventLegendaryChestBanner>();
}
