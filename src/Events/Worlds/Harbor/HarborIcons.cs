using SkiaSharp;
using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the harbor on the screen.</summary>
static class HarborIcons
{
    /// <summary>The harbor's money. Heads: a hat. Tails: you owe him one.</summary>
    public static Sprite HatCoin { get; } = Draw(canvas =>
    {
        var disc = Circle(50, 50, 42);
        canvas.Part(disc, 0xFFE9A0, 0xD8902A, bevel: 4);
        canvas.Fill(Circle(50, 50, 32), 0xD08A26, 0xF2BC54, bevel: -1.5f);
        canvas.Line(Circle(50, 50, 32), 2.5f, 0xA86814);
        canvas.Turned(-8, 50, 50, () =>
        {
            canvas.Part(Path("M33 56 C33 36 38 30 45 33 C48 35 52 35 55 33 C62 30 67 36 67 56 Z", 2), 0x46506E, 0x20243A, outline: 3, bevel: 1.5f);
            canvas.Fill(Path("M33 50 H67 V57 H33 Z"), 0xE0303A);
            canvas.Part(Path("M23 58 C32 53 68 53 77 58 C72 67 28 67 23 58 Z", 2), 0x46506E, 0x20243A, outline: 3, bevel: 1.5f);
        });
        canvas.Gleam(disc, 14, 12);
    });

    /// <summary>The token for the bandit. He gives change, sometimes.</summary>
    public static Sprite Chip { get; } = Draw(canvas =>
    {
        var disc = Circle(50, 50, 43);
        canvas.Part(disc, 0xFF7A6A, 0xC01F2E, bevel: 4);
        canvas.Save();
        canvas.ClipPath(disc, SKClipOperation.Intersect, true);
        for (var i = 0; i < 6; i++)
            canvas.Turned(i * 60, 50, 50, () => canvas.Fill(Path("M42 0 H58 L56 22 H44 Z"), 0xFFF6E6));
        canvas.Restore();
        canvas.Part(Circle(50, 50, 25), 0xFFFBF0, 0xE8D8B8, outline: 3, bevel: 2);
        canvas.Fill(Path("M50 34 C56 44 66 48 66 57 C66 65 56 66 52 60 C53 66 55 68 58 70 H42 C45 68 47 66 48 60 C44 66 34 65 34 57 C34 48 44 44 50 34 Z"), 0x2A2F4C);
        canvas.Gleam(disc, 12, 11);
    });

    /// <summary>A ring. Whoever has done the Don a favour may kiss it.</summary>
    public static Sprite Ring { get; } = Draw(canvas =>
    {
        canvas.Line(Circle(50, 62, 25), 24, Ink);
        canvas.Line(Circle(50, 62, 25), 12, 0xF2A82A);
        canvas.Line(Path("M29 52 A25 25 0 0 0 32 80"), 4, 0xFFF0B0);
        canvas.Part(Path("M30 38 L70 38 L63 48 L37 48 Z", 3), 0xFFE27A, 0xD8902A, outline: 5, bevel: 2);
        var stone = Path("M34 10 H66 L78 24 L50 42 L22 24 Z", 2);
        canvas.Part(stone, 0xFF7A6A, 0xB41828, outline: 5);
        canvas.Fill(Path("M34 10 H66 L60 24 H40 Z"), 0xFFFFFF, .38f);
        canvas.Fill(Path("M40 24 H60 L50 42 Z"), 0xFFFFFF, .16f);
    });

    /// <summary>A violin case full of prizes. No violin has ever been in it.</summary>
    internal static Sprite ViolinCase { get; } = PrizeCase.Draw("violin case", canvas =>
    {
        canvas.Part(Path("M60 230 C50 70 150 6 290 6 C420 6 490 40 620 40 C750 40 830 16 940 16 C1090 16 1190 90 1180 230 Z"), 0x8A5A34, 0x5A3420, outline: 9, bevel: 6);
        canvas.Fill(Path("M100 230 C92 100 170 46 290 46 C420 46 490 78 620 78 C750 78 830 56 940 56 C1066 56 1148 116 1140 230 Z"), 0x8E1A30, 0x5A0E20);
        for (var x = 190; x < 1100; x += 86)
            canvas.Fill(Circle(x, x % 172 < 86 ? 92 : 128, 7), 0xC23A50);
        canvas.Line(Path("M196 136 L1044 128"), 5, 0xFFF6E0);
        canvas.Tube(Path("M190 118 C420 84 800 84 1050 116"), 9, 0xD8824A, 5);
        canvas.Part(Box(164, 106, 56, 44, 10), 0x6A4030, 0x3A2018, outline: 5, bevel: 2);
        canvas.Body(Path("M24 368 C24 220 120 150 270 150 S480 170 620 170 S840 156 960 156 S1216 226 1216 368 S1120 580 960 580 S760 556 620 556 S410 592 270 592 S24 512 24 368 Z"),
            0xB0754A, 0x6A3E24);
        canvas.Inside(Path("M72 368 C72 250 150 194 274 194 S480 212 620 212 S840 200 956 200 S1168 258 1168 368 S1090 534 956 534 S760 512 620 512 S410 546 274 546 S72 482 72 368 Z"),
            0xC42A44, 0x8A1830);
        foreach (var x in new[] { 330f, 840 })
            canvas.Part(Box(x, 536, 84, 60, 12), 0xFFE27A, 0xE09A24, outline: 6, bevel: 3);
    });
}
