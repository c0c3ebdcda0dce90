using SkiaSharp;
using static Art.Inking;

namespace Features;

/// <summary>What is painted around the motel and on it.</summary>
static class MotelSurfaces
{
    public static Sprite Sky { get; } = new("motel sky", new(64, 600, (canvas, size) =>
    {
        using var colors = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height),
            [Tone(0x4FB4F0), Tone(0x9CDCF4), Tone(0xFFE6BC), Tone(0xFFC89A)], [0, .4f, .8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = colors, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });

    public static Sprite Cloud { get; } = new("cloud", new(260, 120, canvas =>
    {
        foreach (var (x, y, radius) in new[] { (50f, 74f, 34f), (98, 52, 50), (160, 60, 42), (208, 78, 28) })
            canvas.Fill(Shape.Circle(x, y, radius), 0xFFFFFF, .95f);
    }) { Detail = 1, Bleed = new(4) });

    /// <summary>The edge of the roof, which throws its shadow on the floor below.</summary>
    public static Sprite Cornice { get; } = new("cornice", new(64, 56, (canvas, size) =>
    {
        using var edge = Shape.Box(-20, 0, size.Width + 40, 56);
        canvas.Shadow(edge, 14, 10, .4f);
        canvas.Fill(Shape.Box(0, 0, size.Width, 36), 0xFFFDF6, 0xF2E4D0);
        canvas.Fill(Shape.Box(0, 34, size.Width, 22), 0x12E0D4, 0x0EC2B8);
    }) { Detail = 1, Bleed = new(0, 0, 0, 40) });

    /// <summary>The deck before the house and the water, as wide as anybody likes.</summary>
    public static Sprite Pool { get; } = new("pool", new(400, 600, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, 100), 0xF2C9A0, 0xE0A87A);
        canvas.Fill(Shape.Box(0, 80, size.Width, size.Height - 80), 0x6FE3DC, 0x1C86C8);
        canvas.Fill(Shape.Box(0, 62, size.Width, 26), 0xFFFFFF, 0xDCEEF4);
        canvas.Fill(Shape.Box(0, 88, size.Width, 16), 0x0E6A9A, .35f);
    }) { Detail = 1 });

    /// <summary>Small waves.</summary>
    public static Sprite Ripples { get; } = new("ripples", new(1320, 480, canvas =>
    {
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            var (x, y, wide) = (random.NextSingle() * 1200, 20 + random.NextSingle() * 440, 40 + random.NextSingle() * 110);
            canvas.Line(Shape.Path($"M{x} {y} q{wide / 4} -9 {wide / 2} 0 t{wide / 2} 0"), 5, 0xD8FFFA);
        }
    }) { Detail = 1 });

    /// <summary>A door that stands wide open towards the player, its hinge on the right.</summary>
    public static Sprite OpenDoor { get; } = new("open door", new(74, 366, canvas =>
    {
        using var leaf = Shape.Path("M74 22 V336 L0 366 V0 Z", 3);
        canvas.Shadow(leaf, 6, 7, .35f);
        canvas.Fill(leaf, 0x2FD8CA, 0x12988E, bevel: 4);
        canvas.Fill(Shape.Path("M64 50 V196 L12 194 V34 Z", 2), 0xFFF3D8, 0xE8D2A4);
        canvas.Fill(Shape.Path("M64 216 V304 L12 326 V216 Z", 2), 0x0F857E);
        canvas.Fill(Shape.Circle(10, 206, 9), 0xFFE062, 0xF0A01C);
    }) { Bleed = new(24) });
}
