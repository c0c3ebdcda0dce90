using R3;

namespace Features;

/// <summary>The way down to the cellar. It calls when an order wants something of the player, and when a recipe can be made better.</summary>
sealed class OrdersButton(
    OrdersActivator activator, OrdersProgress orders, OrdersCollection recipes, ReagentInvestor investor, MUI ui, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.FuelOrders;

    public FeatureGate Gate => activator.OrdersGate;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var button = Button = kit.RoundEventButton(OrderPapers.Flask, new(0x7FE0A8, 0x1E8A74));
        button.Clicked += () => ui.ShowWindowByFade<OrdersScreen>(WindowOpenSource.Manual);
        button.Node.Add(new BalanceTarget(RewardId.OrderAny, button.Picture.Rect));
        button.Node.ActiveSelf = activator.IsActive;
        if (activator.IsActive)
            level.Own(orders.Changed.Merge(clocks.Seconds.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ =>
            {
                button.Badge.Text = orders.NeedsPlayer || investor.IsNews || activator.AreRecipesOpen && recipes.HasUpgrade ? "!" : "";
                if (orders.StepText is { } step)
                    button.Text = step;
                else
                    button.TimeLeft = TimeSpan.FromSeconds(orders.SecondsUntilNeeded);
            }));
        return button;
    }
}
