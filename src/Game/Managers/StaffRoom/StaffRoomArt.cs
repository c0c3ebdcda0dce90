using SkiaSharp;

namespace Game;

/// <summary>A painted wall with boards below, a bench, and the morning falling through a blind. All can be pulled to any width.</summary>
static class StaffRoomArt
{
    /// <summary>Enough for what stands behind people.</summary>
    const float Soft = .6f;

    public static readonly Sprite Wall = new("staff room", new(1613, 1650, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1613, 1650), 0x7FC0FF, 0x2F6FD8);
        using (var glow = SKShader.CreateRadialGradient(new(640, 700), 900,
            [Inking.Tone(0xFFF6D0, .75f), Inking.Tone(0xBFE4FF, .3f), Inking.Tone(0x7FC0FF, 0)], [0, .45f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow, IsDither = true })
            canvas.DrawPaint(paint);
        for (var stripe = 0; stripe < 7; stripe++)
            canvas.Fill(Shape.Path($"M0 {440 + stripe * 120} L1613 {-205 + stripe * 120} v64 L0 {504 + stripe * 120} Z"), 0xFFF3B8, .2f);
        canvas.Fill(Shape.Box(0, 1010, 1613, 640), 0x3E6FC8, 0x284E9E);
        for (var x = 40f; x < 1613; x += 96)
            canvas.Fill(Shape.Box(x, 1030, 6, 620), 0x1B3A80, .5f);
        canvas.Fill(Shape.Box(0, 1000, 1613, 34), 0xA8D0FF, 0x5A8FE0);
        canvas.Fill(Shape.Box(0, 1034, 1613, 8), 0x14306E, .5f);
    }) { Detail = Soft });

    public static readonly Sprite Bench = new("staff bench", new(1613, 340, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1613, 96), 0xF2B268, 0xD88A3E);
        foreach (var (x, y, length) in new[] { (300f, 30f, 260f), (760, 58, 180), (1120, 26, 320) })
            canvas.Fill(Shape.Box(x, y, length, 5, 2), 0xA85A20, .35f);
        canvas.Fill(Shape.Box(0, 0, 1613, 6), 0xFFE0A8);
        canvas.Fill(Shape.Box(0, 92, 1613, 34), 0xC8742E, 0x9A4E1A);
        canvas.Fill(Shape.Box(0, 126, 1613, 220), 0x8A4620, 0x5E2A12);
        for (var x = 60f; x < 1613; x += 414)
        {
            canvas.Fill(Shape.Box(x, 146, 384, 190, 18), 0x4E2210, .55f);
            canvas.Fill(Shape.Box(x + 6, 152, 372, 190, 16), 0x9A5228, 0x6E3416);
        }
        canvas.Fill(Shape.Box(0, 126, 1613, 22), 0x2A1006, .45f);
    }) { Detail = 1 });

    /// <summary>Holds the time card.</summary>
    public static readonly Sprite Clip = new("clip", new(150, 96, canvas =>
    {
        canvas.Part(Shape.Box(10, 34, 130, 56, 12), 0xE8EEF8, 0x8E9AB4, outline: 6);
        canvas.Part(Shape.Box(46, 4, 58, 48, 22), 0xF4F7FC, 0xA4B0C8, outline: 6);
        canvas.Fill(Shape.Circle(75, 26, 10), 0x3A4C86);
    }) { Bleed = new(8) });
}
