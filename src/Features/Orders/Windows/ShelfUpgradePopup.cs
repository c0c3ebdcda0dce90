namespace Features;

/// <summary>Sells the next larger shelf.</summary>
public sealed class ShelfUpgradePopup : Window
{
    OrdersStorage _storage;
    Portraits _portraits;
    GemTill _till;
    IReadOnlyList<(OrderItemType Item, StatRow Row)> _rows;

    public override string WindowType => "FuelWarehouseUpgrade";

    public KitButton BuyButton { get; private set; }

    void Construct(OrdersStorage storage, Portraits portraits, GemTill till) => (_storage, _portraits, _till) = (storage, portraits, till);

    protected override Node Build(Kit kit)
    {
        _rows = [.. Reagents.All.Select(item => (item, kit.StatRow(_portraits.Of(item.GetModel()), $"{item}")))];
        return kit.Popup("orders_shelf_title", HeaderLook.Teal,
            kit.Paragraph("orders_shelf_text"),
            kit.Column(14, [.. _rows.Select(row => row.Row.Node)]),
            BuyButton = kit.Button(Look.Blue, "orders_shelf_buy", kit.Amount(Icon.Gem)).Sized(700, 215)).ClosedByBackdrop();
    }

    protected override void OnAwakeInner() => BuyButton.Clicked += () =>
    {
        if (!_till.Sell(_storage.TryUpgrade, BuyButton))
            return;
        if (_storage.UpgradePrice is null)
            CloseByFade();
        else
            Refresh();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        Refresh();
    }

    void Refresh()
    {
        foreach (var (item, row) in _rows)
        {
            var (now, next) = (_storage.GetCapacity(item), _storage.GetNextCapacity(item));
            (row.Now, row.Next, row.Node.ActiveSelf) = (ReagentShelf.Describe(now), ReagentShelf.Describe(next), next > now);
        }
        BuyButton.Node.All<Amount>().Single().Text = $"{_storage.UpgradePrice:N0}";
    }
}
