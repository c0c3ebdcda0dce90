using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Gift { get; } = Draw(canvas =>
    {
        canvas.Part(Box(15, 46, 70, 44, 7), 0xFF6A5C, 0xD92B3A);
        canvas.Fill(Box(42, 46, 16, 44), 0xFFE25A, 0xFFB420);
        canvas.Part(Box(9, 30, 82, 21, 6), 0xFF8475, 0xEC3D47);
        canvas.Fill(Box(41, 30, 18, 21), 0xFFEE7A, 0xFFC22E);
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Translate(50, 0);
            canvas.Scale(side, 1);
            canvas.Part(Path("M1 29 C6 6 30 0 34 12 C37 23 18 29 1 29 Z"), 0xFFEE7A, 0xFFB420, outline: 5, bevel: 2.5f);
            canvas.Fill(Path("M12 24 C16 14 25 11 27 15 C28 20 20 23 12 24 Z"), 0xC97A08, 0xD98A10);
            canvas.Restore();
        }
    });
}
