using SkiaSharp;

namespace Features;

/// <summary>What a driver license is printed with.</summary>
static class LicenseArt
{
    const uint Pen = 0x24367E;

    static readonly SpriteShelf Shelf = new();

    public static Sprite Card { get; } = new("license", new Drawing(1180, 780, canvas =>
    {
        using var card = Shape.Box(0, 0, 1180, 780, 52);
        canvas.Shadow(card, 18, 16, .55f);
        canvas.Outline(card, 8);
        canvas.Save();
        canvas.ClipPath(card, SKClipOperation.Intersect, true);
        // Sunrise over the desert, as fine as on money.
        using var dawn = SKShader.CreateLinearGradient(
            new(0, 150), new(0, 780), [Inking.Tone(0xBDEBFF), Inking.Tone(0xFFF3D0), Inking.Tone(0xFFD9A8)], SKShaderTileMode.Clamp);
        using var sky = new SKPaint { Shader = dawn, IsDither = true };
        canvas.DrawRect(0, 0, 1180, 780, sky);
        for (var i = 0; i < 15; i++)
        {
            using var wave = Shape.Path(
                $"M-40 {300 + i * 32} C260 {220 + i * 34} 420 {380 + i * 30} 700 {290 + i * 33} S1060 {230 + i * 34} 1240 {320 + i * 31}");
            canvas.Line(wave, 2.5f, i % 2 == 0 ? 0xF2C08Au : 0xA8D4EC);
        }
        using var mesas = Shape.Path("M420 780 V640 L470 560 H560 L590 620 H700 L740 520 H900 L940 640 H1000 L1040 590 H1180 V780 Z", 16);
        canvas.Fill(mesas, 0xF0A868, .34f);
        using var band = Shape.Box(0, 0, 1180, 140);
        canvas.Fill(band, 0x4A8CF0, 0x2456C8);
        using var line = Shape.Box(0, 140, 1180, 9);
        canvas.Fill(line, 0xFFC62E);
        canvas.Restore();
    }) { Bleed = new(60) });

    /// <summary>The ground of the seal, which changes its colours when one tilts the card.</summary>
    public static Sprite Hologram { get; } = new("hologram", new Drawing(150, 150, canvas =>
    {
        using var star = Shape.Star(75, 75, 74, 62, round: 5, points: 16);
        using var sweep = SKShader.CreateSweepGradient(new(75, 75),
            [Inking.Tone(0x8CF0E0), Inking.Tone(0xC4A8FF), Inking.Tone(0xFFB8D8), Inking.Tone(0xFFF0A0), Inking.Tone(0x9CE8FF), Inking.Tone(0x8CF0E0)], null);
        using var paint = new SKPaint { IsAntialias = true, Shader = sweep };
        canvas.DrawPath(star, paint);
        canvas.Line(star, 4, 0xFFFFFF);
    }) { Bleed = new(6) });

    public static Sprite SealStar { get; } = new("seal star", new Drawing(100, 100, canvas => canvas.Fill(Shape.Star(50, 52, 46, 21, round: 5), 0xFFFFFF, .85f)));

    /// <summary>A small plate with screws, as wide as its text.</summary>
    public static Sprite Brass { get; } = new("brass", new Drawing(160, 74, (canvas, size) =>
    {
        using var plate = Shape.Box(0, 0, size.Width, size.Height, 18);
        canvas.Shadow(plate, 6, 6, .45f);
        canvas.Outline(plate, 5, 0x3A1A0C);
        canvas.Fill(plate, 0xFFE79A, 0xD0902A, bevel: 4);
        foreach (var x in new[] { 28f, size.Width - 28 })
        {
            canvas.Part(Shape.Circle(x, size.Height / 2, 8), 0xFFF3C8, 0xB0741E, outline: 2.5f, bevel: 1.5f);
            canvas.Line(Shape.Path($"M{x - 5} {size.Height / 2 - 4} L{x + 5} {size.Height / 2 + 4}"), 2.5f, 0x6A3E0C);
        }
    }) { Border = new(50, 20), Bleed = new(20) });

    /// <summary>A name as somebody writes it who has signed a thousand receipts: a flourish, and waves with the loops of its letters.</summary>
    public static Sprite Signature(string name) => Shelf.Get(name, () => new(360, 130, canvas =>
    {
        const float foot = 84, step = 25, start = 84;
        var letters = name.Length > 1 ? name[1..].ToLowerInvariant() : "a";
        using var pen = new SKPathBuilder();
        pen.MoveTo(30, 30);
        pen.CubicTo(70, -8, 112, 10, 70, 58);
        pen.CubicTo(48, 92, 18, 112, 26, 84);
        pen.CubicTo(34, 62, 66, 96, start, foot - 6);
        for (var i = 0; i < letters.Length; i++)
        {
            var x = start + i * step;
            if ("bdfhklt0123456789".Contains(letters[i]))
            {
                pen.CubicTo(x + 14, foot - 24, x + 26, foot - 78, x + 13, foot - 74);
                pen.CubicTo(x + 4, foot - 66, x + 4, foot - 10, x + 11, foot - 2);
            }
            else if ("gjpqyz_".Contains(letters[i]))
            {
                pen.CubicTo(x + 2, foot - 28, x + 18, foot - 32, x + 14, foot - 4);
                pen.CubicTo(x + 8, foot + 42, x - 10, foot + 34, x + 8, foot + 6);
            }
            else
            {
                pen.CubicTo(x + 4, foot - 30, x + 16, foot - 32, x + 13, foot - 14);
                pen.CubicTo(x + 10, foot - 4, x + 13, foot, x + 16, foot - 1);
            }
            pen.CubicTo(x + 19, foot, x + 22, foot - 3, x + step, foot - 7);
        }
        var end = start + letters.Length * step;
        pen.CubicTo(end + 20, foot - 16, end + 34, foot - 24, end + 50, foot - 34);
        using var signed = pen.Detach();
        var scale = Math.Min(1.1f, 320 / (end + 50));
        canvas.Save();
        canvas.Translate(0, (1 - scale) * 70);
        canvas.Scale(scale, scale);
        canvas.Line(signed, 6.5f / scale, Pen);
        canvas.Restore();
        canvas.Line(Shape.Path("M16 116 C120 104 230 108 344 96"), 4, Pen);
    }) { Bleed = new(12) });
}
