using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Plug { get; } = Draw(canvas =>
    {
        canvas.Part(Box(28, 8, 10, 24, 4), 0xE8EDF8, 0x9FAFC9, outline: 5);
        canvas.Part(Box(62, 8, 10, 24, 4), 0xE8EDF8, 0x9FAFC9, outline: 5);
        canvas.Tube(Path("M50 66 V92"), 9, 0x4A5678);
        canvas.Part(Path("M18 30 H82 V44 C82 62 68 74 50 74 C32 74 18 62 18 44 Z"), 0x6FE88A, 0x1FA548, bevel: 4);
        canvas.Placed(33, 32, .34f, () => canvas.Fill(Path("M60 4 L18 56 L44 56 L36 96 L82 40 L55 40 Z", round: 4), 0xFFFFFF));
    });
}
