namespace Features;

/// <summary>The boiler's window: what is in it rises and sways, and a golden ring around it closes while a step is brewed.</summary>
sealed class Porthole : Component
{
    const float Size = 315, Glass = 176, Wave = 88;
    const int Steps = 40;

    static readonly SpriteShelf Shelf = new();

    static readonly Sprite Brew = new("brew", new Drawing(Glass + 2 * Wave, Glass + 30, canvas =>
    {
        var crests = string.Concat(Enumerable.Range(0, 4).Select(_ => $"q{Wave / 4} -22 {Wave / 2} 0 t{Wave / 2} 0 "));
        canvas.Fill(Shape.Path($"M0 22 {crests} V210 H0 Z"), 0xB8FF6A, 0x2FC85A);
        canvas.Fill(Shape.Path($"M-{Wave / 2} 44 {crests} q{Wave / 4} -22 {Wave / 2} 0 V210 H-{Wave / 2} Z"), 0x7CF05C, .6f);
    }));

    Image _ring, _brew;
    ParticleSystem _bubbles;
    float _share;

    public static Porthole Make(Kit kit)
    {
        var porthole = Kit.Make("porthole", new Porthole(), Size, Size);
        var glass = Node.Ui("glass").Sized(Glass, Glass);
        glass.Add(new Mask { Shape = Surfaces.RoundWindow });
        porthole._brew = kit.Surface(Brew).Sized(Glass + 2 * Wave, Glass + 30);
        porthole._bubbles = kit.Effect(new()
        {
            Sprite = Surfaces.Halo(0xF0FFD8), Rate = 7, Loop = true, Lifetime = (.9f, 1.5f), StartSpeed = 0, StartSize = (12, 30), Gravity = new(0, 90, 0),
            Shape = new(EmitterKind.Box) { Scale = new(130, 20, 1) },
        }).At(Corner.Bottom, 0, 10);
        glass.With(porthole._brew.At(Corner.BottomLeft), porthole._bubbles, kit.Surface(Surfaces.Halo(0xFFFFFF)).Sized(84, 60).At(Corner.TopLeft, 22, -20).Faint(.55f));
        return porthole.With(glass, porthole._ring = kit.Surface().Fill());
    }

    /// <param name="share">How much of the step is over.</param>
    public void Show(float share, bool isBoiling)
    {
        _share = share;
        _ring.Sprite = Ring((int)(share * Steps));
        _bubbles.Node.ActiveSelf = isBoiling;
    }

    protected override void OnUpdate()
    {
        var time = Clock.SwayTime();
        _brew.Rect.AnchoredPosition = new(-time * 34 % Wave, float.Lerp(-120, -52, _share) + 4 * MathF.Sin(time * 1.7f));
    }

    static Sprite Ring(int step) => Shelf.Get(step, () => new(Size, Size, canvas =>
    {
        const float middle = Size / 2, radius = 121;
        using var circle = Shape.Circle(middle, middle, radius);
        canvas.Line(circle, 35, Inking.Ink);
        canvas.Line(circle, 20, 0x3A4468);
        using var builder = new SkiaSharp.SKPathBuilder();
        builder.AddArc(new(middle - radius, middle - radius, middle + radius, middle + radius), -90, 359.9f * step / Steps);
        using var arc = builder.Detach();
        if (step == 0)
            return;
        canvas.Line(arc, 20, 0xFFC83A);
        canvas.Translate(-3, -4);
        canvas.Line(arc, 6, 0xFFF3B0);
    }));
}
