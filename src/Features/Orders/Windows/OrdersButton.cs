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
        var step = kit.Tag("", TagLook.Green, 30, 44).At(Corner.TopLeft, Corner.Center, 30, -14);
        button.With(step);
        button.Node.ActiveSelf = activator.IsActive;
        if (activator.IsActive)
            level.Own(orders.Changed.Merge(clocks.Seconds.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ =>
            {
                button.Badge.Text = orders.NeedsPlayer || investor.IsNews || activator.AreRecipesOpen && recipes.HasUpgrade ? "!" : "";
                step.Text = orders.StepText;
                step.Node.ActiveSelf = step.Text.Length > 0;
                button.TimeLeft = TimeSpan.FromSeconds(orders.SecondsLeft);
            }));
        return button;
    }
}
