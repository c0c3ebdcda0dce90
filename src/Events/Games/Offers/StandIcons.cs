using static Art.Inking;
using static Art.Shape;

namespace Events;

static class StandIcons
{
    /// <summary>The raccoon's head: the sign of something that is for sale.</summary>
    public static Sprite Raccoon { get; } = Icon.Draw(canvas =>
    {
        foreach (var x in new[] { 22, 78 })
        {
            canvas.Part(Circle(x, 22, 15), 0xB4BCD4, 0x7C86A4, bevel: 3);
            canvas.Fill(Circle(x, 23, 7), 0xE8A8A4);
        }
        canvas.Part(Path("M50 14 C76 14 88 30 90 48 L100 62 L84 68 C76 84 64 90 50 90 C36 90 24 84 16 68 L0 62 L10 48 C12 30 24 14 50 14 Z", 5), 0xC2CAE0, 0x8E98B6, bevel: 4);
        canvas.Fill(Path("M8 60 C20 42 36 38 50 50 C64 38 80 42 92 60 C80 70 62 68 50 60 C38 68 20 70 8 60 Z"), 0x353B58);
        canvas.Fill(Path("M50 56 C64 60 70 70 66 80 C60 88 40 88 34 80 C30 70 36 60 50 56 Z"), 0xF6F7FC);
        foreach (var x in new[] { 32, 68 })
        {
            canvas.Fill(Circle(x, 54, 9), 0xFFFFFF);
            canvas.Fill(Circle(x, 55, 5), 0x2A1A14);
        }
        canvas.Fill(Path("M42 64 H58 L50 73 Z", 3), 0x20243A);
    });
}
