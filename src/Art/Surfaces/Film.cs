using SkiaSharp;
using static Art.Inking;

namespace Art;

// What is on at the drive-in. All films are about the same man's boats.
partial class Surfaces
{
    static readonly Action<SKCanvas>[] Films = [Sunset, Submarine, Sinking];

    public static int FilmCount => Films.Length;

    /// <summary>The lot behind the screen, with the last light over it.</summary>
    public static Sprite DriveInNight() => Shelf.Get("drive-in", () => new(1320, 2347, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, 701), 0x2A1E6A, 0x7A3A9A);
        canvas.Fill(Shape.Box(0, 700, size.Width, 560), 0x7A3A9A, 0xF07A8A);
        canvas.Fill(Shape.Path("M0 1290 V1130 L130 1120 L170 1040 H330 L360 1130 L560 1150 L900 1140 L950 1060 H1150 L1190 1130 L1320 1140 V1290 Z"), 0x5A2A7A);
        canvas.Fill(Shape.Box(0, 1230, size.Width, size.Height - 1230), 0x4A3A7A, 0x231A4A);
        for (var i = 0; i < 6; i++)
            canvas.Fill(Shape.Path($"M{-40 + i * 264} 1240 L{-300 + i * 374} 1980 H{-276 + i * 374} L{-30 + i * 264} 1240 Z"), 0xFFE9C0, .22f);
        using var glow = SKShader.CreateRadialGradient(new(660, 620), 980, [Tone(0xFFD8A0, .62f), Tone(0xFF9AA0, .2f), Tone(0xFF9AA0, 0)], [0, .6f, 1], SKShaderTileMode.Clamp);
        using var light = new SKPaint { Shader = glow };
        canvas.DrawRect(0, 0, size.Width, size.Height, light);
    }) { Detail = 1 });

    /// <summary>The stars over the lot. They are never stretched: a wider window sees more of them.</summary>
    public static Sprite DriveInStars() => Shelf.Get("drive-in stars", () => new(1320, 900, canvas =>
    {
        for (var i = 0; i < 46; i++)
            canvas.Fill(Shape.Circle(i * 397 % 1320, i * 211 % 780, 2 + i % 3), 0xFFFFFF, .5f);
    }) { Detail = 1 });

    /// <summary>The screen on its posts, with a black strip for the title.</summary>
    public static Sprite Film(int number) => Shelf.Get(number % Films.Length, () => new(1140, 1050, canvas =>
    {
        foreach (var x in new[] { 140, 960 })
            canvas.Part(Shape.Box(x, 650, 44, 400), 0x8A7AB8, 0x4A3A7A, 6, 3);
        using var board = Shape.Box(0, 0, 1140, 790, 26);
        canvas.Shadow(board, 16, 26, .5f);
        canvas.Part(board, 0xFFFFFF, 0xD8D0EC, 8, 5);
        canvas.Save();
        canvas.Translate(30, 120);
        canvas.ClipPath(Shape.Box(0, 0, 1080, 640, 10), SKClipOperation.Intersect, true);
        Films[number % Films.Length](canvas);
        canvas.Restore();
        canvas.Fill(Shape.Box(30, 30, 1080, 84, 8), 0x1A1440);
    }) { Bleed = new(60), Detail = 1 });

    /// <summary>The shadow of a thing on ground that is only painted.</summary>
    public static Sprite Under() => Shelf.Get("under", () => new(1060, 150, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var paint = new SKPaint { IsAntialias = true, Color = new(8, 4, 34, 170), MaskFilter = soft };
        canvas.DrawOval(530, 75, 490, 44, paint);
    }) { Detail = .7f, Bleed = new(10) });

    /// <summary>A short boat at sunset, and a man who isn't modest about it.</summary>
    static void Sunset(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 1080, 640), 0xFF9A6A, 0xFFE0A0);
        canvas.Fill(Shape.Circle(540, 420, 190), 0xFFF6C8);
        canvas.Fill(Shape.Box(0, 430, 1080, 220), 0x3A8AC8, 0x1E5A9E);
        for (var i = 0; i < 7; i++)
            canvas.Fill(Shape.Box(540 - 170 + i * 19, 446 + i * 24, 340 - i * 38, 9, 4), 0xFFF6C8, .8f);
        Yacht(canvas);
    }

    static void Submarine(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 1080, 640), 0x4AD0E8, 0x1668B8);
        for (var i = 0; i < 5; i++)
            canvas.Fill(Shape.Path($"M{120 + i * 210} 0 H{220 + i * 210} L{120 + i * 190} 640 H{-60 + i * 190} Z"), 0xFFFFFF, .12f);
        canvas.Fill(Shape.Path("M0 640 V560 Q200 520 420 570 T1080 540 V640 Z"), 0xF0D8A0, 0xC8A868);
        canvas.Part(Shape.Path("M700 470 C700 420 760 410 840 410 H930 C1000 410 1030 440 1030 470 C1030 500 1000 530 930 530 H840 C760 530 700 520 700 470 Z"), 0xF4F8FF, 0xB8C8E4, 5, 4);
        canvas.Part(Shape.Path("M840 410 V360 H920 V410 Z", 10), 0xFF6A5C, 0xE0343E, 5, 3);
        foreach (var x in new[] { 780, 870, 960 })
            canvas.Part(Shape.Circle(x, 466, 24), 0xBFF0FF, 0x5AB0E0, 5, 0);
        for (var i = 0; i < 5; i++)
            canvas.Fill(Shape.Circle(672 - i * 14, 440 - i * 46, 8 + i * 3), 0xFFFFFF, .5f);
    }

    static void Sinking(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 1080, 640), 0x7AA8E0, 0xD8E8F4);
        canvas.Save();
        canvas.RotateDegrees(-38, 840, 500);
        Yacht(canvas);
        canvas.Restore();
        canvas.Fill(Shape.Path("M0 640 V470 Q90 440 180 470 T360 470 T540 470 T720 470 T900 470 T1080 470 V640 Z"), 0x3A8AC8, 0x1E5A9E);
    }

    static void Yacht(SKCanvas canvas)
    {
        canvas.Part(Shape.Path("M690 470 H1000 L956 540 H736 Z"), 0xFFFFFF, 0xD5DEEE, 5, 3);
        canvas.Part(Shape.Path("M760 470 V420 H880 L910 470 Z"), 0xFFFFFF, 0xE6ECF8, 5, 2);
        canvas.Fill(Shape.Box(776, 432, 90, 20, 4), 0x2B5C8C);
        canvas.Line(Shape.Path("M820 420 V372"), 7, 0x1B2545);
        canvas.Fill(Shape.Path("M823 374 H870 L858 388 L870 402 H823 Z"), 0x2FB53A);
        canvas.Fill(Shape.Letters("STERLING", 850, 520, 34), 0x2A7A3A);
    }
}
