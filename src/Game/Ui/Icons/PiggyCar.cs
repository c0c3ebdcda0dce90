using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    /// <summary>The piggy bank, sitting in a car of this colour.</summary>
    internal static Sprite PiggyCar(uint paint) => Draw(canvas =>
    {
        canvas.Placed(3, -6, .94f, () => canvas.Draw(PiggyBank));
        canvas.Part(Box(10, 62, 84, 22, 10), paint, paint, outline: 5);
        foreach (var x in new[] { 30, 74 })
        {
            canvas.Part(Circle(x, 84, 10), 0x4A5270, 0x2A2F3E, outline: 4, bevel: 0);
            canvas.Fill(Circle(x, 84, 4.5f), 0xE6EDF8);
        }
    }, nameof(PiggyCar));
}
