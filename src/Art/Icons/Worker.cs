using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Worker { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M10 96 C10 72 26 66 50 66 C74 66 90 72 90 96 Z"), 0xFF8A4A, 0xD9541E);
        canvas.Fill(Path("M24 69 H34 V96 H24 Z M66 69 H76 V96 H66 Z"), 0x3D7BEA, 0x2450B0);
        canvas.Face();
        canvas.Part(Path("M22 32 C22 8 36 2 50 2 C64 2 78 8 78 32 Z"), 0xFF6A5C, 0xD92B3A, outline: 5);
        canvas.Part(Box(16, 28, 68, 9, 4), 0xE0414A, 0xB82430, outline: 4);
    });
}
