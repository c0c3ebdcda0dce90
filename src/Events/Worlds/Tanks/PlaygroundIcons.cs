using SkiaSharp;
using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the playground on the screen.</summary>
static class PlaygroundIcons
{
    /// <summary>Chocolate in gold foil, already tasted.</summary>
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

    /// <summary>Given by a teacher who believes in everybody.</summary>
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
}
