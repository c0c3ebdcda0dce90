using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>The pictures of the mine's currencies, and of its pass.</summary>
static class MineIcons
{
    public static readonly Sprite Nugget = Draw("nugget", canvas =>
    {
        canvas.Part(Path("M10 62 L16 36 L38 18 L66 14 L88 32 L94 60 L76 84 L44 90 L20 80 Z", 5), 0xFFE45C, 0xF28A0E, bevel: 4);
        canvas.Fill(Path("M16 36 L38 18 L52 40 L34 56 Z"), 0xFFF6B8, .85f);
        canvas.Fill(Path("M66 14 L88 32 L70 46 L52 40 L38 18 Z"), 0xFFEB80, .8f);
        canvas.Fill(Path("M52 40 L70 46 L66 74 L44 76 L34 56 Z"), 0xFFC02E, .9f);
        canvas.Fill(Path("M70 46 L94 60 L76 84 L66 74 Z"), 0xE07A0A, .55f);
    });

    /// <summary>The picture of a drill, which digs blocks at once.</summary>
    public static readonly Sprite Drill = Draw("drill", canvas => canvas.Turned(-28, 50, 50, () =>
    {
        canvas.Part(Path("M58 34 L104 50 L58 66 Z", 3), 0xF4F7FC, 0x8FA2C2, bevel: 3);
        canvas.Line(Path("M66 38 L72 62 M77 41 L83 59 M88 45 L92 56"), 4.5f, 0x6A7AA0);
        canvas.Part(Path("M22 52 H44 L40 90 H18 Z", 6), 0x4A5878, 0x2E3850, bevel: 3);
        canvas.Part(Box(2, 26, 60, 40, 12), 0xFFDC52, 0xFF9416, bevel: 4);
        canvas.Fill(Box(12, 38, 26, 8, 4), 0xB85A0C);
        canvas.Part(Circle(50, 46, 7), 0xFF6A5C, 0xD92B3A, outline: 4, bevel: 2);
    }));

    /// <summary>The picture of the golden pass.</summary>
    public static readonly Sprite Pass = Draw("golden pass", canvas => canvas.Turned(-10, 50, 50, () =>
    {
        canvas.Part(Path("M4 24 H96 V40 A10 10 0 0 0 96 60 V76 H4 V60 A10 10 0 0 0 4 40 Z", 2), 0xFFF08A, 0xFFA41E, bevel: 5);
        canvas.Line(Path("M74 28 V74"), 4, 0xB85A0C, 6, 5);
        canvas.Placed(22, 26, .46f, () => Icon.Crown.Drawing!.Draw(canvas, new(100)));
    }));

    static Sprite Draw(string name, Action<SKCanvas> draw) => new(name, new Drawing(100, 100, draw) { Bleed = new(14) });
}
