namespace Game;

/// <summary>Offers the legendary chest of the running event, until it is over or sold out.</summary>
public sealed class EventLegendaryChestBanner : Component
{
    const float Width = 1232, Height = 400;

    EventLegendaryChestsService _sales;
    LootBoxUIMediator _shop;
    ChestInfoPresenter _info;
    Pill? _timer;
    double _endTime;

    void Construct(EventLegendaryChestsService sales, LootBoxUIMediator shop, ChestInfoPresenter info) => (_sales, _shop, _info) = (sales, shop, info);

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
        var (kit, chest, ware) = (new Kit(), sale.Type.GetBoxData(), new LootBoxPurchaseInfo(sale.Type, 600));
        var buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{_shop.GetCost(ware)}").Sized(400, 130).At(Corner.BottomRight, -40, 34);
        var info = kit.RoundButton(Icon.Info, 84).At(Corner.TopLeft, 26, -26);
        buy.Clicked += () => Buy(ware).Detach();
        info.Clicked += () => _info.ShowPopup(sale.Type);
        this.With(kit.Showcase(RarityLook.Legendary, Width, Height).With(
            kit.ClosedChest(chest.Look.Model, 400).At(Corner.Left, 80), info, buy,
            kit.Text(chest.Name, Letters.Title(72, RarityLook.Legendary.Dark)).Sized(700, 96).At(Corner.TopRight, -36, -30),
            kit.Text("chest_legendary_banner", Letters.Outlined(40, RarityLook.Legendary.Dark)).Sized(700, 56).At(Corner.TopRight, -36, -128),
            kit.Tag($"{sale.ChestsLeft}/{sale.ChestsLimit}", TagLook.Brown).At(Corner.BottomRight, -480, 60),
            _timer = kit.Timer(isOffer: true).At(Corner.Top, Corner.Center, -340)));
    }

    async Task Buy(LootBoxPurchaseInfo ware)
    {
        await _shop.Offer(ware);
        if (this.Exists())
            Show(_sales.GetShopChest());
    }
}

partial class Kit
{
    public EventLegendaryChestBanner LegendaryChestBanner() => Column().Node.Add<EventLegendaryChestBanner>();
}
