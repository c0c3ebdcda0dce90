using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Features;

static class VaultIcons
{
    public static Sprite Workshop { get; } = Draw(canvas =>
    {
        canvas.Turned(-14, 34, 34, () => canvas.Part(Box(18, 8, 32, 44, 6), 0xC48CFF, 0x7636DC, outline: 5));
        canvas.Turned(10, 62, 34, () =>
        {
            canvas.Part(Box(46, 8, 32, 44, 6), 0xFFE45C, 0xFF9F0F, outline: 5);
            canvas.Fill(Star(62, 28, 11, 5, round: 1), 0xFFFFFF);
        });
        canvas.Part(Box(8, 42, 84, 50, 9), 0xFF6A4E, 0xD02732);
        canvas.Part(Box(5, 38, 90, 14, 6), 0xFF8A6A, 0xE0402E, outline: 5, bevel: 2);
        foreach (var x in new[] { 20, 68 })
            canvas.Part(Box(x, 46, 12, 16, 3), 0xFFFFFF, 0xB9C6DC, outline: 3.5f, bevel: 1.5f);
        canvas.Part(Circle(50, 72, 14), 0x5CC4FF, 0x1F74E6, outline: 4, bevel: 2);
        canvas.Fill(Star(50, 72.5f, 10, 4.6f, round: 1), 0xFFE86A, 0xFF9A1E);
    });

    public static Sprite Blueprint { get; } = Draw(canvas => canvas.Turned(-8, 50, 50, () =>
    {
        canvas.Part(Path("M14 16 H86 V66 L68 86 H14 Z", 4), 0x6FB4FF, 0x1F5CD0);
        canvas.Line(Path("M26 32 H74 M26 46 H74 M26 60 H60 M38 26 V74 M54 26 V74"), 3, 0xDCEEFF);
        canvas.Part(Path("M68 86 L70 68 L86 66 Z", 2), 0xFFFFFF, 0xBFD8FF, 4, 0);
    }));

    public static Sprite Cell { get; } = Draw(canvas =>
    {
        canvas.Part(Box(36, 6, 28, 14, 4), 0xE6EDF8, 0x9AA8C4, outline: 5);
        canvas.Part(Box(20, 16, 60, 76, 11), 0x8CF5C0, 0x14A07A);
        canvas.Fill(Box(28, 26, 44, 56, 6), 0x0C4A44, .4f);
        canvas.Part(Path("M54 30 L34 58 H49 L44 80 L67 50 H52 Z", 2), 0xFFF06A, 0xFFB01E, outline: 4, bevel: 2);
    });
}
