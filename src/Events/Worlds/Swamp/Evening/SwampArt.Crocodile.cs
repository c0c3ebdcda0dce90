using static Art.Shape;

namespace Events;

partial class SwampArt
{
    /// <summary>The middles of the eyes, in a picture of 280 by 240 that head, pupils and brows share.</summary>
    static readonly int[] Eyes = [94, 186];

    public static Sprite Crocodile { get; } = Draw(280, 240, canvas =>
    {
        const uint light = 0x8FDB50, dark = 0x3FA040;
        canvas.Part(Box(56, 150, 168, 90, 20), dark, 0x2A7A34);
        canvas.Part(Path("M122 56 L140 26 L158 56 Z", round: 6), 0x5DB83A, dark, outline: 5);
        foreach (var x in Eyes)
            canvas.Outline(Circle(x, 48, 38));
        canvas.Part(Box(46, 48, 188, 110, 48), light, dark);
        foreach (var x in Eyes)
        {
            canvas.Fill(Circle(x, 48, 38), 0xA4E868, 0x7CCE4C);
            canvas.Part(Circle(x, 50, 25), 0xFFFFF0, 0xFFE27A, outline: 4, bevel: 0);
        }
        canvas.Part(Box(34, 140, 212, 58, 29), 0xF4F0B0, 0xC8D078);
        canvas.Fill(Box(44, 140, 192, 36, 18), 0x7A1E38);
        for (var i = 0; i < 6; i++)
            canvas.Part(Path($"M{49 + i * 32} 152 l11 27 l11 -27 Z", round: 3), 0xFFFFFF, 0xE4ECF8, outline: 3, bevel: 0);
        var snout = Path("M18 126 C18 100 52 106 78 98 C92 76 122 80 128 92 H152 C158 80 188 76 202 98 C228 106 262 100 262 126 "
            + "C262 156 210 160 140 160 S18 156 18 126 Z");
        canvas.Part(snout, 0xA4E868, 0x4CB040, bevel: 5);
        foreach (var x in new[] { 106, 174 })
            canvas.Fill(Oval(x, 103, 10, 7), 0x1F5A2C);
        foreach (var (x, y, radius) in new[] { (54, 126, 7), (74, 138, 4), (222, 124, 6), (204, 138, 5), (140, 132, 4) })
            canvas.Fill(Circle(x, y, radius), 0x2F8A38, .55f);
    });

    public static Sprite Pupils { get; } = Draw(280, 240, canvas =>
    {
        foreach (var x in Eyes)
        {
            canvas.Fill(Oval(x, 52, 9, 17), Inking.Ink);
            canvas.Fill(Circle(x - 3, 44, 4), 0xFFFFFF);
        }
    });

    public static Sprite Brows { get; } = Draw(280, 240, canvas =>
    {
        canvas.Tube(Path("M66 18 Q92 10 120 26"), 9, 0x2F8A38, outline: 4);
        canvas.Tube(Path("M214 14 Q188 2 162 16"), 9, 0x2F8A38, outline: 4);
    });
}
