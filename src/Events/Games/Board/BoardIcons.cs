using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

static class BoardIcons
{
    /// <summary>The picture of the game's button.</summary>
    public static Sprite Wheel { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 52, 46), 0xFF5A4A, 0xC21E2C, bevel: 4);
        foreach (var (color, quarter) in new uint[] { 0x4AD858, 0x3A9CFF, 0xFFC21E, 0xA86AF8 }.Select((color, quarter) => (color, quarter)))
            canvas.Turned(quarter * 90, 50, 52, () => canvas.Fill(Path("M50 52 V16 A36 36 0 0 1 86 52 Z"), color));
        canvas.Line(Path("M50 16 V88 M14 52 H86"), 4, 0xFFFFFF);
        canvas.Part(Circle(50, 52, 13), 0xFFF3A0, 0xFFB21E, bevel: 3);
        canvas.Part(Path("M38 0 H62 L50 28 Z", 3), 0xFFF6D8, 0xF5AC2A, bevel: 3);
    });

    /// <summary>The picture of fuel.</summary>
    public static Sprite Canister { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M70 22 L88 10"), 11, 0x5A648C, 5.5f);
        canvas.Part(Path("M14 34 L30 16 H62 L66 24 H80 C86 24 90 28 90 34 V86 C90 92 86 96 80 96 H24 C18 96 14 92 14 86 Z", 3), 0xFF7A6A, 0xD0242E, bevel: 5);
        canvas.Fill(Box(34, 25, 26, 8, 4), 0x7A1218);
        canvas.Line(Path("M28 46 L76 88 M76 46 L28 88"), 7, 0xA81E2A);
        var drop = Path("M52 46 C62 60 68 66 68 75 A16 16 0 0 1 36 75 C36 66 42 60 52 46 Z");
        canvas.Outline(drop, 4);
        canvas.Fill(drop, 0xFFF3A0, 0xFFB21E, bevel: 3);
    });
}
