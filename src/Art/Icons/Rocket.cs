using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Rocket { get; } = Draw(canvas => canvas.Turned(45, 50, 50, () =>
    {
        canvas.Part(Path("M42 78 C40 92 46 100 50 106 C54 100 60 92 58 78 Z"), 0xFFEC5E, 0xFF7A2E, outline: 5, bevel: 0);
        canvas.Part(Path("M34 50 L16 70 V86 L36 76 Z M66 50 L84 70 V86 L64 76 Z", round: 3), 0xFF7A6A, 0xD2303C, outline: 5);
        canvas.Part(Path("M50 -4 C70 14 70 50 63 80 H37 C30 50 30 14 50 -4 Z"), 0xFFFFFF, 0xC9D5EA, bevel: 4);
        canvas.Part(Circle(50, 36, 9), 0x9BE7FF, 0x1E96F0, outline: 4, bevel: 2);
    }));
}
