using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Shield { get; } = Draw(canvas =>
    {
        var shield = Path("M50 6 C62 16 76 18 90 18 C90 58 78 82 50 95 C22 82 10 58 10 18 C24 18 38 16 50 6 Z");
        canvas.Part(shield, 0x7FB2FF, 0x2F62D8, bevel: 5);
        canvas.Fill(Star(50, 49, 22, 10.5f, round: 3), 0xFFFBE0, 0xFFE07A);
    });
}
