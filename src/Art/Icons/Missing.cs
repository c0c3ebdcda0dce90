using Engine;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Missing { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 40), 0xFF7A6A, 0xE0313E);
        canvas.Line(Path("M36 36 L64 64 M64 36 L36 64"), 12, 0xFFFFFF);
    });
}
