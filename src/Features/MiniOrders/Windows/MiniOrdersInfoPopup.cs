namespace Features;

/// <summary>How convoys work.</summary>
public sealed class MiniOrdersInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Explanation("mini_orders_title",
        kit.Tip(Icon.Money, "mini_orders_info_pay"),
        kit.Tip(Icon.Car, "mini_orders_info_cars"),
        kit.Tip(Icon.Hourglass, "mini_orders_info_pause"));
}
