using Engine;
using static Game.Inking;

namespace Game;

partial class Icon
{
    public static Sprite DoubleProfit { get; } = Draw(canvas =>
    {
        canvas.Draw(Bolt);
        canvas.Embossed("x2", 56, 94, 46, 0xFFFFFF, Ink, 5.5f);
    });
}
