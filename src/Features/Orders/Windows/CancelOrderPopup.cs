namespace Features;

/// <summary>Asks before an order is given up, and shows what would be lost.</summary>
public sealed class CancelOrderPopup : Window
{
    readonly Kit _kit = new();
    OrdersProgress _orders;
    RowLayout _lost;
    KitButton _keep;

    public override string WindowType => "FuelOrderCancel";

    public KitButton GiveUpButton { get; private set; }

    void Construct(OrdersProgress orders) => _orders = orders;

    protected override Node Build(Kit kit) => kit.Popup("orders_cancel_title", HeaderLook.Red,
        kit.Paragraph("orders_cancel_text"),
        _lost = kit.Row(30),
        kit.Row(33, _keep = kit.Button(Look.Green, "orders_cancel_no").Sized(500, 170), GiveUpButton = kit.Button(Look.Red, "orders_cancel_yes").Sized(460, 170))).ClosedByBackdrop();

    protected override void OnAwakeInner()
    {
        _keep.Clicked += CloseByFade;
        GiveUpButton.Clicked += () =>
        {
            _orders.CancelCurrentOrder();
            CloseByFade();
        };
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _lost.Node.DestroyChildren();
        foreach (var lost in _orders.Spent)
            _lost.With(_kit.RewardPreview(lost.Item.AsReward(lost.Amount, OrderRewards.Source), 200));
    }
}
