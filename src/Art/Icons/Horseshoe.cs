using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Horseshoe { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M12 8 H32 V44 C32 62 40 72 50 72 C60 72 68 62 68 44 V8 H88 V44 C88 78 70 94 50 94 C30 94 12 78 12 44 Z"), 0xFFDA5A, 0xF09A12);
        foreach (var (x, y) in new[] { (22, 20), (22, 38), (28, 60), (72, 60), (78, 38), (78, 20), (50, 83) })
            canvas.Fill(Circle(x, y, 3.4f), 0x8A4A0A);
    });
}
