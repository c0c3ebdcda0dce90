using static Art.Inking;

namespace Art;

// What the pump before a business is made of. Its foot is below the edge of the screen.
partial class Surfaces
{
    const float Shoulder = 112;

    /// <summary>The body, painted in the colour of the business and set in chrome.</summary>
    public static Sprite PumpBody(Tones paint) => Shelf.Get(paint, () => new(Shoulder * 2 + 8, Shoulder * 2, (canvas, size) =>
    {
        using var chrome = Shape.Box(0, 0, size.Width, size.Height + Shoulder, Shoulder);
        using var body = Shape.Box(20, 20, size.Width - 40, size.Height + Shoulder, Shoulder - 18);
        using var gloss = Shape.Box(54, 32, size.Width - 108, 20, 10);
        canvas.Shadow(chrome, 0, 24, .5f);
        canvas.Outline(chrome, 6);
        canvas.Fill(chrome, 0xF2F7FF, 0x77849F, bevel: 7, light: .9f);
        canvas.Outline(body, 4, 0x3A4460);
        canvas.Fill(body, paint.Top, paint.Bottom, bevel: 9, light: .34f, dark: .2f);
        canvas.Fill(gloss, 0xFFFFFF, .3f);
    }) { Border = new(Shoulder + 1, Shoulder), Bleed = new(60, 60, 60, 0) });

    /// <summary>The cream front in the body.</summary>
    public static Sprite PumpFront() => Shelf.Get("front", () => Rounded(64, Around(3), (canvas, shape) =>
    {
        var size = shape.TightBounds;
        using var front = Shape.Box(12, 12, size.Width - 24, size.Height - 24, 54);
        canvas.Outline(shape, 3, 0x3A4460);
        canvas.Fill(shape, 0x8B97B2, 0xEAF1FC, bevel: -5);
        canvas.Outline(front, 3, 0x5A6684);
        canvas.Fill(front, 0xFFF8E8, 0xF3E6CB);
    }));

    /// <summary>The dark window behind which drums turn.</summary>
    public static Sprite DrumWindow() => Shelf.Get("window", () => Rounded(24, Around(5), (canvas, shape) =>
    {
        var size = shape.TightBounds;
        using var glass = Shape.Box(12, 12, size.Width - 24, size.Height - 24, 14);
        canvas.Outline(shape, 5);
        canvas.Fill(shape, 0xF0F5FF, 0x8E9AB6, bevel: 5);
        canvas.Fill(glass, 0x141A34, 0x2B3560, bevel: -6);
    }));

    public static Sprite Drum() => Shelf.Get("drum", () => Rounded(9, new(1), (canvas, shape) => canvas.Fill(shape, 0xFFFDF4, 0xF2E4C8)));

    /// <summary>A drum is round: what is above and below lies in the shade.</summary>
    public static Sprite DrumShade(float height) => Shelf.Get(height, () => new(40, height, (canvas, size) =>
    {
        using var drum = Shape.Box(0, 0, size.Width, size.Height, 9);
        using var shade = SkiaSharp.SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [Tone(0x1B1030, .62f), Tone(0x1B1030, 0), Tone(0x1B1030, 0), Tone(0x1B1030, .62f)],
            [0, .26f, .74f, 1], SkiaSharp.SKShaderTileMode.Clamp);
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, Shader = shade };
        canvas.DrawPath(drum, paint);
    }) { Border = new(10, 0), Bleed = new(1) });

    /// <summary>The lamp on top, on its chrome neck.</summary>
    public static Sprite Globe(float size) => Shelf.Get(size, () => new(size, size, canvas =>
    {
        var radius = size / 2;
        using var neck = Shape.Box(radius * .4f, size - radius * .2f, radius * 1.2f, radius * .3f, 12);
        using var rim = Shape.Circle(radius, radius, radius);
        using var glass = Shape.Circle(radius, radius, radius - 15);
        using var gloss = Shape.Oval(radius, radius * .42f, radius * .7f, radius * .3f);
        canvas.Shadow(rim, 10, 16, .4f);
        canvas.Part(neck, 0xF2F7FF, 0x77849F, 5, 4);
        canvas.Outline(rim, 6);
        canvas.Fill(rim, 0xFFD75A, 0xE8930E, bevel: 5);
        canvas.Fill(glass, 0xFFFFFF, 0xF0E4CC, bevel: -5, light: .8f, dark: .12f);
        canvas.Fill(gloss, 0xFFFFFF, .8f);
    }) { Bleed = new(40) });

    /// <summary>The hollow that the tool hangs in, and the hose that goes with it.</summary>
    public static Sprite Holster(float width, float height) => Shelf.Get((width, height), () => new(width, height, canvas =>
    {
        using var hollow = Shape.Box(0, 0, width, height, 26);
        canvas.Outline(hollow, 5);
        canvas.Fill(hollow, 0x141A34, 0x323D6A, bevel: -7);
    }) { Bleed = new(8) });

    public static Sprite Hose(float width, float height) => Shelf.Get((width, height), () => new(width, height, canvas =>
    {
        using var hose = Shape.Path($"M{width * .62f} 0 C{width * 1.1f} {height * .2f} {width * .98f} {height * .7f} {width * .8f} {height * .88f} S{width * .2f} {height * 1.06f} 0 {height * .8f}");
        canvas.Line(hose, 31, Ink);
        canvas.Line(hose, 20, 0x3A3D52);
        canvas.Save();
        canvas.Translate(-4, -2);
        canvas.Line(hose, 5, 0x787D9A);
        canvas.Restore();
    }) { Bleed = new(30) });

    /// <summary>The frame of a stamp in red ink.</summary>
    public static Sprite Stamp() => Shelf.Get("stamp", () => Rounded(14, new(6), (canvas, shape) => canvas.Line(shape, 6, 0xD0405A)));
}
