using SkiaSharp;

namespace Features;

/// <summary>Four pipes of glass and steel from the ingredients up to the fire. What flows in them turns to gold.</summary>
static class ForgePipes
{
    public const int Count = 4;

    /// <summary>Between two ingredients, and between two sockets of the hearth, on a screen of 720.</summary>
    const float Step = 174, SocketStep = 90;

    static readonly SpriteShelf Shelf = new();

    /// <param name="ingredient">None: the ingredient is missing, and the pipe stays black.</param>
    public static Sprite Draw(int place, RarityLook? ingredient) => Shelf.Get((place, ingredient), () => new(720, 200, canvas =>
    {
        var (low, high) = (99 + place * Step, 225 + place * SocketStep);
        using var path = Shape.Path($"M{low} 196 V128 C{low} 92 {high} 104 {high} 62 V4");
        canvas.Line(path, 42, Inking.Ink);
        canvas.Line(path, 33, 0x8A94B2);
        canvas.Line(path, 26, 0x565E80);
        canvas.Line(path, 21, 0x2A1830);
        if (ingredient is not null)
            Flow(canvas, path, ingredient);
        foreach (var (x, y) in new[] { (low, 186f), (high, 14) })
            canvas.Part(Shape.Box(x - 27, y - 10, 54, 20, 5), 0xC9D2E6, 0x6E7898, 3.5f, 2);
    }) { Bleed = new(10) }, "pipe");

    static void Flow(SKCanvas canvas, SKPath path, RarityLook look)
    {
        using var flow = SKShader.CreateLinearGradient(new(0, 196), new(0, 4),
            [Inking.Tone(look.Tones.Top), Inking.Tone(look.Tones.Top), Inking.Tone(0xFFC03A), Inking.Tone(0xFFF0A0)], [0, .22f, .6f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 17, Shader = flow };
        canvas.DrawPath(path, paint);
        canvas.Save();
        canvas.Translate(-5, 0);
        using var shine = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.4f, Color = new(255, 255, 255, 150), StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(path, shine);
        canvas.Restore();
    }
}
