using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the city on the screen.</summary>
static class StarCityIcons
{
    /// <summary>The city's money. Legal tender wherever a meter runs.</summary>
    public static Sprite PlanetCoin { get; } = Draw(canvas =>
    {
        var disc = Circle(50, 50, 42);
        canvas.Part(disc, 0x8CF4E4, 0x1FA6B8, bevel: 4);
        canvas.Fill(Circle(50, 50, 32), 0x1C8EA6, 0x35C4CC, bevel: -1.5f);
        canvas.Line(Circle(50, 50, 32), 2.5f, 0x0E7288);
        canvas.Turned(-22, 50, 50, () =>
        {
            canvas.Line(Oval(50, 50, 29, 9), 6, 0xFFFBE8);
            canvas.Part(Circle(50, 50, 15), 0xFFF3C0, 0xFFB04A, outline: 3, bevel: 2);
            canvas.Line(Path("M21 50 C22 62 78 62 79 50"), 6, 0xFFFBE8);
        });
        canvas.Gleam(disc, 14, 12);
    });

    /// <summary>The token for the machine: one ride, one way, no questions.</summary>
    public static Sprite CabToken { get; } = Draw(canvas =>
    {
        var disc = Star(50, 50, 44, 38, round: 5, points: 8);
        canvas.Part(disc, 0xFF9CA0, 0xD83A62, bevel: 4);
        canvas.Line(Circle(50, 50, 29), 3, 0xFFD0D0);
        canvas.Part(Box(30, 42, 40, 18, 5), 0xFFE45C, 0xF59A12, outline: 3.5f, bevel: 2);
        canvas.Part(Path("M37 42 L42 31 H58 L63 42 Z", 2), 0xBDF2FF, 0x4AB8F0, outline: 3.5f, bevel: 1.5f);
        foreach (var x in new[] { 39, 61 })
            canvas.Part(Circle(x, 61, 5.5f), 0xFFFFFF, 0xB8C4DE, outline: 3, bevel: 1);
        canvas.Gleam(disc, 12, 11);
    });

    /// <summary>A clerk's stamp. Nothing is true before it has come down.</summary>
    public static Sprite Stamp { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M40 46 C44 40 34 34 34 24 C34 12 42 6 50 6 C58 6 66 12 66 24 C66 34 56 40 60 46 L62 58 H38 Z", 2), 0xE8A866, 0xA8683A, bevel: 4);
        canvas.Part(Box(14, 54, 72, 20, 7), 0xFF8A6A, 0xD8402E, bevel: 3);
        canvas.Part(Box(18, 74, 64, 9, 3), 0x5A6AA8, 0x2A3468, outline: 5, bevel: 1.5f);
        canvas.Line(Path("M20 94 H80"), 5, 0x7A5BE0);
        canvas.Fill(Oval(43, 18, 4, 8), 0xFFFFFF, .5f);
    });

    /// <summary>A suitcase with legs. It has been everywhere, and came back by itself.</summary>
    internal static Sprite Suitcase { get; } = PrizeCase.Draw("suitcase", canvas =>
    {
        foreach (var x in new[] { 190, 420, 820, 1050 })
            canvas.Part(Path($"M{x - 24} 530 H{x + 24} V572 C{x + 62} 572 {x + 70} 610 {x + 54} 616 H{x - 24} Z", 6), 0xA6E878, 0x5CA84A, outline: 7, bevel: 4);
        canvas.Part(Box(70, 4, 1100, 260, 50), 0xFF8A86, 0xD8424E, outline: 9, bevel: 6);
        canvas.Fill(Box(108, 40, 1024, 230, 30), 0x1F7A8A, 0x14566A);
        canvas.Tube(Path("M108 66 L560 176 M1132 66 L680 176"), 16, 0xFFE08A, 4);
        canvas.Body(Box(24, 160, 1192, 392, 64), 0xFF7A78, 0xC8323E);
        canvas.Inside(Box(76, 190, 1088, 304, 40), 0x1F8EA0, 0x35C4C0);
        foreach (var x in new[] { 250f, 910 })
            canvas.Part(Box(x, 484, 80, 62, 12), 0xFFF0B0, 0xF0A82A, outline: 6, bevel: 3);
        canvas.Tube(Path("M520 512 C524 544 716 544 720 512"), 18, 0x4A3450, 6);
    });
}
