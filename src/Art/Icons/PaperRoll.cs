using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite PaperRoll { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M52 40 H92 V88 L84 82 L76 88 L68 82 L60 88 L52 82 Z"), 0xFFFFFF, 0xDCE4F2);
        canvas.Part(Circle(42, 46, 34), 0xFFFFFF, 0xD0DAEC, bevel: 4);
        canvas.Fill(Circle(42, 46, 13), 0xC98A4B, 0x8A5A34);
        canvas.Fill(Circle(42, 46, 8), 0x4A2E22);
    });
}
