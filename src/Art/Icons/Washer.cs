using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Washer { get; } = Draw(canvas =>
    {
        canvas.Part(Box(12, 8, 76, 84, 12), 0xFFFFFF, 0xCDD8EA, bevel: 4);
        canvas.Fill(Box(20, 16, 60, 12, 5), 0xFF8A5A, 0xE8602E);
        canvas.Fill(Circle(72, 22, 3.5f), 0xFFF3D6);
        canvas.Part(Circle(50, 60, 25), 0xB9C6DA, 0x7488AC, outline: 4, bevel: 2);
        canvas.Fill(Circle(50, 60, 18), 0x9BE7FF, 0x1E96F0, bevel: 2);
        canvas.Fill(Path("M33 62 C40 56 45 68 51 62 C57 56 62 66 67 61 A17.5 17.5 0 0 1 33 62 Z"), 0xEAFBFF, .75f);
    });
}
