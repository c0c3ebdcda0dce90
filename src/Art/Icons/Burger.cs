using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Burger { get; } = Draw(canvas =>
    {
        canvas.Part(Box(12, 66, 76, 20, 10), 0xF0A144, 0xC97A28);
        canvas.Fill(Box(9, 56, 82, 13, 6), 0x8A4B2A, 0x6A3418, bevel: 1.5f);
        canvas.Part(Path("M8 50 H92 L84 60 L74 54 L64 62 L52 54 L40 62 L28 54 L18 60 Z"), 0x9BE45A, 0x5DB83A, outline: 4, bevel: 2);
        canvas.Part(Path("M12 48 C10 22 30 12 50 12 C70 12 90 22 88 48 Z"), 0xFFC068, 0xE8913A, bevel: 4);
        foreach (var (x, y) in new[] { (34, 28), (50, 22), (66, 28), (42, 38), (60, 39) })
            canvas.Fill(Oval(x, y, 3.6f, 2.6f), 0xFFF3D6);
    });
}
