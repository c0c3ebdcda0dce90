using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Pencil { get; } = Draw(canvas => canvas.Turned(45, 50, 50, () =>
    {
        canvas.Part(Path("M36 4 H64 V76 L50 102 L36 76 Z", round: 3), 0xFFF3D6, 0xE8C890);
        canvas.Fill(Box(36, 18, 28, 57), 0xFFC93A, 0xF59A12, bevel: 2);
        canvas.Fill(Path("M36 18 V8 C36 4 40 4 42 4 H58 C60 4 64 4 64 8 V18 Z"), 0xFF8FB4, 0xE0608E);
        canvas.Fill(Path("M44 90 H56 L50 101 Z"), Ink);
    }));
}
