using SkiaSharp;

namespace Stories;

/// <summary>The drawings for the back room: wood, cork, and all that hangs on it.</summary>
static class Papers
{
    public const float NoteWidth = 308, NoteHeight = 367, BoardWidth = 1250, BoardHeight = 1440;

    /// <summary>Boards of the wall, to be repeated.</summary>
    public static readonly Texture Wall = Texture.Draw("back room wall", 512, 512, canvas =>
    {
        var random = new Random(3);
        for (var board = 0; board < 4; board++)
        {
            canvas.Fill(Shape.Box(board * 128, 0, 128, 512), board % 2 == 0 ? 0x1C4A7Au : 0x205284);
            canvas.Fill(Shape.Box(board * 128, 0, 7, 512), 0x0A2448);
            canvas.Fill(Shape.Box(board * 128 + 7, 0, 4, 512), 0x3A78A8);
            for (var grain = 0; grain < 5; grain++)
                canvas.Fill(Shape.Box(board * 128 + 18 + random.Next(96), random.Next(300), 4, 60 + random.Next(150), 2), 0x163C68);
        }
    }, mipmaps: true, repeats: true);

    /// <summary>The top of the desk, to be repeated to both sides.</summary>
    public static readonly Texture Desk = Texture.Draw("back room desk", 512, 512, canvas =>
    {
        var random = new Random(5);
        for (var (board, top) = (0, 0f); board < 4; board++)
        {
            // The nearer a board is, the broader it looks.
            var height = 92 + board * 24f;
            canvas.Fill(Shape.Box(0, top, 512, height), board % 2 == 0 ? 0x8A5A44u : 0x94644C, board % 2 == 0 ? 0x7A4C3Au : 0x845642);
            canvas.Fill(Shape.Box(0, top, 512, 5), 0x4A2A24);
            canvas.Fill(Shape.Box(0, top + 5, 512, 3), 0xB88468);
            for (var grain = 0; grain < 7; grain++)
                canvas.Fill(Shape.Box(random.Next(400), top + 16 + random.Next((int)height - 26), 40 + random.Next(70), 4, 2), 0x6E4234, .6f);
            top += height;
        }
    }, mipmaps: true, repeats: true);

    /// <summary>Darkness over the parts of the room that the lamp doesn't reach.</summary>
    public static readonly Sprite Night = new("night", new Drawing(400, 640, canvas =>
    {
        using var shade = SKShader.CreateRadialGradient(new(0, 0), 1, [Inking.Tone(0x0C0830, 0), Inking.Tone(0x0C0830, 0), Inking.Tone(0x1A0A30, .3f), Inking.Tone(0x0A0628, .86f)],
            [0, .5f, .78f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(300, 410).PostConcat(SKMatrix.CreateTranslation(200, 270)));
        using var paint = new SKPaint { Shader = shade, IsDither = true };
        canvas.DrawRect(-2, -2, 404, 644, paint);
    }) { Detail = 1 });

    /// <summary>The light that falls from the lamp.</summary>
    public static readonly Sprite LampLight = new("lamplight", new Drawing(660, 800, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 20);
        using var fade = SKShader.CreateLinearGradient(new(0, 20), new(0, 780),
            [Inking.Tone(0xFFDC90, .4f), Inking.Tone(0xFFC060, .16f), Inking.Tone(0xFFC060, 0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade, MaskFilter = soft };
        using var cone = Shape.Path("M230 10 L-40 800 H700 L430 10 Z");
        canvas.DrawPath(cone, paint);
    }) { Detail = 1, Bleed = new(40) });

    /// <summary>The cork board, where customers used to complain.</summary>
    public static readonly Sprite Board = Cork(BoardWidth), WideBoard = Cork(3300);

    /// <summary>White paper, a little warm, as photographs are printed on.</summary>
    public static readonly Sprite Photograph = new("photograph", new Drawing(120, 120, (canvas, size) =>
    {
        using var paper = Shape.Box(0, 0, size.Width, size.Height, 5);
        canvas.Fill(paper, 0xFFFFFF, 0xFFF0DA, bevel: 2.5f);
    }) { Border = new(12), Bleed = new(4) });

    /// <summary>An empty place for a missing clue.</summary>
    public static readonly Sprite Gap = new("missing clue", new Drawing(NoteWidth, NoteHeight, canvas =>
    {
        using var place = Shape.Box(6, 6, NoteWidth - 12, NoteHeight - 12, 14);
        canvas.Fill(place, 0x4A2420, .46f);
        canvas.Line(place, 9, 0xFFE9C4, 28, 20);
        canvas.Text("?", NoteWidth / 2, NoteHeight / 2 + 82, 226, 0xFFE9C4);
    }) { Bleed = new(8) });

    /// <summary>The shadow of whatever hangs on the board. It moves with the lamp.</summary>
    public static readonly Sprite Shade = new("note shade", new Drawing(160, 160, (canvas, size) =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        using var paint = new SKPaint { IsAntialias = true, Color = Inking.Tone(0x2A0E1C, .55f), MaskFilter = soft };
        using var shape = Shape.Box(4, 4, size.Width - 8, size.Height - 8, 10);
        canvas.DrawPath(shape, paint);
    }) { Border = new(40), Bleed = new(36), Detail = 1 });

    public static readonly Sprite FoundPin = Pin(0x6FE05C, 0x1F8A36), MissingPin = Pin(0x98A4C4, 0x56628A), Tack = Pin(0xFF6A6A, 0xC8142A);

    public static readonly Sprite MissingBadge = Badge(0xC6D0E8, 0x7A88AC, 0x5C688C), EarnedBadge = Badge(0xFFE27A, 0xF0930F, 0xB85E08);

    /// <summary>An empty place for the plan.</summary>
    public static readonly Sprite Outline = new("empty plan", new Drawing(348, 323, canvas =>
    {
        Napkin(canvas);
        canvas.Text("THE PLAN", 174, 84, 60, 0x2456C8);
        canvas.Text("1.", 66, 162, 48, 0x2456C8);
        canvas.Text("2.", 66, 222, 48, 0x2456C8);
        canvas.Text("3. PIE", 112, 283, 48, 0xD8343E, 156);
        foreach (var y in new[] { 160f, 220 })
            canvas.Line(Shape.Path($"M110 {y} H292"), 5, 0xA8C0F0);
    }) { Bleed = new(6) });

    /// <summary>The plan: a truck, hats, and pie.</summary>
    public static readonly Sprite Plan = new("plan", new Drawing(348, 323, canvas =>
    {
        canvas.Scale(348 / 460f, 323 / 430f);
        Clues.PaintNapkin(canvas);
    }) { Bleed = new(6) });

    public static readonly Sprite Steam = new("steam", new Drawing(130, 210, canvas =>
    {
        foreach (var (x, from, alpha) in new[] { (40f, 200f, .5f), (72, 180, .62f), (98, 204, .42f) })
        {
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
            using var fade = SKShader.CreateLinearGradient(new(0, 10), new(0, 210),
                [Inking.Tone(0xFFF6E6, 0), Inking.Tone(0xFFF6E6, alpha), Inking.Tone(0xFFF6E6, 0)], [0, .7f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = fade, MaskFilter = soft, Style = SKPaintStyle.Stroke, StrokeWidth = 15, StrokeCap = SKStrokeCap.Round };
            using var wisp = Shape.Path($"M{x} {from} C{x - 26} {from - 50} {x + 26} {from - 84} {x} {from - 126} S{x + 12} {from - 170} {x + 4} {from - 186}");
            canvas.DrawPath(wisp, paint);
        }
    }) { Detail = 1, Bleed = new(20) });

    /// <summary>A red rope that hangs a little, from one upper corner of its box to the other.</summary>
    /// <param name="drop">How much lower its right end is.</param>
    /// <param name="endsLeft">Whether the knot is at the left end, and not at the right one.</param>
    public static Sprite Rope(float width, float drop, bool endsLeft) => new("rope", new Drawing(width, Math.Abs(drop) + 90, canvas =>
    {
        var (from, to) = (Math.Max(0, -drop), Math.Max(0, drop));
        using var way = Shape.Path($"M0 {from} Q{width / 2} {Math.Max(from, to) + 78} {width} {to}");
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6))
        using (var shadow = new SKPaint { IsAntialias = true, Color = Inking.Tone(0x2A0E1C, .5f), MaskFilter = soft, Style = SKPaintStyle.Stroke, StrokeWidth = 12 })
        {
            canvas.Save();
            canvas.Translate(0, 16);
            canvas.DrawPath(way, shadow);
            canvas.Restore();
        }
        canvas.Line(way, 15, 0xA01224);
        canvas.Line(way, 9, 0xF0404A);
        canvas.Part(endsLeft ? Shape.Circle(0, from, 15) : Shape.Circle(width, to, 15), 0xFF7A6A, 0xC8142A, 4, 2);
    }) { Bleed = new(26, 26, 26, 40) });

    static Sprite Cork(float width) => new("cork board", new Drawing(width, BoardHeight, canvas =>
    {
        const float frame = 34;
        using var rim = Shape.Box(0, 0, width, BoardHeight, 16);
        canvas.Shadow(rim, 26, 26, .6f);
        canvas.Outline(rim, 6, 0x2E1620);
        canvas.Fill(rim, 0xB07C5C, 0x7A4C3C, bevel: 6);
        using var cork = Shape.Box(frame, frame, width - 2 * frame, BoardHeight - 2 * frame, 5);
        canvas.Outline(cork, 4, 0x5A3028);
        canvas.Fill(cork, 0xDC9A5C, 0xB06C3C);
        canvas.ClipPath(cork, SKClipOperation.Intersect, true);
        var random = new Random(8);
        for (var i = 0; i < width * 4.16f; i++)
        {
            var size = 1.8f + random.NextSingle() * 4;
            canvas.Fill(Shape.Oval(random.NextSingle() * width, random.NextSingle() * BoardHeight, size * 1.5f, size),
                random.Next(3) switch { 0 => 0xA8703Eu, 1 => 0xF0C494, _ => 0x9A6234 }, .4f);
        }
        using (var light = SKShader.CreateRadialGradient(new(width / 2, 420), width * .72f,
            [Inking.Tone(0xFFD68A, .6f), Inking.Tone(0xFFB45A, .28f), Inking.Tone(0xFFB45A, 0)], [0, .5f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light, IsDither = true })
            canvas.DrawRect(0, 0, width, BoardHeight, paint);
        // The frame's own shadow on the cork.
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var edge = new SKPaint { IsAntialias = true, Color = Inking.Tone(0x2A0E1C, .6f), MaskFilter = soft, Style = SKPaintStyle.Stroke, StrokeWidth = 34 };
        canvas.DrawPath(cork, edge);
    }) { Detail = 1, Bleed = new(70) });

    static void Napkin(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 348, 323, 4), 0xFFFFFF, 0xF2ECDE, bevel: 2.5f);
        canvas.Line(Shape.Box(14, 14, 320, 295, 8), 4, 0xDCD2BE, 11, 9);
    }

    static Sprite Pin(uint top, uint bottom) => new("pin", new Drawing(86, 86, canvas =>
    {
        canvas.Shadow(Shape.Circle(43, 43, 40), 9, 6, .5f);
        canvas.Fill(Shape.Circle(43, 43, 43), bottom, Inking.Shaded(bottom, .7f));
        canvas.Fill(Shape.Circle(43, 40, 38), top, bottom, bevel: 3);
        canvas.Fill(Shape.Oval(32, 22, 13, 7), 0xFFFFFF, .5f);
    }) { Bleed = new(14) });

    /// <summary>A tin star.</summary>
    static Sprite Badge(uint top, uint bottom, uint rim) => new("tin badge", new Drawing(220, 220, canvas =>
    {
        using var star = Shape.Star(110, 116, 92, 48, 6);
        canvas.Shadow(star, 14, 10, .5f);
        canvas.Outline(star, 7, Inking.Shaded(rim, .5f));
        canvas.Fill(star, top, bottom, bevel: 6);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            canvas.Part(Shape.Circle(110 + sin * 92, 116 - cos * 92, 14), top, bottom, 5);
        }
        canvas.Fill(Shape.Circle(110, 118, 42), rim);
        canvas.Fill(Shape.Circle(110, 120, 37), bottom, rim);
    }) { Bleed = new(20) });
}
