using SkiaSharp;

namespace Stories;

/// <summary>What is drawn around a new clue.</summary>
static class FoundPapers
{
    /// <summary>The back room, out of focus, and the lamp's light on the wall.</summary>
    public static readonly Sprite Spotlight = new("spotlight", new Drawing(660, 1174, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1174),
            [Inking.Tone(0x1A1650), Inking.Tone(0x2A1E6A), Inking.Tone(0x1C1450), Inking.Tone(0x0E0A2C)], [0, .35f, .7f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(330, 410), 490,
            [Inking.Tone(0xFFD27A), Inking.Tone(0xFF9E4C, .92f), Inking.Tone(0xC8407A, .62f), Inking.Tone(0x5A2A9A, 0)], [0, .3f, .62f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        using var light = SKShader.CreateRadialGradient(new(330, 50), 850, [Inking.Tone(0xFFF3C0, .55f), Inking.Tone(0xFFE9A0, .22f), Inking.Tone(0xFFE9A0, 0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var beams = new SKPaint { IsAntialias = true, Shader = light };
        for (var i = 0; i < 5; i++)
        {
            float from = MathF.Tan(-.62f + i * .27f) * 950, to = MathF.Tan(-.47f + i * .27f) * 950;
            using var beam = Shape.Path($"M330 20 L{330 + from} 970 L{330 + to} 970 Z");
            canvas.DrawPath(beam, beams);
        }
    }) { Detail = 1 });

    /// <summary>A tag of strong paper, with a hole for the string.</summary>
    public static readonly Sprite Tag = new("evidence tag", new Drawing(1180, 440, canvas =>
    {
        using var shape = Shape.Path("M130 0 H1180 V440 H130 L0 320 V120 Z", 34);
        canvas.Shadow(shape, 22, 22, .6f);
        canvas.Outline(shape, 7.3f);
        canvas.Fill(shape, 0xFFE9BC, 0xF6CF8E, bevel: 5.5f);
        using var frame = Shape.Path("M150 26 H1154 V414 H150 L28 306 V134 Z", 26);
        canvas.Line(frame, 4, 0xD8A668, 18, 12);
        canvas.Fill(Shape.Circle(92, 220, 56), 0xE8823C);
        canvas.Line(Shape.Circle(92, 220, 56), 5, 0xB85A1E);
        canvas.Fill(Shape.Circle(92, 220, 24), 0x2A1838);
    }) { Bleed = new(60), Detail = 1.5f });

    /// <summary>The string from the stand to the tag.</summary>
    public static readonly Sprite String = new("evidence string", new Drawing(420, 620, canvas =>
    {
        using var way = Shape.Path("M50 566 C-30 470 -10 330 120 250 S330 130 350 40");
        canvas.Line(way, 12, 0xA81828);
        canvas.Line(way, 7, 0xF04A50);
    }) { Bleed = new(20) });

    /// <summary>A numbered marker, as the police put them beside things.</summary>
    public static readonly Sprite Marker = new("evidence marker", new Drawing(210, 260, canvas =>
    {
        using var card = Shape.Path("M8 6 H202 L210 254 H0 Z", 12);
        canvas.Shadow(card, 16, 12, .5f);
        canvas.Fill(card, 0xFFD04A, 0xFFA51E, bevel: 4);
        canvas.Line(Shape.Path("M20 18 H190 L197 242 H13 Z", 14), 8, 0x1B2545);
    }) { Bleed = new(24) });
}
