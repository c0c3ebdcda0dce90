using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Coin { get; } = Draw(canvas =>
    {
        var disc = Circle(50, 50, 42);
        canvas.Part(disc, 0xFFE45C, 0xF59A12, bevel: 4);
        canvas.Fill(Circle(50, 50, 31), 0xF4A01A, 0xFFC93A, bevel: -1);
        canvas.Line(Circle(50, 50, 31), 3, 0xD07A08);
        canvas.Embossed("$", 50, 70, 56, 0xFFF6C8, 0xB96A06, 3.5f);
        canvas.Gleam(disc, 14, 13);
    });
}
