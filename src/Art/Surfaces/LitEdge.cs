namespace Art;

partial class Surfaces
{
    /// <summary>A thin line around a rectangle that is pointed at.</summary>
    public static Sprite LitEdge(float radius) => Shelf.Get(radius, () => Rounded(radius, new(8), (canvas, shape) =>
    {
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, IsStroke = true, Color = Inking.Tone(0xFFE98A), StrokeWidth = 8 };
        canvas.DrawPath(shape, paint);
    }));

    /// <summary>Two thin rings around something that is pointed at.</summary>
    public static Sprite Rings(float size) => Shelf.Get(size, () => new(size, size, canvas =>
    {
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, IsStroke = true, Color = Inking.Tone(0xFFE98A), StrokeWidth = 7 };
        canvas.DrawCircle(size / 2, size / 2, size / 2 + 4, paint);
        (paint.Color, paint.StrokeWidth) = (Inking.Tone(0xFFE98A, .5f), 4);
        canvas.DrawCircle(size / 2, size / 2, size / 2 + 20, paint);
    })
    {
        Bleed = new(24),
    });
}
