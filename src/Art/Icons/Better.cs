using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Better { get; } = Draw(canvas =>
    {
        var arrow = Path("M12 36 H50 V14 L90 50 L50 86 V64 H12 Z", round: 6);
        canvas.Outline(arrow, 5, 0x14602A);
        canvas.Fill(arrow, 0x9CF05C, 0x2FB53A, bevel: 3);
    });
}
