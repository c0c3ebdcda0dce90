using static Art.Inking;

namespace Art;

partial class Icon
{
    public static Sprite Info { get; } = Draw(canvas =>
        canvas.Embossed("i", 50, 82, 92, 0xFFFFFF, Ink, 5));
}
