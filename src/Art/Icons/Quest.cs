using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Quest { get; } = Draw(canvas =>
    {
        canvas.Part(Box(16, 12, 68, 80, 9), 0xD98F4E, 0xA55F2C);
        canvas.Fill(Box(24, 22, 52, 62, 4), 0xFFFDF2, 0xF0E6CE);
        canvas.Part(Box(34, 5, 32, 17, 6), 0xE8EDF8, 0x9FAFC9, outline: 5);
        for (var y = 0; y <= 34; y += 17)
            canvas.Fill(Box(48, 33 + y, 22, 6, 3), 0x9AA6C4);
        for (var y = 0; y <= 17; y += 17)
            canvas.Fill(Path($"M28 {36 + y} L32 {32 + y} L36 {36 + y} L42 {28 + y} L45 {32 + y} L36 {43 + y} Z", round: 1), 0x35C457, 0x1FA548);
        canvas.Fill(Box(31, 66, 9, 9, 2), 0xC9D2E6);
    });
}
