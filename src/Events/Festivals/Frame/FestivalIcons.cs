using static Art.Shape;

namespace Events;

static class FestivalIcons
{
    public static Sprite Sausage { get; } = Icon.Draw(canvas => canvas.Turned(-38, 50, 50, () =>
    {
        canvas.Tube(Path("M50 52 V112"), 6, 0xE2EAF6, 5);
        canvas.Part(Path("M4 44 C4 26 22 24 32 30 C44 36 56 36 68 30 C78 24 96 26 96 44 C96 64 74 72 50 72 C26 72 4 64 4 44 Z", 3), 0xFF8A5C, 0xC23A22, bevel: 5);
        canvas.Line(Path("M24 40 L32 56 M45 44 L50 60 M66 43 L70 58"), 5, 0x7A1E14);
        canvas.Fill(Oval(22, 36, 8, 4), 0xFFFFFF, .6f);
    }));

    public static Sprite Match { get; } = Icon.Draw(canvas => canvas.Turned(32, 50, 50, () =>
    {
        canvas.Tube(Path("M50 52 V108"), 10, 0xF2CC8C, 5.5f);
        canvas.Part(Path("M50 -12 C58 6 76 16 76 38 C76 54 64 64 50 64 C36 64 24 54 24 38 C24 24 34 20 38 6 C44 10 46 14 47 18 C50 10 51 0 50 -12 Z", 3), 0xFFD23A, 0xFF5A1E, bevel: 4);
        canvas.Fill(Path("M51 18 C56 28 62 32 62 42 C62 52 56 57 50 57 C43 57 38 52 38 44 C38 36 46 32 51 18 Z", 2), 0xFFFBE0, 0xFFE27A);
        canvas.Part(Oval(50, 56, 9, 12), 0xE0434C, 0x9A1A2E, outline: 0, bevel: 2);
    }));
}
