using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Heart { get; } = Draw(canvas =>
    {
        var heart = Path("M50 88 C20 66 8 50 8 34 C8 18 20 10 31 10 C40 10 46 15 50 22 C54 15 60 10 69 10 C80 10 92 18 92 34 C92 50 80 66 50 88 Z");
        canvas.Part(heart, 0xFF8A7A, 0xD92B3A, bevel: 5);
        canvas.Fill(Oval(27, 30, 8, 6), 0xFFFFFF, .7f);
    });
}
