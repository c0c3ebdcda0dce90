using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the harbor on the screen.</summary>
static class HarborIcons
{
    /// <summary>Heads: a hat. Tails: you owe him one.</summary>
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
}
