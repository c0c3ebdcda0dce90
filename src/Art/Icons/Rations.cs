using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Rations { get; } = Draw(canvas =>
    {
        var tin = Path("M16 24 V76 C16 96 84 96 84 76 V24 Z", round: 2);
        canvas.Part(tin, 0xE6ECF6, 0x98A6C0);
        canvas.Fill(Path("M16 36 C20 52 80 52 84 36 V68 C80 86 20 86 16 68 Z"), 0x8FB04A, 0x56762A, bevel: 2);
        canvas.Fill(Star(50, 65, 14, 6.4f, round: 1), 0xFFF6C8, 0xFFD84A);
        canvas.Gleam(tin, 20, 9);
        canvas.Part(Oval(50, 24, 34, 14), 0xFFFFFF, 0xC3CDE0, outline: 4, bevel: 2);
        canvas.Line(Oval(56, 23, 11, 5), 3.5f, 0x7684A4);
    });
}
