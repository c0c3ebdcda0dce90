using R3;

namespace Features;

/// <summary>
/// Until the first business is built, a line at the lower edge leads whoever has a game on another machine to it. It is small, for a new
/// player has better things to look at, and it can be tapped while he is taught.
/// </summary>
sealed class WayBack(LiveOpsService online, ClocksService clocks, MUI ui, Scene scene, Linker level)
{
    /// <summary>Over the darkness of the lessons, and below commercials.</summary>
    const int Order = 700;

    public void OnAwake()
    {
        if (!MLevelStats.IsNewPlayer)
            return;
        var kit = new Kit();
        var line = kit.TapArea().Sized(640, 120).At(Corner.Bottom, 0, 24);
        line.Node.Add(kit.Text("moving_way_back", Letters.Outlined(38, 0x2B2A4C)).Fill().Node);
        var root = Node.Ui("way back");
        root.Add(new Canvas { Order = Order });
        root.Add(line.Node);
        scene.Add(root);
        line.Clicked += () =>
        {
            ui.ShowWindowByFade<MovingPopup>().ExpectTruck();
            Look();
        };
        Look();
        level.Own(clocks.Seconds.Subscribe(_ => Look()));

        void Look() => root.ActiveSelf = online is { IsActive: true, IsHosted: true } && MLevelStats.IsNewPlayer && ui.OpenedWindows.All(window => window is not MovingPopup);
    }
}
