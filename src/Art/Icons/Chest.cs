using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Chest { get; } = ChestOf(new(0xE8964E, 0xB35E2C), new(0xC9763A, 0x8E4420), new(0xFFE062, 0xF0A01C));

    internal static Sprite ChestOf(Tones lid, Tones body, Tones metal) => Draw(canvas =>
    {
        canvas.Part(Box(10, 44, 80, 44, 7), body.Top, body.Bottom);
        canvas.Part(Path("M10 46 V38 C10 18 22 12 34 12 H66 C78 12 90 18 90 38 V46 Z"), lid.Top, lid.Bottom);
        canvas.Fill(Box(20, 13, 12, 75, 2), metal.Top, metal.Bottom);
        canvas.Fill(Box(68, 13, 12, 75, 2), metal.Top, metal.Bottom);
        canvas.Fill(Box(10, 42, 80, 8), metal.Top, metal.Bottom);
        canvas.Part(Box(39, 36, 22, 25, 6), 0xFFF08A, 0xFFB420, outline: 4);
        canvas.Fill(Circle(50, 46, 4.5f), Ink);
        canvas.Fill(Box(48, 46, 4, 9, 1), Ink);
    }, nameof(Chest));
}
