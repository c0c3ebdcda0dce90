using SkiaSharp;

namespace Events;

partial class CardSurfaces
{
    static readonly Edges Bleed = new(20, 20, 20, 40);

    /// <summary>The back of all cards. It is symmetric and the same for all, so that no card can be recognised.</summary>
    public static readonly Sprite Back = new("card back", Card(0xC9A86A, new(0xFFFFFF, 0xF6E4BC), 0xE8B84A, new(0xFF6A6A, 0xC81F46), canvas =>
    {
        for (var x = -600; x < 500; x += 44)
            foreach (var lean in new[] { 528, -528 })
                canvas.Line(Shape.Path($"M{(lean > 0 ? x : x + 528)} 0 L{(lean > 0 ? x + lean : x)} 528"), 5, 0xFF9A9A);
        using var medal = Shape.Circle(188, 264, 104);
        canvas.Outline(medal, 7, 0x8E1038);
        canvas.Fill(medal, 0xFFE45C, 0xFF9F0F, bevel: 5);
        canvas.Line(Shape.Circle(188, 264, 84), 5, 0xFFF3B8);
        canvas.Placed(188, 262, .58f, () => Wink(canvas, 0x8E1038, 0xFFF3B8));
    }));

    /// <summary>The emblem on the felt.</summary>
    public static readonly Sprite Emblem = new("emblem", new Drawing(400, 400, canvas =>
    {
        const uint print = 0x0A7A4C, felt = 0x0FA265;
        canvas.Line(Shape.Circle(200, 200, 186), 9, print);
        canvas.Line(Shape.Circle(200, 200, 166), 4, print);
        canvas.Placed(200, 196, 1.12f, () => Wink(canvas, print, felt));
    }) { Detail = 1, Bleed = new(6) });

    /// <summary>A spade with a winking face.</summary>
    static void Wink(SKCanvas canvas, uint spade, uint face)
    {
        canvas.Fill(Spade(0, 0, 100), spade);
        canvas.Fill(Shape.Circle(-31, 10, 12), face);
        canvas.Line(Shape.Path("M14 10 Q28 0 41 10"), 9, face);
        canvas.Line(Shape.Path("M-28 45 Q3 69 34 41"), 9, face);
    }

    public static Sprite Face(RarityLook look, bool dark) => Shelf.Get((look, dark), () =>
        Card(dark ? 0x2A1420u : 0xC9A86Au, dark ? new(0x6A2436, 0x3A1226) : new(0xFFFFFF, 0xF6E4BC), dark ? 0xFF5A4Eu : 0xE8B84Au, look.Tones, canvas =>
        {
            using var paint = new SKPaint
            {
                IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(188, 232), 330, [Inking.Tone(look.Light, .9f), Inking.Tone(look.Light, 0)], SKShaderTileMode.Clamp),
            };
            for (var beam = 0; beam < 14; beam++)
                canvas.DrawPath(Beam(beam * MathF.Tau / 14), paint);
        }));

    public static SKPath Spade(float x, float y, float size)
    {
        var spade = Shape.Path("M0 -100 C40 -30 100 0 100 40 C100 90 35 95 12 50 L35 110 H-35 L-12 50 C-35 95 -100 90 -100 40 C-100 0 -40 -30 0 -100 Z");
        spade.Transform(SKMatrix.CreateScaleTranslation(size / 100, size / 100, x, y));
        return spade;
    }

    static SKPath Beam(float turn)
    {
        var (from, to) = (turn - .112f, turn + .112f);
        return Shape.Path((FormattableString)$"M188 232 L{188 + 500 * MathF.Cos(from)} {232 + 500 * MathF.Sin(from)} L{188 + 500 * MathF.Cos(to)} {232 + 500 * MathF.Sin(to)} Z");
    }

    /// <summary>A card of thick paper with a printed field.</summary>
    static Drawing Card(uint side, Tones paper, uint line, Tones field, Action<SKCanvas> print) => new(PlayingCard.Size.X, PlayingCard.Size.Y, canvas =>
    {
        using var whole = Shape.Box(0, 0, 376, 528, 46);
        using var edge = Shape.Box(0, 14, 376, 528, 46);
        using var inner = Shape.Box(24, 24, 328, 480, 28);
        canvas.Outline(edge, 8);
        canvas.Fill(edge, side);
        canvas.Outline(whole, 8);
        canvas.Fill(whole, paper.Top, paper.Bottom, bevel: 6);
        canvas.Fill(inner, field.Top, field.Bottom);
        canvas.Save();
        canvas.ClipPath(inner, SKClipOperation.Intersect, true);
        print(canvas);
        canvas.Restore();
        canvas.Line(inner, 5, line);
    }) { Detail = 1.5f, Bleed = Bleed };
}
