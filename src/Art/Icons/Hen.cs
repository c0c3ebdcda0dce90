using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Hen { get; } = Draw(canvas =>
    {
        foreach (var (x, y) in new[] { (36, 18), (50, 12), (64, 18) })
            canvas.Part(Circle(x, y, 11), 0xFF5A4E, 0xD0271E, outline: 5);
        canvas.Part(Circle(50, 54, 36), 0xFFFFFF, 0xDCE2F0);
        foreach (var x in new[] { 36, 64 })
            canvas.Fill(Oval(x, 48, 5, 7), 0x1B2545);
        canvas.Part(Path("M38 58 H62 L50 76 Z"), 0xFFC62E, 0xF08A12, outline: 4, bevel: 2);
    });
}
