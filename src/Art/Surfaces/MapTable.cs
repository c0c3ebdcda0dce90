using SkiaSharp;
using static Art.Inking;

namespace Art;

// A table in the evening, and a board from beside a trail.
partial class Surfaces
{
    /// <summary>The table's planks run across any window, and a lamp hangs over its middle.</summary>
    public static Sprite TableTop() => Shelf.Get("table top", () => new(1320, 2347, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, size.Height), 0x7A3E2A, 0x4A2220);
        for (var i = 0; i < 7; i++)
        {
            canvas.Fill(Shape.Box(0, i * 336, size.Width, 330), i % 2 == 0 ? 0x8A4A30u : 0x7E4229u);
            for (var j = 0; j < 5; j++)
                canvas.Line(Shape.Path($"M0 {i * 336 + 40 + j * 60} Q{300 + j * 70} {i * 336 + 20 + j * 62} 700 {i * 336 + 44 + j * 58} T1320 {i * 336 + 36 + j * 60}"), 3, 0x6A3420);
        }
        using var lamp = SKShader.CreateRadialGradient(new(size.Width * .42f, size.Height * .35f), 1250,
            [Tone(0xFFD890, .62f), Tone(0xFFB060, .3f), Tone(0x1A0A28, .5f), Tone(0x120828, .8f)], [0, .42f, .8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = lamp, IsDither = true };
        canvas.DrawRect(0, 0, size.Width, size.Height, paint);
    }) { Detail = .6f });

    /// <summary>Around a picture of the table in a window. It covers the picture's corners.</summary>
    public static Sprite TableFrame() => Shelf.Get("table frame", () => new(104, 104, (canvas, size) =>
    {
        using var outer = Shape.Box(0, 0, size.Width, size.Height, 40);
        using var inner = Shape.Box(20, 20, size.Width - 40, size.Height - 40, 22);
        canvas.Save();
        canvas.ClipPath(inner, SKClipOperation.Difference, true);
        canvas.Outline(outer, 6);
        canvas.Fill(outer, 0xE8A86A, 0xA8643A, bevel: 5);
        canvas.Restore();
        canvas.Line(inner, 6, Ink);
    }) { Border = new(46), Bleed = new(10) });

    public static Sprite RangerSign() => Shelf.Get("ranger sign", () => new(1232, 400, canvas =>
    {
        using var board = Shape.Path("M40 0 H1192 L1232 40 V360 L1192 400 H40 L0 360 V40 Z", 16);
        canvas.Shadow(board, 14, 18, .55f);
        canvas.Part(board, 0x9A5A32, 0x6E3A1E, 8, 6);
        for (var i = 1; i < 4; i++)
            canvas.Line(Shape.Path($"M20 {i * 100} Q400 {i * 100 - 6} 800 {i * 100 + 4} T1212 {i * 100}"), 4, 0x5A2E16);
        canvas.Line(Shape.Path("M50 18 H1182 L1214 50 V350 L1182 382 H50 L18 350 V50 Z", 12), 6, 0xFFE0A0);
    }) { Bleed = new(50), Detail = 1.5f });
}
