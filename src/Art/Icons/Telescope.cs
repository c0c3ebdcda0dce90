using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Telescope { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M50 60 L30 94 M50 60 L72 94"), 7, 0xB4C0D6);
        canvas.Turned(-30, 50, 46, () =>
        {
            canvas.Part(Box(8, 38, 50, 18, 5), 0x7FB0FF, 0x2458C8);
            canvas.Part(Box(54, 32, 38, 30, 7), 0xFFDA5A, 0xF09A12);
        });
    });
}
