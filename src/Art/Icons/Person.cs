using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Person { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M12 94 C12 68 28 60 50 60 C72 60 88 68 88 94 Z", round: 4), 0xFFFFFF, 0xC9D5EA);
        canvas.Part(Circle(50, 34, 22), 0xFFFFFF, 0xD5DEF0);
    });
}
