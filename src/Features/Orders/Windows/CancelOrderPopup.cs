namespace Features;

/// <summary>Asks before an order is given up, and shows what would be lost.</summary>
public sealed class CancelOrderPopup : QuestionPopup
{
    readonly Kit _kit = new();
    OrdersProgress _orders;
    RowLayout _lost;

    public override string WindowType => "FuelOrderCancel";

    void Construct(OrdersProgress orders) => _orders = orders;

    protected override Node Build(Kit kit) => kit.Popup("orders_cancel_title", HeaderLook.Red,
        kit.Paragraph("orders_cancel_text"), _lost = kit.Row(30), Answers(kit, "orders_cancel_no", "orders_cancel_yes", Look.Red)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        _lost.Node.DestroyChildren();
        foreach (var lost in _orders.Spent)
            _lost.With(_kit.RewardPreview(lost.Item.AsReward(lost.Amount, OrderRewards.Source), 180));
    }
}
