using Engine;

namespace Game;

partial class LevelLoadScreen
{
    /// <summary>Where the chains hang from, above the sign's middle.</summary>
    const float Hook = 1500;

    Group _group;
    Node _hook;
    Image _sign, _shield;
    Label _state, _name, _line;

    protected override Node Build(Kit kit)
    {
        var white = Letters.Value(120, 0xFFFFFF);
        var texts = kit.Column(14,
            _state = kit.Text("", white with { Size = 66 }),
            _name = kit.Text("", white with { Size = 150 }),
            _line = kit.Text("", white with { Size = 58, Font = Font.Bold })).Fill(new(70, 90, 70, 60));
        _shield = kit.RouteShield("18", 230).At(Corner.Top, Corner.Center, 0, 6);
        _sign = kit.RoadSign(1120, 520).With(texts, _shield).At(Corner.Center, 0, -Hook);

        var screen = Node.Ui("welcome").Fill();
        screen.Add(_group = new());
        _hook = Node.Ui("hook").Sized(0, 0).At(Corner.Center, 0, Hook + 240).With(_sign);
        return screen.With(kit.Dim(.35f), _hook);
    }
}

partial class Kit
{
    /// <summary>Darkens all that lies behind, and keeps taps from it.</summary>
    public Image Dim(float alpha = .59f) => Make("dim", new Image { Color = Color.Hex(0x120E30, alpha) }).Fill();

    /// <summary>A large sign over the road, hanging from two chains.</summary>
    public Image RoadSign(float width, float height)
    {
        var sign = Make("road sign", new Image(Surfaces.RoadSign()) { TakesTaps = false }, width, height);
        foreach (var x in new[] { -.34f, .34f })
            sign.With(Picture(Surfaces.Chain, 26, 1300).At(Corner.Top, Corner.Bottom, x * width, -6));
        return sign;
    }

    /// <summary>The highway's number, as it stands beside the road.</summary>
    public Image RouteShield(string number, float size) =>
        Picture(Surfaces.Shield, size, size).With(Value(number, Letters.Value(size * .46f, Inking.Ink)).Fill(new(0, size * .14f, 0, 0)));
}

partial class Surfaces
{
    public static Sprite RoadSign() => Once(0, () => new(160, 160, (canvas, size) =>
    {
        using var plate = Shape.Box(0, 0, size.Width, size.Height, 56);
        using var line = Shape.Box(20, 20, size.Width - 40, size.Height - 40, 40);
        using var inside = Shape.Box(30, 30, size.Width - 60, size.Height - 60, 32);
        canvas.Shadow(plate, 18, 18, .5f);
        canvas.Outline(plate, 8);
        canvas.Fill(plate, 0x35B368, 0x12793F, bevel: 6, light: .5f);
        canvas.Fill(line, 0xFFFFFF, 0xE2F4E6);
        canvas.Fill(inside, 0x2FA95F, 0x147C42);
    })
    {
        Border = new(70),
        Bleed = Around(8, 18, 18),
    });

    public static Sprite Chain { get; } = new("chain", new(26, 1300, canvas =>
    {
        for (var y = 0; y <= 1300; y += 52)
        {
            using var side = Shape.Path($"M13 {y - 8} V{y + 8}");
            using var ring = Shape.Oval(13, y + 26, 8, 15);
            canvas.Line(ring, 14, Inking.Ink);
            canvas.Line(ring, 6, 0xDCE4F4);
            canvas.Line(side, 14, Inking.Ink);
            canvas.Line(side, 6, 0xB9C4DA);
        }
    }) { Bleed = new(4) });

    public static Sprite Shield { get; } = new("shield", new(100, 100, canvas =>
    {
        using var shape = Shape.Path("M12 10 Q22 16 33 9 Q42 3 50 8 Q58 3 67 9 Q78 16 88 10 L96 26 Q84 46 92 64 Q92 84 50 97 Q8 84 8 64 Q16 46 4 26 Z", round: 3);
        canvas.Shadow(shape, 4, 4, .4f);
        canvas.Outline(shape, 5);
        canvas.Fill(shape, 0xFFFFFF, 0xDFE7F5, bevel: 3);
    }) { Bleed = new(14) });
}
