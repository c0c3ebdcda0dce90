using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite FullScreen { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M40 74 H60 L65 92 H35 Z", round: 3), 0xC9D2E6, 0x8C9BBB, outline: 5);
        canvas.Part(Box(6, 12, 88, 64, 10), 0x4A5A8A, 0x2A3766);
        canvas.Fill(Box(14, 20, 72, 48, 4), 0x7FDCFF, 0x2E9BE8);
        canvas.Fill(Path("M22 28 H40 L34 34 L43 43 L37 49 L28 40 L22 46 Z", round: 1.5f), 0xFFFFFF);
        canvas.Fill(Path("M78 60 H60 L66 54 L57 45 L63 39 L72 48 L78 42 Z", round: 1.5f), 0xFFFFFF);
    });
}
