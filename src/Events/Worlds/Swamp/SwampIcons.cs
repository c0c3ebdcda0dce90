using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the bayou on the screen.</summary>
static class SwampIcons
{
    /// <summary>The bayou's money: caps from bottles of green fuel.</summary>
    public static Sprite BottleCap { get; } = Draw(canvas =>
    {
        var cap = Star(50, 50, 46, 38, round: 5, points: 16);
        canvas.Part(cap, 0xC6F06A, 0x5FA82A, bevel: 4);
        canvas.Fill(Circle(50, 50, 31), 0x4E8E24, 0x86C83C, bevel: -1.5f);
        canvas.Line(Circle(50, 50, 31), 2.5f, 0x3C741A);
        // Two eyes over the water.
        foreach (var x in new[] { 37, 63 })
        {
            canvas.Part(Circle(x, 44, 11), 0xFFFBD8, 0xFFE27A, outline: 3, bevel: 1.5f);
            canvas.Fill(Oval(x, 45, 3, 7.5f), Ink);
        }
        canvas.Line(Path("M27 62 C36 70 44 57 52 64 C60 71 66 58 74 63"), 5, 0xFFFBE0);
        canvas.Gleam(cap, 12, 11);
    });

    /// <summary>The token for the machine: a tooth of Kevin's. He has plenty.</summary>
    public static Sprite Tooth { get; } = Draw(canvas => canvas.Turned(14, 50, 50, () =>
    {
        canvas.Tube(Path("M22 34 C26 4 74 4 78 34"), 4, 0xC98A4B, 4);
        var tooth = Path("M32 34 C32 20 68 20 68 34 C70 58 62 78 50 96 C38 78 30 58 32 34 Z", 3);
        canvas.Part(tooth, 0xFFFDF0, 0xE8CE92, bevel: 4);
        canvas.Part(Box(29, 27, 42, 13, 5), 0xFFE45C, 0xF59A12, outline: 4, bevel: 2);
        canvas.Gleam(tooth, 18, 8);
    }));

    /// <summary>Kevin's face.</summary>
    public static Sprite Kevin { get; } = Draw(canvas =>
    {
        foreach (var x in new[] { 29, 71 })
        {
            canvas.Part(Oval(x, 32, 19, 21), 0xA6E05A, 0x5C9A34);
            canvas.Part(Oval(x, 33, 12, 13), 0xFFFBD8, 0xFFE27A, outline: 3, bevel: 1.5f);
            canvas.Fill(Oval(x, 34, 3.2f, 9.5f), Ink);
        }
        var nose = Path("M8 66 C8 44 30 42 50 42 C70 42 92 44 92 66 C92 82 74 88 50 88 C26 88 8 82 8 66 Z");
        canvas.Part(nose, 0xA6E05A, 0x4E8E2C, bevel: 4);
        foreach (var x in new[] { 38, 62 })
            canvas.Fill(Oval(x, 54, 4.5f, 3), 0x2F4A1E);
        canvas.Line(Path("M14 68 C30 76 70 76 86 68"), 4, Ink);
        foreach (var x in new[] { 24, 42, 58, 76 })
            canvas.Part(Path($"M{x - 6} 71 L{x + 6} 71 L{x} 84 Z", 1), 0xFFFFFF, 0xF2E6C0, outline: 2.5f, bevel: 1);
    });

    /// <summary>Kevin's open mouth, full of prizes. He was told not to swallow.</summary>
    internal static Sprite Mouth { get; } = PrizeCase.Draw("Kevin's mouth", canvas =>
    {
        foreach (var x in new[] { 350, 890 })
        {
            canvas.Part(Oval(x, 66, 104, 96), 0xB4EA62, 0x6CAC3C, outline: 9, bevel: 6);
            canvas.Part(Oval(x, 72, 68, 66), 0xFFFBD8, 0xFFE27A, outline: 6, bevel: 3);
            canvas.Fill(Oval(x, 88, 15, 44), Ink);
        }
        canvas.Part(Path("M60 250 C50 130 190 92 400 104 C520 112 720 112 840 104 C1050 92 1190 130 1180 250 Z"), 0xA6E05A, 0x5C9A34, outline: 9, bevel: 6);
        foreach (var x in new[] { 540, 700 })
            canvas.Fill(Oval(x, 138, 24, 11), 0x2F4A1E);
        canvas.Body(Path("M24 330 C24 220 60 180 150 180 H1090 C1180 180 1216 220 1216 330 V480 C1216 560 1150 592 1050 592 H190 C90 592 24 560 24 480 Z"), 0x9AD850, 0x4E8E2C);
        var inside = Box(84, 184, 1072, 330, 90);
        canvas.Inside(inside, 0x8A2438, 0xE86A7A);
        for (var x = 150; x < 1130; x += 104)
        {
            canvas.Part(Path($"M{x - 30} 180 H{x + 30} L{x} 244 Z", 8), 0xFFFFFF, 0xF2E6C0, outline: 5, bevel: 2);
            canvas.Part(Path($"M{x - 34} 530 H{x + 34} L{x} 450 Z", 8), 0xFFFFFF, 0xF2E6C0, outline: 5, bevel: 2);
        }
        canvas.Fill(Path("M70 522 H1170 C1160 560 1120 576 1050 576 H190 C120 576 80 560 70 522 Z"), 0x86C444, 0x56962F);
    });
}
