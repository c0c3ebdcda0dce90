using SkiaSharp;
using static Art.Inking;

namespace Features;

/// <summary>The paper goods of the mailbox.</summary>
static class MailSurfaces
{
    const int Holes = 9;
    const uint PostalInk = 0x3A4478;

    static readonly SpriteShelf Shelf = new();

    /// <summary>Air mail, folded twice.</summary>
    public static Sprite Sheet { get; } = new("mail sheet", new(1176, 1320, canvas =>
    {
        using var sheet = Shape.Box(0, 0, 1176, 1320, 30);
        using var edge = Shape.Box(14, 14, 1148, 1292, 18);
        using var inside = Shape.Box(28, 28, 1120, 1264, 8);
        using var creases = Shape.Path("M28 440 H1148 M28 860 H1148");
        canvas.Shadow(sheet, 22, 22, .5f);
        canvas.Part(sheet, 0xFFFCF0, 0xF8E9C9, outline: 9, bevel: 0);
        canvas.Line(edge, 28, 0xE8434A, 56, 168);
        canvas.Line(edge, 28, 0x3F8CF0, 0, 112, 56, 56);
        canvas.Fill(inside, 0xFFFDF4, 0xFBEFD4);
        canvas.Line(creases, 4, 0xEFE0BE);
    }) { Bleed = new(70), Detail = 1.5f });

    /// <summary>A row of the list. Air mail fades when it is done with.</summary>
    public static Sprite Envelope { get; } = EnvelopeOf("envelope row", 0xFFFDF4, 0xFBEFD4, 0xE8434A, 0x3F8CF0, 0xE2C694);

    public static Sprite OldEnvelope { get; } = EnvelopeOf("old envelope row", 0xEFE3C6, 0xE6D6B2, 0xE0B8A0, 0xB8C0C8, 0xD2C096);

    /// <summary>Half of what a cup has left behind.</summary>
    public static Sprite CoffeeRing { get; } = new("coffee ring", new(210, 210, canvas =>
        canvas.Line(Shape.Circle(105, 105, 92), 13, 0xF0DDB4, 400, 30, 130, 60)) { Bleed = new(10) });

    /// <summary>How a sender with a moustache signs.</summary>
    public static Sprite Moustache { get; } = new("moustache", new(150, 56, canvas =>
    {
        using var both = Shape.Path(
            "M75 16 C58 0 38 4 28 22 C20 36 10 36 2 28 C4 48 24 58 44 50 C60 44 70 34 75 22 "
            + "C80 34 90 44 106 50 C126 58 146 48 148 28 C140 36 130 36 122 22 C112 4 92 0 75 16 Z", round: 4);
        canvas.Fill(both, 0x2C3566);
    }) { Bleed = new(4) });

    /// <summary>A stamp without its picture.</summary>
    public static Sprite Stamp(Tones tones, uint line, float width, float height) =>
        Shelf.Get((tones, line, width, height), () => DrawStamp(tones, line, width, height));

    static Drawing DrawStamp(Tones tones, uint line, float width, float height) => new(width, height, canvas =>
    {
        using var shape = Perforated(width, height, width / 30);
        using var inside = Shape.Box(width * .08f, width * .08f, width * .84f, height - width * .16f, width * .02f);
        canvas.Shadow(shape, 8, 8, .34f);
        canvas.Fill(shape, 0xFFFFFF, 0xF3EAD8);
        canvas.Fill(inside, tones.Top, tones.Bottom);
        canvas.Save();
        canvas.ClipPath(inside, SKClipOperation.Intersect, true);
        canvas.Translate(width / 2, height * .45f);
        using var beam = Shape.Path($"M0 0 L{height} {-height * .13f} V{height * .13f} Z");
        for (var i = 0; i < 12; i++)
        {
            canvas.Fill(beam, 0xFFFFFF, .3f);
            canvas.RotateDegrees(30);
        }
        canvas.Restore();
        canvas.Line(inside, 4, line);
    }) { Bleed = new(26) };

    /// <summary>The postmark of Highway 18, for things that have been used.</summary>
    public static Sprite Postmark { get; } = new("postmark", new(330, 190, canvas =>
    {
        using var faint = new SKPaint { Color = new(255, 255, 255, 150) };
        canvas.SaveLayer(faint);
        canvas.Line(Shape.Circle(96, 95, 84), 6, PostalInk);
        canvas.Line(Shape.Circle(96, 95, 58), 4, PostalInk);
        canvas.Fill(Shape.Letters("HWY", 96, 88, 38), PostalInk);
        canvas.Fill(Shape.Letters("18", 96, 130, 44), PostalInk);
        for (var i = 0; i < 4; i++)
            canvas.Line(Shape.Path($"M184 {44 + i * 34} q18 -16 36 0 t36 0 t36 0 t36 0"), 6, PostalInk);
        canvas.Restore();
    }) { Bleed = new(6) });

    static Sprite EnvelopeOf(string name, uint top, uint bottom, uint red, uint blue, uint line) => new(name, new(120, 100, (canvas, size) =>
    {
        using var whole = Shape.Box(0, 0, size.Width, size.Height, 24);
        canvas.Shadow(whole, 6, 7, .2f);
        canvas.Fill(whole, top, bottom);
        canvas.Save();
        canvas.ClipPath(whole, SKClipOperation.Intersect, true);
        foreach (var edge in new[] { 0, size.Width - 18 })
            for (var (y, i) = (-30f, 0); y < size.Height; y += 26, i++)
                canvas.Fill(Shape.Path($"M{edge} {y + 18} L{edge + 18} {y} V{y + 15} L{edge} {y + 33} Z"), i % 2 == 0 ? red : blue);
        canvas.Restore();
        canvas.Line(whole, 5, line);
    }) { Border = new(30, 30), Bleed = new(26) });

    static SKPath Perforated(float width, float height, float hole)
    {
        using var whole = Shape.Box(0, 0, width, height);
        using var holes = new SKPathBuilder();
        var down = (int)MathF.Round(Holes * height / width);
        for (var i = 0; i <= Holes; i++)
            foreach (var y in new[] { 0, height })
                holes.AddCircle(i * width / Holes, y, hole);
        for (var i = 0; i <= down; i++)
            foreach (var x in new[] { 0, width })
                holes.AddCircle(x, i * height / down, hole);
        using var punched = holes.Detach();
        return whole.Op(punched, SKPathOp.Difference);
    }
}
