using static Art.Inking;

namespace Art;

partial class Icon
{
    public static Sprite Exclamation { get; } = Draw(canvas =>
        canvas.Embossed("!", 50, 84, 92, 0xFFFFFF, Ink, 5));
}
