using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the quarry on the screen.</summary>
static class QuarryIcons
{
    /// <summary>The money of the quarry. Mrs. Vung counts in sandwiches.</summary>
    public static Sprite Sandwich { get; } = Draw(canvas =>
    {
        canvas.Outline(Path("M8 78 L50 14 L92 78 Z", 8), 6);
        canvas.Outline(Path("M8 70 H92 V90 H8 Z", 6), 6);
        canvas.Fill(Path("M8 78 H92 V86 Q92 92 86 92 H14 Q8 92 8 86 Z", 2), 0xF7D49A, 0xC9873E, bevel: 2.5f);
        canvas.Fill(Path("M5 74 C12 84 18 72 26 79 C34 86 40 72 50 79 C60 86 66 72 74 79 C82 86 88 74 95 74 L90 66 H10 Z", 2), 0xA6EC5A, 0x4FA82E, bevel: 1.5f);
        canvas.Fill(Box(10, 64, 80, 9, 4), 0xFF8A7A, 0xD83A42, bevel: 1.5f);
        canvas.Fill(Path("M8 66 L50 66 L92 66 L84 72 L76 66 Z"), 0xFFD23A);
        canvas.Part(Path("M10 62 Q7 66 12 67 H88 Q93 66 90 62 L56 15 Q50 8 44 15 Z"), 0xFFE9BE, 0xEEB568, outline: 5, bevel: 4);
        canvas.Fill(Path("M20 59 L50 19 L80 59 Z", 5), 0xFFF6DE, 0xFBDCA4);
        canvas.Part(Path("M50 30 L62 40 L50 56 L38 40 Z", 1), 0xFF9CD8, 0xE0408E, outline: 3, bevel: 2);
        canvas.Fill(Path("M38 40 H62 L50 56 Z"), 0xFFFFFF, .25f);
    });

    /// <summary>Three sticks of it, with a burning fuse.</summary>
    public static Sprite Dynamite { get; } = Draw(canvas => canvas.Turned(24, 50, 50, () =>
    {
        canvas.Tube(Path("M50 26 C50 12 62 14 64 4"), 4, 0xFFF0D0, 4);
        canvas.Part(Star(66, 4, 13, 6, round: 1, points: 7), 0xFFF6B0, 0xFF9A1E, outline: 3, bevel: 1);
        foreach (var x in new[] { 20, 62, 41 })
        {
            canvas.Part(Box(x, 26, 20, 68, 5), 0xFF7A6A, 0xC42834, outline: 5);
            canvas.Fill(Box(x + 3, 30, 4, 58, 2), 0xFFFFFF, .35f);
        }
        canvas.Part(Box(15, 50, 72, 18, 4), 0xFFF6DC, 0xE8C88A, outline: 4, bevel: 2);
    }));

    /// <summary>With a heart on it, and a sandwich in it.</summary>
    public static Sprite LunchBox { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M34 32 V22 Q34 14 42 14 H58 Q66 14 66 22 V32"), 7, 0xDCE6F8, 5);
        var box = Box(8, 30, 84, 60, 14);
        canvas.Part(box, 0xFFA8DA, 0xE0408E, bevel: 4);
        canvas.Fill(Box(8, 52, 84, 5), 0xA02468, .7f);
        foreach (var x in new[] { 24, 68 })
            canvas.Part(Box(x, 46, 8, 17, 3), 0xFFE45C, 0xF59A12, outline: 3, bevel: 1.5f);
        canvas.Part(Path("M50 82 C36 72 38 62 45 63 C48 63 50 66 50 68 C50 66 52 63 55 63 C62 62 64 72 50 82 Z"), 0xFFFFFF, 0xFFE0F0, outline: 2.5f, bevel: 1);
        canvas.Gleam(box, 10, 12);
    });

    /// <summary>The large lunch box, for the whole shift.</summary>
    internal static Sprite OpenLunchBox { get; } = PrizeCase.Draw("lunch box", canvas =>
    {
        canvas.Part(Path("M90 250 V90 C90 30 130 4 190 4 H1050 C1110 4 1150 30 1150 90 V250 Z"), 0xFFB8E2, 0xE0509A, outline: 9, bevel: 6);
        canvas.Fill(Path("M130 250 V100 C130 60 156 42 200 42 H1040 C1084 42 1110 60 1110 100 V250 Z"), 0xB02A74, 0x8A1A5A);
        // Sandwiches in the lid, held by a strap.
        foreach (var x in new[] { 250f, 420, 730, 900 })
            canvas.Placed(x, 48, .95f, () =>
            {
                canvas.Part(Path("M4 92 L50 14 L96 92 Z", 6), 0xFFE9BE, 0xEEB568, outline: 4, bevel: 3);
                canvas.Fill(Path("M22 74 L50 28 L78 74 Z", 4), 0xFFF6DE);
                canvas.Line(Path("M14 82 H86"), 9, 0x6CC83A);
            });
        canvas.Tube(Path("M130 140 H1110"), 16, 0xFFE45C, 5);
        canvas.Body(Box(24, 160, 1192, 432, 80), 0xFFA8DA, 0xD83A8A);
        var inside = Box(84, 190, 1072, 304, 50);
        canvas.Inside(inside, 0xFFF6EC, 0xFFE2D0);
        canvas.Save();
        canvas.ClipPath(inside, SkiaSharp.SKClipOperation.Intersect, true);
        for (var x = 84; x < 1156; x += 88)
            canvas.Fill(Box(x, 190, 44, 304), 0xFF5A6A, .3f);
        for (var y = 190; y < 494; y += 88)
            canvas.Fill(Box(84, y, 1072, 44), 0xFF5A6A, .3f);
        canvas.Restore();
        foreach (var x in new[] { 250f, 910 })
            canvas.Part(Box(x, 484, 80, 66, 12), 0xFFE45C, 0xF59A12, outline: 6, bevel: 3);
        canvas.Part(Path("M620 580 C560 544 568 504 598 506 C612 508 620 518 620 528 C620 518 628 508 642 506 C672 504 680 544 620 580 Z"), 0xFFFFFF, 0xFFE0F0, outline: 5, bevel: 2);
    });
}
