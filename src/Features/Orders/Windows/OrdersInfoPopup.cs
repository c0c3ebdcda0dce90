namespace Features;

/// <summary>How fuel orders work.</summary>
public sealed class OrdersInfoPopup : Window
{
    public override string WindowType => "FuelOrdersInfo";

    protected override Node Build(Kit kit) => kit.Explanation("orders_title",
        kit.Tip(Icon.Quest, "orders_info_choose"),
        kit.Tip(Icon.Fire, "orders_info_brew"),
        kit.Tip(Icon.Money, "orders_info_paid"),
        kit.Tip(Icon.Clock, "orders_info_money"));
}
