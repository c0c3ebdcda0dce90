using SkiaSharp;

namespace Offers;

/// <summary>The front of a grand hotel: velvet, beams of light, and a carpet for each car.</summary>
static class VipCarpet
{
    /// <summary>Where the carpets begin, from the upper edge.</summary>
    public static readonly float[] Kerbs = [870, 1500, 2130];

    public static Sprite Picture { get; } = PosterParts.Backdrop("red carpet", canvas =>
    {
        canvas.Sky((0x2A0A2E, 0), (0x5A1036, .22f), (0x420C30, .6f), (0x240824, 1));
        foreach (var (x, turn) in new[] { (-60f, 24f), (1380, -24), (300, 12), (1020, -12) })
            canvas.Turned(turn, x, 900, () => Beam(canvas, x));
        var random = new Random(7);
        for (var i = 0; i < 90; i++)
            canvas.Fill(Shape.Circle(random.NextSingle() * 1320, random.NextSingle() * 2347, 3 + random.NextSingle() * 16), i % 3 == 0 ? 0xFF7A9Au : 0xFFD27Au,
                .05f + random.NextSingle() * .14f);
        foreach (var y in Kerbs)
        {
            canvas.Lamp(660, y - 210, 760, 0xFF8A4A, .34f);
            Strip(canvas, y, 178, 0xE8283A, 0xA81230);
            Strip(canvas, y, 16, 0xFFE27A, 0xE8941A);
            Strip(canvas, y + 162, 16, 0xE8941A, 0x9A5208);
            canvas.Fill(Shape.Box(-60, y + 178, 1440, 26), 0x14041A, .55f);
            canvas.Fill(Shape.Box(-60, y + 16, 1440, 20), 0x5A0818, .35f);
        }
    });

    static void Strip(SKCanvas canvas, float y, float height, uint top, uint bottom) => canvas.Fill(Shape.Box(-60, y, 1440, height), top, bottom);

    static void Beam(SKCanvas canvas, float x)
    {
        using var light = SKShader.CreateLinearGradient(new(x, 900), new(x, -500), [Inking.Tone(0xFFD27A, .42f), Inking.Tone(0xFFD27A, 0)], SKShaderTileMode.Clamp);
        using var beam = new SKPaint { IsDither = true, IsAntialias = true, Shader = light };
        using var path = Shape.Path($"M{x - 30} 900 L{x - 170} -600 H{x + 170} L{x + 30} 900 Z");
        canvas.DrawPath(path, beam);
    }
}
