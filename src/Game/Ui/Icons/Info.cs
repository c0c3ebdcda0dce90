using Engine;
using static Game.Inking;

namespace Game;

partial class Icon
{
    public static Sprite Info { get; } = Draw(canvas =>
        canvas.Embossed("i", 50, 82, 92, 0xFFFFFF, Ink, 5));
}
