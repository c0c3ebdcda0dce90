using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Phone { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M12 20 L30 10 L44 34 L34 43 C39 54 46 61 57 66 L66 56 L90 70 L80 88 C48 96 4 52 12 20 Z", 6), 0x9CF05C, 0x2FB53A);
        canvas.Line(Path("M58 28 Q70 30 72 42 M60 12 Q85 15 88 40"), 6, Inking.Ink);
    });
}
