using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Hammer { get; } = Draw(canvas => canvas.Turned(38, 39, 54, () =>
    {
        canvas.Part(Box(42, 34, 16, 58, 7), 0xFFB04A, 0xC8641A);
        canvas.Fill(Box(45, 60, 10, 26, 5), 0xA84E12, .5f);
        canvas.Part(Path("M20 12 H66 C76 12 83 17 87 28 L71 32 C69 37 66 39 60 39 H20 Z", round: 5), 0xE8EFFA, 0x8FA0C0);
        canvas.Part(Box(13, 8, 17, 35, 6), 0xF7FAFF, 0xA9B8D2);
    }));
}
