using SkiaSharp;
using static Game.Inking;

namespace Features;

/// <summary>What is painted around the motel and on it.</summary>
static class MotelSurfaces
{
    const float Frame = 34, Corners = 50;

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

    /// <summary>A red frame full of lamps; every third one is due for replacement.</summary>
    public static Sprite Marquee { get; } = new("marquee", new(880, 250, canvas =>
    {
        using var outer = Shape.Box(0, 0, 880, 250, Corners);
        using var inner = Shape.Box(Frame, Frame, 880 - 2 * Frame, 250 - 2 * Frame, Corners - 20);
        canvas.Save();
        canvas.ClipPath(inner, SKClipOperation.Difference, true);
        canvas.Shadow(outer, 14, 14, .45f);
        canvas.Outline(outer, 7.3f);
        canvas.Fill(outer, 0xC9352F, 0x8E1A22, bevel: 6, light: .5f);
        canvas.Restore();
        canvas.Line(inner, 7, Ink);
        using var way = Shape.Box(Frame / 2, Frame / 2, 880 - Frame, 250 - Frame, Corners - Frame / 2);
        using var measure = new SKPathMeasure(way, false);
        var lamps = (int)MathF.Round(measure.Length / 54);
        for (var i = 0; i < lamps; i++)
        {
            measure.GetPosition(measure.Length * i / lamps, out var at);
            var isLit = i % 3 != 2;
            using var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(at, 26, [Tone(0xFFE27A, isLit ? .75f : .2f), Tone(0xFFB020, 0)], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(at, 26, halo);
            canvas.Fill(Shape.Circle(at.X, at.Y, 9.5f), isLit ? 0xFFFDE8u : 0xF2B45Cu, isLit ? 0xFFE27Au : 0xC8742Cu);
        }
    }) { Bleed = new(40) });
}
