namespace Game;

partial class BootstrapScreen
{
    static readonly TextStyle Small = Letters.Caption(33, 0xB4A8D8);

    protected override IEnumerable<Node> Build(Kit kit) =>
    [
        kit.CoverPicture("loading.jpg", new("GAS", .415f, .4344f, .5225f, .4919f, SignColors.Red), new("GAS", .608f, .531f, .642f, .556f, SignColors.Red with { Letters = Color.Hex(0xFFD24A) })),
        kit.Dusk(400),
        _bar = kit.CarLoadingBar().At(Corner.Bottom, 0, 212).Lies(bar => bar.At(Corner.Bottom, 0, 68)),
        kit.Text($"loader_hint_{Runtime.Current.Random.Range(0, Hints)}", Letters.Outlined(46, 0x1A1040) with { Font = Font.Bold, Color = Color.Hex(0xFFF3D8) })
            .Sized(1210, 60).At(Corner.Bottom, 0, 112).Lies(hint => hint.At(Corner.Bottom, 0, 6)),
        _phrase = kit.Value("", Small with { Align = TextAlign.Left }).Sized(600, 44).At(Corner.BottomLeft, 48, 24),
        kit.Value($"ID: {PrefsManager.UserId}", Small with { Align = TextAlign.Left }).Sized(900, 44).At(Corner.TopLeft, 48, -24),
        _version = kit.Value($"v{Runtime.Current.Host.AppVersion}.0", Small with { Align = TextAlign.Right }).Sized(560, 44).At(Corner.BottomRight, -48, 24),
    ];

    static Node SupportButton(Kit kit, Func<string, bool> support) =>
        kit.SupportButton(support, "The game doesn't get past its first picture.").Sized(360, 120).At(Corner.TopRight, -48, -24);
}

partial class Kit
{
    /// <summary>Darkens the foot of the screen, so that texts stand out there.</summary>
    public Image Dusk(float height)
    {
        var dusk = Make("dusk", new Image(Surfaces.Fade(0x1A1040)) { TakesTaps = false });
        (dusk.Rect.AnchorMin, dusk.Rect.AnchorMax, dusk.Rect.Pivot) = (new(0, 0), new(1, 0), new(.5f, .5f));
        dusk.Rect.AnchoredPosition = new(0, height / 2);
        dusk.Rect.SizeDelta = new(0, height);
        // The shade is drawn running downwards out of a header; here it runs upwards.
        dusk.Rect.LocalScale = new(1, -1, 1);
        return dusk;
    }
}
