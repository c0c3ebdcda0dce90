using SkiaSharp;

namespace Offers;

/// <summary>The wall behind the sheriff's cage, in the light of one lamp.</summary>
static class CellWall
{
    const float Floor = 1090;

    public static Scenery Picture { get; } = PosterParts.Panorama("cell wall", canvas =>
    {
        canvas.Sky((0x1E5A6A, 0), (0x0E2E3E, 1));
        var random = new Random(3);
        for (var row = -5; row < 13; row++)
            for (var i = -13; i < 24; i++)
            {
                using var stone = Shape.Box(i * 220 + (row % 2 != 0 ? 110 : 0) + 5, row * 104 + 5, 210, 94, 16);
                canvas.Fill(stone, Inking.Shaded(0x2C7484, .86f + random.NextSingle() * .3f), Inking.Shaded(0x22606E, .86f + random.NextSingle() * .3f), bevel: 4, light: .16f, dark: .25f);
            }
        canvas.Wash(Floor, Poster.Height, (0x6A4426, 0), (0x2E1A12, 1));
        canvas.Wash(Poster.Height, Poster.Height + Poster.Reach, (0x2E1A12, 0), (0x2E1A12, 1));
        for (var i = -24; i < 42; i++)
            canvas.Fill(Shape.Path($"M{660 + i * 110} {Floor} L{660 + i * 290} 2847 h10 L{666 + i * 110} {Floor} Z"), 0x1E100A, .5f);
        canvas.Fill(Shape.Box(Washes.West, Floor - 12, Washes.East - Washes.West, 16), 0x14303A, .8f);
        canvas.Lamp(660, 900, 900, 0xFFD27A, .62f);
        canvas.Lamp(2010, 800, 900, 0xFFD27A, .4f);
        using var paint = new SKPaint
        {
            IsDither = true, Shader = SKShader.CreateRadialGradient(
                new(), 1500, [Inking.Tone(0x06141E, 0), Inking.Tone(0x06141E, 0), Inking.Tone(0x06141E, .8f)],
                [0, .42f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(2.2f, 1, 1330, 980)),
        };
        canvas.DrawRect(Washes.West, -Poster.Reach, Washes.East - Washes.West, Poster.Height + 2 * Poster.Reach, paint);
    });
}
