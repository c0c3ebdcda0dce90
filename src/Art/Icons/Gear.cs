using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Gear { get; } = Draw(canvas =>
    {
        canvas.Part(Cog(50, 50, 45, 31, round: 5, teeth: 8), 0xFFFFFF, 0xA9B8D4, bevel: 4);
        canvas.Part(Circle(50, 50, 14), 0x2E4170, 0x3E5690, outline: 5, bevel: 0);
    });
}
