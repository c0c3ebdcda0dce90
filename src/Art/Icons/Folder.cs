using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Folder { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M10 20 H38 L46 30 H88 V84 H10 Z", 5), 0xE89A2E, 0xC4741A);
        canvas.Turned(7, 52, 40, () =>
        {
            canvas.Part(Box(26, 12, 52, 56, 3), 0xFFFFFF, 0xE4ECF8, outline: 4, bevel: 0);
            canvas.Line(Path("M35 23 H69 M35 33 H58"), 4, 0x8FA2C2);
        });
        canvas.Part(Path("M16 44 H94 L88 86 H10 Z", 5), 0xFFD86A, 0xF5AC2A);
        canvas.Part(Circle(52, 65, 11), 0x9A62E8, 0x5B3C98, outline: 3, bevel: 2);
    });
}
