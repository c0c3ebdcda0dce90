using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the bayou on the screen.</summary>
static class SwampIcons
{
    /// <summary>From green fuel, the small size.</summary>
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

    /// <summary>He has plenty.</summary>
    public static Sprite Tooth { get; } = Draw(canvas => canvas.Turned(14, 50, 50, () =>
    {
        canvas.Tube(Path("M22 34 C26 4 74 4 78 34"), 4, 0xC98A4B, 4);
        var tooth = Path("M32 34 C32 20 68 20 68 34 C70 58 62 78 50 96 C38 78 30 58 32 34 Z", 3);
        canvas.Part(tooth, 0xFFFDF0, 0xE8CE92, bevel: 4);
        canvas.Part(Box(29, 27, 42, 13, 5), 0xFFE45C, 0xF59A12, outline: 4, bevel: 2);
        canvas.Gleam(tooth, 18, 8);
    }));
}
