using SkiaSharp;
using static Art.Shape;

namespace Events;

static class UfoIcons
{
    public static Sprite Saucer { get; } = Icon.Draw(canvas =>
    {
        canvas.Fill(Path("M34 62 L66 62 L84 104 L16 104 Z"), 0x9CF0D8, .55f);
        canvas.Part(Path("M27 46 C27 22 38 12 50 12 C62 12 73 22 73 46 Z", 2), 0xE4FAFF, 0x86C4F4, bevel: 3);
        canvas.Part(Oval(50, 52, 50, 19), 0xC0A6FF, 0x6E48DC, bevel: 4);
        foreach (var (x, y) in new[] { (12, 53), (30, 60), (50, 63), (70, 60), (88, 53) })
            canvas.Fill(Circle(x, y, 5.4f), 0xFFE45A);
    });

    /// <summary>The picture of a photo, with which the quests pay.</summary>
    public static Sprite Photo { get; } = Icon.Draw(canvas => canvas.Turned(-8, 50, 50, () =>
    {
        canvas.Part(Box(10, 4, 80, 92, 6), 0xFFFFFF, 0xDCE4F4, bevel: 3);
        canvas.Fill(Box(19, 13, 62, 58, 3), 0x2A1A7E, 0x7A4AD8);
        canvas.Fill(Circle(66, 27, 6), 0xFFF3B8);
        canvas.Fill(Path("M38 40 L62 40 L72 71 L28 71 Z"), 0xA8F08A, .6f);
        canvas.Fill(Oval(50, 37, 22, 7.5f), 0xB49AFF);
        canvas.Fill(Oval(50, 32, 10, 8), 0x7CF05C);
    }));

    public static Sprite Earth { get; } = Planet(0x6AC8FF, 0x1A6AD8, canvas =>
    {
        canvas.Fill(Path(
            "M12 30 C24 14 44 12 52 20 C58 28 46 34 44 42 C42 50 30 50 26 44 C20 40 12 40 12 30 Z " +
            "M56 50 C66 42 84 46 88 54 C90 66 76 82 66 84 C60 78 62 70 56 64 C52 58 52 54 56 50 Z " +
            "M30 66 C36 62 44 68 42 76 C40 84 34 86 30 80 Z", 4), 0x7CE05A, 0x3AA83A);
        canvas.Fill(Oval(66, 27, 15, 5), 0xFFFFFF, .9f);
        canvas.Fill(Oval(30, 58, 13, 4), 0xFFFFFF, .9f);
    });

    public static Sprite Moon { get; } = Planet(0xF4F2FA, 0xB4B0CC, canvas =>
    {
        foreach (var (x, y, size) in new[] { (34, 32, 11f), (64, 24, 6f), (70, 58, 12f), (40, 70, 8f), (22, 54, 5f), (54, 44, 4f) })
        {
            canvas.Fill(Circle(x, y, size), 0x9A96B8, .7f);
            canvas.Fill(Circle(x + 1, y + 2, size * .8f), 0xD4D0E4);
        }
    });

    public static Sprite Saturn { get; } = Icon.Draw(canvas => canvas.Turned(-14, 50, 50, () =>
    {
        // The rings need some room.
        canvas.Scale(.86f, .86f, 50, 50);
        canvas.Line(Oval(50, 54, 62, 15), 12, 0x8A4A0E);
        canvas.Line(Oval(50, 54, 62, 15), 7, 0xFFE9B0);
        canvas.Part(Circle(50, 50, 38), 0xFFD25A, 0xF08A1E, bevel: 4);
        foreach (var (y, across) in new[] { (32, 30f), (48, 36f), (68, 30f) })
            canvas.Fill(Oval(50, y, across, 4), 0xFFF0B8, .7f);
        canvas.Line(Path("M-10 58 C10 76 90 76 110 58"), 12, 0x8A4A0E);
        canvas.Line(Path("M-10 58 C10 76 90 76 110 58"), 7, 0xFFF3CC);
    }));

    static Sprite Planet(uint top, uint bottom, Action<SKCanvas> draw) => Icon.Draw(canvas =>
    {
        using var ball = Circle(50, 50, 46);
        canvas.Part(ball, top, bottom, bevel: 4);
        canvas.Save();
        canvas.ClipPath(ball, SKClipOperation.Intersect, true);
        draw(canvas);
        canvas.Restore();
    });
}
