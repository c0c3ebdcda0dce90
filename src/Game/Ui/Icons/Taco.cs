using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Taco { get; } = Draw(canvas =>
    {
        (uint Top, uint Bottom) salad = (0x8FDB50, 0x5DB83A), tomato = (0xFF5A4E, 0xD92B3A), cream = (0xFFF3D6, 0xE8D8B0);
        var filling = new[] { salad, tomato, salad, cream, tomato, salad }
            .Select((part, i) => (part.Top, part.Bottom, Shape: Circle(20 + i * 12, 44 - 8 * MathF.Sin(i * MathF.PI / 5), 11))).ToArray();
        foreach (var part in filling)
            canvas.Outline(part.Shape, 5);
        foreach (var part in filling)
            canvas.Fill(part.Shape, part.Top, part.Bottom, bevel: 2);
        canvas.Part(Path("M6 86 C6 48 28 36 50 36 C72 36 94 48 94 86 C94 92 90 92 86 92 H14 C10 92 6 92 6 86 Z"), 0xFFD062, 0xF09A2A, bevel: 5);
        foreach (var (x, y) in new[] { (30, 68), (52, 58), (70, 74), (44, 80) })
            canvas.Fill(Circle(x, y, 3), 0xD98A20);
    });
}
