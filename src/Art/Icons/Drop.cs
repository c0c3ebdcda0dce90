using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Drop { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M50 6 C66 30 82 46 82 64 A32 32 0 0 1 18 64 C18 46 34 30 50 6 Z"), 0x9BE7FF, 0x1E96F0, bevel: 5);
        canvas.Turned(24, 36, 62, () => canvas.Fill(Oval(36, 62, 6, 12), 0xFFFFFF, .86f));
    });
}
