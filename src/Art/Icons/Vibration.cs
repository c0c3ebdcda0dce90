using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Vibration { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M14 34 V66 M86 34 V66"), 7, 0xFFD84A, outline: 5);
        canvas.Part(Box(27, 10, 46, 80, 10), 0x6C82C8, 0x33457A);
        canvas.Fill(Box(33, 20, 34, 54, 3), 0xBDEBFF, 0x5FB6EE, bevel: 2);
        canvas.Fill(Circle(50, 82, 3.5f), 0xDCE6F8);
    });
}
