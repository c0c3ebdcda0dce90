using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Hand { get; } = Draw(canvas =>
    {
        canvas.Part(
            Path("M30 8 C38 4 44 8 45 16 L49 42 C56 36 64 38 66 44 C73 40 80 44 81 50 C88 48 94 54 92 62 L88 80 C86 92 76 98 62 98 H54 "
                + "C44 98 38 92 34 84 L18 62 C14 54 22 46 32 54 L24 18 C23 12 26 9 30 8 Z", round: 5),
            0xFFFFFF, 0xD5DEF0, bevel: 4);
        canvas.Line(Path("M66 46 L68 57 M81 52 L82 61 M49 44 L51 55"), 3.5f, 0x8FA2C2);
    });
}
