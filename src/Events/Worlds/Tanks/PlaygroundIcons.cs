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
}
