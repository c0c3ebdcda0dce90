using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Taco { get; } = Draw(canvas =>
    {
        (uint Top, uint Bottom) salad = (0x8FDB50, 0x5DB83A), tomato = (0xFF5A4E, 0xD92B3A), cream = (0xFFF3D6, 0xE8D8B0);
        var filling = new[] { salad, tomato, salad, cream, tomato, salad }
            .Select((part, i) => (part.Top, part.Bottom, Shape: Circle(19 + i * 12.4f, 41 - 13 * MathF.Sin(i * MathF.PI / 5), 12.5f))).ToArray();
        foreach (var part in filling)
            canvas.Outline(part.Shape, 5);
        foreach (var part in filling)
            canvas.Fill(part.Shape, part.Top, part.Bottom, bevel: 2);
        canvas.Part(Path("M6 84 C6 48 28 36 50 36 C72 36 94 48 94 84 C94 90 90 90 86 90 H14 C10 90 6 90 6 84 Z"), 0xFFD062, 0xF09A2A, bevel: 5);
        foreach (var (x, y) in new[] { (30, 66), (52, 56), (70, 72), (44, 78) })
            canvas.Fill(Circle(x, y, 3), 0xD98A20);
    });
}
