namespace Features;

/// <summary>
/// Until the first business is built, a line at the lower edge leads players to a game that they have on another machine. It is small, for new
/// players have better things to look at, and it can be tapped during lessons.
/// </summary>
sealed class WayBack(LiveOpsService online, MUI ui, Scene scene, Linker level)
{
    /// <summary>Over the darkness of the lessons, and below commercials.</summary>
    const int Order = 700;

    const double Glance = .25;

    public async Task Watch()
    {
        if (!MLevelStats.IsNewPlayer)
            return;
        var line = Line();
        while (MLevelStats.IsNewPlayer)
        {
            line.ActiveSelf = online is { IsActive: true, IsHosted: true } && ui.Open<MovingPopup>() is null;
            await Wait.RealSeconds(Glance, level.Token);
        }
        line.Destroy();
    }

    Node Line()
    {
        var (kit, root) = (new Kit(), Node.Ui("way back"));
        var line = kit.TapArea().Sized(640, 120).At(Corner.Bottom, 0, 24);
        line.Clicked += () => ui.ShowWindowByFade<MovingPopup>().ExpectTruck();
        root.Add(new Canvas { Order = Order });
        root.Add(line.Node.With(kit.Text("moving_way_back", Letters.Outlined(38)).Fill()));
        scene.Add(root);
        return root;
    }
}
