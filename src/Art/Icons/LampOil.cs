using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite LampOil { get; } = Draw(canvas =>
    {
        var can = Path("M36 34 H56 L72 54 V88 Q72 93 67 93 H25 Q20 93 20 88 V54 Z", round: 4);
        canvas.Tube(Path("M46 34 V24 L78 9"), 7, 0xDCE6F8);
        canvas.Tube(Path("M70 58 C94 54 94 84 70 82"), 6, 0xB9713A);
        canvas.Part(can, 0xFF7A6A, 0xD02A36);
        canvas.Gleam(can, 22, 8);
        canvas.Fill(Path("M46 53 C52 63 57 68 57 75 C57 89 35 89 35 75 C35 68 40 63 46 53 Z"), 0xFFF6C8, 0xFFC62E, bevel: 2);
    });
}
