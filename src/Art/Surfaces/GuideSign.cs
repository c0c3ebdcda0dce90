namespace Art;

// Signs over the road and beside it.
partial class Surfaces
{
    /// <summary>A green road sign of any size.</summary>
    public static Sprite GuideSign() => Shelf.Get("guide", () => Rounded(30, Around(7, 12, 14), (canvas, shape) =>
    {
        var size = shape.TightBounds;
        canvas.Shadow(shape, 12, 14, .5f);
        canvas.Outline(shape, 7);
        canvas.Fill(shape, 0x2FB56A, 0x0F7A3E, bevel: 5);
        canvas.Line(Shape.Box(13, 13, size.Width - 26, size.Height - 26, 20), 6, 0xFFFFFF);
    }));

    /// <summary>The bridge that large signs hang on.</summary>
    public static Sprite SignBridge() => Shelf.Get("bridge", () => new(1320, 200, canvas =>
    {
        foreach (var y in new[] { 20, 140 })
            canvas.Part(Shape.Box(-20, y, 1360, 26, 8), 0xC8CFE8, 0x7C86AC, 5, 4);
        for (var i = 0; i < 12; i++)
            canvas.Tube(Shape.Path($"M{i * 120 - 30} {(i % 2 == 0 ? 46 : 140)} L{i * 120 + 90} {(i % 2 == 0 ? 140 : 46)}"), 9, 0xA4AECC, 4);
    }) { Detail = 1 });

    /// <summary>A sky that runs through its colours from top to bottom.</summary>
    public static Sprite Sky(string name, params (uint Color, float At)[] tones) => Shelf.Get(name, () => new(64, 1024, (canvas, size) =>
    {
        using var colors = SkiaSharp.SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [.. tones.Select(tone => Inking.Tone(tone.Color))],
            [.. tones.Select(tone => tone.At)], SkiaSharp.SKShaderTileMode.Clamp);
        using var paint = new SkiaSharp.SKPaint { Shader = colors, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
