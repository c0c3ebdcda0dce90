using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Lock { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M30 50 V32 C30 4 70 4 70 32 V50"), 11, 0xD5DEF0, outline: 6.5f);
        canvas.Part(Box(17, 44, 66, 48, 11), 0xFFD84A, 0xF09A16);
        canvas.Fill(Circle(50, 63, 7), Ink);
        canvas.Fill(Box(47, 64, 6, 16, 3), Ink);
    });
}
