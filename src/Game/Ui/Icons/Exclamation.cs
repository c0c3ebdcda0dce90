using Engine;
using static Game.Inking;

namespace Game;

partial class Icon
{
    public static Sprite Exclamation { get; } = Draw(canvas =>
        canvas.Embossed("!", 50, 84, 92, 0xFFFFFF, Ink, 5));
}
