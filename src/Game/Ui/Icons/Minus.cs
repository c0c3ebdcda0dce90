using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Minus { get; } = Draw(canvas =>
        canvas.Fill(Box(14, 38, 72, 24, 5), 0xFFFFFF, 0xEAFBE6));
}
