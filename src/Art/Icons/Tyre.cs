using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Tyre { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 42), 0x565C70, 0x2C3040, bevel: 4);
        for (var tread = 0; tread < 14; tread++)
            canvas.Turned(tread * 360 / 14f, 50, 50, () => canvas.Fill(Box(47.5f, 8, 5, 7), 0x23262F));
        canvas.Part(Circle(50, 50, 25), 0xFFDA5A, 0xF59A12, outline: 4, bevel: 3);
        canvas.Fill(Circle(50, 50, 15), 0xF4F7FC, 0xB4C0D6, bevel: 2);
        canvas.Fill(Circle(50, 50, 5), Ink);
    });
}
