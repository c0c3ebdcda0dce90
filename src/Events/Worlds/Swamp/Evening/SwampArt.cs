using System.Runtime.CompilerServices;
using SkiaSharp;
using static Art.Shape;

namespace Events;

/// <summary>The swamp's sky, water and plants, each to be moved by itself.</summary>
static partial class SwampArt
{
    public const float Width = 996, Height = 470;

    public static Sprite Dusk { get; } = Draw(Width, Height, canvas =>
    {
        canvas.Fill(Box(0, 0, Width, 151), 0x3A3296, 0xB85AB8);
        canvas.Fill(Box(0, 150, Width, 140), 0xB85AB8, 0xFFB070);
        foreach (var (x, y, size) in new[] { (170, 40, 9), (330, 84, 6), (430, 30, 11), (520, 66, 6), (760, 36, 8), (850, 80, 6) })
            canvas.Fill(Star(x, y, size, size * .35f, points: 4), 0xFFF3D0, .9f);
    });

    public static Sprite Moon { get; } = Draw(190, 190, canvas =>
    {
        canvas.Fill(Circle(95, 95, 95), 0xFFF3D0, .1f);
        canvas.Fill(Circle(95, 95, 76), 0xFFF3D0, .16f);
        canvas.Fill(Circle(95, 95, 58), 0xFFFBE4, 0xFFDC9A);
        foreach (var (x, y, radius) in new[] { (76, 76, 11), (116, 104, 14), (84, 120, 7) })
            canvas.Fill(Circle(x, y, radius), 0xF0B878, .4f);
    });

    public static Sprite Cloud { get; } = Draw(220, 54, canvas =>
        canvas.Fill(Path("M16 54 C-6 54 -4 28 22 28 C30 4 70 0 88 18 C108 -8 156 0 162 24 C186 16 200 26 202 32 C226 32 224 54 204 54 Z"), 0xFFD0E4, .36f));

    /// <summary>Two rows of trees with their feet in the water, hung with moss.</summary>
    public static Sprite Cypresses { get; } = Draw(Width + 60, Height, canvas =>
    {
        for (var i = 0; i < 14; i++)
            canvas.Fill(Oval(i * 82, 282, 66, 34 + i * 7 % 4 * 11), 0x7A4AA0);
        foreach (var (x, scale) in new[] { (250, .5f), (470, .42f), (590, .3f), (790, .55f) })
            Tree(x, scale, 0x5E3C94);
        Tree(80, 1.05f, 0x2E2A6C);
        Tree(975, 1.1f, 0x2E2A6C);

        void Tree(float x, float scale, uint color) => canvas.Placed(x, 286, scale, () =>
        {
            canvas.Fill(Path("M-46 0 C-18 -20 -14 -80 -12 -150 L-60 -196 H-40 L-6 -172 V-230 H10 V-160 L52 -190 H70 L14 -136 C14 -70 20 -20 46 0 Z"), color);
            foreach (var (across, up, size) in new[] { (-66, -202, 62), (0, -244, 76), (70, -196, 58) })
            {
                canvas.Fill(Oval(across, up, size, size * .4f), color);
                for (var strand = -2; strand <= 2; strand++)
                    canvas.Fill(Box(across + strand * size * .36f - 5, up, 10, 40 + (strand * 5 + size) % 3 * 15, 5), color);
            }
        });
    });

    public static Sprite Water { get; } = Draw(Width, 190, canvas =>
    {
        canvas.Fill(Box(0, 0, Width, 190), 0x58C8B8, 0x1B8A92);
        foreach (var (x, y, length) in new[] { (560, 8, 140), (580, 26, 100), (600, 44, 64), (60, 20, 80), (880, 30, 70) })
            canvas.Fill(Box(x, y, length, 8, 4), 0xFFF0C0, .55f);
    });

    /// <summary>The water in front, in which the crocodile hides.</summary>
    public static Sprite NearWater { get; } = Draw(Width, 100, canvas =>
    {
        var surface = Path("M-10 22 C60 6 110 34 190 24 S330 8 410 22 S540 30 610 16 S700 26 760 18 S900 6 1006 22 V110 H-10 Z");
        canvas.Fill(surface, 0x239AA0, 0x12606E);
        canvas.Line(surface, 6, 0x9AF0E0);
        foreach (var (x, y, size) in new[] { (300, 64, 46), (390, 78, 30), (560, 60, 38) })
        {
            canvas.Fill(Oval(x, y, size, size * .32f), 0x8FDB50, 0x3FA040, bevel: 3);
            canvas.Line(Path($"M{x} {y} l{size * .7f} {size * .2f}"), 4, 0x1F6A34);
        }
        canvas.Fill(Star(292, 50, 21, 11, 2, points: 7), 0xFFE0EE, 0xF26D9B, bevel: 2);
        canvas.Fill(Circle(292, 50, 5), 0xFFD84A);
    });

    public static Sprite Bush { get; } = Draw(200, 140, canvas =>
    {
        foreach (var angle in new[] { -66, 66, -34, 34, 0 })
            canvas.Turned(angle, 100, 132, () =>
            {
                canvas.Fill(Path("M100 132 C66 96 72 52 100 20 C128 52 134 96 100 132 Z"), 0x7FD65A, 0x238A44, bevel: 4);
                canvas.Line(Path("M100 122 V52"), 4, 0x1F7A3C);
            });
    });

    public static Sprite Reeds { get; } = Draw(110, 200, canvas =>
    {
        foreach (var (x, top) in new[] { (26, 46), (56, 8), (86, 62) })
        {
            canvas.Line(Path($"M{(x + 55) / 2} 200 Q{x} 140 {x} {top}"), 7, 0x4E9E44);
            canvas.Fill(Box(x - 10, top + 10, 20, 52, 10), 0xC9773C, 0x7A3E1E, bevel: 3);
        }
    });

    static Sprite Draw(float width, float height, Action<SKCanvas> draw, [CallerMemberName] string name = "") =>
        new(name, new Drawing(width, height, draw) { Bleed = new(10) });
}
