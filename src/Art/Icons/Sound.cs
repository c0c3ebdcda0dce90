using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Sound { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M10 36 H28 L52 14 V86 L28 64 H10 Z", round: 5), 0xFFFFFF, 0xC9D5EA);
        canvas.Tube(Path("M66 36 C74 44 74 56 66 64 M78 24 C92 38 92 62 78 76"), 8, 0xFFFFFF, outline: 5);
    });
}
