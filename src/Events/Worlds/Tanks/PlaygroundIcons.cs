using SkiaSharp;
using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the playground on the screen.</summary>
static class PlaygroundIcons
{
    /// <summary>The playground's money: chocolate in gold foil, already tasted.</summary>
    public static Sprite ChocolateCoin { get; } = Draw(canvas =>
    {
        var disc = Star(50, 50, 45, 42, round: 2, points: 18);
        canvas.Part(disc, 0xFFE45C, 0xF59A12, bevel: 4);
        canvas.Fill(Circle(50, 50, 32), 0xF7AE22, 0xFFD248, bevel: -1.5f);
        canvas.Line(Circle(50, 50, 32), 2.5f, 0xD98A0C);
        canvas.Part(Star(50, 51, 24, 11, round: 3), 0xFFF9D0, 0xFFE58A, outline: 3, bevel: 2);
        // The foil is peeled off a corner.
        canvas.Save();
        canvas.ClipPath(disc, SKClipOperation.Intersect, true);
        var bite = Path("M60 100 C62 84 74 72 100 66 V100 Z");
        canvas.Outline(bite, 3);
        canvas.Fill(bite, 0x8A4A24, 0x5C2C12);
        canvas.Fill(Path("M60 100 C62 84 74 72 100 66 L92 82 C82 82 74 90 72 100 Z"), 0xFFF3B0, 0xFFC62E, bevel: 2);
        canvas.Restore();
        canvas.Gleam(disc, 14, 12);
    });

    public static Sprite DogTag { get; } = Draw(canvas =>
    {
        canvas.Tube(Path("M20 40 C4 10 44 -2 62 22"), 4, 0xDCE6F8, 4);
        canvas.Turned(28, 50, 55, () =>
        {
            var tag = Box(24, 18, 52, 74, 24);
            canvas.Part(tag, 0xF4F8FF, 0xA4B2CC, bevel: 4);
            canvas.Line(Box(31, 25, 38, 60, 17), 3, 0x8494B4);
            canvas.Fill(Circle(50, 30, 5), Ink);
            canvas.Fill(Star(50, 58, 17, 8, round: 2), 0xFFD84A, 0xF59A12, bevel: 1.5f);
            canvas.Gleam(tag, 10, 10);
        });
    });

    /// <summary>A gold star, as given by a teacher who believes in everybody.</summary>
    public static Sprite GoldStar { get; } = Draw(canvas =>
    {
        var star = Star(50, 53, 48, 27, round: 9);
        canvas.Part(star, 0xFFF08A, 0xFFA21E, bevel: 4.5f);
        foreach (var x in new[] { 40, 60 })
            canvas.Fill(Oval(x, 50, 3.8f, 5.6f), 0x5A2A10);
        foreach (var x in new[] { 31, 69 })
            canvas.Fill(Oval(x, 59, 4.5f, 3), 0xFF7A4A, .6f);
        canvas.Line(Path("M42 61 Q50 70 58 61"), 3.6f, 0x5A2A10);
        canvas.Gleam(star, 14, 10);
    });

    /// <summary>A wagon full of toys that were lost for a while.</summary>
    internal static Sprite ToyWagon { get; } = PrizeCase.Draw("toy wagon", canvas =>
    {
        uint[] balls = [0xFF5A52, 0xFFC62E, 0x4AA8FF, 0x7CD84E, 0xB07AF0, 0xFF8AC0];
        for (var i = 0; i < 21; i++)
        {
            var (x, y) = (96 + i % 11 * 105 + i / 11 * 52, i / 11 == 0 ? 108 + i % 3 * 10 : 160 + i % 2 * 12);
            canvas.Part(Circle(x, y, 62), Shaded(balls[i * 5 % 6], 1.12f), Shaded(balls[i * 5 % 6], .82f), outline: 7, bevel: 4);
            canvas.Fill(Oval(x - 18, y - 26, 16, 10), 0xFFFFFF, .6f);
        }
        canvas.Body(Path("M24 210 C24 180 40 166 70 166 H1170 C1200 166 1216 180 1216 210 L1186 490 C1182 530 1160 546 1120 546 H120 C80 546 58 530 54 490 Z"), 0xFFDA4A, 0xF09A1A);
        canvas.Inside(Box(96, 196, 1048, 300, 40), 0x4A3A9A, 0x8A6AE0);
        foreach (var x in new[] { 220, 1020 })
        {
            canvas.Part(Circle(x, 556, 62), 0x4A5270, 0x262C44, outline: 8, bevel: 4);
            canvas.Part(Circle(x, 556, 32), 0xFF7A6A, 0xD8303E, outline: 6, bevel: 3);
        }
    });
}
