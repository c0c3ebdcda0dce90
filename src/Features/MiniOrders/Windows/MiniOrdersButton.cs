using R3;

namespace Features;

/// <summary>Leads to the gates, and shows whether companies wait there, a convoy is on its way, or there is a pause. On a new level it is locked at first.</summary>
sealed class MiniOrdersButton(MiniOrdersService orders, MUI ui, TipController tips, Portraits portraits, ClocksService clocks, Linker level) : ISideButton
{
    static readonly Trinket Van = new("ice cream van", mesh =>
    {
        using var turned = mesh.At(turn: 180);
        Cars.Van.Build(mesh, Color.Hex(0xFF9AC0), Color.White);
        RoofLoads.IceCream.AddTo(mesh, 0, 0, y: 2.1f);
    }, -28);

    public GameScreenScrollElementType Type => GameScreenScrollElementType.MiniOrders;
    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var button = Button = kit.RoundEventButton(portraits.Of(Van), new(0x8ED8FF, 0x2E7FE0));
        button.Clicked += () =>
        {
            if (orders.AreAhead)
                tips.ShowTip(orders.WhenTheyBegin, button.Rect);
            else
                ui.ShowWindowByFade<MiniOrdersWindow>(WindowOpenSource.Manual);
        };
        level.Own(orders.State.AsUnitObservable().Merge(orders.ServedCars.AsUnitObservable()).Merge(clocks.Seconds.AsUnitObservable()).Subscribe(_ =>
        {
            var state = orders.State.CurrentValue;
            button.Node.ActiveSelf = state != MiniOrdersState.Locked || orders.AreAhead;
            button.IsLocked = orders.AreAhead;
            button.Badge.Text = state == MiniOrdersState.Ready ? "!" : "";
            button.Text = state switch
            {
                MiniOrdersState.Active => $"{orders.ServedCars.CurrentValue}/{orders.ActiveOrder?.CarCount}",
                MiniOrdersState.Cooldown => orders.CooldownLeft.FormatTimeEV4Max2(),
                _ => "",
            };
        }));
        level.Own(orders.ServedCars.Pairwise().Where(cars => cars.Current > cars.Previous && orders.State.CurrentValue == MiniOrdersState.Active)
            .Subscribe(_ => button.Caption.PunchScale(.2f, .3f, vibrato: 0).Unscaled()));
        return button;
    }
}
