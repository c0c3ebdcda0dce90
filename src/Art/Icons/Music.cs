using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Music { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M36 74 V22 L80 12 V64"), 9, 0xC48CFF);
        canvas.Part(Oval(26, 76, 16, 13), 0xD8B0FF, 0x7636DC);
        canvas.Part(Oval(70, 66, 16, 13), 0xD8B0FF, 0x7636DC);
        canvas.Fill(Path("M32 20 L84 8 V24 L32 36 Z", round: 3), 0xD8B0FF, 0x9A58EC);
    });
}
