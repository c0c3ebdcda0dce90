namespace Features;

/// <summary>What the photo booth is drawn with. It takes four pictures for a quarter, and none of them at the right moment.</summary>
static class BoothArt
{
    public static Sprite Booth { get; } = new("photo booth", new Drawing(1010, 500, canvas =>
    {
        using var room = Shape.Box(0, 0, 1010, 500, 40);
        canvas.Outline(room, 6);
        canvas.Save();
        canvas.ClipPath(room, SkiaSharp.SKClipOperation.Intersect, true);
        canvas.Fill(room, 0x5FD0C8, 0x1E7F8C);
        for (var x = 0; x < 1010; x += 72)
            canvas.Fill(Shape.Box(x, 0, 36, 500), 0xFFFFFF, .1f);
        foreach (var side in new[] { 0, 1 })
            for (var fold = 0; fold < 5; fold++)
            {
                var x = side == 0 ? fold * 46f : 1010 - (fold + 1) * 46;
                using var cloth = Shape.Path($"M{x} 0 H{x + 50} V{430 - fold * 22} C{x + 40} {456 - fold * 22} {x + 12} {456 - fold * 22} {x} {430 - fold * 22} Z");
                canvas.Outline(cloth, 3, 0x7A1218);
                canvas.Fill(cloth, fold % 2 == 0 ? 0xFF6A5Au : 0xE8434Au, 0xB0202E, bevel: 3);
            }
        using var lintel = Shape.Box(0, 0, 1010, 62);
        canvas.Fill(lintel, 0x4A3A6A, 0x2A2148);
        canvas.Fill(Shape.Box(0, 60, 1010, 7), 0xFFC62E);
        canvas.Restore();
        for (var i = 0; i < 13; i++)
            canvas.Part(Shape.Circle(47 + i * 76.3f, 31, 13), i % 2 == 0 ? 0xFFFFF0u : 0xFFE27Au, i % 2 == 0 ? 0xFFE27Au : 0xF5A01C, outline: 3.5f, bevel: 2);
    }) { Bleed = new(10) });
}
