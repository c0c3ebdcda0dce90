using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Video { get; } = Draw(canvas =>
    {
        canvas.Part(Box(8, 20, 84, 62, 12), 0xC48CFF, 0x7636DC, bevel: 4);
        canvas.Part(Path("M40 34 L68 51 L40 68 Z", round: 5), 0xFFFFFF, 0xEBD2FF, outline: 4, bevel: 0);
    });
}
