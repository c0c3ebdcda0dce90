namespace Features;

/// <summary>
/// Until the first business is built, a line leads players to a game that they have on another machine. It is small, for new players have better
/// things to look at.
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
        var screen = ui.GetWindow<GameScreen>();
        var line = Line().At(Corner.Top, 0, -400).Lies(line => line.At(Corner.BottomLeft, 1010, 24)).Node;
        screen.Content.Add(line);
        // The opening hides the main screen. There the line stands alone at the lower edge, and can be tapped during lessons.
        var opening = Node.Ui("way back").With(Line().At(Corner.Bottom, 0, 24));
        opening.Add(new Canvas { Order = Order });
        scene.Add(opening);
        while (MLevelStats.IsNewPlayer)
        {
            line.ActiveSelf = online is { IsActive: true, IsHosted: true };
            opening.ActiveSelf = line.ActiveSelf && screen.IsHidden && ui.Open<MovingPopup>() is null;
            await Wait.RealSeconds(Glance, level.Token);
        }
        line.Destroy();
        opening.Destroy();
    }

    Button Line()
    {
        var kit = new Kit();
        var line = kit.TapArea().Sized(640, 120);
        line.Clicked += () => ui.ShowWindowByFade<MovingPopup>().ExpectTruck();
        return line.With(kit.Text("moving_way_back", Letters.Outlined(38)).Fill());
    }
}
