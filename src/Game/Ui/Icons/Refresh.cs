using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Refresh { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M76 34 A32 32 0 1 0 82 56"), 10, 0xFFFFFF);
        var tip = Path("M62 36 H90 V8 Z", round: 3);
        canvas.Outline(tip, 5);
        canvas.Fill(tip, 0xFFFFFF);
        canvas.Line(Path("M76 34 A32 32 0 0 0 70 27"), 10, 0xFFFFFF);
    });
}
