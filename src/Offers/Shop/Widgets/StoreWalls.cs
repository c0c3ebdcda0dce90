using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Offers;

/// <summary>What the store is built of: planks, shelves, and a wall of its own for each department.</summary>
static class StoreWalls
{
    /// <summary>Pixels for a unit: few, as all this stands behind the wares.</summary>
    const float Soft = 1.2f;

    /// <summary>Pale planks that can be stretched to any height.</summary>
    public static readonly Sprite Planks = new("planks", new(1320, 330, canvas =>
    {
        canvas.Fill(Box(0, 0, 1320, 330), 0xFFEBC4, 0xFBDDA4);
        for (var i = 0; i < 12; i++)
        {
            var x = i * 110f;
            if (i % 2 == 0)
                canvas.Fill(Box(x, 0, 110, 330), 0xFFFFFF, .16f);
            canvas.Fill(Box(x, 0, 5, 330), 0xD9A865, .42f);
            canvas.Fill(Box(x + 5, 0, 4, 330), 0xFFFFFF, .5f);
        }
    }) { Detail = 1 });

    /// <summary>A shelf from wall to wall.</summary>
    public static readonly Sprite Shelf = Board(1320, 52, 0xE9A25A, 0xB8682C);

    /// <summary>A shelf inside a cabinet.</summary>
    public static readonly Sprite ShortShelf = Board(597, 40, 0xF0B06A, 0xC0702E);

    /// <summary>Streaks of light run past the bottles, and the strongest burns. Below is a chequered floor.</summary>
    public static Sprite PitLane(float width, float height) => new("pit lane", new(width, height, canvas =>
    {
        using var room = Box(0, 0, width, height, 36);
        canvas.ClipPath(room, SKClipOperation.Intersect, true);
        using (var dusk = SKShader.CreateLinearGradient(new(0, 0), new(width, 0), [Tone(0x2A1F86), Tone(0x7A2CB8), Tone(0xF0502E)], SKShaderTileMode.Clamp))
            canvas.Paint(dusk);
        Glow(canvas, new(width * .83f, height * .5f), width * .4f, 0xFFD24A, 0xFF5A1E);
        var random = new Random(8);
        for (var i = 0; i < 46; i++)
        {
            var (y, x) = (random.NextSingle() * height * .8f, random.NextSingle() * width - 100);
            var (length, thick) = (90 + random.NextSingle() * 300, 3 + random.NextSingle() * 9);
            using var streak = Path($"M{x} {y} L{x + length} {y - thick / 2} Q{x + length + thick} {y} {x + length} {y + thick / 2} Z");
            canvas.Fill(streak, 0xFFFFFF, .08f + random.NextSingle() * .2f);
        }
        foreach (var (scale, color, alpha) in new[] { (1f, 0xFF5A1Eu, .85f), (.8f, 0xFF9A1Eu, .95f), (.56f, 0xFFE25Au, 1f) })
            canvas.Placed(width * .832f, height - 150, scale * 3.5f, () => canvas.Fill(Path(
                "M-34 0 C-50 -22 -44 -44 -36 -58 C-34 -46 -28 -42 -24 -42 C-32 -66 -16 -88 -6 -100 C-6 -82 2 -72 10 -62 C14 -74 14 -84 12 -94 "
                + "C30 -80 34 -62 32 -46 C36 -48 40 -54 40 -62 C52 -44 50 -20 34 0 Z", 3), color, alpha));
        const float floor = 206, tile = 34, row = 20;
        canvas.Fill(Box(0, height - floor, width, floor), 0x1B1440, .5f);
        for (var y = 0; y < 2; y++)
            for (var x = -1; x < width / tile + 1; x++)
                canvas.Fill(Path($"M{x * tile - y * 8} {height - floor + y * row} h{tile} l-8 {row} h-{tile} Z"), (x + y) % 2 == 0 ? 0xFFFFFF : Ink, .94f);
    }) { Detail = Soft });

    /// <summary>A board with holes for hooks.</summary>
    public static Sprite Pegboard(float width, float height) => new("pegboard", new(width, height, canvas =>
    {
        using var wall = Box(0, 0, width, height, 32);
        canvas.Fill(wall, 0x3FC8BC, 0x14827A);
        canvas.ClipPath(wall, SKClipOperation.Intersect, true);
        Glow(canvas, new(width / 2, height * .3f), width * .55f, 0xB8F4EC, 0x3FC8BC);
        for (var x = 22f; x < width; x += 44)
            for (var y = 22f; y < height; y += 44)
                canvas.Fill(Circle(x, y, 5), 0x0A5650, .55f);
    }) { Detail = Soft });

    /// <summary>Boards behind a bar, in warm light.</summary>
    public static Sprite Bar(float width, float height) => new("bar wall", new(width, height, canvas =>
    {
        using var wall = Box(0, 0, width, height, 32);
        canvas.Fill(wall, 0x8A3E1A, 0x5A220C);
        canvas.ClipPath(wall, SKClipOperation.Intersect, true);
        for (var i = 0; i < 7; i++)
            canvas.Fill(Box(i * width / 7, 0, 5, height), 0x3A1406, .5f);
        Glow(canvas, new(width / 2, height * .3f), width * .6f, 0xFFC84A, 0xFF8A1E);
    }) { Detail = Soft });

    static Sprite Board(float width, float height, uint top, uint bottom) => new("shelf", new(width, height, canvas =>
    {
        using var plank = Box(0, 0, width, height - 6, 8);
        canvas.Shadow(plank, 14, 10, .42f);
        canvas.Outline(plank);
        canvas.Fill(plank, top, bottom, bevel: 5.5f, light: .5f, dark: .2f);
        foreach (var (x, y, length) in new[] { (.07f, .35f, .14f), (.32f, .52f, .1f), (.53f, .33f, .18f), (.8f, .5f, .13f) })
            canvas.Fill(Box(x * width, y * height, length * width, 4, 2), 0x8A4A1E, .35f);
    }) { Bleed = new(10, 8, 10, 48) });

    static void Glow(SKCanvas canvas, SKPoint middle, float radius, uint color, uint edge)
    {
        using var light = SKShader.CreateRadialGradient(middle, radius, [Tone(color, .95f), Tone(edge, .5f), Tone(edge, 0)], SKShaderTileMode.Clamp);
        canvas.Paint(light);
    }

    static void Paint(this SKCanvas canvas, SKShader shader)
    {
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }
}
