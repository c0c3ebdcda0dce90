using SkiaSharp;
using static Art.Shape;

namespace Game;

partial record StateMap
{
    static void Desert(SKCanvas canvas)
    {
        canvas.Fill(Path("M50 0 C44 16 62 30 60 38 S84 58 92 50 V0 Z"), 0xE8935A, .4f);
        canvas.Fill(Path("M10 36 C24 48 40 46 48 56 S66 66 62 90 L10 60 Z"), 0xFFE6B4, .55f);
        Lake(canvas, "M76 68 C78 64 82 66 84 63 C90 64 90 74 84 74 C82 77 75 75 76 68 Z");
        Lake(canvas, "M12 27 C16 24 22 27 20 32 C21 37 13 38 11 34 Z");
        Scatter(canvas, Tuft, (38, 10, 1), (54, 20, 1), (51, 28, 1), (22, 44, 1), (41, 52, 1), (68, 50, 1), (82, 54, 1), (64, 70, 1), (80, 10, 1));
        Scatter(canvas, Mesa, (77, 21, 1), (66, 25, 1.35f), (79, 45, 1.05f), (35, 56, .8f), (57, 70, 1));
        Scatter(canvas, Cactus, (35, 15, 1), (52, 15, .8f), (47, 39, 1), (59, 36, .75f), (66, 46, .9f), (47, 62, 1), (81, 33, .8f), (81, 82, .7f));
        Scatter(canvas, Saucer, (61, 12, 1));
    }

    static void Forest(SKCanvas canvas)
    {
        canvas.Fill(Path("M50 10 C70 40 54 56 66 90 H100 V10 Z"), 0xD2DC82, .45f);
        Lake(canvas, "M26 74 C30 70 38 75 36 79 C32 83 24 80 26 74 Z");
        Lake(canvas, "M76 40 C80 36 87 39 85 45 C82 49 74 46 76 40 Z");
        Scatter(canvas, Peak, (47, 35, 1.1f), (73, 32, 1.25f), (64, 34, .85f), (37, 60, 1), (69, 78, 1.15f), (59, 79, .8f));
        Scatter(canvas, Pine, (31, 30, .9f), (36, 32, 1), (57, 28, .9f), (85, 26, 1), (15, 47, 1), (20, 49, .9f), (14, 55, .9f), (45, 49, 1), (69, 46, .9f),
            (61, 62, 1), (66, 65, .9f), (86, 53, .8f), (11, 76, 1), (17, 80, .9f), (84, 73, 1), (79, 79, .9f), (52, 80, .8f));
    }

    static void Coast(SKCanvas canvas)
    {
        canvas.Fill(Path("M14 0 H34 C26 30 48 50 48 70 S70 90 70 100 H14 Z"), 0x9CCB5E, .55f);
        Lake(canvas, "M48 36 C51 33 56 38 55 42 C51 45 46 41 48 36 Z");
        Scatter(canvas, Peak, (46, 19, .9f), (58, 52, .8f));
        Scatter(canvas, Mesa, (68, 67, .9f));
        Scatter(canvas, Pine, (24, 15, .9f), (23, 24, 1), (29, 29, .9f));
        Scatter(canvas, Palm, (30, 41, .9f), (41, 62, .9f), (47, 74, 1), (66, 92, 1), (83, 90, .9f));
        Scatter(canvas, Cactus, (77, 73, .8f));
    }

    /// <summary>Things are drawn ten times as large, around their foot.</summary>
    static void Scatter(SKCanvas canvas, Action<SKCanvas> thing, params (float X, float Y, float Size)[] places)
    {
        foreach (var (x, y, size) in places)
            canvas.Placed(x, y, size / 10, () => thing(canvas));
    }

    static void Lake(SKCanvas canvas, string shore)
    {
        canvas.Outline(Path(shore), .9f, 0xFFF0C8);
        canvas.Fill(Path(shore), 0x2FA8E0, 0x7FE3EA, bevel: -.6f, light: .3f);
    }

    static void Shade(SKCanvas canvas, float width) => canvas.Fill(Oval(width * .25f, 0, width, width * .24f), 0x3A2060, .2f);

    static void Mesa(SKCanvas canvas)
    {
        Shade(canvas, 78);
        var rock = Path("M-68 0 L-50 -22 L-44 -66 H-4 L0 -46 H12 L14 -74 H38 L46 -24 L68 0 Z", round: 6);
        canvas.Part(rock, 0xF6A060, 0xD0582E, outline: 4.5f, bevel: 4);
        canvas.Shine(rock, Path("M-70 -40 H70 V-31 H-70 Z M-70 -20 H70 V-14 H-70 Z"), .35f);
    }

    static void Cactus(SKCanvas canvas)
    {
        Shade(canvas, 24);
        var plant = Path("M0 -3 V-52 M-18 -40 V-28 Q-18 -20 0 -20 M18 -46 V-36 Q18 -28 0 -28");
        canvas.Tube(plant, 11, 0x58B848, outline: 4);
        canvas.Line(Path("M-2 -8 V-52"), 3, 0xA4E868);
    }

    static void Tuft(SKCanvas canvas) => canvas.Line(Path("M-7 0 L-12 -9 M0 0 V-13 M7 0 L12 -9"), 3.5f, 0xC2803C);

    static void Saucer(SKCanvas canvas) => canvas.Turned(-12, 0, 0, () =>
    {
        canvas.Fill(Path("M-12 0 H12 L30 50 H-30 Z"), 0xF4FFB0, .55f);
        canvas.Part(Circle(0, -12, 16), 0xC8FFE8, 0x5CD6CC, outline: 4, bevel: 2);
        canvas.Part(Oval(0, 0, 38, 11), 0xFFFFFF, 0x9AA8CC, outline: 4, bevel: 2);
        foreach (var x in new[] { -20, 0, 20 })
            canvas.Fill(Circle(x, 1, 3.5f), 0xFF5A4E);
    });

    static void Peak(SKCanvas canvas)
    {
        Shade(canvas, 70);
        canvas.Part(Path("M-64 0 L-6 -100 L22 -54 L32 -66 L66 0 Z", round: 7), 0xB4BED4, 0x6C7898, outline: 4.5f, bevel: 4);
        canvas.Fill(Path("M-29 -60 L-6 -99 L18 -60 L4 -67 L-6 -54 L-16 -67 Z", round: 4), 0xFFFFFF);
    }

    static void Pine(SKCanvas canvas)
    {
        Shade(canvas, 24);
        canvas.Tube(Path("M0 -2 V-14"), 7, 0x8A5F3E, outline: 4);
        canvas.Part(Path("M-24 -12 L-10 -34 H-17 L0 -64 L17 -34 H10 L24 -12 Z", round: 3), 0x58BC6C, 0x23784C, outline: 4, bevel: 3);
    }

    static void Palm(SKCanvas canvas)
    {
        Shade(canvas, 22);
        canvas.Tube(Path("M0 -2 Q8 -28 3 -48"), 7, 0xB9824A, outline: 4);
        canvas.Tube(Path("M-24 -38 Q-14 -56 3 -50 Q18 -58 30 -40 M-12 -68 Q0 -64 3 -50 Q8 -66 20 -68"), 9, 0x6CC04E, outline: 4);
    }
}
