using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Search { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M64 64 L86 86"), 13, 0xD98F4E);
        canvas.Part(Circle(42, 42, 32), 0xE8EDF8, 0x9FAFC9);
        canvas.Fill(Circle(42, 42, 22), 0xD6F8FF, 0x5FB6EE, bevel: 3);
    });
}
