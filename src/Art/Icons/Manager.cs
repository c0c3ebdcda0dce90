using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Manager { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M10 96 C10 72 26 66 50 66 C74 66 90 72 90 96 Z"), 0x3D7BEA, 0x2450B0);
        canvas.Fill(Path("M38 66 L50 84 L62 66 Z"), 0xFFFFFF, 0xE8EDF8);
        canvas.Fill(Path("M46 72 L54 72 L57 94 L50 99 L43 94 Z"), 0xFF6A5C, 0xD92B3A);
        canvas.Face();
        canvas.Part(Path("M23 40 C20 14 34 6 52 6 C72 6 80 20 77 40 C70 32 64 28 58 27 C46 32 32 30 23 40 Z"), 0x7A4A2E, 0x4E2C1A, outline: 5);
    });
}
