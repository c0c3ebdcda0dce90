using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Caution { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M50 5 L97 89 H3 Z", round: 12), 0xFFE27A, 0xFFA41F);
        canvas.Embossed("!", 50, 78, 60, Ink, Ink, 1);
    });
}
