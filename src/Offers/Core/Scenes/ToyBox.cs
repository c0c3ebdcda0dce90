using SkiaSharp;

namespace Offers;

/// <summary>A toy store in pink, and the box in which a manager is sold.</summary>
static class ToyBox
{
    public const float Width = 1180, Height = 1330;

    /// <summary>The wall of a toy store, with other boxes that nobody looks at.</summary>
    public static Sprite Store { get; } = PosterParts.Backdrop("toy store", canvas =>
    {
        canvas.Sky((0xF0468A, 0), (0xC82C8A, .5f), (0x6A1A78, 1));
        for (var x = 30f; x < 1320; x += 60)
            for (var y = 30f - 480; y < 2800; y += 60)
                canvas.Fill(Shape.Circle(x, y, 7), 0x7A1250, .4f);
        // Its neighbours, half seen.
        foreach (var (x, y, top, bottom) in new[] { (-300f, 210f, 0xB02878u, 0x7A1A6Au), (-300f, 1250f, 0x8A1E72u, 0x56145Eu), (1210f, 210f, 0xB02878u, 0x7A1A6Au), (1210f, 1250f, 0x8A1E72u, 0x56145Eu) })
        {
            using var other = Shape.Box(x, y, 410, 960, 30);
            canvas.Shadow(other, 20, 20, .5f);
            canvas.Fill(other, top, bottom);
        }
        canvas.Lamp(660, 900, 1100, 0xFFD27A, .8f);
        using var paint = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateRadialGradient(new(660, 1000), 1500, [Inking.Tone(0x3A0A4A, 0), Inking.Tone(0x3A0A4A, 0), Inking.Tone(0x3A0A4A, .75f)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(-60, -Poster.Reach, 1440, Poster.Height + 2 * Poster.Reach, paint);
    });

    /// <summary>The window of the box: its edge, in the middle of the front.</summary>
    static SKPath Window => Shape.Box(46, 322, Width - 92, 880, 60);

    /// <summary>Its side, its front, and what is behind the toy.</summary>
    public static Sprite Back { get; } = new("toy box", new(Width, Height, canvas =>
    {
        // Its side, then its inside.
        using (var side = Shape.Path($"M{Width - 30} 60 L{Width + 44} 20 V{Height - 70} L{Width - 30} {Height} Z", 8))
        {
            canvas.Outline(side, 8);
            canvas.Fill(side, 0x123C8A, 0x0A2460);
        }
        using (var front = Shape.Box(0, 60, Width, Height - 60, 40))
        {
            canvas.Shadow(front, 34, 30, .6f);
            canvas.Outline(front, 9);
            canvas.Fill(front, 0x2E8BFF, 0x1238A0);
        }
        using var window = Window;
        canvas.Fill(window, 0xFFE27A, 0xFF9A1E);
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        for (var i = 0; i < 24; i++)
            canvas.Turned(i * 15, 590, 760, () => canvas.Fill(Shape.Path("M590 760 L500 -500 H680 Z"), 0xFFF6C0, .5f));
        canvas.Lamp(590, 720, 620, 0xFFFFFF, .8f);
        // Cardboard dunes.
        foreach (var (y, top, bottom) in new[] { (980f, 0xF8C070u, 0xE89048u), (1050f, 0xE88A48u, 0xC8642Cu), (1120f, 0xB85A2Cu, 0x8A3A18u) })
        {
            var data = $"M-20 {y}";
            for (var i = 0; i < 9; i++)
                data += $" q40 -56 80 0 t80 0";
            using var wave = Shape.Path(data + " V1700 H-20 Z");
            canvas.Fill(wave, 0xFFFFFF);
            canvas.Save();
            canvas.Translate(0, 12);
            canvas.Fill(wave, top, bottom);
            canvas.Restore();
        }
        canvas.Restore();
    }) { Bleed = new(80) });

    /// <summary>All that lies before the toy: the edge of the window, its foil, and the head with the name.</summary>
    public static Sprite Front { get; } = new("foil", new(Width, Height, canvas =>
    {
        using var window = Window;
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        foreach (var (x, wide, alpha) in new[] { (90f, 90f, .3f), (216, 30, .24f), (900, 130, .2f), (1070, 34, .2f) })
            canvas.Fill(Shape.Path($"M{x + 260} 300 H{x + 260 + wide} L{x + wide - 90} 1220 H{x - 90} Z"), 0xFFFFFF, alpha);
        canvas.Restore();
        canvas.Line(window, 20, Inking.Ink);
        canvas.Line(window, 9, 0xFFFFFF);
        // Where it hangs from its hook.
        using var hole = Shape.Path("M560 130 h60 a20 20 0 0 1 0 40 h-60 a20 20 0 0 1 0 -40 Z");
        canvas.Fill(Shape.Box(520, 112, 140, 76, 38), 0x123C8A, .8f);
        canvas.Fill(hole, 0x7A1250);
        // The hook.
        using var hook = Shape.Box(574, 96, 32, 64, 16);
        canvas.Shadow(hook, 10, 8, .5f);
        canvas.Outline(hook, 6);
        canvas.Fill(hook, 0xFFFFFF, 0x9AA6C0);
    }) { Bleed = new(10) });
}
