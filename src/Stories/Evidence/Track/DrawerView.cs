using SkiaSharp;

namespace Stories;

/// <summary>
/// A drawer of the cabinet. It stands open if its clue was found and it isn't empty yet, so that the gems in it are seen, bought or not.
/// </summary>
sealed class DrawerView(Drawer drawer, Image front, Node gems, Label amount, Group writing, Node done, Node padlock, Node shade, KitButton claim) : Component
{
    const float Ajar = 44;

    static readonly Tones Blue = new(0x4AA4F4, 0x1F64D0), Open = new(0x8CE4FF, 0x35A4F0), Gold = new(0xFFC93A, 0xF08A12), Shut = new(0xE89A2A, 0xB4640E), Gray = new(0x8C9CC4, 0x63749E);

    public Drawer Drawer => drawer;
    public KitButton Claim => claim;

    /// <summary>The drawer's front, tapped by players who want to know more.</summary>
    public Button Front { get; init; }

    /// <param name="above">The state of the drawer above. If that one stands open, its shadow falls on this one.</param>
    /// <param name="isLocked">The drawer has to be bought first.</param>
    public void Show(DrawerState state, DrawerState above, int worth, bool isLocked)
    {
        var isFull = StandsOpen(state);
        shade.ActiveSelf = !isFull && StandsOpen(above);
        amount.Text = $"{worth:N0}";
        (gems.ActiveSelf, done.ActiveSelf, claim.Node.ActiveSelf) = (isFull, state == DrawerState.Empty, state == DrawerState.Ready);
        padlock.ActiveSelf = isLocked && state != DrawerState.Empty;
        writing.Alpha = state == DrawerState.Empty ? .5f : 1;
        writing.Rect.AnchoredPosition = new(state == DrawerState.Ready ? -104 : 0, writing.Rect.AnchoredPosition.Y);
        front.Sprite = Surfaces.Block(state switch
        {
            DrawerState.Empty => Gray,
            DrawerState.Ready => drawer.IsSecret ? Gold : Open,
            DrawerState.Locked => Gold,
            _ => drawer.IsSecret ? Shut : Blue,
        }, 12);
        front.Rect.AnchoredPosition = new(0, isFull ? -Ajar : 0);
        // An open drawer is less high, as the next one would cover its handle.
        front.Rect.Height = TrackParts.DrawerHeight - (isFull ? Ajar / 2 : 0);
    }

    static bool StandsOpen(DrawerState state) => state is DrawerState.Ready or DrawerState.Locked;
}

static class TrackParts
{
    public const float RowHeight = 208, DrawerWidth = 470, DrawerHeight = 184;

    public static DrawerView Drawer(this Kit kit, Drawer drawer)
    {
        var outline = drawer.IsSecret ? 0x7A3A04u : 0x123C8A;
        var amount = kit.Value("", Letters.Outlined(72, outline) with { Align = TextAlign.Left });
        var writing = Make("amount", new Group { BlocksTaps = false }, 300, 110).At(Corner.Center, 0, 14)
            .With(kit.Icon(Icon.Gem, 92).At(Corner.Left, 16, 0), amount.Sized(180, 100).At(Corner.Left, 124, 0));
        var claim = kit.Button(Look.Green, "claim").Sized(206, 106).At(Corner.Right, -14, 6);
        var (done, padlock) = (kit.Icon(Icon.Done, 74).At(Corner.TopRight, -14, 8), kit.Icon(Icon.Lock, 74).At(Corner.TopRight, -12, -2));
        var front = kit.Surface().Sized(DrawerWidth, DrawerHeight).At(Corner.Top);
        var tap = kit.TapArea().Fill();
        var shade = kit.Surface(Surfaces.Fade(0x040A24)).Sized(DrawerWidth - 12, 84).At(Corner.Top, 0, -4).Shining(.8f);
        front.With(kit.Surface(Panel).Fill(new(18, 16, 18, 20)), shade, Picture(Handle, 120, 34).At(Corner.Bottom, 0, 14), writing, tap, done, padlock, claim);
        var gems = kit.Row(-18, [.. Enumerable.Range(0, 5).Select(i => kit.Icon(Icon.Gem, 104 + i % 2 * 10).Node)]).Sized(DrawerWidth - 30, 110).At(Corner.Top, 0, 22);
        return Make("drawer", new DrawerView(drawer, front, gems.Node, amount, writing, done.Node, padlock.Node, shade.Node, claim) { Front = tap }, DrawerWidth, DrawerHeight)
            .With(kit.Surface(Surfaces.Plate(new(0x0A1236, 0x1A2656), 8)).Fill(), gems, front);
    }

    /// <summary>The panel pressed into a drawer's sheet metal.</summary>
    static readonly Sprite Panel = new("drawer panel", new Drawing(60, 60, (canvas, size) =>
    {
        using var panel = Shape.Box(3, 3, size.Width - 6, size.Height - 6, 9);
        using var edge = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [Inking.Tone(0x081440, .34f), Inking.Tone(0xFFFFFF, .34f)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(panel, edge);
    }) { Border = new(16) });

    static readonly Sprite Handle = new("drawer handle", new Drawing(120, 34, canvas =>
    {
        using var grip = Shape.Box(0, 6, 120, 20, 10);
        canvas.Shadow(grip, 7, 4, .5f);
        canvas.Outline(grip, 3.5f);
        canvas.Fill(grip, 0xFFFFFF, 0xB0BCD8, bevel: 2.5f);
    }) { Bleed = new(12) });
}
