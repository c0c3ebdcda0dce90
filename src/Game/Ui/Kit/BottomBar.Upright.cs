namespace Game;

/// <summary>In a window that lies, height is dear: there the bar stands at the left edge, and its main button reaches out of it to the right.</summary>
partial class BottomBar
{
    const float Thick = 235, Top = 190, Step = 206, Middle = 256, Rim = 15;

    Node? _shield;
    bool _isUpright;

    internal bool TurnsUpright { get; init; }

    bool ITurningBar.Stands => _isUpright;

    /// <summary>Places the main button for a bar that stands at the left edge.</summary>
    public static void StandAside(KitButton main) => main.At(Corner.TopLeft, 16, -Top - 2 * Step - Rim - 12).Sized(345, 232);

    void Turn()
    {
        _isUpright = Lying.IsNow;
        foreach (var layout in Halves.Select(half => half.Require<RowLayout>()).Append(Halves[0].Parent!.Require<RowLayout>()))
            layout.Enabled = !_isUpright;
        if (_isUpright)
            StandUp();
        else
            LieDown();
    }

    void StandUp()
    {
        this.Fill();
        Halves[0].Parent!.Fill();
        foreach (var (i, half) in Halves.Index())
        {
            half.Sized(Thick, 2 * Step).At(Corner.TopLeft, 0, -Top - Rim - i * (2 * Step + Middle));
            foreach (var (place, tab) in half.Children.Index())
                tab.Sized(Thick, Step).At(Corner.TopLeft, 0, -place * Step);
        }
        foreach (var tab in Tabs)
            tab.Back.At(Corner.Left, -40, 8).Sized(311, 196);
    }

    internal void LieDown()
    {
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (Corner.BottomLeft, Corner.BottomRight, Corner.Bottom);
        (Rect.AnchoredPosition, Rect.SizeDelta) = (default, new(0, Kit.DockHeight));
        Halves[0].Parent!.Sized(Kit.PageWidth, Kit.DockHeight).At(Corner.Bottom);
        Plate.Fill().Sprite = Surfaces.Dock(tones: Tones);
        _shield?.ActiveSelf = false;
        foreach (var tab in Tabs)
            tab.Back.At(Corner.Bottom, 0, -60).Sized(213, 295);
    }

    /// <summary>Draws the ground of the standing bar. Over the world it ends below the last tab; beside a page it reaches the floor and has the highway's sign.</summary>
    void ShowSpine()
    {
        var height = SpansScreen ? Lying.Height : 4 * Step + Middle + 2 * Rim;
        Plate.Sprite = Surfaces.Spine(Thick, height, Tones);
        Plate.Sized(Thick, height).At(Corner.TopLeft, 0, SpansScreen ? 0 : -Top);
        if (SpansScreen && _shield is null)
            this.With(_shield = new Kit().RouteShield("18", 150).At(Corner.BottomLeft, 42, 60).Node);
        _shield?.ActiveSelf = SpansScreen;
    }
}
